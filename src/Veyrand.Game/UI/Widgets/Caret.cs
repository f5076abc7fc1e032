using Microsoft.Xna.Framework;
using Myra.Graphics2D;

namespace Veyrand.Game.UI;

/// <summary>The blinking line where the next letter goes.</summary>
internal sealed class Caret : IImage
{
    public Point Size => new(3, 0);

    /// <summary>How far above the line it begins, to stand around the middle of the letters.</summary>
    public int Lift { get; set; }

    /// <summary>How far it stands from the place that the letters' number gives it, in a text that is read from the right.</summary>
    public int Shift { get; set; }

    public void Draw(RenderContext context, Rectangle dest, Color color) =>
        context.FillArea(new Rectangle(dest.X + Shift, dest.Y - Lift, dest.Width, dest.Height), UiResources.Theme.GetColor("accent").ToColor());
}
