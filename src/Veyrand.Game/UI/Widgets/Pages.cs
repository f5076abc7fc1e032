using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Holds several pages in one place, of which one is on show.</summary>
public sealed class Pages : Panel
{
    private int openIndex;

    public int OpenIndex => openIndex;

    /// <summary>Shows another page; asking for the one on show does nothing.</summary>
    public void Open(int index)
    {
        if (index == openIndex || index < 0 || index >= Widgets.Count)
        {
            return;
        }

        openIndex = index;
        for (var i = 0; i < Widgets.Count; i++)
        {
            Widgets[i].Visible = i == index;
        }

        AnimationUtils.FadeIn(Widgets[index]);
    }

    protected override void OnChildAdded(Widget child)
    {
        base.OnChildAdded(child);
        child.Visible = Widgets.IndexOf(child) == openIndex;
    }
}
