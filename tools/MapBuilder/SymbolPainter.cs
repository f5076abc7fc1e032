using SkiaSharp;

namespace Veyrand.MapBuilder;

/// <summary>Draws mountains, hills, trees and dunes in ink, the way old mapmakers showed the land.</summary>
public sealed class SymbolPainter(Sheet sheet, Ground ground, float[] shore)
{
    private const int PeakSpacing = 21;
    private const int TreeSpacing = 14;

    private static readonly SKColor Ink = new(92, 70, 52, 200);
    private static readonly SKColor Lit = new(243, 234, 210);
    private static readonly SKColor Dark = new(138, 112, 88, 130);

    public void Draw(SKCanvas canvas)
    {
        var symbols = FindPeaks().Concat(FindTrees()).Concat(FindDunes()).OrderBy(symbol => symbol.Y).ThenBy(symbol => symbol.X).ToList();
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        foreach (var symbol in symbols)
        {
            var dice = new Dice(symbol.X, symbol.Y);
            switch (symbol.Kind)
            {
                case 'm':
                    DrawPeak(canvas, paint, symbol, dice);
                    break;
                case 't':
                    DrawTree(canvas, paint, symbol, dice);
                    break;
                default:
                    DrawDune(canvas, paint, symbol, dice);
                    break;
            }
        }
    }

    private IEnumerable<Symbol> FindPeaks()
    {
        for (var top = PeakSpacing; top < Sheet.Height - PeakSpacing; top += PeakSpacing)
        {
            for (var left = PeakSpacing; left < Sheet.Width - PeakSpacing; left += PeakSpacing)
            {
                var best = new Symbol('m', 0, 0, 0f);
                for (var y = top; y < top + PeakSpacing; y += 2)
                {
                    for (var x = left; x < left + PeakSpacing; x += 2)
                    {
                        if (IsFree(x, y, 8f) && ground.HeightAt(x, y) > best.Size)
                        {
                            best = new Symbol('m', x, y, ground.HeightAt(x, y));
                        }
                    }
                }

                var relief = ground.ReliefAt(left, top);
                if (best.Size > 420f && relief > 330f && Noise.Chance(left, top, 51) < (0.85f * Tint.Ramp(250f, 1100f, relief)) + 0.1f)
                {
                    // No foot stands in the sea.
                    var size = 7.5f + (13f * Tint.Ramp(300f, 3300f, Math.Min(best.Size, 900f + (1.4f * relief))));
                    yield return best with { Size = Math.Min(size, shore[(best.Y * Sheet.Width) + best.X] * 0.95f) };
                }
            }
        }
    }

    private IEnumerable<Symbol> FindTrees()
    {
        for (var top = TreeSpacing; top < Sheet.Height - TreeSpacing; top += TreeSpacing)
        {
            for (var left = TreeSpacing; left < Sheet.Width - TreeSpacing; left += TreeSpacing)
            {
                var x = left + (int)(TreeSpacing * Noise.Chance(left, top, 52));
                var y = top + (int)(TreeSpacing * Noise.Chance(left, top, 53));
                var grove = Noise.Fractal(x / 95f, y / 95f, 3, 54);
                if (IsFree(x, y, 7f) && ground.ReliefAt(x, y) < 420f && grove > 0.95f - (0.85f * ground.WoodsAt(x, y)))
                {
                    yield return new Symbol('t', x, y, 4.6f + (1.6f * Noise.Chance(left, top, 55)));
                }
            }
        }
    }

    private IEnumerable<Symbol> FindDunes()
    {
        for (var top = 20; top < Sheet.Height - 20; top += 20)
        {
            for (var left = 20; left < Sheet.Width - 20; left += 26)
            {
                var x = left + (int)(26 * Noise.Chance(left, top, 56));
                var y = top + (int)(14 * Noise.Chance(left, top, 57));
                if (IsFree(x, y, 12f) && ground.DrynessAt(x, y) > 0.8f && ground.ReliefAt(x, y) < 220f && Noise.Fractal(x / 130f, y / 130f, 3, 58) > 0.12f)
                {
                    yield return new Symbol('d', x, y, 6f + (4f * Noise.Chance(left, top, 59)));
                }
            }
        }
    }

    private bool IsFree(int x, int y, float fromShore)
    {
        var pixel = (y * Sheet.Width) + x;
        return shore[pixel] > fromShore && sheet.Rivers[pixel] == 0
            && sheet.Rivers[pixel - (4 * Sheet.Width)] == 0 && sheet.Rivers[pixel - 4] == 0 && sheet.Rivers[pixel + 4] == 0;
    }

    private static void DrawPeak(SKCanvas canvas, SKPaint paint, Symbol symbol, Dice dice)
    {
        var size = symbol.Size * dice.Between(0.85f, 1.15f);
        var foot = symbol.Y + (size * 0.45f);
        var peak = new SKPoint(symbol.X + dice.Between(-0.12f, 0.12f) * size, foot - size);
        var left = new SKPoint(symbol.X - (size * dice.Between(0.68f, 0.85f)), foot);
        var right = new SKPoint(symbol.X + (size * dice.Between(0.68f, 0.9f)), foot + dice.Between(-0.4f, 0.6f));
        var shoulder = new SKPoint(Middle(peak.X, right.X, 0.5f) + (size * 0.08f), Middle(peak.Y, right.Y, 0.42f));
        var bend = new SKPoint(Middle(peak.X, left.X, 0.5f) + (size * 0.06f), Middle(peak.Y, left.Y, 0.55f));
        var ridge = new SKPoint(peak.X + (size * dice.Between(0.02f, 0.16f)), Middle(peak.Y, foot, 0.5f));
        var root = new SKPoint(peak.X - (size * dice.Between(0f, 0.15f)), foot);

        paint.Style = SKPaintStyle.Fill;
        paint.Color = Lit;
        Fill(canvas, paint, left, bend, peak, shoulder, right);
        paint.Color = Dark;
        Fill(canvas, paint, peak, shoulder, right, root, ridge);

        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink;
        paint.StrokeWidth = 0.75f + (size * 0.028f);
        Stroke(canvas, paint, left, bend, peak, shoulder, right);
        paint.StrokeWidth *= 0.6f;
        Stroke(canvas, paint, peak, ridge, root);
    }

    private static void DrawTree(SKCanvas canvas, SKPaint paint, Symbol symbol, Dice dice)
    {
        var size = symbol.Size;
        var (x, y) = ((float)symbol.X, (float)symbol.Y);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink;
        paint.StrokeWidth = 0.7f;
        canvas.DrawLine(x, y, x, y + (size * 0.55f), paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = new SKColor(176, 181, 138);
        var crown = new SKRect(x - (size * 0.5f), y - (size * dice.Between(0.85f, 1.1f)), x + (size * 0.5f), y + (size * 0.15f));
        canvas.DrawOval(crown, paint);
        paint.Color = new SKColor(104, 108, 74, 120);
        canvas.DrawOval(new SKRect(x, crown.Top + (size * 0.2f), crown.Right, crown.Bottom), paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink.WithAlpha(170);
        paint.StrokeWidth = 0.6f;
        canvas.DrawOval(crown, paint);
    }

    private static void DrawDune(SKCanvas canvas, SKPaint paint, Symbol symbol, Dice dice)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = new SKColor(160, 122, 76, 130);
        paint.StrokeWidth = 0.8f;
        var (x, y, size) = ((float)symbol.X, (float)symbol.Y, symbol.Size);
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - size, y + 1f);
        builder.QuadTo(x - (size * 0.3f), y - (size * dice.Between(0.3f, 0.5f)), x + (size * 0.2f), y);
        builder.QuadTo(x + (size * 0.5f), y - (size * 0.2f), x + size, y + 0.6f);
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }

    private static float Middle(float from, float to, float share) => from + ((to - from) * share);

    private static void Fill(SKCanvas canvas, SKPaint paint, params SKPoint[] corners) => Draw(canvas, paint, corners, true);

    private static void Stroke(SKCanvas canvas, SKPaint paint, params SKPoint[] corners) => Draw(canvas, paint, corners, false);

    private static void Draw(SKCanvas canvas, SKPaint paint, SKPoint[] corners, bool close)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, close);
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }

    private readonly record struct Symbol(char Kind, int X, int Y, float Size);

    /// <summary>Chances that depend on the place only, so that every run draws the same.</summary>
    private sealed class Dice(int x, int y)
    {
        private int throws;

        public float Between(float low, float high) => low + ((high - low) * Noise.Chance(x, y, 900 + throws++));
    }
}
