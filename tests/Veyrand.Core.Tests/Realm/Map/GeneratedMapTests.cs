using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class GeneratedMapTests
{
    private static readonly AssetStore Assets = new(null);

    private static readonly MapGeneratorSettings Usual = new()
    {
        Seed = 11,
        Cells = 512,
        Countries = 24,
        FewestProvinces = 2,
        MostProvinces = 7,
        FewestCities = 5,
        MostCities = 20,
        SeaLevel = 0.6f,
        IslandFactor = 0.25f,
    };

    [Theory]
    [InlineData(11, 0.6f, 0.25f)]
    [InlineData(12, 0.88f, 0f)]
    [InlineData(13, 0f, 1f)]
    public void The_map_keeps_to_its_settings_and_its_neighbours_are_those_that_one_sees(int seed, float seaLevel, float islandFactor)
    {
        var map = Generate(Usual with { Seed = seed, SeaLevel = seaLevel, IslandFactor = islandFactor });
        var shapes = MapShapes.Of(map, null);

        Assert.Equal(24, map.Countries.Count);
        Assert.All(map.Countries, country =>
        {
            Assert.InRange(country.Provinces.Count, 2, 7);
            Assert.InRange(country.Provinces.Sum(province => province.Land.Cities.Length), 5, 20);
        });
        Assert.All(map.Provinces, province =>
        {
            Assert.Equal(province.UniqueId, shapes.GetProvinceIdAt(province.CenterX, province.CenterY));
            Assert.All(province.Neighbours, neighbour => Assert.Contains(province, neighbour.Neighbours));
            Assert.NotEmpty(shapes.Details[0].Fills[province.UniqueId].Indexes);
        });
        Assert.All(shapes.Details[0].Lines, line => Assert.True(line.Right == 0
            ? map.GetProvinceById(line.Left).Land.IsCoastal
            : map.GetProvinceById(line.Left).Neighbours.Contains(map.GetProvinceById(line.Right))));

        List<MapProvince> reached = [map.Provinces[0]];
        for (var i = 0; i < reached.Count; i++)
        {
            reached.AddRange([.. reached[i].Neighbours.Except(reached)]);
        }

        Assert.Equal(map.Provinces.Count, reached.Count);
    }

    [Fact]
    public void The_seed_decides_the_map_and_an_impossible_order_leaves_it_alone()
    {
        var small = Usual with { Cells = 128, Countries = 5, Quality = MapGeneratorSettings.MapQuality.Draft };
        var map = Generate(small);

        Assert.NotEqual(map.Provinces[0].CenterX, Generate(small with { Seed = 12 }).Provinces[0].CenterX);
        Assert.Throws<ArgumentException>(() => map.Generate(small with { SeaLevel = 0.98f }));
        Assert.Equal(Generate(small).GetProvinceGeoData(), map.GetProvinceGeoData());
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void A_game_on_a_generated_map_runs_and_is_loaded_with_its_map_and_borders()
    {
        using var game = TestGame.WithoutWorld();
        AppConsts.OtherGameType = AppConsts.GameType.Wyndral;
        GamePlatform.Map = Generate(Usual);
        DataContainer.Instance.AddNewSave("the-boy-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        game.Driver.Init();
        game.Driver.AdoptGeneratedMap();
        var scenario = game.Driver.ScenarioMetadatas.GetMetadataById("the-boy-king");
        game.Driver.InitWorld(VeyrandKingdomGenerator.GenerateWorld(
            game.Map, game.Driver.WorldMetadatas, game.Driver.ProceduralTextMetadata, scenario, DataContainer.Instance.GetCurrentGameSave(), null));
        Assert.Equal(24, game.World.ListKingdoms.Count);

        game.RunDays(730);
        var conquered = game.Driver.GetListNeighborProvincesForCountry(game.Kingdom).Find(province => province.AttachedKingdomId != game.Kingdom.Id);
        conquered.ChangeKingdom(game.Kingdom.Id);
        var (day, before) = (game.Driver.CurrentDayIndex, Describe(game));
        game.Driver.SaveGame();
        game.Leave();
        GamePlatform.Map = WorldMap.Load(Assets);
        game.Driver.Init();
        game.Driver.LoadGame();

        Assert.Equal(before, Describe(game));
        Assert.Equal(game.Kingdom.MapCountryId, game.Map.GetProvince(conquered.Name).Country.UniqueId);
        game.RunDays(60);
        Assert.True(day > 700 && game.Driver.CurrentDayIndex > day);
        Assert.Equal("", game.Failures);
    }

    private static WorldMap Generate(MapGeneratorSettings settings)
    {
        var map = WorldMap.Load(Assets);
        map.Generate(settings);
        return map;
    }

    private static string Describe(TestGame game) => game.Map.GetProvinceGeoData() + JsonConverter.ToJson(game.Driver.WorldMetadatas.ListProvinces);
}
