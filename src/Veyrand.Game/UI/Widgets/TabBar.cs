using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>Lettered tabs side by side; a line moves under the chosen one.</summary>
public sealed class TabBar : Panel
{
    private const int LineHeight = 6;

    private readonly HorizontalStackPanel row = new();
    private readonly List<Button> buttons = [];
    private int selectedIndex;
    private float linePosition;

    public TabBar()
    {
        VerticalAlignment = VerticalAlignment.Top;
        Widgets.Add(row);
    }

    /// <summary>The player chose a tab, be it the one that was open already.</summary>
    public event Action<int> TabChanged;

    /// <summary>The tabs' texts, parted by "|".</summary>
    public string Labels
    {
        set => SetLabels(value.Split('|'));
    }

    /// <summary>The key of a list of texts, one a tab.</summary>
    public string LabelsKey
    {
        set => SetLabels(TranslationService.Instance.GetStringsArray(value));
    }

    /// <summary>The chosen tab; setting it tells nobody.</summary>
    public int SelectedTabIndex
    {
        get => selectedIndex;
        set
        {
            selectedIndex = value;
            var from = linePosition;
            Stage.Current.Tweens.Run(this, "line", 0.2f, Ease.OutSine, t => linePosition = from + ((value - from) * t));
        }
    }

    /// <summary>Chooses a tab as a click on it does.</summary>
    public void ChangeTabIndex(int index)
    {
        SelectedTabIndex = index;
        TabChanged?.Invoke(index);
    }

    public void SetLabels(IReadOnlyList<string> labels)
    {
        row.Widgets.Clear();
        buttons.Clear();
        for (var i = 0; i < labels.Count; i++)
        {
            var index = i;
            var button = new Button { Look = "tab", Text = labels[i], IsOneLine = true };
            StackPanel.SetProportionType(button, ProportionType.Part);
            button.Clicked += () => ChangeTabIndex(index);
            row.Widgets.Add(button);
            buttons.Add(button);
        }
    }

    public override void InternalRender(RenderContext context)
    {
        base.InternalRender(context);
        if (buttons.Count == 0)
        {
            return;
        }

        var bounds = ActualBounds;
        context.FillArea(new Rectangle(bounds.X, bounds.Bottom - 2, bounds.Width, 2), UiResources.Theme.GetColor("gold-dark").ToColor());
        var width = bounds.Width / buttons.Count;
        var line = new Rectangle(bounds.X + (int)(linePosition * width), bounds.Bottom - LineHeight, width, LineHeight);
        context.FillArea(line, UiResources.Theme.GetColor("accent").ToColor());
    }
}
