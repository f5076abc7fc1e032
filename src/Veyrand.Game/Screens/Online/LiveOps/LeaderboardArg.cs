using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>Which leaderboard to show.</summary>
public class LeaderboardArg : INavigationArgs
{
    public LeaderboardArg(string leaderboardId, bool shouldCallRemoteServer)
    {
        LeaderboardId = leaderboardId;
        ShouldCallRemoteServer = shouldCallRemoteServer;
    }

    public string LeaderboardId { get; set; }

    public bool ShouldCallRemoteServer { get; set; }
}
