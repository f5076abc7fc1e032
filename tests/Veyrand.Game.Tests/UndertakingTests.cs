/*
 * Plays the activities screen by clicks, from choosing a feast to the events that follow from it,
 * and visits a few other screens for their pictures. The feast test first abandons two attempts to
 * show that they cost nothing, then pays for one and lets the days run. Choose clicks through
 * named steps, and Player supplies the purse that is compared before and after.
 */
using Microsoft.Xna.Framework.Input;
using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class UndertakingTests
{
    /// <summary>
    /// Looked up anew at each use, so a comparison reads the player as the engine has him at that
    /// moment.
    /// </summary>
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Activities_are_paid_when_they_begin_and_play_out_as_events() => GameDriver.Play(game =>
    {
        Worlds.Begin(game);
        var driver = VeyrandGameEngine.Instance;
        game.Get<ScreenManager>().LoadScreen(ActivitiesScreen.GetScreenLink());
        game.WaitSeconds(0.6f);
        game.SavePicture("activities");

        // Whoever thinks better of it has paid nothing, however far he had come.
        var gold = Player.Gold;
        game.MoveTo("Hold a banquet");
        // Scrolls down until the entry can be found, for at most 20 turns. The pointer was moved
        // onto the list first so that the wheel reaches it.
        for (var i = 0; game.TryFind("Move the capital") == null && i < 20; i++)
        {
            game.Wheel(-2);
        }

        Choose(game, "Move the capital", "Proceed");
        game.SavePicture("activities-picker");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.6f);
        game.MoveTo("Move the capital");
        // Turns back up, since the feast stands above the entry scrolled to.
        game.Wheel(40);
        Choose(game, "Give a feast with a purpose", "Proceed", "A good supper");
        game.SavePicture("feast-goal");
        Worlds.GoBack(game, "Give a feast with a purpose");
        Assert.Equal(gold, Player.Gold);

        // The fourth step, the goal, is the one that takes the 120 gold. The attempt above stopped
        // just before it.
        Choose(game, "Give a feast with a purpose", "Proceed", "A good supper", "To please everybody");
        game.SavePicture("feast-begun");
        Assert.Equal(gold - 120, Player.Gold);
        Assert.NotNull(game.TryFind("Not again before"));
        // While the feast may not be repeated, clicking it must not bring up a confirm button.
        Choose(game, "Give a feast with a purpose");
        Assert.Null(game.TryFind("ConfirmButton"));

        var shown = 0;
        game.Press(Keys.Space);
        // Runs until fifteen days have passed, answering each choice that comes up. The loop ends
        // by the day index alone, so time has to be set going by the key press before it.
        for (var last = driver.CurrentDayIndex + 15; driver.CurrentDayIndex < last;)
        {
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

    /// <summary>
    /// Makes no assertion of its own: it fails only if a screen cannot be loaded, photographed or
    /// left.
    /// </summary>
    [Fact]
    public void Look() => GameDriver.Play(game =>
    {
        Worlds.Begin(game);
        var screens = game.Get<ScreenManager>();
        foreach (var link in new[] { "Kingdom/InProgress", "Challenges/Challenges", "Npc/Career/CareerMain" })
        {
            screens.LoadScreen(link);
            game.WaitSeconds(0.6f);
            // The picture is named after the last part of the link, so "Npc/Career/CareerMain" is
            // saved as "CareerMain".
            game.SavePicture(link[(link.LastIndexOf('/') + 1)..]);
            if (game.TryFind("ConfirmButton") != null)
            {
                game.Click("ConfirmButton");
            }

            game.WaitSeconds(0.6f);
        }
    });

    /// <summary>
    /// Waits a second after each click, because the next step may first appear as a result of it.
    /// </summary>
    private static void Choose(GameDriver game, params string[] steps)
    {
        foreach (var step in steps)
        {
            game.Click(step);
            game.WaitSeconds(1);
        }
    }
}
