using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>The cross in the upper right corner of a dialog.</summary>
public sealed class CloseButton : Button
{
    public CloseButton()
    {
        Look = "icon";
        Sprite = "close";
        IconSize = 36;
        TooltipKey = "close";
        HorizontalAlignment = HorizontalAlignment.Right;
        VerticalAlignment = VerticalAlignment.Top;
        Margin = new Thickness(0, -28, -36, 0);
    }
}
