using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>The two ways out of every screen: the arrow at the left leads one screen back, the cross at the right, beside the map, closes them all.</summary>
public class CornerButtons : Panel
{
    private readonly Button back;

    public CornerButtons()
    {
        VerticalAlignment = VerticalAlignment.Top;
        back = new Button
        {
            Look = "bar-round",
            Sprite = "back-light",
            IconSize = 30,
            Width = CloseButton.Size,
            Height = CloseButton.Size,
            TooltipKey = "back",
            IsStep = true,
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Center,
        };
        back.Clicked += () => Clicked?.Invoke();
        Widgets.Add(back);
        if (Stage.Current.Root?.GetComponentInChildren<ScreenManager>() is { IsBesideMap: true } manager)
        {
            var close = new CloseButton { TooltipKey = "toolbar_map", VerticalAlignment = VerticalAlignment.Center, Left = 0, Top = 0 };
            close.Clicked += () => manager.Leave(manager.CloseAll);
            Widgets.Add(close);
        }
    }

    /// <summary>The player wants to go back.</summary>
    public event Action Clicked;

    /// <summary>For a screen where going back decides something.</summary>
    public string BackTooltipKey
    {
        set => back.TooltipKey = value;
    }

    /// <summary>Takes both away while something should be seen to its end; the keys still work.</summary>
    public void ShowButtons(bool areShown)
    {
        foreach (var button in Widgets.OfType<Button>())
        {
            button.Visible = areShown;
        }
    }
}
