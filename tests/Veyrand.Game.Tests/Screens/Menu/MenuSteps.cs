using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Tests.Support;

namespace Veyrand.Game.Tests.Screens.Menu;

/// <summary>What a player does again and again between the menus, in whatever language the game speaks.</summary>
internal static class MenuSteps
{
    public static string PlayerId => VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Id;

    public static string Text(string key) => TranslationService.Instance.GetString(key);

    /// <summary>Lets what has just opened come to rest and keeps a picture of it.</summary>
    public static void Look(this GameDriver game, string picture, float seconds = 0.5f)
    {
        game.WaitSeconds(seconds);
        game.SavePicture("menus/" + picture);
    }

    public static void EnterWorld(this GameDriver game)
    {
        game.WaitUntil(() => game.TryFind("BusyPopup") == null && game.TryFind("MainToolbarUi") != null);
        game.WaitForWorld();
        game.CloseDialogs();
    }

    public static void WaitForMenu(this GameDriver game)
    {
        game.WaitUntil(() => game.Window.Stage.SceneName == "MainMenuScene");
        game.WaitSeconds(1.1f);
    }

    /// <summary>Starts the program again and puts its greeting away.</summary>
    public static void RestartInMenu(this GameDriver game)
    {
        game.Restart();
        game.WaitForMenu();
        game.CloseDialogs();
    }

    public static void RestartAndContinue(this GameDriver game)
    {
        game.RestartInMenu();
        game.Click("ContinueButton");
        game.EnterWorld();
    }

    /// <summary>Opens the pause menu and clicks one of its entries.</summary>
    public static void Choose(this GameDriver game, string textKey)
    {
        game.OpenPauseMenu();
        game.Click(Text(textKey));
        game.WaitSeconds(0.4f);
    }

    public static void Confirm(this GameDriver game)
    {
        game.WaitSeconds(0.4f);
        game.Click("ConfirmButton");
        game.WaitSeconds(0.4f);
    }
}
