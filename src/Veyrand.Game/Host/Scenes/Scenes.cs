using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>How each scene of the game is built.</summary>
public static class Scenes
{
    public static void Register(Stage stage)
    {
        stage.Register(SceneNames.MainMenu, BuildMainMenu);
    }

    private static void BuildMainMenu(Panel root) => Layouts.Create(new UiTemplate("MainMenu/TitlePage"), root);
}
