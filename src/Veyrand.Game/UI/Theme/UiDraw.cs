using System.Runtime.CompilerServices;
using FontStashSharp;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>
/// Smooth and sharp drawing inside the interface. Myra draws pictures unfiltered and starts a new batch whenever text and
/// pictures alternate; these calls use its own batch, keep one filter for both and set edges on whole pixels.
/// </summary>
public static class UiDraw
{
    /// <summary>From so many pixels on, leaving out a filter that changes nothing saves more than a new batch costs.</summary>
    private const int LargePicture = 12_000;

    private static Texture2D white;

    /// <summary>A single white pixel, to be stretched and tinted.</summary>
    public static Texture2D White
    {
        get
        {
            if (white == null || white.IsDisposed)
            {
                white = new Texture2D(MyraEnvironment.GraphicsDevice, 1, 1);
                white.SetData([Color.White]);
            }

            return white;
        }
    }

    /// <summary>The colour as the batch wants it, its parts multiplied by its opacity.</summary>
    public static Color ToColor(this Rgba color) => new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);

    /// <summary>Where a place of the widget's own coordinates lies on the screen, in whole pixels.</summary>
    public static Rectangle ToPixels(this RenderContext context, Rectangle place)
    {
        var start = context.Transform.Apply(new Vector2(place.X, place.Y));
        var end = context.Transform.Apply(new Vector2(place.Right, place.Bottom));
        var x = Round(start.X);
        var y = Round(start.Y);
        return new Rectangle(x, y, Round(end.X) - x, Round(end.Y) - y);
    }

    /// <summary>
    /// In what size the art is to be painted for a place of this widget. While the widget grows or shrinks, the size of its rest
    /// serves for every frame: painting a scene takes longer than one.
    /// </summary>
    public static Point GetArtSize(this RenderContext context, Widget widget, Rectangle place) =>
        context.Transform.Scale.X != UiResources.PixelsPerUnit && Stage.Current.Tweens.IsScaling(widget)
            ? Vector2.Round(place.Size.ToVector2() * UiResources.PixelsPerUnit).ToPoint()
            : context.ToPixels(place).Size;

    public static void DrawTexture(this RenderContext context, Texture2D texture, Rectangle place, Rectangle? part, Color color)
    {
        if (context.Transform.Rotation == 0f)
        {
            context.DrawPixels(texture, context.ToPixels(place), part, color);
        }
        else
        {
            context.DrawTurned(texture, new Vector2(place.X, place.Y), new Vector2(place.Width, place.Height), part, color, 0f);
        }
    }

    /// <summary>Draws at a place given in pixels of the screen.</summary>
    public static void DrawPixels(this RenderContext context, ArtPicture picture, Rectangle pixels, Rectangle? part, Color color) =>
        context.DrawPixels(picture.Texture, pixels, picture.Find(part), color);

    public static void DrawPixels(this RenderContext context, Texture2D texture, Rectangle pixels, Rectangle? part, Color color)
    {
        if (context.Opacity > 0f && pixels.Width != 0 && pixels.Height != 0)
        {
            var isSharp = pixels.Width * pixels.Height >= LargePicture && (texture == white || pixels.Size == (part ?? texture.Bounds).Size);
            SetTextureFiltering(context, isSharp ? TextureFiltering.Nearest : TextureFiltering.Linear);
            GetBatch(context).Draw(texture, pixels, part, color * context.Opacity);
        }
    }

    /// <summary>Copies a part of a picture to the screen, pixel for pixel.</summary>
    public static void CopyPixels(this RenderContext context, Texture2D texture, Rectangle pixels, Point from)
    {
        if (context.Opacity > 0f)
        {
            SetTextureFiltering(context, TextureFiltering.Nearest);
            GetBatch(context).Draw(texture, pixels, pixels with { Location = from }, Color.White * context.Opacity);
        }
    }

    /// <summary>Draws turned about the upper left corner, by radians.</summary>
    public static void DrawTurned(
        this RenderContext context, Texture2D texture, Vector2 position, Vector2 size, Rectangle? part, Color color, float rotation)
    {
        if (context.Opacity <= 0f)
        {
            return;
        }

        var source = part ?? new Rectangle(0, 0, texture.Width, texture.Height);
        SetTextureFiltering(context, TextureFiltering.Linear);
        GetBatch(context).Draw(
            texture,
            context.Transform.Apply(position),
            part,
            color * context.Opacity,
            rotation + context.Transform.Rotation,
            Vector2.Zero,
            size / new Vector2(source.Width, source.Height) * context.Transform.Scale,
            SpriteEffects.None,
            0f);
    }

    public static void DrawLetters(this RenderContext context, SpriteFontBase font, string text, Vector2 position, Color color)
    {
        if (context.Opacity <= 0f)
        {
            return;
        }

        SetTextureFiltering(context, TextureFiltering.Linear);
        var place = context.Transform.Apply(position);
        if (context.Transform.Rotation == 0f)
        {
            place = new Vector2(Round(place.X), Round(place.Y));
        }

        font.DrawText(
            GetBatch(context), text, place, color * context.Opacity, context.Transform.Rotation, Vector2.Zero, context.Transform.Scale);
    }

    public static void FillArea(this RenderContext context, Rectangle place, Color color) =>
        context.DrawTexture(White, place, null, color);

    /// <summary>Lets go of what Myra keeps from an earlier window of the same process.</summary>
    internal static void Reset() => GetRasterizerState(null) = null;

    // Halves all go the same way, also those that miss it by a rounding error. Rounded to even, a line of one pixel would be
    // none or two, and the gaps between the words of a line would differ by two pixels.
    private static int Round(float value) => (int)MathF.Floor(value + 0.51f);

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "_uiRasterizerState")]
    private static extern ref RasterizerState GetRasterizerState(RenderContext context);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_renderer")]
    private static extern ref SpriteBatch GetBatch(RenderContext context);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "SetTextureFiltering")]
    private static extern void SetTextureFiltering(RenderContext context, TextureFiltering filtering);
}
