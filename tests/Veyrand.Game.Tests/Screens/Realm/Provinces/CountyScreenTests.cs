using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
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
        game.AllowsRefusals = true;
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

    [Fact]
    public void A_county_is_taxed_appeased_searched_and_fortified_and_each_order_is_paid_once() => GameDriver.PlayWorld(game =>
    {
        var driver = VeyrandGameEngine.Instance;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var province = driver.World.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        var county = province.ListCounties[0];
        var args = new CountyDetailsArgs(player.CurrentKingdomId, province.MapProvinceId, county.Id);
        var gold = player.Gold = 5000;
        game.OpenScreen(CountyDetailsScreen.GetScreenLink(), args);
        game.Click("TaxButton");
        var highest = TranslationService.Instance.GetStringArray("tax_levels")[^1];
        Assert.Null(game.TryFind(highest));

        // Who may set the taxes still can't ask for more than his clerks know how to collect.
        var known = driver.World.GetKingdomById(player.CurrentKingdomId).GetTechnologies().listUnlockedTechnologies;
        known.Add(VeyrandTechEngine.Instance.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.LearningLawForceTaxLevel).Id);
        var taxes = county.TaxLevel;
        game.AllowsRefusals = true;
        game.ClickThrough("TaxButton", highest);
        Assert.Equal(taxes, county.TaxLevel);
        game.AllowsRefusals = false;

        driver.World.GetKingdomById(player.CurrentKingdomId).GetTechnologies().listUnlockedTechnologies
            .AddRange(VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.ListTechnologies.Select(technology => technology.Id));
        county.PopulationOpinion = 60;
        var income = county.GetWeeklyIncomeAt(Enum.GetValues<VeyrandCounty.TaxLevels>()[^1]);
        game.ClickThrough("TaxButton");
        game.SavePicture("county-taxes");
        game.ClickThrough($"{highest}: {income}");
        Assert.Equal(Enum.GetValues<VeyrandCounty.TaxLevels>()[^1], county.TaxLevel);
        Assert.InRange(county.PopulationOpinion, 0, 59);

        gold -= county.GetPriceToImproveOpinion(player);
        game.ClickThrough("OpinionButton");
        county.PopulationOpinion = 20;
        game.ClickThrough("Proceed", "OpinionButton");
        Assert.Null(game.TryFind("Proceed"));
        Assert.Equal(gold, player.Gold);

        gold -= driver.BuilderMetadatas.PriceToFindRareResources;
        game.ClickThrough("FindNaturalResourcesButton", "Proceed", "FindNaturalResourcesButton");
        Assert.Null(game.TryFind("Proceed"));
        Assert.Equal((true, gold), (county.IsSearchingForRareResources, player.Gold));

        var defence = county.GetBattleDefenseBonus();
        game.OpenScreen(CountyArmyScreen.GetScreenLink(), args);
        game.ClickThrough("TemporaryDefenseButton", "Proceed");
        Assert.Null(game.TryFind("TemporaryDefenseButton"));
        Assert.Equal(gold - driver.BuilderMetadatas.TemporaryDefenseBattlementsCost, player.Gold);
        Assert.True(county.GetBattleDefenseBonus() > defence);
    });
}
