using SkiaSharp;

namespace Veyrand.MapBuilder;

/// <summary>What a mapmaker puts into empty water: wind lines with their roses, small waves and a few ships.</summary>
public sealed class SeaDecorator(float[] shore)
{
    private static readonly SKColor Ink = new(62, 84, 92);
    private static readonly SKColor Gold = new(196, 164, 104);
    private static readonly SKColor Red = new(158, 82, 66);
    private static readonly SKColor Paper = new(238, 230, 206);

    /// <summary>Longitude, latitude and the radius of the rose; 0 for a knot of wind lines alone.</summary>
    private static readonly (double Longitude, double Latitude, float Radius)[] Winds =
        [(-9.6, 46.4, 74f), (21.5, 35.3, 0f), (35.2, 43.9, 0f), (2.5, 57.0, 0f), (64.5, 12.5, 150f), (128.5, 28.0, 110f)];

    private static readonly (double Longitude, double Latitude, float Size)[] Ships =
        [(-8.2, 44.6, 22f), (5.4, 39.9, 17f), (18.6, 35.9, 18f), (28.6, 33.9, 17f), (32.0, 43.7, 17f), (1.2, 55.6, 18f), (19.2, 56.9, 14f), (-12.2, 52.8, 22f), (50.6, 40.4, 15f), (67.0, 19.2, 26f), (88.0, 15.8, 26f), (124.5, 33.5, 22f)];

    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        foreach (var (longitude, latitude, radius) in Winds)
        {
            var (x, y) = Projection.ToSheet(longitude, latitude);
            DrawWinds(canvas, paint, (float)x, (float)y, radius);
        }

        DrawWaves(canvas, paint);
        foreach (var (longitude, latitude, radius) in Winds.Where(wind => wind.Radius > 0f))
        {
            var (x, y) = Projection.ToSheet(longitude, latitude);
            DrawRose(canvas, paint, (float)x, (float)y, radius);
        }

        foreach (var (longitude, latitude, size) in Ships)
        {
            var (x, y) = Projection.ToSheet(longitude, latitude);
            DrawShip(canvas, paint, (float)x, (float)y, size);
        }
    }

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
            var begin = -1f;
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
                var x = (column + Noise.Chance(column, row, 71)) * Spacing;
                var y = (row + Noise.Chance(column, row, 72)) * Spacing;
                if (WaterAt(x, y) < 34f || Noise.Chance(column, row, 73) < 0.35f)
                {
                    continue;
                }

                paint.Color = Ink.WithAlpha((byte)(44 + (40 * Noise.Chance(column, row, 74))));
                var count = 1 + (int)(3 * Noise.Chance(column, row, 75));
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
        canvas.Scale(radius);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink.WithAlpha(150);
        foreach (var (ring, width) in new[] { (0.72f, 0.022f), (0.66f, 0.010f), (0.30f, 0.014f) })
        {
            paint.StrokeWidth = width;
            canvas.DrawCircle(0f, 0f, ring, paint);
        }

        foreach (var (first, step, length, waist, dark) in new[] { (22.5f, 45f, 0.62f, 0.10f, Gold), (45f, 90f, 0.80f, 0.13f, Red), (0f, 90f, 1.0f, 0.16f, Ink) })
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

    /// <summary>A round merchantman with one striped sail.</summary>
    private static void DrawShip(SKCanvas canvas, SKPaint paint, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var hull = Shape("M-0.95,-0.10 C-0.70,0.12 -0.55,0.36 -0.30,0.40 L0.40,0.40 C0.66,0.34 0.84,0.06 0.98,-0.22 C0.60,-0.02 -0.50,0.04 -0.95,-0.10 Z");
        using var sail = Shape("M-0.58,-1.12 C-0.30,-1.04 0.34,-1.04 0.60,-1.12 C0.78,-0.80 0.74,-0.42 0.58,-0.16 C0.30,-0.28 -0.28,-0.28 -0.56,-0.16 C-0.40,-0.44 -0.40,-0.80 -0.58,-1.12 Z");
        using var stripes = Shape("M-0.30,-1.07 C-0.14,-0.80 -0.14,-0.44 -0.28,-0.25 L-0.04,-0.26 C0.10,-0.46 0.10,-0.80 -0.04,-1.05 Z M0.24,-1.06 C0.42,-0.80 0.40,-0.46 0.24,-0.25 L0.44,-0.21 C0.60,-0.44 0.62,-0.80 0.44,-1.09 Z");
        using var water = Shape("M-1.2,0.44 C-0.9,0.34 -0.7,0.52 -0.4,0.44 C-0.1,0.36 0.1,0.52 0.4,0.44 C0.7,0.36 0.9,0.52 1.2,0.42");
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink;
        paint.StrokeWidth = 0.07f;
        canvas.DrawLine(0.02f, -1.36f, 0.02f, 0f, paint);
        foreach (var (shape, color) in new[] { (sail, Paper), (stripes, Red.WithAlpha(190)), (hull, new SKColor(150, 112, 76)) })
        {
            paint.Style = SKPaintStyle.Fill;
            paint.Color = color;
            canvas.DrawPath(shape, paint);
        }

        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 0.05f;
        paint.Color = new SKColor(70, 58, 50);
        canvas.DrawPath(sail, paint);
        canvas.DrawPath(hull, paint);
        paint.Color = Ink.WithAlpha(150);
        canvas.DrawPath(water, paint);
        canvas.Restore();
    }

    private static SKPath Shape(string outline) => SKPath.ParseSvgPathData(outline);
}
