using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class MagicScreenTests
{
    private static VeyrandMagicEngine Engine => VeyrandMagicEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Through_the_nettles_to_the_witch_and_later_into_a_book_of_ones_own() => GameDriver.PlayWorld(game =>
    {
        Engine.SpellMetadatas.ScamProbability = 0;
        Engine.SpellMetadatas.FailureProbability = 0;
        Player.Age = 30;
        Player.Gold = 1000;
        game.OpenScreen(MagicDialogScreen.GetScreenLink());
        game.WaitSeconds(1.4f);
        game.SavePicture("magic-1-witch");
        game.Click("Something that does good");
        game.WaitSeconds(0.6f);
        game.SavePicture("magic-2-spells");
        game.Click("A kind word on the wind");
        game.WaitSeconds(0.6f);
        game.Click(game.PlaceOf(game.Get<NpcPickerCell>().Widget));
        game.WaitSeconds(0.8f);
        game.SavePicture("magic-3-question");
        Assert.Equal(1000, Player.Gold);
        game.Click("Proceed");
        game.WaitSeconds(0.8f);
        game.SavePicture("magic-4-result");
        Assert.Equal(960, Player.Gold);
        game.Click("Close");
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("Elder and honey"));

        VeyrandOrdersEngine.Instance.NpcJoinsOrder(Player, VeyrandOrdersEngine.Instance.GetOrderMetadata("ORDBLAC"));
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Magic");
        game.WaitSeconds(0.8f);
        game.SavePicture("magic-5-book");
        game.Click("The crooked coin");
        game.WaitSeconds(0.5f);
        Assert.Equal(10, Engine.GetMagicPoints(Player));
    });
}
