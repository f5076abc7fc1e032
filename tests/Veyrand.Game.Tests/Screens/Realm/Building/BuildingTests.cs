using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class BuildingTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Monuments_are_paid_stage_by_stage_and_a_kingdom_raises_one_at_a_time() => GameDriver.PlayWorld(game =>
    {
        var world = VeyrandGameEngine.Instance.World;
        var counties = world.GetAllCountiesInKingdom(Player.CurrentKingdomId);
        counties.ForEach(county => county.Population = 9);
        Player.Gold = 2000;

        Choose(counties[0], "Great Baths");
        Assert.Equal(1750, Player.Gold);
        var baths = Assert.Single(counties[0].GetListMonuments());

        Choose(counties[1], "Great Baths");
        Assert.Empty(counties[1].GetListMonuments());

        for (var turn = 0; baths.IsCurrentlyBuildingStep; turn++)
        {
            Assert.True(turn < 5000, "The stage is never finished");
            counties[0].ManageMonuments(Player.CurrentKingdomId);
        }

        Choose(counties[0], "Great Baths");
        Assert.True(baths.IsCurrentlyBuildingStep);
        Assert.Equal(1450, Player.Gold);

        void Choose(VeyrandCounty county, string monument)
        {
            var province = world.GetProvinceWithCounty(county.Id);
            game.OpenScreen(MonumentsScreen.GetScreenLink(), new CountyDetailsArgs(Player.CurrentKingdomId, province.MapProvinceId, county.Id));
            game.Click(monument);
            game.WaitSeconds(0.4f);
            if (game.TryFind("ConfirmButton") != null)
            {
                Answer(game);
                game.Press(Keys.Escape);
                game.WaitSeconds(0.4f);
            }
        }
    });

    [Fact]
    public void The_chest_of_the_palace_keeps_its_gold_together() => GameDriver.PlayWorld(game =>
    {
        VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId).GetTechnologies()
            .FinishResearch(new VeyrandResearch { TechnologyId = "EconomyMyPalaceUncommon" });
        var palace = VeyrandPalaceEngine.Instance.GetPalaceData();
        Player.Gold = 5000;

        game.OpenScreen(PalaceMainScreen.GetScreenLink());
        Answer(game);
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        Assert.Equal((4100, 450), (Player.Gold, palace.PalaceGold));
        Assert.NotEmpty(palace.PalaceName);

        game.Click("Pay gold in");
        game.WaitSeconds(0.4f);
        game.Click("Proceed");
        game.WaitSeconds(0.4f);
        Assert.Equal((4000, 550), (Player.Gold, palace.PalaceGold));

        // Whoever thinks better of it stays in his palace.
        TakeOut();
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        Assert.Equal((4000, 550), (Player.Gold, palace.PalaceGold));

        TakeOut();
        Answer(game);
        Assert.Equal((4080, 450), (Player.Gold, palace.PalaceGold));

        palace.PalaceGold = VeyrandPalaceData.MAX_GOLD;
        game.Click("Pay gold in");
        Assert.Equal(4080, Player.Gold);

        void TakeOut()
        {
            game.Click("Take gold out");
            game.WaitSeconds(0.4f);
            game.Click("Proceed");
            game.WaitSeconds(0.4f);
        }
    });

    [Fact]
    public void A_prisoner_goes_home_when_the_door_is_opened() => GameDriver.PlayWorld(game =>
    {
        var prisoner = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(Player.CurrentKingdomId, true).First(npc => npc != Player);
        VeyrandPrisonEngine.Instance.ImprisonNpc(prisoner, Player);
        game.OpenScreen(PrisonScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<PrisonCell>().Widget));
        game.WaitSeconds(0.4f);
        game.Click("Open the door");
        game.WaitSeconds(0.4f);
        Answer(game);
        Assert.False(VeyrandPrisonEngine.Instance.IsNpcImprisoned(prisoner.Id, false));
        Assert.False(prisoner.IsDead);
    });

    private static void Answer(GameDriver game)
    {
        game.Click("ConfirmButton");
        game.WaitSeconds(0.4f);
    }
}
