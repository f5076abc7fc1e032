/*
 * Writes the live countries and provinces as JSON and reads them back in. Provinces name their
 * country by id only, so on reading, SetCountryGeoData should come before SetProvinceGeoData,
 * which looks the owners up among the countries then present. The province text also carries the
 * generator's settings; when they are there, the imported state becomes the one Reset returns to.
 */
using Newtonsoft.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <content>The map as two JSON texts. Those of a generated map hold all of it, outlines included.</content>
public sealed partial class WorldMap
{
    private static readonly JsonSerializerSettings ExportSettings = new() { NullValueHandling = NullValueHandling.Ignore };

    public string GetCountryGeoData() => JsonConvert.SerializeObject(countries.Select(Describe), ExportSettings);

    public string GetProvinceGeoData() => JsonConvert.SerializeObject(new ProvinceExport(GeneratedFrom, provinces.ConvertAll(Describe)), ExportSettings);

    public void SetCountryGeoData(string data)
    {
        var records = JsonConvert.DeserializeObject<List<MapCountryRecord>>(data) ?? throw new InvalidDataException("no countries");
        // The text is parsed before anything is cleared, so one that cannot be parsed leaves the
        // map as it was.
        countries.Clear();
        foreach (var record in records)
        {
            countries.Add(ReadCountry(record));
        }

        // A province stays with its country until the provinces are read too.
        foreach (var province in provinces)
        {
            // The province still points to its old country object, whose id finds the new one. If
            // no new country has that id, the province is left without an owner.
            Attach(province, province.Country?.UniqueId);
        }

        Changed?.Invoke();
    }

    public void SetProvinceGeoData(string data)
    {
        var (generatedFrom, records) = JsonConvert.DeserializeObject<ProvinceExport>(data) ?? throw new InvalidDataException("no provinces");
        if (records == null || (generatedFrom != null && !IsWhole(records)))
        {
            throw new InvalidDataException("The provinces of the map are damaged");
        }

        // FillProvinces adds each new province to its country's list, so the old ones must be gone
        // first.
        countries.ForEach(country => country.Provinces.Clear());
        FillProvinces(records);
        if (generatedFrom != null)
        {
            GeneratedFrom = generatedFrom;
            // Describe leaves a country's Provinces null, so the next line fills them from the
            // records; Fill could not run on the origin without them.
            origin = countries.ConvertAll(Describe);
            origin.ForEach(country => country.Provinces = records.FindAll(province => province.Country == country.Id));
        }

        Changed?.Invoke();
    }

    /// <summary>The shapes count on ids from 1 without a gap, and on an outline for each.</summary>
    private static bool IsWhole(List<MapProvinceRecord> records) =>
        records.Count is > 0 and <= MapGenerator.MostProvincesOnAMap
        && records.Select(record => record.Id).Order().SequenceEqual(Enumerable.Range(1, records.Count))
        && records.TrueForAll(record => record.Land is { Pieces.Length: > 0, Cities: not null });

    private static MapCountryRecord Describe(MapCountry country) =>
        new() { Id = country.UniqueId, Name = country.Name, Continent = country.Continent, Label = country.CustomLabel };

    private static MapProvinceRecord Describe(MapProvince province) => new()
    {
        Id = province.UniqueId,
        Name = province.Name,
        Country = province.Country?.UniqueId,
        Center = [province.CenterX, province.CenterY],
        Size = (int)province.Attributes["size"],
        Neighbours = province.Neighbours.Select(neighbour => neighbour.UniqueId).ToArray(),
        Land = province.Land,
    };

    private sealed record ProvinceExport(MapGeneratorSettings GeneratedFrom, List<MapProvinceRecord> Provinces);
}
