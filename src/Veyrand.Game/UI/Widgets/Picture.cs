using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;

namespace Veyrand.Game.UI;

/// <summary>A picture of the game's art: it can be swapped, tinted, filled in part, outlined, or stretched by its corners.</summary>
public class Picture : Widget
{
    /// <summary>How a picture that is filled in part shows that part.</summary>
    public enum FillKind
    {
        Horizontal = 0,
        Vertical = 1,
        Radial = 2,
    }

    private const int RadialSteps = 48;

    private string sprite;
    private ArtPicture ownPicture;

    internal event Action SpriteChanged;

    /// <summary>The picture's name in the art; null shows nothing.</summary>
    public string Sprite
    {
        get => sprite;
        set
        {
            if (sprite != value)
            {
                sprite = value;
                Texture = null;
                InvalidateMeasure();
                SpriteChanged?.Invoke();
            }
        }
    }

    /// <summary>Shown in place of the sprite: a picture from the web or one drawn by code. Whoever sets it owns it.</summary>
    [System.Xml.Serialization.XmlIgnore]
    public Texture2D Texture
    {
        get => ownPicture?.Texture;
        set
        {
            if (Texture != value)
            {
                ownPicture = value == null ? null : new ArtPicture(value);
                InvalidateMeasure();
            }
        }
    }

    /// <summary>A colour of the theme or "#RRGGBBAA" that the picture is multiplied with.</summary>
    public string Tint
    {
        set => Color = UiResources.Theme.GetColor(value);
    }

    [System.Xml.Serialization.XmlIgnore]
    public Rgba Color { get; set; } = Rgba.White;

    /// <summary>From 0 to 1: how much of the picture is shown.</summary>
    public float FillAmount { get; set; } = 1f;

    public FillKind Fill { get; set; }

    /// <summary>True keeps the picture's proportions inside the widget; false stretches it.</summary>
    public bool KeepAspect { get; set; } = true;

    /// <summary>Fills the whole place without changing its proportions: what stands out is cut off.</summary>
    public bool IsCut { get; set; }

    /// <summary>How much of its place the picture takes, from the middle.</summary>
    public float Share { get; set; } = 1f;

    /// <summary>How far it stands above the middle, as a share of its place's height.</summary>
    public float Rise { get; set; }

    /// <summary>The width of the border that keeps its size when the rest stretches; 0 for a plain picture.</summary>
    public int SliceBorder { get; set; }

    /// <summary>Of what colour a thin line around the picture's shape is; transparent for none.</summary>
    [System.Xml.Serialization.XmlIgnore]
    public Rgba OutlineColor { get; set; } = Rgba.Transparent;

    public int OutlineWidth { get; set; } = 3;

    /// <summary>A picture with a hint feels the pointer; any other lets it through to what lies below.</summary>
    public override bool InputFallsThrough(Point localPosition) => string.IsNullOrEmpty(Tooltip);

    public override void InternalRender(RenderContext context)
    {
        if (Texture == null && sprite == null)
        {
            return;
        }

        if (SliceBorder > 0 && Texture == null)
        {
            new Surface { Frame = sprite, Border = SliceBorder }.Draw(context, ActualBounds, Color.ToColor());
            return;
        }

        if (IsCut)
        {
            DrawCut(context);
            return;
        }

        var place = Fit(GetPlace());
        if (context.Transform.Rotation != 0f)
        {
            DrawTurned(context, place);
            return;
        }

        var pixels = context.ToPixels(place);
        var size = context.GetArtSize(this, place);
        var picture = ownPicture ?? UiResources.Art.Get(sprite, size.X, size.Y);
        if (picture == null)
        {
            return;
        }

        if (OutlineColor.A > 0f)
        {
            DrawOutline(context, ownPicture ?? UiResources.Art.Get(ArtBook.ShapePrefix + sprite, size.X, size.Y), pixels);
        }

        DrawFilled(context, picture, pixels);
    }

    protected override Point InternalMeasure(Point availableSize)
    {
        // What is laid over a sprite takes the sprite's place: nothing jumps when it arrives.
        var (width, height) = Texture != null && sprite == null ? (Texture.Width, Texture.Height) : UiResources.Art.GetSize(sprite);
        return new Point((int)MathF.Ceiling(width), (int)MathF.Ceiling(height));
    }

    private Rectangle GetPlace()
    {
        var bounds = ActualBounds;
        var (width, height) = ((int)(bounds.Width * Share), (int)(bounds.Height * Share));
        return new Rectangle(
            bounds.X + ((bounds.Width - width) / 2), bounds.Y + ((bounds.Height - height) / 2) - (int)(bounds.Height * Rise), width, height);
    }

    private Rectangle Fit(Rectangle bounds)
    {
        var (width, height) = Texture != null ? (Texture.Width, Texture.Height) : UiResources.Art.GetSize(sprite);
        if (!KeepAspect || width <= 0f || height <= 0f)
        {
            return bounds;
        }

        var scale = Math.Min(bounds.Width / width, bounds.Height / height);
        var size = new Point((int)MathF.Round(width * scale), (int)MathF.Round(height * scale));
        return new Rectangle(bounds.X + ((bounds.Width - size.X) / 2), bounds.Y + ((bounds.Height - size.Y) / 2), size.X, size.Y);
    }

    private void DrawCut(RenderContext context)
    {
        var pixels = context.ToPixels(ActualBounds);
        var (width, height) = Texture != null ? (Texture.Width, Texture.Height) : UiResources.Art.GetSize(sprite);
        var scale = Math.Max(pixels.Width / width, pixels.Height / height);
        var picture = ownPicture ?? UiResources.Art.Get(sprite, (int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale));
        if (picture != null)
        {
            var seen = new Point((int)(picture.Width * pixels.Width / (width * scale)), (int)(picture.Height * pixels.Height / (height * scale)));
            var hidden = picture.Height - seen.Y;
            var part = new Rectangle((picture.Width - seen.X) / 2, Math.Clamp((hidden / 2) + (int)(seen.Y * Rise), 0, hidden), seen.X, seen.Y);
            context.DrawPixels(picture, pixels, part, Color.ToColor());
        }
    }

    // The texture is made for the picture as it stands upright, and turned as a whole.
    private void DrawTurned(RenderContext context, Rectangle place)
    {
        var scale = context.Transform.Scale;
        var picture = ownPicture ?? UiResources.Art.Get(sprite, (int)MathF.Round(place.Width * scale.X), (int)MathF.Round(place.Height * scale.Y));
        if (picture != null)
        {
            context.DrawTexture(picture.Texture, place, picture.Place, Color.ToColor());
        }
    }

    private void DrawOutline(RenderContext context, ArtPicture picture, Rectangle pixels)
    {
        var width = Math.Max(1, (int)MathF.Round(OutlineWidth * context.Transform.Scale.X));
        var color = OutlineColor.ToColor();
        for (var step = 0; step < 8; step++)
        {
            var place = pixels;
            place.Offset(MathF.Round(MathF.Cos(step * MathF.PI / 4f) * width), MathF.Round(MathF.Sin(step * MathF.PI / 4f) * width));
            context.DrawPixels(picture, place, null, color);
        }
    }

    private void DrawFilled(RenderContext context, ArtPicture picture, Rectangle pixels)
    {
        var color = Color.ToColor();
        var amount = Math.Clamp(FillAmount, 0f, 1f);
        if (amount >= 1f)
        {
            context.DrawPixels(picture, pixels, null, color);
        }
        else if (Fill == FillKind.Horizontal)
        {
            var part = new Rectangle(0, 0, (int)(picture.Width * amount), picture.Height);
            context.DrawPixels(picture, pixels with { Width = (int)(pixels.Width * amount) }, part, color);
        }
        else if (Fill == FillKind.Vertical)
        {
            var high = (int)(picture.Height * amount);
            var place = new Rectangle(pixels.X, pixels.Bottom - (int)(pixels.Height * amount), pixels.Width, (int)(pixels.Height * amount));
            context.DrawPixels(picture, place, new Rectangle(0, picture.Height - high, picture.Width, high), color);
        }
        else
        {
            DrawRadial(context, picture, pixels, amount, color);
        }
    }

    // Clockwise from the top, row by row: each row shows the stretches that the hand has already swept.
    private static void DrawRadial(RenderContext context, ArtPicture picture, Rectangle pixels, float amount, Color color)
    {
        var cell = Math.Max(1, Math.Max(pixels.Width, pixels.Height) / RadialSteps);
        for (var y = 0; y < pixels.Height; y += cell)
        {
            for (var x = 0; x < pixels.Width; x += cell)
            {
                var angle = MathF.Atan2(x + (cell / 2f) - (pixels.Width / 2f), (pixels.Height / 2f) - y - (cell / 2f)) / MathF.Tau;
                if ((angle < 0f ? angle + 1f : angle) <= amount)
                {
                    var place = new Rectangle(x, y, Math.Min(cell, pixels.Width - x), Math.Min(cell, pixels.Height - y));
                    var part = new Rectangle(
                        x * picture.Width / pixels.Width, y * picture.Height / pixels.Height,
                        Math.Max(1, place.Width * picture.Width / pixels.Width), Math.Max(1, place.Height * picture.Height / pixels.Height));
                    place.Offset(pixels.Location);
                    context.DrawPixels(picture, place, part, color);
                }
            }
        }
    }
}
