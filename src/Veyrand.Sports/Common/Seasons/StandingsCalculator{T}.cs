/*
 * Sorts the teams once, in the constructor, into one flat list with each conference as an unbroken
 * block; stats that change later don't reorder it. StandingsCalculator.GetRankingOfTeams counts on
 * those blocks when it subtracts the index of a conference's first team.
 */
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Common;

/// <summary>A league's teams by conference, the best first in each. The first team's conference leads, whatever its number.</summary>
public class StandingsCalculator<T>
    where T : SportsTeam
{
    public List<T> listTeams { get; set; }

    public List<SportsTeamStats> listTeamsStats { get; set; }

    private readonly Dictionary<string, SportsTeamStats> mapTeamsStats;
    public int TeamsPerConference = 15;

    public StandingsCalculator(List<T> listTeams, List<SportsTeamStats> listTeamsStats)
    {
        this.listTeamsStats = listTeamsStats;
        // Throws when two entries share a team id.
        mapTeamsStats = listTeamsStats.ToDictionary(stats => stats.teamId);
        // Level percentages are split by point difference for basketball clubs only.
        this.listTeams =
        [
            .. listTeams.GroupBy(team => team.conference).SelectMany(conference => conference
                .OrderByDescending(team => mapTeamsStats[team.id].Percentage)
                .ThenByDescending(team => team is BasketballTeam club ? club.PointsScored - club.PointsAllowed : 0)),
        ];
    }

    public T getItem(int position) => listTeams[position];

    public SportsTeamStats getStatsByPosition(string teamId) => mapTeamsStats[teamId];
}
