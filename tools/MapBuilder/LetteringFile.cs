using System.Globalization;
using System.Text;

namespace Veyrand.MapBuilder;

/// <summary>Writes lettering.json: the names of seas and unclaimed lands with the three points of their line on the sheet.</summary>
public static class LetteringFile
{
    public static void Write(Nature nature, string path)
    {
        var text = new StringBuilder("[\n");
        text.AppendJoin(",\n", nature.Lettering.Select(name =>
        {
            var line = name.Line.Select(point => Projection.ToSheet(point[0], point[1])).SelectMany(point => new[] { point.X, point.Y })
                .Select(value => value.ToString("0", CultureInfo.InvariantCulture));
            return $"  {{ \"Text\": \"{name.Name}\", \"Points\": [{string.Join(", ", line)}], \"Size\": {name.Size}, \"IsSea\": " +
                $"{(name.IsSea ? "true" : "false")} }}";
        }));
        File.WriteAllText(path, text.Append("\n]\n").ToString());
    }
}
