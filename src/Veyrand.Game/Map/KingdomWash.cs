using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.Map;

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

    // A war moves borders again and again: these stay for the next time.
    private float[] distance = [];
    private byte[] pixels = [];
    private Task work;

    /// <summary>The latest; older ones that have not had their turn yet are passed over.</summary>
    private volatile Territories measured;

    public Texture2D Texture { get; private set; }

    public bool IsComplete => work == null;

    public void Measure(Territories territories)
    {
        measured = territories;
        var before = work ?? Task.CompletedTask;
        work = Task.Run(async () =>
        {
            await before.ConfigureAwait(false);
            if (territories == measured)
            {
                Paint(territories);
            }
        });
    }

    /// <summary>True when a new picture is there.</summary>
    public bool Update()
    {
        if (work is not { IsCompleted: true } done)
        {
            return false;
        }

        work = null;
        done.GetAwaiter().GetResult();
        if (Texture == null || Texture.Width != measured.Columns || Texture.Height != measured.Rows)
        {
            Texture?.Dispose();
            Texture = new Texture2D(device, measured.Columns, measured.Rows);
        }

        Texture.SetData(pixels);
        return true;
    }

    public void Dispose() => Texture?.Dispose();

    private void Paint(Territories lands)
    {
        var (columns, rows) = (lands.Columns, lands.Rows);
        if (distance.Length != columns * rows)
        {
            (distance, pixels) = (new float[columns * rows], new byte[columns * rows * 4]);
        }

        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var here = lands.GetCountry(column, row);
                var start = 1e6f;
                foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(column - 1, row), (column + 1, row), (column, row - 1), (column, row + 1)])
                {
                    var other = x >= 0 && y >= 0 && x < columns && y < rows ? lands.GetCountry(x, y) : here;

                    // The coast needs no strong rim: the sea does that already.
                    start = other == here ? start : Math.Min(start, other < 0 ? Rim * 0.75f : 0.5f);
                }

                distance[(row * columns) + column] = start;
            }
        }

        GridDistance.Spread(distance, columns, rows);
        for (var i = 0; i < distance.Length; i++)
        {
            var strength = (byte)(255f * (Inside + ((AtBorder - Inside) * MathF.Exp(-distance[i] * distance[i] / (Rim * Rim)))));
            pixels.AsSpan(i * 4, 4).Fill(strength);
        }
    }
}
