namespace Veyrand.Core.Simulation;

/// <summary>What came of a choice: how the dice fell, what the player reads, and the rewards that were applied.</summary>
public sealed class EventOutcome
{
    public bool IsSuccess { get; init; }

    /// <summary>The rolled die; 0 for a choice without a test.</summary>
    public int Roll { get; init; }

    public int Result { get; init; }

    public int ScoreToReach { get; init; }

    /// <summary>The text of success or failure; empty for a choice without a test.</summary>
    public string Text { get; init; }

    /// <summary>What was won or lost, in words; empty when there is nothing to say.</summary>
    public string RewardsLabel { get; init; }

    public IReadOnlyList<VeyrandTriggerEvent.ChoiceReward> Rewards { get; init; }
}
