using Microsoft.Xna.Framework;
using Myra.Graphics2D;

namespace Veyrand.Game.UI;

/// <summary>The blinking line where the next letter goes.</summary>
internal sealed class Caret : IImage
{
    public Point Size => new(3, 0);

    public void Draw(RenderContext context, Rectangle dest, Color color) =>
        context.FillArea(dest, UiResources.Theme.GetColor("accent").ToColor());
}
