/*
 * Holds the countries and provinces in play, and the records in origin from which they can be
 * built afresh. The constructor, Reset and Generate all go through Fill, which turns records into
 * live objects and links them both ways. Provinces, their colours and the lookups by id and name
 * are rebuilt together in FillProvinces. Methods that change the map raise their event after the
 * change, so a listener reads the new state.
 */
using Newtonsoft.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>
/// The map's countries and provinces as the game knows them. It needs no window: whoever draws the map listens to
/// its events.
/// </summary>
public sealed partial class WorldMap : IWorldMap
{
    /// <summary>
    /// The position in this list is the country index that CreateCountry returns and
    /// TransferProvince expects.
    /// </summary>
    private readonly List<MapCountry> countries = [];
    private readonly List<MapProvince> provinces = [];
    private readonly Dictionary<int, MapProvince> provincesById = [];
    private readonly Dictionary<string, MapProvince> provincesByName = new(StringComparer.Ordinal);
    /// <summary>
    /// Runs parallel to provinces: the colour at an index belongs to the province at that index.
    /// </summary>
    private Rgba[] colors = [];

    /// <summary>The countries with their provinces to which a reset goes back.</summary>
    private List<MapCountryRecord> origin;

    /// <summary>Reads the text of the map's file "map/world".</summary>
    public WorldMap(string content)
    {
        // The anonymous object only tells the deserializer which shape to read; its empty list is
        // not the result.
        origin = JsonConvert.DeserializeAnonymousType(content, new { Countries = new List<MapCountryRecord>() }).Countries;
        Fill();
    }

    public event Action Changed;

    /// <summary>Raised with the index of a province that got another colour.</summary>
    public event Action<int> ProvinceColored;

    /// <summary>Raised when the game wants to show a place.</summary>
    public event Action<MapFlight> FlightRequested;

    public IReadOnlyList<MapCountry> Countries => countries;

    public IReadOnlyList<MapProvince> Provinces => provinces;

    /// <summary>
    /// Null while the content's own map is in use; MapShapes.Of goes by this to choose between the
    /// shapes file and the provinces' outlines.
    /// </summary>
    public MapGeneratorSettings GeneratedFrom { get; private set; }

    public static WorldMap Load(IAssetStore assets) =>
        new(assets.LoadText("map/world") ?? throw new FileNotFoundException("The content has no map/world."));

    public MapCountry GetCountry(string name) => countries.Find(country => country.Name == name);

    // Ids of countries are written from outside (a loaded game gives its own countries their old ids back), so no index.
    public MapCountry GetCountryById(int uniqueId) => countries.Find(country => country.UniqueId == uniqueId);

    public int GetCountryIndex(string name) => countries.FindIndex(country => country.Name == name);

    /// <summary>
    /// A dictionary throws on a null key, so null is answered before the lookup.
    /// </summary>
    public MapProvince GetProvince(string name) => name == null ? null : provincesByName.GetValueOrDefault(name);

    public MapProvince GetProvinceById(int uniqueId) => provincesById.GetValueOrDefault(uniqueId);

    public Rgba GetProvinceColor(int provinceIndex) => colors[provinceIndex];

    /// <summary>
    /// Returns the new country's index, or -1 if the name is blank or taken. The id is one above
    /// the highest in use, so ids 1, 2 and 7 lead to 8 and gaps stay open.
    /// </summary>
    public int CreateCountry(string name, string continent)
    {
        if (string.IsNullOrWhiteSpace(name) || GetCountry(name) != null)
        {
            return -1;
        }

        countries.Add(new MapCountry { Name = name, Continent = continent, UniqueId = countries.Max(country => country.UniqueId) + 1 });
        Changed?.Invoke();
        return countries.Count - 1;
    }

    /// <summary>
    /// False means only that an index is out of range; a province that is already there counts as
    /// success but raises nothing. With redraw off, many provinces can be moved before a single
    /// call to Redraw.
    /// </summary>
    public bool TransferProvince(int countryIndex, int provinceIndex, bool redraw = true)
    {
        if (countryIndex < 0 || countryIndex >= countries.Count || provinceIndex < 0 || provinceIndex >= provinces.Count)
        {
            return false;
        }

        var province = provinces[provinceIndex];
        if (province.Country != countries[countryIndex])
        {
            // The link is held at both ends, so the old list, the province and the new list have
            // to change together.
            province.Country?.Provinces.Remove(province);
            province.Country = countries[countryIndex];
            province.Country.Provinces.Add(province);
            if (redraw)
            {
                Changed?.Invoke();
            }
        }

        return true;
    }

    public void SetCustomLabel(string countryName, string label)
    {
        var country = GetCountry(countryName);
        if (country != null && country.CustomLabel != label)
        {
            country.CustomLabel = label;
            Changed?.Invoke();
        }
    }

    public void Redraw() => Changed?.Invoke();

    /// <summary>
    /// Countries and provinces become new objects, so references kept from before no longer belong
    /// to the map. Colours and countries added since are gone as well.
    /// </summary>
    public void Reset()
    {
        Fill();
        Changed?.Invoke();
    }

    public void Generate(MapGeneratorSettings settings)
    {
        // If the generator throws, nothing has been replaced yet. GeneratedFrom is set before
        // Reset so that listeners to Changed already see it.
        origin = new MapGenerator(settings).Run();
        GeneratedFrom = settings;
        Reset();
    }

    public bool FlyToCountry(string name, float seconds, float zoomLevel)
    {
        // The province with the smallest sum of distances wins. With centres at X 0, 0.1 and 0.4
        // on one height, the sums are 1.0, 0.8 and 1.4, so the camera flies to 0.1.
        var country = GetCountry(name);
        if (country == null || country.Provinces.Count == 0)
        {
            return false;
        }

        // The province in the middle of the others: a mean could lie in the sea.
        var middle = country.Provinces.MinBy(province => country.Provinces.Sum(other => Distance(province, other)));
        FlightRequested?.Invoke(new MapFlight(middle.CenterX, middle.CenterY, seconds, zoomLevel));
        return true;
    }

    public bool FlyToProvince(int provinceIndex, float seconds, float zoomLevel)
    {
        if (provinceIndex < 0 || provinceIndex >= provinces.Count)
        {
            return false;
        }

        var province = provinces[provinceIndex];
        FlightRequested?.Invoke(new MapFlight(province.CenterX, province.CenterY, seconds, zoomLevel));
        return true;
    }

    public void SetProvinceColor(int provinceIndex, Rgba color)
    {
        // Setting the same colour again raises nothing, which spares listeners needless
        // repainting.
        if (provinceIndex >= 0 && provinceIndex < provinces.Count && !colors[provinceIndex].Equals(color))
        {
            colors[provinceIndex] = color;
            ProvinceColored?.Invoke(provinceIndex);
        }
    }

    /// <summary>
    /// X is stretched to the drawn proportions: a step of 0.1 to the east counts as 0.2, one to the
    /// north as 0.1.
    /// </summary>
    private static float Distance(MapProvince first, MapProvince second) =>
        MathF.Sqrt(MathF.Pow((first.CenterX - second.CenterX) * MapPlane.Aspect, 2) + MathF.Pow(first.CenterY - second.CenterY, 2));

    private static MapCountry ReadCountry(MapCountryRecord record) =>
        new() { Name = record.Name, UniqueId = record.Id, Continent = record.Continent, CustomLabel = record.Label };

    private void Fill()
    {
        countries.Clear();
        countries.AddRange(origin.Select(ReadCountry));
        // Attach goes by the record's Country, so the id is copied down from the enclosing country
        // before the provinces are filled.
        origin.ForEach(country => country.Provinces.ForEach(province => province.Country = country.Id));
        // Sorting by id makes a province's index independent of who owns it; with ids from 1
        // without a gap, the index is the id less one.
        FillProvinces([.. origin.SelectMany(country => country.Provinces).OrderBy(province => province.Id)]);
    }

    /// <summary>
    /// The countries must already be in place, as each province is attached on the way. A repeated
    /// id or name throws.
    /// </summary>
    private void FillProvinces(List<MapProvinceRecord> records)
    {
        provinces.Clear();
        provincesById.Clear();
        provincesByName.Clear();
        colors = new Rgba[records.Count];
        foreach (var record in records)
        {
            var province = new MapProvince
            {
                Name = record.Name,
                UniqueId = record.Id,
                Index = provinces.Count,
                CenterX = record.Center[0],
                CenterY = record.Center[1],
                Land = record.Land,
                Landscape = record.Landscape,
            };
            province.Attributes["size"] = record.Size;
            provinces.Add(province);
            provincesById.Add(province.UniqueId, province);
            provincesByName.Add(province.Name, province);
            Attach(province, record.Country);
        }

        // Neighbours need a second pass, since a province may name one that comes later in the
        // list. An id that no province has throws.
        for (var i = 0; i < records.Count; i++)
        {
            provinces[i].Neighbours.AddRange(records[i].Neighbours.Select(id => provincesById[id]));
        }
    }

    /// <summary>
    /// Does not take the province out of an earlier country's list; callers start with new
    /// countries or emptied lists.
    /// </summary>
    private void Attach(MapProvince province, int? countryId)
    {
        province.Country = countryId == null ? null : GetCountryById(countryId.Value);
        province.Country?.Provinces.Add(province);
    }
}
