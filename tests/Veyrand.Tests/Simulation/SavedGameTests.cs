using Veyrand.Core;
using Xunit;

namespace Veyrand.Tests;

public sealed class SavedGameTests
{
    [Fact]
    public void A_loaded_game_goes_on_like_the_one_that_was_saved()
    {
        using var game = TestGame.Start();
        game.RunDays(200);
        game.Driver.SaveGame();

        var runningOn = RunAndDescribe(game);
        game.Leave();
        game.Load();
        var loaded = RunAndDescribe(game);

        AssertSame(runningOn, loaded);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void A_new_game_after_leaving_one_equals_a_fresh_start()
    {
        string fresh;
        using (var game = TestGame.Start())
        {
            fresh = RunAndDescribe(game);
        }

        using var secondGame = TestGame.Start(seed: 5);
        secondGame.RunDays(400);
        secondGame.Leave();
        secondGame.Seed = 1;
        secondGame.StartNewGame();

        AssertSame(fresh, RunAndDescribe(secondGame));
    }

    [Fact]
    public void A_whole_game_travels_as_text()
    {
        using var game = TestGame.Start();
        game.RunDays(400);
        var text = JsonConverter.ToJson(new RemoteGameSave(true));
        var runningOn = RunAndDescribe(game);
        game.Leave();

        game.StartNewGame();
        game.RunDays(20);
        game.Driver.ImportGameSave(JsonConverter.FromJson<RemoteGameSave>(text));

        AssertSame(runningOn, RunAndDescribe(game));
        Assert.Equal("", game.Failures);
    }

    private static string RunAndDescribe(TestGame game)
    {
        RandomExtension.Seed(7);
        game.Platform.Ui.Random = new Random(7);
        game.RunDays(30);
        return game.Describe();
    }

    private static void AssertSame(string expected, string actual)
    {
        var expectedLines = expected.Split('\n');
        var actualLines = actual.Split('\n');
        for (var i = 0; i < Math.Min(expectedLines.Length, actualLines.Length); i++)
        {
            if (expectedLines[i] != actualLines[i])
            {
                Assert.Fail($"Line {i} differs:\n{string.Join('\n', expectedLines.Skip(i - 12).Take(16))}\n----\n{string.Join('\n', actualLines.Skip(i - 2).Take(6))}");
            }
        }

        Assert.Equal(expectedLines.Length, actualLines.Length);
    }
}
