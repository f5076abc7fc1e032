using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class CountyScreenTests
{
    [Fact]
    public void A_player_finds_a_county_and_builds_in_it_by_clicks() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var province = VeyrandGameEngine.Instance.World.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        var county = province.ListCounties[0];
        var gold = player.Gold;

        game.OpenScreen(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(province.MapProvinceId));
        game.Click("Counties");
        game.WaitSeconds(0.5f);
        game.Click(county.Name);
        game.WaitSeconds(0.5f);
        game.Click("UpgradeButton");
        game.WaitSeconds(0.5f);
        Assert.Equal(gold, player.Gold);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);

        Assert.True(county.IsBuilding);
        Assert.Equal(gold - VeyrandGameEngine.Instance.BuilderMetadatas.CostCountyUpgrades[0], player.Gold);
        Assert.Null(game.TryFind("UpgradeButton"));

        // A name that is too short leaves the dialog open, to be written on.
        game.ClickThrough("RenameButton");
        game.Type("L!");
        game.Press(Keys.Enter);
        game.WaitSeconds(0.4f);
        game.Type("ys");
        game.Press(Keys.Enter);
        Assert.Equal("Lys", county.Name);
    });

    [Fact]
    public void What_was_paid_for_elsewhere_during_the_question_is_not_bought_on_credit() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var province = VeyrandGameEngine.Instance.World.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        var county = province.ListCounties[0];
        game.OpenScreen(CountyDetailsScreen.GetScreenLink(), new CountyDetailsArgs(player.CurrentKingdomId, province.MapProvinceId, county.Id));
        game.Click("UpgradeButton");
        game.WaitSeconds(0.5f);
        player.ChangeGold(-player.Gold, null);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);

        Assert.False(county.IsBuilding);
        Assert.Equal(0, player.Gold);
    });
}
