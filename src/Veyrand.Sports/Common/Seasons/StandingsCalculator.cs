namespace Veyrand.Sports.Common;

/// <summary>Questions to the standings that need no calculator of the caller's own.</summary>
public static class StandingsCalculator
{
    /// <summary>Each named team's rank in its own conference, from 1.</summary>
    public static int[] GetRankingOfTeams<T>(List<T> listTeams, List<SportsTeamStats> listTeamStats, string[] teamIds, int teamsPerConference)
        where T : SportsTeam
    {
        var standings = new StandingsCalculator<T>(listTeams, listTeamStats) { TeamsPerConference = teamsPerConference }.listTeams;
        return Array.ConvertAll(teamIds, id =>
        {
            var team = listTeams.First(candidate => candidate.id == id);
            return standings.IndexOf(team) - standings.FindIndex(other => other.conference == team.conference) + 1;
        });
    }

    /// <summary>All teams by their share of wins, whatever their conference.</summary>
    public static List<T> SortTeamsByWinPoints<T>(List<T> listTeams, List<SportsTeamStats> listTeamsStats)
        where T : SportsTeam
    {
        var statsByTeam = listTeamsStats.ToDictionary(stats => stats.teamId);
        return [.. listTeams.OrderByDescending(team => statsByTeam[team.id].Percentage)];
    }
}
