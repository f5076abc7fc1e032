/*
 * Tests what can be built in a county, what it costs and how long it takes, what the people think
 * of it, and how revolts end. The constructor picks the first county of the kingdom's first
 * province and fills the player's purse, so most tests only set the levels they are about. Build
 * begins a county building and OnWeekPassed carries the work on, one call for each week, while
 * ManageRevolts settles a revolt within a single call. Count and Measure read the state before and
 * after, so that a test can compare the two.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Art = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using Effect = Veyrand.Core.Realm.VeyrandCityUpgradeMetadata.CityUpgradeEffectType;

namespace Veyrand.Core.Tests.Realm;

public sealed class CountyWorksTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly VeyrandProvince province;
    private readonly VeyrandCounty county;

    public CountyWorksTests()
    {
        province = game.World.GetProvincesInKingdom(game.Kingdom)[0];
        county = province.ListCounties[0];
        // Plenty, so that a refused building is refused for the reason under test and not for want
        // of money.
        game.Player.Gold = 10_000;
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nobody_pays_for_a_building_that_is_not_begun()
    {
        Assert.True(Build(VeyrandBuilderMetadatas.ConstructionType.Economy));
        // Read after the first building has been paid for, so that any later difference comes from
        // a refused one.
        var (gold, legacy, opinion, news) = Count();

        // Refused because the county is already at work on another building.
        Assert.False(Build(VeyrandBuilderMetadatas.ConstructionType.Learning));
        Assert.Equal((gold, legacy, opinion, news), Count());

        // The site is cleared so that only the highest level stands in the way of the second
        // attempt.
        county.CurrentConstruction = null;
        county.LevelCulture = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.MaxBuildingUpgradeLevel;
        Assert.False(Build(VeyrandBuilderMetadatas.ConstructionType.Learning));
        Assert.Equal((gold, legacy, opinion, news), Count());
    }

    /// <summary>A builders' art helps only where those before it are known.</summary>
    [Theory]
    [InlineData(0, 7)]
    [InlineData(2, 21)]
    [InlineData(2, 18, Art.EconomyBuildingSpeedCommon)]
    [InlineData(2, 18, Art.EconomyBuildingSpeedCommon, Art.EconomyBuildingSpeedRare)]
    [InlineData(2, 16, Art.EconomyBuildingSpeedCommon, Art.EconomyBuildingSpeedUncommon)]
    public void The_higher_a_building_the_longer_it_takes(int level, int weeks, params Art[] known)
    {
        // Level 0 needs 7 weeks and level 2 needs 21. The common art brings 21 down to 18; the
        // rare one adds nothing while the uncommon is missing, and common with uncommon gives 16.
        county.LevelEconomy = level;
        game.Kingdom.GetTechnologies().listUnlockedTechnologies = [.. known.Select(art => VeyrandTechEngine.Instance.GetTechnologyBySubtype(art).Id)];
        Build(VeyrandBuilderMetadatas.ConstructionType.Economy);

        var taken = 0;
        // The level rises only when the work is complete, so the number of calls is the building
        // time in weeks.
        while (county.LevelEconomy == level)
        {
            county.OnWeekPassed(province.AttachedKingdomId, 7);
            taken++;
        }

        Assert.Equal(weeks, taken);
    }

    /// <summary>A later art is of no use while one before it is unknown.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(1, true, Art.EconomyBuildingLevel2)]
    [InlineData(2, false, Art.EconomyBuildingLevel2)]
    [InlineData(2, false, Art.EconomyBuildingLevel2, Art.EconomyBuildingLevel4)]
    [InlineData(3, true, Art.EconomyBuildingLevel2, Art.EconomyBuildingLevel3, Art.EconomyBuildingLevel4)]
    public void Nobody_builds_higher_than_his_realm_has_learnt(int level, bool canBuild, params Art[] known)
    {
        // The first level needs no art, the second needs EconomyBuildingLevel2, and so on. With
        // level 2 built, knowing arts 2 and 4 is not enough, because the third is missing. The
        // economy arts govern the learning building as well, which is why LevelCulture is set
        // here.
        county.LevelCulture = level;
        game.Kingdom.GetTechnologies().listUnlockedTechnologies = [.. known.Select(art => VeyrandTechEngine.Instance.GetTechnologyBySubtype(art).Id)];

        Assert.Equal(
            canBuild, VeyrandBuilderEngine.Instance.CanBuildCountyBuilding(game.Player, county, VeyrandBuilderMetadatas.ConstructionType.Learning));
    }

    [Fact]
    public void Each_age_builds_a_twentieth_cheaper()
    {
        var builder = VeyrandBuilderEngine.Instance;
        var catalogue = builder.VeyrandBuilderMetadatas.CostCountyUpgrades;
        var price = catalogue[1];
        // The catalogue is shared, so a round base price is put in for the test and the old one
        // put back afterwards.
        catalogue[1] = 210;

        // ToList asks for the prices at once; a lazy query would run only after the old price is
        // back.
        var prices = Enumerable.Range(0, 4).Select(age =>
        {
            game.Kingdom.CurrentEra = age;
            return builder.GetCostOfCountyBuilding(game.Kingdom, game.Player, 1);
        }).ToList();
        catalogue[1] = price;

        // Each era takes a twentieth of the base price, not of the price before it, and fractions
        // are dropped: 210, 199.5, 189 and 178.5 become 210, 199, 189 and 178.
        Assert.Equal([210, 199, 189, 178], prices);
    }

    [Fact]
    public void Every_town_improvement_can_be_built_and_keeps_its_promise()
    {
        var builder = VeyrandBuilderEngine.Instance;
        // A copy, because improvements are removed from it as they are built.
        var waiting = builder.VeyrandBuilderMetadatas.ListCityUpgrades.ToList();
        (county.LevelEconomy, county.UrbanizationLevel, county.Population) = (7, 9, 5);
        // One improvement can open the way to another, so the list is searched again after each.
        // The loop stops when nothing more can be begun, and whatever is left then fails the last
        // check.
        while (waiting.Find(upgrade => builder.CanBuildCountyUpgrade(county, upgrade)) is { } upgrade)
        {
            waiting.Remove(upgrade);
            // Measured before the work begins: the present value plus the effect is what must be
            // read once the building time is over.
            var promised = upgrade.ListEffects.ConvertAll(effect => (upgrade.Id, effect.Type, Measure(effect.Type) + effect.Value));
            Assert.True(builder.StartCountyUpgrade(game.Player, county, upgrade));
            for (var week = 0; week < upgrade.GetBuildTimeInWeeks(); week++)
            {
                county.OnWeekPassed(province.AttachedKingdomId, 7);
            }

            Assert.Equal(promised, upgrade.ListEffects.ConvertAll(effect => (upgrade.Id, effect.Type, Measure(effect.Type))));
        }

        Assert.Empty(waiting);
    }

    /// <summary>
    /// Only the first row meets all three conditions; each of the others misses exactly one of
    /// them.
    /// </summary>
    [Theory]
    [InlineData(3, 2, "Cobbles", true)]
    [InlineData(2, 2, "Cobbles", false)]
    [InlineData(3, 1, "Cobbles", false)]
    [InlineData(3, 2, "Wells", false)]
    public void A_bridge_needs_a_town_hall_a_city_and_paved_streets(int townHall, int city, string built, bool canBuild)
    {
        var builder = VeyrandBuilderEngine.Instance;
        (county.LevelEconomy, county.UrbanizationLevel) = (townHall, city);
        county.GetListCityUpgrades().Add(built);

        Assert.Equal(canBuild, builder.CanBuildCountyUpgrade(county, builder.VeyrandBuilderMetadatas.GetCityUpgradeById("Bridge")));
    }

    [Fact]
    public void A_revolt_ends_within_the_week_by_gold_sword_talk_or_giving_in()
    {
        var characters = VeyrandCharacterEngine.Instance;
        // Looks for a county whose ruler answers to the player without being the player, so that
        // the engine settles the revolt by itself.
        var (place, lord) = game.World.GetAllCountiesInKingdom(game.Kingdom.Id)
            .Select(county => (county, lord: characters.GetCountyRuler(game.Kingdom.Id, county, true, true)))
            .First(pair => pair.lord.RulerId == game.Player.Id && !pair.lord.IsPlayer);
        var chronicler = ChroniclerEngine.GetInstance();
        var endings = new HashSet<string>();
        for (var revolt = 0; revolt < 200; revolt++)
        {
            (lord.Gold, lord.GreedynessFactor, lord.AggressivenessFactor, lord.AttributeDiplomacy) = (1000, revolt % 100, 50, 0);
            // With no goodwill left the county is ripe for a revolt. The chronicle is emptied
            // next, so that the news read below belongs to this round alone.
            place.ForceSetOpinion(0);
            chronicler.ClearChronicles();

            VeyrandEconomicEngine.Instance.ManageRevolts(game.World, 7);

            Assert.False(place.IsRevolt);
            // The greed runs from 0 to 99 with the rounds; from 50 upwards the lord must still
            // have his 1000 coins.
            Assert.True(lord.GreedynessFactor < 50 || lord.Gold == 1000, "a greedy lord paid");
            endings.UnionWith(chronicler.GetChronicles().Where(news => news.NpcId == lord.Id).Select(news => news.Text));
        }

        // Each way of ending has its own text, so four different texts mean that all four have
        // occurred.
        Assert.Equal(4, endings.Count);
    }

    /// <summary>
    /// The first lord can pay: 70 coins go, opinion stands at 90 and taxes stay high. The second
    /// has nothing, so taxes fall to medium and opinion lands between 70 and 100.
    /// </summary>
    [Theory]
    [InlineData(1000, 930, 90, 90, VeyrandCounty.TaxLevels.High)]
    [InlineData(0, 0, 70, 100, VeyrandCounty.TaxLevels.Medium)]
    public void Peace_with_rebels_is_bought_or_they_get_their_way_and_lower_taxes(
        int gold, int goldLeft, int leastOpinion, int mostOpinion, VeyrandCounty.TaxLevels taxes)
    {
        var lord = VeyrandCharacterEngine.Instance.GetCountyRuler(game.Kingdom.Id, county, true, true);
        lord.IsPlayer = false;
        (lord.Gold, lord.GreedynessFactor, lord.AggressivenessFactor, lord.AttributeDiplomacy, lord.AttributeEconomy) = (gold, 0, 0, -10, 10);
        (county.TaxLevel, county.Population) = (VeyrandCounty.TaxLevels.High, 1);
        county.ForceSetOpinion(0);

        VeyrandEconomicEngine.Instance.ManageRevolts(game.World, 7);

        Assert.Equal((goldLeft, taxes), (lord.Gold, county.TaxLevel));
        Assert.InRange(county.PopulationOpinion, leastOpinion, mostOpinion);
    }

    [Fact]
    public void The_player_hears_how_a_revolt_in_his_own_land_has_ended()
    {
        var characters = VeyrandCharacterEngine.Instance;
        // Looks for a county held by the ruler of its province in person, so that the land is his
        // own once he becomes the player.
        var (place, lord) = game.World.GetProvincesInKingdom(game.Kingdom)
            .SelectMany(land => land.ListCounties.Select(county => (county, lord: characters.GetProvinceRuler(land.MapProvinceId))))
            .First(pair => pair.lord != null && pair.lord == characters.GetCountyRuler(game.Kingdom.Id, pair.county, true, true));
        // The old player steps down first, so that there are not two at once.
        game.Player.IsPlayer = false;
        lord.BecomesPlayerNpc();
        var endings = new HashSet<string>();
        for (var revolt = 0; revolt < 60; revolt++)
        {
            (place.TaxLevel, place.Population) = (VeyrandCounty.TaxLevels.High, 5);
            // Taxes and population are set anew in each round as well, because the checks below
            // compare them with High and 5.
            place.ForceSetOpinion(0);

            VeyrandEconomicEngine.Instance.ManageRevolts(game.World, 7);

            var end = game.Driver.GetListSavedEvents().LastOrDefault(story => story.EventType == VeyrandTriggerEvent.TriggerEvent.RevoltInYourCounty)
                ?.EventParameters[VeyrandTriggerEvent.CONST_KEY_OUTCOME].Id;
            // The story must mention lower taxes exactly when they have fallen, and the next check
            // asks the same of lost people.
            Assert.Equal(place.TaxLevel < VeyrandCounty.TaxLevels.High, end.Contains("taxes there are lower", StringComparison.Ordinal));
            Assert.Equal(place.Population < 5, end.Contains("thousand fewer people", StringComparison.Ordinal));
            // Only the part before the first line break tells how the revolt ended; the
            // consequences after it vary and would make one ending look like several.
            endings.Add(end.Split("<br>")[0]);
        }

        Assert.Equal(3, endings.Count);
    }

    /// <summary>
    /// From an opinion of 50, the first level leads to 46 under a foreign builder and to 56 under
    /// one of the people's own culture; a foreigner's second level leads to 52. Low opinions end at
    /// 0 and not below.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 5, 0)]
    [InlineData(true, 4, 10, 0)]
    [InlineData(true, 1, 50, 46)]
    [InlineData(true, 2, 50, 52)]
    [InlineData(false, 1, 50, 56)]
    public void What_the_people_think_of_a_building_is_known_before_it_begins(bool isForeign, int level, int opinion, int expected)
    {
        game.Player.CharacterCulture = isForeign
            ? Enum.GetValues<VeyrandNpc.Culture>().First(culture => culture != province.Culture)
            : province.Culture;
        // One level lower, because the building about to begin brings the county to the level
        // named in the row.
        county.LevelArmy = level - 1;
        county.ForceSetOpinion(opinion);
        var type = VeyrandBuilderMetadatas.ConstructionType.Army;
        var foreseen = VeyrandBuilderEngine.Instance.ForeseeOpinionOfBuilding(game.Player, province, county, type);

        // Foreseeing must not change anything: the opinion is still the old one when the forecast
        // is there.
        Assert.Equal((opinion, expected), (county.PopulationOpinion, foreseen));
        Assert.True(Build(type));

        // No week has passed, so the people judge a building when it is begun and not when it is
        // finished.
        Assert.Equal(expected, county.PopulationOpinion);
    }

    /// <summary>
    /// Reads an effect through the rule that should feel it, so that an improvement has to change
    /// the county and not just be listed. An effect without a case throws, so a new kind used in
    /// the catalogue needs a measure here.
    /// </summary>
    private float Measure(Effect effect) => effect switch
    {
        Effect.PopGrowth => county.GetProbabilityOfPopulationGrowth(),
        Effect.Defense => county.GetBattleDefenseBonus(),
        Effect.TrainingCampTroops => county.GetMaxLevySize(),
        Effect.Trade => county.GetTradeableGoodsCount(),
        Effect.Taxes => county.GetWeeklyIncome(),
        Effect.CityXp => county.GetCityXpBonusPerYear(),
        Effect.Revolt => VeyrandEconomicEngine.GetChanceThatCalmReturns(game.Kingdom, county),
        _ => throw new ArgumentException("No rule reads the effect " + effect),
    };

    private bool Build(VeyrandBuilderMetadatas.ConstructionType type) =>
        VeyrandBuilderEngine.Instance.BuildCountyBuilding(game.Player, game.Kingdom, province, county, type);

    /// <summary>
    /// Tuples are compared by value, so one assertion covers gold, legacy, opinion and the number
    /// of news items.
    /// </summary>
    private (int Gold, int Legacy, int Opinion, int News) Count() =>
        (game.Player.Gold, game.Player.LegacyScore, county.PopulationOpinion, ChroniclerEngine.GetInstance().GetChronicles().Count);
}
