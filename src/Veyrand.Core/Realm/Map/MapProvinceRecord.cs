using Newtonsoft.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>A province as the map's files and exports write it.</summary>
internal sealed class MapProvinceRecord
{
    public int Id;
    public string Name;

    /// <summary>The id of the owning country; only exports need it, in the map's file a province stands in its country.</summary>
    public int? Country;

    public float[] Center;
    public int Size;

    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public Landscape? Landscape;

    public int[] Neighbours;
    public GeneratedLand Land;
}
