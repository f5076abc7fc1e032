/*
 * Holds the colour as hue, saturation and brightness, each from 0 to 1, and builds an Rgba from
 * them when one is asked for. A press decides whether the field or the strip is meant, and drags
 * then change that part alone and raise ColorChanged. Rendering reads the same three numbers to
 * tint the field and place both knobs.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using SkiaSharp;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>Picks a colour: a field for how full and bright it is, and a strip for its hue.</summary>
public sealed class ColorField : Widget, IPointerTarget
{
    private const int StripHeight = 56;
    private const int Gap = 24;

    private static Texture2D hues;
    private static Texture2D shades;

    private float hue;
    private float saturation = 1f;
    private float brightness = 1f;
    /// <summary>
    /// Decided at the press and kept through the drag, so a pointer that strays onto the other part
    /// goes on changing the one it began on.
    /// </summary>
    private bool isOnStrip;

    public event Action<Rgba> ColorChanged;

    [System.Xml.Serialization.XmlIgnore]
    public Rgba Color
    {
        get => ColorUtils.FromHsv(hue, saturation, brightness);
        set
        {
            (hue, saturation, brightness) = ColorUtils.ToHsv(value);
            // Setting the colour from code raises the event just as a drag does, so a listener
            // must not set Color in turn.
            ColorChanged?.Invoke(Color);
        }
    }

    public bool IsDragged => true;

    private Rectangle FieldPlace => ActualBounds with { Height = ActualBounds.Height - StripHeight - Gap };

    private Rectangle StripPlace => new(ActualBounds.X, ActualBounds.Bottom - StripHeight, ActualBounds.Width, StripHeight);

    public void OnPressed(Point windowPosition)
    {
        // The gap is shared out at its middle: with a height of 300 the field ends at 220, the
        // strip begins at 244, and a press below 232 counts for the strip.
        isOnStrip = ToLocal(windowPosition).Y > FieldPlace.Bottom + (Gap / 2);
        OnDragged(windowPosition);
    }

    public void OnDragged(Point windowPosition)
    {
        var local = ToLocal(windowPosition);
        var x = Math.Clamp((local.X - ActualBounds.X) / (float)ActualBounds.Width, 0f, 1f);
        if (isOnStrip)
        {
            // Hue is a circle on which 1 is the same red as 0, so the right end stops just short
            // of it.
            hue = Math.Min(x, 0.9999f);
        }
        else
        {
            saturation = x;
            brightness = 1f - Math.Clamp((local.Y - FieldPlace.Y) / (float)FieldPlace.Height, 0f, 1f);
        }

        ColorChanged?.Invoke(Color);
    }

    public override void InternalRender(RenderContext context)
    {
        // Both textures are shared by all colour fields, painted at the first draw and again once
        // disposed.
        hues = hues is { IsDisposed: false } ? hues : UiResources.Art.Paint(360, 1, PaintHues);
        shades = shades is { IsDisposed: false } ? shades : UiResources.Art.Paint(256, 256, PaintShades);
        context.FillArea(FieldPlace, ColorUtils.FromHsv(hue, 1f, 1f).ToColor());
        context.DrawTexture(shades, FieldPlace, null, Microsoft.Xna.Framework.Color.White);
        context.DrawTexture(hues, StripPlace, null, Microsoft.Xna.Framework.Color.White);
        DrawKnob(context, FieldPlace.X + (int)(saturation * FieldPlace.Width), FieldPlace.Y + (int)((1f - brightness) * FieldPlace.Height));
        DrawKnob(context, StripPlace.X + (int)(hue * StripPlace.Width), StripPlace.Center.Y);
    }

    private static void DrawKnob(RenderContext context, int x, int y)
    {
        var pixels = context.ToPixels(new Rectangle(x - 20, y - 20, 40, 40));
        context.DrawPixels(UiResources.Art.Get("color-knob", pixels.Width, pixels.Height), pixels, null, Microsoft.Xna.Framework.Color.White);
    }

    private static void PaintHues(SKCanvas canvas)
    {
        using var paint = new SKPaint();
        for (var x = 0; x < 360; x++)
        {
            // One pixel for each degree: a hue of 0.5 lies at pixel 180.
            paint.Color = SKColor.FromHsv(x, 100, 100);
            canvas.DrawRect(x, 0, 1, 1, paint);
        }
    }

    // White from the left, black from below.
    private static void PaintShades(SKCanvas canvas)
    {
        using var white = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(256, 0), [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var black = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, 256), [SKColors.Black.WithAlpha(0), SKColors.Black], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = white };
        // White goes on first and black over it, so the bottom edge is black at any saturation.
        canvas.DrawPaint(paint);
        paint.Shader = black;
        canvas.DrawPaint(paint);
    }
}
