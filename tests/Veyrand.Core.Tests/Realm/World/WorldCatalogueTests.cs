using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

/// <summary>Names in the world's files must mean something on the map, or a kingdom, a goal or a border is silently missing.</summary>
public sealed class WorldCatalogueTests
{
    private readonly AssetStore assets = new();
    private readonly WorldMap map;
    private readonly VeyrandWorldMetadatas world;

    public WorldCatalogueTests()
    {
        map = WorldMap.Load(assets);
        world = assets.LoadCatalogue<VeyrandWorldMetadatas>("world");
    }

    [Fact]
    public void Map_and_catalogue_name_the_same_places()
    {
        Assert.Equal(map.Countries.Select(country => country.Name).Order(), world.ListCountries.Select(country => country.OriginalCountryName).Order());
        Assert.Equal(map.Provinces.Select(province => province.Name).Order(), world.ListProvinces.Select(province => province.ProvinceDebugName).Order());
        var counties = world.ListProvinces.SelectMany(province => province.ListCountiesName).ToList();
        Assert.Equal(counties.Count, counties.Distinct().Count());
    }

    [Fact]
    public void Every_province_can_be_reached_from_its_neighbours()
    {
        foreach (var province in map.Provinces)
        {
            var place = world.GetProvinceMetadataByName(province.Name);
            Assert.All(province.Neighbours, neighbour => Assert.True(
                place.GetDistanceTo(world.GetProvinceMetadataByName(neighbour.Name)) <= VeyrandWorld.MAX_WAR_TRAVEL_DISTANCE,
                $"{province.Name} is too far from {neighbour.Name}"));
        }
    }

    [Fact]
    public void Scenarios_and_templates_give_land_and_crowns_to_countries_that_exist()
    {
        foreach (var template in world.ListHistoricTemplates)
        {
            CheckCountries(
                template.Id, template.ScenarioNewCountries, template.ListProvinceOverrides, template.ScenarioRulerOverride, template.ListOverrideCountries);
        }

        foreach (var scenario in assets.LoadCatalogue<VeyrandScenarioMetadatas>("scenarios").ListMetadatas)
        {
            CheckCountries(
                scenario.Id, scenario.ScenarioNewCountries, scenario.ListProvinceOverrides, scenario.ScenarioRulerOverride, scenario.ListOverrideCountries);
            Assert.True(scenario.EndYear > scenario.StartingYear, scenario.Id);
        }
    }

    [Fact]
    public void A_drawn_blazon_is_never_an_exclusive_one()
    {
        var blazons = assets.LoadCatalogue<VeyrandBlazonMetadatas>("blazons");

        for (var i = 0; i < 500; i++)
        {
            var symbol = blazons.GetBlazonById(blazons.GetRandomBlazon());
            Assert.DoesNotContain(blazons.ListExclusiveBlazons, exclusive => exclusive.Name == symbol.Name);
        }
    }

    private void CheckCountries(
        string source,
        List<string> newCountries,
        List<ScenarioProvinceOverride> provinces,
        List<ScenarioRulerOverride> rulers,
        List<VeyrandCountryMetadata> countries)
    {
        var owners = provinces.Select(province => province.OverrideKingdomNameOwner)
            .Concat(rulers.Select(ruler => ruler.CountryName))
            .Concat(countries.Select(country => country.OriginalCountryName));
        Assert.All(owners, name => Assert.True(map.GetCountry(name) != null || newCountries.Contains(name), source + ": " + name));
    }
}
