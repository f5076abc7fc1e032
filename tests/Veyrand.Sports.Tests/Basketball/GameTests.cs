using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Basketball.BasketballGame;

namespace Veyrand.Sports.Tests.Basketball;

public sealed class GameTests : IDisposable
{
    private readonly TestLeague league = Court.StartLeague();

    public void Dispose() => league.Dispose();

    [Fact]
    public void All_stars_beat_fill_ins()
    {
        var wins = Enumerable.Range(0, 300).Count(_ =>
        {
            var game = Court.Game(
                Court.Team(SportsPlayer.PLAYER_LEVEL_ALL_STAR, coeff: 0), Court.Team(SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ROOKIE_LEVEL_COEFF));
            game.PlayToTheEnd();
            return game.winnerTeam == game.HomeTeam;
        });
        Assert.InRange(wins, 291, 300);
    }

    [Theory]
    [InlineData(0.47, 0, 50, false, 0.47)]
    [InlineData(0.47, 10, 50, false, 0.57)]
    [InlineData(0.47, 0, 95, false, 0.37)]
    [InlineData(0.95, 0, 50, false, 0.7)]
    [InlineData(0.01, 0, 50, false, 0.15)]
    [InlineData(0.95, 0, 50, true, 0.4)]
    public void A_shot_falls_at_its_odds_and_uses_up_its_bonus(double percentage, int bonus, int defense, bool isCenterThree, double odds)
    {
        var position = isCenterThree ? BasketballPlayer.POSITION_CENTER : BasketballPlayer.POSITION_SG;
        var shooter = new BasketballPlayer
        {
            Position = position,
            BaseFieldGoalPercentage = percentage,
            Base3FieldGoalPercentage = percentage,
            GameEnergy = 100,
        };
        var defender = new BasketballPlayer { Position = position, DefenseRating = defense };
        var line = new BasketGameStats();
        var made = Enumerable.Range(0, 20_000).Count(_ =>
        {
            line.ShotBonus += bonus;
            return BasketballGameHelper.ShootBall(
                shooter,
                defender,
                isCenterThree,
                isPaintShot: false,
                0,
                null,
                line,
                position,
                position,
                isOffenseCoachTeam: true,
                isDefenseCoachTeam: true,
                isMpMode: false);
        });
        Assert.Equal(odds, made / 20_000.0, tolerance: 0.012);
    }

    [Fact]
    public void Passers_and_rebounders_are_drawn_by_their_averages()
    {
        var weak = new BasketballPlayer { BaseOffenseReboundsPerGame = 0.3, BaseAssistsPerGame = 1 };
        var strong = new BasketballPlayer { BaseOffenseReboundsPerGame = 0.6, BaseAssistsPerGame = 3 };
        var shooter = new BasketballPlayer { BaseOffenseReboundsPerGame = 9, BaseAssistsPerGame = 9 };
        List<BasketballPlayer> floor = [weak, shooter, strong];
        var draws = Enumerable.Range(0, 4000).ToList();
        Assert.All(draws, _ => Assert.Same(strong, BasketballGameHelper.GetRebounder(shooter, floor, isThreePointer: true, isOffense: true)));
        Assert.InRange(draws.Count(_ => BasketballGameHelper.GetAssistingPlayer(shooter, floor) == strong), 2900, 3100);
        Assert.Null(BasketballGameHelper.GetAssistingPlayer(shooter, [shooter]));
        Assert.DoesNotContain(draws, _ => BasketballGameHelper.AttackerTryingToRebound(new(), new(), 50, 0));
    }

    [Fact]
    public void A_tie_goes_to_overtime_until_it_is_broken()
    {
        var game = Court.Game();
        foreach (var quarter in (int[])[4, 5])
        {
            (game.CurrentQuarter, game.secondsPlayed, game.HomeTeamScore, game.VisitorTeamScore) = (quarter, 539, 90, 90);
            game.PlayNextAction(null);
            Assert.Equal((5, false), (game.CurrentQuarter, game.IsFinished));
        }

        game.PlayToTheEnd();
        Assert.Equal((6, 10, 10), (game.CurrentQuarter, game.homeTeamStats.Count, game.visitorTeamStats.Count));
    }

    [Fact]
    public void A_street_game_goes_to_21_with_five_players_and_street_points()
    {
        var game = Court.Game();
        game.InitGameConfig(BasketGameConfig.GetConfigFromModifier([10, 7]), isOnlineGame: false);
        game.PlayToTheEnd();
        Assert.Equal((21, 5), (game.winnerScore, game.homeTeamStats.Count));
        Assert.Equal(game.HomeTeamScore, game.homeTeamStats.Values.Sum(line => line.PointsMade));
        Assert.Empty(game.ListQuarterHomeScores);
    }

    [Fact]
    public void Difficulty_weighs_on_the_coachs_team_alone()
    {
        double MeanMargin(bool isCoached) => Enumerable.Range(0, 40).Average(_ =>
        {
            var game = Court.Game();
            game.CoachTeamId = isCoached ? game.HomeTeam.id : null;
            game.IsMpgame = true;
            game.InitGameConfig(new BasketGameConfig { IsExtremeMode = true }, isOnlineGame: true);
            game.PlayToTheEnd();
            return game.HomeTeamScore - game.VisitorTeamScore;
        });

        Assert.InRange(MeanMargin(isCoached: false), -8, 8);
        Assert.InRange(MeanMargin(isCoached: true), -70, -20);
    }

    [Fact]
    public void Tired_players_give_way_to_their_understudies_unless_the_coach_has_just_chosen()
    {
        var game = Court.Game();
        var (home, visitors) = (game.HomeTeam.ListPlayers, game.VisitorTeam.ListPlayers);
        game.CoachTeamId = game.HomeTeam.id;
        home[2].GameEnergy = visitors[2].GameEnergy = 19;
        visitors[3].GameEnergy = 20;
        game.ReplaceTiredPlayers(checkCoachTeamTimeout: true);
        Assert.Equal(home[..5], game.HomePlayersOnFloor);
        Assert.Equal([visitors[0], visitors[1], visitors[7], visitors[3], visitors[4]], game.VisitorPlayersOnFloor);

        (game.CurrentQuarter, game.secondsPlayed) = (4, 270);
        Assert.Equal(visitors[..5], game.ReplaceTiredPlayers(game.VisitorTeam));
    }

    [Fact]
    public void Who_is_swapped_out_rests_and_nobody_stands_on_the_floor_twice()
    {
        var game = Court.Game();
        var roster = game.HomeTeam.ListPlayers;
        game.RegenEnergyForBench(game.HomeTeam, game.HomePlayersOnFloor);
        roster.ForEach(player => player.GameEnergy = 5);
        game.SwapPlayers(game.HomeTeam, roster[0], roster[5]);
        game.SwapPlayers(game.HomeTeam, roster[1], roster[2]);
        game.RegenEnergyForBench(game.HomeTeam, game.HomePlayersOnFloor);
        Assert.Equal((6, 5), (roster[0].GameEnergy, roster[5].GameEnergy));
        Assert.Equal([roster[5], roster[2], roster[1], roster[3], roster[4]], game.HomePlayersOnFloor);
    }

    [Fact]
    public void A_chosen_pass_moves_the_ball_and_is_no_assist_when_it_comes_back()
    {
        for (var attempt = 0; attempt < 50; attempt++)
        {
            var game = Court.Game();
            game.OnTimeshiftDecisionTaken(new() { Type = TimeShiftChoice.Assist, AssistIndexModifier = -1 }, null);
            Assert.Equal((4, game.HomePlayersOnFloor[0]), (game.currentBallOwnerIndex, game.assistingPlayer));

            var passer = game.assistingPlayer;
            game.OnTimeshiftDecisionTaken(new() { Type = TimeShiftChoice.ShotLong, ForcedOwnerId = passer.id }, null);
            game.currentBallOwnerIndex = 0;
            game.PlayNextAction(null);
            Assert.Equal((0, 0), (passer.SeasonAssists, passer.SeasonFieldGoalsAttempts));
        }
    }

    [Fact]
    public void The_content_has_what_games_look_up()
    {
        var strategies = BasketballDataContainer.Instance.GameStrategies;
        Assert.Equal(Enumerable.Range(1, 7), Enumerable.Range(1, 7).Select(id => (int)strategies.GetStrategyById(id, isOffense: true).Type));
        Assert.All(Enumerable.Range(1, 4), id => Assert.Equal(id, strategies.GetStrategyById(id, isOffense: false).Id));

        var situations = league.Driver.PersonaCourtSamples.ListTimeShiftSituations;
        Assert.All(
            Enumerable.Range(0, 10),
            kind => Assert.Contains(situations, situation => situation.IsDefense == kind < 5 && situation.IsConditionRespected(kind % 5)));

        var texts = DataContainer.Instance.StringProvider;
        Assert.All(Enum.GetValues<BasketballSkill.BadgeType>(), type =>
            Assert.Contains("+7", new BasketballSkill { Type = type, OverrideBonus = 7 }.GetDescription(texts), StringComparison.Ordinal));
        Assert.Equal(18, BasketGameConfig.GetConfigFromModifier([.. Enumerable.Range(0, 19)]).GetConfigLabel(texts).Split(Environment.NewLine).Length);

        var rosters = BasketballDataContainer.Instance.getExistingPlayers();
        Assert.All(DataContainer.Instance.GetTeamData().listCities, city => Assert.Equal(12, rosters[city.name].Count));
        Assert.Distinct(rosters.Values.SelectMany(players => players).Select(player => player.id));
        var legends = rosters[SportsTeam.FREE_AGENTS_NAME].FindAll(player => player.IsLegendary());
        Assert.All(Enumerable.Range(0, 5), position => Assert.InRange(legends.Count(legend => legend.Position == position), 8, 60));
    }
}
