/*
 * Wraps a canvas with the few ways of painting that the portraits use: flat fills, round-ended
 * lines, ovals, shaded volumes and clipped drawing. The overloads that take SVG text parse it,
 * draw and dispose the path, while those that take a path leave it to the caller. Fills and lines
 * meet in Draw, where the width alone tells them apart.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Soft strokes and washes in the portrait's own units, a square of 200.</summary>
public sealed class PortraitBrush(SKCanvas canvas)
{
    public SKCanvas Canvas { get; } = canvas;

    /// <summary>
    /// The caller owns the path and must dispose it, as with Ellipse.
    /// </summary>
    public static SKPath Shape(string svg) => SKPath.ParseSvgPathData(svg);

    public static SKPath Ellipse(SKRect bounds)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(bounds);
        return builder.Detach();
    }

    public void Fill(SKPath path, SKColor color, float blur = 0f) => Draw(path, color, 0f, blur);

    public void Line(SKPath path, SKColor color, float width, float blur = 0f) => Draw(path, color, width, blur);

    public void Line(string svg, SKColor color, float width, float blur = 0f)
    {
        using var path = Shape(svg);
        Draw(path, color, width, blur);
    }

    public void Fill(string svg, SKColor color, float blur = 0f)
    {
        using var path = Shape(svg);
        Draw(path, color, 0f, blur);
    }

    public void Oval(float x, float y, float radiusX, float radiusY, SKColor color, float blur = 0f)
    {
        using var paint = CreatePaint(color, 0f, blur);
        Canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    /// <summary>A shape lit from the upper left, with a fine ink edge.</summary>
    public void Volume(SKPath path, SKColor color, float contrast = 1f, float ink = 1.1f)
    {
        // The gradient runs across the shape's own bounds, so a small shape gets the full range
        // from light to dark just as a large one does. A contrast of 0 leaves the colour flat.
        var bounds = path.Bounds;
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(bounds.Left, bounds.Top),
            new SKPoint(bounds.Right, bounds.Bottom),
            [PortraitPalette.Lighter(color, 0.16f * contrast), color, PortraitPalette.Darker(color, 0.34f * contrast)],
            [0f, 0.45f, 1f],
            SKShaderTileMode.Clamp);
        Canvas.DrawPath(path, paint);
        // An ink of 0 must skip the line, since a line of width 0 would fill the shape.
        if (ink > 0f)
        {
            Line(path, PortraitPalette.Darker(color, 0.62f).WithAlpha(190), ink);
        }
    }

    public void Volume(string svg, SKColor color, float contrast = 1f, float ink = 1.1f)
    {
        using var path = Shape(svg);
        Volume(path, color, contrast, ink);
    }

    /// <summary>Runs the drawing inside a shape only.</summary>
    public void Within(SKPath path, Action draw)
    {
        // The clip lasts until Restore, so the drawing has to balance its own Save and Restore
        // calls.
        Canvas.Save();
        Canvas.ClipPath(path, antialias: true);
        draw();
        Canvas.Restore();
    }

    private static SKPaint CreatePaint(SKColor color, float width, float blur) => new()
    {
        IsAntialias = true,
        Color = color,
        Style = width > 0f ? SKPaintStyle.Stroke : SKPaintStyle.Fill,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
        MaskFilter = blur > 0f ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
    };

    private void Draw(SKPath path, SKColor color, float width, float blur)
    {
        using var paint = CreatePaint(color, width, blur);
        Canvas.DrawPath(path, paint);
    }
}
