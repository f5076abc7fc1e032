using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>The upper edge of a screen without a banner: its title between the two ways out.</summary>
public sealed class ScreenHeader : CornerButtons
{
    private readonly RichLabel label = new()
    {
        Look = "title",
        TextAlign = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
        Margin = new Thickness(90, 0),
    };

    public ScreenHeader()
    {
        MinHeight = 76;
        Widgets.Insert(0, label);
    }

    public string Title
    {
        get => label.Text;
        set => label.Text = value;
    }

    public string TitleKey
    {
        set => label.TextKey = value;
    }
}
