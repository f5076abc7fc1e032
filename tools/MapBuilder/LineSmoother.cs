/*
 * Smooths a traced line by moving its points in alternating passes, then removes those that hardly
 * change its shape. Coasts get fewer rounds than other borders, which keeps more of their detail,
 * but a higher limit for thinning. The ends of an open line never move or vanish, so lines that
 * share an end still meet.
 */
namespace Veyrand.MapBuilder;

/// <summary>Takes the stairs out of a traced line and then every point that one would not miss.</summary>
public static class LineSmoother
{
    public static (float X, float Y)[] Run(List<(float X, float Y)> stairs, bool isRing, bool isCoast)
    {
        var points = stairs.ToArray();
        for (var round = 0; round < (isCoast ? 3 : 10); round++)
        {
            points = Relax(points, isRing, 0.5f);
            // The negative pull pushes points back out after the first pass drew them in, so that
            // the line loses its steps without shrinking much.
            points = Relax(points, isRing, isCoast ? -0.42f : -0.36f);
        }

        return Thin(points, isRing, isCoast ? 0.16f : 0.12f);
    }

    private static (float X, float Y)[] Relax((float X, float Y)[] points, bool isRing, float pull)
    {
        var result = ((float X, float Y)[])points.Clone();
        var last = points.Length - 1;
        for (var i = 0; i <= last; i++)
        {
            if (!isRing && (i == 0 || i == last))
            {
                continue;
            }

            // A ring repeats its first point at the end, so the neighbour across the seam is last
            // - 1 or 1, and both copies move alike.
            var before = points[i == 0 ? last - 1 : i - 1];
            var after = points[i == last ? 1 : i + 1];
            result[i] = (points[i].X + (pull * (((before.X + after.X) / 2) - points[i].X)), points[i].Y + (pull * (((before.Y + after.Y) / 2) - points[i].Y)));
        }

        return result;
    }

    /// <summary>Drops the points whose triangle with their neighbours is smallest, until none is smaller than the limit.</summary>
    public static (float X, float Y)[] Thin((float X, float Y)[] points, bool isRing, float smallestArea)
    {
        var before = new int[points.Length];
        var after = new int[points.Length];
        var area = new float[points.Length];
        var queue = new PriorityQueue<int, float>();
        for (var i = 0; i < points.Length; i++)
        {
            (before[i], after[i]) = (i - 1, i + 1);
        }

        for (var i = 1; i < points.Length - 1; i++)
        {
            Weigh(i);
        }

        var left = points.Length;
        // A ring keeps at least 5 points, its repeated one included. The queue yields the smallest
        // area first, so the first one at the limit ends the work.
        while (left > (isRing ? 5 : 2) && queue.TryDequeue(out var i, out var size) && size < smallestArea)
        {
            // Weighing a point again leaves its old entry in the queue; such entries, and those of
            // removed points, are passed over.
            if (before[i] < 0 || size != area[i] || after[i] < 0)
            {
                continue;
            }

            (after[before[i]], before[after[i]]) = (after[i], before[i]);
            var (previous, next) = (before[i], after[i]);
            (before[i], after[i]) = (-2, -2);
            left--;
            if (previous > 0)
            {
                Weigh(previous);
            }

            if (next < points.Length - 1)
            {
                Weigh(next);
            }
        }

        return points.Where((_, i) => after[i] != -2).ToArray();

        void Weigh(int i)
        {
            var (a, b, c) = (points[before[i]], points[i], points[after[i]]);
            // For (0,0), (1,0.1), (2,0) the area is 0.1, so the middle point would go under either
            // limit that Run uses.
            area[i] = Math.Abs(((b.X - a.X) * (c.Y - a.Y)) - ((c.X - a.X) * (b.Y - a.Y))) / 2;
            queue.Enqueue(i, area[i]);
        }
    }
}
