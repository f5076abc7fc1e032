/*
 * Checks the passing of the player's role to an heir, a stranger, a legend or somebody he picks,
 * in a whole running game. The tests start a TestGame, tie the player into hunts, wars, plots or a
 * lordship, change who is played and compare the state before and after, some of them across a
 * save and a load. Replace makes the change by death, by legend or by choice, while DieAsDuke ends
 * with a king in his duke's place. After a change the player has to be read from game.Player
 * again, since a variable such as former still holds the old one.
 */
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
    /// <summary>
    /// One pledge goes on with a son and none with the others. Prisoners pass to all four
    /// successors, while the knight, the hunt and the waiting events of hunts, visits and orders
    /// must be gone after the save and load.
    /// </summary>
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
        var prisoners = VeyrandPrisonEngine.Instance.GetAllImprisonedNpcsByJailor(former);
        Replace(game, successor);
        // Compared by the npcs themselves, as no load lies between; the next test loads in between
        // and compares ids.
        Assert.Equal(prisoners, VeyrandPrisonEngine.Instance.GetAllImprisonedNpcsByJailor(game.Player));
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
        // A hundred days give anything left over the time to come due and show up in Failures.
        game.RunDays(100);
        Assert.Equal("", game.Failures);
    }

    /// <summary>
    /// Here the role changes hands by IsPlayer and BecomesPlayerNpc, not by the ways that Replace
    /// takes. After loading, the prisoners must belong to the new player, with the same ids in the
    /// same order, whether the former one is alive or dead, and no knight may be left.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_older_game_left_prisoners_and_colours_with_the_one_before_him(bool isDead)
    {
        using var game = TestGame.Start();
        BusyPlayer.Begin(game);
        var former = game.Player;
        var prisoners = VeyrandPrisonEngine.Instance.GetAllImprisonedNpcsByJailor(former).ConvertAll(npc => npc.Id);
        var successor = BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        former.IsPlayer = false;
        successor.BecomesPlayerNpc();
        if (isDead)
        {
            former.DieForReal(game.World.CurrenDayIndex);
        }

        game.SaveAndLoad();

        Assert.Equal(prisoners, VeyrandPrisonEngine.Instance.GetAllImprisonedNpcsByJailor(game.Player).ConvertAll(npc => npc.Id));
        Assert.Null(VeyrandTournamentEngine.Instance.GetPlayerKnight());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_murdered_one_reads_of_his_murder_before_his_heir_reads_of_the_inheritance(bool isMurderedByHeir)
    {
        using var game = TestGame.Start();
        var (father, son) = (game.Player, BusyPlayer.AddCourtier(game, Npc.GENDER_MALE));
        var murderer = isMurderedByHeir ? son : BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        (father.Age, son.Age, murderer.Age) = (45, 20, 30);
        // If the heir is the murderer, both variables hold one npc and the last assignment above
        // wins: he is 30, not 20. Either age is below his father's 45.
        son.SetParent(father, BusyPlayer.AddCourtier(game, Npc.GENDER_FEMALE));
        SmallRealm.SetOpinion(murderer, father, -90);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
            game.World, murderer, father, VeyrandPlot.PlotType.Assassinate, plotForIndependence: false, canUseMasterOfPlots: false);
        (plot.State, plot.LoopsBeforeExecution) = (VeyrandPlot.PlotState.ReadyToExecute, 0);
        var killer = BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        killer.AttributeIntrigue = 100;
        plot.AddAssassinToPlot(killer, 1, isAsPercentage: false);

        // The plot is ready and has no loops left to wait, so this one day brings the murder, the
        // succession and both letters.
        game.RunDay();

        Assert.Same(son, game.Player);
        EventType[] news = [EventType.AssassinationAgainstPlayerSuccess, EventType.NewPlayerNpc];
        var letters = game.Platform.Ui.ShownEvents.FindAll(shown => news.Contains(shown.Trigger));
        // FindAll keeps the order in which the letters were shown, so this fails if they are
        // swapped, and also if one is missing or comes twice.
        Assert.Equal(news, letters.Select(letter => letter.Trigger));
        // Each letter has words of its own for a murdering heir; the other case makes sure that an
        // innocent son is not greeted with them.
        Assert.Equal(isMurderedByHeir, letters[0].GetText().Contains("who is your heir", StringComparison.Ordinal));
        Assert.Equal(isMurderedByHeir, letters[1].GetText().Contains("You know better", StringComparison.Ordinal));
    }

    [Fact]
    public void A_legend_fights_on_in_the_wars_of_the_one_whose_place_he_takes()
    {
        using var game = TestGame.Start();
        BusyPlayer.Begin(game);
        var former = game.Player;
        var wars = VeyrandZizedEngine.Instance.GetNpcWars(former);
        // Taken as plain values before the change, so they cannot shift along with the wars. After
        // two legends in a row, the second must stand exactly where the first player stood.
        var places = wars.ConvertAll(war => DescribePlace(war, former));

        Replace(game, "legend");
        Replace(game, "another legend");

        // Without this count the comparisons around it could pass on no wars at all.
        Assert.Equal(2, wars.Count);
        Assert.Equal(places, VeyrandZizedEngine.Instance.GetNpcWars(game.Player).ConvertAll(war => DescribePlace(war, game.Player)));
        Assert.Equal((false, true), (former.IsInWar, game.Player.IsInWar));
        // The ids are read from the war after the change, so they must lead to two npcs between
        // whom it can still be fought.
        Assert.All(wars, war => Assert.True(VeyrandZizedEngine.Instance.IsWarStillValid(
            war, VeyrandCharacterEngine.Instance.GetNpcById(war.OriginAttackerId), VeyrandCharacterEngine.Instance.GetNpcById(war.OriginTargetId))));
    }

    /// <summary>
    /// The son leads one plot, has joined a second and is the target of a third. Once he is the
    /// player he knows the first two only; the one against him must stay unknown.
    /// </summary>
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

    /// <summary>
    /// A king who follows his brother wins by the crown at once. A stranger was king before he was
    /// played, so the crown alone does not count for him; with 1000000 gold, above the 900000
    /// asked, he completes the second group himself and wins.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_crown_wins_the_game_for_the_dead_lords_brother_and_a_stranger_wins_by_his_own_work_only(bool isBrother)
    {
        using var game = TestGame.Start(changeCatalogues: AskForCrownAndGold);
        DieAsDuke(game, isBrother);

        game.Driver.SaveGame();
        game.Leave();
        // Load gets the same change to the catalogue as Start, so the conditions are alike on both
        // sides and the verdict has to survive the save.
        game.Load(AskForCrownAndGold);

        Assert.Equal((VeyrandNpcJob.JobType.King, isBrother), (game.Player.GetHighestRulingJob().Type, game.Driver.IsScenarioFinished()));

        game.Player.Gold = 1000000;
        game.RunDays(1);
        Assert.True(game.Driver.IsScenarioFinished());
    }

    /// <summary>Else nobody could ever win a game in which a stranger once had it all.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_strangers_crown_wins_nothing_for_his_son_unless_he_wins_it_back(bool isLost)
    {
        using var game = TestGame.Start(changeCatalogues: AskForCrownAndGold);
        DieAsDuke(game, hasRoyalBrother: false);
        // The player is now a king who wore the crown before he was played. If he keeps it, his
        // son inherits it and wins nothing; if a usurper takes it and the son gets it back, it
        // counts as the son's own work.
        var (characters, king) = (VeyrandCharacterEngine.Instance, game.Player);
        var crown = king.GetHighestRulingJob();
        var usurper = characters.GetListDukesInKingdom(king.CurrentKingdomId, false)[0];
        var son = AddSon(game);
        son.Age = 60;
        if (isLost)
        {
            characters.SwapJobBetweenNpcs(king, usurper, null, crown, isGift: false);
        }

        king.IsDying = true;
        game.RunDays(3);
        // False in both cases: the son has either inherited the crown or not yet won it back.
        Assert.Equal((son, false), (game.Player, game.Driver.IsScenarioFinished()));

        if (isLost)
        {
            characters.SwapJobBetweenNpcs(usurper, son, null, crown, isGift: false);
        }

        game.RunDays(1);
        Assert.Equal((VeyrandNpcJob.JobType.King, isLost), (son.GetHighestRulingJob().Type, game.Driver.IsScenarioFinished()));
    }

    /// <summary>His king takes his place.</summary>
    private static void DieAsDuke(TestGame game, bool hasRoyalBrother)
    {
        var characters = VeyrandCharacterEngine.Instance;
        // He must have no expected heir, or his king would not follow him, and he comes from
        // another kingdom than the player's.
        var duke = characters.GetNpcs().First(npc => npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.Duke
            && npc.CurrentKingdomId != game.Player.CurrentKingdomId && characters.GetExpectedHeir(npc) == null);
        characters.PlayAs(duke);
        if (hasRoyalBrother)
        {
            // Sharing a father id is what makes them brothers, so the text only has to be the same
            // in both. It is set before the duke dies, so that the kinship is there when the king
            // takes over.
            duke.FatherId = characters.GetKingdomKing(duke.CurrentKingdomId).FatherId = "their father";
        }

        duke.IsDying = true;
        game.RunDays(3);
    }

    /// <summary>
    /// IsPlayerParticipatingInWar belongs to the war and not to the npc, so it speaks of him only
    /// while he is the player. The army counted is the one on his own side.
    /// </summary>
    private static (string War, bool IsOnOffense, bool HasRiddenOut, int Army) DescribePlace(VeyrandWar war, VeyrandNpc npc) =>
        (war.Id, war.IsNpcOnOffense(npc), war.IsPlayerParticipatingInWar, war.GetArmy(war.IsNpcOnOffense(npc)).GetInitialUnitsCount());

    private static void AskForCrownAndGold(VeyrandGameEngine driver)
    {
        var crown = new ScenarioVictoryCondition { Type = ScenarioVictoryCondition.VictoryConditionType.IsKing };
        var gold = new ScenarioVictoryCondition { Type = ScenarioVictoryCondition.VictoryConditionType.ReachGoldAmount, GoalGoldAmount = 900000 };
        // Either group is enough to win; within the second, crown and gold must both be there.
        driver.ScenarioMetadatas.ListMetadatas[0].ListVictoryConditionGroups = [new() { ListConditions = [crown] }, new() { ListConditions = [crown, gold] }];
    }

    private static VeyrandPlot Plot(TestGame game, VeyrandNpc plotter, VeyrandNpc target) => VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
        game.World, plotter, target, VeyrandPlot.PlotType.Assassinate, plotForIndependence: false, canUseMasterOfPlots: false);

    /// <summary>
    /// The mother is a new courtier and not the player's wife. A caller may change the age
    /// afterwards, as the test of the stranger's crown does.
    /// </summary>
    private static VeyrandNpc AddSon(TestGame game)
    {
        var son = BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        son.SetParent(game.Player, BusyPlayer.AddCourtier(game, Npc.GENDER_FEMALE));
        son.Age = 20;
        return son;
    }

    /// <summary>
    /// A legend or a picked successor takes over at once and returns early. The other successors
    /// come by the player's death at the end; "stranger" matches no case and goes straight there.
    /// </summary>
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
            // Adds a son only when nobody stands to inherit. With an heir in place, as in the plot
            // test, the guard fails, no case applies and the death below hands the role to him.
            case "son" when VeyrandCharacterEngine.Instance.GetExpectedHeir(player) == null:
                AddSon(game);
                break;
        }

        player.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
        VeyrandCharacterEngine.Instance.MakeNpcDead(player, game.World.CurrenDayIndex);
    }
}
