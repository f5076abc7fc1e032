using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Common;

/// <summary>What a season's games count for, and for whom.</summary>
public class SeasonResultsTests
{
    private static DataContainer Data => DataContainer.Instance;

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void A_trade_while_a_game_is_stored_holds_and_both_keep_what_they_played(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var (coach, day) = (league.CoachTeam, league.Host.Sport.GetGames(0));
        var other = league.Season.getTeamById(day.First(game => game.homeTeamId != coach.id && game.visitorTeamId != coach.id).homeTeamId);
        var (given, received) = (coach.GetListAllPlayers()[0], other.GetListAllPlayers()[0]);
        var finishGame = StartAndStoreGame(league, day.Single(game => game.homeTeamId == coach.id || game.visitorTeamId == coach.id));

        SeasonRules.SendTradedPlayers([given], coach, other);
        SeasonRules.SendTradedPlayers([received], other, coach);
        finishGame();

        Assert.Equal([other], FindClubs(given));
        Assert.Equal([coach], FindClubs(received));
        Assert.Equal((true, 0), (given.seasonGames > 0, received.seasonGames));
        Assert.Contains(coach.GetListAllPlayers(), player => player.seasonGames > 0);

        IEnumerable<SportsTeam> FindClubs(SportsPlayer player) => league.Season.GetAllTeams().Where(team => team.HasPlayer(player));
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void The_playoffs_make_nobody_a_leader(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlayUntil(() => league.Season.isInPlayoffs);
        var hero = league.CoachTeam.GetListAllPlayers()[^1];
        hero.name = "Hero";
        switch (hero)
        {
            case BasketballPlayer player:
                (player.seasonGames, player.SeasonAssists) = (82, 9999);
                break;
            case BaseballPitcher pitcher:
                pitcher.seasonStrikeouts += 9999;
                break;
            case FootballPlayer player:
                player.seasonRushingYards += 9999;
                break;
        }

        league.PlaySeason();
        var printed = league.Host.Progress.Leaders;
        league.Step();

        Assert.Equal((5, 0), (Math.Min(5, printed.Count), printed.Count(row => row[1] == hero.name)));
        Assert.DoesNotContain(hero.name, sport switch
        {
            GameType.Basketball => Data.GetSeasonHistory<BasketHistory>().Select(year => year.AssistsChampionName),
            GameType.Baseball => Data.GetSeasonHistory<BaseballSeasonHistory>().Select(year => year.StrikeoutsChampionName),
            _ => [],
        });
    }

    [Fact]
    public void The_printed_batting_leader_could_win_the_title()
    {
        using var league = TestLeague.Start(GameType.Baseball);
        var (regular, reserve) = (league.Baseball.allListBatters[5], league.Baseball.allListBatters[6]);
        (regular.seasonAtBat, regular.seasonHits) = (246, 70);
        (reserve.seasonAtBat, reserve.seasonHits) = (245, 90);
        Assert.Equal(regular, league.Host.Sport.GetLeaders().Single(leader => leader.Category == "Batting average").Player);
    }

    [Theory]
    [InlineData(GameType.Basketball)]
    [InlineData(GameType.Baseball)]
    public void Clubs_trade_but_nobody_twice_in_a_season(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlaySeason();
        league.PlayUntil(() => league.Season is { isPreseason: false, isInPlayoffs: false });
        var clubs = new Dictionary<string, string>();
        var trades = new Dictionary<string, int>();
        while (!league.Season.isInPlayoffs)
        {
            foreach (var (team, player) in league.Season.GetAllTeams().SelectMany(team => team.GetListAllPlayers(), (team, player) => (team, player)))
            {
                if (clubs.GetValueOrDefault(player.id, team.id) != team.id)
                {
                    trades[player.id] = trades.GetValueOrDefault(player.id) + 1;
                }

                clubs[player.id] = team.id;
            }

            league.Step();
        }

        Assert.NotEmpty(trades);
        Assert.All(trades.Values, count => Assert.Equal(1, count));
    }

    [Theory]
    [InlineData(typeof(BasketballPlayer))]
    [InlineData(typeof(BaseballBatter))]
    [InlineData(typeof(BaseballPitcher))]
    [InlineData(typeof(FootballPlayer))]
    public void A_player_begins_a_season_with_nothing_in_any_counter(Type type)
    {
        var player = (SportsPlayer)Activator.CreateInstance(type);
        var fields = type.GetFields().Where(field => IsCounter(field.Name)).ToList();
        fields.ForEach(field => field.SetValue(player, Convert.ChangeType(7, field.FieldType, CultureInfo.InvariantCulture)));
        player.seasonGames = 7;

        player.UpdatePlayerAfterSeason(fromPreSeason: false);

        Assert.True(fields.Count > 10);
        Assert.Equal(0, player.seasonGames);
        Assert.Empty(fields.Where(field => Convert.ToDouble(field.GetValue(player), CultureInfo.InvariantCulture) != 0).Select(field => field.Name));

        static bool IsCounter(string name) => name != nameof(SportsPlayer.seasonsCount)
            && (name.StartsWith("season", StringComparison.OrdinalIgnoreCase) || name.Equals("lastGameScore", StringComparison.OrdinalIgnoreCase));
    }

    private static Action StartAndStoreGame(TestLeague league, GameScore score)
    {
        var (inbox, analytics, coachId) = (Data.GetPostmanEngine(), Data.DeprecatedAnalyticsSender, league.CoachTeam.id);
        switch (league.Season)
        {
            case BasketballSeason season:
                var basketball = new BasketballGame(season.getTeamById(score.homeTeamId), season.getTeamById(score.visitorTeamId), false, false);
                Repeat(100, () => basketball.PlayNextAction(null));
                basketball = TestLeague.SaveAndLoad(basketball);
                return () =>
                {
                    basketball.PlayToTheEnd();
                    season.UpdateTeamsFromGame(basketball, Data.GetPlayer(), coachId, inbox, analytics);
                };
            case BaseballSeason season:
                var baseball = new BaseballGame(season.GetBaseballTeamById(score.homeTeamId), season.GetBaseballTeamById(score.visitorTeamId));
                Repeat(20, () => baseball.playNextPitch((BaseballGameScore)score, Data.GetPersonaEngine()));
                baseball = TestLeague.SaveAndLoad(baseball);
                return () =>
                {
                    BaseballSeason.PlayToTheEnd(baseball, (BaseballGameScore)score, Data.GetPersonaEngine());
                    season.updateTeamsFromGame(baseball, coachId, inbox, analytics);
                };
            default:
                var football = new FootballGame(league.Football.getTeamById(score.homeTeamId), league.Football.getTeamById(score.visitorTeamId));
                var (container, plays) = (FootballDataContainer.Instance, FootballDataContainer.Instance.getGameStrategies());
                Repeat(20, () => football.playNextAction(
                    container.GetOnFieldPersonaEngine(), plays.listOffenseStrategies.Sample(), plays.listDefenseStrategies.Sample()));
                football = TestLeague.SaveAndLoad(football);
                return () =>
                {
                    FootballSeason.PlayToTheEnd(football, container.GetOnFieldPersonaEngine(), plays);
                    league.Football.updateTeamsFromGame(football, coachId, inbox, analytics);
                };
        }

        static void Repeat(int times, Action step) => Enumerable.Range(0, times).ToList().ForEach(_ => step());
    }
}
