using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>
/// Puts small pictures side by side into one texture, and begins another when that is full: pictures of the same texture
/// are drawn in one go. The textures belong to whoever keeps the pictures.
/// </summary>
public sealed class PictureSheet(GraphicsDevice device)
{
    private const int Side = 1024;

    private Texture2D texture;
    private Point corner;
    private int rowHeight;

    public ArtPicture Add(SKBitmap picture)
    {
        var size = new Point(picture.Width + 2, picture.Height + 2);
        if (corner.X + size.X > Side)
        {
            (corner, rowHeight) = (new Point(0, corner.Y + rowHeight), 0);
        }

        if (texture is not { IsDisposed: false } || corner.Y + size.Y > Side || size.X > texture.Width)
        {
            texture = new Texture2D(device, Math.Max(Side, size.X), Math.Max(Side, size.Y));
            (corner, rowHeight) = (Point.Zero, 0);
        }

        var place = new Rectangle(corner, size);
        texture.SetData(0, place, Frame(picture), 0, size.X * size.Y);
        corner.X += size.X;
        rowHeight = Math.Max(rowHeight, size.Y);
        place.Inflate(-1, -1);
        return new ArtPicture(texture, place);
    }

    /// <summary>Repeats the outermost pixels once, so that a stretched picture takes nothing over from its neighbours.</summary>
    private static uint[] Frame(SKBitmap picture)
    {
        var (width, height) = (picture.Width, picture.Height);
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var framed = new uint[(width + 2) * (height + 2)];
        for (var i = 0; i < framed.Length; i++)
        {
            var (row, column) = Math.DivRem(i, width + 2);
            framed[i] = pixels[(Math.Clamp(row - 1, 0, height - 1) * width) + Math.Clamp(column - 1, 0, width - 1)];
        }

        return framed;
    }
}
