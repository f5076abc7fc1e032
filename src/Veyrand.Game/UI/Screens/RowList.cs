using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Fills a container with rows again and again, keeping the rows that are there: nothing moves under the mouse.</summary>
public sealed class RowList(OrvantaComponent owner, Container content)
{
    private int next;

    /// <summary>The rows filled so far.</summary>
    public int Count => next;

    /// <summary>Begins anew at the first row.</summary>
    public void Begin() => next = 0;

    /// <summary>The next row: the one that stood there before when it is of this type, else a new one.</summary>
    public T Add<T>(UiTemplate template)
        where T : Component
    {
        var place = next++;
        if (place < content.Widgets.Count && content.Widgets[place].GetComponent<T>() is { } old)
        {
            return old;
        }

        var row = owner.InstantiateTemplate<T>(template, content);
        content.Widgets.Move(content.Widgets.Count - 1, place);
        return row;
    }

    /// <summary>Takes away what is left of the old rows, at once: the list may be filled again in the same frame.</summary>
    public void End()
    {
        foreach (var row in content.Widgets.Skip(next).ToList())
        {
            content.Widgets.Remove(row);
            row.Destroy();
        }
    }
}
