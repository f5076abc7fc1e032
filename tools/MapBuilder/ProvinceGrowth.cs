/*
 * Divides the land among provinces by letting waves run out from their seeds on a grid of half the
 * sheet's resolution. Run first measures how slow each cell is, which also fills the land ids that
 * planting needs, then plants the seeds and spreads them in order of arrival time. Lands without a
 * seed are given away as a whole, and Refine carries the owners over to full resolution. The
 * stages share the arrays land, owner, arrival and settled, so their order matters and an instance
 * serves for one run.
 */
using Veyrand.Core.Realm;

namespace Veyrand.MapBuilder;

/// <summary>
/// Lets every province grow from its place over the land until it meets its neighbours. Rivers and mountains slow
/// it down, so that borders come to lie on them; noise bends what would else be straight.
/// </summary>
public sealed class ProvinceGrowth
{
    /// <summary>Land that belongs to nobody.</summary>
    public const byte Wild = 255;

    /// <summary>Growth happens on a coarser grid, this many pixels of the sheet wide.</summary>
    private const int Step = 2;

    /// <summary>No province reaches farther than this over land, in pixels of the sheet.</summary>
    private const float LongestReach = 760f;

    private const float SeaSlowness = 4f;

    private readonly int width = Sheet.Width / Step;
    private readonly int height = Sheet.Height / Step;
    private readonly Sheet sheet;
    private readonly PlaceList places;
    private readonly Nature nature;
    private readonly int[] land;
    /// <summary>
    /// Ids are stored as bytes; 0 means no owner and 255 is Wild, which leaves 1 to 254 for
    /// provinces.
    /// </summary>
    private readonly byte[] owner;
    private readonly float[] arrival;
    /// <summary>
    /// Once a cell is settled, its arrival time is final and Spread no longer changes it.
    /// </summary>
    private readonly bool[] settled;
    private readonly PriorityQueue<int, float> front = new();

    public ProvinceGrowth(Sheet sheet, PlaceList places, Nature nature)
    {
        this.sheet = sheet;
        this.places = places;
        this.nature = nature;
        land = new int[width * height];
        owner = new byte[width * height];
        arrival = new float[width * height];
        settled = new bool[width * height];
    }

    /// <summary>The owner of each pixel of the sheet: a province's id, <see cref="Wild"/>, or 0 for water.</summary>
    public byte[] Run()
    {
        var slowness = MeasureSlowness();
        Array.Fill(arrival, float.MaxValue);
        PlantSeeds();
        Spread(slowness, acrossWater: false);
        GiveAwayIslands();
        var labels = Refine();
        new Tidying(labels, sheet.Lands).Run();
        return labels;
    }

    private float[] MeasureSlowness()
    {
        var slowness = new float[width * height];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
            {
                var cell = (y * width) + x;
                var (fullX, fullY) = (x * Step, y * Step);
                for (var i = 0; i < Step * Step && land[cell] == 0; i++)
                {
                    // The first land found among the 4 pixels counts, so a cell is water only if
                    // all of them are.
                    land[cell] = sheet.Lands[((fullY + (i / Step)) * Sheet.Width) + fullX + (i % Step)];
                }

                if (land[cell] == 0)
                {
                    slowness[cell] = SeaSlowness;
                    continue;
                }

                var here = sheet.HeightAt(fullX, fullY);
                var slope = Math.Abs(sheet.HeightAt(fullX + 6, fullY) - here) + Math.Abs(sheet.HeightAt(fullX, fullY + 6) - here);
                var river = sheet.Rivers[(fullY * Sheet.Width) + fullX] / 255f;
                var noise = MapNoise.Fractal(fullX / 90f, fullY / 90f, 4, 1);
                // With noise 0, slope 130 and height 1100 this is 1 + 0.5 + 0.5 = 2; a river at
                // full strength adds 14, so waves from both sides tend to meet there.
                slowness[cell] = MathF.Exp(1.5f * noise) + Math.Min(2.5f, (slope / 260f) + (here / 2200f)) + (river * 14f);
            }
        });
        return slowness;
    }

    private void PlantSeeds()
    {
        foreach (var province in places.Provinces)
        {
            Plant(province.Name, province.At, (byte)province.Id, 0f);
        }

        // Wilds come after the provinces and start 25 later, so a province has first choice of
        // cell and a head start.
        foreach (var wild in nature.Wilds)
        {
            foreach (var at in wild.At)
            {
                Plant(wild.Name, at, Wild, 25f);
            }
        }
    }

    private void Plant(string name, double[] at, byte id, float delay)
    {
        var (sheetX, sheetY) = Projection.ToSheet(at[0], at[1]);
        var (x, y) = ((int)(sheetX / Step), (int)(sheetY / Step));
        // A place off the sheet gets no seed and raises no error.
        if (x < 0 || y < 0 || x >= width || y >= height)
        {
            return;
        }

        // Looks in growing squares for free land, up to 11 cells or 22 pixels away, since a place
        // on the coast may fall on a water cell.
        for (var reach = 0; reach < 12; reach++)
        {
            for (var j = -reach; j <= reach; j++)
            {
                for (var i = -reach; i <= reach; i++)
                {
                    var cell = (Math.Clamp(y + j, 0, height - 1) * width) + Math.Clamp(x + i, 0, width - 1);
                    if (land[cell] != 0 && owner[cell] == 0)
                    {
                        owner[cell] = id;
                        arrival[cell] = delay;
                        front.Enqueue(cell, delay);
                        return;
                    }
                }
            }
        }

        // A wild place without free land nearby is passed over, but a province must have a seed.
        if (id != Wild)
        {
            throw new InvalidDataException($"{name} lies in the sea: {at[0]}, {at[1]}");
        }
    }

    /// <summary>Fast marching: each cell is reached at the time that a wave of that speed would need.</summary>
    private void Spread(float[] slowness, bool acrossWater)
    {
        while (front.TryDequeue(out var cell, out var time))
        {
            // The queue cannot lower an entry, so Reach adds a cell again when it finds a shorter
            // time; the outdated entries are dropped here.
            if (settled[cell] || time > arrival[cell])
            {
                continue;
            }

            settled[cell] = true;
            // The limit applies to travel time: at a slowness of 2 it is met after about 380
            // pixels. The owner must change before the neighbours are reached, so that they
            // inherit Wild.
            if (owner[cell] != Wild && time > LongestReach)
            {
                owner[cell] = Wild;
            }

            // The tests on x keep a step sideways from wrapping into the row above or below.
            var x = cell % width;
            Reach(cell, cell - 1, x > 0);
            Reach(cell, cell + 1, x < width - 1);
            Reach(cell, cell - width, cell >= width);
            Reach(cell, cell + width, cell < land.Length - width);
        }

        void Reach(int from, int cell, bool inside)
        {
            // Without acrossWater the wave stays on cells with the same land id, so it never
            // leaves its landmass.
            if (!inside || settled[cell] || (!acrossWater && land[cell] != land[from]))
            {
                return;
            }

            var x = cell % width;
            var across = Math.Min(x > 0 ? Known(cell - 1, cell) : float.MaxValue, x < width - 1 ? Known(cell + 1, cell) : float.MaxValue);
            var along = Math.Min(
                cell >= width ? Known(cell - width, cell) : float.MaxValue, cell < land.Length - width ? Known(cell + width, cell) : float.MaxValue);
            var pace = slowness[cell] * Step;
            var (early, late) = across < along ? (across, along) : (along, across);
            // If one side is too late to help, the wave comes straight from the other; otherwise
            // both combine. With pace 2 and both sides at 10 the time is about 11.41, not 12,
            // which keeps fronts round instead of diamond-shaped.
            var time = late - early >= pace
                ? early + pace
                : (early + late + MathF.Sqrt((2 * pace * pace) - ((late - early) * (late - early)))) / 2;
            if (time < arrival[cell])
            {
                arrival[cell] = time;
                owner[cell] = owner[from];
                front.Enqueue(cell, time);
            }
        }

        // Only settled neighbours count, because the time of any other may still fall.
        float Known(int cell, int target) => settled[cell] && (acrossWater || land[cell] == land[target]) ? arrival[cell] : float.MaxValue;
    }

    /// <summary>An island where no province began goes as a whole to the nearest shore, if that is near enough.</summary>
    private void GiveAwayIslands()
    {
        var near = new Queue<int>();
        var shore = new byte[land.Length];
        var distance = new int[land.Length];
        for (var cell = 0; cell < land.Length; cell++)
        {
            // The search starts from all settled cells at once, wild ones included, and crosses
            // water and land alike.
            if (settled[cell] && owner[cell] != 0)
            {
                shore[cell] = owner[cell];
                near.Enqueue(cell);
            }
        }

        var lord = new Dictionary<int, byte>();
        while (near.TryDequeue(out var cell))
        {
            var x = cell % width;
            Visit(cell, cell - 1, x > 0);
            Visit(cell, cell + 1, x < width - 1);
            Visit(cell, cell - width, cell >= width);
            Visit(cell, cell + width, cell < land.Length - width);
        }

        for (var cell = 0; cell < land.Length; cell++)
        {
            if (land[cell] != 0 && owner[cell] == 0)
            {
                // A land that the search did not reach becomes Wild.
                owner[cell] = lord.GetValueOrDefault(land[cell], Wild);
            }
        }

        void Visit(int from, int cell, bool inside)
        {
            if (!inside || shore[cell] != 0)
            {
                return;
            }

            shore[cell] = shore[from];
            distance[cell] = distance[from] + 1;
            if (land[cell] != 0)
            {
                // Cells are visited nearest first and TryAdd keeps the first entry, so the closest
                // shore decides for the whole island. At 55 cells, 110 pixels, it still joins; at
                // 56 it becomes Wild.
                lord.TryAdd(land[cell], distance[cell] * Step > 110 ? Wild : shore[cell]);
            }

            near.Enqueue(cell);
        }
    }

    /// <summary>From the coarse grid to every pixel of the sheet, with finely trembling borders.</summary>
    private byte[] Refine()
    {
        var labels = new byte[Sheet.Width * Sheet.Height];
        Parallel.For(0, Sheet.Height, y =>
        {
            for (var x = 0; x < Sheet.Width; x++)
            {
                var pixel = (y * Sheet.Width) + x;
                var here = sheet.Lands[pixel];
                if (here == 0)
                {
                    continue;
                }

                // On a river of strength 255 only 0.15 of the bending remains, so borders that
                // follow rivers stay close to them.
                var tremble = 1f - (sheet.Rivers[pixel] / 300f);
                var bentX = x + (tremble * 15f * MapNoise.Fractal(x / 42f, y / 42f, 4, 21));
                var bentY = y + (tremble * 15f * MapNoise.Fractal(x / 42f, y / 42f, 4, 22));
                labels[pixel] = Look(here, (int)bentX / Step, (int)bentY / Step);
                // The bent position may fall in water or on another land. The search then goes
                // around the true position, up to 3 cells out in eight directions, and a pixel
                // that finds nothing leaves this loop with 0.
                for (var reach = 0; labels[pixel] == 0 && reach < 4; reach++)
                {
                    for (var side = 0; side < 9 && labels[pixel] == 0; side++)
                    {
                        labels[pixel] = Look(here, (x / Step) + (((side % 3) - 1) * reach), (y / Step) + (((side / 3) - 1) * reach));
                    }
                }
            }
        });
        return labels;
    }

    private byte Look(int here, int x, int y)
    {
        var cell = (Math.Clamp(y, 0, height - 1) * width) + Math.Clamp(x, 0, width - 1);
        // Comparing land ids keeps a pixel from taking its owner from across a strait.
        return land[cell] == here ? owner[cell] : (byte)0;
    }
}
