/*
 * Holds the saved state of one conspiracy: who leads it, against whom, how strong it is and which
 * assassin serves it. InitPlot has to run first, as it sets the ids and makes the first progress
 * pass. Conspirators may then come and go and a bonus may be added, until CancelPlot or
 * OnPlotExecuted ends the plot. Both clear TargetNpcId, and both report to the guild so that a
 * hired assassin becomes free again.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <summary>A conspiracy against a character, to take his title or his life.</summary>
[Stored]
public partial class VeyrandPlot
{
    /// <summary>What the conspirators want.</summary>
    public enum PlotType
    {
        ClaimTitle = 0,
        Assassinate = 1,
    }

    /// <summary>How far a plot has come.</summary>
    public enum PlotState
    {
        /// <summary>
        /// The order of the values counts: CanNpcJoinPlot takes whatever lies below ReadyToExecute
        /// as still open.
        /// </summary>
        GatheringPower = 0,
        PreparingPlan = 1,
        ReadyToExecute = 2,
        Executed = 3,
    }

    /// <summary>
    /// Compared with loopsWithoutProgress, which counts passes: the plot has stalled at the 61st in
    /// a row without a gain.
    /// </summary>
    public const int DAYS_BEFORE_STALLED_STOPPED = 60;
    public const int PROBABILITY_TO_REVEAL_UNKNOWN_CONSPIRATOR = 10;

    public PlotType Type;
    public PlotState State;

    public string InitiatorNpcId { get; set; }

    /// <summary>Null once the plot is cancelled or executed.</summary>
    public string TargetNpcId { get; set; }

    public string TargetNpcKingomId { get; set; }

    public string ClaimingTitleNpc;

    public bool HasBeenFoundByPlayer { get; set; }

    public bool HasBeenRevealed { get; set; }

    /// <summary>
    /// Counts from the front of listInvolvedNpcIds, so the order of that list decides whose name is
    /// known.
    /// </summary>
    public int NumberOfConspiratorsRevealed { get; set; }

    public int LoopsBeforeExecution { get; set; }

    public bool HasPlayerTriedToStopIt;

    public bool IsPlotForIndependence { get; set; }

    public int PlotBonus { get; set; }

    /// <summary>False from the day on which the bonus was bought until the plot next gathers its power.</summary>
    public bool IsBonusCounted = true;

    public string AssassinNpcId { get; set; }

    public List<string> listInvolvedNpcIds = [];
    public int currentPowerLevel;
    /// <summary>
    /// Starts at 1 because PowerLevel divides by it, even before the difficulty has been measured.
    /// </summary>
    public int difficultyLevel = 1;
    public int loopsWithoutProgress;

    /// <summary>
    /// Power 45 against difficulty 40 gives 112; the result stops at 500.
    /// </summary>
    public int PowerLevel => (int)Math.Min(500f, currentPowerLevel * 100f / difficultyLevel);

    /// <summary>By how many hundredths of <see cref="PowerLevel"/> a bonus makes this plot stronger.</summary>
    public int GetShareOfPower(int bonus) => bonus * 100 / difficultyLevel;

    public bool IsReadyToExecute => State == PlotState.ReadyToExecute && LoopsBeforeExecution == 0;

    /// <summary>
    /// A bonus of 0 means that no help has been bought, so a master and an assassin can't both be
    /// hired.
    /// </summary>
    public bool CanHireMasterOfScheme => PlotBonus == 0;

    public void InitPlot(PlotType type, VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, bool plotForIndependence)
    {
        Type = type;
        InitiatorNpcId = initiatorNpc.Id;
        TargetNpcId = targetNpc.Id;
        TargetNpcKingomId = targetNpc.CurrentKingdomId;
        IsPlotForIndependence = plotForIndependence;
        if (initiatorNpc.IsPlayer)
        {
            HasBeenFoundByPlayer = true;
        }

        if (type == PlotType.ClaimTitle)
        {
            ClaimingTitleNpc = initiatorNpc.Id;
        }

        listInvolvedNpcIds.Add(initiatorNpc.Id);
        // This first pass may already cancel the plot, for instance when the target is dead, so
        // TargetNpcId can be null afterwards.
        ComputeProgress(VeyrandGameEngine.Instance.GetSaveSettings());
    }

    public void AddConspirator(VeyrandNpc npc)
    {
        if (!InvolvesNpc(npc))
        {
            listInvolvedNpcIds.Add(npc.Id);
        }

        // Reset even if he was already in the plot.
        loopsWithoutProgress = 0;
    }

    public void RemoveConspirator(VeyrandNpc npc)
    {
        listInvolvedNpcIds.Remove(npc.Id);
        loopsWithoutProgress = 0;
        // Once off the list, the player would no longer pass IsKnownTo as a member, so his
        // knowledge is kept in the flag.
        if (npc.IsPlayer)
        {
            HasBeenFoundByPlayer = true;
        }
    }

    public void OnPlayerDiscoversPlot(VeyrandNpc playerNpc, int finalIntrigueRating)
    {
        HasBeenFoundByPlayer = true;
        // At least one name comes out, and the list begins with the initiator.
        NumberOfConspiratorsRevealed = Math.Max(1, finalIntrigueRating);
    }

    public bool HasStalled => loopsWithoutProgress > DAYS_BEFORE_STALLED_STOPPED;

    public void CancelPlot()
    {
        // State keeps its value; the missing target alone marks the plot as cancelled.
        TargetNpcId = null;
        VeyrandAssassinEngine.Instance.OnPlotCanceled(AssassinNpcId);
    }

    /// <summary>From a cell nobody leads a plot or kills, and nobody has to fear a plot. Whoever has only promised his help keeps his word.</summary>
    public void OnNpcImprisoned(VeyrandNpc npc)
    {
        if (npc.Id == InitiatorNpcId || npc.Id == TargetNpcId)
        {
            CancelPlot();
        }

        // If he is neither initiator nor target, the plot goes on without him and his bonus.
        if (npc.Id == AssassinNpcId)
        {
            VeyrandAssassinEngine.Instance.OnPlotCanceled(npc.Id);
            LoseAssassin();
        }
    }

    public void CheckForAssassin()
    {
        if (VeyrandCharacterEngine.Instance.GetNpcById(AssassinNpcId) is not { IsDead: false, IsPlayer: false })
        {
            LoseAssassin();
        }
    }

    private void LoseAssassin()
    {
        AssassinNpcId = null;
        // With the bonus back at 0, the plot may hire again.
        PlotBonus = 0;
    }

    public bool CanNpcJoinPlot(VeyrandNpc npc) =>
        npc.IsOfAge && !npc.IsDead && State < PlotState.ReadyToExecute && npc.Id != TargetNpcId && !InvolvesNpc(npc);

    public IReadOnlyList<string> GetInvolvedNpcIds() => listInvolvedNpcIds;

    /// <summary>
    /// Members know one another. An outsider knows those whose place in the list lies below the
    /// count: with a count of 2, the first two.
    /// </summary>
    public bool HasConspiratorBeenRevealed(VeyrandNpc playerNpc, VeyrandNpc conspirator) =>
        playerNpc.Id == InitiatorNpcId || InvolvesNpc(playerNpc) || listInvolvedNpcIds.IndexOf(conspirator.Id) < NumberOfConspiratorsRevealed;

    public void OnPlotExecuted(bool isSuccess, bool isRevealed)
    {
        TargetNpcId = null;
        State = PlotState.Executed;
        // Unlike a cancelled plot, this one counts as an attempt in the assassin's record.
        if (!string.IsNullOrEmpty(AssassinNpcId))
        {
            VeyrandAssassinEngine.Instance.OnPlotExecuted(AssassinNpcId, isSuccess, isRevealed);
        }
    }

    public bool InvolvesNpc(VeyrandNpc npc) => listInvolvedNpcIds.Contains(npc.Id);

    public bool IsKnownTo(VeyrandNpc player) => HasBeenFoundByPlayer || (player != null && InvolvesNpc(player));

    public int GetDifficultyLevel() => difficultyLevel;

    /// <summary>Replaces the bonus bought before.</summary>
    public void AddPlotBonus(int bonus) => PlotBonus = bonus;

    public void AddAssassinToPlot(VeyrandNpc assassinNpc, int bonusAsPercentage, bool isAsPercentage)
    {
        AssassinNpcId = assassinNpc.Id;
        // As a percentage, 50 at difficulty 50 adds 25 points; otherwise the number is added as
        // points.
        var bonus = isAsPercentage ? (int)(difficultyLevel / 100f * bonusAsPercentage) : bonusAsPercentage;
        Logger.Log(
            $"Adding bonus: {bonus} with percentage {bonusAsPercentage} and difficulty {difficultyLevel} and intrigue " +
            $"{assassinNpc.AttributeIntrigue} and bonus {bonus}");
        loopsWithoutProgress = 0;
        PlotBonus = bonus;
        // The power on record doesn't hold the new bonus yet; GatherPower adds it and sets this
        // back.
        IsBonusCounted = false;
    }
}
