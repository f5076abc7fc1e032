using Microsoft.Xna.Framework.Input;
using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class NewGameTests
{
    [Fact]
    public void A_game_is_begun_saved_left_and_continued_by_clicks() => GameDriver.Play(game =>
    {
        game.WaitSeconds(1);
        game.SavePicture("first-start");
        game.Click("Proceed");
        game.WaitForWorld();
        game.WaitSeconds(1);
        game.SavePicture("welcome");
        game.Click("Close");
        game.WaitSeconds(0.5f);
        game.SavePicture("map");
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Id;

        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        game.SavePicture("pause-menu");
        game.Click("Settings");
        game.WaitSeconds(0.5f);
        game.Click("Save energy");
        game.SavePicture("settings");
        game.Click("This game");
        game.WaitSeconds(0.5f);
        game.Click("Rivals");
        game.SavePicture("settings-game");
        var hasRivals = game.Find<Toggle>("settings_rivalry").IsOn;
        game.Click(game.PlaceOf(game.Find("Settings")) - new Microsoft.Xna.Framework.Point(235, 0));

        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        game.Click("Save");
        game.WaitUntil(() => game.TryFind("Game saved") != null);
        game.Click("Leave the game");
        game.WaitUntil(() => game.Window.Stage.SceneName == "MainMenuScene");
        game.WaitSeconds(1);
        game.SavePicture("menu");

        game.Click("Load game");
        game.WaitSeconds(0.5f);
        game.SavePicture("load-games");
        game.Click(game.PlaceOf(game.Get<GameSaveCell>().Widget));
        game.WaitForWorld();
        Assert.Equal(player, VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Id);
        Assert.True(DataContainer.Instance.GetGameSettingsSync().IsBatterySavingModeEnabled);
        Assert.Equal(hasRivals, VeyrandGameEngine.Instance.GetSaveSettings().IsRivalryEnabled);
    });

    [Fact]
    public void The_end_of_a_game_can_only_be_left_for_the_menu() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(EndScenarioScreen.GetScreenLink());
        game.SavePicture("end");
        game.Press(Keys.Escape);
        game.Click("To the main menu");
        game.WaitUntil(() => game.Window.Stage.SceneName == "MainMenuScene");
    });
}
