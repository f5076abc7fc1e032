/*
 * Decorates the sea of the map from a field of signed values per pixel, positive on land and
 * negative on water. Draw makes one paint and lends it to the other drawing methods, so each sets
 * the style, colour and width it needs. Wind lines come first, waves next and roses last, so that
 * later marks cover earlier ones. WaterAt decides for lines and waves where there is enough water.
 */
using SkiaSharp;
using Veyrand.Core.Realm;

namespace Veyrand.MapBuilder;

/// <summary>What a mapmaker puts into empty water: wind lines with their roses, and small waves.</summary>
public sealed class SeaDecorator(float[] shore)
{
    private static readonly SKColor Ink = new(62, 84, 92);
    private static readonly SKColor Gold = new(196, 164, 104);
    private static readonly SKColor Red = new(158, 82, 66);
    private static readonly SKColor Paper = new(238, 230, 206);

    /// <summary>Longitude, latitude and the radius of the rose; 0 for a knot of wind lines alone.</summary>
    private static readonly (double Longitude, double Latitude, float Radius)[] Winds =
        [(-9.6, 46.4, 74f), (21.5, 35.3, 0f), (35.2, 43.9, 0f), (2.5, 57.0, 0f), (64.5, 12.5, 150f), (128.5, 28.0, 110f)];

    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        foreach (var (longitude, latitude, radius) in Winds)
        {
            var (x, y) = Projection.ToSheet(longitude, latitude);
            DrawWinds(canvas, paint, (float)x, (float)y, radius);
        }

        DrawWaves(canvas, paint);
        // A radius of 0 would shrink the rose to nothing. The second pass waits until the lines of
        // the other winds are drawn, as they could run across a finished rose.
        foreach (var (longitude, latitude, radius) in Winds.Where(wind => wind.Radius > 0f))
        {
            var (x, y) = Projection.ToSheet(longitude, latitude);
            DrawRose(canvas, paint, (float)x, (float)y, radius);
        }
    }

    /// <summary>
    /// Turns the sign round so that open water is positive. Outside the sheet it answers 0, which
    /// fails the limits of both callers, so the edge ends a line as a coast does and the array is
    /// not read out of range.
    /// </summary>
    private float WaterAt(float x, float y) =>
        x < 0 || y < 0 || x >= Sheet.Width || y >= Sheet.Height ? 0f : -shore[((int)y * Sheet.Width) + (int)x];

    /// <summary>Thirty-two lines that end where land begins.</summary>
    private void DrawWinds(SKCanvas canvas, SKPaint paint, float x, float y, float radius)
    {
        paint.Style = SKPaintStyle.Stroke;
        for (var wind = 0; wind < 32; wind++)
        {
            var angle = wind * MathF.PI / 16f;
            var (stepX, stepY) = (MathF.Cos(angle), MathF.Sin(angle));
            paint.Color = (wind % 4 == 0 ? Red : Ink).WithAlpha((byte)(wind % 2 == 0 ? 46 : 28));
            paint.StrokeWidth = wind % 4 == 0 ? 1.1f : 0.8f;
            // Where the current stretch of water began, or -1 over land. Lengths start at 0 or
            // more, so the sign tells the two apart.
            var begin = -1f;
            // Starts at the rim of the rose. A line stopped by an island starts again behind it,
            // so one wind may give several strokes.
            for (var length = radius; length < 1500f; length += 3f)
            {
                var isWater = WaterAt(x + (stepX * length), y + (stepY * length)) > 24f;
                begin = isWater && begin < 0f ? length : begin;
                if (!isWater && begin >= 0f)
                {
                    canvas.DrawLine(x + (stepX * begin), y + (stepY * begin), x + (stepX * length), y + (stepY * length), paint);
                    begin = -1f;
                }
            }

            if (begin >= 0f)
            {
                canvas.DrawLine(x + (stepX * begin), y + (stepY * begin), x + (stepX * 1500f), y + (stepY * 1500f), paint);
            }
        }
    }

    private void DrawWaves(SKCanvas canvas, SKPaint paint)
    {
        const int Spacing = 54;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 0.9f;
        for (var row = 0; row < Sheet.Height / Spacing; row++)
        {
            for (var column = 0; column < Sheet.Width / Spacing; column++)
            {
                // Moves the group within its cell: column 2 with a chance of 0.5 gives x = 2.5 *
                // 54 = 135.
                var x = (column + MapNoise.Chance(column, row, 71)) * Spacing;
                var y = (row + MapNoise.Chance(column, row, 72)) * Spacing;
                if (WaterAt(x, y) < 34f || MapNoise.Chance(column, row, 73) < 0.35f)
                {
                    continue;
                }

                paint.Color = Ink.WithAlpha((byte)(44 + (40 * MapNoise.Chance(column, row, 74))));
                var count = 1 + (int)(3 * MapNoise.Chance(column, row, 75));
                for (var wave = 0; wave < count; wave++)
                {
                    using var builder = new SKPathBuilder();
                    var left = x + (wave * 8.5f) - (wave % 2 * 4f);
                    var top = y + (wave % 2 * 3.4f);
                    builder.MoveTo(left, top);
                    builder.QuadTo(left + 2.2f, top - 2.8f, left + 4.4f, top);
                    builder.QuadTo(left + 6.4f, top + 1.4f, left + 7.6f, top - 0.6f);
                    using var path = builder.Detach();
                    canvas.DrawPath(path, paint);
                }
            }
        }
    }

    private static void DrawRose(SKCanvas canvas, SKPaint paint, float x, float y, float radius)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // From here 1 is the radius, stroke widths included: 0.022 is about 1.6 pixels at radius
        // 74.
        canvas.Scale(radius);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink.WithAlpha(150);
        foreach (var (ring, width) in new[] { (0.72f, 0.022f), (0.66f, 0.010f), (0.30f, 0.014f) })
        {
            paint.StrokeWidth = width;
            canvas.DrawCircle(0f, 0f, ring, paint);
        }

        // Eight short points, four diagonals and four main ones; the longer come later and cover
        // the feet of the shorter.
        foreach (var (first, step, length, waist, dark) in new[]
        {
            (22.5f, 45f, 0.62f, 0.10f, Gold), (45f, 90f, 0.80f, 0.13f, Red), (0f, 90f, 1.0f, 0.16f, Ink),
        })
        {
            for (var angle = first; angle < 360f; angle += step)
            {
                canvas.Save();
                canvas.RotateDegrees(angle);
                DrawPoint(canvas, paint, length, -waist, Paper, Ink);
                DrawPoint(canvas, paint, length, waist, dark, Ink);
                canvas.Restore();
            }
        }

        // The north is marked with a lily.
        paint.Style = SKPaintStyle.Fill;
        // DrawPoint leaves the paint on stroke, hence the return to fill. The lily starts at
        // -1.02, just beyond the tip of the north point at -1.
        paint.Color = Red;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0f, -1.32f);
        builder.CubicTo(0.10f, -1.20f, 0.08f, -1.10f, 0f, -1.02f);
        builder.CubicTo(-0.08f, -1.10f, -0.10f, -1.20f, 0f, -1.32f);
        builder.MoveTo(0.03f, -1.06f);
        builder.CubicTo(0.10f, -1.22f, 0.22f, -1.22f, 0.17f, -1.09f);
        builder.CubicTo(0.15f, -1.14f, 0.09f, -1.12f, 0.03f, -1.06f);
        builder.MoveTo(-0.03f, -1.06f);
        builder.CubicTo(-0.10f, -1.22f, -0.22f, -1.22f, -0.17f, -1.09f);
        builder.CubicTo(-0.15f, -1.14f, -0.09f, -1.12f, -0.03f, -1.06f);
        using var lily = builder.Detach();
        canvas.DrawPath(lily, paint);
        canvas.Restore();
    }

    /// <summary>
    /// Draws half a compass point: a triangle from the centre to the tip and out to the waist. The
    /// sign of waist picks the side, so two calls with opposite signs make a whole point. The paint
    /// is left on stroke.
    /// </summary>
    private static void DrawPoint(SKCanvas canvas, SKPaint paint, float length, float waist, SKColor fill, SKColor line)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0f, 0f);
        builder.LineTo(0f, -length);
        builder.LineTo(waist, -Math.Abs(waist));
        builder.Close();
        using var path = builder.Detach();
        paint.Style = SKPaintStyle.Fill;
        paint.Color = fill.WithAlpha(235);
        canvas.DrawPath(path, paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 0.012f;
        paint.Color = line.WithAlpha(200);
        canvas.DrawPath(path, paint);
    }
}
