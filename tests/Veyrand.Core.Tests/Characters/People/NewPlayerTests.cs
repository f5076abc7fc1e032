using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

/// <summary>The player goes on as somebody else, in the middle of everything.</summary>
public sealed class NewPlayerTests
{
    [Theory]
    [InlineData("son", 1)]
    [InlineData("stranger", 0)]
    [InlineData("legend", 0)]
    [InlineData("another whom he picks", 0)]
    public void Nobody_rides_hunts_travels_or_keeps_promises_for_the_one_before_him(string successor, int promises)
    {
        using var game = TestGame.Start();
        BusyPlayer.Begin(game);
        var former = game.Player;
        Replace(game, successor);
        game.SaveAndLoad();

        Assert.NotEqual(former.Id, game.Player.Id);
        Assert.Null(VeyrandTournamentEngine.Instance.GetPlayerKnight());
        Assert.Null(VeyrandHuntEngine.Instance.GetHuntSavedData().CurrentHunt);
        Assert.Equal(promises, ChallengesEngine.GetInstance().GetListPledgeChallenges().Count);
        Assert.DoesNotContain(game.Driver.ListTriggerEvents, waiting => waiting.Trigger is EventType.HuntEvent
            or EventType.HuntEnd
            or EventType.ActivityDiplomaticVisit
            or EventType.ActivityDiplomaticVisitEnd
            or EventType.MagicReligionIntervention
            or EventType.MagicOrderInvitation);
        game.RunDays(100);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void A_legend_fights_on_in_the_wars_of_the_one_whose_place_he_takes()
    {
        using var game = TestGame.Start();
        BusyPlayer.Begin(game);
        var former = game.Player;
        var wars = VeyrandZizedEngine.Instance.GetNpcWars(former);
        var places = wars.ConvertAll(war => DescribePlace(war, former));

        Replace(game, "legend");
        Replace(game, "another legend");

        Assert.Equal(2, wars.Count);
        Assert.Equal(places, VeyrandZizedEngine.Instance.GetNpcWars(game.Player).ConvertAll(war => DescribePlace(war, game.Player)));
        Assert.Equal((false, true), (former.IsInWar, game.Player.IsInWar));
        Assert.All(wars, war => Assert.True(VeyrandZizedEngine.Instance.IsWarStillValid(
            war, VeyrandCharacterEngine.Instance.GetNpcById(war.OriginAttackerId), VeyrandCharacterEngine.Instance.GetNpcById(war.OriginTargetId))));
    }

    [Fact]
    public void An_heir_knows_the_plots_that_he_is_in_himself()
    {
        using var game = TestGame.Start();
        var son = AddSon(game);
        var people = Enumerable.Range(0, 4).Select(_ => BusyPlayer.AddCourtier(game, Npc.GENDER_MALE)).ToList();
        var begun = Plot(game, son, people[0]);
        var joined = Plot(game, people[1], people[2]);
        joined.AddConspirator(son);
        Plot(game, people[3], son);

        Replace(game, "son");

        Assert.Equal([begun, joined], VeyrandPlotEngine.Instance.GetListKnownPlots());
    }

    [Fact]
    public void Whoever_goes_on_as_a_stranger_wins_by_his_own_work_only()
    {
        using var game = TestGame.Start(changeCatalogues: AskForCrownAndGold);
        var characters = VeyrandCharacterEngine.Instance;
        var duke = characters.GetNpcs().First(npc => npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.Duke
            && npc.CurrentKingdomId != game.Player.CurrentKingdomId && characters.GetExpectedHeir(npc) == null);
        characters.PlayAs(duke);
        duke.IsDying = true;

        game.RunDays(3);
        game.Driver.SaveGame();
        game.Leave();
        game.Load(AskForCrownAndGold);

        Assert.Equal((VeyrandNpcJob.JobType.King, false), (game.Player.GetHighestRulingJob().Type, game.Driver.IsScenarioFinished()));

        game.Player.Gold = 1000000;
        game.RunDays(1);
        Assert.True(game.Driver.IsScenarioFinished());
    }

    private static (string War, bool IsOnOffense, bool HasRiddenOut, int Army) DescribePlace(VeyrandWar war, VeyrandNpc npc) =>
        (war.Id, war.IsNpcOnOffense(npc), war.IsPlayerParticipatingInWar, war.GetArmy(war.IsNpcOnOffense(npc)).GetInitialUnitsCount());

    private static void AskForCrownAndGold(VeyrandGameEngine driver)
    {
        var crown = new ScenarioVictoryCondition { Type = ScenarioVictoryCondition.VictoryConditionType.IsKing };
        var gold = new ScenarioVictoryCondition { Type = ScenarioVictoryCondition.VictoryConditionType.ReachGoldAmount, GoalGoldAmount = 900000 };
        driver.ScenarioMetadatas.ListMetadatas[0].ListVictoryConditionGroups = [new() { ListConditions = [crown] }, new() { ListConditions = [crown, gold] }];
    }

    private static VeyrandPlot Plot(TestGame game, VeyrandNpc plotter, VeyrandNpc target) => VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
        game.World, plotter, target, VeyrandPlot.PlotType.Assassinate, plotForIndependence: false, canUseMasterOfPlots: false);

    private static VeyrandNpc AddSon(TestGame game)
    {
        var son = BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        son.SetParent(game.Player, BusyPlayer.AddCourtier(game, Npc.GENDER_FEMALE));
        return son;
    }

    private static void Replace(TestGame game, string successor)
    {
        var player = game.Player;
        switch (successor)
        {
            case "legend" or "another legend":
                var legend = VeyrandHeroEngine.Instance.LegendMetadatas.ListLegends[successor == "legend" ? 0 : 1];
                VeyrandHeroEngine.Instance.CreateNpcFromLegend(game.World, legend, player, addAsCourtisan: false, selectedSkin: null);
                return;
            case "another whom he picks":
                VeyrandCharacterEngine.Instance.PlayAs(BusyPlayer.AddCourtier(game, Npc.GENDER_MALE));
                return;
            case "son" when VeyrandCharacterEngine.Instance.GetExpectedHeir(player) == null:
                AddSon(game);
                break;
        }

        player.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
        VeyrandCharacterEngine.Instance.MakeNpcDead(player, game.World.CurrenDayIndex);
    }
}
