/*
 * Sends key presses and clipboard texts to a running world and checks which screen or field takes
 * them. The tests cover the delayed search, keys pressed while a world is loading, very long
 * pastes, and the dynasty's name and colour. All of them go through GameDriver, and the clipboard
 * is set just before each paste because its content outlives a step.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Host;

public sealed class KeyboardTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void The_search_has_the_keyboard_and_waits_for_a_moment_of_silence() => GameDriver.PlayWorld(game =>
    {
        // One living character gets a known name, which "mérö" must find in spite of its accents
        // and small letters.
        VeyrandCharacterEngine.Instance.GetNpcs().First(npc => npc is { IsDead: false, IsPlayer: false }).FirstName = "Merovech";
        game.Press(Keys.F8);
        var results = game.Get<SearchScreen>().Content;
        foreach (var letter in "mérö")
        {
            // Each letter comes 0.1 seconds after the last and must start the wait again, so
            // nothing is shown even after the fourth. Another 0.1 seconds of silence brings the
            // results, so the delay lies between 0.1 and 0.2 seconds.
            game.Type($"{letter}");
            game.WaitSeconds(0.1f);
            Assert.Empty(results.ShownCells);
        }

        game.WaitSeconds(0.1f);
        Assert.NotEmpty(results.ShownCells);
        game.SavePicture("search");

        // Back from a result, the player writes on.
        game.Click(game.PlaceOf(results.ShownCells.OfType<SearchResultCell>().First().Widget));
        game.Get<NpcDetailsScreen>();
        game.Press(Keys.Escape);
        // Nothing is clicked first, so this works only if the search field has the keyboard again
        // after Escape.
        game.Type("xq");
        game.Press(Keys.Enter);
        game.Find(MenuSteps.Text("search_none"));
    });

    [Fact]
    public void Keys_open_nothing_before_the_world_stands() => GameDriver.PlayWorld(game =>
    {
        MapController.Leave();
        game.WaitForMenu();
        game.Click("ContinueButton");
        // The scene has its root here but the world has not been entered, which is the moment the
        // keys must do nothing.
        game.WaitUntil(() => game.Window.Stage.SceneName == "GameScene" && game.Window.Stage.Root != null);
        game.Press(Keys.F1, Keys.F3, Keys.F5);
        game.EnterWorld();
        Assert.Null(game.TryFind(nameof(NpcFamilyScreen)));
    });

    [Fact]
    public void A_whole_book_in_the_clipboard_stops_no_search() => GameDriver.PlayWorld(game =>
    {
        game.Press(Keys.F8);
        // 24 characters repeated 50,000 times make 1.2 million.
        Clipboard.SetText(string.Concat(Enumerable.Repeat("In the year of our Lord ", 50_000)));
        game.Press(Keys.LeftControl, Keys.V);
        game.WaitUntil(() => game.TryFind(MenuSteps.Text("search_none")) != null);
    });

    [Fact]
    public void A_name_is_pasted_with_its_accents_and_Escape_closes_only_the_picker() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(DynastyCreateScreen.GetScreenLink());
        var screen = game.Get<DynastyCreateScreen>();
        Clipboard.SetText("Şövalye d'Œuvre\nà Brașov, and more than there is room for");
        game.Click("NameField");
        game.Press(Keys.LeftControl, Keys.A);
        game.Press(Keys.LeftControl, Keys.V);
        // The line break has become a space, and the text is cut after 40 characters, the last of
        // them a space.
        Assert.Equal("Şövalye d'Œuvre à Brașov, and more than ", screen.NameField.Text);

        var color = screen.BackgroundPreview.Color;
        var field = OpenPicker();
        game.Drag(field, field + new Point(-60, -30));
        game.SavePicture("dynasty-colour");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("ColorPicker"));
        // Finding the screen shows that Escape closed only the picker, and the colour chosen by
        // the drag has been dropped.
        Assert.Equal(color, game.Get<DynastyCreateScreen>().BackgroundPreview.Color);

        OpenPicker();
        Clipboard.SetText("#336699");
        game.Click("HexCodeField");
        game.Press(Keys.LeftControl, Keys.A);
        game.Press(Keys.LeftControl, Keys.V);
        game.Press(Keys.Enter);
        game.WaitSeconds(0.5f);
        game.Click("ValidateButton");
        var dynasty = VeyrandDynastyEngine.Instance.GetNpcDynasty(Player);
        // The stored name has lost the space at its end, which leaves 39 characters, and the
        // colour has gained FF for full opacity.
        Assert.Equal(("Şövalye d'Œuvre à Brașov, and more than", "336699FF"), (dynasty?.DynastyName, dynasty?.BackgroundColor));

        Point OpenPicker()
        {
            game.Click("BackgroundPreview");
            game.WaitSeconds(0.5f);
            return game.PlaceOf(game.Find("ColorPicker"));
        }
    });
}
