using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>The cross in the upper right corner: it takes away the dialog or the sheet that it stands on, with all that lies in it.</summary>
public sealed class CloseButton : Button
{
    public const int Size = 68;

    public CloseButton()
    {
        Look = "bar-round";
        Sprite = "close-light";
        IconSize = 30;
        Width = Height = Size;
        TooltipKey = "close";
        HorizontalAlignment = HorizontalAlignment.Right;
        VerticalAlignment = VerticalAlignment.Top;
        Left = 36;
        Top = -28;
    }
}
