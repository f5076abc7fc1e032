using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>What the school asks of its coach this year.</summary>
public class HighSchoolGoal
{
    public string Id = RandomExtension.GenerateShortId();
    public GoalType Type;

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    public enum GoalType
    {
        TenWins = 0,
        TwelveWins = 1,
        Champion = 2,
        PlayerSeventy = 3,
        PlayerEighty = 4,
    }
}
