using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>Sells dynasty skills to the player and hands the permanent ones down to the heir.</summary>
public class VeyrandDynastySkillsEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int UNLOCK_PERMANENT_COST = 3;
    public const string PREFS_DYNASTY_SKILLS = "PREFS_DYNASTY_SKILLS";
    public const string PREFS_NPC_CREATOR_STATS = "PREFS_NPC_CREATOR_STATS";

    private const int TemporaryCost = 1;

    private static VeyrandDynastySkillsEngine instance;

    private VeyrandDynastySkillNpcData npcData;
    private VeyrandNpcProgressionStats npcProgressionStats;

    public static VeyrandDynastySkillsEngine Instance => instance ??= new VeyrandDynastySkillsEngine();

    public VeyrandDynastySkillsMetadatas VeyrandDynastySkillsMetadatas { get; set; }

    public void Init(VeyrandDynastySkillsMetadatas metadatas)
    {
        VeyrandDynastySkillsMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        npcData = null;
        npcProgressionStats = null;
    }

    public void LoadGameSave()
    {
        npcData = LoadData<VeyrandDynastySkillNpcData>(PREFS_DYNASTY_SKILLS);
        npcProgressionStats = LoadData<VeyrandNpcProgressionStats>(PREFS_NPC_CREATOR_STATS);
    }

    public void SaveGame()
    {
        if (npcData != null)
        {
            SaveData(PREFS_DYNASTY_SKILLS, npcData);
        }

        if (npcProgressionStats != null)
        {
            SaveData(PREFS_NPC_CREATOR_STATS, npcProgressionStats);
        }
    }

    /// <summary>The aggregate carries no skills: those of the game before the import belong to nobody in it.</summary>
    public void ImportGameSave(RemoteGameSave gameSave)
    {
        npcData = gameSave.DynastySkills;
        npcProgressionStats = gameSave.ProgressionStats;
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.DynastySkills = npcData;
        gameSave.ProgressionStats = npcProgressionStats;
    }

    public bool IsSkillUnlocked(VeyrandNpc npc, VeyrandDynastySkill.DynastySkillSubtype subtype, bool permanentOnly) =>
        npc is { IsPlayer: true } && IsSkillUnlocked(npc, VeyrandDynastySkillsMetadatas?.GetSkillBySubtype(subtype)?.Id, permanentOnly);

    public bool IsSkillUnlocked(VeyrandNpc npc, string skillId, bool isPermanentOnly)
    {
        if (skillId == null || npc is not { IsPlayer: true })
        {
            return false;
        }

        FollowPlayer(npc);
        return !isPermanentOnly && npcData.ListUnlockedSkills.Contains(skillId) || npcData.ListPermanentSkills.Contains(skillId);
    }

    public bool UnlockSkill(VeyrandNpc npc, VeyrandDynastySkill.DynastySkillSubtype subtype, bool isPermanent)
    {
        var skill = VeyrandDynastySkillsMetadatas?.GetSkillBySubtype(subtype);
        if (skill == null || npc is not { IsPlayer: true })
        {
            return false;
        }

        FollowPlayer(npc);
        var wasUnlocked = IsSkillUnlocked(npc, skill.Id, false);
        if (wasUnlocked && !isPermanent)
        {
            return false;
        }

        var cost = isPermanent ? UNLOCK_PERMANENT_COST : TemporaryCost;
        if (npc.DynastyPoints < cost)
        {
            Logger.LogWarning("Not enough dynasty points to unlock skill");
            return false;
        }

        npc.SpendDynastyPoints(cost);
        if (isPermanent)
        {
            npcData.ListPermanentSkills.Add(skill.Id);
            UnlockAchievement("7B615C4");
        }
        else
        {
            npcData.ListUnlockedSkills.Add(skill.Id);
        }

        if (!wasUnlocked)
        {
            ApplySkillEffects(npc, skill);
        }

        return true;
    }

    public int GetBonusFromSkill(VeyrandNpc npc, VeyrandDynastySkill.DynastySkillSubtype subtype)
    {
        if (npc is not { IsPlayer: true })
        {
            return 0;
        }

        var skill = VeyrandDynastySkillsMetadatas?.GetSkillBySubtype(subtype);
        return skill != null && IsSkillUnlocked(npc, skill.Id, false) ? skill.BonusValue : 0;
    }

    public void ApplySkillEffects(VeyrandNpc npc, VeyrandDynastySkill skill)
    {
        switch (skill.Subtype)
        {
            case VeyrandDynastySkill.DynastySkillSubtype.WarAttribute:
                npc.ChangeAttribute(VeyrandNpc.AttributeType.War, 1);
                break;
            case VeyrandDynastySkill.DynastySkillSubtype.IntrigueAttribute:
                npc.ChangeAttribute(VeyrandNpc.AttributeType.Intrigue, 1);
                break;
            case VeyrandDynastySkill.DynastySkillSubtype.DiplomacyAttribute:
                npc.ChangeAttribute(VeyrandNpc.AttributeType.Diplomacy, 1);
                break;
            case VeyrandDynastySkill.DynastySkillSubtype.LearningAttribute:
                npc.ChangeAttribute(VeyrandNpc.AttributeType.Learning, 1);
                break;
            case VeyrandDynastySkill.DynastySkillSubtype.EconomyAttribute:
                npc.ChangeAttribute(VeyrandNpc.AttributeType.Economy, 1);
                break;
        }
    }

    public void InheritNpcSkills(VeyrandNpc npc)
    {
        var inherited = new VeyrandDynastySkillNpcData(npc.Id);
        if (npcData != null)
        {
            inherited.InheritNpcData(npcData);
        }

        npcData = inherited;
        foreach (var skillId in npcData.ListUnlockedSkills.Concat(npcData.ListPermanentSkills))
        {
            var skill = VeyrandDynastySkillsMetadatas?.GetSkillById(skillId);
            if (skill != null)
            {
                ApplySkillEffects(npc, skill);
            }
        }
    }

    /// <summary>The record passes to the heir at the first question about him.</summary>
    public void OnPlayerDeath()
    {
    }

    public void OnPlayerLegacyScoreEarned(VeyrandNpc npc, int bonus) => GetNpcProgressionStats(npc)?.AddXp(bonus);

    public VeyrandNpcProgressionStats GetNpcProgressionStats(VeyrandNpc npc) =>
        npc is { IsPlayer: true } && npcProgressionStats?.NpcId == npc.Id ? npcProgressionStats : null;

    public void CreateNpcProgressionStats(VeyrandNpc npc)
    {
        npcProgressionStats = new VeyrandNpcProgressionStats(npc);
        npc.CanPickVirtue = false;
    }

    /// <summary>The skills of the dynasty are those of whoever is played.</summary>
    internal void FollowPlayer(VeyrandNpc npc)
    {
        if (npcData == null)
        {
            npcData = new VeyrandDynastySkillNpcData(npc.Id);
        }
        else if (npcData.NpcId != npc.Id)
        {
            InheritNpcSkills(npc);
        }
    }
}
