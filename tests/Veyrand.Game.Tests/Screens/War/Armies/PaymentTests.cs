using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.War;

public sealed class PaymentTests
{
    [Fact]
    public void Weapons_are_paid_each_time_and_those_of_the_royal_army_even_on_credit() => GameDriver.PlayWorld(game =>
    {
        var world = VeyrandGameEngine.Instance.World;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var province = world.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        var county = province.ListCounties[0];
        var gold = player.Gold;
        game.OpenScreen(CountyArmyScreen.GetScreenLink(), new CountyDetailsArgs(player.CurrentKingdomId, province.MapProvinceId, county.Id));

        Arm("Village spearmen", true);
        Assert.Equal("MILSPEA", county.GetListMilitiaUnitIds()[^1]);
        Assert.Equal(gold - 50, player.Gold);
        Arm("Village spearmen", true);
        Assert.Equal(gold - 100, player.Gold);

        // The county falls while the question stands open: nobody arms the enemy.
        game.AllowsRefusals = true;
        Arm("Hunters with bows", false);
        province.ChangeKingdom(world.GetListCurrentKingdoms().Find(kingdom => kingdom.Id != player.CurrentKingdomId).Id);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        Assert.Equal(("MILSPEA", gold - 100), (county.GetListMilitiaUnitIds()[^1], player.Gold));
        province.ChangeKingdom(player.CurrentKingdomId);

        player.Gold = 0;
        game.OpenScreen(ArmyUnitTypePickerScreen.GetScreenLink(), new ArmyTrainingArgs(VeyrandArmyUnit.UnitType.Infantry));
        game.Click("Household guard");
        game.WaitSeconds(0.5f);
        game.SavePicture("weapons-on-credit");
        game.Find("You would owe");
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        var unit = player.GetPlayerArmy().ListUnits[0];
        var weapons = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.GetArmyUnitMetadataById(unit.UnitMetadataId, VeyrandArmyUnit.UnitType.Infantry);
        Assert.Equal(("Household guard", -weapons.GetConversionPrice(unit.Count)), (weapons.GetName(), player.Gold));

        // Neither the poor nor those who lack the art find new soldiers.
        game.OpenScreen(ArmyScreen.GetScreenLink());
        var size = player.GetPlayerArmy().GetArmySize();
        Recruit(VeyrandArmyUnit.UnitType.Infantry);
        player.Gold = 5000;
        Recruit(VeyrandArmyUnit.UnitType.Siege);
        Assert.Equal((size, 5000), (player.GetPlayerArmy().GetArmySize(), player.Gold));
        Assert.DoesNotContain(player.GetPlayerArmy().ListUnits, unit => unit.IsInFormation);

        void Recruit(VeyrandArmyUnit.UnitType type)
        {
            var cell = game.Get<ArmyScreen>().Widget.SelfAndDescendants()
                .Select(widget => widget.GetComponent<ArmyUnitCell>()).Where(cell => cell != null).ElementAt((int)type);
            game.Click(game.PlaceOf(cell.IncreaseNumberButton));
            game.WaitSeconds(0.5f);
            if (game.TryFind("Proceed") != null)
            {
                game.ClickThrough("Proceed");
            }
        }

        void Arm(string weapons, bool isAsked)
        {
            game.Click(game.PlaceOf(game.Get<CountyMilitiaSlotCell>().Widget));
            game.WaitSeconds(0.5f);
            game.Click(weapons);
            game.WaitSeconds(0.5f);
            if (isAsked)
            {
                game.Click("Proceed");
                game.WaitSeconds(0.5f);
            }
        }
    });
}
