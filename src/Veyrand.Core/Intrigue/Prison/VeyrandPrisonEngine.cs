/*
 * Keeps track of who sits in whose prison and lets prisoners out by escape, release or death. The
 * records live in prisonData, which is what gets saved; mapCachedNpcPrisonData is a quick index
 * over the same record objects and has to follow each change. Loading, importing or restarting
 * swaps the data and then rebuilds the index, while ImprisonNpc and ReleaseNpcFromPrison update
 * both at once. OnDayPassed rolls for escapes and talks, and PassPrisoners hands the prisoners on
 * when the player dies or changes.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <summary>The prisoners of the game, their jailors, and how they get free.</summary>
public class VeyrandPrisonEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_PRISON = "PREFS_PRISON";
    public const int PRISON_IMPRISON_REL_BONUS = -150;
    public const int PRISON_IMPRISON_REL_BONUS_FAMILY = -40;
    /// <summary>
    /// Asked by CanNpcImprisonAnother; ImprisonNpc itself looks neither at this nor at the room
    /// left.
    /// </summary>
    public const bool IS_PRISON_ONLY_FOR_PLAYER = true;

    private const string JailorAchievementId = "10E46C6";
    private const int DefaultPrisonCapacity = 2;

    private static VeyrandPrisonEngine instance;

    /// <summary>
    /// Keyed by the prisoner's id. It shares its records with the list, so a change of jailor shows
    /// up here without a rebuild.
    /// </summary>
    private readonly Dictionary<string, VeyrandPrisonNpcData> mapCachedNpcPrisonData = [];
    private VeyrandPrisonData prisonData = new();

    public static VeyrandPrisonEngine Instance => instance ??= new VeyrandPrisonEngine();

    public void Init()
    {
        RegisterToGameEngine();
        BuildPrisonCache();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        prisonData = new VeyrandPrisonData();
        // Without the rebuild the index would go on answering for the prisoners of the former
        // game.
        BuildPrisonCache();
    }

    public void LoadGameSave()
    {
        prisonData = LoadData<VeyrandPrisonData>(PREFS_PRISON);
        BuildPrisonCache();
    }

    public void SaveGame() => SaveData(PREFS_PRISON, GetPrisonData());

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        prisonData = gameSave.PrisonData;
        BuildPrisonCache();
    }

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.PrisonData = GetPrisonData();

    /// <summary>Three times a year prisoners may escape or offer to talk.</summary>
    public void OnDayPassed(int dayOfYear)
    {
        if (dayOfYear % 120 != 0)
        {
            return;
        }

        var rivalId = VeyrandRivalryEngine.Instance.GetRivalId(GetPlayerNpc());
        var hasReportedEscape = false;
        var hasOfferedNegotiation = false;
        // A copy, since a release takes the record out of the list during the loop.
        foreach (var record in GetPrisonData().ListPrisonNpcData.ToList())
        {
            var prisoner = GetNpcById(record.ImprisonedNpcId);
            // Clears away records whose prisoner is dead, cannot be found or has become the
            // player.
            if (prisoner is not { IsDead: false, IsPlayer: false })
            {
                ReleaseNpcFromPrison(record.ImprisonedNpcId);
                continue;
            }

            var isJailorPlayer = GetNpcById(record.JailorNpcId)?.IsPlayer == true;
            // With intrigue 6 an ordinary prisoner gets away on a roll of 8 or less, the player's
            // rival on 18 or less.
            var escapeChance = prisoner.AttributeIntrigue + (prisoner.Id == rivalId ? 12 : 2);
            if (RandomExtension.RollD100() <= escapeChance)
            {
                ReleaseNpcFromPrison(prisoner.Id);
                // Further prisoners can still escape in the same pass, but the player hears of the
                // first one only.
                if (isJailorPlayer && !hasReportedEscape)
                {
                    hasReportedEscape = true;
                    TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PrisonPrisonerEscaped, prisoner, 0);
                }
            }
            else if (isJailorPlayer && !hasOfferedNegotiation && RandomExtension.RollD100() <= prisoner.AttributeDiplomacy + 1)
            {
                hasOfferedNegotiation = true;
                TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PrisonPrisonerNegotiates, prisoner, 0);
            }
        }

        BuildPrisonCache();
    }

    /// <summary>
    /// A loaded or imported save can leave prisonData null; going through here puts an empty one in
    /// its place.
    /// </summary>
    public VeyrandPrisonData GetPrisonData() => prisonData ??= new VeyrandPrisonData();

    public bool IsNpcImprisoned(string npcId, bool canUseCache)
    {
        // The check comes first because a dictionary throws on a null key.
        if (string.IsNullOrEmpty(npcId))
        {
            return false;
        }

        // The index answers at once; the list takes a search, but is the record that counts.
        return canUseCache ? mapCachedNpcPrisonData.ContainsKey(npcId) : GetPrisonData().GetImprisonedNpcPrisonData(npcId) != null;
    }

    /// <summary>
    /// Children, the dead and the player do not count as imprisoned here, even if a record names
    /// them.
    /// </summary>
    public bool IsNpcImprisoned(VeyrandNpc npc, bool canUseCache) =>
        npc != null && npc.IsOfAge && !npc.IsPlayer && !npc.IsDead && IsNpcImprisoned(npc.Id, canUseCache);

    /// <summary>
    /// Without a record a null id is looked up, so nobody is expected back as jailor.
    /// </summary>
    public VeyrandNpc GetNpcJailor(VeyrandNpc imprisonedNpc) => GetNpcById(GetImprisonedNpcPrisonData(imprisonedNpc)?.JailorNpcId);

    public VeyrandPrisonNpcData GetImprisonedNpcPrisonData(VeyrandNpc imprisonedNpc) => GetPrisonData().GetImprisonedNpcPrisonData(imprisonedNpc.Id);

    public int GetPrisonCapacity(VeyrandNpc jailorNpc) => jailorNpc.IsPlayer ? VeyrandPalaceEngine.Instance.GetPrisonCapacity() : DefaultPrisonCapacity;

    /// <summary>
    /// FindAll makes a new list, which lets PassPrisoners release people while walking through it.
    /// </summary>
    public List<VeyrandPrisonNpcData> GetAllImprisonedByJailor(VeyrandNpc jailorNpc) =>
        GetPrisonData().ListPrisonNpcData.FindAll(record => record.JailorNpcId == jailorNpc.Id);

    public List<VeyrandNpc> GetAllImprisonedNpcsByJailor(VeyrandNpc jailorNpc) => GetAllImprisonedByJailor(jailorNpc)
        .Select(record => GetNpcById(record.ImprisonedNpcId))
        .Where(npc => npc != null)
        .ToList();

    public bool IsNpcPrisonFull(VeyrandNpc jailorNpc)
    {
        var capacity = GetPrisonCapacity(jailorNpc);
        return capacity == 0 || GetAllImprisonedByJailor(jailorNpc).Count >= capacity;
    }

    public bool CanNpcImprisonAnother(VeyrandNpc jailorNpc) => (jailorNpc.IsPlayer || !IS_PRISON_ONLY_FOR_PLAYER) && !IsNpcPrisonFull(jailorNpc);

    /// <summary>False when the prisoner is dead, abroad or in a prison already.</summary>
    public bool ImprisonNpc(VeyrandNpc npcToImprison, VeyrandNpc jailorNpc)
    {
        // The last check reads the list and not the index, and keeps one prisoner from getting two
        // records. A dead jailor, or one who would lock up himself, is refused as well.
        if (npcToImprison.IsDead
            || jailorNpc.IsDead
            || npcToImprison.Id == jailorNpc.Id
            || npcToImprison.CurrentKingdomId != jailorNpc.CurrentKingdomId
            || IsNpcImprisoned(npcToImprison.Id, false))
        {
            return false;
        }

        // List and index receive the same record object, so they cannot disagree about the jailor
        // later.
        mapCachedNpcPrisonData[npcToImprison.Id] = GetPrisonData().ImprisonNpc(npcToImprison.Id, jailorNpc.Id, GetWorld().CurrenDayIndex);
        var characters = VeyrandCharacterEngine.Instance;
        characters
            .ChangeRelationshipBetweenNpcs(
                npcToImprison, jailorNpc, true, PRISON_IMPRISON_REL_BONUS, true, "prison", VeyrandNpcRelationship.RelationshipChangeReason.Prison)
            .AddTag(VeyrandNpcRelationship.RelationshipTag.Imprisoned);
        characters.ChangeRelationshipBetweenNpcAndFamily(
            jailorNpc, npcToImprison, PRISON_IMPRISON_REL_BONUS_FAMILY, "prison", VeyrandNpcRelationship.RelationshipChangeReason.Prison);
        if (jailorNpc.IsPlayer)
        {
            UnlockAchievement(JailorAchievementId);
        }

        TurnsOfLife.OnImprisoned(npcToImprison);
        return true;
    }

    /// <summary>In older games a prisoner kept his seat, his plots and his place at the hunt, and whoever a legend had replaced kept the keys.</summary>
    internal void SettlePrisoners()
    {
        var player = GetPlayerNpc();
        foreach (var record in GetPrisonData().ListPrisonNpcData)
        {
            if (GetNpcById(record.ImprisonedNpcId) is { IsDead: false, IsPlayer: false } prisoner)
            {
                // Whoever the record named, the present player becomes the jailor; if there is no
                // player, the jailors stay as they are.
                if (player != null)
                {
                    record.ChangeJailor(player);
                }

                TurnsOfLife.OnImprisoned(prisoner);
            }
        }
    }

    /// <summary>The prison is the player's, whoever he is. Somebody whom the former character had locked up would be his own jailor.</summary>
    internal void OnPlayerChanged(VeyrandNpc former, VeyrandNpc player)
    {
        ReleaseNpcFromPrison(player.Id);
        if (former != null)
        {
            PassPrisoners(former, player);
        }
    }

    public void ReleaseNpcFromPrison(string npcId)
    {
        // An empty id is turned away before it reaches the index, which would throw on null.
        if (string.IsNullOrEmpty(npcId))
        {
            return;
        }

        GetPrisonData().ReleaseNpcFromPrison(npcId);
        mapCachedNpcPrisonData.Remove(npcId);
    }

    /// <summary>The jailor opens the door; a prisoner held for a year or more does not forget it.</summary>
    public void ReleaseNpcFromPrison(VeyrandNpc jailorNpc, VeyrandNpc prisonerNpc)
    {
        var record = GetImprisonedNpcPrisonData(prisonerNpc);
        // Jailed on day 100 and let out on day 464, after 364 days, he loses the tag; on day 465
        // he keeps it.
        if (jailorNpc.IsPlayer && record != null && GetWorld().CurrenDayIndex - record.JailingStartDay < 365)
        {
            VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(prisonerNpc, jailorNpc, true)
                .RemoveTag(VeyrandNpcRelationship.RelationshipTag.Imprisoned);
        }

        ReleaseNpcFromPrison(prisonerNpc.Id);
    }

    public void OnNpcDied(VeyrandNpc npc, VeyrandNpc heirNpc, bool wasNpcPlayer)
    {
        // Read before the release further down, because the event needs to know who the jailor
        // was.
        var record = GetImprisonedNpcPrisonData(npc);
        if (record != null)
        {
            // The player hears of a death in his own prison, but not when the dead prisoner was
            // the player himself.
            if (!wasNpcPlayer && GetNpcById(record.JailorNpcId)?.IsPlayer == true)
            {
                var isExecuted = npc.LastHealthDecreaseCause == VeyrandNpc.HealthDecreaseCause.Execution;
                TriggerEvent(
                    VeyrandTriggerEvent.TriggerEvent.PrisonPrisonerDied,
                    new Dictionary<string, object>
                    {
                        ["{TARGET}"] = npc,
                        [VeyrandTriggerEvent.CONST_KEY_CASE] = isExecuted ? VeyrandTriggerEvent.EventCase.Executed : VeyrandTriggerEvent.EventCase.None,
                    },
                    0);
            }

            ReleaseNpcFromPrison(npc.Id);
        }

        // A dead player's prisoners go to his heir; with no heir, PassPrisoners sets them free.
        if (wasNpcPlayer)
        {
            PassPrisoners(npc, heirNpc);
        }
    }

    /// <summary>The prisoners get another jailor; without one they go free.</summary>
    internal void PassPrisoners(VeyrandNpc formerJailor, VeyrandNpc jailor)
    {
        foreach (var prisoner in GetAllImprisonedByJailor(formerJailor))
        {
            if (jailor == null)
            {
                ReleaseNpcFromPrison(prisoner.ImprisonedNpcId);
            }
            else
            {
                prisoner.ChangeJailor(jailor);
            }
        }
    }

    private void BuildPrisonCache()
    {
        mapCachedNpcPrisonData.Clear();
        foreach (var record in GetPrisonData().ListPrisonNpcData)
        {
            // If two records name the same prisoner the first one wins, just as in a search of the
            // list, and TryAdd does not throw.
            mapCachedNpcPrisonData.TryAdd(record.ImprisonedNpcId, record);
        }
    }
}
