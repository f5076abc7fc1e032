using Microsoft.Xna.Framework;

namespace Veyrand.Game;

/// <summary>
/// Finds room for a kingdom's name: along the longest stretch of its land, bent as the land bends, as large as fits,
/// and spaced out so that it spans the land.
/// </summary>
public sealed class KingdomNamePlacer(Territories lands, IReadOnlyDictionary<char, float> advances)
{
    private const float SteepestAngle = 1.15f;
    private const float LargestLetters = 42f;
    private const float SmallestLetters = 2.2f;

    private readonly Stack<int> stack = new();

    /// <summary>A letter in its place on the sheet; the size is the height of a capital's line.</summary>
    public readonly record struct Letter(char Sign, Vector2 Place, float Angle, float Size);

    /// <summary>For each country the letters of its name; none where it has no land.</summary>
    public List<Letter>[] Place(IReadOnlyList<string> names)
    {
        var result = names.Select(_ => new List<Letter>()).ToArray();
        var largest = new List<int>[names.Count];
        var seen = new bool[lands.Columns * lands.Rows];
        for (var cell = 0; cell < seen.Length; cell++)
        {
            var country = lands.GetCountry(cell % lands.Columns, cell / lands.Columns);
            if (country >= 0 && country < names.Count && !seen[cell])
            {
                var piece = Collect(cell, country, seen);
                if (largest[country] == null || piece.Count > largest[country].Count)
                {
                    largest[country] = piece;
                }
            }
        }

        for (var country = 0; country < names.Count; country++)
        {
            if (largest[country] is { Count: > 30 } && names[country].Length > 0)
            {
                result[country] = Write(names[country], largest[country]);
            }
        }

        return result;
    }

    /// <summary>The connected land of a country; narrow water does not part it.</summary>
    private List<int> Collect(int start, int country, bool[] seen)
    {
        var piece = new List<int>();
        seen[start] = true;
        stack.Push(start);
        while (stack.TryPop(out var cell))
        {
            piece.Add(cell);
            var (column, row) = (cell % lands.Columns, cell / lands.Columns);
            for (var y = Math.Max(0, row - 2); y <= Math.Min(lands.Rows - 1, row + 2); y++)
            {
                for (var x = Math.Max(0, column - 2); x <= Math.Min(lands.Columns - 1, column + 2); x++)
                {
                    var other = (y * lands.Columns) + x;
                    if (!seen[other] && lands.GetCountry(x, y) == country)
                    {
                        seen[other] = true;
                        stack.Push(other);
                    }
                }
            }
        }

        return piece;
    }

    private List<Letter> Write(string name, List<int> piece)
    {
        var (middle, angle) = FindAxis(piece);
        var along = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        var across = new Vector2(-along.Y, along.X);
        var spans = Measure(piece, middle, along, across, out var first);
        var spine = FitSpine(spans, first);
        var (start, end, size) = FindRoom(name, spans, first, spine);
        var letters = new List<Letter>();
        if (size < SmallestLetters)
        {
            return letters;
        }

        // What is left of the room goes between the letters, within reason.
        var width = name.Sum(sign => advances[sign]) * size;
        var gap = name.Length > 1 ? Math.Clamp(((end - start) * 0.86f - width) / (name.Length - 1), size * 0.06f, size * 1.1f) : 0f;
        var at = ((start + end) / 2f) - ((width + (gap * (name.Length - 1))) / 2f);
        foreach (var sign in name)
        {
            var half = advances[sign] * size / 2f;
            at += half;
            var place = middle + (along * at) + (across * spine.At(at));
            var slope = angle + MathF.Atan(spine.SlopeAt(at));
            letters.Add(new Letter(sign, ToSheet(place), slope, size * Territories.CellSize));
            at += half + gap;
        }

        return letters;
    }

    private Vector2 ToSheet(Vector2 cell) => new(lands.Left + ((cell.X + 0.5f) * Territories.CellSize), lands.Top + ((cell.Y + 0.5f) * Territories.CellSize));

    /// <summary>The direction in which the land is longest, kept readable.</summary>
    private (Vector2 Middle, float Angle) FindAxis(List<int> piece)
    {
        var (x, y) = (0d, 0d);
        foreach (var cell in piece)
        {
            x += cell % lands.Columns;
            y += cell / lands.Columns;
        }

        (x, y) = (x / piece.Count, y / piece.Count);
        var (xx, yy, xy) = (0d, 0d, 0d);
        foreach (var cell in piece)
        {
            var (u, v) = ((cell % lands.Columns) - x, (cell / lands.Columns) - y);
            (xx, yy, xy) = (xx + (u * u), yy + (v * v), xy + (u * v));
        }

        var angle = 0.5 * Math.Atan2(2 * xy, xx - yy);
        var spread = Math.Sqrt(Math.Pow(xx - yy, 2) + (4 * xy * xy)) / (xx + yy);

        // A round land has no direction of its own: there the name lies level.
        angle *= Math.Clamp((spread - 0.12) / 0.25, 0, 1);
        return (new Vector2((float)x, (float)y), Math.Clamp((float)angle, -SteepestAngle, SteepestAngle));
    }

    /// <summary>For each step along the axis the broadest run of land across it.</summary>
    private (float Low, float High)[] Measure(List<int> piece, Vector2 middle, Vector2 along, Vector2 across, out int first)
    {
        var cells = piece.Select(cell => new Vector2(cell % lands.Columns, cell / lands.Columns) - middle)
            .Select(place => (Along: Vector2.Dot(place, along), Across: Vector2.Dot(place, across))).ToList();
        var begin = (int)MathF.Floor(cells.Min(cell => cell.Along));
        first = begin;
        var columns = new List<float>[(int)MathF.Floor(cells.Max(cell => cell.Along)) - begin + 1];
        foreach (var cell in cells)
        {
            (columns[(int)MathF.Floor(cell.Along) - begin] ??= []).Add(cell.Across);
        }

        return columns.Select(column =>
        {
            if (column == null)
            {
                return (0f, 0f);
            }

            column.Sort();
            var best = (Low: column[0], High: column[0]);
            var low = column[0];
            for (var i = 1; i < column.Count; i++)
            {
                low = column[i] - column[i - 1] > 2.5f ? column[i] : low;
                best = column[i] - low > best.High - best.Low ? (low, column[i]) : best;
            }

            return best;
        }).ToArray();
    }

    /// <summary>A gentle bow through the middles of the runs; broad ones pull most.</summary>
    private static Bow FitSpine((float Low, float High)[] spans, int first)
    {
        Span<double> sums = stackalloc double[5];
        Span<double> sides = stackalloc double[3];
        var reach = Math.Max(1f, spans.Length / 2f);
        for (var i = 0; i < spans.Length; i++)
        {
            var weight = Math.Pow(spans[i].High - spans[i].Low, 2);
            var u = (first + i + 0.5) / reach;
            var v = (spans[i].Low + spans[i].High) / 2;
            var power = weight;
            for (var k = 0; k < 5; k++)
            {
                sums[k] += power;
                if (k < 3)
                {
                    sides[k] += power * v;
                }

                power *= u;
            }
        }

        // Least squares for v = a + b u + c u u, with a little weight that keeps the bow flat.
        sums[4] += sums[0] * 0.02;
        var matrix = new[,] { { sums[0], sums[1], sums[2], sides[0] }, { sums[1], sums[2], sums[3], sides[1] }, { sums[2], sums[3], sums[4], sides[2] } };
        for (var i = 0; i < 3; i++)
        {
            for (var j = 0; j < 3; j++)
            {
                if (j != i && Math.Abs(matrix[i, i]) > 1e-9)
                {
                    var share = matrix[j, i] / matrix[i, i];
                    for (var k = i; k < 4; k++)
                    {
                        matrix[j, k] -= share * matrix[i, k];
                    }
                }
            }
        }

        double Solve(int i) => Math.Abs(matrix[i, i]) > 1e-9 ? matrix[i, 3] / matrix[i, i] : 0;
        var bend = Math.Clamp(Solve(2) / reach / reach, -0.35 / reach, 0.35 / reach);
        return new Bow((float)Solve(0), (float)Math.Clamp(Solve(1) / reach, -0.5, 0.5), (float)bend);
    }

    /// <summary>The largest letters for which a stretch is long and high enough.</summary>
    private (float Start, float End, float Size) FindRoom(string name, (float Low, float High)[] spans, int first, Bow spine)
    {
        var width = name.Sum(sign => advances[sign]) + (0.08f * (name.Length - 1));
        for (var size = LargestLetters; size >= SmallestLetters; size *= 0.93f)
        {
            var (bestStart, bestEnd) = (0, 0);
            var start = 0;
            for (var i = 0; i <= spans.Length; i++)
            {
                var at = i < spans.Length ? spine.At(first + i + 0.5f) : 0f;
                if (i < spans.Length && at - spans[i].Low >= size * 0.5f && spans[i].High - at >= size * 0.5f)
                {
                    continue;
                }

                (bestStart, bestEnd) = i - start > bestEnd - bestStart ? (start, i) : (bestStart, bestEnd);
                start = i + 1;
            }

            if (bestEnd - bestStart >= width * size * 1.06f)
            {
                return (first + bestStart, first + bestEnd, size);
            }
        }

        return (0f, 0f, 0f);
    }

    private readonly record struct Bow(float Offset, float Slope, float Bend)
    {
        public float At(float along) => Offset + (Slope * along) + (Bend * along * along);

        public float SlopeAt(float along) => Slope + (2f * Bend * along);
    }
}
