using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class MapSceneTests
{
    [Fact]
    public void Look() => GameDriver.Play(game =>
    {
        game.WaitSeconds(1);
        game.Click("Proceed");
        game.WaitUntil(() => game.Window.Stage.SceneName == "GameScene");
        game.WaitUntil(() => game.TryFind("LoadingScreen") == null);
        game.WaitSeconds(1);
        game.SavePicture("scene-1");
        game.Press(Keys.Escape);
        game.WaitSeconds(1.2f);
        game.SavePicture("scene-2");
        game.MoveTo("GoldButton");
        game.WaitSeconds(1);
        game.SavePicture("scene-3");
    });
}
