using System.IO.Compression;

namespace Veyrand.Core.Realm;

/// <summary>
/// The outlines behind the map: border lines, the triangles that fill each province, and who owns which point of
/// the sheet. Places are pixels of the sheet, counted from its north-western corner.
/// </summary>
public sealed partial class MapShapes
{
    /// <summary>The owner, in a line, of land that belongs to nobody.</summary>
    public const byte WildLand = 255;

    private readonly (int Start, byte Province)[][] rows;

    private MapShapes(BinaryReader reader)
    {
        Width = reader.Read7BitEncodedInt();
        Height = reader.Read7BitEncodedInt();
        var steps = (float)reader.Read7BitEncodedInt();
        Details = new Detail[reader.Read7BitEncodedInt()];
        for (var i = 0; i < Details.Length; i++)
        {
            Details[i] = ReadDetail(reader, steps);
        }

        rows = new (int, byte)[Height][];
        for (var y = 0; y < Height; y++)
        {
            rows[y] = new (int, byte)[reader.Read7BitEncodedInt()];
            var start = 0;
            for (var i = 0; i < rows[y].Length; i++)
            {
                start += reader.Read7BitEncodedInt();
                rows[y][i] = (start, reader.ReadByte());
            }
        }
    }

    /// <summary>A border or coast; the owners are province ids, 0 for water or <see cref="WildLand"/>.</summary>
    public sealed record Line(byte Left, byte Right, (float X, float Y)[] Points);

    /// <summary>The triangles of a province, three indexes into the corners each.</summary>
    public sealed record Fill((float X, float Y)[] Corners, int[] Indexes);

    /// <summary>Lines, and fills by province id; the first fill is empty.</summary>
    public sealed record Detail(Line[] Lines, Fill[] Fills);

    public int Width { get; }

    public int Height { get; }

    /// <summary>The part of the plane that the sheet covers.</summary>
    public MapWindow Plane { get; } = MapPlane.Asia;

    /// <summary>All shapes in full, and then with fewer and fewer points for looking at them from afar.</summary>
    public Detail[] Details { get; }

    public static MapShapes Load(string contentPath)
    {
        using var file = File.OpenRead(Path.Combine(contentPath, "map", "shapes.bin"));
        using var unpacked = new DeflateStream(file, CompressionMode.Decompress);
        using var buffered = new BufferedStream(unpacked, 1 << 16);
        using var reader = new BinaryReader(buffered);
        return new MapShapes(reader);
    }

    public (float X, float Y) ToSheet(float planeX, float planeY) =>
        ((planeX - Plane.X) / Plane.Width * Width, (Plane.Top - planeY) / Plane.Height * Height);

    /// <summary>The id of the province at a place of the plane; 0 for water and unclaimed land.</summary>
    public int GetProvinceIdAt(float planeX, float planeY)
    {
        var (x, y) = ToSheet(planeX, planeY);
        return GetProvinceIdOnSheet((int)MathF.Floor(x), (int)MathF.Floor(y));
    }

    public int GetProvinceIdOnSheet(int x, int y)
    {
        if (x < 0 || y < 0 || x >= Width || y >= Height)
        {
            return 0;
        }

        var row = rows[y];
        var (low, high) = (0, row.Length);
        while (low < high)
        {
            var middle = (low + high) / 2;
            (low, high) = row[middle].Start <= x ? (middle + 1, high) : (low, middle);
        }

        return low == 0 ? 0 : row[low - 1].Province;
    }

    private static Detail ReadDetail(BinaryReader reader, float steps)
    {
        var lines = new Line[reader.Read7BitEncodedInt()];
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i] = new Line(reader.ReadByte(), reader.ReadByte(), ReadPoints(reader, steps));
        }

        var fills = new Fill[reader.Read7BitEncodedInt() + 1];
        for (var id = 1; id < fills.Length; id++)
        {
            var corners = ReadPoints(reader, steps);
            var indexes = new int[reader.Read7BitEncodedInt()];
            var last = 0;
            for (var i = 0; i < indexes.Length; i++)
            {
                indexes[i] = last += ReadSigned(reader);
            }

            fills[id] = new Fill(corners, indexes);
        }

        return new Detail(lines, fills);
    }

    private static (float X, float Y)[] ReadPoints(BinaryReader reader, float steps)
    {
        var points = new (float, float)[reader.Read7BitEncodedInt()];
        var (x, y) = (0, 0);
        for (var i = 0; i < points.Length; i++)
        {
            x += ReadSigned(reader);
            y += ReadSigned(reader);
            points[i] = (x / steps, y / steps);
        }

        return points;
    }

    private static int ReadSigned(BinaryReader reader)
    {
        var value = (uint)reader.Read7BitEncodedInt();
        return (int)(value >> 1) ^ -(int)(value & 1);
    }
}
