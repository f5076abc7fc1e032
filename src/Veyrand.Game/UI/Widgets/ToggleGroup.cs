using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Holds toggles of which exactly one is on.</summary>
public sealed class ToggleGroup : VerticalStackPanel
{
    /// <summary>The toggle that is on was chosen by the player or by code.</summary>
    public event Action<int> SelectionChanged;

    public IReadOnlyList<Toggle> Toggles => this.SelfAndDescendants().OfType<Toggle>().ToList();

    public int SelectedIndex
    {
        get => Toggles.ToList().FindIndex(toggle => toggle.IsOn);
        set
        {
            if (value >= 0 && value < Toggles.Count)
            {
                Choose(Toggles[value]);
            }
        }
    }

    public static ToggleGroup FindAround(Widget widget)
    {
        while (widget != null && widget is not ToggleGroup)
        {
            widget = widget.Parent;
        }

        return (ToggleGroup)widget;
    }

    internal void Choose(Toggle chosen)
    {
        if (chosen.IsOn)
        {
            return;
        }

        foreach (var toggle in Toggles)
        {
            toggle.IsOn = toggle == chosen;
        }

        SelectionChanged?.Invoke(SelectedIndex);
    }
}
