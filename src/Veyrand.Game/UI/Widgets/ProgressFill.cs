using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>The filled part of a bar.</summary>
public sealed class ProgressFill : Widget
{
    public ProgressFill()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
    }

    /// <summary>From 0 to 1.</summary>
    public float Part { get; set; }

    public Rgba Color { get; set; } = Rgba.White;

    /// <summary>What it is filled with, as the theme names it; "track-plain" takes any colour well.</summary>
    public string Surface { get; set; } = "track-fill";

    public override bool InputFallsThrough(Point localPosition) => true;

    public override void InternalRender(RenderContext context)
    {
        var bounds = ActualBounds;
        var width = (int)(bounds.Width * Part);
        if (width > 0)
        {
            UiResources.Theme.GetSurface(Surface).Draw(context, bounds with { Width = width }, Color.ToColor());
        }
    }
}
