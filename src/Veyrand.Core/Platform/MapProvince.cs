using Veyrand.Core.Realm;

namespace Veyrand.Core.Platform;

/// <summary>A province of the map.</summary>
public sealed class MapProvince
{
    public string Name;
    public int UniqueId;
    public int Index;

    /// <summary>The middle of the province on the map's plane, which runs from -0.5 to 0.5 both ways.</summary>
    public float CenterX;
    public float CenterY;

    /// <summary>Named values of the map data; "size" is one less than the number of counties.</summary>
    public Dictionary<string, float> Attributes = [];

    /// <summary>Null unless the map is a generated one.</summary>
    public GeneratedLand Land;

    /// <summary>Null where the map does not say.</summary>
    public Landscape? Landscape;

    public MapCountry Country;
    public List<MapProvince> Neighbours = [];
}
