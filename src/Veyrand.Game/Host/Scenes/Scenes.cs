/*
 * Gives Stage a builder for each scene name; Stage calls it at the end of a frame with a fresh,
 * empty root panel, which the builder fills. Background widgets are added before the panel with
 * the ScreenManager, so that the screens lie on top.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Gallery;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>How each scene of the game is built.</summary>
public static class Scenes
{
    public static void Register(Stage stage)
    {
        stage.Register(SceneNames.MainMenu, BuildMainMenu);
        stage.Register(SceneNames.Game, BuildGame);
        stage.Register(SceneNames.SecondGame, BuildSecondGame);
        stage.Register(SceneNames.Gallery, BuildGallery);
    }

    private static void BuildGame(Panel root)
    {
        // Stage calls builders without a guard, so a fault that left this method would end the
        // program. Here it is logged, and the player is led back to the menu.
        try
        {
            Layouts.Create(new UiTemplate("Play/GameScene"), root);
        }
        catch (Exception fault)
        {
            GamePlatform.Host.WriteLog(LogKind.Exception, fault.Message, fault.ToString());
            Tell(fault.Message);
        }

        static async void Tell(string reason)
        {
            var texts = TranslationService.Instance;
            MapController.Leave();
            // The menu must stand before the message is shown, since the half-built game scene
            // goes away with everything in it.
            await ScreenManager.DisplaySceneAsync(SceneNames.MainMenu);
            await GamePlatform.Ui.ShowMessage(texts.GetString("program_fault_title"), $"{texts.GetString("program_fault")}\n\n{RichText.Escape(reason)}");
        }
    }

    private static void BuildSecondGame(Panel root)
    {
        // The settings belong to the other game, so the computer's language has to do.
        TextLanguage.Apply(hasTranslationsEnabled: true);
        root.Widgets.Add(new Backdrop());
        var screens = new Panel();
        root.Widgets.Add(screens);
        screens.AddComponent<ScreenManager>();
        // Returns at the first unfinished await, so the stage can go on running frames while the
        // message is open; Quit follows only when its task is done.
        Tell();

        static async void Tell()
        {
            var texts = TranslationService.Instance;
            await GamePlatform.Ui.ShowMessage(texts.GetString("second_game_title"), texts.GetString("second_game_text"));
            GamePlatform.Host.Quit();
        }
    }

    private static void BuildGallery(Panel root)
    {
        root.Widgets.Add(new Panel { Background = UiResources.Theme.GetSurface("wood") });
        var screens = new Panel();
        root.Widgets.Add(screens);
        screens.AddComponent<ScreenManager>().LoadScreen(WidgetsScreen.GetScreenLink(), false);
    }

    private static void BuildMainMenu(Panel root)
    {
        root.Widgets.Add(new Backdrop());
        var screens = new Panel { Id = "Screens" };
        root.Widgets.Add(screens);
        var manager = screens.AddComponent<ScreenManager>();
        var scene = new MainMenuScene { ScreenManager = manager };
        root.AddComponent(scene);
        // Comes last, because OnCreated loads the first page through the ScreenManager set above.
        scene.Create();
    }
}
