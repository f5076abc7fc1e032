/*
 * Turns a grid of land cover into signed distances in pixels, which Between can then read at
 * fractional places. Measure runs Transform once towards water and once towards land, subtracts
 * the two roots and softens the outcome with Blur. Transform keeps to squares: after the columns,
 * each column of a row acts as a parabola, and the lowest one at a pixel gives its distance. The
 * parallel loops need no locks, since each strip or row writes its own pixels.
 */
namespace Veyrand.Game.Map;

/// <summary>Measures how far each pixel lies from the nearest coast: above 0 on land, below 0 on water.</summary>
public static class ShoreDistance
{
    /// <summary>
    /// Larger than any crossing that Meet can find between squares cut to this value, so it can
    /// also close the hull at both ends.
    /// </summary>
    private const float Far = 1e9f;

    public static float[] Measure(byte[] landCover, int width, int height)
    {
        var toWater = Transform(landCover, width, height, cover => cover < 128);
        var toLand = Transform(landCover, width, height, cover => cover >= 128);
        Parallel.For(0, toWater.Length / width, y =>
        {
            for (var i = y * width; i < (y + 1) * width; i++)
            {
                // One of the roots is 0 at each pixel: land beside the coast gets 1, the water
                // next to it -1.
                toWater[i] = MathF.Sqrt(toWater[i]) - MathF.Sqrt(toLand[i]);
            }
        });
        return Blur(toWater, width, height);
    }

    /// <summary>A grid's value at a place between its points; beyond its edge, that of the edge.</summary>
    public static float Between(float[] grid, int width, float x, float y)
    {
        (x, y) = (Math.Clamp(x, 0f, width - 1.01f), Math.Clamp(y, 0f, (grid.Length / width) - 1.01f));
        // The clamp keeps the neighbours to the right and below inside the grid: at width 10, x
        // ends at 8.99 and cell + 1 is column 9. The grid needs at least two columns and two rows.
        var cell = ((int)y * width) + (int)x;
        return float.Lerp(float.Lerp(grid[cell], grid[cell + 1], x % 1f), float.Lerp(grid[cell + width], grid[cell + width + 1], x % 1f), y % 1f);
    }

    /// <summary>The squared distance to the nearest pixel that counts, first along the columns and then along the rows.</summary>
    private static float[] Transform(byte[] cover, int width, int height, Func<byte, bool> counts)
    {
        var result = new float[width * height];
        Parallel.For(0, (width + 63) / 64, strip =>
        {
            var last = new int[Math.Min(64, width - (strip * 64))];
            Array.Fill(last, -100000);
            for (var y = 0; y < height; y++)
            {
                for (var i = 0; i < last.Length; i++)
                {
                    var pixel = (y * width) + (strip * 64) + i;
                    last[i] = counts(cover[pixel]) ? y : last[i];
                    result[pixel] = y - last[i];
                }
            }

            Array.Fill(last, 200000);
            for (var y = height - 1; y >= 0; y--)
            {
                for (var i = 0; i < last.Length; i++)
                {
                    var pixel = (y * width) + (strip * 64) + i;
                    // After the downward pass 0 marks just the pixels that count, so this pass
                    // need not ask again.
                    last[i] = result[pixel] == 0f ? y : last[i];
                    result[pixel] = Math.Min(result[pixel], last[i] - y);
                }
            }
        });
        Parallel.For(0, height, () => (new float[width], new int[width], new float[width + 1]), (y, _, room) =>
        {
            var row = result.AsSpan(y * width, width);
            var (squares, hulls, bounds) = room;
            for (var x = 0; x < width; x++)
            {
                // A column without a hit holds 100000 or more here, and its square is cut to Far.
                squares[x] = Math.Min(Far, row[x] * row[x]);
            }

            var count = 0;
            hulls[0] = 0;
            bounds[0] = -Far;
            bounds[1] = Far;
            for (var x = 1; x < width; x++)
            {
                var meet = Meet(squares, hulls[count], x);
                // A parabola that the new one overtakes before its own stretch begins is never
                // lowest, so it is dropped.
                while (count > 0 && meet <= bounds[count])
                {
                    meet = Meet(squares, hulls[--count], x);
                }

                hulls[++count] = x;
                bounds[count] = meet;
                bounds[count + 1] = Far;
            }

            count = 0;
            for (var x = 0; x < width; x++)
            {
                while (bounds[count + 1] < x)
                {
                    count++;
                }

                row[x] = squares[hulls[count]] + ((float)(x - hulls[count]) * (x - hulls[count]));
            }

            return room;
        }, _ => { });
        return result;
    }

    /// <summary>
    /// The place where two columns' parabolas cross: squares 0 at column 2 and 9 at column 4 give
    /// 21 / 4 = 5.25, so column 5 still takes the left one. Doubles keep small differences beside
    /// values near Far.
    /// </summary>
    private static float Meet(float[] squares, int left, int right) =>
        (float)((squares[right] + ((double)right * right) - (squares[left] + ((double)left * left))) / (2.0 * (right - left)));

    private static float[] Blur(float[] values, int width, int height)
    {
        var result = new float[values.Length];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
            {
                var sum = 0f;
                for (var j = -1; j <= 1; j++)
                {
                    var row = Math.Clamp(y + j, 0, height - 1) * width;
                    sum += values[row + Math.Max(0, x - 1)] + (2f * values[row + x]) + values[row + Math.Min(width - 1, x + 1)];
                }

                // Each of the three rows weighs 1 + 2 + 1, so the weights add up to 12.
                result[(y * width) + x] = sum / 12f;
            }
        });
        return result;
    }
}
