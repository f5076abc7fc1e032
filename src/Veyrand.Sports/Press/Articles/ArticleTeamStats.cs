/*
 * Ranks a club within its conference by winning percentage, then measures its distance to the
 * leader or, if it leads, to the runner-up.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Where a club stands in its conference, for the end of a recap: games behind the first club, or that club's lead.</summary>
public record ArticleTeamStats(int wins, int loses, int rank, int gb, int lead, SportsTeam firstRankedTeam, int PlayoffsWins, int PlayoffsLoses)
{
    public static ArticleTeamStats getArticleTeamStatsFromTeamStats(
        IReadOnlyList<SportsTeam> listTeams, IReadOnlyList<SportsTeamStats> listTeamStats, SportsTeam selectedTeam, SportsTeamStats selectedTeamStats)
    {
        // A team listed twice in the stats throws here, and a conference team without stats throws
        // in the sort below.
        var stats = listTeamStats.ToDictionary(entry => entry.teamId);
        var conference = listTeams.Where(team => team.conference == selectedTeam.conference).OrderByDescending(team => stats[team.id].Percentage).ToList();
        // Ranks start at 1. Clubs with equal percentages keep their order from listTeams.
        var rank = conference.FindIndex(team => team.id == selectedTeam.id) + 1;
        var gb = rank > 1 ? GamesBetween(stats[conference[0].id], selectedTeamStats) : 0;
        var lead = rank == 1 && conference.Count > 1 ? GamesBetween(selectedTeamStats, stats[conference[1].id]) : 0;
        return new(
            selectedTeamStats.wins, selectedTeamStats.loses, rank, gb, lead, conference[0], selectedTeamStats.playoffsWins, selectedTeamStats.playoffsLoses);
    }

    /// <summary>
    /// Integer division drops half a game: 10-4 against 7-6 gives (6 + 10 - 7 - 4) / 2 = 2.
    /// </summary>
    private static int GamesBetween(SportsTeamStats ahead, SportsTeamStats behind) => (behind.loses + ahead.wins - behind.wins - ahead.loses) / 2;
}
