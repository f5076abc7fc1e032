using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

/// <summary>Leagues, teams and checks that the basketball tests share.</summary>
internal static class Court
{
    public static TestLeague StartLeague(SeasonConfig config = null, int seed = 1) => TestLeague.Start(DataContainer.GameType.Basketball, seed, config);

    public static BasketballPlayer Player(int position, int level = SportsPlayer.PLAYER_LEVEL_NORMAL, double coeff = 1) =>
        BasketballPlayer.GeneratePlayer("Player", position, level, coeff);

    /// <summary>Two players at every position.</summary>
    public static BasketballTeam Team(int level = SportsPlayer.PLAYER_LEVEL_NORMAL, double coeff = 1) =>
        new("Test", "Team", "#000000") { ListPlayers = [.. Enumerable.Range(0, 10).Select(index => Player(index % 5, level, coeff))] };

    public static BasketballGame Game(BasketballTeam home = null, BasketballTeam visitor = null) =>
        new(home ?? Team(), visitor ?? Team(), isBlacktopMode: false, isMpMode: false);

    public static List<BasketballGameScore> Games(BasketballSeason season, int firstDay, int days) =>
        [.. Enumerable.Range(firstDay, days).SelectMany(day => season.getGameDay(day).GetListGameScores())];

    public static void AssertBoxScore(BasketballGameScore score)
    {
        void AssertSide(int points, int pointsAgainst, Dictionary<string, BasketGameStats> lines, List<int> periods, bool isHome)
        {
            Assert.Equal(points, lines.Values.Sum(line => line.PointsMade));
            Assert.Equal(points, periods.Sum());
            Assert.Equal(points, score.ListGameActions.Where(action => action.IsHomeTeam == isHome).Sum(action => action.Points));
            Assert.Equal(5 * (points - pointsAgainst), lines.Values.Sum(line => line.PlusMinus));
        }

        Assert.NotEqual(score.finalHomeTeamScore, score.finalVisitorTeamScore);
        AssertSide(score.finalHomeTeamScore, score.finalVisitorTeamScore, score.HomeTeamStats, score.ListQuarterHomeScores, isHome: true);
        AssertSide(score.finalVisitorTeamScore, score.finalHomeTeamScore, score.VisitorTeamStats, score.ListQuarterVisitorScores, isHome: false);
    }

    /// <summary>The regular season just played: box scores, standings and rosters agree.</summary>
    public static void AssertBooks(BasketballSeason season)
    {
        var games = Games(season, 0, season.daysInSeason);
        games.ForEach(AssertBoxScore);
        foreach (var record in season.ListTeamsStats)
        {
            Assert.Equal(games.Count(game => game.getWinnerTeamId() == record.teamId), record.wins);
            Assert.Equal(games.Count(game => game.getLoserTeamId() == record.teamId), record.loses);
            Assert.Equal(season.GetSeasonLength(), record.wins + record.loses);
        }

        Assert.Equal(SportsTeam.ELO_START * season.ListTeams.Count, season.ListTeams.Sum(team => team.elo));
        AssertRosters(season);
    }

    public static void AssertRosters(BasketballSeason season) =>
        Assert.Distinct(season.GetAllListPlayers().Concat(season.freeAgentsTeam.ListPlayers).Select(player => player.id));

    /// <summary>Every number that a player stores or computes without arguments is a number.</summary>
    public static void AssertFinite(BasketballPlayer player)
    {
        var type = typeof(BasketballPlayer);
        var stored = type.GetFields().Where(field => field.FieldType == typeof(double)).Select(field => (field.Name, Value: field.GetValue(player)));
        var computed = type.GetMethods()
            .Where(method => method.ReturnType == typeof(double) && method.GetParameters() is [] && method.Name.StartsWith("Get", StringComparison.Ordinal))
            .Select(method => (method.Name, Value: method.Invoke(player, [])));
        Assert.DoesNotContain(stored.Concat(computed), figure => !double.IsFinite((double)figure.Value));
    }
}
