/*
 * Plays ten baseball seasons in one league and checks them on two levels. Rosters, lineups, game
 * scores, playoffs and awards have to be exactly right in each season, while runs, wins, trades
 * and champions only have to fall within ranges, as they depend on chance. The main test drives
 * the league and collects one entry a year in its lists; the helpers read a season's games and
 * players and assert on them. The order within a year matters: the regular season is judged before
 * the playoffs are played.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public class DecadeTests(ITestOutputHelper output)
{
    [Fact]
    public void Ten_seasons_keep_their_books_and_look_like_baseball()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball, config: new SeasonConfig { AreInjuriesEnabled = true });
        var champions = new HashSet<string>();
        var fillIns = new List<int>();
        var traded = new List<int>();
        var tables = new List<List<int>>();
        for (var year = 1; year <= 10; year++)
        {
            league.PlayUntil(() => league.Season is { isPreseason: false, arePlayoffsFinished: false });
            // Kept in a local variable because the checks after PlaySeason must still look at the
            // season that was just played.
            var season = league.Baseball;
            var clubsAtStart = Clubs(season);
            fillIns.Add(season.ListTeams.Sum(team => team.AllPlayers.Count(IsFillIn)));
            while (!season.isInPlayoffs)
            {
                // Rosters and lineups are checked after every step, since injuries and trades can
                // upset them on any day. The order of the positions in a lineup is left open.
                league.Step();
                LeagueBooks.AssertRosters(season);
                Assert.All(
                    season.ListTeams, team => Assert.Equivalent(BaseballBatter.POSITIONS_LIST, team.BattingLineup.Select(batter => batter.currentPosition)));
            }

            // Read before PlaySeason, while the list of games and the table hold nothing of the
            // playoffs.
            AssertFigures(season);
            tables.Add(season.ListTeamsStats.ConvertAll(stats => stats.wins));
            league.PlaySeason();
            AssertPlayoffs(season);
            AssertAwards(season);
            // Counts players who are now at another club than at the start. A player who joined
            // during the season has no earlier club, falls back to his present one and so is not
            // counted.
            traded.Add(Clubs(season).Count(entry => clubsAtStart.GetValueOrDefault(entry.Key, entry.Value) != entry.Value));
            Assert.All(Games(season, season.listGamedaysIds.Count), LeagueBooks.AssertGame);
            Assert.All(season.ListTeams.SelectMany(team => team.AllPlayers), LeagueBooks.AssertFinite);
            champions.Add(season.playoffsChampionTeamId);
        }

        output.WriteLine($"{champions.Count} champions; fill-ins by year: {string.Join(' ', fillIns)}; traded: {string.Join(' ', traded)}");
        Assert.InRange(champions.Count, 4, 10);

        // One year's table, its few trades and its dozen fill-ins are mostly luck, so these are judged over the years.
        Assert.InRange(traded.Sum(), 10, 3000);
        // Compares the last three years with the four before them: fill-ins may vary, but must not
        // keep growing as the league ages.
        Assert.InRange(fillIns[7..].Average(), 0, fillIns[3..7].Average() + 10);
        Assert.InRange(tables.Average(wins => wins.Max()), 48, 72);
        Assert.InRange(tables.Average(wins => wins.Min()), 12, 34);
        // The spread of wins around 41, half of the 82 games. Pure coin tosses would give about
        // 4.5, so a minimum of 5 asks that better clubs really win more.
        Assert.InRange(tables.Average(wins => Math.Sqrt(wins.Average(count => Math.Pow(count - 41, 2)))), 5, 11);
        var histories = DataContainer.Instance.GetSeasonHistory<BaseballSeasonHistory>();
        // A history is there for each season that has been followed by another, so ten seasons
        // leave nine.
        Assert.Equal(9, histories.Count);

        // In a year in which no club wins more than its runs promise, no coach is honoured.
        Assert.InRange(histories.Count(history => history.CoachYearTeamId != null), 7, 9);
        // Looks through all public fields by reflection, so a new one is covered at once. Only
        // null and a double of zero are rejected; an integer of 0 passes.
        Assert.All(histories, history =>
        {
            Assert.DoesNotContain(
                typeof(BaseballSeasonHistory).GetFields(),
                field => (field.GetValue(history) is null or 0.0) && !field.Name.StartsWith("CoachYear", StringComparison.Ordinal));
            LeagueBooks.AssertFinite(history);
        });
    }

    private static bool IsFillIn(BaseballPlayer player) => player is { playerLevel: SportsPlayer.PLAYER_LEVEL_ROOKIE, potential: 0, PotentialBonus: <= 0 };

    /// <summary>
    /// Throws on a repeated id, so a player listed by two clubs fails the test here.
    /// </summary>
    private static Dictionary<string, string> Clubs(BaseballSeason season) =>
        season.ListTeams.SelectMany(team => team.AllPlayers, (team, player) => (player.id, team.id)).ToDictionary();

    /// <summary>
    /// Keeps the games in the order of the days, on which the slice and the last game in
    /// AssertPlayoffs rely.
    /// </summary>
    private static List<BaseballGameScore> Games(BaseballSeason season, int days) =>
        [.. Enumerable.Range(0, days).SelectMany(day => season.getGameDay(day).listGameScores)];

    private static void AssertPlayoffs(BaseballSeason season)
    {
        // The first 1230 games are the regular season: 30 clubs * 82 games / 2.
        var games = Games(season, season.listGamedaysIds.Count)[1230..];
        var wins = games.CountBy(game => game.getWinnerTeamId()).ToDictionary();
        Assert.Equal(10, games.SelectMany(game => new[] { game.homeTeamId, game.visitorTeamId }).Distinct().Count());
        Assert.Equal(season.playoffsChampionTeamId, games[^1].getWinnerTeamId());
        // A champion from the wildcard list needs one win more than the others, 12 instead of 11.
        Assert.Equal(season.listPlayoffsWildcardTeamIds.Contains(season.playoffsChampionTeamId) ? 12 : 11, wins[season.playoffsChampionTeamId]);
    }

    private static void AssertAwards(BaseballSeason season)
    {
        // Players without a title may have a null list. A lookup returns no entries for an unknown
        // title, so a missing award shows as a count of 0 and not as an exception.
        var batters = season.allListBatters.SelectMany(batter => batter.ListSeasonTitles ?? []).ToLookup(title => title);
        var pitchers = season.allListPitchers.SelectMany(pitcher => pitcher.ListSeasonTitles ?? []).ToLookup(title => title);
        // The counts belong to the title numbers by position: title 1 goes to twelve batters,
        // title 2 to two and title 5 to eighteen.
        Assert.Equal([12, 2, 18, 1, 1, 1, 1, 1], ((int[])[1, 2, 5, 7, 8, 9, 10, 12]).Select(title => batters[title].Count()));
        Assert.Equal([12, 2, 18, 1, 1, 1, 1, 1, 1], ((int[])[1, 2, 5, 6, 7, 8, 9, 12, 13]).Select(title => pitchers[title].Count()));
    }

    private void AssertFigures(BaseballSeason season)
    {
        // The 82 days of the regular season, with 15 games on average, make the 1230 asserted
        // below. Dividing by 2460 gives a figure per club and game, dividing by 1230 one per game.
        var games = Games(season, 82);
        var batters = season.allListBatters;
        Assert.Equal(1230, games.Count);
        Assert.All(season.ListTeamsStats, stats => Assert.Equal(82, stats.wins + stats.loses));
        (string Name, double Value, double Low, double High)[] figures =
        [
            ("runs", games.Average(game => game.WinnerScore + game.LoserScore) / 2, 2.6, 5.4),
            ("average", batters.Sum(batter => batter.seasonHits) / (double)batters.Sum(batter => batter.seasonAtBat), 0.23, 0.28),
            ("home runs", batters.Sum(batter => batter.seasonHomeruns) / 2460.0, 0.6, 1.7),
            ("walks", batters.Sum(batter => batter.seasonWalks) / 2460.0, 1.7, 4),
            ("strikeouts", batters.Sum(batter => batter.seasonStrikeouts) / 2460.0, 5, 10),
            ("shut out", games.Count(game => game.LoserScore == 0) / 2460.0, 0.04, 0.16),
            ("by one run", games.Count(game => game.WinnerScore - game.LoserScore == 1) / 1230.0, 0.24, 0.4),
            ("extra innings", games.Count(game => game.inningsCount > 9) / 1230.0, 0.05, 0.2),
        ];
        output.WriteLine(string.Join(", ", figures.Select(figure => $"{figure.Name} {figure.Value:0.###}")));
        // The bounds themselves are allowed, and a failure shows the figures that lie outside.
        Assert.DoesNotContain(figures, figure => figure.Value < figure.Low || figure.Value > figure.High);
    }
}
