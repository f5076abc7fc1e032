/*
 * Checks how the window treats being minimised, losing the mouse, changing its size and failing to
 * build a scene. Most tests drive a running game through GameDriver, while the sizes and the
 * magnification are computed by static methods without a window. Where something must not happen,
 * the same step is often repeated in the ordinary way to show that it would have worked.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Host;

public sealed class WindowTests
{
    [Fact]
    public void A_game_that_was_put_away_stands_still_and_finishes_its_save() => GameDriver.PlayWorld(game =>
    {
        var driver = VeyrandGameEngine.Instance;
        game.Press(Keys.Space);
        game.WaitDays(1);
        // Day and frame count are noted together, so that one comparison shows that neither moved.
        var (day, frames) = (driver.CurrentDayIndex, game.Window.FrameCount);

        game.IsMinimized = true;
        // The save starts only after the window is minimised, so it has to finish without any
        // frame being drawn.
        driver.SaveGame(false);
        game.WaitSeconds(5);
        game.WaitUntil(() => driver.LastSave.IsCompleted);
        Assert.Equal((day, frames), (driver.CurrentDayIndex, game.Window.FrameCount));

        game.IsMinimized = false;
        // Days pass again without a key press, so being minimised did not leave the game paused.
        game.WaitDays(1);
    });

    [Fact]
    public void A_menu_that_cannot_be_built_ends_the_program_with_its_reason() => GameDriver.Play(game =>
    {
        // Replaces the menu's builder with one that fails. The exception must come out of the
        // frames that follow and not be swallowed by the stage.
        game.Window.Stage.Register(SceneNames.MainMenu, _ => throw new InvalidDataException("A page is torn"));
        game.Window.Stage.Load(SceneNames.MainMenu);
        Assert.Throws<InvalidDataException>(() => game.WaitFrames(2));
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_press_in_which_another_program_takes_the_mouse_is_no_click(bool isPutAway) => GameDriver.PlayWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        manager.CloseAll();
        game.WaitSeconds(1);
        game.PressAndLoseMouse(new Point(640, 400), PointerButton.Left, isPutAway);
        Assert.Null(manager.CurrentScreen);

        var activities = game.PlaceOf(game.Get<MainBottomBarUi>().MainButtons[1]);
        game.PressAndLoseMouse(activities, PointerButton.Left, isPutAway);
        Assert.Null(manager.CurrentScreen);

        // The same point opens the screen with an ordinary click, so the lost press above was
        // aimed at a working button.
        game.Click(activities);
        game.Get<ActivitiesScreen>();
        game.PressAndLoseMouse(new Point(300, 60), PointerButton.Right, isPutAway);
        game.Get<ActivitiesScreen>();
        // A complete right click closes the screen, which the lost one at the same place did not.
        game.Click(new Point(300, 60), PointerButton.Right);
        game.WaitUntil(() => manager.CurrentScreen == null);
    });

    [Fact]
    public void Texts_keep_their_lines_when_the_window_grows_around_them() => GameDriver.Play(game =>
    {
        game.OpenScreen(SettingsScreen.GetScreenLink());
        var labels = game.Get<SettingsScreen>().Widget.SelfAndDescendants().OfType<RichLabel>().Where(label => label.IsShown()).ToList();
        var heights = labels.ConvertAll(label => label.ActualBounds.Height);
        foreach (var size in new[] { new Point(2560, 1440), new Point(3840, 2160), new Point(1280, 800) })
        {
            game.Window.WindowSize = size;
            game.WaitSeconds(1);
            Assert.Equal(size, game.Window.PixelSize);
            // The labels are the same objects throughout, and a text that wrapped into one line
            // more or less would change its height by more than 3.
            Assert.All(labels.Zip(heights), pair => Assert.InRange(pair.First.ActualBounds.Height, pair.Second - 3, pair.Second + 3));
        }
    });

    /// <summary>From full HD to 4K, half of such a screen, one that stands upright, and a very wide one.</summary>
    [Theory]
    [InlineData(1920, 1080, 1f)]
    [InlineData(3840, 2160, 2f)]
    [InlineData(1920, 2160, 1.5f)]
    [InlineData(1440, 2560, 1f)]
    [InlineData(5120, 1440, 1.25f)]
    public void The_interface_grows_as_far_as_its_bars_have_room(int width, int height, float expected) =>
        Assert.Equal(expected, UiResources.FindMagnification(new Point(width, height)));

    /// <summary>
    /// The room on this screen is 1920x1040. 3840x2160 is cut in both directions and fills it, and
    /// 1920x1017 counts as filling although it is 23 short. 2560x720 and 1280x1440 are cut in one
    /// direction only and do not fill it, and 1600x900 stays as it is.
    /// </summary>
    [Theory]
    [InlineData("3840x2160", "1920x1040", true)]
    [InlineData("1920x1017", "1920x1017", true)]
    [InlineData("2560x720", "1920x720", false)]
    [InlineData("1280x1440", "1280x1040", false)]
    [InlineData("1600x900", "1600x900", false)]
    public void A_size_that_was_kept_on_another_screen_fits_this_one(string kept, string expected, bool fillsScreen)
    {
        var size = kept.Split('x').Select(int.Parse).ToList();
        var (fitting, fills) = VeyrandWindow.Fit(new Point(size[0], size[1]), new Point(1920, 1040));
        Assert.Equal((expected, fillsScreen), ($"{fitting.X}x{fitting.Y}", fills));
    }
}
