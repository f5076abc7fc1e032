using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>What stands under the open sky: clouds, hills, fields and water.</content>
public sealed partial class SceneCanvas
{
    public void Sky(SKColor top, SKColor middle, SKColor low, float horizon = 130f)
    {
        BeOutdoors(true);
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, 0f), new SKPoint(0f, horizon), [Air(top), Air(middle), Air(low)], [0f, 0.6f, 1f], SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, 0f, Width, Height, paint);
    }

    /// <summary>The sun or the moon with its glow.</summary>
    public void Orb(float x, float y, float radius, SKColor color)
    {
        Blot(x, y, radius * 2.6f, radius * 2.6f, color.WithAlpha(70), radius * 1.3f);
        Blot(x, y, radius * 1.5f, radius * 1.5f, color.WithAlpha(110), radius * 0.6f);
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawCircle(x, y, radius, paint);
    }

    public void Stars(int count, float horizon)
    {
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < count; i++)
        {
            paint.Color = new SKColor(255, 246, 220, (byte)(90 + Next(150f)));
            canvas.DrawCircle(Next(Width), Next(horizon), 0.3f + Next(0.6f), paint);
        }
    }

    /// <summary>Flat-bottomed clouds, each of a few round heads.</summary>
    public void Clouds(int count, float top, float bottom, SKColor color, float size = 1f)
    {
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (Width * (i + Next(0.8f)) / count, top + Next(bottom - top));
            var width = (26f + Next(22f)) * size;
            using var builder = new SKPathBuilder();
            builder.AddRoundRect(new SKRoundRect(SKRect.Create(x - width, y - (4f * size), width * 2f, 4f * size), 2f * size));
            for (var head = 0; head < 5; head++)
            {
                var radius = (4f + Next(6f)) * size * (head is 0 or 4 ? 0.7f : 1f);
                builder.AddOval(
                    SKRect.Create(x - (width * 0.72f) + (head * width * 0.34f) - radius, y - (radius * 1.1f) - (2f * size), radius * 2f, radius * 1.9f));
            }

            using var cloud = builder.Detach();
            using var paint = new SKPaint { IsAntialias = true };
            paint.Shader = SKShader.CreateLinearGradient(
                new SKPoint(0f, y - (16f * size)), new SKPoint(0f, y), [color, color.WithAlpha((byte)(color.Alpha * 0.45f))], SKShaderTileMode.Clamp);
            canvas.DrawPath(cloud, paint);
        }
    }

    /// <summary>A chain of hills whose crest is at this height, paler towards its foot, with a fine ink line.</summary>
    public void Hills(float y, float rise, SKColor color, bool isRugged = false)
    {
        color = Land(color);
        using var builder = new SKPathBuilder();
        var (first, second, third) = (Next(6f), Next(6f), Next(6f));
        for (var x = -2f; x <= Width + 2f; x += 2f)
        {
            var wave = MathF.Sin((x * 0.017f) + first) + (0.5f * MathF.Sin((x * 0.041f) + second)) + (0.22f * MathF.Sin((x * 0.093f) + third));
            if (isRugged)
            {
                wave = (MathF.Abs(wave) * 1.5f) - 0.8f + Next(0.16f);
            }

            if (x < -1f)
            {
                builder.MoveTo(x, y - (wave * rise));
            }
            else
            {
                builder.LineTo(x, y - (wave * rise));
            }
        }

        builder.LineTo(Width + 4f, Height + 4f);
        builder.LineTo(-4f, Height + 4f);
        builder.Close();
        using var hills = builder.Detach();
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, y - rise), new SKPoint(0f, y + (rise * 2f) + 16f), [color, PortraitPalette.Lighter(color, 0.3f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(hills, paint);
        using var edge = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 0.7f,
            Color = PortraitPalette.Darker(color, 0.6f).WithAlpha(150),
        };
        canvas.DrawPath(hills, edge);
    }

    /// <summary>Open ground from this height down to the front, darker near the viewer, with tufts of grass or stones.</summary>
    public void Ground(float y, SKColor color, bool hasGrass = true)
    {
        color = hasGrass ? Land(color) : Trodden(color);
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, y),
            new SKPoint(0f, Height),
            [PortraitPalette.Lighter(color, 0.16f), color, PortraitPalette.Darker(color, 0.3f)],
            SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, y, Width, Height - y, paint);
        var ink = PortraitPalette.Darker(color, 0.5f);
        for (var i = 0; i < 46; i++)
        {
            var near = Next(1f);
            var (x, at) = (Next(Width), y + 3f + (near * near * (Height - y)));
            var size = 0.6f + (near * 1.6f);
            if (hasGrass)
            {
                Line(
                    FormattableString.Invariant(
                        $"M{x} {at}l{-size} {-size * 2.4f}M{x + size} {at}l{size * 0.3f} {-size * 3f}M{x + (size * 2f)} {at}l{size} {-size * 2.2f}"),
                    ink.WithAlpha(120),
                    0.35f + (near * 0.35f));
            }
            else
            {
                Line(FormattableString.Invariant($"M{x} {at}q{size * 2f} {-size} {size * 4f} 0"), ink.WithAlpha(120), 0.35f + (near * 0.35f));
            }
        }
    }

    /// <summary>A way that winds from the front to the horizon.</summary>
    public void Road(float x, float y, SKColor color)
    {
        var path = FormattableString.Invariant(
            $"""
            M{x - 1.4f} {y}C{x - 30f} {y + 12f} {x + 40f} {y + 18f} {x + 6f} {y + 34f}C{x - 30f} {y + 50f} {x - 60f} 176 {x - 74f}
            202L{x + 26f} 202C{x + 20f} 180 {x + 20f} {y + 50f} {x + 40f} {y + 34f}C{x + 62f} {y + 16f} {x - 22f} {y + 12f} {x + 1.6f} {y}Z
            """);
        color = Trodden(color);
        Fill(path, color);
        Line(path, PortraitPalette.Darker(color, 0.5f).WithAlpha(110), 0.7f);
    }

    /// <summary>Water from this height down, with rows of waves.</summary>
    public void Water(float y, SKColor color, float height = 1f)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, y),
            new SKPoint(0f, Height),
            [PortraitPalette.Lighter(color, 0.3f), color, PortraitPalette.Darker(color, 0.35f)],
            SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, y, Width, Height - y, paint);
        Waves(y + 4f, Height, color, height);
    }

    /// <summary>Rows of crests alone, to be laid over the foot of a ship.</summary>
    public void Waves(float from, float to, SKColor color, float height = 1f)
    {
        for (var at = from; at < to; at += 3f + ((at - from) * 0.12f))
        {
            var near = (at - 90f) / 110f;
            var length = 8f + (near * 22f);
            for (var x = -length + Next(length); x < Width; x += length * (1.1f + Next(0.6f)))
            {
                var crest = (0.8f + (near * 3f)) * height;
                var wave = FormattableString.Invariant(
                    $"M{x} {at}q{length * 0.3f} {-crest * 1.6f} {length * 0.55f} {-crest * 0.3f}t{length * 0.45f} {crest * 0.3f}");
                Line(wave, PortraitPalette.Lighter(color, 0.62f).WithAlpha(200), 0.5f + (near * 0.7f));
            }
        }
    }

    /// <summary>Standing corn from this height down.</summary>
    public void Corn(float from, float to, SKColor color)
    {
        for (var at = from; at < to; at += 3.4f + ((at - from) * 0.06f))
        {
            var near = (at - 80f) / 120f;
            var tall = 5f + (near * 16f);
            for (var x = Next(3f); x < Width; x += 2.2f + (near * 2.6f))
            {
                var lean = Next(3f) - 1f;
                var shade = PortraitPalette.Darker(color, Next(0.3f));
                Line(FormattableString.Invariant($"M{x} {at + tall}Q{x} {at + (tall * 0.4f)} {x + lean} {at}"), shade, 0.5f + (near * 0.6f));
                Line(
                    FormattableString.Invariant($"M{x + (lean * 0.7f)} {at + (tall * 0.25f)}L{x + lean} {at - (tall * 0.12f)}"),
                    PortraitPalette.Lighter(shade, 0.2f),
                    1.2f + (near * 1.8f));
            }
        }
    }
}
