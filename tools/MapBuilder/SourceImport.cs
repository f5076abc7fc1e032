/*
 * Prepares the two files that Sheet reads: Run writes coastlines.txt from a TopoJSON file and
 * heights.png from a picture of the whole earth. ReadCoastlines decodes the shared arcs, Join
 * strings them together into rings, and WriteRing trims a ring to the area and appends it as
 * whole-number steps. Sheet uses the bounds and StepsPerDegree from here too, so after changing
 * one of them the files must be made again.
 */
using System.Text;
using Newtonsoft.Json.Linq;
using SkiaSharp;

namespace Veyrand.MapBuilder;

/// <summary>Cuts the public-domain coastlines and heights of the earth down to what the map needs.</summary>
public static class SourceImport
{
    public const double West = -32;
    public const double East = 162;
    public const double South = -12;
    public const double North = 80;

    /// <summary>The coastline file counts in this part of a degree.</summary>
    public const int StepsPerDegree = 200;

    public static void Run(string landPath, string heightPath, string destination)
    {
        Directory.CreateDirectory(destination);
        File.WriteAllText(Path.Combine(destination, "coastlines.txt"), ReadCoastlines(JObject.Parse(File.ReadAllText(landPath))));
        using var earth = SKBitmap.Decode(heightPath);
        int Column(double longitude) => (int)Math.Round((longitude + 180) / 360 * earth.Width);
        int Row(double latitude) => (int)Math.Round((90 - latitude) / 180 * earth.Height);
        using var part = new SKBitmap(new SKImageInfo(Column(East) - Column(West), Row(South) - Row(North), SKColorType.Gray8, SKAlphaType.Opaque));
        using (var canvas = new SKCanvas(part))
        {
            // Moving the whole picture left and up puts the wanted part on the small canvas, and
            // the rest is clipped. Nearest takes the values over without blending.
            canvas.DrawBitmap(earth, -Column(West), -Row(North), new SKSamplingOptions(SKFilterMode.Nearest));
        }

        using var data = part.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Path.Combine(destination, "heights.png"), data.ToArray());
    }

    private static string ReadCoastlines(JObject topology)
    {
        var scale = topology["transform"]["scale"].Select(value => (double)value).ToArray();
        var shift = topology["transform"]["translate"].Select(value => (double)value).ToArray();
        var arcs = topology["arcs"].Select(arc =>
        {
            var (x, y) = (0, 0);
            // Arc points are steps in whole numbers, summed before scale and shift. ToList makes
            // this run once: x and y live on, so a second pass would continue from the last sum.
            return arc.Select(step => ((x += (int)step[0]) * scale[0] + shift[0], (y += (int)step[1]) * scale[1] + shift[1])).ToList();
        }).ToList();
        var text = new StringBuilder("# Natural Earth 1:50m land (public domain), by way of the npm package world-atlas.\n"
            + $"# One ring a line: the first point and then steps, in 1/{StepsPerDegree} degree, longitude and latitude.\n");
        foreach (var shape in topology["objects"]["land"]["geometries"])
        {
            // A Polygon holds rings and a MultiPolygon holds polygons, so the single one is
            // wrapped to give both the same depth.
            var polygons = (string)shape["type"] == "Polygon" ? new JArray(shape["arcs"]) : (JArray)shape["arcs"];
            foreach (var ring in polygons.SelectMany(polygon => polygon))
            {
                WriteRing(text, Join(ring, arcs));
            }
        }

        return text.ToString();
    }

    private static List<(double Longitude, double Latitude)> Join(JToken ring, List<List<(double, double)>> arcs)
    {
        var points = new List<(double, double)>();
        foreach (var reference in ring.Select(value => (int)value))
        {
            // A negative reference means the arc is run backwards, with ~ giving its number: -1 is
            // arc 0, -3 is arc 2.
            points.AddRange(reference >= 0 ? arcs[reference] : Enumerable.Reverse(arcs[~reference]));
        }

        return points;
    }

    private static void WriteRing(StringBuilder text, List<(double Longitude, double Latitude)> ring)
    {
        // Asia ends beyond the date line; America and Greenland would be folded into the western edge.
        if (ring.Max(point => point.Longitude) > 100)
        {
            // Turns -170 into 190, so that the ring stays in one piece to the right of 180.
            ring = ring.Select(point => (point.Longitude < -60 ? point.Longitude + 360 : point.Longitude, point.Latitude)).ToList();
        }
        else if (ring.Min(point => point.Longitude) < -40)
        {
            return;
        }

        if (ring.Max(point => point.Longitude) < West || ring.Min(point => point.Longitude) > East
            || ring.Max(point => point.Latitude) < South || ring.Min(point => point.Latitude) > North)
        {
            return;
        }

        var (lastX, lastY) = (0, 0);
        var numbers = new List<int>();
        foreach (var (longitude, latitude) in ring)
        {
            // Points outside are pushed onto the edge, not cut out: 190 becomes 162, written as
            // 32400.
            var x = (int)Math.Round(Math.Clamp(longitude, West, East) * StepsPerDegree);
            var y = (int)Math.Round(Math.Clamp(latitude, South, North) * StepsPerDegree);
            // Drops repeats, which come from arcs that meet or from points that clamping and
            // rounding bring together. The first point is written even if it is 0, 0.
            if (numbers.Count == 0 || x != lastX || y != lastY)
            {
                numbers.Add(x - lastX);
                numbers.Add(y - lastY);
                (lastX, lastY) = (x, y);
            }
        }

        // Eight numbers are four points, the least for a closed ring: three corners and the first
        // one again.
        if (numbers.Count >= 8)
        {
            text.AppendJoin(' ', numbers).Append('\n');
        }
    }
}
