using Microsoft.Xna.Framework;

namespace Veyrand.Game.Tests;

/// <summary>Ways into a running game.</summary>
internal static class Worlds
{
    /// <summary>Begins the first game that a new player is offered and closes its welcome.</summary>
    public static void Begin(GameDriver game)
    {
        game.WaitSeconds(1);
        game.Click("Proceed");
        game.WaitUntil(() => game.Window.Stage.SceneName == "GameScene");
        game.WaitUntil(() => game.TryFind("LoadingScreen") == null);
        game.WaitSeconds(0.5f);
        game.Click("Close");
        game.WaitSeconds(0.5f);
    }

    /// <summary>Clicks the arrow beside a screen's title.</summary>
    public static void GoBack(GameDriver game, string title)
    {
        game.Click(game.PlaceOf(game.Find(title)) - new Point(235, 0));
        game.WaitSeconds(0.6f);
    }
}
