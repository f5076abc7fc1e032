/*
 * Paints each symbol with a few filled shapes and ink strokes, varied by chances drawn from its
 * place. Draw sorts the symbols and hands each to the method for its kind, together with its own
 * Dice. One paint serves them all, so each method sets style, colour and stroke width before it
 * draws. Shapes are measured as shares of the symbol's size, with y growing downwards.
 */
using SkiaSharp;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>Draws mountains, hills, trees and dunes in ink, the way old mapmakers showed the land.</summary>
public static class InkSymbols
{
    private static readonly SKColor Ink = new(92, 70, 52, 200);
    private static readonly SKColor Lit = new(243, 234, 210);
    private static readonly SKColor Dark = new(138, 112, 88, 130);

    public static void Draw(SKCanvas canvas, IEnumerable<InkSymbol> symbols)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        // From north to south, so that a nearer mountain or tree covers the one behind it; x
        // settles ties, which keeps the order the same whatever order the symbols come in.
        foreach (var symbol in symbols.OrderBy(symbol => symbol.Y).ThenBy(symbol => symbol.X))
        {
            // One Dice for each symbol: its throws are counted, so adding, removing or reordering
            // calls to Between changes every later throw of that symbol.
            var dice = new Dice(symbol.X, symbol.Y);
            switch (symbol.Kind)
            {
                case InkSymbol.Shape.Peak:
                    DrawPeak(canvas, paint, symbol, dice);
                    break;
                case InkSymbol.Shape.Tree:
                    DrawTree(canvas, paint, symbol, dice);
                    break;
                // Takes dunes, and any kind not named above.
                default:
                    DrawDune(canvas, paint, symbol, dice);
                    break;
            }
        }
    }

    private static void DrawPeak(SKCanvas canvas, SKPaint paint, InkSymbol symbol, Dice dice)
    {
        var size = symbol.Size * dice.Between(0.85f, 1.15f);
        // The symbol's place lies inside the mountain, not at its foot: at a size of 20 the foot
        // is 9 below it and the peak 11 above.
        var foot = symbol.Y + (size * 0.45f);
        var peak = new SKPoint(symbol.X + dice.Between(-0.12f, 0.12f) * size, foot - size);
        var left = new SKPoint(symbol.X - (size * dice.Between(0.68f, 0.85f)), foot);
        var right = new SKPoint(symbol.X + (size * dice.Between(0.68f, 0.9f)), foot + dice.Between(-0.4f, 0.6f));
        // Shoulder and bend break the straight flanks. The shoulder lies halfway across but only
        // 42 hundredths of the way down, so the right flank bulges outwards.
        var shoulder = new SKPoint(Middle(peak.X, right.X, 0.5f) + (size * 0.08f), Middle(peak.Y, right.Y, 0.42f));
        var bend = new SKPoint(Middle(peak.X, left.X, 0.5f) + (size * 0.06f), Middle(peak.Y, left.Y, 0.55f));
        var ridge = new SKPoint(peak.X + (size * dice.Between(0.02f, 0.16f)), Middle(peak.Y, foot, 0.5f));
        var root = new SKPoint(peak.X - (size * dice.Between(0f, 0.15f)), foot);

        paint.Style = SKPaintStyle.Fill;
        paint.Color = Lit;
        // The whole body is filled with an opaque light tone first, which hides what stands
        // behind; the dark tone then covers the side right of the ridge.
        Fill(canvas, paint, left, bend, peak, shoulder, right);
        paint.Color = Dark;
        Fill(canvas, paint, peak, shoulder, right, root, ridge);

        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink;
        paint.StrokeWidth = 0.75f + (size * 0.028f);
        // The outline is left open, so no line closes the foot. At a size of 20 it is 1.31 wide,
        // and the ridge 0.79.
        Stroke(canvas, paint, left, bend, peak, shoulder, right);
        paint.StrokeWidth *= 0.6f;
        Stroke(canvas, paint, peak, ridge, root);
    }

    private static void DrawTree(SKCanvas canvas, SKPaint paint, InkSymbol symbol, Dice dice)
    {
        var size = symbol.Size;
        var (x, y) = ((float)symbol.X, (float)symbol.Y);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink;
        paint.StrokeWidth = 0.7f;
        // The trunk goes first, as the crown covers its top: at a size of 10 it reaches 5.5 below
        // the place and the crown 1.5, leaving 4 to be seen.
        canvas.DrawLine(x, y, x, y + (size * 0.55f), paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = new SKColor(176, 181, 138);
        var crown = new SKRect(x - (size * 0.5f), y - (size * dice.Between(0.85f, 1.1f)), x + (size * 0.5f), y + (size * 0.15f));
        canvas.DrawOval(crown, paint);
        paint.Color = new SKColor(104, 108, 74, 120);
        // The right half is darkened again, which agrees with the shaded side of the peaks.
        canvas.DrawOval(new SKRect(x, crown.Top + (size * 0.2f), crown.Right, crown.Bottom), paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink.WithAlpha(170);
        paint.StrokeWidth = 0.6f;
        canvas.DrawOval(crown, paint);
    }

    private static void DrawDune(SKCanvas canvas, SKPaint paint, InkSymbol symbol, Dice dice)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = new SKColor(160, 122, 76, 130);
        paint.StrokeWidth = 0.8f;
        var (x, y, size) = ((float)symbol.X, (float)symbol.Y, symbol.Size);
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - size, y + 1f);
        // Two curves meet at a fifth of the size right of the place. The bend of the first is
        // pulled higher, 0.3 to 0.5 of the size against 0.2, so the dune leans to the left.
        builder.QuadTo(x - (size * 0.3f), y - (size * dice.Between(0.3f, 0.5f)), x + (size * 0.2f), y);
        builder.QuadTo(x + (size * 0.5f), y - (size * 0.2f), x + size, y + 0.6f);
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// A share of 0 gives the start and 1 the end; from 10 to 20, 0.42 gives 14.2.
    /// </summary>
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

    /// <summary>Chances that depend on the place only, so that every run draws the same.</summary>
    private sealed class Dice(int x, int y)
    {
        private int throws;

        /// <summary>
        /// The throw's number goes into the chance, 900 for the first and 901 for the next, so that
        /// throws at one place need not be alike.
        /// </summary>
        public float Between(float low, float high) => low + ((high - low) * MapNoise.Chance(x, y, 900 + throws++));
    }
}
