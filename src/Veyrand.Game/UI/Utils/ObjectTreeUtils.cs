using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Looks through the tree of widgets.</summary>
public static class ObjectTreeUtils
{
    /// <summary>The nearest widget of this name, the parent itself first; null when there is none.</summary>
    public static Widget FindDeepChild(Widget parent, string name) =>
        parent.SelfAndDescendants().FirstOrDefault(widget => widget.Id == name);
}
