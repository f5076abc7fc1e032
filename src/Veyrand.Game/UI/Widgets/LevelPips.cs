using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>A level as a row of small plates, as many golden as it says; the next one fills while it is being worked for.</summary>
public sealed class LevelPips : Widget
{
    private const int PipWidth = 44;
    private const int PipHeight = 24;
    private const int Spacing = 6;

    public int Level { get; set; }

    public int MaxLevel { get; set; } = 5;

    /// <summary>From 0 to 1: how much of the next level is done.</summary>
    public float Progress { get; set; }

    public override void InternalRender(RenderContext context)
    {
        var place = new Rectangle(ActualBounds.X, ActualBounds.Center.Y - (PipHeight / 2), PipWidth, PipHeight);
        for (var i = 0; i < MaxLevel; i++)
        {
            Draw(context, "pip-empty", place, 1f);
            Draw(context, "pip-on", place, i < Level ? 1f : i == Level ? Progress : 0f);
            place.X += PipWidth + Spacing;
        }
    }

    protected override Point InternalMeasure(Point availableSize) => new((MaxLevel * (PipWidth + Spacing)) - Spacing, PipHeight);

    private static void Draw(RenderContext context, string sprite, Rectangle place, float part)
    {
        var pixels = context.ToPixels(place);
        if (part > 0f && UiResources.Art.Get(sprite, pixels.Width, pixels.Height) is { } picture)
        {
            var width = (int)(pixels.Width * part);
            context.DrawPixels(picture, pixels with { Width = width }, new Rectangle(0, 0, (int)(picture.Width * part), picture.Height), Color.White);
        }
    }
}
