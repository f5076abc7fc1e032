using System.Xml.Linq;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>
/// Makes widgets from the layout files below content/screens. The file's component is the class of the same name: its
/// public fields are filled with the widgets and components whose Id is the field's name.
/// </summary>
public static class Layouts
{
    private const string ScreenSuffix = "Screen";

    private static readonly Dictionary<string, XElement> Parsed = new(StringComparer.Ordinal);
    private static Dictionary<string, string> pathsByName = [];
    private static AssetStore assets;

    /// <summary>The path of every layout there is, below content/screens and without extension.</summary>
    public static IEnumerable<string> Paths => pathsByName.Values.Order(StringComparer.Ordinal);

    public static void Open(AssetStore store)
    {
        assets = store;
        Parsed.Clear();
        var root = Path.Combine(store.ContentPath, "screens");
        pathsByName = Directory.EnumerateFiles(root, "*.xml", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'))
            .ToDictionary(path => path[(path.LastIndexOf('/') + 1)..], StringComparer.Ordinal);
    }

    /// <summary>The template whose file is named after this component; null when it has none.</summary>
    public static UiTemplate Find(Type component) =>
        pathsByName.TryGetValue(component.Name, out var path) ? new UiTemplate(path) : null;

    /// <summary>The layout of the screen with this link, such as "Kingdom/Laws"; null while the game has no such screen.</summary>
    public static UiTemplate FindScreen(string link)
    {
        var name = link[(link.LastIndexOf('/') + 1)..];
        return pathsByName.TryGetValue(name.EndsWith(ScreenSuffix, StringComparison.Ordinal) ? name : name + ScreenSuffix, out var path)
            ? new UiTemplate(path)
            : null;
    }

    /// <summary>Makes the widgets of a layout, with its component bound and created, as the last child of <paramref name="parent"/>.</summary>
    public static Widget Create(UiTemplate template, Container parent)
    {
        var root = LayoutBuilder.Build(template.Path, Read(template.Path));
        parent?.Widgets.Add(root.Widget);
        root.CreateComponents();
        return root.Widget;
    }

    /// <summary>Makes a component with the layout named after it.</summary>
    public static T Create<T>(Container parent)
        where T : Component =>
        Create(Find(typeof(T)) ?? throw new FileNotFoundException($"There is no layout {typeof(T).Name}.xml"), parent).GetComponent<T>();

    /// <summary>Builds a layout without waking its components; answers the fields that no widget of it fills.</summary>
    internal static IReadOnlyList<string> FindEmptyFields(string path)
    {
        var built = LayoutBuilder.Build(path, Read(path));
        return [.. built.Component?.GetType().GetFields()
            .Where(field => typeof(Widget).IsAssignableFrom(field.FieldType) || typeof(Component).IsAssignableFrom(field.FieldType))
            .Where(field => field.GetValue(built.Component) == null && !field.IsDefined(typeof(SetByCodeAttribute), true))
            .Select(field => $"{path}: {field.Name}") ?? []];
    }

    internal static XElement Read(string path)
    {
        if (!Parsed.TryGetValue(path, out var element))
        {
            var text = assets.LoadText($"screens/{path}.xml") ?? throw new FileNotFoundException($"There is no layout content/screens/{path}.xml");
            element = XDocument.Parse(text, LoadOptions.SetLineInfo).Root;
            Parsed[path] = element;
        }

        return element;
    }
}
