using Veyrand.Core;
using Xunit;

namespace Veyrand.Tests;

public sealed class CountyWorksTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly VeyrandProvince province;
    private readonly VeyrandCounty county;

    public CountyWorksTests()
    {
        province = game.World.GetProvincesInKingdom(game.Kingdom)[0];
        county = province.ListCounties[0];
        game.Player.Gold = 10_000;
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nobody_pays_for_a_building_that_is_not_begun()
    {
        Assert.True(Build(VeyrandBuilderMetadatas.ConstructionType.Economy));
        var (gold, legacy, opinion, news) = Count();

        Assert.False(Build(VeyrandBuilderMetadatas.ConstructionType.Learning));
        Assert.Equal((gold, legacy, opinion, news), Count());

        county.CurrentConstruction = null;
        county.LevelCulture = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.MaxBuildingUpgradeLevel;
        Assert.False(Build(VeyrandBuilderMetadatas.ConstructionType.Learning));
        Assert.Equal((gold, legacy, opinion, news), Count());
    }

    [Fact]
    public void A_town_improvement_keeps_its_promise()
    {
        var market = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.GetCityUpgradeById("Market");
        county.LevelEconomy = market.MinTownHallLevel;
        county.PopulationOpinion = 80;
        var income = county.GetWeeklyIncome();

        Assert.True(VeyrandBuilderEngine.Instance.StartCountyUpgrade(game.Player, county, market));
        for (var week = 0; week < market.GetBuildTimeInWeeks(); week++)
        {
            county.OnWeekPassed(province.AttachedKingdomId, 7);
        }

        Assert.Equal(income + (int)market.GetIncomeBonus(), county.GetWeeklyIncome());
        Assert.True(market.GetIncomeBonus() > 0);
    }

    private bool Build(VeyrandBuilderMetadatas.ConstructionType type) =>
        VeyrandBuilderEngine.Instance.BuildCountyBuilding(game.Player, game.Kingdom, province, county, type);

    private (int Gold, int Legacy, int Opinion, int News) Count() =>
        (game.Player.Gold, game.Player.LegacyScore, county.PopulationOpinion, ChroniclerEngine.GetInstance().GetChronicles().Count);
}
