using Veyrand.Sports.Careers;

namespace Veyrand.Sports.Baseball;

/// <summary>The template of a goal for the coach's favourite baseball player.</summary>
public class BaseballPlayerGoalMetadata : PlayerGoalMetadata
{
    public GoalType Type;
    public bool IsForBatters = true;

    /// <summary>What the goal counts.</summary>
    public enum GoalType
    {
        HR,
        HITS,
        MVP,
        STEALS,
        K,
        INNINGS,
        WINS,
    }
}
