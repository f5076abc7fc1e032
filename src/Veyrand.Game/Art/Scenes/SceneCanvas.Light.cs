using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>Light, weather and smoke, laid over what already stands.</content>
public sealed partial class SceneCanvas
{
    /// <summary>Turns the light of everything drawn so far: blue for the night, amber for the evening.</summary>
    public void Shade(SKColor light)
    {
        using var paint = new SKPaint { Color = light, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(0f, 0f, Width, Height, paint);
    }

    /// <summary>Darkens everything drawn so far, the more the further it is from a lamp.</summary>
    public void ShadeAround(float x, float y, SKColor near, SKColor far)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Multiply };
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(x, y), 190f, [near, far], [0.2f, 1f], SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, 0f, Width, Height, paint);
    }

    /// <summary>The shine of a flame or a window.</summary>
    public void Glow(float x, float y, float radius, SKColor color)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen };
        paint.Shader = SKShader.CreateRadialGradient(
            new SKPoint(x, y), radius, [color, color.WithAlpha((byte)(color.Alpha * 0.4f)), color.WithAlpha(0)], [0f, 0.4f, 1f], SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>Light that falls slanting from a window to the floor.</summary>
    public void Beam(float x, float y, float width, float toX, float toY, float toWidth, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Screen, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2f) };
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(x, y), new SKPoint(toX, toY), [color, color.WithAlpha((byte)(color.Alpha * 0.25f))], SKShaderTileMode.Clamp);
        using var beam = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{x - (width / 2f)} {y}H{x + (width / 2f)}L{toX + (toWidth / 2f)} {toY}H{toX - (toWidth / 2f)}Z"));
        canvas.DrawPath(beam, paint);
    }

    public void Rain(int count, float lean, SKColor color)
    {
        for (var i = 0; i < count; i++)
        {
            var (x, y, length) = (Next(Width + 60f) - 30f, Next(Height), 5f + Next(9f));
            Line(FormattableString.Invariant($"M{x} {y}l{-lean * length} {length}"), color, 0.4f + Next(0.4f));
        }
    }

    public void Lightning(float x, float y, float length)
    {
        var path = FormattableString.Invariant(
            $"""
            M{x} {y}l-8 {length * 0.3f}l9 -2l-12 {length * 0.34f}l10 -3l-14 {length * 0.4f}M{x - 4f} {y + (length * 0.5f)}l16
            {length * 0.16f}l-3 2l12 {length * 0.14f}
            """);
        Line(path, new SKColor(255, 244, 200, 90), 6f);
        Line(path, new SKColor(255, 250, 226), 1.8f);
        Glow(x, y + (length * 0.4f), length, new SKColor(200, 210, 255, 120));
    }

    /// <summary>Smoke or mist that drifts to the right.</summary>
    public void Smoke(float x, float y, float size, SKColor color)
    {
        for (var i = 0; i < 9; i++)
        {
            var up = i / 8f;
            Blot(
                x + (up * up * size * 0.9f) + Next(4f),
                y - (up * size * 1.5f),
                size * (0.12f + (up * 0.3f)),
                size * (0.1f + (up * 0.2f)),
                color.WithAlpha((byte)(color.Alpha * (1f - (up * 0.75f)))),
                size * 0.09f);
        }
    }

    public void Mist(float y, float height, SKColor color)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, y), new SKPoint(0f, y + height), [color.WithAlpha(0), color, color.WithAlpha(0)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, y, Width, height, paint);
    }

    /// <summary>Darker corners and a breath of old paper bind the picture together.</summary>
    public void Finish()
    {
        using (var corners = new SKPaint())
        {
            corners.Shader = SKShader.CreateRadialGradient(
                new SKPoint(140f, 90f),
                215f,
                [SKColors.Transparent, SKColors.Transparent, new SKColor(38, 20, 12, 150)],
                [0f, 0.55f, 1f],
                SKShaderTileMode.Clamp);
            canvas.DrawRect(0f, 0f, Width, Height, corners);
        }

        using var light = new SKPaint { BlendMode = SKBlendMode.SoftLight };
        light.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, 0f), new SKPoint(Width, Height), [new SKColor(255, 236, 190, 90), new SKColor(120, 84, 60, 70)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, 0f, Width, Height, light);
    }
}
