/*
 * Chooses where the land gets its small drawings and hands them to InkSymbols in the order peaks,
 * trees, dunes. Each finder walks a grid, tests the ground and yields at most one symbol a cell;
 * the sequences are lazy, so the search runs while they are being read. IsFree is the common test
 * for distance from shore and rivers.
 */
using SkiaSharp;
using Veyrand.Core.Realm;
using Veyrand.Game.Map;

namespace Veyrand.MapBuilder;

/// <summary>Finds the places of mountains, hills, trees and dunes and has them drawn.</summary>
public sealed class SymbolPainter(Sheet sheet, Ground ground, float[] shore)
{
    private const int PeakSpacing = 21;
    private const int TreeSpacing = 14;

    public void Draw(SKCanvas canvas) => InkSymbols.Draw(canvas, FindPeaks().Concat(FindTrees()).Concat(FindDunes()));

    private IEnumerable<InkSymbol> FindPeaks()
    {
        for (var top = PeakSpacing; top < Sheet.Height - PeakSpacing; top += PeakSpacing)
        {
            for (var left = PeakSpacing; left < Sheet.Width - PeakSpacing; left += PeakSpacing)
            {
                // Size holds the height during the search and the drawn size afterwards. With no
                // free pixel it stays 0 and fails the test for 420.
                var best = new InkSymbol(InkSymbol.Shape.Peak, 0, 0, 0f);
                for (var y = top; y < top + PeakSpacing; y += 2)
                {
                    for (var x = left; x < left + PeakSpacing; x += 2)
                    {
                        if (IsFree(x, y, 8f) && ground.HeightAt(x, y) > best.Size)
                        {
                            best = new InkSymbol(InkSymbol.Shape.Peak, x, y, ground.HeightAt(x, y));
                        }
                    }
                }

                var relief = ground.ReliefAt(left, top);
                // More relief makes a peak likelier: where Ramp gives 0.5, a chance below 0.525
                // passes.
                if (best.Size > 420f && relief > 330f && MapNoise.Chance(left, top, 51) < (0.85f * Tint.Ramp(250f, 1100f, relief)) + 0.1f)
                {
                    // No foot stands in the sea.
                    var size = 7.5f + (13f * Tint.Ramp(300f, 3300f, Math.Min(best.Size, 900f + (1.4f * relief))));
                    // High but level land gets smaller peaks: height 4500 with relief 400 counts
                    // as 900 + 560 = 1460. IsFree has made sure that shore is above 8 here, so the
                    // cap is at least 7.6.
                    yield return best with { Size = Math.Min(size, shore[(best.Y * Sheet.Width) + best.X] * 0.95f) };
                }
            }
        }
    }

    private IEnumerable<InkSymbol> FindTrees()
    {
        for (var top = TreeSpacing; top < Sheet.Height - TreeSpacing; top += TreeSpacing)
        {
            for (var left = TreeSpacing; left < Sheet.Width - TreeSpacing; left += TreeSpacing)
            {
                var x = left + (int)(TreeSpacing * MapNoise.Chance(left, top, 52));
                var y = top + (int)(TreeSpacing * MapNoise.Chance(left, top, 53));
                var grove = MapNoise.Fractal(x / 95f, y / 95f, 3, 54);
                // Woods lower the bar for the noise: it is 0.95 where they are 0 and 0.10 where
                // they are 1.
                if (IsFree(x, y, 7f) && ground.ReliefAt(x, y) < 420f && grove > 0.95f - (0.85f * ground.WoodsAt(x, y)))
                {
                    yield return new InkSymbol(InkSymbol.Shape.Tree, x, y, 4.6f + (1.6f * MapNoise.Chance(left, top, 55)));
                }
            }
        }
    }

    private IEnumerable<InkSymbol> FindDunes()
    {
        for (var top = 20; top < Sheet.Height - 20; top += 20)
        {
            for (var left = 20; left < Sheet.Width - 20; left += 26)
            {
                var x = left + (int)(26 * MapNoise.Chance(left, top, 56));
                var y = top + (int)(14 * MapNoise.Chance(left, top, 57));
                // The noise leaves gaps: where it is 0.12 or less no dune stands, however dry and
                // flat the land is.
                if (IsFree(x, y, 12f) && ground.DrynessAt(x, y) > 0.8f && ground.ReliefAt(x, y) < 220f && MapNoise.Fractal(x / 130f, y / 130f, 3, 58) > 0.12f)
                {
                    yield return new InkSymbol(InkSymbol.Shape.Dune, x, y, 6f + (4f * MapNoise.Chance(left, top, 59)));
                }
            }
        }
    }

    /// <summary>
    /// Also looks 4 pixels up, left and right for a river, so callers must keep x and y at least 4
    /// from the left and top edges; their grids start at 14 or more.
    /// </summary>
    private bool IsFree(int x, int y, float fromShore)
    {
        var pixel = (y * Sheet.Width) + x;
        return shore[pixel] > fromShore && sheet.Rivers[pixel] == 0
            && sheet.Rivers[pixel - (4 * Sheet.Width)] == 0 && sheet.Rivers[pixel - 4] == 0 && sheet.Rivers[pixel + 4] == 0;
    }
}
