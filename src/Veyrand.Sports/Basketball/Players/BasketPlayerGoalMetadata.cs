using Veyrand.Sports.Careers;

namespace Veyrand.Sports.Basketball;

/// <summary>The template of a goal for the coach's favourite basketball player.</summary>
public class BasketPlayerGoalMetadata : PlayerGoalMetadata
{
    public GoalType Type;
    public bool CanBeMultipliedByPosition;

    /// <summary>How much a game brings him closer.</summary>
    public int CountIn(BasketGameStats line) => Type switch
    {
        GoalType.POINTS => line.PointsMade,
        GoalType.REBOUNDS => line.ReboundsMade,
        GoalType.ASSISTS => line.assists,
        GoalType.BLOCKS => line.blocks,
        GoalType.STEALS => line.steals,
        _ => 0,
    };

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
