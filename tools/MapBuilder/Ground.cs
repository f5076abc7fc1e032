/*
 * Works out height, relief, dryness and woodedness once in the constructor and afterwards answers
 * lookups from the stored arrays. Climate and relief are sampled at every sixteenth pixel and
 * blended between those grid points, while heights are kept for each pixel. The relief grid must
 * be complete before the heights are made, because it sets how strong the added ridges are.
 * ColorAt joins the lookups for one pixel and hands them to LandPainter.
 */
using Veyrand.Core.Realm;
using Veyrand.Game.Map;

namespace Veyrand.MapBuilder;

/// <summary>What the land is like at each place: its height and relief, how dry and how wooded it is.</summary>
public sealed class Ground
{
    private const int Step = 16;

    /// <summary>
    /// A sheet 100 pixels wide would have 6 full steps and a started one, so it needs the 8 points
    /// 0 to 7.
    /// </summary>
    private readonly int columns = (Sheet.Width / Step) + 2;
    private readonly int rows = (Sheet.Height / Step) + 2;
    private readonly float[] heights;
    private readonly float[] dryness;
    private readonly float[] woods;
    private readonly float[] relief;

    public Ground(Sheet sheet, Nature nature)
    {
        dryness = new float[columns * rows];
        woods = new float[columns * rows];
        relief = new float[columns * rows];
        Parallel.For(0, rows, row =>
        {
            for (var column = 0; column < columns; column++)
            {
                var cell = (row * columns) + column;
                (dryness[cell], woods[cell]) = FindClimate(nature, column * Step, row * Step);
                var (low, high) = (float.MaxValue, 0f);
                for (var i = 0; i < 16; i++)
                {
                    // The 16 probes form a square around the grid point, at offsets of -13.5,
                    // -4.5, 4.5 and 13.5 pixels each way.
                    var here = sheet.HeightAt((column * Step) + (((i % 4) - 1.5f) * 9f), (row * Step) + (((i / 4) - 1.5f) * 9f));
                    (low, high) = (Math.Min(low, here), Math.Max(high, here));
                }

                relief[cell] = high - low;
            }
        });
        heights = new float[Sheet.Width * Sheet.Height];
        Parallel.For(0, Sheet.Height, y =>
        {
            for (var x = 0; x < Sheet.Width; x++)
            {
                // Water keeps the height 0 that the new array starts with.
                if (sheet.Lands[(y * Sheet.Width) + x] != 0)
                {
                    var rough = Math.Min(1600f, ReliefAt(x, y));
                    // Flat land gets 25 times the noise, the roughest 0.9 * 1600 + 25 = 1465
                    // times; noise under 0.35 lowers the ground.
                    heights[(y * Sheet.Width) + x] = sheet.HeightAt(x, y)
                        + (((0.9f * rough) + 25f) * (MapNoise.Ridged(x / 46f, y / 46f, 5, 41) - 0.35f));
                }
            }
        });
    }

    /// <summary>The height in metres with the small ridges that the source does not know.</summary>
    public float HeightAt(int x, int y) => heights[(Math.Clamp(y, 0, Sheet.Height - 1) * Sheet.Width) + Math.Clamp(x, 0, Sheet.Width - 1)];

    /// <summary>The difference between high and low in the surroundings.</summary>
    public float ReliefAt(float x, float y) => Between(relief, x, y);

    public float DrynessAt(float x, float y) => Between(dryness, x, y);

    public float WoodsAt(float x, float y) => Between(woods, x, y);

    public Tint ColorAt(int x, int y, float fromShore)
    {
        // Positive where the land rises to the east and south; a combined rise of 150 across the
        // neighbours gives 1.
        var slope = ((HeightAt(x + 1, y) - HeightAt(x - 1, y)) + (HeightAt(x, y + 1) - HeightAt(x, y - 1))) / 150f;
        return LandPainter.ColorAt(x, y, HeightAt(x, y), slope, WoodsAt(x, y), DrynessAt(x, y), fromShore);
    }

    private static (float Dryness, float Woods) FindClimate(Nature nature, int x, int y)
    {
        var (dry, wood, total) = (0d, 0d, 0d);
        foreach (var point in nature.Climate)
        {
            var place = Projection.ToSheet(point[0], point[1]);
            // The weight falls with distance, and the 900 keeps it finite where a climate point
            // lies exactly on the grid point.
            var weight = 1 / Math.Pow(((place.X - x) * (place.X - x)) + ((place.Y - y) * (place.Y - y)) + 900, 1.7);
            (dry, wood, total) = (dry + (weight * point[2]), wood + (weight * point[3]), total + weight);
        }

        return ((float)(dry / total), (float)(wood / total));
    }

    private float Between(float[] grid, float x, float y)
    {
        // The limit just under the last point keeps cell + 1 and the row below inside the grid.
        // For x = 40, u is 2.5, so columns 2 and 3 count half each.
        var (u, v) = (Math.Clamp(x / Step, 0f, columns - 1.001f), Math.Clamp(y / Step, 0f, rows - 1.001f));
        var (left, top) = ((int)u, (int)v);
        (u, v) = (u - left, v - top);
        var cell = (top * columns) + left;
        var upper = grid[cell] + ((grid[cell + 1] - grid[cell]) * u);
        var lower = grid[cell + columns] + ((grid[cell + columns + 1] - grid[cell + columns]) * u);
        return upper + ((lower - upper) * v);
    }
}
