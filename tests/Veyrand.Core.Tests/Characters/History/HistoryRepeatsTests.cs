using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class HistoryRepeatsTests
{
    [Fact]
    public void The_same_seed_tells_the_same_history()
    {
        Assert.Equal(TellFiveYears(3), TellFiveYears(3));
        Assert.NotEqual(TellFiveYears(3), TellFiveYears(4));
    }

    [Fact]
    public void A_loaded_game_goes_on_as_if_it_had_never_been_left()
    {
        using var game = TestGame.Start();
        game.RunDays(400);
        game.Driver.SaveGame();
        var before = Describe();
        Seed(game);
        game.RunDays(30);
        var played = Describe();

        game.Leave();
        game.Load();
        Assert.Equal(before, Describe());
        Seed(game);
        game.RunDays(30);

        Assert.Equal(played, Describe());
        Assert.Equal("", game.Failures);
    }

    /// <summary>The dice of the realm, and those by which the player answers events.</summary>
    private static void Seed(TestGame game)
    {
        RandomExtension.Seed(9);
        game.Platform.Ui.Random = new Random(9);
    }

    private static List<string> TellFiveYears(int seed)
    {
        using var game = TestGame.Start(seed);
        game.Driver.GetSaveSettings().IsAutoSaveEnabled = false;
        game.RunDays(5 * 365);
        return Describe();
    }

    /// <summary>Everything that is known of everybody.</summary>
    private static List<string> Describe() => VeyrandCharacterEngine.Instance.GetNpcs()
        .Select(npc => JsonConverter.ToJson(npc))
        .Concat(VeyrandCharacterEngine.Instance.GetRelationships().Select(relationship => JsonConverter.ToJson(relationship)))
        .ToList();
}
