namespace Veyrand.Core.Realm;

/// <summary>A country as the map's files and exports write it.</summary>
internal sealed class MapCountryRecord
{
    public int Id;
    public string Name;
    public string Continent;
    public string Label;
    public List<MapProvinceRecord> Provinces;
}
