using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

public sealed class SeasonTests : IDisposable
{
    private readonly TestLeague league = Court.StartLeague();

    private static DataContainer Data => DataContainer.Instance;

    private BasketballSeason Season => league.Basketball;

    public void Dispose() => league.Dispose();

    [Fact]
    public async Task Results_survive_days_without_saving_and_a_full_cache()
    {
        CopyingStore.Install();
        for (var day = 0; day < 12; day++)
        {
            var today = Season.GetCurrentGameDay();
            Court.Games(Season, 20, 10);
            Assert.Same(today, Season.GetCurrentGameDay());
            Assert.True(await DravikEngine.FinishGameDay(Season, Data.DeprecatedAnalyticsSender, shouldSave: false));
        }

        Season.saveGamedays();
        var games = Court.Games(TestLeague.SaveAndLoad(Season), 0, 12);
        Assert.Equal(180, games.Count);
        games.ForEach(Court.AssertBoxScore);
    }

    [Fact]
    public async Task The_coach_plays_his_own_game_across_a_save_and_it_is_booked_once()
    {
        var (coach, container) = (Season.ListTeams[0], BasketballDataContainer.Instance);
        var score = Season.GetTodayTeamGameScore(coach.id);
        var game = Court.Game(Season.getTeamById(score.homeTeamId), Season.getTeamById(score.visitorTeamId));
        game.InitGameConfig(new BasketGameConfig { AreSkillsEnabled = true, IsHardMode = true }, isOnlineGame: false);
        var commentary = container.getOnFieldPersonaEngine();
        List<string> lines = [];
        for (var action = 1; !game.IsFinished; action++)
        {
            if (action == 100)
            {
                game = TestLeague.SaveAndLoad(game);
                await container.SaveCurrentGame(game);
            }

            game.CoachTeamId = coach.id;
            if (action % 30 == 0 && game.CanAskForTimeout())
            {
                Substitute(game, game.HomeTeam.id == coach.id ? game.HomeTeam : game.VisitorTeam);
            }

            if (action % 5 == 0)
            {
                var situation = commentary.GetGameSituation(game, coach, isInMyPlayerMode: false, isOffense: game.OffenseTeam.id == coach.id);
                game.OnTimeshiftDecisionTaken(situation.ListChoices.Sample(), commentary);
            }

            game.PlayNextAction(commentary);
            lines.Add(commentary.GetTextToDisplay());
            commentary.OnTextDisplayed();
        }

        score.InitFromGame(game);
        Season.UpdateTeamsFromGame(game, Data.GetPlayer(), coach.id, Data.GetPostmanEngine(), Data.DeprecatedAnalyticsSender);
        league.Step();

        Court.AssertBoxScore(score);
        Assert.InRange(lines.Count(line => line.isNotEmpty()), 20, lines.Count);
        Assert.Equal((0, game.GetTeamScore(coach.id)), (game.GetRemainingTimeouts(), coach.PointsScored));
        Assert.Equal(coach.PointsScored, coach.ListPlayers.Sum(player => player.GetSeasonPointsMade()));
        Assert.All(Season.ListTeamsStats, record => Assert.Equal(1, record.wins + record.loses));
        Assert.All(Season.ListTeams, team => Assert.Equal((1, 16), (team.overallWins + team.overallLosses, Math.Abs(team.elo - SportsTeam.ELO_START))));
        Assert.Null(container.GetCurrentGame());
    }

    [Theory]
    [InlineData(1200, 1200, true, 16)]
    [InlineData(1300, 1200, true, 11)]
    [InlineData(1300, 1200, false, -21)]
    [InlineData(1200, 1300, false, -12)]
    [InlineData(2101, 2101, true, 12)]
    [InlineData(2400, 2400, true, 8)]
    public void Elo_moves_both_teams_by_the_same_rounded_down_amount(int homeElo, int visitorElo, bool hasHomeWon, int change)
    {
        var (home, visitor) = (new BasketballTeam { elo = homeElo }, new BasketballTeam { elo = visitorElo });
        Season.UpdateEloFromGame(home, visitor, hasHomeWon ? home.id : visitor.id);
        Assert.Equal((homeElo + change, visitorElo - change), (home.elo, visitor.elo));
    }

    [Fact]
    public void Free_agents_who_stand_next_to_each_other_all_sign_on_the_same_day_while_the_money_lasts()
    {
        var (team, pool) = (Season.ListTeams[1], Season.freeAgentsTeam.ListPlayers);
        var wanted = pool[..4];
        team.TeamMoney = team.currentPayroll + 350;
        wanted.ForEach(
            player => player.listOfferedContract.Add(
                new SportsContract(player.GetYearsWantedForContract(), 100, isExtension: false, isMinorTeam: false, team.id, 100)));
        Season.ManageContractOffers(league.CoachTeam.id, Data.GetPostmanEngine(), Data.DeprecatedAnalyticsSender);
        Assert.Equal([true, true, true, false], wanted.Select(team.HasPlayer));
        Assert.Empty(wanted[3].listOfferedContract);
        Court.AssertRosters(Season);
    }

    [Fact]
    public void The_table_that_seeded_the_playoffs_stands_whatever_is_scored_in_them()
    {
        var table = Season.GetStandings();
        Season.StartPlayoffs(league.CoachTeam.id, Data.GetPostmanEngine());
        var (first, last) = (table[0], table[14]);
        last.AddPointsScored(1000);
        Assert.Equal(table, Season.GetStandings());

        Season.playoffsChampionTeamId = last.id;
        Season.AddTeamTitlesAtSeasonEnd(Season.ListTeams[0], Data.GetPostmanEngine(), SportsContent.LoadCatalogue<CollectableRings>());
        Assert.Equal([true, false], ((BasketballTeam[])[first, last]).Select(team => team.hasAward(SportsTeam.AWARD_CONFERENCE_CHAMPION)));

        Season.RestartSeason();
        Assert.Equal(last, Season.GetStandings()[0]);
    }

    [Fact]
    public void The_alumni_cup_plays_with_copies_and_leaves_the_league_alone()
    {
        var cup = new BasketAlumniCup();
        cup.GenerateTeams(Season, null);
        cup.AcceptToCoachTeam(2);
        cup.AcceptToCoachTeam(6);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        for (var day = 0; day < 7; day++)
        {
            cup = TestLeague.SaveAndLoad(cup);
            cup.GenerateCurrentDayGames();
            cup.StartNextStep(Season, Data.GetPersonaEngine(), Data.GetPostmanEngine());
        }

        var games = cup.listGameDays.SelectMany(day => day.GetListGameScores()).ToList();
        games.ForEach(Court.AssertBoxScore);
        Assert.Equal((WorldCup.WorldCupStep.FINISHED, 18, games[^1].getWinnerTeamId()), (cup.CurrentStep, games.Count, cup.ChampionTeamId));
        Assert.Equal(cup.ChampionTeamId == cup.ListTeams[2].id, league.CoachTeam.hasAward(SportsTeam.AWARD_ALUMNI_CUP));
        Assert.All(Season.GetAllListPlayers(), player => Assert.Equal(0, player.seasonGames));
    }

    private static void Substitute(BasketballGame game, BasketballTeam team)
    {
        var floor = team == game.HomeTeam ? game.HomePlayersOnFloor : game.VisitorPlayersOnFloor;
        game.AskForTimeout();
        game.SwapPlayers(team, floor.Sample(), team.ListPlayers.Except(floor).ToList().Sample());
        game.OnTimeoutDone();
    }
}
