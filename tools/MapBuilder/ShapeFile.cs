/*
 * Packs the map's outlines, triangles and pixel owners into one compressed file. Write gathers the
 * numbers in memory, first the sizes, then one WriteDetail per level of detail, then WriteOwners,
 * and compresses the whole at the end. The output holds no names or offsets, so a reader must take
 * the values in this same order. WritePoints and WriteSigned keep the numbers small by storing
 * differences.
 */
using System.IO.Compression;

namespace Veyrand.MapBuilder;

/// <summary>
/// Writes shapes.bin: a deflated stream of whole numbers in seven-bit groups. First the sheet's size and the steps
/// a pixel is divided into; then for three distances the lines (left owner, right owner, points) and each province's
/// triangles; last, row by row, who owns which run of pixels. Places are written as steps from the one before.
/// </summary>
public static class ShapeFile
{
    public const int StepsPerPixel = 4;

    public static void Write(PlaceList places, Atlas atlas, BorderTracer.Shapes shapes, string path)
    {
        using var memory = new MemoryStream();
        using var writer = new BinaryWriter(memory);
        writer.Write7BitEncodedInt(Sheet.Width);
        writer.Write7BitEncodedInt(Sheet.Height);
        writer.Write7BitEncodedInt(StepsPerPixel);
        writer.Write7BitEncodedInt(atlas.Details.Length);
        for (var detail = 0; detail < atlas.Details.Length; detail++)
        {
            WriteDetail(writer, places, atlas.Details[detail], atlas.Triangles[detail]);
        }

        WriteOwners(writer, shapes, places.Provinces.Count);
        writer.Flush();
        using var file = File.Create(path);
        // Declared after the file, so it is disposed first and can still write its last block into
        // the open file.
        using var packed = new DeflateStream(file, CompressionLevel.SmallestSize);
        memory.Position = 0;
        memory.CopyTo(packed);
    }

    private static void WriteDetail(
        BinaryWriter writer, PlaceList places, BorderTracer.Shapes shapes, (List<(float X, float Y)> Corners, List<int> Indexes)[] triangles)
    {
        writer.Write7BitEncodedInt(shapes.Arcs.Count);
        foreach (var arc in shapes.Arcs)
        {
            writer.Write(arc.Left);
            writer.Write(arc.Right);
            WritePoints(writer, arc.Points);
        }

        writer.Write7BitEncodedInt(places.Provinces.Count);
        foreach (var province in places.Provinces)
        {
            var (corners, indexes) = triangles[province.Id];
            WritePoints(writer, corners);
            writer.Write7BitEncodedInt(indexes.Count);
            var last = 0;
            foreach (var index in indexes)
            {
                // Indexes 0, 1, 2, 0, 2, 3 become 0, 1, 1, -2, 2, 1.
                WriteSigned(writer, index - last);
                last = index;
            }
        }
    }

    private static void WritePoints(BinaryWriter writer, IReadOnlyCollection<(float X, float Y)> points)
    {
        writer.Write7BitEncodedInt(points.Count);
        var (lastX, lastY) = (0, 0);
        foreach (var (x, y) in points)
        {
            // Rounds the place itself and not the step, so errors do not add up: with 4 steps a
            // pixel, 10.3 and 10.6 become 41 and 42, and the second is stored as 1.
            var (stepX, stepY) = ((int)MathF.Round(x * StepsPerPixel), (int)MathF.Round(y * StepsPerPixel));
            WriteSigned(writer, stepX - lastX);
            WriteSigned(writer, stepY - lastY);
            (lastX, lastY) = (stepX, stepY);
        }
    }

    /// <summary>
    /// Folds the sign into the lowest bit, so that small negative numbers stay short: 0, -1, 1, -2
    /// become 0, 1, 2, 3. Unfolded, a negative number would take five bytes.
    /// </summary>
    private static void WriteSigned(BinaryWriter writer, int value) => writer.Write7BitEncodedInt((value << 1) ^ (value >> 31));

    /// <summary>The owners as the smooth lines have them, not as they were grown: a click must hit what one sees.</summary>
    private static void WriteOwners(BinaryWriter writer, BorderTracer.Shapes shapes, int provinces)
    {
        var crossings = Enumerable.Range(0, Sheet.Height).Select(_ => new List<(float X, byte Owner)>()).ToArray();
        foreach (var arc in shapes.Arcs)
        {
            for (var i = 1; i < arc.Points.Length; i++)
            {
                var (from, to, right) = (arc.Points[i - 1], arc.Points[i], arc.Right);
                if (from.Y < to.Y)
                {
                    // Going down the sheet the left owner lies to the east.
                    right = arc.Left;
                }
                else
                {
                    (from, to) = (to, from);
                }

                // Takes the rows whose middle lies at or below the upper end and above the lower
                // end, so a line running down through a corner is counted there once. From 2.5 to
                // 4.5 gives rows 2 and 3. A level segment gives none, which also keeps the
                // division below from a zero divisor.
                for (var row = Math.Max(0, (int)MathF.Ceiling(from.Y - 0.5f)); row < Sheet.Height && row + 0.5f < to.Y; row++)
                {
                    crossings[row].Add((from.X + ((to.X - from.X) * (row + 0.5f - from.Y) / (to.Y - from.Y)), right));
                }
            }
        }

        foreach (var row in crossings)
        {
            row.Sort((a, b) => a.X.CompareTo(b.X));
            var runs = new List<(int Start, byte Owner)>();
            foreach (var (x, owner) in row)
            {
                // The first pixel whose middle is not left of the crossing: 7.2 gives 7, 7.6 gives
                // 8.
                var start = Math.Max(0, (int)MathF.Ceiling(x - 0.5f));
                var name = owner <= provinces ? owner : (byte)0;
                // Two crossings before the same pixel leave the earlier run empty, so the later
                // one replaces it.
                if (runs.Count > 0 && runs[^1].Start == start)
                {
                    runs.RemoveAt(runs.Count - 1);
                }

                // A row starts as owner 0, and a run that repeats the owner before it is left out.
                if ((runs.Count == 0 ? 0 : runs[^1].Owner) != name)
                {
                    runs.Add((start, name));
                }
            }

            writer.Write7BitEncodedInt(runs.Count);
            var last = 0;
            foreach (var (start, owner) in runs)
            {
                writer.Write7BitEncodedInt(start - last);
                writer.Write(owner);
                last = start;
            }
        }
    }
}
