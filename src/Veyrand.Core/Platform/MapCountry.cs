namespace Veyrand.Core.Platform;

/// <summary>A country of the map.</summary>
public sealed class MapCountry
{
    public string Name;
    public int UniqueId;
    public string Continent;

    /// <summary>The name lettered on the map when it is not the original one; null for none.</summary>
    public string CustomLabel;

    public List<MapProvince> Provinces = [];

    /// <summary>The countries that touch this one now, by land or across a strait.</summary>
    public IReadOnlyList<MapCountry> Neighbours => Provinces
        .SelectMany(province => province.Neighbours)
        .Select(province => province.Country)
        .Where(country => country != null && country != this)
        .Distinct()
        .ToList();
}
