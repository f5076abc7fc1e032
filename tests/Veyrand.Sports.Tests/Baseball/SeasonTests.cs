using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public sealed class SeasonTests : IDisposable
{
    private readonly TestLeague league = TestLeague.Start(DataContainer.GameType.Baseball);

    private static DataContainer Data => DataContainer.Instance;

    private BaseballSeason Season => league.Baseball;

    private BaseballTeam CoachTeam => (BaseballTeam)league.CoachTeam;

    public void Dispose() => league.Dispose();

    [Fact]
    public void Now_and_then_the_son_of_a_hall_of_famer_enters_the_draft_and_ranks_last()
    {
        var draftClass = new BaseballDraftClass();
        draftClass.GeneratePlayers();
        draftClass.AddProspectsFromHallOfFame(Season);
        Assert.Equal(100, draftClass.GetPlayersCount());

        var father = CoachTeam.listPitchers[0];
        father.age = 45;
        Season.addPlayerToHallOfFame(CoachTeam.id, father);
        for (var attempt = 0; attempt < 1000; attempt++)
        {
            draftClass.AddProspectsFromHallOfFame(Season);
        }

        var sons = draftClass.listPitchers[30..];
        Assert.InRange(sons.Count, 55, 125);
        Assert.All(sons, son => Assert.Equal(father.name + " Jr", son.name));
        Assert.Equal(Enumerable.Range(100, sons.Count), sons.Select(draftClass.getDraftRankingByStaff));
    }

    [Fact]
    public void The_best_of_the_rest_get_the_wild_cards()
    {
        league.PlayUntil(() => Season.isInPlayoffs);
        var rest = Season.ListTeams.FindAll(team => !Season.listPlayoffsTeamIds.Contains(team.id)).ConvertAll(team => team.id);
        var cards = Season.listPlayoffsWildcardTeamIds;
        Assert.Equal((6, 4), (Season.listPlayoffsTeamIds.Count, cards.Distinct().Count()));
        Assert.True(cards.Min(Wins) >= rest.Except(cards).Max(Wins));
        Assert.All(
            Season.ListTeams.GroupBy(team => team.conference),
            conference => Assert.Contains(conference.MaxBy(team => Wins(team.id)).id, Season.listPlayoffsTeamIds));

        int Wins(string teamId) => Season.getTeamStatsById(teamId).wins;
    }

    [Theory]
    [InlineData(63, false, true)]
    [InlineData(64, false, false)]
    [InlineData(64, true, true)]
    public void A_coach_leaves_his_job_when_a_season_brings_him_to_his_retirement_age(int age, bool isImmortal, bool stays)
    {
        var coach = new MinorCoach { Name = "Orrin Vale", Age = age, RetirementAge = 65, IsImmortal = isImmortal };
        var staff = new BaseballCoaches { ListAvailableCoaches = [coach] };
        staff.SetNewPitchingCoach(coach);

        staff.OnSeasonEnds(Data.GetPostmanEngine());

        Assert.Equal(stays ? BaseballCoaches.CoachType.PITCHING : null, staff.GetCoachJob(coach));
        Assert.Empty(staff.ListAvailableCoaches);
    }

    [Fact]
    public void The_coachs_game_is_played_batter_by_batter_survives_a_save_and_is_booked_once()
    {
        var score = Season.getTodayTeamGameScore(CoachTeam.id);
        var (starter, reliever) = (CoachTeam.StarterOfTheDay, CoachTeam.ListRelievers[1]);
        var game = new BaseballGame(
            Season.GetBaseballTeamById(score.homeTeamId), Season.GetBaseballTeamById(score.visitorTeamId))
        { CoachTeamId = CoachTeam.id };
        while (game.currentInning < 3 || game.playerIdOnFirstBase == null)
        {
            game.playNextPitch(score, Data.GetPersonaEngine());
        }

        game.coachCallsForBullpen(CoachTeam.id, reliever.id);
        game = TestLeague.SaveAndLoad(game);
        while (!game.IsFinished)
        {
            game.playNextPitch(score, Data.GetPersonaEngine());
        }

        score.initFromGame(game);
        Season.updateTeamsFromGame(game, CoachTeam.id, Data.GetPostmanEngine(), Data.DeprecatedAnalyticsSender);
        league.Step();

        var hasWon = score.getWinnerTeamId() == CoachTeam.id;
        var (stats, farm) = (Season.getTeamStatsById(CoachTeam.id), Data.GetMinorTeam<BaseballMinorTeam>());
        var events = (score.homeTeamId == CoachTeam.id ? score.HomeHitResults : score.VisitorHitResults).Values.SelectMany(half => half);
        LeagueBooks.AssertGame(score);
        Assert.Equal(hasWon ? (1, 0, 1216, "W1") : (0, 1, 1184, "L1"), (stats.wins, stats.loses, CoachTeam.elo, CoachTeam.streak));
        Assert.Equal(events.Count(hit => hit.IsHit()), CoachTeam.listBatters.Sum(batter => batter.seasonHits));
        Assert.Equal(starter, CoachTeam.ListStarters[^1]);
        Assert.True(CoachTeam.getPitcherById(reliever.id).seasonInningsPlayed > 0);
        Assert.Equal(1, farm.Wins + farm.Losses);
    }

    [Theory]
    [InlineData(true, false, 0.5)]
    [InlineData(true, true, 1.5)]
    [InlineData(false, true, 1.5)]
    public void The_cup_money_comes_whenever_a_former_champion_wins_again(bool isCoachChampion, bool isRepeat, double money)
    {
        var champion = Season.ListTeams[isCoachChampion ? 0 : 1];
        champion.listTeamTitles.AddRange(isRepeat ? [SportsTeam.AWARD_BASEBALL_CUP_CHAMPION] : []);
        (Season.playoffsChampionTeamId, Season.listPlayoffsTeamIds, CoachTeam.TeamMoney) = (champion.id, [CoachTeam.id], 0);

        Season.AddTeamTitlesAtSeasonEnd(CoachTeam, Data.GetPostmanEngine());

        Assert.Equal((money, isRepeat), (CoachTeam.TeamMoney, champion.hasAward(SportsTeam.AWARD_SECOND_TITLE)));
        Assert.Equal(3, Season.ListTeams.Count(team => team.hasAward(SportsTeam.AWARD_CONFERENCE_CHAMPION)));
    }

    [Fact]
    public void Special_players_are_copies_and_each_comes_once()
    {
        Enumerable.Range(0, 20).ToList().ForEach(_ => Season.giveSpecialPlayer(CoachTeam, Data.DeprecatedAnalyticsSender));

        var gifts = CoachTeam.AllPlayers.Where(player => player.IsLegendary()).ToList();
        Assert.Equal(16, gifts.Count);
        Assert.Distinct(gifts.Select(gift => gift.uniqueId));
        Assert.DoesNotContain(Data.getExistingBatters()["Special"], batter => gifts.Contains(batter) || batter.currentContract != null);
    }

    [Fact]
    public void There_is_a_legend_for_every_position_and_a_label_for_every_letter()
    {
        var letters = Data.StringProvider.GetStringArray("batter_positions_acronyms");
        Assert.Equivalent(letters, Data.getExistingBatters()["Free Agents"].Select(legend => legend.preferedPosition).Distinct(), strict: true);
        Assert.Equal(letters.Length, Data.StringProvider.GetStringArray("batter_positions").Length);
    }

    [Fact]
    public void Nobody_enters_a_hall_of_fame_twice()
    {
        var legend = CoachTeam.listBatters[0];
        (legend.playerLevel, legend.uniqueId) = (SportsPlayer.PLAYER_LEVEL_ALL_STAR, "legend");
        Season.retirePlayer(CoachTeam, legend, Data.GetPostmanEngine());
        Season.addPlayerToHallOfFame(CoachTeam.id, TestLeague.SaveAndLoad(Season).mapHallOfFame[CoachTeam.id][0]);
        Assert.Equal([legend], Season.mapHallOfFame[CoachTeam.id]);
    }

    [Fact]
    public void Neighbours_in_the_pool_sign_on_the_same_day()
    {
        var wanted = Season.getFreeAgentsTeam().listBatters[..3];
        CoachTeam.TeamMoney = 1000;
        wanted.ForEach(player => player.listOfferedContract.Add(new SportsContract(1, 40, isExtension: false, isMinorTeam: false, CoachTeam.id, 50)));

        Season.ManageContractOffers(CoachTeam.id, Data.GetPostmanEngine(), analyticsSender: null);

        Assert.All(wanted, player => Assert.True(CoachTeam.HasPlayer(player)));
        LeagueBooks.AssertRosters(Season);
    }

    [Theory]
    [InlineData(30, false)]
    [InlineData(31, true)]
    public void A_courted_free_agent_holds_out_until_the_last_day_of_the_offseason(int offseasonDay, bool signs)
    {
        var (pool, rival) = (Season.getFreeAgentsTeam(), Season.ListTeams[1]);
        var star = Ballplayers.Rated(82);
        pool.AddNewPlayer(star, reorganizePitchingStaff: false);
        (Season.offseasonDay, CoachTeam.TeamMoney, rival.TeamMoney, Season.ListTeams[2].TeamMoney) = (offseasonDay, 1000, 1000, 0);
        star.listOfferedContract.AddRange(
            Season.ListTeams[..3].Select((team, index) => new SportsContract(1, 11 + index, isExtension: false, isMinorTeam: false, team.id, 50)));

        while (star.listOfferedContract.Count == 3)
        {
            Season.ManageContractOffers(CoachTeam.id, Data.GetPostmanEngine(), analyticsSender: null);
        }

        // The highest bidder has no money, so the second is the best.
        Assert.Equal(signs ? (true, 0, 0.0) : (false, 1, 13.0), (rival.HasPlayer(star), star.listOfferedContract.Count, star.minAskedPriceForContract));
    }

    [Fact]
    public void Clubs_that_offer_the_same_get_their_turn()
    {
        List<BaseballTeam> rivals = [Season.ListTeams[1], Season.ListTeams[^1]];
        Season.ListTeams.ForEach(team => team.TeamMoney = 0);
        rivals.ForEach(team => (team.TeamMoney, team.listBatters) = (1000, team.listBatters.FindAll(batter => !batter.isPlayingAtPosition("C"))));
        var signings = new List<BaseballTeam>();
        while (signings.Count < 20)
        {
            var catcher = Ballplayers.Rated(70, "C");
            Season.getFreeAgentsTeam().UpdatePlayers([catcher], []);
            Season.offseasonDay = 5;
            Season.advanceOffseason(CoachTeam.id, null, Data.GetPostmanEngine(), analyticsSender: null);
            signings.AddRange(rivals.FindAll(team => team.HasPlayer(catcher)));
            rivals.ForEach(team => team.releasePlayer(catcher));
        }

        Assert.All(rivals, team => Assert.InRange(signings.Count(signing => signing == team), 4, 16));
    }

    [Fact]
    public void A_player_goes_down_to_the_farm_and_comes_back_at_the_same_cost()
    {
        var (farm, pitcher, payroll) = (Data.GetMinorTeam<BaseballMinorTeam>(), CoachTeam.listPitchers[0], CoachTeam.currentPayroll);
        farm.AddPlayerToMinorTeam(CoachTeam, Season.ListTeams[1].listPitchers[0]);
        farm.AddPlayerToMinorTeam(CoachTeam, pitcher);
        Assert.Equal((false, 1, payroll), (CoachTeam.HasPlayer(pitcher), farm.ListPitchers.Count, CoachTeam.currentPayroll));

        farm.RecallPlayerFromMinorTeam(CoachTeam, pitcher);
        Assert.Equal((true, 0, payroll), (CoachTeam.HasPlayer(pitcher), farm.ListPitchers.Count, CoachTeam.currentPayroll));
    }

    [Fact]
    public async Task Only_pitchers_with_an_inning_lead_era_and_whip()
    {
        Assert.Null(await BaseballStatsEngine.GetBestEraPlayer(Season));
        var worker = Season.ListTeams[5].listPitchers[0];
        (worker.seasonInningsPlayed, worker.seasonRuns, worker.seasonHits) = (1, 5, 5);
        CoachTeam.listPitchers[0].seasonInningsPlayed = 0.6;
        Assert.Equal([worker, worker], [await BaseballStatsEngine.GetBestEraPlayer(Season), await BaseballStatsEngine.GetBestWhipPlayer(Season)]);
    }

    [Fact]
    public void A_day_writes_only_its_own_games()
    {
        var store = WatchedStore.Install();
        league.PlayDays(3);
        Assert.Equal(Season.listGamedaysIds[..3], store.SavedDayIds);
    }

    [Fact]
    public void A_day_that_cannot_be_deleted_does_not_keep_the_others()
    {
        var dayIds = Season.listGamedaysIds.ToList();
        WatchedStore.Install().IsFailing = key => key.EndsWith(dayIds[3], StringComparison.Ordinal);

        Assert.Single(CatchLog(Season.deleteAllGameDays));

        Assert.Empty(Season.listGamedaysIds);
        Assert.Equal([dayIds[3]], dayIds.Where(dayId => Season.getNullableGameDayById(dayId) != null));
    }

    [Fact]
    public void A_season_that_cannot_be_scheduled_stays_in_spring_training_and_says_so()
    {
        Season.startSpringTraining(Data.GetPostmanEngine());
        league.PlayDays(7);
        var store = WatchedStore.Install();
        store.IsFailing = key => key.StartsWith(SportsContainer.PREFS_GAMEDAY, StringComparison.Ordinal);

        CatchLog(() => Assert.False(DravikEngine.FinishGameDay(Season, Data.DeprecatedAnalyticsSender, shouldSave: false).GetAwaiter().GetResult()));
        Assert.Equal((true, 8), (Season.isPreseason, Season.listGamedaysIds.Count));

        store.IsFailing = _ => false;
        league.Step();
        Assert.Equal((false, 0, 82), (Season.isPreseason, Season.currentDay, Season.listGamedaysIds.Count));
        Assert.All(Season.ListTeamsStats, stats => Assert.Equal(0, stats.wins + stats.loses));
    }

    // Errors that a test provokes are taken out of the log, where they would fail it.
    private List<string> CatchLog(Action step)
    {
        step();
        var errors = league.Host.Errors.ToList();
        ((IList<string>)league.Host.Errors).Clear();
        return errors;
    }
}
