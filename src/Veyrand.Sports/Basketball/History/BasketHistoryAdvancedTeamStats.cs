using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>One team's totals of one basketball season.</summary>
public class BasketHistoryAdvancedTeamStats
{
    public string TeamId;
    public int GamesPlayed;
    public int PointsScored;
    public int PointsAllowed;
    public int TotalRebounds;
    public int TotalAssists;

    public BasketHistoryAdvancedTeamStats()
    {
    }

    public BasketHistoryAdvancedTeamStats(string teamId) => TeamId = teamId;

    public double GetPointsPerGame() => Ratio.Of(PointsScored, GamesPlayed);

    public double GetReboundsPerGame() => Ratio.Of(TotalRebounds, GamesPlayed);

    public double GetAssistsPerGame() => Ratio.Of(TotalAssists, GamesPlayed);
}
