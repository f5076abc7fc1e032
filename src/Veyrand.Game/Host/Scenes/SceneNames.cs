namespace Veyrand.Game.Host;

/// <summary>The scenes of the game by name.</summary>
public static class SceneNames
{
    public const string MainMenu = "Scenes/MainMenuScene";
    public const string Game = "Scenes/GameScene";

    /// <summary>All that a second game on the same data has to say.</summary>
    public const string SecondGame = "Scenes/SecondGameScene";

    /// <summary>Every widget with made-up data; for those who build screens.</summary>
    public const string Gallery = "Scenes/GalleryScene";
}
