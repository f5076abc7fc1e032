/*
 * Turns the XML of a layout into a tree of widgets, with components attached and wired to it.
 * Build creates the file's component, lets Make walk the elements, then fills the component's
 * public fields through Bind and connects handlers through BindEvents. Ids, templates and events
 * are gathered during the walk and used only after it, since they may stand anywhere in the file.
 * A component with a layout of its own is built by a nested builder. CreateComponents is a
 * separate last step, for when the whole tree stands.
 */
using System.Reflection;
using System.Xml.Linq;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>
/// Builds one layout file. The tags and attributes are those of Myra's own files, with the game's widgets and components
/// added; what is unknown or misspelt is refused, where Myra would pass over it.
/// </summary>
internal sealed class LayoutBuilder
{
    private readonly string file;
    /// <summary>
    /// Several widgets may share an id: an array field takes them all, a plain field the first.
    /// </summary>
    private readonly Dictionary<string, List<Widget>> widgets = new(StringComparer.Ordinal);
    private readonly Dictionary<string, UiTemplate> templates = new(StringComparer.Ordinal);
    private readonly List<(Widget Widget, XAttribute Event)> events = [];
    /// <summary>
    /// Kept in the order in which the hooks run; the file's own component is last, which
    /// MakeComponent relies on.
    /// </summary>
    private readonly List<Component> created = [];

    private LayoutBuilder(string file) => this.file = file;

    public Widget Widget { get; private set; }

    /// <summary>The component that the file is named after; null when it has none.</summary>
    public Component Component { get; private set; }

    public static LayoutBuilder Build(string file, XElement root)
    {
        var builder = new LayoutBuilder(file);
        // Without a Class attribute the last part of the path is the name: "UI/Dialogs/TextCell"
        // looks for TextCell.
        var className = (string)root.Attribute("Class") ?? file[(file.LastIndexOf('/') + 1)..];
        var type = LayoutTypes.FindComponent(className);
        var component = type == null ? null : (Component)Activator.CreateInstance(type);
        // The component exists before the walk so that the root's attributes can set its fields.
        builder.Widget = builder.Make(root, component);
        if (component != null)
        {
            builder.Widget.AddComponent(component);
            // Has to follow Make, which collects the ids and templates. It may itself add
            // components to the created list, and these then come before the file's own.
            builder.Bind(component);
            builder.created.Add(component);
            builder.Component = component;
        }

        builder.BindEvents(component);
        return builder;
    }

    /// <summary>Runs the creation hooks, inner components first.</summary>
    public void CreateComponents()
    {
        foreach (var component in created)
        {
            component.Create();
        }
    }

    // The attributes of a layout's root may also set fields of its component.
    private Widget Make(XElement element, Component component = null)
    {
        var name = element.Name.LocalName;
        Widget widget;
        // Widgets are looked up first, so a name known as both gives the widget.
        if (LayoutTypes.FindWidget(name) is { } type)
        {
            widget = LayoutTypes.CreateWidget(type);
        }
        else if (LayoutTypes.FindComponent(name) is { } componentType)
        {
            (widget, component) = MakeComponent(componentType);
        }
        else
        {
            throw new LayoutException(file, element, $"there is no widget or component '{name}'");
        }

        // Attributes come before children, so a parent's id is recorded ahead of those inside it.
        foreach (var attribute in element.Attributes())
        {
            SetAttribute(widget, component, attribute);
        }

        foreach (var child in element.Elements())
        {
            AddChild(widget, child);
        }

        return widget;
    }

    private (Widget Widget, Component Component) MakeComponent(Type type)
    {
        if (Layouts.Find(type) is { } template)
        {
            // The nested builder keeps its own ids and templates, so names inside that layout
            // cannot clash with the ones here.
            var inner = Build(template.Path, Layouts.Read(template.Path));
            // Hands the inner components over, so that the outer CreateComponents runs their hooks
            // too.
            created.AddRange(inner.created);
            return (inner.Widget, inner.created[^1]);
        }

        var component = (Component)Activator.CreateInstance(type);
        // A component without a layout still needs a widget to sit on, and gets an empty group.
        var widget = new CanvasGroup();
        widget.AddComponent(component);
        created.Add(component);
        return (widget, component);
    }

    private void AddChild(Widget widget, XElement child)
    {
        if (child.Name.LocalName == "Template")
        {
            // Makes no widget: Bind later gives the template to the UiTemplate field named like
            // its Id.
            templates[(string)child.Attribute("Id")] = new UiTemplate((string)child.Attribute("Layout"));
            return;
        }

        // "Grid.ColumnsProportions" and the like: a list of the widget's own.
        if (child.Name.LocalName.Contains('.'))
        {
            LayoutTypes.FillList(file, widget, child);
            return;
        }

        switch (widget)
        {
            case Container container:
                container.Widgets.Add(Make(child));
                break;
            // Matches only while the content is empty, so a second child ends in the exception
            // below.
            case ContentControl { Content: null } control:
                control.Content = Make(child);
                break;
            default:
                throw new LayoutException(file, child, $"{widget.GetType().Name} has no room for '{child.Name.LocalName}'");
        }
    }

    private void SetAttribute(Widget widget, Component component, XAttribute attribute)
    {
        // A name is tried as one of the three reserved words, then on the component, then on the
        // widget, and last as an event. The first that accepts it wins, so a component's field
        // hides a widget property of the same name. Dotted names skip the component.
        var name = attribute.Name.LocalName;
        try
        {
            switch (name)
            {
                case "Class":
                    return;
                case "Id":
                    widget.Id = attribute.Value;
                    (widgets.TryGetValue(widget.Id, out var same) ? same : widgets[widget.Id] = []).Add(widget);
                    return;
                case "Component":
                    foreach (var part in attribute.Value.Split(','))
                    {
                        AddComponent(widget, LayoutTypes.FindComponent(part.Trim()) ?? throw new ArgumentException($"there is no component '{part}'"));
                    }

                    return;
            }

            if (component != null && !name.Contains('.') && LayoutTypes.TrySet(component, name, attribute.Value))
            {
                return;
            }

            if (LayoutTypes.TrySet(widget, name, attribute.Value))
            {
                return;
            }
        }
        catch (Exception exception) when (exception is not LayoutException)
        {
            // Reflection wraps what a setter throws; the inner exception holds the message that
            // helps whoever wrote the layout.
            var cause = exception is TargetInvocationException ? exception.InnerException : exception;
            throw new LayoutException(file, attribute, $"{name}=\"{attribute.Value}\": {cause.Message}", cause);
        }

        if (widget.GetType().GetEvent(name) != null)
        {
            // Only noted here, because the handler is looked up on the file's component once the
            // tree is complete.
            events.Add((widget, attribute));
            return;
        }

        throw new LayoutException(file, attribute, $"{widget.GetType().Name} has no '{name}'");
    }

    private Component AddComponent(Widget widget, Type type)
    {
        var component = (Component)Activator.CreateInstance(type);
        widget.AddComponent(component);
        created.Add(component);
        return component;
    }

    private void Bind(Component component)
    {
        // Fields are matched by name with ids; one without a match keeps its value, and no error
        // is raised.
        foreach (var field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (field.FieldType == typeof(UiTemplate) && templates.TryGetValue(field.Name, out var template))
            {
                field.SetValue(component, template);
            }
            else if (widgets.TryGetValue(field.Name, out var found))
            {
                field.SetValue(component, Convert(field, found));
            }
        }
    }

    private object Convert(FieldInfo field, List<Widget> found)
    {
        if (!field.FieldType.IsArray)
        {
            return Convert(field, field.FieldType, found[0]);
        }

        // Three widgets with the id "Cells" fill an array field Cells with three entries, in the
        // order of the file.
        var values = Array.CreateInstance(field.FieldType.GetElementType(), found.Count);
        for (var i = 0; i < found.Count; i++)
        {
            values.SetValue(Convert(field, field.FieldType.GetElementType(), found[i]), i);
        }

        return values;
    }

    private object Convert(FieldInfo field, Type type, Widget widget)
    {
        if (type.IsInstanceOfType(widget))
        {
            return widget;
        }

        if (typeof(Component).IsAssignableFrom(type))
        {
            // A field may ask for a component in place of the widget: the one already attached is
            // used, or a new one is added.
            return widget.GetComponents().FirstOrDefault(type.IsInstanceOfType) ?? AddComponent(widget, type);
        }

        throw new LayoutException(file, null, $"'{field.Name}' is a {widget.GetType().Name}, but {field.DeclaringType.Name} wants a {type.Name}");
    }

    private void BindEvents(Component component)
    {
        foreach (var (widget, attribute) in events)
        {
            // Only a public method without parameters will do. A layout without a component cannot
            // have events at all, and ends here too.
            var handler = component?.GetType().GetMethod(attribute.Value, BindingFlags.Instance | BindingFlags.Public, Type.EmptyTypes)
                ?? throw new LayoutException(
                    file, attribute, $"{component?.GetType().Name ?? "nobody"} has no public method {attribute.Value}() for {attribute.Name}");
            var target = widget.GetType().GetEvent(attribute.Name.LocalName);
            if (target.EventHandlerType != typeof(Action))
            {
                throw new LayoutException(file, attribute, $"{attribute.Name} hands over values: connect it in code");
            }

            // A method that returns something does not fit an Action, so it is called through a
            // wrapper that ignores the result.
            target.AddEventHandler(widget, handler.ReturnType == typeof(void)
                ? handler.CreateDelegate<Action>(component)
                : (Action)(() => handler.Invoke(component, null)));
        }
    }
}
