/*
 * Raises the seed by one for each map, stores it in the host's preferences and passes it on with
 * the settings held in the fields. OnCreated has to run before GenerateMap, because it takes up
 * the stored seed; without it the count would start again from the field's own value.
 */
using System.Globalization;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>Orders a new map for each new game of the edition with generated maps.</summary>
public sealed class WyndralMapGenerator : OrvantaComponent
{
    /// <summary>The scene ends with its game; the last seed has to outlive it, or every game would get the first map.</summary>
    private const string LastSeedKey = "custom_map_seed";

    /// <summary>
    /// The seed used last, not the next one: with nothing stored the first map gets 11, and with 14
    /// stored the next gets 15.
    /// </summary>
    public int seed = 10;
    public MapGeneratorSettings.MapQuality quality = MapGeneratorSettings.MapQuality.Final;
    public int numCells = 512;
    public int numberOfCountries = 24;
    public bool generateProvinces = true;
    public int minimumNumberOfProvincesPerCountry = 2;
    public int maximumNumberOfProvincesPerCountry = 7;
    public bool generateCities = true;
    public int minimumNumberOfCitiesPerCountry = 5;
    public int maximumNumberOfCitiesPerCountry = 20;
    public float seaLevel = 0.6f;
    public float islandFactor = 0.25f;
    public bool drawSeaShoreline = true;
    public float shorelineWidth = 2f;
    public int backgroundTextureWidth = 2048;
    public int backgroundTextureHeight = 1024;
    public int heightMapWidth = 1024;
    public int heightMapHeight = 512;

    public void GenerateMap(IWorldMap map)
    {
        seed++;
        // Stored before the map is ordered, so a seed is used up even if Generate throws. The
        // invariant culture matches the reading in OnCreated, whatever language the system is set
        // to.
        GamePlatform.Host.SetPreference(LastSeedKey, seed.ToString(CultureInfo.InvariantCulture));
        map.Generate(new MapGeneratorSettings
        {
            Seed = seed,
            Quality = quality,
            Cells = numCells,
            Countries = numberOfCountries,
            HasProvinces = generateProvinces,
            FewestProvinces = minimumNumberOfProvincesPerCountry,
            MostProvinces = maximumNumberOfProvincesPerCountry,
            HasCities = generateCities,
            FewestCities = minimumNumberOfCitiesPerCountry,
            MostCities = maximumNumberOfCitiesPerCountry,
            SeaLevel = seaLevel,
            IslandFactor = islandFactor,
            HasShoreline = drawSeaShoreline,
            ShorelineWidth = shorelineWidth,
            BackgroundWidth = backgroundTextureWidth,
            BackgroundHeight = backgroundTextureHeight,
            HeightMapWidth = heightMapWidth,
            HeightMapHeight = heightMapHeight,
        });
    }

    protected override void OnCreated()
    {
        // When nothing is stored, or the text is not a whole number, parsing fails and the seed
        // keeps the value of its field.
        if (int.TryParse(GamePlatform.Host.GetPreference(LastSeedKey, ""), CultureInfo.InvariantCulture, out var last))
        {
            seed = last;
        }
    }
}
