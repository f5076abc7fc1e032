using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class CaravanTests
{
    [Fact]
    public void Whoever_is_hired_sets_out_with_what_he_knows_to_sell() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var caravan = VeyrandTradeEngine.Instance.GetTradeCaravanData();
        game.OpenScreen(TradeCaravanScreen.GetScreenLink());
        game.Click("Hire a master");
        game.WaitSeconds(0.4f);
        var price = VeyrandTradeCaravanEngine.GetMerchantHiringPrice(
            caravan.GetListAvailableMerchants().MaxBy(VeyrandTradeCaravanEngine.GetMerchantHiringPrice));
        player.Gold = price;
        ((NpcPickerCell)game.Find<ListView>("Content").ShownCells.First()).OnClick();
        game.WaitSeconds(0.4f);
        game.Click("Proceed");
        game.WaitSeconds(0.4f);
        Assert.Equal(0, player.Gold);

        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        game.Find("No caravan is on the road");
        game.SavePicture("caravan-at-home");
        game.Click("Load the cart");
        game.WaitSeconds(0.4f);
        Assert.Null(game.TryFind("Wine:"));
        game.Click("Food:");
        game.WaitSeconds(0.4f);
        game.Click("double gold");
        game.WaitSeconds(0.4f);
        Assert.True(caravan.HasCaravanInProgress);
        Assert.True(caravan.EstimatedGoldEarned > 0);
        Assert.Null(game.TryFind("Load the cart"));
        Assert.Null(game.TryFind("No caravan is on the road"));
    });
}
