using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The coach's favourite player, and the level and goal of everyone who has ever been it.</summary>
[Stored]
public class PlayerGoalData
{
    public string FavoritePlayerId;
    public Dictionary<string, int> MapPlayerIdAndlevel = [];
    public Dictionary<string, PlayerGoal> MapPlayerIdAndGoal = [];
}
