using Veyrand.Sports.Careers;

namespace Veyrand.Sports.Basketball;

/// <summary>The template of a goal for the coach's favourite basketball player.</summary>
public class BasketPlayerGoalMetadata : PlayerGoalMetadata
{
    public GoalType Type;
    public bool CanBeMultipliedByPosition;

    /// <summary>What the goal counts.</summary>
    public enum GoalType
    {
        POINTS,
        REBOUNDS,
        ASSISTS,
        BLOCKS,
        STEALS,
    }
}
