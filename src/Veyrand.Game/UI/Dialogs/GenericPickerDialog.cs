using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>The base of dialogs that list things and answer with the one that was chosen, or with nothing.</summary>
/// <typeparam name="T">What is listed.</typeparam>
/// <typeparam name="V">The component of a row, which stands on a button.</typeparam>
public abstract class GenericPickerDialog<T, V> : GamePopup
    where V : Component
{
    private readonly Answer<T> selectionTask = new(default);

    private List<T> listItems = [];

    public RichLabel Title;
    public Container Content;
    public UiTemplate ItemTemplate;

    public Task<T> Show(string title)
    {
        base.Show();
        Title.Text = title;
        return selectionTask.Ask();
    }

    /// <summary>Asks with one row an item; an empty list keeps the rows that are there.</summary>
    public virtual Task<T> Show(string title, List<T> listItems)
    {
        var answer = Show(title);
        this.listItems = listItems;
        if (listItems is { Count: > 0 })
        {
            Content.DestroyAllChildren();
            listItems.ForEach(item => AddCell(item));
        }

        return answer;
    }

    public T GetItem(int index) => listItems[index];

    public override void OnCloseClick() => OnNothingSelected();

    public void OnNothingSelected()
    {
        Hide();
        selectionTask.Dismiss();
    }

    protected virtual V AddCell(T item)
    {
        var cell = InstantiateTemplate<V>(ItemTemplate, Content);
        ((Button)cell.Widget).Clicked += () => OnItemSelected(item, cell);
        return cell;
    }

    protected virtual void OnItemSelected(T item, V cell)
    {
        selectionTask.Give(item);
        Hide();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }
}
