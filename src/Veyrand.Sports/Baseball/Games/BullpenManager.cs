/*
 * Picks the relievers of one side and remembers their use. Callers ask
 * shouldChangeRelieverBecauseOfRunsOrEnergy or ShouldChangeForCloser, or record a wish with
 * callToBullpen; getNextReliever then settles who pitches and resets the request. Between changes,
 * increaseAllowedRuns and AddPitchesToCount feed the counters. The order of the bullpen list
 * matters, as it is the order in which relievers come in.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>One side's bullpen during one game: who has pitched, who pitches, and who comes next.</summary>
public class BullpenManager
{
    public const int RUNS_BEFORE_RELIEVER_CHANGE = 2;

    public int CurrentPitchesCount;
    public string currentRelieverId;
    public int bullpenAllowedRuns;
    public int currentRelieverAllowedRuns;
    public List<string> listUsedRelieversId = [];
    public bool isChangedRequested;
    public string requestPitcherId;
    /// <summary>The stored mark that <see cref="HasBullpenBeenCalled"/> reads.</summary>
    public bool hasBullpenBeenCalled;

    public BaseballPitcher getNextReliever(List<BaseballPitcher> bullpen, int currentInning, int runsDifferential)
    {
        // The choice reads the pending request, so it has to come before the request is cleared.
        // The bullpen must not be empty, or the indexing in ChooseReliever throws.
        var reliever = ChooseReliever(bullpen, currentInning, runsDifferential);
        requestPitcherId = null;
        isChangedRequested = false;
        hasBullpenBeenCalled = true;
        if (reliever.id != currentRelieverId)
        {
            currentRelieverAllowedRuns = 0;
            currentRelieverId = reliever.id;
        }

        // The pitch count restarts only for a man new to this game, while the allowed runs restart
        // at each change.
        if (!hasRelieverPlayed(reliever))
        {
            listUsedRelieversId.Add(reliever.id);
            CurrentPitchesCount = 0;
        }

        return reliever;
    }

    /// <summary>
    /// The third run charged to a reliever is the one that triggers a change, as 2 is not yet above
    /// the limit.
    /// </summary>
    public bool shouldChangeRelieverBecauseOfRunsOrEnergy(List<BaseballPitcher> bullpen) =>
        HasAnotherReliever(bullpen) && (currentRelieverAllowedRuns > RUNS_BEFORE_RELIEVER_CHANGE || getPitcherById(bullpen, currentRelieverId)?.energy == 0);

    /// <summary>
    /// Without an unused closer the energy compares as null and the answer is false, so GetCloser
    /// finds somebody whenever this is true.
    /// </summary>
    public bool ShouldChangeForCloser(List<BaseballPitcher> bullpen, int currentInning, int runsDifferential) =>
        runsDifferential <= 2 && currentInning == BaseballGameConsts.INNINGS_PER_MATCH && HasAnotherReliever(bullpen) && GetCloser(bullpen)?.energy > 49;

    public BaseballPitcher GetCloser(List<BaseballPitcher> bullpen) => bullpen.Find(pitcher => pitcher.IsSetAsCloser && !hasRelieverPlayed(pitcher));

    /// <summary>
    /// An unknown or null id gives 0, which is how the first man in the list becomes the first
    /// reliever.
    /// </summary>
    public static int getPitcherIndex(List<BaseballPitcher> bullpen, string pitcherId) => Math.Max(0, bullpen.FindIndex(pitcher => pitcher.id == pitcherId));

    public static BaseballPitcher getPitcherById(List<BaseballPitcher> bullpen, string pitcherId) => bullpen.Find(pitcher => pitcher.id == pitcherId);

    public void increaseAllowedRuns()
    {
        // Before any reliever is in, runs belong to the starter and are not counted.
        if (currentRelieverId != null)
        {
            bullpenAllowedRuns++;
            currentRelieverAllowedRuns++;
        }
    }

    public void callToBullpen(string relieverId)
    {
        requestPitcherId = relieverId;
        isChangedRequested = true;
    }

    /// <summary>
    /// True for the current reliever; while there is none, true for the first man in the list.
    /// </summary>
    public bool hasRelieverFinished(List<BaseballPitcher> bullpen, BaseballPitcher pitcher) =>
        bullpen.IndexOf(pitcher) == getPitcherIndex(bullpen, currentRelieverId);

    public bool hasRelieverPlayed(BaseballPitcher pitcher) => listUsedRelieversId.Contains(pitcher.id);

    public void AddPitchesToCount(int pitches) => CurrentPitchesCount += pitches;

    public bool hasCalledForPitchingChange() => isChangedRequested;

    /// <summary>Whether a reliever has come in this game.</summary>
    public bool HasBullpenBeenCalled() => hasBullpenBeenCalled;

    private bool HasAnotherReliever(List<BaseballPitcher> bullpen) => bullpen.Count > 0 && bullpen[^1].id != currentRelieverId;

    // A request for somebody who is not in the bullpen counts as a request for the next man.
    private BaseballPitcher ChooseReliever(List<BaseballPitcher> bullpen, int currentInning, int runsDifferential)
    {
        if (isChangedRequested && getPitcherById(bullpen, requestPitcherId) is { } requested)
        {
            return requested;
        }

        if (ShouldChangeForCloser(bullpen, currentInning, runsDifferential))
        {
            Logger.Log("Bring on the closer!");
            return GetCloser(bullpen);
        }

        var index = getPitcherIndex(bullpen, currentRelieverId);
        var isChanging = currentRelieverId != null && (isChangedRequested || shouldChangeRelieverBecauseOfRunsOrEnergy(bullpen));
        // The index is capped, so a requested change with the last man on the mound keeps him: of
        // four relievers, index 3 gives Min(4, 3) = 3.
        return bullpen[isChanging ? Math.Min(index + 1, bullpen.Count - 1) : index];
    }
}
