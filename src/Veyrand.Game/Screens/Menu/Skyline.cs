using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Where a layer of a landscape has anything to show, and from where down it hides what lies behind it.</summary>
public sealed class Skyline
{
    private readonly (int Top, int Solid, int Bottom)[] columns;

    public Skyline(Texture2D picture)
    {
        var pixels = new Color[picture.Width * picture.Height];
        picture.GetData(pixels);
        columns = new (int, int, int)[picture.Width];
        Array.Fill(columns, (picture.Height, 0, 0));
        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < columns.Length; x++)
            {
                var (opacity, (top, solid, bottom)) = (pixels[(y * columns.Length) + x].A, columns[x]);

                // The last row is left out: the drawing may end within it.
                solid = opacity < byte.MaxValue && y < picture.Height - 1 ? y + 1 : solid;
                columns[x] = opacity == 0 ? (top, solid, bottom) : (Math.Min(top, y), solid, y + 1);
            }
        }
    }

    /// <summary>For a strip of columns: the first row with anything in it, the first of those that hide all, and the end of both.</summary>
    public (int Top, int Solid, int Bottom) Measure(int left, int width)
    {
        var strip = columns[left];
        foreach (var (top, solid, bottom) in columns.AsSpan(left, width))
        {
            strip = (Math.Min(strip.Top, top), Math.Max(strip.Solid, solid), Math.Max(strip.Bottom, bottom));
        }

        return strip;
    }
}
