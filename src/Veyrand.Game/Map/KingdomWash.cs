using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>
/// How thickly the kingdoms' colours lie on the earth: strong along their borders and thin inside, like a wash
/// drawn with a wet brush. Measured in the background when borders have moved.
/// </summary>
public sealed class KingdomWash(GraphicsDevice device) : IDisposable
{
    private const float Inside = 0.40f;
    private const float AtBorder = 0.93f;

    /// <summary>The width of the strong rim in cells of the grid.</summary>
    private const float Rim = 5.5f;

    private Task<byte[]> work;
    private Territories measured;

    public Texture2D Texture { get; private set; }

    public void Measure(Territories territories)
    {
        measured = territories;
        work = Task.Run(() => Paint(territories));
    }

    public void Update()
    {
        if (work is { IsCompleted: true })
        {
            if (Texture == null || Texture.Width != measured.Columns || Texture.Height != measured.Rows)
            {
                Texture?.Dispose();
                Texture = new Texture2D(device, measured.Columns, measured.Rows);
            }

            Texture.SetData(work.Result);
            work = null;
        }
    }

    public void Dispose() => Texture?.Dispose();

    private static byte[] Paint(Territories lands)
    {
        var (columns, rows) = (lands.Columns, lands.Rows);
        var distance = new float[columns * rows];
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var here = lands.GetCountry(column, row);
                var start = 1e6f;
                foreach (var (x, y) in new[] { (column - 1, row), (column + 1, row), (column, row - 1), (column, row + 1) })
                {
                    var other = x >= 0 && y >= 0 && x < columns && y < rows ? lands.GetCountry(x, y) : here;

                    // The coast needs no strong rim: the sea does that already.
                    start = other == here ? start : Math.Min(start, other < 0 ? Rim * 0.75f : 0.5f);
                }

                distance[(row * columns) + column] = start;
            }
        }

        // Two sweeps over the grid with the steps of a chess knight are near enough to true distances.
        Sweep(distance, columns, rows, 1);
        Sweep(distance, columns, rows, -1);
        var pixels = new byte[distance.Length * 4];
        for (var i = 0; i < distance.Length; i++)
        {
            var strength = (byte)(255f * (Inside + ((AtBorder - Inside) * MathF.Exp(-distance[i] * distance[i] / (Rim * Rim)))));
            pixels.AsSpan(i * 4, 4).Fill(strength);
        }

        return pixels;
    }

    private static void Sweep(float[] distance, int columns, int rows, int way)
    {
        (int X, int Y, float Length)[] steps = [(-1, 0, 1f), (0, -1, 1f), (-1, -1, 1.4142f), (1, -1, 1.4142f), (-2, -1, 2.2361f), (2, -1, 2.2361f), (-1, -2, 2.2361f), (1, -2, 2.2361f)];
        for (var i = 0; i < rows; i++)
        {
            var row = way > 0 ? i : rows - 1 - i;
            for (var j = 0; j < columns; j++)
            {
                var column = way > 0 ? j : columns - 1 - j;
                var best = distance[(row * columns) + column];
                foreach (var (x, y, length) in steps)
                {
                    var (otherColumn, otherRow) = (column + (x * way), row + (y * way));
                    if (otherColumn >= 0 && otherColumn < columns && otherRow >= 0 && otherRow < rows)
                    {
                        best = Math.Min(best, distance[(otherRow * columns) + otherColumn] + length);
                    }
                }

                distance[(row * columns) + column] = best;
            }
        }
    }
}
