/*
 * Tries many parabolic bows over each country's cells and lays the letters of its name along the
 * one that scores best. Place first has MeasureRoom work out how large a letter each cell can
 * hold, then sorts the cells by country and runs Write for several names in parallel. Write rates
 * bows with Try, which walks outwards from the middle through RoomAt, and gives the winner to
 * Spread to place the letters. The workers share the fields and only read them, so the room must
 * be complete before they start. Lengths are in cells until the results are scaled to the sheet.
 */
using System.Globalization;
using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>
/// Finds room for a kingdom's name: the bow across its land on which the letters can be largest. They may hang over
/// the sea a little, but not over a neighbour.
/// </summary>
public sealed class KingdomNamePlacer
{
    private const float LargestLetters = 44f;
    private const float SmallestLetters = 1.6f;
    private const int Centers = 110;

    /// <summary>The share of a letter's line that must keep clear of neighbours and of the sea.</summary>
    private const float ClearOfNeighbours = 0.42f;
    private const float ClearOfSea = 0.17f;

    /// <summary>
    /// From -1 to 1 radian in steps of a quarter.
    /// </summary>
    private static readonly float[] Angles = Enumerable.Range(-4, 9).Select(step => step * 0.25f).ToArray();
    /// <summary>
    /// The straight bow comes first, so it wins a tie with a bent one at the same centre and angle.
    /// </summary>
    private static readonly float[] Bends = [0f, -0.5f, 0.5f, -1f, 1f];

    private Territories lands;
    private RectangleF window;
    private IReadOnlyDictionary<string, float> advances;

    // These stay for the next time that borders move.
    private float[] room = [];
    private float[] toEdge = [];

    /// <summary>Writes these countries' names, given by index; one without enough land gets no letters. One order at a time.</summary>
    public Dictionary<int, CurvedName> Place(
        IReadOnlyDictionary<int, string> names, Territories lands, RectangleF window, IReadOnlyDictionary<string, float> advances)
    {
        (this.lands, this.window, this.advances) = (lands, window, advances);
        MeasureRoom();
        var cells = names.ToDictionary(name => name.Key, _ => new List<int>());
        for (var cell = 0; cell < room.Length; cell++)
        {
            if (cells.TryGetValue(lands.GetCountry(cell), out var list))
            {
                list.Add(cell);
            }
        }

        // A name without cells or text must not reach Write, which divides by the number of
        // provinces and picks a cell from the list.
        return names.AsParallel().WithDegreeOfParallelism(3)
            .Select(
                name => (name.Key, Name: cells[name.Key].Count > 0 && name.Value.Length > 0 ? Write(name.Value, name.Key, cells[name.Key]) : new CurvedName()))
            .ToDictionary(name => name.Key, name => name.Name);
    }

    /// <summary>For each cell the largest letters that could stand there.</summary>
    private void MeasureRoom()
    {
        var (columns, rows) = (lands.Columns, lands.Rows);
        if (room.Length != columns * rows)
        {
            (room, toEdge) = (new float[columns * rows], new float[columns * rows]);
        }

        // The same array under another name: it holds distances until the last loop turns them
        // into letter sizes in place.
        var toNeighbour = room;
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var cell = (row * columns) + column;
                // A negative country counts as sea. Cells there or outside the window start at
                // distance 0, so letters also keep away from the window's edge.
                var here = lands.GetCountry(cell);
                (toNeighbour[cell], toEdge[cell]) = (1e6f, here < 0 || !IsInWindow(column, row) ? 0f : 1e6f);
                foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(column + 1, row), (column, row + 1), (column - 1, row), (column, row - 1)])
                {
                    if (x >= 0 && y >= 0 && x < columns && y < rows && lands.GetCountry(x, y) is var other && other != here)
                    {
                        // The border runs between two cells, half a cell from the middle of each.
                        // A coast sets only toEdge; a border between two countries sets both
                        // distances.
                        toEdge[cell] = Math.Min(toEdge[cell], 0.5f);
                        toNeighbour[cell] = here >= 0 && other >= 0 ? 0.5f : toNeighbour[cell];
                    }
                }
            }
        }

        GridDistance.Spread(toNeighbour, columns, rows);
        GridDistance.Spread(toEdge, columns, rows);
        for (var cell = 0; cell < room.Length; cell++)
        {
            // The nearer limit decides: 2.1 cells from a neighbour allow letters of 5, 1.7 cells
            // from the sea allow 10, so the room is 5.
            room[cell] = Math.Min(toNeighbour[cell] / ClearOfNeighbours, toEdge[cell] / ClearOfSea);
        }
    }

    private bool IsInWindow(int column, int row) =>
        window.Contains(new RectangleF(lands.Left + (column * Territories.CellSize), lands.Top + (row * Territories.CellSize), 0f, 0f));

    private CurvedName Write(string text, int country, List<int> cells)
    {
        var name = LetterSheet.Spell(text.ToUpper(CultureInfo.CurrentCulture));
        // The length of the name at letter size 1, with the smallest gaps between letters. Each
        // sign must have an entry in advances.
        var width = name.Sum(sign => advances[sign]) + (0.07f * (name.Count - 1));
        // The side of a square with as many cells, used to make bends and distances relative to
        // the size of the land.
        var reach = MathF.Sqrt(cells.Count);
        var middle = FindHeart(cells);
        var best = default(Bow);
        // Takes an even sample of the cells: 1000 of them give a step of 9 and 112 centres, while
        // fewer than 220 are all tried.
        for (var i = 0; i < cells.Count; i += Math.Max(1, cells.Count / Centers))
        {
            var center = PlaceOf(cells[i]);
            // Letters are never larger than the room at their centre, so this spot could reach at
            // most 70 percent of the best size. It also passes over cells without room while
            // nothing has been found.
            if (room[cells[i]] <= best.Size * 0.7f)
            {
                continue;
            }

            foreach (var angle in Angles)
            {
                foreach (var bend in Bends)
                {
                    var bow = Try(new Bow(center, angle, bend * 0.45f / reach), country, width);
                    // Distance from the middle costs up to 55 percent. With a reach of 30, a
                    // centre 12 cells away keeps 0.725 of its score, and from 24 cells on it keeps
                    // 0.45.
                    bow.Score *= 1f - (0.55f * Math.Min(1f, (center - middle).Length() / reach / 0.8f));
                    best = bow.Score > best.Score ? bow : best;
                }
            }
        }

        var written = best.Size < SmallestLetters ? new CurvedName() : Spread(name, best);
        // The middle can fall outside the land, so the heart is one of its own cells: roomy, but
        // near the middle. It is set even when the letters are too small to be written.
        var heart = cells.MaxBy(cell => room[cell] - (PlaceOf(cell) - middle).Length());
        written.Heart = new Vector2(lands.Left, lands.Top) + ((PlaceOf(heart) + new Vector2(0.5f)) * Territories.CellSize);
        (written.Text, written.Area) = (text, cells.Count);
        return written;
    }

    private Vector2 PlaceOf(int cell) => new(cell % lands.Columns, cell / lands.Columns);

    /// <summary>The middle of the kingdom's provinces; a vast desert counts no more than a small, rich one.</summary>
    private Vector2 FindHeart(List<int> cells)
    {
        // Averages each province first: one of 1000 cells around column 10 and one of 10 cells
        // around column 50 give column 30.
        var middles = cells.GroupBy(cell => lands.GetProvince(cell % lands.Columns, cell / lands.Columns))
            .Select(
                province => new Vector2((float)province.Average(cell => cell % lands.Columns), (float)province.Average(cell => cell / lands.Columns))).ToList();
        return middles.Aggregate(Vector2.Zero, (sum, middle) => sum + middle) / middles.Count;
    }

    /// <summary>How large the letters can be when the name lies evenly on both sides of the bow's middle.</summary>
    private Bow Try(Bow bow, int country, float width)
    {
        var narrowest = LargestLetters;
        var needed = 0f;
        // Going outwards the room can only shrink while the length grows, so the walk ends once
        // the narrowest place is no larger than the size already reached.
        for (var step = 0; narrowest > bow.Size && step < 400; step += 2)
        {
            narrowest = Math.Min(narrowest, Math.Min(RoomAt(bow.At(step), country), RoomAt(bow.At(-step), country)));
            // A half length of step holds letters of 2 * step / width. With width 5 and room 7.4
            // all along, step 18 gives 7.2 and step 20 gives 7.4, which needs only 18.5.
            var size = Math.Min(narrowest, 2f * step / width);
            if (size > bow.Size)
            {
                (bow.Size, needed) = (size, size * width / 2f);
            }

            // Where a little smaller letters would still stand, the name can spread out.
            bow.Half = narrowest >= bow.Size * 0.9f ? step : bow.Half;
        }

        var spread = Math.Clamp((bow.Half / Math.Max(1f, needed)) - 1f, 0f, 1f);
        // Size counts most; spare length adds up to 30 percent, while slant and bend take some
        // away. An angle of 1 leaves 0.7 of the score, 0.25 about 0.96.
        bow.Score = bow.Size * (1f + (0.3f * spread)) * (1f - (0.3f * MathF.Pow(Math.Abs(bow.Angle), 1.5f))) * (1f -
            (0.8f * Math.Abs(bow.Bend) * bow.Half / 4f));
        return bow;
    }

    /// <summary>
    /// Foreign cells, sea and places off the grid give 0, which ends the walk in Try; the line
    /// through the letters therefore stays on the country's own land.
    /// </summary>
    private float RoomAt(Vector2 place, int country)
    {
        var (column, row) = ((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
        return column >= 0 && row >= 0 && column < lands.Columns && row < lands.Rows && lands.GetCountry(column, row) == country
            ? room[(row * lands.Columns) + column]
            : 0f;
    }

    private CurvedName Spread(List<string> name, Bow bow)
    {
        var letters = new CurvedName();
        var width = name.Sum(sign => advances[sign]) * bow.Size;
        // Aims to fill nine tenths of the bow. Size 10, Half 30 and five signs of 0.8 give a width
        // of 40 and gaps of 3.5, so the name starts at -27. A single sign has no gap to divide by.
        var gap = name.Count > 1 ? Math.Clamp(((bow.Half * 1.8f) - width) / (name.Count - 1), bow.Size * 0.05f, bow.Size * 0.95f) : 0f;
        var at = -(width + (gap * (name.Count - 1))) / 2f;
        foreach (var sign in name)
        {
            var half = advances[sign] * bow.Size / 2f;
            at += half;
            var place = new Vector2(lands.Left, lands.Top) + ((bow.At(at) + new Vector2(0.5f)) * Territories.CellSize);
            // The slope of the parabola at this point turns the letter to follow the bow.
            letters.Add(sign, place, bow.Angle + MathF.Atan(2f * bow.Bend * at), bow.Size * Territories.CellSize);
            at += half + gap;
        }

        return letters;
    }

    private struct Bow(Vector2 center, float angle, float bend)
    {
        public readonly float Angle = angle;
        public readonly float Bend = bend;
        public float Size;
        public float Half;
        public float Score;
        private readonly Vector2 along = new(MathF.Cos(angle), MathF.Sin(angle));

        /// <summary>
        /// Goes step cells along the slanted axis, then sideways by the square of the step: a bend
        /// of 0.015 moves a point 20 cells out by 6. Both ends bend to the same side.
        /// </summary>
        public readonly Vector2 At(float step) => center + (along * step) + (new Vector2(-along.Y, along.X) * (Bend * step * step));
    }
}
