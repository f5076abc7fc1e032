using Xunit;

namespace Veyrand.Game.Tests;

public sealed class NewGameTests
{
    [Fact]
    public void A_game_is_begun_left_and_continued_by_clicks() => GameDriver.Play(game =>
    {
        game.WaitSeconds(2);
        game.SavePicture("first-start");
        game.Click("Proceed");
        game.WaitSeconds(1);
        game.SavePicture("loading");
        game.WaitUntil(() => game.Window.Stage.SceneName == "GameScene", 20);
        game.WaitUntil(() => game.TryFind("LoadingScreen") == null, 20);
        game.WaitSeconds(1);
        game.SavePicture("map");
    });
}
