using Veyrand.Core.Realm;

namespace Veyrand.Core.Platform;

/// <summary>
/// The map of the world: countries that own provinces. Ids are the map's own and are stored with a game;
/// indexes are places in the lists. The data work without any drawing; the window shows them and reports clicks.
/// </summary>
public interface IWorldMap
{
    IReadOnlyList<MapCountry> Countries { get; }

    IReadOnlyList<MapProvince> Provinces { get; }

    /// <summary>What a generated map was made from; null while this is the map of the content.</summary>
    MapGeneratorSettings GeneratedFrom { get; }

    /// <summary>Raised after a province changed hands, a country was added or a label changed.</summary>
    event Action Changed;

    /// <summary>The country of this original name, or null.</summary>
    MapCountry GetCountry(string name);

    MapCountry GetCountryById(int uniqueId);

    /// <summary>The place of the country in the list, or -1.</summary>
    int GetCountryIndex(string name);

    MapProvince GetProvince(string name);

    MapProvince GetProvinceById(int uniqueId);

    /// <summary>Adds a country without provinces; answers its index, or -1 when the name is empty or taken.</summary>
    int CreateCountry(string name, string continent);

    /// <summary>Gives a province to another country; false when either index is unknown.</summary>
    bool TransferProvince(int countryIndex, int provinceIndex, bool redraw = true);

    void SetCustomLabel(string countryName, string label);

    void Redraw();

    /// <summary>Puts provinces and countries back as the content has them, or as they were generated or imported.</summary>
    void Reset();

    /// <summary>Puts an invented map in the place of this one.</summary>
    void Generate(MapGeneratorSettings settings);

    bool FlyToCountry(string name, float seconds, float zoomLevel);

    bool FlyToProvince(int provinceIndex, float seconds, float zoomLevel);

    /// <summary>Fills a province with a colour; a transparent one shows the bare earth.</summary>
    void SetProvinceColor(int provinceIndex, Rgba color);

    string GetCountryGeoData();

    string GetProvinceGeoData();

    void SetCountryGeoData(string data);

    void SetProvinceGeoData(string data);
}
