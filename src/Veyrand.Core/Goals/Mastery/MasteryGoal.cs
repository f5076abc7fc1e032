using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>A goal on a faction's ladder of mastery.</summary>
public class MasteryGoal
{
    /// <summary>The kinds of goals; none is named yet, a goal is told by its number.</summary>
    public enum GoalType
    {
    }

    public string Id = RandomExtension.GenerateShortId();
    public string FactionId;
    public GoalType Type;
}
