/*
 * Lays a smooth curve through the stations of a river and shifts each point of it by noise. Draw
 * wraps the result of Points in an open path, so both give the same course. The line keeps the
 * order of the stations.
 */
using SkiaSharp;
using Veyrand.Core.Realm;

namespace Veyrand.MapBuilder;

/// <summary>Turns the few points of a river into a winding line on the sheet.</summary>
public static class Meander
{
    public static SKPath Draw(Nature.Feature river)
    {
        var points = Points(river);
        using var builder = new SKPathBuilder();
        builder.AddPoly(points.ToArray(), false);
        return builder.Detach();
    }

    public static List<SKPoint> Points(Nature.Feature river)
    {
        var stations = river.Line.Select(point => Projection.ToSheet(point[0], point[1])).ToArray();
        var points = new List<SKPoint>();
        for (var i = 0; i < stations.Length - 1; i++)
        {
            // The curve between b and c also needs the station on either side; at the ends of the
            // river the end station stands in for the absent one.
            var (a, b, c, d) = (stations[Math.Max(0, i - 1)], stations[i], stations[i + 1], stations[Math.Min(stations.Length - 1, i + 2)]);
            // Points lie about 1.6 pixels apart: stations 16 pixels from each other give 10 steps.
            var steps = Math.Max(2, (int)(Math.Sqrt(Math.Pow(c.X - b.X, 2) + Math.Pow(c.Y - b.Y, 2)) / 1.6));
            for (var step = 0; step < steps; step++)
            {
                var t = step / (double)steps;
                points.Add(Wind(Curve(a.X, b.X, c.X, d.X, t), Curve(a.Y, b.Y, c.Y, d.Y, t)));
            }
        }

        // Each stretch stops short of its end, which the next one adds as its start; the last
        // station has no next one.
        points.Add(Wind(stations[^1].X, stations[^1].Y));
        return points;
    }

    private static SKPoint Wind(double x, double y)
    {
        var (u, v) = ((float)x, (float)y);
        return new SKPoint(
            u + (9f * MapNoise.Fractal(u / 40f, v / 40f, 2, 11)) + (3.6f * MapNoise.Fractal(u / 9f, v / 9f, 2, 13)),
            v + (9f * MapNoise.Fractal(u / 40f, v / 40f, 2, 12)) + (3.6f * MapNoise.Fractal(u / 9f, v / 9f, 2, 14)));
    }

    /// <summary>
    /// Gives b at t = 0 and c at t = 1, so the curve passes through the stations before Wind shifts
    /// it.
    /// </summary>
    private static double Curve(double a, double b, double c, double d, double t) =>
        b + (0.5 * t * (c - a + (t * ((2 * a) - (5 * b) + (4 * c) - d + (t * ((3 * (b - c)) + d - a))))));
}
