/*
 * Implements the world map in memory as a grid of three rows and four columns, a country to each
 * row. Reset builds the grid and CreateCountry and TransferProvince change it, raising Changed,
 * while drawing, colours and geographic data do nothing or are empty. Flights records where the
 * camera was sent, so a caller can check it afterwards.
 */
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Tests.Support;

/// <summary>Three countries of four provinces each, laid out as a grid, so that neighbours are easy to foretell.</summary>
public sealed class SmallMap : IWorldMap
{
    public const int Columns = 4;

    private static readonly string[] CountryNames = ["Northmark", "Middlemark", "Southmark"];

    private readonly List<MapCountry> countries = [];
    private readonly List<MapProvince> provinces = [];

    public SmallMap() => Reset();

    public event Action Changed;

    public IReadOnlyList<MapCountry> Countries => countries;

    public IReadOnlyList<MapProvince> Provinces => provinces;

    public List<string> Flights { get; } = [];

    /// <summary>
    /// Cuts the four letters of "mark" off the country's name and adds the column's letter: row 0,
    /// column 2 is "North C".
    /// </summary>
    public static string ProvinceName(int row, int column) => $"{CountryNames[row][..^4]} {"ABCD"[column]}";

    public MapCountry GetCountry(string name) => countries.Find(country => country.Name == name);

    public MapCountry GetCountryById(int uniqueId) => countries.Find(country => country.UniqueId == uniqueId);

    public int GetCountryIndex(string name) => countries.FindIndex(country => country.Name == name);

    public MapProvince GetProvince(string name) => provinces.Find(province => province.Name == name);

    public MapProvince GetProvinceById(int uniqueId) => provinces.Find(province => province.UniqueId == uniqueId);

    /// <summary>
    /// Returns the index of the new country, or -1 for an empty name or one already taken. Ids
    /// start from 100 plus the count, so the first country added to the three is 103, clear of 10
    /// to 12.
    /// </summary>
    public int CreateCountry(string name, string continent)
    {
        if (string.IsNullOrEmpty(name) || GetCountry(name) != null)
        {
            return -1;
        }

        countries.Add(new MapCountry { Name = name, UniqueId = 100 + countries.Count, Continent = continent });
        Changed?.Invoke();
        return countries.Count - 1;
    }

    public bool TransferProvince(int countryIndex, int provinceIndex, bool redraw = true)
    {
        if (countryIndex < 0 || countryIndex >= countries.Count || provinceIndex < 0 || provinceIndex >= provinces.Count)
        {
            return false;
        }

        // The province leaves its old country before its Country is overwritten, since that is the
        // only link back to the list it must be removed from. Index and Neighbours stay as they
        // were.
        var province = provinces[provinceIndex];
        province.Country.Provinces.Remove(province);
        province.Country = countries[countryIndex];
        province.Country.Provinces.Add(province);
        Changed?.Invoke();
        return true;
    }

    public void SetCustomLabel(string countryName, string label)
    {
        if (GetCountry(countryName) is { } country)
        {
            country.CustomLabel = label;
        }
    }

    public void Redraw()
    {
    }

    public MapGeneratorSettings GeneratedFrom => null;

    public void Generate(MapGeneratorSettings settings) => throw new NotSupportedException("The small map is always the same");

    /// <summary>
    /// Makes new country and province objects, so references held from before no longer belong to
    /// the map. Changed is not raised and Flights is kept.
    /// </summary>
    public void Reset()
    {
        countries.Clear();
        provinces.Clear();
        for (var row = 0; row < CountryNames.Length; row++)
        {
            var country = new MapCountry { Name = CountryNames[row], UniqueId = 10 + row, Continent = "Europe" };
            countries.Add(country);
            for (var column = 0; column < Columns; column++)
            {
                var province = new MapProvince
                {
                    Name = ProvinceName(row, column),
                    UniqueId = 1000 + provinces.Count,
                    Index = provinces.Count,
                    CenterX = (column - 1.5f) / 10,
                    CenterY = (1 - row) / 10f,
                    Attributes = { ["size"] = 2 },
                    Country = country,
                };
                country.Provinces.Add(province);
                provinces.Add(province);
            }
        }

        // A second pass, because neighbours can only be found once all twelve provinces exist.
        foreach (var province in provinces)
        {
            province.Neighbours = provinces.FindAll(other => AreNeighbours(province.Index, other.Index));
        }
    }

    public bool FlyToCountry(string name, float seconds, float zoomLevel)
    {
        // Noted even when no such country exists; only the result tells the difference.
        Flights.Add(name);
        return GetCountry(name) != null;
    }

    public bool FlyToProvince(int provinceIndex, float seconds, float zoomLevel)
    {
        Flights.Add(provinces[provinceIndex].Name);
        return true;
    }

    public void SetProvinceColor(int provinceIndex, Rgba color)
    {
    }

    public string GetCountryGeoData() => "";

    public string GetProvinceGeoData() => "";

    public void SetCountryGeoData(string data)
    {
    }

    public void SetProvinceGeoData(string data)
    {
    }

    /// <summary>
    /// Counts the steps between two cells by column and row. Indexes 1 and 5 are one row apart and
    /// touch; 3 and 4 are consecutive but lie three columns and one row apart, so they do not.
    /// Diagonals give 2 and a province with itself 0.
    /// </summary>
    private static bool AreNeighbours(int first, int second) =>
        Math.Abs((first % Columns) - (second % Columns)) + Math.Abs((first / Columns) - (second / Columns)) == 1;
}
