using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>A scale with nothing in the middle: it fills to the right in green for the good and to the left in red for the bad.</summary>
public sealed class BalanceBar : Widget
{
    private const int Thickness = 14;

    private float value;

    /// <summary>From -1 to 1.</summary>
    public float Value
    {
        get => value;
        set => this.value = Math.Clamp(value, -1f, 1f);
    }

    public override void InternalRender(RenderContext context)
    {
        var bounds = ActualBounds;
        var track = new Rectangle(bounds.X, bounds.Center.Y - (Thickness / 2), bounds.Width, Thickness);
        UiResources.Theme.GetSurface("track").Draw(context, track, Color.White);
        var length = (int)(Math.Abs(value) * ((track.Width / 2) - 4));
        var fill = new Rectangle(value < 0f ? track.Center.X - length : track.Center.X, track.Y + 3, length, Thickness - 6);
        context.FillArea(fill, UiResources.Theme.GetColor(value < 0f ? "bad" : "good").ToColor());
        context.FillArea(new Rectangle(track.Center.X - 2, track.Y - 5, 4, Thickness + 10), UiResources.Theme.GetColor("gold-dark").ToColor());
    }

    protected override Point InternalMeasure(Point availableSize) => new(120, Thickness + 10);
}
