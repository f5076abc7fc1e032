/*
 * Builds the chain of shrinking copies of a picture and loads it into a texture. MakeChain halves
 * the last level until one pixel is left, and MakeTexture writes each level to the mip of the same
 * index. Pixels are four bytes each, row after row.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.Map;

/// <summary>One of the ever smaller copies of a picture that keep it smooth from afar.</summary>
public sealed record MipLevel(int Width, int Height, byte[] Pixels)
{
    /// <summary>The picture and its halves, quarters and so on down to one pixel.</summary>
    public static List<MipLevel> MakeChain(int width, int height, byte[] pixels)
    {
        // The first level keeps the given array itself, not a copy. A picture of 5 by 2 gives 5x2,
        // 2x1 and 1x1.
        var levels = new List<MipLevel> { new(width, height, pixels) };
        while (levels[^1].Width > 1 || levels[^1].Height > 1)
        {
            levels.Add(levels[^1].Halve());
        }

        return levels;
    }

    public static Texture2D MakeTexture(GraphicsDevice device, IReadOnlyList<MipLevel> levels)
    {
        var texture = new Texture2D(device, levels[0].Width, levels[0].Height, levels.Count > 1, SurfaceFormat.Color);
        for (var i = 0; i < levels.Count; i++)
        {
            texture.SetData(i, null, levels[i].Pixels, 0, levels[i].Pixels.Length);
        }

        return texture;
    }

    private MipLevel Halve()
    {
        var half = new MipLevel(Math.Max(1, Width / 2), Math.Max(1, Height / 2), new byte[Math.Max(1, Width / 2) * Math.Max(1, Height / 2) * 4]);
        // A side of one pixel has no neighbour, so the offset 0 counts the same pixel twice
        // instead of reading past the row or the array.
        var right = Width > 1 ? 4 : 0;
        var below = Height > 1 ? Width * 4 : 0;
        for (var y = 0; y < half.Height; y++)
        {
            for (var x = 0; x < half.Width; x++)
            {
                var from = ((y * 2 * Width) + (x * 2)) * 4;
                var to = ((y * half.Width) + x) * 4;
                for (var part = 0; part < 4; part++)
                {
                    // Adding 2 rounds to the nearest: 10, 11, 11 and 11 give 45 / 4 = 11, not 10.
                    half.Pixels[to + part] = (byte)((Pixels[from + part] + Pixels[from + part + right]
                        + Pixels[from + part + below] + Pixels[from + part + right + below] + 2) / 4);
                }
            }
        }

        return half;
    }
}
