/*
 * Holds the state of one war, from its participants and armies to scores, calendar and front, and
 * answers who may do what in it. The constructor gives only an id and empty lists; Init supplies
 * the armies and generals, and methods that read an army fail before that. OnDayPassed moves the
 * calendar, battles move the scores and unit counts, and HasOffenseWon judges both. The integrity
 * checks appoint a participant when a side's general is no longer on its list, but only where they
 * are called, as in NpcLeavesWar.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <summary>A war between two sides over a title: who fights, with which armies, how it stands and where the front is.</summary>
[Stored]
public partial class VeyrandWar
{
    /// <summary>What a war is fought for.</summary>
    public enum WarType
    {
        Conquest = 0,
        PunishmentWar = 1,
        Independence = 2,
        ReduceTaxes = 3,
    }

    public const int PROVINCE_CONQUERED_WAR_SCORE_CHANGE = 20;
    /// <summary>
    /// Projected battles are a fifth of the larger initial army, but not below this: 29 units give
    /// 5, 40 give 8.
    /// </summary>
    public const int FewestProjectedBattles = 5;

    public string Id { get; set; }

    public WarType Type { get; set; }

    public string OriginAttackerId { get; set; }

    public string OriginTargetId { get; set; }

    /// <summary>
    /// The order counts: when a general is lost, the first one left takes over. A person belongs on
    /// one side at most, and IsNpcOnOffense looks only here.
    /// </summary>
    public List<string> ListOffenseParticipantIds { get; set; }

    public List<string> ListDefenseParticipantIds { get; set; }

    public string OffenseKingdomId;
    public string DefenseKingdomId;

    public string OffenseGeneralNpcId { get; set; }

    public string DefenseGeneralNpcId { get; set; }

    public VeyrandWarArmy OffenseArmy { get; set; }

    public VeyrandWarArmy DefenseArmy { get; set; }

    public int OffenseWarScore { get; set; }

    public int DefenseWarScore { get; set; }

    public int DurationInDays { get; set; }

    public bool IsInternalWar { get; set; }

    public List<VeyrandBattleHistory> ListBattleHistory { get; set; }

    public VeyrandNpcJob TargetJob { get; set; }

    public string CurrentKingdomId { get; set; }

    public int CurrentProvinceId { get; set; }

    public string CurrentCountyId { get; set; }

    public int CurrentCountyIndex;
    public bool HasEnded;

    /// <summary>It has ended, and nobody has won it.</summary>
    public bool IsUndecided;

    /// <summary>The letter about the death of its leader has said that it is over.</summary>
    public bool IsEndTold;
    public bool IsPlayerParticipatingInWar;
    public bool HasUnreadBattle;

    public bool IsNavalInvasion { get; set; }

    public string ForcedOffenseTacticId { get; set; }

    public string ForcedDefenseTacticId { get; set; }

    public int TotalTravelDays { get; set; }

    public int RemainingTravelDays { get; set; }

    /// <summary>
    /// A fresh choice could come out differently, so the display reads these ids, which Init has
    /// kept.
    /// </summary>
    public string initialOffenseTacticId;
    public string initialDefenseTacticId;
    public bool hasProvinceBeenConqueredOnce;

    public VeyrandWar()
    {
        Id = RandomExtension.GenerateShortId();
        ListOffenseParticipantIds = [];
        ListDefenseParticipantIds = [];
        ListBattleHistory = [];
    }

    public bool IsPunishmentWar => Type == WarType.PunishmentWar;

    public bool IsTravelling => RemainingTravelDays > 0;

    /// <summary>True while both armies are large enough for a battle that the player commands himself.</summary>
    public bool AreArmiesFitForCommand =>
        Math.Min(OffenseArmy.GetPowerForBattle(false, false), DefenseArmy.GetPowerForBattle(false, false)) > TacticalBattle.PowerToExceed;

    /// <summary>
    /// The next battle falls on the first multiple of the interval at or after arrival. With an
    /// interval of 10 and day 23, no travel gives day 30, so 7 days; 12 days of travel give day 35,
    /// rounded up to 40, so 17 days.
    /// </summary>
    public int GetDaysToNextBattle()
    {
        const int Interval = VeyrandZizedEngine.DAYS_BETWEEN_BATTLES;
        // Counts from tomorrow at the earliest, so on a battle day the answer is a full interval
        // and not zero.
        var arrival = DurationInDays + Math.Max(1, RemainingTravelDays);
        return ((arrival + Interval - 1) / Interval * Interval) - DurationInDays;
    }

    public VeyrandWarArmy GetArmy(bool isOffense) => isOffense ? OffenseArmy : DefenseArmy;

    /// <summary>
    /// Takes the id unchecked: whoever appoints a general has to see that he is on the participant
    /// list.
    /// </summary>
    public void ChangeGeneral(bool isOffense, string newGeneralId)
    {
        if (isOffense)
        {
            OffenseGeneralNpcId = newGeneralId;
        }
        else
        {
            DefenseGeneralNpcId = newGeneralId;
        }
    }

    public void OnDayPassed()
    {
        DurationInDays++;
        if (RemainingTravelDays > 0)
        {
            RemainingTravelDays--;
        }
    }

    public void SetWarInCounty(VeyrandProvince province, VeyrandCounty county)
    {
        CurrentProvinceId = province.MapProvinceId;
        CurrentCountyId = county.Id;
    }

    public bool IsNpcInWar(VeyrandNpc npc) => IsNpcOnOffense(npc) || ListDefenseParticipantIds.Contains(npc.Id);

    /// <summary>
    /// An outsider gets false as well, so GetEnemyOf and GetGeneralNpcWithGivenNpc treat him like a
    /// defender.
    /// </summary>
    public bool IsNpcOnOffense(VeyrandNpc npc) => ListOffenseParticipantIds.Contains(npc.Id);

    /// <summary>The land that a claim is on, by its name; null in a war for something else.</summary>
    public string GetLandAtStake(VeyrandWorld world) => Type == WarType.Conquest ? TargetJob?.GetLandName(world, false) : null;

    /// <summary>Who leads the side against which the fighter stands.</summary>
    public VeyrandNpc GetEnemyOf(VeyrandNpc npc) => VeyrandCharacterEngine.Instance.GetNpcById(IsNpcOnOffense(npc) ? OriginTargetId : OriginAttackerId);

    public void CheckGeneralsIntegrity()
    {
        CheckGeneralIntegrityForArmy(true);
        CheckGeneralIntegrityForArmy(false);
    }

    public void CheckGeneralIntegrityForArmy(bool isOffense)
    {
        var participantIds = isOffense ? ListOffenseParticipantIds : ListDefenseParticipantIds;
        var generalId = isOffense ? OffenseGeneralNpcId : DefenseGeneralNpcId;
        if (generalId == null || !participantIds.Contains(generalId))
        {
            ChangeGeneral(isOffense, participantIds.FirstOrDefault());
        }
    }

    public VeyrandNpc GetGeneralNpcWithGivenNpc(VeyrandNpc participant) =>
        VeyrandCharacterEngine.Instance.GetNpcById(IsNpcOnOffense(participant) ? OffenseGeneralNpcId : DefenseGeneralNpcId);

    /// <summary>How many battles mercenaries are paid for.</summary>
    public int GetProjectedBattles() =>
        Math.Max(FewestProjectedBattles, Math.Max(OffenseArmy.GetInitialUnitsCount() / 5, DefenseArmy.GetInitialUnitsCount() / 5));

    public bool HasOffenseWon(int targetScore)
    {
        var gap = OffenseWarScore - DefenseWarScore;
        // A gap of 0 doesn't win even if targetScore is 0 or less. Whatever the score, the offense
        // also wins once the defense has no units and it still has some. False doesn't mean that
        // the defense has won.
        return (gap > 0 && gap >= targetScore) || (OffenseArmy.GetRemainingUnitsCount() > 0 && DefenseArmy.GetRemainingUnitsCount() < 1);
    }

    /// <summary>A claim, or the place of the one who is attacked, passes to an heir or a new ruler.</summary>
    public void TransferCasusBelli(VeyrandNpc newNpc, bool isDefense)
    {
        if (isDefense)
        {
            OriginTargetId = newNpc.Id;
        }
        else
        {
            OriginAttackerId = newNpc.Id;
        }

        // The new claimant isn't added to the participants here; PassPlace does that first. The
        // check covers only the side whose claim moved.
        CheckGeneralIntegrityForArmy(!isDefense);
    }

    /// <summary>
    /// Both scores are overwritten, so a surrender of the defense yields a gap of 100 whatever went
    /// before.
    /// </summary>
    public void SideSurrenders(bool isOffenseSurrendering)
    {
        OffenseWarScore = isOffenseSurrendering ? 0 : 100;
        DefenseWarScore = isOffenseSurrendering ? 100 : 0;
    }

    /// <summary>
    /// The target himself may give up, or in a foreign war the ruling king of the defending
    /// kingdom, even if he isn't a participant.
    /// </summary>
    public bool CanNpcSurrenderWar(VeyrandNpc npc) =>
        !HasEnded && (npc.Id == OriginTargetId || (!IsInternalWar && npc.CurrentKingdomId == DefenseKingdomId && IsRulingKing(npc)));

    public bool CanNpcPickGeneral(VeyrandNpc npc) =>
        !HasEnded && LivesInWarKingdom(npc) && (IsRulingKing(npc) || npc.Id == OffenseGeneralNpcId);

    /// <summary>Whose general he may pick: that of his own side, or, when he stays out of a foreign war, that of his kingdom's.</summary>
    public bool IsOffenseInChargeOf(VeyrandNpc npc) => IsNpcInWar(npc) ? IsNpcOnOffense(npc) : !IsInternalWar && npc.CurrentKingdomId == OffenseKingdomId;

    public bool CanNpcJoinWar(VeyrandNpc npc)
    {
        if (HasEnded || IsInternalWar || !npc.IsOfAge || !LivesInWarKingdom(npc) || IsNpcInWar(npc))
        {
            return false;
        }

        var rulingJob = npc.GetHighestRulingJob();
        // Someone without a ruling title, or with one no higher than Count, may join.
        return rulingJob == null || rulingJob.Type <= VeyrandNpcJob.JobType.Count;
    }

    /// <summary>
    /// Anyone from outside the attacking kingdom lands on the defense, so CanNpcJoinWar must be
    /// asked first to keep out people from third kingdoms.
    /// </summary>
    public void NpcJoinsWar(VeyrandNpc npc) => AddParticipantToWarAfterStart(npc, npc.CurrentKingdomId == OffenseKingdomId);

    public bool CanNpcAskToBecomeGeneral(VeyrandNpc npc) =>
        npc.IsOfAge
        && IsNpcInWar(npc)
        && npc.Id != OriginAttackerId
        && npc.Id != OriginTargetId
        && npc.Id != OffenseGeneralNpcId
        && npc.Id != DefenseGeneralNpcId
        && npc.GetHighestJob().Type < VeyrandNpcJob.JobType.King;

    private bool LivesInWarKingdom(VeyrandNpc npc) => npc.CurrentKingdomId == OffenseKingdomId || npc.CurrentKingdomId == DefenseKingdomId;

    private static bool IsRulingKing(VeyrandNpc npc) => npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King;
}
