/*
 * Cleans up the province map in place: labels gives the owner of each pixel, with 0 for water, and
 * lands tells which land it belongs to. Run first smooths borders, then gives cut-off pieces to
 * neighbours, then removes diagonal contacts. The order matters, as smoothing can cut off pieces,
 * and both earlier steps can leave pixels touching by corners. FindPieces and Around serve the
 * middle step.
 */
namespace Veyrand.MapBuilder;

/// <summary>Removes scraps, slivers and corners that only touch, so that every province is a clean shape.</summary>
public sealed class Tidying(byte[] labels, int[] lands)
{
    private const int Width = Sheet.Width;
    private const int Height = Sheet.Height;

    public void Run()
    {
        for (var round = 0; round < 4; round++)
        {
            FollowMajority(2);
        }

        JoinScraps();
        PartCorners();
    }

    /// <summary>Each border pixel takes the owner that most of the land around it has.</summary>
    private void FollowMajority(int reach)
    {
        // Reads come from a copy, so the result does not depend on the order of rows or on what
        // other threads have written.
        var before = (byte[])labels.Clone();
        // Leaves a margin of reach pixels, so that the window stays on the sheet. Each worker has
        // its own counts, which must be back at zero for the next pixel.
        Parallel.For(reach, Height - reach, () => new int[256], (y, _, counts) =>
        {
            for (var x = reach; x < Width - reach; x++)
            {
                var pixel = (y * Width) + x;
                var here = before[pixel];
                if (here == 0 ||
                    (SameOrWater(pixel - reach) && SameOrWater(pixel + reach) && SameOrWater(pixel - (reach * Width)) && SameOrWater(pixel + (reach * Width))))
                {
                    continue;
                }

                var best = here;
                // Pass 0 counts the owners in the window, pass 1 sets the used counts back to zero
                // without clearing all 256. With 15 pixels of owner 3 and 10 of owner 5, the pixel
                // goes to 3. In a tie the owner that reaches the count first wins.
                for (var pass = 0; pass < 2; pass++)
                {
                    for (var j = -reach; j <= reach; j++)
                    {
                        for (var i = -reach; i <= reach; i++)
                        {
                            var other = pixel + (j * Width) + i;
                            if (before[other] == 0 || lands[other] != lands[pixel])
                            {
                                continue;
                            }

                            if (pass == 1)
                            {
                                counts[before[other]] = 0;
                            }
                            else if (++counts[before[other]] > counts[best])
                            {
                                best = before[other];
                            }
                        }
                    }
                }

                labels[pixel] = best;

                bool SameOrWater(int other) => before[other] == here || before[other] == 0;
            }

            return counts;
        }, _ => { });
    }

    /// <summary>A piece cut off from its province joins the neighbour that it touches most.</summary>
    private void JoinScraps()
    {
        // Joining pieces changes the neighbours of others, so they are searched anew, at most
        // three times.
        for (var round = 0; round < 3; round++)
        {
            var pieces = FindPieces();
            // Kept for each land separately, so a province on two islands may keep a piece on
            // both.
            var largest = new Dictionary<(int Land, byte Owner), int>();
            foreach (var piece in pieces)
            {
                var key = (lands[piece[0]], labels[piece[0]]);
                largest[key] = Math.Max(largest.GetValueOrDefault(key), piece.Count);
            }

            var changed = false;
            foreach (var piece in pieces)
            {
                var owner = labels[piece[0]];
                // Even the largest piece of a province goes to a neighbour if it has 250 pixels or
                // fewer and touches one.
                if (piece.Count == largest[(lands[piece[0]], owner)] && piece.Count > 250)
                {
                    continue;
                }

                var touches = new int[256];
                foreach (var pixel in piece)
                {
                    foreach (var other in Around(pixel))
                    {
                        if (labels[other] != 0 && labels[other] != owner)
                        {
                            touches[labels[other]]++;
                        }
                    }
                }

                // The index in touches is the owner. For a piece without neighbours, such as a
                // whole island, the maximum is 0 and it keeps its owner. Wild pieces of more than
                // 4000 pixels stay too.
                var neighbour = Array.IndexOf(touches, touches.Max());
                if (touches[neighbour] > 0 && !(owner == ProvinceGrowth.Wild && piece.Count > 4000))
                {
                    piece.ForEach(pixel => labels[pixel] = (byte)neighbour);
                    changed = true;
                }
            }

            if (!changed)
            {
                break;
            }
        }
    }

    private List<List<int>> FindPieces()
    {
        var seen = new bool[labels.Length];
        var pieces = new List<List<int>>();
        var stack = new Stack<int>();
        for (var start = 0; start < labels.Length; start++)
        {
            if (labels[start] == 0 || seen[start])
            {
                continue;
            }

            var piece = new List<int>();
            seen[start] = true;
            stack.Push(start);
            while (stack.Count > 0)
            {
                var pixel = stack.Pop();
                piece.Add(pixel);
                foreach (var other in Around(pixel))
                {
                    if (!seen[other] && labels[other] == labels[start])
                    {
                        seen[other] = true;
                        stack.Push(other);
                    }
                }
            }

            pieces.Add(piece);
        }

        return pieces;
    }

    /// <summary>Where two provinces touch only by their corners, one of them takes a third pixel.</summary>
    private void PartCorners()
    {
        // Repeats until a pass changes nothing, as a new owner can make a corner contact in a
        // square already passed.
        for (var changed = true; changed;)
        {
            changed = false;
            for (var y = 0; y < Height - 1; y++)
            {
                for (var x = 0; x < Width - 1; x++)
                {
                    var pixel = (y * Width) + x;
                    // A square of two by two, a and b above c and d. With 1 2 above 3 1 the ones
                    // meet by a corner; b becomes 1 and joins them.
                    var (a, b, c, d) = (labels[pixel], labels[pixel + 1], labels[pixel + Width], labels[pixel + Width + 1]);
                    if ((a == d && a != b && a != c) || (b == c && b != a && b != d))
                    {
                        labels[pixel + 1] = a;
                        labels[pixel + Width] = c == b ? a : c;
                        changed = true;
                    }
                }
            }
        }
    }

    /// <summary>
    /// Yields the pixels left, right, above and below. At an edge it leaves out those beyond, where
    /// plain index arithmetic would land in the neighbouring row or outside the array.
    /// </summary>
    private static IEnumerable<int> Around(int pixel)
    {
        var x = pixel % Width;
        if (x > 0)
        {
            yield return pixel - 1;
        }

        if (x < Width - 1)
        {
            yield return pixel + 1;
        }

        if (pixel >= Width)
        {
            yield return pixel - Width;
        }

        if (pixel < Width * (Height - 1))
        {
            yield return pixel + Width;
        }
    }
}
