using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Simulation;

public sealed class UndertakingTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Activities_are_paid_when_they_begin_and_play_out_as_events() => GameDriver.PlayWorld(game =>
    {
        var driver = VeyrandGameEngine.Instance;
        ActivityPlayer.LearnToMoveCapital();
        game.OpenScreen(ActivitiesScreen.GetScreenLink());
        game.SavePicture("activities");

        // Whoever thinks better of it has paid nothing, however far he had come.
        var gold = Player.Gold;
        game.MoveTo("Hold a banquet");
        for (var i = 0; game.TryFind("Send preachers into a province") == null && i < 20; i++)
        {
            game.Wheel(-2);
        }

        Choose(game, "Send preachers into a province", "Proceed");
        game.SavePicture("activities-picker");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.6f);
        game.MoveTo("Send preachers into a province");
        game.Wheel(40);
        Choose(game, "Give a feast with a purpose", "Proceed", "A good supper");
        game.SavePicture("feast-goal");
        game.Click("Give a feast with a purpose", PointerButton.Right);
        game.WaitSeconds(0.6f);
        Assert.Equal(gold, Player.Gold);

        Choose(game, "Give a feast with a purpose", "Proceed", "A good supper", "To please everybody");
        game.SavePicture("feast-begun");
        Assert.Equal(gold - 120, Player.Gold);
        Assert.NotNull(game.TryFind("Not again before"));
        Choose(game, "Give a feast with a purpose");
        Assert.Null(game.TryFind("ConfirmButton"));

        var shown = 0;
        game.Press(Keys.Space);
        for (var (last, step) = (driver.CurrentDayIndex + 15, 0); driver.CurrentDayIndex < last; step++)
        {
            Assert.True(step < 500, "The days of the feast do not pass");
            game.WaitFrames(5);
            if (game.TryFind("ChoiceButton") is { } button)
            {
                game.WaitSeconds(0.6f);
                game.SavePicture("feast-" + ++shown);
                game.Click(game.PlaceOf(button));
                game.WaitSeconds(0.6f);
            }
        }

        Assert.InRange(shown, 3, 12);
    });

    [Fact]
    public void What_is_under_way_is_listed_and_grows_day_by_day() => GameDriver.PlayWorld(game =>
    {
        var driver = VeyrandGameEngine.Instance;
        var province = driver.World.GetProvincesInKingdom(Player.CurrentKingdomId)[0];
        var rival = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(Player.CurrentKingdomId).Find(npc => npc.Id != Player.Id);
        game.OpenScreen(InProgressScreen.GetScreenLink());
        Assert.NotNull(game.TryFind("Nothing is under way."));

        ChallengesEngine.GetInstance().CreatePledge(driver.World, rival, ChallengeModel.PledgeSubType.GiftGiven, 100);
        game.Press(Keys.Space);
        var pledge = game.Get<InProgressScreen>();
        game.WaitUntil(() => pledge.Content.ShownCells.Any());
        province.ListCounties[0].StartConstruction(Player, province, VeyrandBuilderMetadatas.ConstructionType.Economy, 10);
        Player.ListCasusBelli.Add(new CasusBelli(rival.Id, province.MapProvinceId, null, Player.CurrentKingdomId, 100, VeyrandWar.WarType.Conquest));
        game.WaitUntil(() => pledge.Content.ShownCells.Count() == 3);
        game.SavePicture("in-progress");
        var promise = pledge.Content.ShownCells.Cast<InProgressCell>().Last();
        Assert.InRange(promise.ProgressBar.CurrentPercent, 0.9f, 0.99f);
    });

    [Fact]
    public void The_goal_of_a_scenario_is_told_at_the_start_and_counted_from_then_on() => GameDriver.Play(game =>
    {
        DataContainer.Instance.AddNewSave("one-life", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        game.Window.Stage.Load(SceneNames.Game);
        game.WaitForWorld();
        game.WaitSeconds(1f);
        game.SavePicture("goal-told");
        var goal = VeyrandGameEngine.Instance.GetScenarioMetadata().ListVictoryConditionGroups[0].ListConditions[0];
        var asked = goal.GetLabel(TranslationService.Instance);
        Assert.Contains(game.Window.Stage.Root.SelfAndDescendants().OfType<RichLabel>(), label => label.Text?.Contains(asked) == true);

        game.CloseDialogs();
        Player.LegacyScore = goal.GoalKingLegacyScore / 4;
        game.OpenScreen(InProgressScreen.GetScreenLink());
        game.SavePicture("goal-counted");
        var cell = game.Get<InProgressScreen>().Content.ShownCells.Cast<InProgressCell>().First();
        Assert.Contains(asked, cell.Label.Text);
        Assert.Equal($"{Player.LegacyScore} of {goal.GoalKingLegacyScore}", cell.ProgressLabel.Text);
    });

    [Fact]
    public void Goals_are_collected_once_and_lead_to_the_next() => GameDriver.PlayWorld(game =>
    {
        game.Press(Keys.Space);
        game.Press(Keys.Space);
        game.OpenScreen(ChallengesScreen.GetScreenLink());
        game.SavePicture("first-steps");
        Choose(game, "Let time run");
        game.SavePicture("first-steps-done");
        Choose(game, "Close");
        Assert.Null(game.TryFind("Let time run"));
        Choose(game, "Look at what is yours");
        game.SavePicture("first-steps-hint");
        Choose(game, "Close");
        Assert.Null(game.TryFind("First steps"));

        var profile = DataContainer.Instance.GetGlobalPlayerProfile();
        var currency = profile.PremiumCurrency;
        ChallengesEngine.GetInstance().UpdateChallenges();
        var task = ChallengesEngine.GetInstance().GetDailyChallenges()[0];
        task.SetProgress(task.ValueToAchieve);
        game.OpenScreen(ChallengesScreen.GetScreenLink(), new ChallengesArgs(ChallengeModel.ChallengeType.PLOT_SUCCESS));
        game.SavePicture("tasks");
        var cell = game.PlaceOf(game.Get<ChallengesScreen>().Content.ShownCells.First().Widget);
        game.Click(cell);
        game.WaitSeconds(1);
        game.SavePicture("tasks-collected");
        Assert.Equal(currency + task.RewardValue, profile.PremiumCurrency);
        Assert.Equal(2, ChallengesEngine.GetInstance().GetDailyChallenges().Count);
    });

    private static void Choose(GameDriver game, params string[] steps)
    {
        foreach (var step in steps)
        {
            game.Click(step);
            game.WaitSeconds(1);
        }
    }
}
