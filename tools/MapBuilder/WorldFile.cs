/*
 * Builds the JSON by hand in one buffer and saves it in a single write at the end. Write walks the
 * countries in list order and has Describe turn each province into one line, looking up its middle
 * and neighbours by province id. Each province needs an entry in landscapes, or the lookup throws
 * before anything is written.
 */
using System.Globalization;
using System.Text;
using Veyrand.Core.Platform;

namespace Veyrand.MapBuilder;

/// <summary>Writes world.json: countries and provinces with ids, middles and neighbours, readable and without shapes.</summary>
public static class WorldFile
{
    public static void Write(PlaceList places, Atlas atlas, Dictionary<int, Landscape> landscapes, string path)
    {
        var text = new StringBuilder("{\n  \"Countries\": [\n");
        for (var i = 0; i < places.Countries.Count; i++)
        {
            var country = places.Countries[i];
            // A country's id is its place in the list plus one, so reordering the list renumbers
            // the countries.
            text.Append(
                CultureInfo.InvariantCulture,
                $"    {{ \"Id\": {i + 1}, \"Name\": \"{country.Name}\", \"Continent\": \"{country.Continent}\", \"Provinces\": [\n");
            text.AppendJoin(",\n", country.Provinces.Select(province => Describe(province, atlas, landscapes[province.Id])));
            text.Append(i < places.Countries.Count - 1 ? "\n    ] },\n" : "\n    ] }\n");
        }

        File.WriteAllText(path, text.Append("  ]\n}\n").ToString());
    }

    private static string Describe(PlaceList.Province province, Atlas atlas, Landscape landscape)
    {
        var middle = atlas.Middles[province.Id];
        var (x, y) = Projection.ToPlane(middle.X, middle.Y);
        // The invariant culture keeps the decimal point; a decimal comma would split a coordinate
        // in two. A province of one county gets size 0.
        return string.Create(CultureInfo.InvariantCulture,
            $"      {{ \"Id\": {province.Id}, \"Name\": \"{province.Name}\", \"Center\": [{x:0.00000}, {y:0.00000}], \"Size\": " +
            $"{province.Counties - 1}, \"Landscape\": \"{landscape}\", \"Neighbours\": [{string.Join(", ", atlas.Neighbours[province.Id])}] }}");
    }
}
