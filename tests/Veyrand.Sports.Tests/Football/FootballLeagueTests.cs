using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Football;

/// <summary>Whole seasons: the books, the figures, and the turn of the year.</summary>
public class FootballLeagueTests(ITestOutputHelper output)
{
    [Fact]
    public void TenSeasonsKeepTheirBooksAndStayInTheirBands()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var figures = new List<Figure>();
        var champions = new HashSet<string>();
        var tastes = new List<((int Offense, int Defense) Taste, int Wins)>();
        var linemensClubs = new List<int>();
        for (var year = 1; year <= 10; year++)
        {
            var season = league.Football;
            league.PlayUntil(() => season.isInPlayoffs);
            var games = Enumerable.Range(0, 16).SelectMany(day => season.getGameDay(day).GetListGameScores()).ToList();
            CheckBooks(season, games);
            figures.AddRange(Measure(season, games, year));
            linemensClubs.Add(CheckAwards(season));
            tastes.AddRange(season.listTeams.Select(
                team => ((team.CoachingOffenseStrategy, team.CoachingDefenseStrategy), season.getTeamStatsById(team.id).wins)));

            league.PlayUntil(season.isSeasonComplete);
            CheckPlayoffs(season);
            champions.Add(season.playoffsChampionTeamId);

            var teamsBefore = season.getAllListPlayers().ToDictionary(player => player.id, player => player.lastTeamId);
            league.Step();
            var signed = league.Football.getAllListPlayers().Count(player => teamsBefore.GetValueOrDefault(player.id, player.lastTeamId) != player.lastTeamId);
            output.WriteLine($"  free agents who changed clubs {signed}");
            Assert.True(signed >= 15, $"Only {signed} free agents changed clubs after year {year}");
        }

        Assert.True(champions.Count >= 4);
        Assert.True(linemensClubs.Average() > 2, "The best linemen are chosen by their club");
        foreach (var years in figures.GroupBy(figure => figure.Name))
        {
            // One season's wins may lie close by chance.
            var first = years.First();
            var values = years.Select(figure => figure.Value).ToList();
            values = first.Name == "spread of wins" ? [values.Average()] : values;
            Assert.All(values, value => Assert.True(value >= first.Min && value <= first.Max, $"{first.Name}: {value}"));
        }

        // Clubs play as they like, and that alone must not decide their seasons.
        var winsByTaste = tastes.ToLookup(club => club.Taste, club => club.Wins);
        var effect = Math.Sqrt(tastes.Average(club => Math.Pow(winsByTaste[club.Taste].Average() - 8, 2)));
        output.WriteLine($"{champions.Count} champions; a taste is worth {effect:0.00} wins");
        Assert.InRange(effect, 0, 1.1);
    }

    [Fact]
    public async Task ACoachsGameIsPlayedDownByDownSurvivesASaveAndIsBookedOnce()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var (season, container, coachId) = (league.Football, FootballDataContainer.Instance, league.CoachTeam.id);
        var score = season.getTodayTeamGameScore(coachId);
        var game = new FootballGame(season.getTeamById(score.homeTeamId), season.getTeamById(score.visitorTeamId)) { CoachTeamId = coachId };
        var (plays, commentary) = (container.getGameStrategies(), container.GetOnFieldPersonaEngine());
        while (game.currentQuarter < 3)
        {
            game.playNextAction(commentary, plays.listOffenseStrategies[game.driveNumber * 4], plays.listDefenseStrategies.Sample());
            Assert.InRange(game.driveNumber, 0, 3);
            Assert.DoesNotMatch("[A-Z]{4}", commentary.GetMessageToDisplay());
        }

        await container.SaveCurrentGame(game);
        game = TestLeague.SaveAndLoad(container.GetCurrentGame());
        FootballSeason.PlayToTheEnd(game, commentary, plays);
        score.initFromGame(game);
        var data = DataContainer.Instance;
        season.updateTeamsFromGame(game, coachId, data.GetPostmanEngine(), data.DeprecatedAnalyticsSender);
        var feed = data.GetPersonaEngine<FootballPersonaEngine>();
        feed.generateMessagesForGame(data.StringProvider, score, game.homeTeam, game.visitorTeam, isPlayoffs: false, coachId);
        Assert.Contains(feed.GetListMessages(), post => post.Priority == 9);
        league.Step();

        var (stats, team, farm) = (season.getTeamStatsById(coachId), season.getTeamById(coachId), data.GetMinorTeam<FootballMinorTeam>());
        Assert.Equal(game.WinnerTeam.id == coachId ? (1, 0) : (0, 1), (stats.wins, stats.loses));
        Assert.Equal(game.homeTeamScore + game.visitorTeamScore, team.PointsScored + team.PointsAllowed);
        Assert.Equal(game.getTeamStats(team)[FootballGame.GAME_STAT_PASSING_PLAYS], team.listPlayers.Sum(player => player.seasonPassingAttempts));
        Assert.Equal(24, team.listPlayers.Sum(player => player.seasonGames), tolerance: 2.0);
        Assert.Equal(1, farm.Wins + farm.Losses);
        Assert.Null(container.GetCurrentGame());
    }

    [Fact]
    public void EveryLetterThatHasADateArrivesWithinTheShortSeason()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var letters = JsonConverter.FromResFile<PostmanData>("Data/postman");
        Dictionary<string, List<PostmanMessage>> missing = new()
        {
            ["retirement"] = letters.listSoonRetiringPlayerMessages,
            ["trade deadline"] = letters.listTradeDeadlineMessages,
            ["last year of a contract"] = letters.listContractExpiringMessages,
            ["legends"] = letters.listLegendsContestCityMessages,
            ["stadium awards"] = letters.listStadiumAwardsMessages,
        };
        league.CoachTeam.GetListAllPlayers()[0].age = GameConsts.AGE_TO_RETIRE_FOR_GOOD;
        while (!league.Season.isInPlayoffs)
        {
            league.Step();
            var subjects = DataContainer.Instance.GetPostmanEngine().GetListAllMessages().Select(letter => letter.subject).ToHashSet();
            foreach (var (kind, _) in missing.Where(letter => letter.Value.Exists(template => subjects.Contains(template.subject))).ToList())
            {
                output.WriteLine($"{kind}: day {league.Season.currentDay - 1}");
                missing.Remove(kind);
                Assert.True(kind != "trade deadline" || league.Season.areTradesOpen());
            }
        }

        Assert.Empty(missing.Keys);
    }

    [Fact]
    public void EveryFreeAgentWithAGoodOfferSignsOnTheSameDay()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var (pool, buyer) = (league.Football.getFreeAgentsTeam(), league.Football.listTeams[3]);
        var wanted = pool.listPlayers[..5];
        wanted.ForEach(player => player.listOfferedContract.Add(new SportsContract(2, 40, isExtension: false, isMinorTeam: false, buyer.id, 50)));

        league.Step();

        Assert.All(wanted, player => Assert.True(buyer.HasPlayer(player) && !pool.HasPlayer(player)));
    }

    [Fact]
    public void A_club_without_a_quarterback_signs_one()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var (season, buyer) = (league.Football, league.Football.listTeams.Find(team => team != league.CoachTeam));
        var star = buyer.listPlayers.Find(player => player.playerPosition == FootballPlayer.POSITION_QUATERBACK);
        season.listTeams.ForEach(team => team.TeamMoney = team == buyer ? 1000 : 0);
        buyer.listPlayers.RemoveAll(player => player.playerPosition == star.playerPosition);
        season.getFreeAgentsTeam().setListPlayers([star]);
        star.currentContract = null;

        season.advanceOffseason(league.CoachTeam.id, minorTeam: null, DataContainer.Instance.GetPostmanEngine(), analyticsSender: null);

        Assert.True(buyer.HasPlayer(star));
    }

    private static double Spread(IEnumerable<int> values) => BasketballStatsEngine.CalculateStandardDeviation(values.Select(value => (double)value));

    private static void CheckBooks(FootballSeason season, List<FootballGameScore> games)
    {
        Assert.Equal(240, games.Count);
        Assert.Equal(30 * SportsTeam.ELO_START, season.listTeams.Sum(team => team.elo));
        Assert.Distinct(season.getAllListPlayers().Concat(season.freeAgentsTeam.listPlayers).Select(player => player.id));
        foreach (var team in season.listTeams)
        {
            var own = games.FindAll(game => game.homeTeamId == team.id || game.visitorTeamId == team.id);
            var stats = season.getTeamStatsById(team.id);
            Assert.Equal((16, own.Count(game => game.getWinnerTeamId() == team.id)), (stats.wins + stats.loses, stats.wins));
            Assert.Equal(own.Sum(game => game.homeTeamId == team.id ? game.finalHomeTeamScore : game.finalVisitorTeamScore), team.PointsScored);
            Assert.Equal(team.PointsScored, team.listPlayers.Sum(player => 7 * CountTouchdowns(player) + 3 * player.seasonFgMade));
            var passingYards = own.Sum(game => game.getTeamHitResults(team.id).GetValueOrDefault(FootballGame.GAME_STAT_PASSING_YARDS));
            Assert.Equal(passingYards, FootballStatsEngine.GetTeamAveragePassingYards(team));
            Assert.Equal(passingYards, FootballStatsEngine.GetTeamTotalReceivingYards(team));
            Assert.All(team.listPlayers, player => Assert.True(player.currentContract != null && player.GetPlayerRating() is >= 50 and <= 99));
        }
    }

    /// <summary>Answers from how many clubs the year's best linemen come.</summary>
    private static int CheckAwards(FootballSeason season)
    {
        var titles = season.getAllListPlayers().SelectMany(player => player.ListSeasonTitles ?? []).CountBy(title => title).ToDictionary();
        Assert.Equal(11, titles[FootballPlayer.TITLE_PLAYER_WEEK]);
        Assert.Equal(3, titles[FootballPlayer.TITLE_PLAYER_MONTH]);
        Assert.Equal(20, titles[FootballPlayer.TITLE_PLAYER_ALL_STAR]);
        Assert.Equal(15, titles[FootballPlayer.TITLE_PLAYER_POSITION_YEAR]);
        var best = season.getAllListPlayers().FindAll(player => player.ListSeasonTitles?.Contains(FootballPlayer.TITLE_PLAYER_POSITION_YEAR) == true);
        var linemen = best.FindAll(player => player.playerPosition is >= FootballPlayer.POSITION_CENTER and <= FootballPlayer.POSITION_TACKLE);
        Assert.Equal(3, titles[FootballPlayer.TITLE_PLAYER_MVP_CANDIDATE]);
        Assert.Contains(FootballPlayer.TITLE_PLAYER_MVP, season.getAllListPlayers().MaxBy(player => player.seasonGameScore).ListSeasonTitles);
        return linemen.Select(player => season.GetPlayerTeamById(player.id)).Distinct().Count();
    }

    private static void CheckPlayoffs(FootballSeason season)
    {
        var rounds = Enumerable.Range(16, season.listGamedaysIds.Count - 16).Select(day => season.getGameDay(day).GetListGameScores()).ToList();
        Assert.Equal([4, 2, 1], rounds.Select(round => round.Count));
        foreach (var (round, next) in rounds.Zip(rounds.Skip(1)))
        {
            Assert.Equal(round.Select(game => game.getWinnerTeamId()).Order(), next.SelectMany(game => new[] { game.homeTeamId, game.visitorTeamId }).Order());
        }

        Assert.Equal(rounds[2][0].getWinnerTeamId(), season.playoffsChampionTeamId);
        var west = season.GetStandings().FindAll(team => team.conference == SportsTeam.CONFERENCE_WEST);
        Assert.Equal([west[0].id, west[3].id, west[1].id, west[2].id], season.listPlayoffsTeamIds[..4]);
    }

    private static int CountTouchdowns(FootballPlayer player) => player.seasonReceivedTouchdown + player.seasonRushedTouchdown;

    private Figure[] Measure(FootballSeason season, List<FootballGameScore> games, int year)
    {
        var players = season.getAllListPlayers();
        var points = games.SelectMany(game => new[] { game.finalHomeTeamScore, game.finalVisitorTeamScore }).ToList();
        Figure[] figures =
        [
            new("points", points.Average(), 16, 27),
            new("spread", Spread(points), 7, 13),
            new("margin", games.Average(game => game.getWinnerScore() - game.getLoserScore()), 8, 16),
            new("touchdowns", PerGame(CountTouchdowns), 1.8, 3.3),
            new("field goals", PerGame(player => player.seasonFgMade), 0.6, 2.2),
            new("passes", PerGame(player => player.seasonPassingAttempts), 19, 42),
            new("punts", PerGame(player => player.seasonPuntsMade), 2, 6),
            new("interceptions", PerGame(player => player.isDefensive() ? player.seasonDefenseInterceptions : 0), 0.08, 0.35),
            new("spread of wins", Spread(season.listTeamsStats.Select(stats => stats.wins)), 2.05, 4.6),
        ];
        output.WriteLine($"{year}: {string.Join(", ", figures.Select(figure => $"{figure.Name} {figure.Value:0.00}"))}");
        output.WriteLine(
            $"  players {players.Count}, unpaid {players.Count(player => player.contractFormatted == 0)}, age {players.Average(player => player.age):0.0}");
        return figures;

        double PerGame(Func<FootballPlayer, int> counter) => players.Sum(counter) / 480.0;
    }

    private sealed record Figure(string Name, double Value, double Min, double Max);
}
