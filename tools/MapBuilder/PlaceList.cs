/*
 * Reads countries with their provinces and links them both ways. Load also gathers all provinces
 * into one flat list in file order and checks that their ids count up from 1. The province with id
 * n is therefore at Provinces[n - 1] after loading.
 */
using Newtonsoft.Json;

namespace Veyrand.MapBuilder;

/// <summary>The countries and provinces as written in places.json.</summary>
public sealed class PlaceList
{
    public List<Country> Countries = [];
    public List<string[]> Straits = [];

    /// <summary>
    /// Filled by Load from the countries, not read from the file.
    /// </summary>
    [JsonIgnore]
    public List<Province> Provinces = [];

    public static PlaceList Load(string path)
    {
        var list = JsonConvert.DeserializeObject<PlaceList>(File.ReadAllText(path));
        foreach (var country in list.Countries)
        {
            foreach (var province in country.Provinces)
            {
                province.Country = country;
                list.Provinces.Add(province);
            }
        }

        for (var i = 0; i < list.Provinces.Count; i++)
        {
            // The count runs on across countries: if the first has 3 provinces, the second must
            // begin with id 4.
            if (list.Provinces[i].Id != i + 1)
            {
                throw new InvalidDataException($"{list.Provinces[i].Name} must have the id {i + 1}");
            }
        }

        return list;
    }

    /// <summary>
    /// Returns the first province with exactly this name, case included, and throws if there is
    /// none.
    /// </summary>
    public Province Find(string name) => Provinces.Find(province => province.Name == name)
        ?? throw new InvalidDataException("unknown province " + name);

    /// <summary>A country of the list.</summary>
    public sealed class Country
    {
        public string Name;
        public string Continent;
        public bool OnlyInSomeScenarios;
        public List<Province> Provinces = [];
    }

    /// <summary>A province of the list; "at" is the longitude and latitude it grows from.</summary>
    public sealed class Province
    {
        public int Id;
        public string Name;
        public double[] At;
        public int Counties;
        public string Continent;

        /// <summary>
        /// Set by Load, so it is null in a province made any other way.
        /// </summary>
        [JsonIgnore]
        public Country Country;
    }
}
