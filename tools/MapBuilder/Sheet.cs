/*
 * Builds the pixel data of the map. The constructor loads the heights, draws the land as a
 * picture, numbers the separate lands in it and draws the rivers; FindLands needs the water mask
 * of DrawLand and also changes it. Skia serves as the rasteriser: shapes go into a grey bitmap
 * whose pixels are then read back. HeightAt interpolates in the loaded heights on demand, and
 * ToPath turns longitude and latitude into outlines on the sheet.
 */
using SkiaSharp;
using Veyrand.Core.Realm;

namespace Veyrand.MapBuilder;

/// <summary>The working sheet: land and water, separate lands, rivers and heights for each of its pixels.</summary>
public sealed class Sheet
{
    public const int Width = MapPlane.SheetWidth;
    public const int Height = MapPlane.SheetHeight;

    /// <summary>Lands smaller than this many pixels are left out.</summary>
    private const int SmallestIsland = 14;

    private readonly byte[] heights;
    private readonly int heightsWidth;
    private readonly int heightsHeight;

    public Sheet(string sourceFolder, Nature nature)
    {
        using (var picture = SKBitmap.Decode(Path.Combine(sourceFolder, "heights.png")))
        {
            heightsWidth = picture.Width;
            heightsHeight = picture.Height;
            heights = new byte[heightsWidth * heightsHeight];
            for (var y = 0; y < heightsHeight; y++)
            {
                for (var x = 0; x < heightsWidth; x++)
                {
                    heights[(y * heightsWidth) + x] = picture.GetPixel(x, y).Red;
                }
            }
        }

        var water = DrawLand(sourceFolder, nature);
        Lands = FindLands(water);
        Rivers = DrawRivers(nature);
    }

    /// <summary>For each pixel the number of its land, counted from 1; 0 is water.</summary>
    public int[] Lands { get; }

    /// <summary>
    /// Set by FindLands; also the highest number in Lands, as numbers are given without gaps.
    /// </summary>
    public int LandmassCount { get; private set; }

    /// <summary>For each pixel how much of a river runs there, 0 to 255.</summary>
    public byte[] Rivers { get; }

    /// <summary>The height above the sea in metres, smoothed between the points of the source.</summary>
    public float HeightAt(double x, double y)
    {
        var (longitude, latitude) = Projection.FromSheet(x, y);
        // Source values belong to pixel centres, hence the half. At West the column is -0.5, so
        // left is -1 and the fraction 0.5; Floor is needed because a cast would round towards 0
        // and make the fraction negative.
        var column = ((longitude - SourceImport.West) / (SourceImport.East - SourceImport.West) * heightsWidth) - 0.5;
        var row = ((SourceImport.North - latitude) / (SourceImport.North - SourceImport.South) * heightsHeight) - 0.5;
        var left = (int)Math.Floor(column);
        var top = (int)Math.Floor(row);
        Span<float> rows = stackalloc float[4];
        for (var j = 0; j < 4; j++)
        {
            rows[j] = Cubic(
                Source(left - 1, top + j - 1), Source(left, top + j - 1), Source(left + 1, top + j - 1), Source(left + 2, top + j - 1), (float)(column - left));
        }

        // The curve can dip below its points: 100, 0, 0, 100 gives -12.5 halfway, so the result is
        // held at 0. A source value of 40 comes out as 1000 metres.
        return Math.Max(0f, Cubic(rows[0], rows[1], rows[2], rows[3], (float)(row - top))) * 25f;
    }

    public static SKPath ToPath(IEnumerable<double[]> line, bool close)
    {
        var points = line.Select(point => Projection.ToSheet(point[0], point[1])).Select(point => new SKPoint((float)point.X, (float)point.Y)).ToArray();
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, close);
        return builder.Detach();
    }

    /// <summary>
    /// A Catmull-Rom curve: b at t = 0, c at t = 1, with a and d bending the part between.
    /// </summary>
    private static float Cubic(float a, float b, float c, float d, float t) =>
        b + (0.5f * t * (c - a + (t * ((2f * a) - (5f * b) + (4f * c) - d + (t * ((3f * (b - c)) + d - a))))));

    /// <summary>
    /// Clamping repeats the outermost pixels, so the interpolation may reach beyond the picture.
    /// </summary>
    private float Source(int x, int y) => heights[(Math.Clamp(y, 0, heightsHeight - 1) * heightsWidth) + Math.Clamp(x, 0, heightsWidth - 1)];

    private static bool[] DrawLand(string sourceFolder, Nature nature)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Gray8, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Black);
        using var land = new SKPaint { Color = SKColors.White, IsAntialias = true };
        // The rings share one path, and with even-odd filling a ring inside another becomes a
        // hole, whatever its direction.
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (var line in File.ReadLines(Path.Combine(sourceFolder, "coastlines.txt")).Where(line => line[0] != '#'))
        {
            // Starts at zero for each ring, so the first pair is a place and the rest are steps:
            // 1000 8000 -20 5 gives 5 and 40 degrees, then 4.9 and 40.025.
            var (x, y) = (0, 0);
            var numbers = line.Split(' ').Select(int.Parse).ToArray();
            var ring = new SKPoint[numbers.Length / 2];
            for (var i = 0; i < ring.Length; i++)
            {
                x += numbers[2 * i];
                y += numbers[(2 * i) + 1];
                var place = Projection.ToSheet(x / (double)SourceImport.StepsPerDegree, y / (double)SourceImport.StepsPerDegree);
                ring[i] = new SKPoint((float)place.X, (float)place.Y);
            }

            builder.AddPoly(ring, true);
        }

        using (var coast = builder.Detach())
        {
            canvas.DrawPath(coast, land);
        }

        using var water = new SKPaint { Color = SKColors.Black, IsAntialias = true, StrokeWidth = 3.2f, StrokeJoin = SKStrokeJoin.Round };
        foreach (var lake in nature.Lakes)
        {
            // Smooth disposes the path it is given, so the result of ToPath needs no using here.
            using var ring = Smooth(ToPath(lake.Ring, true));
            canvas.DrawPath(ring, water);
        }

        water.Style = SKPaintStyle.Stroke;
        foreach (var channel in nature.Channels)
        {
            using var line = ToPath(channel.Line, false);
            canvas.DrawPath(line, water);
        }

        var pixels = bitmap.GetPixelSpan();
        var result = new bool[Width * Height];
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
            {
                // Antialiased edges are grey; a pixel less than about half covered by land counts
                // as water. RowBytes is used because a bitmap row can be longer than Width.
                result[(y * Width) + x] = pixels[(y * bitmap.RowBytes) + x] < 128;
            }
        }

        return result;
    }

    /// <summary>Rounds the corners of a rough outline.</summary>
    private static SKPath Smooth(SKPath rough)
    {
        // A ring that repeats its first point at the end would otherwise put a Middle on the
        // corner itself and leave it sharp.
        var points = rough.Points.Distinct().ToArray();
        rough.Dispose();
        using var builder = new SKPathBuilder();
        SKPoint Middle(int i) =>
            new((points[i % points.Length].X + points[(i + 1) % points.Length].X) / 2, (points[i % points.Length].Y + points[(i + 1) % points.Length].Y) / 2);
        builder.MoveTo(Middle(0));
        // Runs to Length inclusive: the last curve rounds corner 0 and ends at the starting point.
        // In a square with corners 0,0 and 10,0 and 10,10 the first curve goes from 5,0 to 10,5.
        for (var i = 1; i <= points.Length; i++)
        {
            builder.QuadTo(points[i % points.Length], Middle(i));
        }

        builder.Close();
        return builder.Detach();
    }

    /// <summary>
    /// Floods each land from its first pixel over the four sides, not over corners. The explicit
    /// stack avoids recursion, which a large land would drive too deep.
    /// </summary>
    private int[] FindLands(bool[] water)
    {
        var lands = new int[Width * Height];
        var stack = new Stack<int>();
        var members = new List<int>();
        for (var start = 0; start < lands.Length; start++)
        {
            if (water[start] || lands[start] != 0)
            {
                continue;
            }

            // A number is used up once the land proves large enough, so a rejected one goes to the
            // next land.
            var number = LandmassCount + 1;
            members.Clear();
            stack.Push(start);
            lands[start] = number;
            while (stack.Count > 0)
            {
                var cell = stack.Pop();
                members.Add(cell);
                var x = cell % Width;
                // The side tests keep the flood from wrapping into the neighbouring row and from
                // leaving the array.
                Visit(cell - 1, x > 0);
                Visit(cell + 1, x < Width - 1);
                Visit(cell - Width, cell >= Width);
                Visit(cell + Width, cell < lands.Length - Width);
            }

            if (members.Count < SmallestIsland)
            {
                // Marking the cells as water stops the scan from starting on them again.
                members.ForEach(cell => (lands[cell], water[cell]) = (0, true));
            }
            else
            {
                LandmassCount = number;
            }

            void Visit(int cell, bool inside)
            {
                if (inside && !water[cell] && lands[cell] == 0)
                {
                    lands[cell] = number;
                    stack.Push(cell);
                }
            }
        }

        return lands;
    }

    private static byte[] DrawRivers(Nature nature)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Gray8, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Black);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        foreach (var river in nature.Rivers)
        {
            using var line = Meander.Draw(river);
            ink.StrokeWidth = 2f + river.Size;
            canvas.DrawPath(line, ink);
        }

        var result = new byte[Width * Height];
        var pixels = bitmap.GetPixelSpan();
        for (var y = 0; y < Height; y++)
        {
            // Grey edges are kept as partial values, and rivers are not cut off at the coast.
            pixels.Slice(y * bitmap.RowBytes, Width).CopyTo(result.AsSpan(y * Width, Width));
        }

        return result;
    }
}
