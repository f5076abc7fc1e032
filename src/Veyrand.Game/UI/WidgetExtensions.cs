using System.Runtime.CompilerServices;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>What every widget can do: carry components, find what is inside it, go away at the end of the frame.</summary>
public static class WidgetExtensions
{
    private static readonly ConditionalWeakTable<Widget, List<Component>> Components = [];

    /// <summary>Puts a new component on the widget and creates it.</summary>
    public static T AddComponent<T>(this Widget widget)
        where T : Component, new()
    {
        var component = new T();
        widget.AddComponent(component);
        component.Create();
        return component;
    }

    /// <summary>The first component of this type on the widget itself, or null.</summary>
    public static T GetComponent<T>(this Widget widget)
        where T : class =>
        Components.TryGetValue(widget, out var components) ? components.OfType<T>().FirstOrDefault() : null;

    /// <summary>The first component of this type on the widget or anything inside it, nearest first.</summary>
    public static T GetComponentInChildren<T>(this Widget widget)
        where T : class =>
        widget.SelfAndDescendants().Select(GetComponent<T>).FirstOrDefault(component => component != null);

    /// <summary>The widget and all that is inside it, level by level.</summary>
    public static IEnumerable<Widget> SelfAndDescendants(this Widget widget)
    {
        var waiting = new Queue<Widget>();
        waiting.Enqueue(widget);
        while (waiting.TryDequeue(out var next))
        {
            yield return next;
            foreach (var child in next.GetChildren())
            {
                waiting.Enqueue(child);
            }
        }
    }

    /// <summary>True when the widget is in the window and nothing around it is hidden.</summary>
    public static bool IsShown(this Widget widget)
    {
        if (widget.Desktop == null)
        {
            return false;
        }

        for (; widget != null; widget = widget.Parent)
        {
            if (!widget.Visible)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Takes the widget away at the end of the frame; until then it still counts as a child.</summary>
    public static void Destroy(this Widget widget) => Stage.Current.DestroyLater(widget);

    internal static void AddComponent(this Widget widget, Component component)
    {
        Components.GetOrCreateValue(widget).Add(component);
        component.Attach(widget);
        Stage.Current.Add(component);
    }

    internal static IReadOnlyList<Component> GetComponents(this Widget widget) =>
        Components.TryGetValue(widget, out var components) ? components : [];
}
