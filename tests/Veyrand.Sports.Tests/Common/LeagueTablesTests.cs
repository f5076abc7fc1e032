using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Basketball.BasketballStatsEngine;
using static Veyrand.Sports.Football.FootballStatsEngine;

namespace Veyrand.Sports.Tests.Common;

public class LeagueTablesTests
{
    [Fact]
    public async Task A_basketball_club_that_climbs_five_tables_gains_a_fifth_of_its_score_with_each()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        league.PlayDays(12);
        var (season, team) = (league.Basketball, (BasketballTeam)league.CoachTeam);
        var regular = team.ListPlayers.MaxBy(player => player.seasonGames);
        foreach (var player in team.ListPlayers)
        {
            player.SeasonFieldGoalsMade = player.Season3FieldGoalsMade = player.SeasonAssists = 0;
            player.SeasonOffensiveRebounds = player.SeasonDefensiveRebounds = 0;
        }

        team.PointsAllowed *= 3;
        Assert.Equal(0, GetTeamScore(season, team));

        Action[] feats =
        [
            () => regular.SeasonFieldGoalsMade = team.ListPlayers.Sum(player => player.SeasonFieldGoalsAttempts),
            () => regular.Season3FieldGoalsMade = team.ListPlayers.Sum(player => player.Season3FieldGoalsAttempts),
            () => regular.SeasonDefensiveRebounds = 5000,
            () => regular.SeasonAssists = 5000,
            () => team.PointsAllowed /= 9,
        ];
        Assert.Equal([20, 40, 60, 80, 100], feats.Select(feat =>
        {
            feat();
            return GetTeamScore(season, team);
        }));

        Assert.Same(regular, await GetBestAssister(season));
        regular.seasonGames = 5;
        Assert.NotSame(regular, await GetBestAssister(season));
    }

    [Fact]
    public async Task Each_football_table_and_leader_follows_its_own_figure()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        league.PlayDays(2);
        var season = league.Football;
        (Action<FootballPlayer> Excel, Func<FootballSeason, List<FootballTeam>> Table, Func<FootballSeason, Task<FootballPlayer>> Leader)[] figures =
        [
            (player => player.seasonPassingTotalYards = 9000, GetTeamAveragePassingRankings, GetMostPassingYardsPlayer),
            (player => player.seasonRushingYards = 9000, GetTeamAverageRunningRankings, GetMostRunningYardsPlayer),
            (player => player.seasonReceivingYards = 9000, GetTeamAverageReceivingRankings, GetMostReceivingYardsPlayer),
            (player => player.seasonFgMade = 90, GetTeamFieldGoalsMadeRankings, GetMostFieldGoalsPlayer),
        ];

        foreach (var (excel, table, leader) in figures)
        {
            var last = table(season)[^1];
            excel(last.listPlayers[0]);
            Assert.Same(last, table(season)[0]);
            Assert.Same(last.listPlayers[0], await leader(season));
        }

        Assert.All(season.listTeams, team => Assert.InRange(Math.Min(GetTeamAverageDLineRating(team), GetTeamAverageOLineRating(team)), 30, 99));
    }
}
