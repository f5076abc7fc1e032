using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class MythosScreenTests
{
    private static VeyrandMythosEngine Engine => VeyrandMythosEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void From_a_scratched_out_name_to_a_candle_left_burning() => GameDriver.PlayWorld(game =>
    {
        Player.Age = 30;
        Player.Gold = 1000;
        var pedlar = Engine.MythosMetadatas.ListGreatOneMetadatas[0];
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Mysteries");
        game.WaitSeconds(0.6f);
        game.SavePicture("mythos-1-list");
        game.Click("Cthulhu");
        game.WaitSeconds(0.4f);
        Assert.False(Engine.IsCurrentlyInvestigating());

        // Books are sold on credit, but not without a word.
        Player.Gold = pedlar.UnlockPrice - 30;
        game.Click(pedlar.GetName());
        game.WaitSeconds(0.6f);
        game.Find("You would owe 30");
        game.SavePicture("mythos-2-credit");
        game.CloseDialogs();

        Player.Gold = 1000;
        game.Click(pedlar.GetName());
        game.WaitSeconds(0.6f);
        game.SavePicture("mythos-2-question");
        Assert.Null(game.TryFind("You would owe"));
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        game.SavePicture("mythos-3-trail");
        Assert.True(Engine.IsCurrentlyInvestigating(pedlar.Id));
        Assert.Equal(1000 - pedlar.UnlockPrice, Player.Gold);
        game.Click("Close");
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("Cthulhu"));

        Engine.AddProgressToInvestigation(36);
        game.OpenScreen(MythosMainScreen.GetScreenLink());
        game.WaitSeconds(0.6f);
        game.SavePicture("mythos-4-on-the-trail");
        game.Click(pedlar.GetName());
        game.WaitSeconds(1f);
        game.SavePicture("mythos-5-details");
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.6f);

        Engine.EndInvestigation(Player);
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.6f);
        game.OpenScreen(MythosMainScreen.GetScreenLink());
        game.WaitSeconds(0.6f);
        game.Click(pedlar.GetName());
        game.WaitSeconds(0.8f);
        game.SavePicture("mythos-6-finished");
        Assert.NotNull(game.TryFind("a candle burning"));
    });
}
