/*
 * Traces the borders in a picture of owners along the corners between pixels, of which there are
 * one more than pixels each way. Run first follows the lines that start where three or more
 * borders meet, then the closed loops that are left. Follow walks one line, marks its edges and
 * has it smoothed, and JoinRings strings the finished lines together into rings with their owner
 * on the left. The marks and the list of lines belong to the instance and are not cleared, so one
 * tracer serves one picture.
 */
namespace Veyrand.MapBuilder;

/// <summary>
/// Follows the edges between owners and turns them into smooth lines. Two neighbours share one line, so that
/// nothing gapes or overlaps; the rings of every owner are put together from these lines.
/// </summary>
public sealed class BorderTracer(byte[] labels, int width, int height)
{
    /// <summary>
    /// Right, down, left, up: clockwise on the sheet. Beside, EdgeIndex and JoinRings count on this
    /// order, and (way + 2) % 4 is always the way back.
    /// </summary>
    private static readonly (int X, int Y)[] Ways = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    /// <summary>
    /// Two marks for each corner, one for the edge to its right and one for the edge below it.
    /// </summary>
    private readonly bool[] walked = new bool[(width + 1) * (height + 1) * 2];
    private readonly List<Arc> arcs = [];

    /// <summary>A line between the owner on its left and the one on its right.</summary>
    public sealed class Arc
    {
        public byte Left;
        public byte Right;
        public (float X, float Y)[] Points;
        /// <summary>
        /// Corners are numbered row by row, as y * (width + 1) + x.
        /// </summary>
        public int StartCorner;
        public int EndCorner;
        /// <summary>
        /// The way in which the line leaves its first corner, or -1 for a loop that meets no other
        /// line.
        /// </summary>
        public int StartWay;
        /// <summary>
        /// The way from the last corner back into the line, so that JoinRings can treat both ends
        /// alike.
        /// </summary>
        public int EndWay;
        /// <summary>
        /// Measured along the smoothed points. Thin copies it unchanged, so a thinned line still
        /// tells its full length.
        /// </summary>
        public float Length;

        /// <summary>
        /// Equal corners are not enough, since a line may leave a junction and come back to it; the
        /// -1 tells a free loop from such a line.
        /// </summary>
        public bool IsRing => StartCorner == EndCorner && StartWay < 0;

        public Arc Thin(float smallestArea)
        {
            var copy = (Arc)MemberwiseClone();
            copy.Points = LineSmoother.Thin(Points, IsRing, smallestArea);
            return copy;
        }
    }

    /// <summary>All lines, and each owner's rings (the outer ones run one way round, holes the other).</summary>
    public sealed record Shapes(List<Arc> Arcs, List<(float X, float Y)[]>[] Rings)
    {
        /// <summary>The same shapes with fewer points, for looking at them from afar.</summary>
        public Shapes Thin(float smallestArea)
        {
            // Each line is thinned once and both owners get the result, so they still fit
            // together. The corners and ways at its ends stay, and the rings can be joined again
            // from them.
            var thinned = Arcs.ConvertAll(arc => arc.Thin(smallestArea));
            return new Shapes(thinned, JoinRings(thinned));
        }
    }

    public Shapes Run()
    {
        for (var y = 0; y <= height; y++)
        {
            for (var x = 0; x <= width; x++)
            {
                if (CountWays(x, y) > 2)
                {
                    for (var way = 0; way < 4; way++)
                    {
                        // IsBorder has to be asked first: a way that leads off the sheet has 0 on
                        // both sides and is no border, while its edge index could fall outside the
                        // array.
                        if (IsBorder(x, y, way) && !Walked(x, y, way))
                        {
                            Follow(x, y, way, isRing: false);
                        }
                    }
                }
            }
        }

        // Has to follow the first pass, which leaves only loops without a junction. Every loop has
        // a level edge somewhere, so looking to the right from each corner finds them all.
        for (var y = 0; y <= height; y++)
        {
            for (var x = 0; x <= width; x++)
            {
                if (IsBorder(x, y, 0) && !Walked(x, y, 0))
                {
                    Follow(x, y, 0, isRing: true);
                }
            }
        }

        return new Shapes(arcs, JoinRings(arcs));
    }

    /// <summary>
    /// Everything beyond the sheet counts as owner 0, so land that reaches the edge of the sheet
    /// gets a closed outline too.
    /// </summary>
    private byte At(int x, int y) => x < 0 || y < 0 || x >= width || y >= height ? (byte)0 : labels[(y * width) + x];

    /// <summary>The owners beside the edge that leaves a corner (y runs down, so "left" is seen on the printed sheet).</summary>
    private (byte Left, byte Right) Beside(int x, int y, int way) => way switch
    {
        0 => (At(x, y - 1), At(x, y)),
        1 => (At(x, y), At(x - 1, y)),
        2 => (At(x - 1, y), At(x - 1, y - 1)),
        _ => (At(x - 1, y - 1), At(x, y - 1)),
    };

    private bool IsBorder(int x, int y, int way)
    {
        var (left, right) = Beside(x, y, way);
        return left != right;
    }

    /// <summary>
    /// Goes once round the four pixels at a corner and counts the changes, which makes 0, 2, 3 or
    /// 4. Owners 1, 1, 2, 2 give 2, a line passing through; 1, 1, 2, 3 give 3, a junction.
    /// </summary>
    private int CountWays(int x, int y)
    {
        var (a, b, c, d) = (At(x - 1, y - 1), At(x, y - 1), At(x, y), At(x - 1, y));
        return (a != b ? 1 : 0) + (b != c ? 1 : 0) + (c != d ? 1 : 0) + (d != a ? 1 : 0);
    }

    /// <summary>
    /// Gives an edge the same number from both of its ends. With a width of 10, going right from
    /// (3, 2) gives (22 + 3) * 2 = 50, and so does going left from (4, 2).
    /// </summary>
    private int EdgeIndex(int x, int y, int way) => way switch
    {
        0 => ((y * (width + 1)) + x) * 2,
        1 => (((y * (width + 1)) + x) * 2) + 1,
        2 => ((y * (width + 1)) + x - 1) * 2,
        _ => ((((y - 1) * (width + 1)) + x) * 2) + 1,
    };

    private bool Walked(int x, int y, int way) => walked[EdgeIndex(x, y, way)];

    private void Follow(int x, int y, int way, bool isRing)
    {
        var (left, right) = Beside(x, y, way);
        var arc = new Arc { Left = left, Right = right, StartCorner = (y * (width + 1)) + x, StartWay = isRing ? -1 : way };
        var points = new List<(float X, float Y)> { (x, y) };
        while (true)
        {
            walked[EdgeIndex(x, y, way)] = true;
            x += Ways[way].X;
            y += Ways[way].Y;
            points.Add((x, y));
            if ((y * (width + 1)) + x == arc.StartCorner && isRing)
            {
                break;
            }

            if (CountWays(x, y) > 2)
            {
                break;
            }

            // Exactly two borders meet here, so without the way back one is left. The same two
            // owners stay beside it, and the pair read at the first edge holds for the whole line.
            way = Enumerable.Range(0, 4).First(next => next != (way + 2) % 4 && IsBorder(x, y, next));
        }

        arc.EndCorner = (y * (width + 1)) + x;
        arc.EndWay = (way + 2) % 4;
        arc.Points = LineSmoother.Run(points, isRing, isCoast: left == 0 || right == 0);
        for (var i = 1; i < arc.Points.Length; i++)
        {
            arc.Length += MathF.Sqrt(MathF.Pow(arc.Points[i].X - arc.Points[i - 1].X, 2) + MathF.Pow(arc.Points[i].Y - arc.Points[i - 1].Y, 2));
        }

        arcs.Add(arc);
    }

    private static List<(float X, float Y)[]>[] JoinRings(List<Arc> arcs)
    {
        var rings = new List<(float X, float Y)[]>[256];
        for (var i = 0; i < rings.Length; i++)
        {
            rings[i] = [];
        }

        var leaving = new Dictionary<(int Corner, int Way), (int Arc, bool Forward)>();
        for (var i = 0; i < arcs.Count; i++)
        {
            if (arcs[i].IsRing)
            {
                rings[arcs[i].Left].Add(arcs[i].Points);
                // Turned round, so that the owner on the right also has its land on the left of
                // its ring.
                rings[arcs[i].Right].Add(arcs[i].Points.Reverse().ToArray());
                continue;
            }

            leaving[(arcs[i].StartCorner, arcs[i].StartWay)] = (i, true);
            leaving[(arcs[i].EndCorner, arcs[i].EndWay)] = (i, false);
        }

        // Two sides for each line: 2 * i runs forward for the owner on the left, 2 * i + 1
        // backward for the one on the right. Each side ends up in exactly one ring.
        var used = new bool[arcs.Count * 2];
        for (var start = 0; start < used.Length; start++)
        {
            if (used[start] || arcs[start / 2].IsRing)
            {
                continue;
            }

            var owner = start % 2 == 0 ? arcs[start / 2].Left : arcs[start / 2].Right;
            var ring = new List<(float X, float Y)>();
            for (var side = start; !used[side];)
            {
                used[side] = true;
                var arc = arcs[side / 2];
                var forward = side % 2 == 0;
                // The last point is left out because the next line begins with it.
                ring.AddRange((forward ? arc.Points : arc.Points.Reverse()).Take(arc.Points.Length - 1));
                var (corner, back) = forward ? (arc.EndCorner, arc.EndWay) : (arc.StartCorner, arc.StartWay);
                // After arriving rightwards the way back is 2, so the turns try 3 (up, the left
                // hand), 0, 1 and last 2. Pieces of one owner that touch only at a corner thus
                // stay separate rings.
                for (var turn = 1; turn <= 4; turn++)
                {
                    // The owner lies on the left: the next edge is the first one counted from the way back, on that side.
                    if (leaving.TryGetValue((corner, (back + turn) % 4), out var next))
                    {
                        side = (next.Arc * 2) + (next.Forward ? 0 : 1);
                        break;
                    }
                }
            }

            ring.Add(ring[0]);
            rings[owner].Add(ring.ToArray());
        }

        return rings;
    }
}
