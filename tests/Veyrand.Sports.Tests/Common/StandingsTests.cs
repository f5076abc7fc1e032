using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class StandingsTests
{
    [Fact]
    public void The_first_teams_conference_leads_and_points_break_ties()
    {
        (string Id, int Conference, int Wins, int Points)[] table = [("a", 1, 3, 0), ("b", 0, 9, 0), ("c", 1, 5, -4), ("d", 1, 5, 7), ("e", 0, 9, 0)];
        var teams = table.Select(row => new BasketballTeam { id = row.Id, conference = row.Conference, PointsScored = row.Points }).ToList();
        var stats = table.Select(row => new SportsTeamStats(row.Id) { wins = row.Wins, loses = 10 - row.Wins }).ToList();

        Assert.Equal("dcabe", string.Concat(new StandingsCalculator<BasketballTeam>(teams, stats).listTeams.Select(team => team.id)));
        Assert.Equal([3, 1, 2], StandingsCalculator.GetRankingOfTeams(teams, stats, ["a", "b", "e"], 15));
        Assert.Equal("becda", string.Concat(StandingsCalculator.SortTeamsByWinPoints(teams, stats).Select(team => team.id)));
    }

    [Fact]
    public void A_team_remembers_its_streak_and_its_last_ten_games()
    {
        var team = new BasketballTeam();

        "LWLWWWWWWWWWWLL".ToList().ForEach(game => team.UpdateStreak(game == 'W', isPlayoffs: false));

        Assert.Equal(("L2", "W#W#W#W#W#W#W#W#L#L#", 11), (team.streak, team.l10, team.overallWins));
    }
}
