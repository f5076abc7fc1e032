using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

public class DecadeTests(ITestOutputHelper output)
{
    [Fact]
    public void Ten_seasons_keep_their_books_and_look_like_basketball()
    {
        using var league = Court.StartLeague(new SeasonConfig { AreInjuriesEnabled = true, AreBigTradesEnabled = true, IsUsingDraftLottery = true });
        HashSet<string> champions = [];
        List<(double Rating, double Wins)> strengths = [];
        List<double> meanRatings = [];
        List<List<int>> standings = [];
        var (trades, homeWins) = (0, 0);
        for (var year = 1; year <= 10; year++)
        {
            league.PlayUntil(() => league.Season is { isPreseason: false, arePlayoffsFinished: false });
            var season = league.Basketball;
            var players = season.GetAllListPlayers();
            var clubs = players.ToDictionary(player => player.id, player => season.GetPlayerTeamById(player.id));
            var ratings = season.ListTeams.ConvertAll(team => team.ListPlayers.Average(player => player.GetPlayerRating()));
            output.WriteLine($"Season {year}: {players.Count} players, {league.Host.Progress.FreeAgentsSigned} signed, rating {ratings.Average():0.0}");
            AssertBand("fill-ins", players.Count(player => player.currentContract.IsScrubContract) * 100.0 / players.Count, 0, 5);
            AssertBand("age", players.Average(player => player.age), 24, 29);
            meanRatings.Add(ratings.Average());

            league.PlayUntil(() => season.currentDay == season.draftDay);
            Court.AssertRosters(season);
            trades += season.ListTeams.Sum(team => team.ListPlayers.Count(player => clubs.GetValueOrDefault(player.id, team) != team));
            AssertDraft(league);

            league.PlayUntil(() => season.IsInPlayoffs);
            Court.AssertBooks(season);
            AssertFigures(season);
            standings.Add(season.ListTeamsStats.ConvertAll(record => record.wins));
            homeWins += Court.Games(season, 0, season.daysInSeason).Count(game => game.getWinnerTeamId() == game.homeTeamId);
            strengths.AddRange(ratings.Zip(season.ListTeamsStats, (rating, record) => (rating - ratings.Average(), record.wins - 41.0)));

            league.PlaySeason();
            AssertPlayoffs(season);
            AssertAwards(season);
            season.GetAllListPlayers().ForEach(Court.AssertFinite);
            champions.Add(season.playoffsChampionTeamId);
        }

        // Chance alone takes these out of their bands in an odd season, so they are judged over the ten.
        AssertBand("best team", standings.Average(wins => wins.Max()), 54, 76);
        AssertBand("worst team", standings.Average(wins => wins.Min()), 5, 30);
        AssertBand("spread of wins", standings.Average(Spread), 8, 15);
        AssertBand("home wins", homeWins * 100.0 / 12_300, 47, 55);
        output.WriteLine($"{trades} players traded");
        Assert.InRange(trades, 10, 3000);
        AssertBand("champions", champions.Count, 4, 10);
        AssertBand("drift of the mean rating", meanRatings.Max() - meanRatings.Min(), 0, 2);
        foreach (var fiveYears in strengths.Chunk(150))
        {
            var spreads = fiveYears.Sum(team => team.Rating * team.Rating) * fiveYears.Sum(team => team.Wins * team.Wins);
            AssertBand("correlation of rating and wins", fiveYears.Sum(team => team.Rating * team.Wins) / Math.Sqrt(spreads), 0.25, 1);
        }
    }

    private static double Spread(IEnumerable<int> values)
    {
        var mean = values.Average();
        return Math.Sqrt(values.Average(value => (value - mean) * (value - mean)));
    }

    /// <summary>Every pick is used once, by the club that holds it.</summary>
    private static void AssertDraft(TestLeague league)
    {
        var season = league.Basketball;
        var owners = season.ListTeams.SelectMany(team => new[] { team.FirstPickTeamGivenToId ?? team.id, team.SecondPickTeamGivenToId ?? team.id }).ToList();
        league.PlayUntil(() => season.hasDraftedPlayers);
        var farm = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>().ListPlayers;
        var rookies = season.GetAllListPlayers().Concat(farm).Where(player => player.DraftYear == league.Host.Year);
        Assert.Equal(owners.Order(), rookies.Select(player => season.GetPlayerTeamById(player.id)?.id ?? league.CoachTeam.id).Order());
    }

    private static void AssertPlayoffs(BasketballSeason season)
    {
        var games = Court.Games(season, season.daysInSeason, season.listGamedaysIds.Count - season.daysInSeason);
        games.ForEach(Court.AssertBoxScore);
        var series = games.GroupBy(game => (game.homeTeamId, game.visitorTeamId)).ToList();
        var winsOfTheLastWinner = series.Select(duel => duel.Count(game => game.getWinnerTeamId() == duel.Last().getWinnerTeamId()));
        Assert.Equal([.. Enumerable.Repeat(3, 8), .. Enumerable.Repeat(4, 7)], winsOfTheLastWinner);
        Assert.All(series.Index(), duel => Assert.InRange(duel.Item.Count(), 3, duel.Index < 8 ? 5 : 7));
        Assert.Equal(games[^1].getWinnerTeamId(), season.playoffsChampionTeamId);
        Assert.Equal(season.playoffsChampionTeamId, season.GetPlayerTeamById(season.CupMvpPlayerId).id);
    }

    private static void AssertAwards(BasketballSeason season)
    {
        var titles = season.GetAllListPlayers().SelectMany(player => player.ListSeasonTitles ?? []).ToList();
        int[] singleAwards =
        [
            BasketballPlayer.TITLE_MVP, BasketballPlayer.TITLE_CUP_MVP, BasketballPlayer.TITLE_DEFENDER_YEAR, BasketballPlayer.TITLE_SIXTH_MAN,
            BasketballPlayer.TITLE_SCORING_TITLE, BasketballPlayer.TITLE_LONG_RANGE_SHOW, BasketballPlayer.TITLE_DUNK_SHOW,
        ];
        Assert.All(singleAwards, award => Assert.Single(titles, award));
        Assert.Contains(BasketballPlayer.TITLE_ALL_STAR, titles);
    }

    private void AssertFigures(BasketballSeason season)
    {
        var games = Court.Games(season, 0, season.daysInSeason);
        var points = games.SelectMany(game => new[] { game.finalHomeTeamScore, game.finalVisitorTeamScore }).ToList();
        double Share(Func<BasketballGameScore, bool> holds) => games.Count(holds) * 100.0 / games.Count;

        Assert.Equal(1230, games.Count);
        AssertBand("points", points.Average(), 88, 118);
        AssertBand("spread of points", Spread(points), 9, 16);
        AssertBand("margin", games.Average(game => game.GetWinnerScore() - game.GetLoserScore()), 8, 17);
        AssertBand("close games", Share(game => game.GetWinnerScore() - game.GetLoserScore() <= 5), 17, 33);
        AssertBand("overtime", Share(game => game.ListQuarterHomeScores.Count > 4), 0.5, 9);
        AssertBand("rebounds", games.Average(game => game.GetTotalRebounds(game.homeTeamId)), 38, 58);
        AssertBand("assists", games.Average(game => game.GetTotalAssists(game.homeTeamId)), 14, 30);
    }

    private void AssertBand(string figure, double value, double low, double high)
    {
        output.WriteLine($"  {figure}: {value:0.00}");
        Assert.True(value >= low && value <= high, $"{figure} is {value:0.00}, outside {low} to {high}");
    }
}
