using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>The war engine: keeps every running war and fights it day by day.</summary>
public partial class VeyrandZizedEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int DUKE_RAISE_LEVIES_RELATIONSHIP_PENALTY = -10;
    public const int DUELS_COOLDOWN = 90;
    public const int DAYS_BETWEEN_BATTLES = 25;
    public const int RULER_ATTACK_INTERNAL_WAR_PENALTY = -10;
    public const int HUMILIATION_WEEKS_INCOME_REWARD = 16;
    public const int WAR_SCORE_END = 100;
    public const int WINNER_LOSER_RELATIONSHIP_CHANGE_WAR = -50;
    public const int ALLY_CALLED_WAR_REL_CHANGE = -30;
    public const string PREFS_WARS = "PREFS_WARS";

    private static VeyrandZizedEngine instance;

    private List<VeyrandWar> listWars = [];

    public static VeyrandZizedEngine Instance => instance ??= new VeyrandZizedEngine();

    public VeyrandZizedMetadatas VeyrandZizedMetadatas { get; private set; }

    public void Init(VeyrandZizedMetadatas metadatas)
    {
        VeyrandZizedMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => listWars = [];

    public void LoadGameSave() => AdoptWars(LoadData<List<VeyrandWar>>(PREFS_WARS));

    public void SaveGame() => SaveData(PREFS_WARS, listWars);

    public void ImportGameSave(RemoteGameSave gameSave) => AdoptWars(gameSave.ListWars);

    /// <summary>The aggregate has taken the wars already when it was built.</summary>
    public List<VeyrandWar> ExportListWars() => [.. listWars];

    /// <summary>Every war moves on by a day; there is a battle every 25 days once the armies have arrived.</summary>
    public void OnDayPassed(int currentDay)
    {
        var player = GetPlayerNpc();
        foreach (var war in listWars.ToList().Where(war => !war.HasEnded))
        {
            war.OnDayPassed();
            if (war.DurationInDays % DAYS_BETWEEN_BATTLES == 0 && !war.IsTravelling)
            {
                PlayBattleForWar(war, player);
            }
            else if (war.IsTravelling && currentDay % 14 == 0)
            {
                CancelIfInvalid(war);
            }
        }

        listWars.RemoveAll(war => war.HasEnded);
    }

    /// <summary>Whoever is played from now on has not ridden out with the army, though the one before him may have.</summary>
    internal void OnPlayerChanged() => listWars.ForEach(war => war.IsPlayerParticipatingInWar = false);

    /// <summary>Whose war it is leads the army in his place.</summary>
    public void OnNpcImprisoned(VeyrandNpc npc)
    {
        foreach (var war in listWars)
        {
            if (war.OffenseGeneralNpcId == npc.Id)
            {
                war.ChangeGeneral(true, war.OriginAttackerId);
            }

            if (war.DefenseGeneralNpcId == npc.Id)
            {
                war.ChangeGeneral(false, war.OriginTargetId);
            }
        }
    }

    /// <summary>
    /// The wars that end with a death. A war that the heir fights in goes on for him, and a duchy may be claimed by an heir.
    /// </summary>
    public List<VeyrandWar> ListWarsThatNobodyFightsOn(VeyrandNpc deceased, VeyrandNpc heir) =>
    [
        .. from war in GetNpcWars(deceased)
           where !war.HasEnded
               && !war.IsNpcInWar(heir)
               && (war.OriginAttackerId == deceased.Id || war.OriginTargetId == deceased.Id)
               && !CanPassOn(war)
               && war.GetEnemyOf(deceased) != null
           select war,
    ];

    public VeyrandWar GetWarById(string warId) => listWars.Find(war => war.Id == warId);

    public VeyrandWar GetWarBetweenTwoNpcs(string npc1Id, string npc2Id) => listWars.Find(war =>
        (war.OriginAttackerId == npc1Id || war.OriginAttackerId == npc2Id) && (war.OriginTargetId == npc1Id || war.OriginTargetId == npc2Id));

    public bool HasWarInProgressInKingdom(string kingdomId) => listWars.Exists(war => InvolvesKingdom(war, kingdomId));

    public bool HasForeignWarInProgressInKingdom(string kingdomId) => listWars.Exists(war => !war.IsInternalWar && InvolvesKingdom(war, kingdomId));

    public List<VeyrandWar> GetListWarsInKingdom(string kingdomId) => listWars.FindAll(war => InvolvesKingdom(war, kingdomId));

    public bool IsProvinceAtWar(VeyrandProvince province) => listWars.Exists(war => !war.HasEnded && war.CurrentProvinceId == province.MapProvinceId);

    public bool IsNpcAtWar(VeyrandNpc npc) => listWars.Exists(war => war.IsNpcInWar(npc));

    public List<VeyrandWar> GetNpcWars(VeyrandNpc npc) => listWars.FindAll(war => war.IsNpcInWar(npc));

    /// <summary>The war in which the enemies of the fighter are led by this one; null when there is none.</summary>
    public VeyrandWar GetWarAgainst(VeyrandNpc fighter, VeyrandNpc leader) =>
        GetNpcWars(fighter).Find(war => !war.HasEnded && war.GetEnemyOf(fighter)?.Id == leader.Id);

    /// <summary>True when an internal war has the two on opposite sides.</summary>
    public bool AreNpcsAtWarAgainstEachOther(VeyrandNpc npc, VeyrandNpc secondNpc) => listWars.Exists(war =>
        war.IsInternalWar && war.IsNpcInWar(npc) && war.IsNpcInWar(secondNpc) && war.IsNpcOnOffense(npc) != war.IsNpcOnOffense(secondNpc));

    /// <summary>Everybody who fights in another running war.</summary>
    public List<string> GetListParticipantsInAllWars(VeyrandWar war) => listWars
        .Where(other => other != war && !other.HasEnded)
        .SelectMany(other => other.ListOffenseParticipantIds.Concat(other.ListDefenseParticipantIds))
        .ToList();

    public int GetKingdomArmySize(VeyrandNpc kingNpc, string kingdomId)
    {
        if (kingNpc.IsPlayer)
        {
            return kingNpc.GetPlayerArmy()?.GetArmySize() ?? 0;
        }

        var world = GetWorld();
        var overrideSize = world.GetKingdomById(kingdomId)?.OverrideKingdomArmySize ?? 0;
        return overrideSize > 1 ? overrideSize : world.GetKingdomSize(kingdomId);
    }

    public int GetKingdomApproximateArmySize(VeyrandNpc npc, string kingdomId, bool withMercenaries)
    {
        var provinces = GetWorld().GetProvincesInKingdom(kingdomId);
        var size = provinces.Sum(province => province.ListCounties.Count + province.ListCounties.Sum(county => county.GetPotentialArmySize()));
        size += npc.IsPlayer && npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King
            ? npc.GetPlayerArmy()?.GetArmySize() ?? 0
            : provinces.Count;
        return withMercenaries ? size + GetIdealNumberOfMercenaries(npc, size / 5) : size;
    }

    public int GetDukeOrCountApproximateArmySize(VeyrandNpc npc) =>
        npc.GetListRulingJobs().Sum(job => job.Type == VeyrandNpcJob.JobType.Duke ? 6 : 1);

    private void CancelIfInvalid(VeyrandWar war)
    {
        var attacker = GetNpcById(war.OriginAttackerId);
        var target = GetNpcById(war.OriginTargetId);
        if (!IsWarStillValid(war, attacker, target))
        {
            CancelInvalidWar(war, attacker, GetWorld().GetKingdomById(war.OffenseKingdomId), target, GetWorld().GetKingdomById(war.DefenseKingdomId));
        }
    }

    private static bool InvolvesKingdom(VeyrandWar war, string kingdomId) => war.OffenseKingdomId == kingdomId || war.DefenseKingdomId == kingdomId;

    /// <summary>A stored war has only a copy of its title, which would stay behind when the holder changes kingdoms.</summary>
    private void AdoptWars(List<VeyrandWar> wars)
    {
        listWars = wars ?? [];
        foreach (var war in listWars)
        {
            war.TargetJob = GetNpcById(war.OriginTargetId)?.GetListJobs().Find(job => job.Id == war.TargetJob?.Id) ?? war.TargetJob;
        }
    }
}
