using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using TaxLevels = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;

namespace Veyrand.Core.Tests.Realm;

public sealed class CountyTests
{
    [Fact]
    public void A_county_pays_by_its_people_taxes_and_peace()
    {
        using var game = TestGame.WithoutWorld();
        var county = new VeyrandCounty { Population = 5, TaxLevel = TaxLevels.Medium };
        Assert.Equal(5, county.GetWeeklyIncome());

        county.AreLeviesRaised = true;
        Assert.Equal(2, county.GetWeeklyIncome());

        county.ForceSetOpinion(0);
        county.ChangeOpinion(50, false);
        Assert.Equal(0, county.GetWeeklyIncome());
    }

    [Theory]
    [InlineData(26, 11, true)]
    [InlineData(25, 11, false)]
    [InlineData(26, 12, false)]
    public void Settlers_come_where_people_are_content_and_there_is_room(int opinion, int population, bool isGrowing)
    {
        using var realm = new SmallRealm();
        var county = realm.World.GetAllProvinces()[0].ListCounties[0];
        (county.LevelEconomy, county.Population, county.PopulationOpinion) = (10, population, opinion);

        for (var year = 0; year < 60 && county.Population == population; year++)
        {
            VeyrandEconomicEngine.Instance.OnDayPassed(realm.World, 360, 360);
        }

        Assert.Equal(isGrowing, county.Population > population);
    }

    [Theory]
    [InlineData(0, 53)]
    [InlineData(3, 62)]
    [InlineData(9, 80)]
    public void Barracks_bring_back_a_levy_that_has_bled(int barracks, int percentage)
    {
        using var realm = new SmallRealm();
        var county = realm.World.GetAllProvinces()[0].ListCounties[0];
        (county.LevelArmy, county.ArmyCapacityPercentage) = (barracks, 0.5f);

        county.OnWeekPassed(realm.North.Id, 7);

        Assert.Equal(percentage, 100 * county.ArmyCapacityPercentage, 3);
    }

    [Theory]
    [InlineData(TaxLevels.None, TaxLevels.Low, 25)]
    [InlineData(TaxLevels.High, TaxLevels.Low, 100)]
    [InlineData(TaxLevels.Low, TaxLevels.Low, 50)]
    public void People_love_lower_taxes_and_hate_higher_ones(TaxLevels before, TaxLevels after, int opinion)
    {
        using var game = TestGame.WithoutWorld();
        var county = new VeyrandCounty { TaxLevel = before, PopulationOpinion = 50 };

        county.ChangeTaxLevel(after);

        Assert.Equal((after, opinion), (county.TaxLevel, county.PopulationOpinion));
    }

    [Fact]
    public void A_town_hall_draws_settlers_and_the_dead_of_a_revolt_leave_at_least_one()
    {
        using var game = TestGame.WithoutWorld();
        var county = new VeyrandCounty { Population = 3, LevelEconomy = 3 };

        county.UpgradeBuilding(VeyrandBuilderMetadatas.ConstructionType.Economy);
        Assert.Equal(4, county.Population);

        county.Population = 1;
        county.StopRevolt(150, 0.5f);
        Assert.Equal((99, 1), (county.PopulationOpinion, county.Population));
    }

    [Fact]
    public void Nobody_walks_home_in_the_middle_of_a_war()
    {
        using var realm = new SmallRealm();
        var county = realm.World.GetProvincesInKingdom(realm.North)[1].ListCounties[0];
        SmallRealm.StartWar(realm.KingOf(realm.South), realm.DukeOf(realm.North));
        county.RaiseLevies();
        county.ArmyCapacityPercentage = 0.5f;

        county.OnWeekPassed(realm.North.Id, 7);

        Assert.Equal((true, 0.5f), (county.AreLeviesRaised, county.ArmyCapacityPercentage));
    }

    [Fact]
    public void Weeks_finish_buildings_and_bring_levies_home()
    {
        using var game = TestGame.Start();
        var province = game.World.GetProvincesInKingdom(game.Kingdom)[0];
        var county = province.ListCounties[0];
        var level = county.LevelDefense;
        county.StartConstruction(game.Player, province, VeyrandBuilderMetadatas.ConstructionType.Defense, 2);
        county.RaiseLevies();
        county.ApplyDeadOnLevies(game.Player, 0.5f);

        county.OnWeekPassed(game.Kingdom.Id, 7);
        Assert.True(county.IsBuilding);
        county.OnWeekPassed(game.Kingdom.Id, 14);

        Assert.Equal(level + 1, county.LevelDefense);
        Assert.False(county.IsBuilding);
        Assert.False(county.AreLeviesRaised);
        Assert.Equal(0.56f, county.ArmyCapacityPercentage, 3);
    }
}
