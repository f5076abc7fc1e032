/*
 * Draws each river as short strokes that widen along its points, which must therefore run from
 * spring to mouth. All banks are drawn before any water, so no bank crosses the water of a joining
 * river.
 */
using SkiaSharp;

namespace Veyrand.MapBuilder;

/// <summary>Draws the rivers, thin at the spring and broad at the mouth.</summary>
public sealed class RiverPainter(Nature nature)
{
    private static readonly SKColor Bank = new(92, 84, 70, 70);
    private static readonly SKColor Water = new(104, 141, 148);

    public void Draw(SKCanvas canvas)
    {
        using var ink = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        foreach (var (color, extra) in new[] { (Bank, 1.6f), (Water, 0f) })
        {
            ink.Color = color;
            foreach (var river in nature.Rivers)
            {
                var points = Meander.Points(river);
                for (var i = 1; i < points.Count; i++)
                {
                    // Without the extra, Size 3 gives 1.7 a quarter of the way and nearly 2.6 at
                    // the mouth.
                    ink.StrokeWidth = extra + 0.8f + (river.Size * 0.6f * MathF.Sqrt(i / (float)points.Count));
                    canvas.DrawLine(points[i - 1], points[i], ink);
                }
            }
        }
    }
}
