using System.Diagnostics;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Menu;

public sealed class ClosingTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void The_window_asks_before_it_closes_and_keeps_the_event_that_was_not_answered() => GameDriver.PlayWorld(game =>
    {
        game.Get<MapController>().PauseMenu.SecondsSinceLastSaveCooldown = 0;
        game.Get<MainToolbarUi>().OnChangeSpeedClick((int)VeyrandGameEngine.GameSpeed.Fast);
        game.Press(Keys.Space);
        game.CloseWindow();
        game.CloseWindow();
        Assert.Equal((true, true), (game.IsOpen, Driver.IsGamePaused));
        game.Press(Keys.Escape);
        game.WaitUntil(() => !Driver.IsGamePaused);
        Assert.True(game.IsOpen);

        Player.Gold = 4321;
        var story = ShowStory(game);
        game.CloseWindow();
        game.Look("closing");
        game.Click("ConfirmButton");
        game.WaitUntil(() => !game.IsOpen);

        game.RestartAndContinue();
        Assert.Equal((4321, VeyrandGameEngine.GameSpeed.Fast), (Player.Gold, Driver.CurrentGameSpeed));
        Assert.Single(Driver.ListTriggerEvents, waiting => waiting.Id == story.Id);

        // Whoever insists is let go, and the last save stands.
        game.Get<MapController>().PauseMenu.SecondsSinceLastSaveCooldown = 0;
        game.CloseWindow();
        game.WaitSeconds(1f);
        game.CloseWindow();
        Assert.False(game.IsOpen);
    });

    [Fact]
    public void An_iron_game_is_saved_unasked_and_what_the_dice_have_said_stands() => GameDriver.PlayWorld(game =>
    {
        Driver.GetSaveSettings().IsIronManMode = true;
        var story = ShowStory(game);
        game.Click("ChoiceButton");
        game.Find("OutcomeLabel");
        Player.Gold = 4321;
        game.CloseWindow();
        game.WaitUntil(() => !game.IsOpen);

        game.RestartAndContinue();
        Assert.Equal(4321, Player.Gold);
        Assert.DoesNotContain(Driver.ListTriggerEvents, waiting => waiting.Id == story.Id);

        game.Get<MapController>().PauseMenu.SecondsSinceLastSaveCooldown = 0;
        Player.Gold = 1234;
        game.Choose("pause_menu_quit");
        game.WaitForMenu();
        game.Click("ContinueButton");
        game.EnterWorld();
        Assert.Equal(1234, Player.Gold);

        // The last of the line dies, and the window is closed before his end is told.
        var characters = VeyrandCharacterEngine.Instance;
        Player.IsPlayer = false;
        var last = characters.GetNpcs().First(npc => !npc.IsDead && !npc.IsRuling() && characters.GetExpectedHeir(npc) == null);
        last.BecomesPlayerNpc();
        ShowStory(game);
        last.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
        characters.MakeNpcDead(last, Driver.CurrentDayIndex);
        game.CloseWindow();
        game.WaitUntil(() => !game.IsOpen);
        game.RestartInMenu();
        game.Click("ContinueButton");
        game.WaitUntil(() => game.TryFind(Text("end_scenario_death")) != null);
        game.Look("line-ended");
    });

    [Fact]
    public void A_game_that_saves_itself_is_saved_when_the_system_ends_the_program() => GameDriver.PlayWorld(game =>
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There are no signals to send");
        var gold = 1000;
        foreach (var (isAutoSaveOn, isIron, isOver, isSaved) in new[]
        {
            (true, false, false, true),
            (false, true, false, true),
            (true, false, true, false),
            (false, false, false, false),
        })
        {
            var settings = Driver.GetSaveSettings();
            (settings.IsAutoSaveEnabled, settings.IsIronManMode) = (isAutoSaveOn, isIron);
            Player.Gold = gold;
            Driver.SaveGame();
            Player.Gold++;
            var story = ShowStory(game);
            settings.IsOnlyOneRulerAllowedDead = isOver;
            using (new SessionEnd(game.Window))
            {
                // A program that was begun in the background may be deaf to the other signals.
                Process.Start("kill", ["-TERM", $"{Environment.ProcessId}"]).WaitForExit();
                game.WaitUntil(() => !game.IsOpen);
            }

            game.RestartAndContinue();
            gold += isSaved ? 1 : 0;
            Assert.Equal(gold, Player.Gold);
            Assert.True(!isSaved || Driver.ListTriggerEvents.Any(waiting => waiting.Id == story.Id));
        }
    });

    [Fact]
    public void A_game_that_was_just_saved_is_left_unasked_only_when_nothing_has_happened_since() => GameDriver.PlayWorld(game =>
    {
        foreach (var happens in new Action[]
        {
            () => Player.Gold--,
            () =>
            {
                ShowStory(game);
                Driver.SaveGame();
                game.Click("ChoiceButton");
                game.Find("OutcomeLabel");
                game.Click("ChoiceButton");
            },
            () => Driver.AdvancedToNextDay(),
        })
        {
            Driver.SaveGame();
            happens();
            game.CloseWindow();
            game.WaitUntil(() => game.TryFind(Text("pause_menu_quit_save")) != null);
            game.Press(Keys.Escape);
            game.WaitSeconds(1f);
        }

        // Looking about is nothing.
        Driver.SaveGame();
        foreach (var key in new[] { Keys.F1, Keys.F2, Keys.F3, Keys.F4, Keys.F5, Keys.F6 })
        {
            game.Press(key);
            game.WaitSeconds(1f);
        }

        game.CloseWindow();
        game.WaitUntil(() => !game.IsOpen);
    });

    [Fact]
    public void A_game_that_ends_in_a_pause_shows_its_end_when_the_last_event_is_answered() => GameDriver.PlayWorld(game =>
    {
        Driver.DisplayTriggerEvent(new VeyrandTriggerEvent { Title = "The end", ListPossibleTexts = ["It is over."] }, true);
        Driver.GetSaveSettings().IsOnlyOneRulerAllowedDead = true;
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("To the main menu"));
        game.Click("ChoiceButton");
        game.WaitSeconds(0.6f);
        Assert.Single(game.Get<ScreenManager>().ScreensContainer.Widgets, screen => screen.GetComponent<EndScenarioScreen>() != null);

        game.CloseWindow();
        Assert.False(game.IsOpen);
    });

    [Fact]
    public void A_game_is_left_in_the_middle_of_a_day_and_a_second_click_does_not_end_the_program() => GameDriver.PlayWorld(game =>
    {
        GamePlatform.Ui.OnGameloopUpdate();
        MapController.Leave();
        game.WaitFrames(2);
        game.Click(game.PlaceOf(game.Get<MainMenuScreen>().Menu.SelfAndDescendants().OfType<Button>().Single(button => button.Text == Text("main_menu_quit"))));
        Assert.True(game.IsOpen);

        game.WaitForMenu();
        game.Click(Text("main_menu_quit"));
        Assert.False(game.IsOpen);
    });

    /// <summary>An event whose last answer is decided by the dice.</summary>
    private static VeyrandTriggerEvent ShowStory(GameDriver game)
    {
        var events = Driver.EventMetadatas;
        var story = events.CopyOf(
            events.ListRandomEvents.Find(
                record => record.ListChoices.Exists(choice => choice.HasTest) && record.ListChoices[^1] is { HasTest: true, IsConditionalChoice: false }));
        story.SetParameters([], Player);
        Driver.DisplayTriggerEvent(story, true);
        game.WaitSeconds(0.6f);
        return story;
    }
}
