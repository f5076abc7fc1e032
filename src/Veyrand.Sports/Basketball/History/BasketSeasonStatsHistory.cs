using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

/// <summary>The statistics of every player of one finished basketball season.</summary>
[Stored]
public class BasketSeasonStatsHistory
{
    public int Year;
    public Dictionary<string, BasketPlayerHistory> MapPlayerIdAndHistory = [];

    public BasketSeasonStatsHistory()
    {
    }

    public BasketSeasonStatsHistory(BasketballSeason season, int year, string coachTeamId)
    {
        Year = year;
        foreach (var team in season.ListTeams)
        {
            foreach (var player in team.id == coachTeamId ? team.GetListAllPlayersWithMinorTeam() : team.ListPlayers)
            {
                MapPlayerIdAndHistory.TryAdd(player.id, new BasketPlayerHistory(player, team.id));
            }
        }
    }
}
