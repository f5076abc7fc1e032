/*
 * Counts successes and failures of one play, in total and by leverage, and turns them into a
 * rating. OnPlay derives the leverage of the situation and raises one total and one leverage
 * counter; GetNodeRating derives it the same way, so that a question is answered from comparable
 * plays.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>What a team has learned about one play: how often it worked, by how much was at stake.</summary>
public class FootballStrategyNode
{
    public const int HIGH_LEVERAGE = 2;
    public const int MEDIUM_LEVERAGE = 1;
    public const int LOW_LEVERAGE = 0;

    private const int MaxPlays = 10_000;

    public int StrategyId;
    public int count;
    public int successesCount;
    public int failuresCount;
    public int highLeveragesSuccess;
    public int highLeveragesFailures;
    public int mediumLeveragesSuccess;
    public int mediumLeveragesFailures;
    public int lowLeveragesSuccess;
    public int lowLeveragesFailures;

    /// <summary>
    /// Adds one point for each condition, so the result relies on the constants being 0, 1 and 2.
    /// First down with 10 to go, 14 from the goal, gives 1 + 1 = HIGH_LEVERAGE; from 15 it gives
    /// MEDIUM_LEVERAGE.
    /// </summary>
    public static int getLeverageType(FootballStrategyContext context)
    {
        var isNearGoal = context.DistanceToGoal < 15;
        var isKeyDown = context is { CurrentDriveNumber: 1, DistanceToTenYards: 9 or 10 } or { CurrentDriveNumber: 2, DistanceToTenYards: <= 3 };
        return (isNearGoal ? 1 : 0) + (isKeyDown ? 1 : 0);
    }

    public void OnPlay(FootballStrategyContext context)
    {
        // At the cap the node stops learning, and its rates stay as they are.
        if (count >= MaxPlays)
        {
            return;
        }

        count++;
        (context.IsSuccess ? ref successesCount : ref failuresCount)++;
        GetCounter(getLeverageType(context), context.IsSuccess)++;
    }

    /// <summary>
    /// The mean of the rate at this leverage and the overall rate: 3 of 4 here and 5 of 10 overall
    /// give (0.75 + 0.5) * 0.5 = 0.625.
    /// </summary>
    public double GetNodeRating(FootballStrategyContext context)
    {
        var leverage = getLeverageType(context);
        var successes = GetCounter(leverage, isSuccess: true);
        return (Ratio.Of(successes, successes + GetCounter(leverage, isSuccess: false)) + GetSuccessRate()) * 0.5;
    }

    public double GetSuccessRate() => Ratio.Of(successesCount, successesCount + failuresCount);

    public string GetDebugKnowledge() =>
        $"High leverage: {GetNodeRating(new(10, 3, 3))}\nMedium leverage: {GetNodeRating(new(10, 0, 1))}\nLow leverage: {GetNodeRating(new(40, 0, 1))}\n";

    /// <summary>
    /// Returns a reference to the field itself, so that the increment in OnPlay changes the counter
    /// and not a copy.
    /// </summary>
    private ref int GetCounter(int leverage, bool isSuccess)
    {
        switch (leverage)
        {
            case HIGH_LEVERAGE:
                return ref isSuccess ? ref highLeveragesSuccess : ref highLeveragesFailures;
            case MEDIUM_LEVERAGE:
                return ref isSuccess ? ref mediumLeveragesSuccess : ref mediumLeveragesFailures;
            default:
                return ref isSuccess ? ref lowLeveragesSuccess : ref lowLeveragesFailures;
        }
    }
}
