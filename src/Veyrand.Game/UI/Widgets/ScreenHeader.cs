using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>The upper edge of a screen: its title, the arrow that leads back, and beside the map a cross that closes all screens.</summary>
public sealed class ScreenHeader : Panel
{
    private readonly RichLabel label = new()
    {
        Look = "title",
        TextAlign = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
        Margin = new Thickness(90, 0),
    };

    private readonly Button back = new()
    {
        Look = "icon",
        Sprite = "back-dark",
        IconSize = 48,
        TooltipKey = "back",
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public ScreenHeader()
    {
        Widgets.Add(label);
        Widgets.Add(back);
        back.Clicked += () => Clicked?.Invoke();
        VerticalAlignment = VerticalAlignment.Top;
        if (Stage.Current.Root?.GetComponentInChildren<ScreenManager>() is { IsBesideMap: true } manager)
        {
            var close = new CloseButton { TooltipKey = "toolbar_map", VerticalAlignment = VerticalAlignment.Center, Margin = new Thickness(0) };
            close.Clicked += manager.GoBackToMapScreen;
            Widgets.Add(close);
        }
    }

    /// <summary>The player wants to go back.</summary>
    public event Action Clicked;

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
