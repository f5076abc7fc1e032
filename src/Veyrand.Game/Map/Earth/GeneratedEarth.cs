/*
 * Computes coarse grids for the whole sheet once and paints any part of it from them on demand.
 * The constructor's order matters: heights read the shore, washes read both, and the symbols need
 * shore and heights. GetOverview and GetTile differ only in the part and fineness they hand to
 * Paint, which colours each pixel and then draws the ink symbols on top. Painting only reads the
 * fields, so several tiles can be painted at once.
 */
using SkiaSharp;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>Paints the earth of a generated map when it is needed, with the brushes of the stored one.</summary>
public sealed class GeneratedEarth : IEarthPictures
{
    private const int SymbolSpacing = 15;
    private const float SymbolReach = 30f;

    private readonly MapShapes shapes;
    private readonly MapGeneratorSettings settings;

    /// <summary>For each pixel of the background: the pixels of the sheet to the coast, below 0 on water.</summary>
    private readonly float[] shore;
    private readonly float[] heights;
    private readonly Tint[] washes;
    private readonly List<InkSymbol> symbols;

    public GeneratedEarth(MapShapes shapes, MapGeneratorSettings settings)
    {
        (this.shapes, this.settings) = (shapes, settings);
        var (width, height) = (settings.BackgroundWidth, settings.BackgroundHeight);
        var cover = Sample(width, height, (x, y) => IsLand(x, y) ? byte.MaxValue : byte.MinValue);
        // Distances come in cells and are stretched to sheet pixels: 3 cells on a sheet four times
        // as wide as the grid make 12.
        shore = Array.ConvertAll(ShoreDistance.Measure(cover, width, height), distance => distance * shapes.Width / width);
        heights = Sample(settings.HeightMapWidth, settings.HeightMapHeight, RaiseMountains);
        washes = Sample(width, height, GetWash);
        symbols = [.. FindSymbols()];
    }

    public SKBitmap GetOverview() => Paint(SKRectI.Create(shapes.Width, shapes.Height), 1f / 8f);

    public SKBitmap GetTile(EarthGrid grid, int column, int row) => Paint(grid.GetPart(column, row), grid.Fineness);

    private unsafe SKBitmap Paint(SKRectI part, float fineness)
    {
        var (width, height) = ((int)(part.Width * fineness), (int)(part.Height * fineness));
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = (uint*)picture.GetPixels();
        var lineWidth = settings.HasShoreline ? settings.ShorelineWidth / 2f : 0f;
        for (var i = 0; i < width * height; i++)
        {
            // Takes the middle of each picture pixel in sheet coordinates: at a fineness of 1/8
            // the first lies 4 sheet pixels from the edge.
            var (x, y) = (part.Left + (((i % width) + 0.5f) / fineness), part.Top + (((i / width) + 0.5f) / fineness));
            var water = -ShoreAt(x, y);
            // The strip of sea along the coast is coloured pixel by pixel, as its lines are too
            // fine for the coarse washes; the rest is blended from the grid.
            pixels[i] = (water is > 0f and < SeaPainter.LastLine ? SeaPainter.ColorAt(x, y, water, lineWidth) : WashAt(x, y)).ToPixel();
        }

        using var canvas = new SKCanvas(picture);
        canvas.Scale(fineness);
        // Symbols keep their sheet coordinates: a point is first moved by the corner of the part,
        // then scaled.
        canvas.Translate(-part.Left, -part.Top);
        // Symbols that stand just outside are drawn too, so one that crosses the edge between two
        // tiles is whole.
        var reach = SKRect.Inflate(part, SymbolReach, SymbolReach);
        InkSymbols.Draw(canvas, symbols.Where(symbol => reach.Contains(symbol.X, symbol.Y)));
        return picture;
    }

    /// <summary>A grid over the whole sheet with a value for the middle of each cell.</summary>
    private T[] Sample<T>(int width, int height, Func<float, float, T> getValue)
    {
        var grid = new T[width * height];
        // Rows are filled in parallel, so getValue may only read fields that are already set; each
        // row writes its own cells.
        Parallel.For(0, height, row =>
        {
            for (var column = 0; column < width; column++)
            {
                grid[(row * width) + column] = getValue((column + 0.5f) * shapes.Width / width, (row + 0.5f) * shapes.Height / height);
            }
        });
        return grid;
    }

    /// <summary>
    /// Values belong to the middles of cells, hence the half: the middle of the first cell is
    /// coordinate 0.
    /// </summary>
    private float Read(float[] grid, int width, float x, float y) =>
        ShoreDistance.Between(grid, width, (x * width / shapes.Width) - 0.5f, (y * (grid.Length / width) / shapes.Height) - 0.5f);

    private bool IsLand(float x, float y) => shapes.GetProvinceIdOnSheet((int)x, (int)y) != 0;

    private float ShoreAt(float x, float y) => Read(shore, settings.BackgroundWidth, x, y);

    private float HeightAt(float x, float y) => Read(heights, settings.HeightMapWidth, x, y);

    private Tint WashAt(float x, float y)
    {
        var (width, height) = (settings.BackgroundWidth, settings.BackgroundHeight);
        // The upper limit keeps the right and lower neighbours inside the grid: with a width of
        // 100, u ends at 98.99 and the cells are 98 and 99.
        var (u, v) = (Math.Clamp((x * width / shapes.Width) - 0.5f, 0f, width - 1.01f), Math.Clamp((y * height / shapes.Height) - 0.5f, 0f, height - 1.01f));
        var cell = ((int)v * width) + (int)u;
        return Tint.Mix(Tint.Mix(washes[cell], washes[cell + 1], u % 1f), Tint.Mix(washes[cell + width], washes[cell + width + 1], u % 1f), v % 1f);
    }

    private float WoodsAt(float x, float y) => Tint.Ramp(-0.3f, 0.4f, MapNoise.Fractal(x / 600f, y / 600f, 2, settings.Seed + 3000));

    private float DrynessAt(float x, float y) => Tint.Ramp(0.55f, 0.9f, y / shapes.Height) * (1f - WoodsAt(x, y));

    /// <summary>Metres: ranges wind through the land and sink towards the coast.</summary>
    private float RaiseMountains(float x, float y)
    {
        // Ranges follow the lines where the noise crosses zero, which makes them narrow and
        // winding. The offsets added to the seed give each noise a pattern of its own.
        var range = 1f - Tint.Ramp(0f, 0.16f, Math.Abs(MapNoise.Fractal(x / 900f, y / 900f, 3, settings.Seed + 4000)));
        range *= Tint.Ramp(-0.2f, 0.2f, MapNoise.Value(x / 500f, y / 500f, settings.Seed + 5000));
        // With range, coast ramp and ridges all at 1 this gives 2320 * 1.35 = 3132; off the ranges
        // 120 replaces the 2320.
        return Tint.Ramp(0f, 70f, ShoreAt(x, y)) * (120f + (2200f * range)) * (0.55f + (0.8f * MapNoise.Ridged(x / 46f, y / 46f, 3, settings.Seed)));
    }

    private Tint GetWash(float x, float y)
    {
        var fromShore = ShoreAt(x, y);
        if (fromShore <= 0f)
        {
            return SeaPainter.ColorAt(x, y, -fromShore, 0f);
        }

        // The difference runs from north-west to south-east, so the slope is positive where the
        // land rises to the south-east.
        var slope = (HeightAt(x + 1f, y + 1f) - HeightAt(x - 1f, y - 1f)) / 150f;
        return LandPainter.ColorAt(x, y, HeightAt(x, y), slope, WoodsAt(x, y), DrynessAt(x, y), fromShore);
    }

    private IEnumerable<InkSymbol> FindSymbols()
    {
        for (var top = 0; top < shapes.Height; top += SymbolSpacing)
        {
            for (var left = 0; left < shapes.Width; left += SymbolSpacing)
            {
                // Each square of the grid has one candidate, shifted within it so that no rows
                // show. The shift depends only on the square, so it is repeatable.
                var (x, y) = (left + (int)(SymbolSpacing * MapNoise.Chance(left, top, 1)), top + (int)(SymbolSpacing * MapNoise.Chance(left, top, 2)));
                // Water has negative distances, so this one test drops both the sea and the strip
                // next to it.
                if (ShoreAt(x, y) < 9f)
                {
                    continue;
                }

                var (height, chance) = (HeightAt(x, y), MapNoise.Chance(left, top, 3));
                // High places that miss this chance stay bare, as do those from 400 to 700, since
                // both other shapes need less than 400.
                if (height > 700f && chance < 0.5f)
                {
                    yield return new InkSymbol(InkSymbol.Shape.Peak, x, y, 7.5f + (12f * Tint.Ramp(500f, 2800f, height)));
                }
                else if (height < 400f && MapNoise.Fractal(x / 95f, y / 95f, 3, settings.Seed + 6000) > 0.95f - (0.85f * WoodsAt(x, y)))
                {
                    // The threshold falls from 0.95 without woods to 0.10 in full woods, so trees
                    // crowd there.
                    yield return new InkSymbol(InkSymbol.Shape.Tree, x, y, 4.6f + (1.6f * chance));
                }
                else if (height < 400f && DrynessAt(x, y) > 0.7f && chance < 0.15f)
                {
                    // The chance is below 0.15 here, so sizes run from 6 to 9.9.
                    yield return new InkSymbol(InkSymbol.Shape.Dune, x, y, 6f + (26f * chance));
                }
            }
        }
    }
}
