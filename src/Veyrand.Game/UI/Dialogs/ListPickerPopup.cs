using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>The base of dialogs that let the player choose one thing of a list; -1 when nothing was chosen.</summary>
public abstract class ListPickerPopup : GamePopup
{
    private readonly Answer<int> selectionTask = new(-1);

    public RichLabel Title;
    public ScrollView Scroll;
    public Container Content;

    /// <summary>Asks with the choices that are there already; whoever added them calls <see cref="OnItemSelected"/>.</summary>
    public Task<int> Show(string title)
    {
        Title.Text = title;
        base.Show();
        return selectionTask.Ask();
    }

    public void OnItemSelected(int index)
    {
        Hide();
        selectionTask.Give(index);
    }

    /// <summary>The player closed the dialog without choosing.</summary>
    public void OnNothingSelected()
    {
        Hide();
        selectionTask.Dismiss();
    }

    public override void OnCloseClick() => OnNothingSelected();

    /// <summary>Marks the chosen cell; an index outside marks none.</summary>
    public void SetSelection(int index)
    {
        var cells = Content.Widgets.Where(cell => cell.Visible).ToList();
        for (var i = 0; i < cells.Count; i++)
        {
            if (ObjectTreeUtils.FindDeepChild(cells[i], "Checkmark") is { } mark)
            {
                mark.Visible = i == index;
            }
        }

        if (index >= 0 && index < cells.Count)
        {
            Scroll.ScrollTo(cells[index]);
        }
    }

    protected static T Instantiate<T>(OrvantaComponent owner, Container parent, UiTemplate template, bool shouldDestroyAfterHide)
        where T : ListPickerPopup
    {
        var popup = owner.InstantiateTemplate<T>(template, parent);
        popup.ShouldDestroyAfterHide = shouldDestroyAfterHide;
        popup.SetActive(false);
        return popup;
    }

    /// <summary>Asks with one cell for each item.</summary>
    protected Task<int> Show<T>(string title, IReadOnlyList<T> items, int selection, UiTemplate cellTemplate, Action<Widget, T> fill)
    {
        var answer = Show(title);
        if (items is not { Count: > 0 })
        {
            return answer;
        }

        Content.DestroyAllChildren();
        for (var i = 0; i < items.Count; i++)
        {
            var index = i;
            var cell = InstantiateTemplate(cellTemplate, Content);
            fill(cell, items[i]);
            ((Button)cell).Clicked += () => OnItemSelected(index);
        }

        Scroll.ScrollToTop();
        SetSelection(selection);
        return answer;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }
}
