namespace Veyrand.Core.Realm;

/// <summary>All that decides a generated map: the same settings give the same map.</summary>
public sealed record MapGeneratorSettings
{
    public enum MapQuality
    {
        /// <summary>Uneven cells and plain coasts.</summary>
        Draft = 0,
        Final = 1,
    }

    public required int Seed { get; init; }

    public MapQuality Quality { get; init; } = MapQuality.Final;

    /// <summary>The plane is cut into so many cells; each is sea or belongs to one province.</summary>
    public required int Cells { get; init; }

    public required int Countries { get; init; }

    /// <summary>Without them each country is a single province.</summary>
    public bool HasProvinces { get; init; } = true;

    public required int FewestProvinces { get; init; }

    public required int MostProvinces { get; init; }

    /// <summary>With them every province has at least one, even where a country then has more than the most.</summary>
    public bool HasCities { get; init; } = true;

    public required int FewestCities { get; init; }

    public required int MostCities { get; init; }

    /// <summary>The share of the cells that lie under water, from 0 to 1.</summary>
    public required float SeaLevel { get; init; }

    /// <summary>From 0, lands strewn over the whole plane, to 1, one great island in its middle.</summary>
    public required float IslandFactor { get; init; }

    /// <summary>Lines in the water follow the coast.</summary>
    public bool HasShoreline { get; init; }

    public float ShorelineWidth { get; init; }

    /// <summary>The pixels of the washes that lie under the ink.</summary>
    public int BackgroundWidth { get; init; } = 2048;

    public int BackgroundHeight { get; init; } = 1024;

    /// <summary>The points at which the land's height is known.</summary>
    public int HeightMapWidth { get; init; } = 1024;

    public int HeightMapHeight { get; init; } = 512;
}
