using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Driver;

public class DriverTests
{
    private static DataContainer Data => DataContainer.Instance;

    [Fact]
    public async Task A_day_that_fails_says_so()
    {
        using var host = TestLeague.Start(DataContainer.GameType.Football).Host;
        host.Sport.GetGames(0).Select(game => host.Season.getTeamById<FootballTeam>(game.homeTeamId)).First().listPlayers = null;

        Assert.False(await DravikEngine.FinishGameDay((FootballSeason)host.Season, Data.DeprecatedAnalyticsSender, shouldSave: true));
        Assert.NotEmpty(host.Errors);
        Assert.Throws<LeagueException>(host.Step);
    }

    [Fact]
    public async Task A_season_is_rolled_over_once()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        league.PlaySeason();
        await DravikEngine.StartNextSeason(league.Football, league.CoachTeam);

        await Assert.ThrowsAsync<InvalidOperationException>(() => DravikEngine.StartNextSeason(league.Football, league.CoachTeam));

        Assert.Equal((1, 2), (Assert.Single(Data.GetSeasonHistory<FootballHistory>()).Year, league.Host.Year));
    }

    [Fact]
    public void Leaving_a_league_forgets_its_coach()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        Data.GetCoachProfile().AddSkillPoints(7);

        Data.RestartGame();
        Data.DataSaver.DeleteAll();

        Assert.Equal(0, Data.GetCoachProfile().SkillPoints);
        Assert.Null(Data.GetPlayer());
        Assert.Null(league.Season);
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void A_coach_who_changes_club_is_saved_there_and_plays_on(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var (oldTeam, newTeam) = (league.CoachTeam, league.Season.GetAllTeams()[5]);
        var (coach, points) = (oldTeam.coachName, oldTeam.TrainingPoints = 123);
        Data.DeleteFromSlot(SportsContainer.PREFS_SEASON);
        Data.DeleteFromSlot(SportsContainer.PREFS_PLAYER);

        DravikEngine.ChangeTeamInCareerMode(league.Season, oldTeam, newTeam);

        var saved = Data.LoadFromSlot<Season>(SportsContainer.PREFS_SEASON).getTeamById(Data.LoadFromSlot<PlayerProfile>(SportsContainer.PREFS_PLAYER).TeamId);
        Assert.Equal((newTeam.id, coach, points), (saved.id, saved.coachName, saved.TrainingPoints));
        league.PlayDays(2);
    }

    [Fact]
    public void Every_football_position_has_its_label()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);

        var labels = league.Football.getAllListPlayers()
            .DistinctBy(player => player.playerPosition)
            .Select(player => PlayerUiHelper.GetPlayerPositionLabel(Data.StringProvider, player));

        Assert.Equal(15, labels.Distinct().Count());
    }

    [Fact]
    public void A_basketball_year_honours_traded_picks_and_leaves_its_history()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        league.PlayUntil(() => league.Season.isDraftOpen);
        var (giver, receiver) = (league.Basketball.ListTeams[3], league.Basketball.ListTeams[4]);
        giver.FirstPickTeamGivenToId = receiver.id;

        league.Step();

        static IEnumerable<int> GetRounds(BasketballTeam team) =>
            team.ListPlayers.Where(player => player.DraftingTeamId == team.id).Select(player => player.draftRound).Order();
        Assert.Equal([2], GetRounds(giver));
        Assert.Equal([1, 1, 2], GetRounds(receiver));
        Assert.Null(giver.FirstPickTeamGivenToId);

        league.PlaySeason();
        var (champion, wins) = (league.Season.playoffsChampionTeamId, league.Season.getTeamStatsById(giver.id).wins);
        var games = Enumerable.Range(0, league.Season.currentDay).SelectMany(league.Host.Sport.GetGames).ToList();
        league.Step();

        var history = Assert.Single(Data.GetSeasonHistory<BasketHistory>());
        Assert.Equal((champion, wins), (history.ChampionId, history.GetTeamStatsById(giver.id).wins));
        Assert.All(
            history.ListBasketAdvancedTeamStats,
            team => Assert.Equal(games.Count(game => game.homeTeamId == team.TeamId || game.visitorTeamId == team.TeamId), team.GamesPlayed));
        Assert.All([history.MvpName, history.ScoringChampionName, history.CoachYearTeamName], name => Assert.False(string.IsNullOrEmpty(name)));
        Assert.True(history.GetRecordByType(SportsSeasonHistory.HistoryType.GameMostPoints).RecordValue > history.MostPpg);
    }
}
