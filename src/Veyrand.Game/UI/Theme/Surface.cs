/*
 * Paints an area in layers: the fill, then the tiled material, then the frame on top. Draw moves
 * tile and frame from units to pixels, and DrawTile and DrawFrame ask for their pictures at the
 * matching pixel size. The frame is cut into nine parts, whose middle is skipped when IsHollow
 * finds it empty. OpenView reads IsOpaque to leave out what lies behind, so that property must
 * stay true to what Draw paints.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Veyrand.Game.Art;

namespace Veyrand.Game.UI;

/// <summary>What an area is made of: a plain colour, a tiled material, and a frame whose corners keep their size.</summary>
public sealed class Surface : IBrush
{
    public string Fill;
    public string Tile;
    public string TileTint = "#FFFFFF";
    public string Frame;

    /// <summary>The width of the frame's unstretched border.</summary>
    public int Border;

    /// <summary>How far fill and tile stay away from the edge, so that they do not show behind rounded corners.</summary>
    public int Inset;

    /// <summary>How far the frame reaches outside the area: its shadow.</summary>
    public int Outset;

    /// <summary>
    /// The picture that isHollow was worked out for; the answer counts only as long as the same one
    /// is drawn.
    /// </summary>
    private ArtPicture examinedFrame;
    private bool isHollow;

    /// <summary>Nothing shows through it: a material fills it to the edge.</summary>
    public bool IsOpaque => Tile != null && Inset == 0 && UiResources.Theme.GetColor(TileTint).A >= 1f;

    public void Draw(RenderContext context, Rectangle dest, Color color)
    {
        var inner = dest;
        // Takes Inset off all four sides: a width of 100 with an Inset of 4 leaves 92. Rectangle
        // is a struct, so dest keeps its size for the frame.
        inner.Inflate(-Inset, -Inset);
        if (Fill != null)
        {
            context.FillArea(inner, UiResources.Theme.GetColor(Fill).ToColor());
        }

        if (Tile != null)
        {
            DrawTile(context, context.ToPixels(inner), Multiply(UiResources.Theme.GetColor(TileTint).ToColor(), color));
        }

        if (Frame != null)
        {
            dest.Inflate(Outset, Outset);
            DrawFrame(context, context.ToPixels(dest), color);
        }
    }

    private void DrawTile(RenderContext context, Rectangle pixels, Color color)
    {
        var (width, height) = UiResources.Art.GetSize(Tile);
        var texture = UiResources.Art.Get(Tile, ToPixels(width), ToPixels(height));
        if (texture == null)
        {
            return;
        }

        // The last column and row are cut, not squeezed: 150 pixels with a 64-pixel tile give
        // parts of 64, 64 and 22.
        for (var y = 0; y < pixels.Height; y += texture.Height)
        {
            for (var x = 0; x < pixels.Width; x += texture.Width)
            {
                var part = new Rectangle(0, 0, Math.Min(texture.Width, pixels.Width - x), Math.Min(texture.Height, pixels.Height - y));
                context.DrawPixels(texture, new Rectangle(pixels.X + x, pixels.Y + y, part.Width, part.Height), part, color);
            }
        }
    }

    private void DrawFrame(RenderContext context, Rectangle pixels, Color color)
    {
        var (width, height) = UiResources.Art.GetSize(Frame);
        var texture = UiResources.Art.Get(Frame, ToPixels(width), ToPixels(height));
        if (texture == null)
        {
            return;
        }

        var source = ToPixels(Border);
        // The border on screen is held to half the area, so that opposite corners never overlap:
        // 24 in an area 30 high becomes 15. The cut in the picture, source, stays as it is.
        var border = Math.Min(Math.Min((int)MathF.Round(Border * context.Transform.Scale.X), pixels.Width / 2), pixels.Height / 2);
        for (var row = 0; row < 3; row++)
        {
            var (y, high, fromY, fromHigh) = GetPart(row, pixels.Y, pixels.Height, texture.Height, border, source);
            // In the middle row a step of 2 goes from the left edge straight to the right one.
            for (var column = 0; column < 3; column += row == 1 && Tile != null && IsHollow(texture, source) ? 2 : 1)
            {
                var (x, wide, fromX, fromWide) = GetPart(column, pixels.X, pixels.Width, texture.Width, border, source);
                context.DrawPixels(texture, new Rectangle(x, y, wide, high), new Rectangle(fromX, fromY, fromWide, fromHigh), color);
            }
        }
    }

    /// <summary>The middle of a frame round a material is mostly empty, and the largest part to draw.</summary>
    private bool IsHollow(ArtPicture frame, int border)
    {
        // Reading pixels back from a texture is slow, so it is done only when the picture changes.
        if (frame != examinedFrame)
        {
            var middle = new Rectangle(border, border, frame.Width - (2 * border), frame.Height - (2 * border));
            var pixels = new Color[frame.Width * frame.Height];
            frame.Texture.GetData(0, frame.Place, pixels, 0, pixels.Length);
            examinedFrame = frame;
            // The pixels come row by row, so i % Width is the column and i / Width the row. A
            // single visible pixel in the middle makes the frame count as not hollow.
            isHollow = pixels.Where((_, i) => middle.Contains(i % frame.Width, i / frame.Width)).All(pixel => pixel.A == 0);
        }

        return isHollow;
    }

    /// <summary>
    /// With start 10, length 100, border 20, sourceLength 64 and source 24, the three parts are
    /// (10, 20, 0, 24), (30, 60, 24, 16) and (90, 20, 40, 24).
    /// </summary>
    private static (int To, int Length, int From, int FromLength) GetPart(
        int part, int start, int length, int sourceLength, int border, int source) => part switch
        {
            0 => (start, border, 0, source),
            1 => (start + border, length - (2 * border), source, sourceLength - (2 * source)),
            _ => (start + length - border, border, sourceLength - source, source),
        };

    /// <summary>
    /// At least 1, so that no picture is asked for with a side of zero.
    /// </summary>
    private static int ToPixels(float units) => Math.Max(1, (int)MathF.Round(units * UiResources.PixelsPerUnit));

    /// <summary>
    /// 255 leaves the other colour unchanged; 200 with 128 gives 100, rounded down.
    /// </summary>
    private static Color Multiply(Color a, Color b) => new(a.R * b.R / 255, a.G * b.G / 255, a.B * b.B / 255, a.A * b.A / 255);
}
