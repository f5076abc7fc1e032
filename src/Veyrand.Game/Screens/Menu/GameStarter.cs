using Veyrand.Core.Platform;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The way from the menu into a game: the loading picture first, then the scene.</summary>
public static class GameStarter
{
    private const int PictureMs = 500;

    /// <summary>Shows the loading picture and opens the game scene on the selected slot.</summary>
    public static async Task StartLoading(AbstractScreen screen)
    {
        screen.GetScreenManager().LoadScreen(GameLoadingScreen.GetScreenLink());

        // Not the screen's own delay: the way must not end when the screen goes.
        await GamePlatform.MainThread.Delay(PictureMs);
        await ScreenManager.DisplaySceneAsync(SceneNames.Game);
    }

    /// <summary>Drops the running game, if there is one, and loads the selected slot as it now lies on the disk.</summary>
    public static void ReloadSave() => MapController.Leave(SceneNames.Game);
}
