using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class MonsterTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void In_the_long_night_the_player_can_turn_and_never_turn_back() => GameDriver.PlayWorld(
        game =>
        {
            (Player.AttributeIntrigue, Player.AttributeDiplomacy, Player.AttributeWar) = (1, 7, 5);
            game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
            game.WaitSeconds(0.6f);
            game.SavePicture("monster-1-sheet");
            game.Click("Become a vampire");
            game.WaitSeconds(0.6f);
            game.SavePicture("monster-2-question");
            game.Click("Proceed");
            game.WaitSeconds(0.8f);
            game.SavePicture("monster-3-turned");
            Assert.Equal((true, 9, 2, 5), (Player.IsMonster, Player.AttributeIntrigue, Player.AttributeDiplomacy, Player.AttributeWar));
            Assert.Null(game.TryFind("Become a vampire"));
        },
        "the-long-night");
}
