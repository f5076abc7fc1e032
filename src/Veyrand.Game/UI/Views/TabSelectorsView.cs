using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A row of tabs; a mark stands under the chosen one.</summary>
public sealed class TabSelectorsView : OrvantaComponent
{
    private const float Seconds = 0.25f;

    /// <summary>The marks, one a tab.</summary>
    public Picture[] TabSelectors = [];

    /// <summary>The icons, one a tab; a tab lettered instead has its label in <see cref="TabLabels"/>.</summary>
    public Picture[] TabElements = [];
    public RichLabel[] TabLabels = [];

    /// <summary>What is clicked, one a tab.</summary>
    public Button[] TabButtons = [];
    public Rgba TabIconUnselectedColor = UiResources.Theme.GetColor("ink-soft");
    public Rgba TabIconSelectedColor = UiResources.Theme.GetColor("accent");
    public int SelectedTabIndex;

    /// <summary>A tab was chosen, be it the one that was open already.</summary>
    public event Action<int> OnTabSelected;

    public void ChangeTabIndex(int index)
    {
        SelectedTabIndex = index;
        Draw();
        OnTabSelected?.Invoke(index);
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < TabButtons.Length; i++)
        {
            var index = i;
            TabButtons[i].Clicked += () => ChangeTabIndex(index);
        }

        Draw();
    }

    private void Draw()
    {
        for (var i = 0; i < Math.Max(TabElements.Length, TabLabels.Length); i++)
        {
            var isSelected = i == SelectedTabIndex;
            var color = isSelected ? TabIconSelectedColor : TabIconUnselectedColor;
            if (i < TabElements.Length)
            {
                TabElements[i].ColorTo(color, Seconds);
            }

            if (i < TabLabels.Length)
            {
                TabLabels[i].ColorTo(color, Seconds);
            }

            TabSelectors[i].Visible = isSelected;
            TabSelectors[i].FadeTo(isSelected ? 1f : 0f, Seconds);
        }
    }
}
