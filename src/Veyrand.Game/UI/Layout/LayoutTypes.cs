using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Xml.Linq;
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Myra.MML;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>Knows the widgets, components and attributes that layout files may name, and reads their values.</summary>
internal static class LayoutTypes
{
    private static readonly Dictionary<string, Type> Widgets = Collect(typeof(Widget));
    private static readonly Dictionary<string, Type> Components = Collect(typeof(Component));
    private static readonly Dictionary<(Type Type, string Name), MemberInfo> Members = [];

    public static Type FindWidget(string name) => Widgets.GetValueOrDefault(name);

    public static Type FindComponent(string name) => Components.GetValueOrDefault(name);

    public static Widget CreateWidget(Type type) =>
        (Widget)(type.GetConstructor(Type.EmptyTypes) != null ? Activator.CreateInstance(type) : Activator.CreateInstance(type, ""));

    /// <summary>Sets a property or field, or a property that the widget's container reads, such as "Grid.Column"; false when there is none.</summary>
    public static bool TrySet(object target, string name, string text)
    {
        if (name.Contains('.'))
        {
            return TrySetAttached((BaseObject)target, name, text);
        }

        if (!Members.TryGetValue((target.GetType(), name), out var member))
        {
            member = (MemberInfo)GetProperty(target.GetType(), name) ?? target.GetType().GetField(name, BindingFlags.Instance | BindingFlags.Public);
            Members[(target.GetType(), name)] = member;
        }

        switch (member)
        {
            case PropertyInfo property when !typeof(Delegate).IsAssignableFrom(property.PropertyType):
                property.SetValue(target, Read(property.PropertyType, text));
                return true;
            case FieldInfo field when !field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType):
                field.SetValue(target, Read(field.FieldType, text));
                return true;
            default:
                return false;
        }
    }

    /// <summary>Fills a list of the widget's own, written as "Grid.ColumnsProportions" with its entries inside.</summary>
    public static void FillList(string file, Widget widget, XElement element)
    {
        var name = element.Name.LocalName[(element.Name.LocalName.IndexOf('.') + 1)..];
        if (GetProperty(widget.GetType(), name, false)?.GetValue(widget) is not IList list)
        {
            throw new LayoutException(file, element, $"{widget.GetType().Name} has no list '{name}'");
        }

        foreach (var entry in element.Elements())
        {
            var proportion = new Proportion();
            foreach (var attribute in entry.Attributes())
            {
                if (!TrySet(proportion, attribute.Name.LocalName, attribute.Value))
                {
                    throw new LayoutException(file, attribute, $"a proportion has no '{attribute.Name}'");
                }
            }

            list.Add(proportion);
        }
    }

    private static bool TrySetAttached(BaseObject target, string name, string text)
    {
        var parts = name.Split('.');
        var owner = typeof(Widget).Assembly.GetType($"{typeof(Widget).Namespace}.{parts[0]}");
        if (owner == null)
        {
            return false;
        }

        RuntimeHelpers.RunClassConstructor(owner.TypeHandle);
        var property = AttachedPropertiesRegistry.GetPropertiesOfType(owner).FirstOrDefault(property => property.Name == parts[1]);
        property?.SetValueObject(target, Read(property.PropertyType, text));
        return property != null;
    }

    private static object Read(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
        {
            return text;
        }

        if (type.IsEnum)
        {
            return Enum.Parse(type, text);
        }

        if (type == typeof(Thickness))
        {
            return ReadThickness(text);
        }

        if (type == typeof(Vector2))
        {
            var parts = text.Split(',').Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
            return new Vector2(parts[0], parts[^1]);
        }

        if (type == typeof(Rgba))
        {
            return UiResources.Theme.GetColor(text);
        }

        if (typeof(IBrush).IsAssignableFrom(type))
        {
            return UiResources.Theme.GetSurface(text);
        }

        return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
    }

    private static Thickness ReadThickness(string text)
    {
        var parts = text.Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return parts.Length switch
        {
            1 => new Thickness(parts[0]),
            2 => new Thickness(parts[0], parts[1]),
            4 => new Thickness(parts[0], parts[1], parts[2], parts[3]),
            _ => throw new FormatException("one, two or four numbers are wanted"),
        };
    }

    private static PropertyInfo GetProperty(Type type, string name, bool isWritten = true)
    {
        // The nearest declaration wins: a widget may declare a property of its base anew.
        for (; type != null; type = type.BaseType)
        {
            var property = type.GetProperty(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly);
            if (property != null && (!isWritten || property.SetMethod is { IsPublic: true }))
            {
                return property;
            }
        }

        return null;
    }

    // The game's own widgets take the place of Myra's of the same name.
    private static Dictionary<string, Type> Collect(Type kind)
    {
        var types = new Dictionary<string, Type>(StringComparer.Ordinal);
        foreach (var assembly in new[] { typeof(LayoutTypes).Assembly, typeof(Widget).Assembly })
        {
            foreach (var type in assembly.GetTypes().Where(type => kind.IsAssignableFrom(type) && !type.IsAbstract && !type.IsGenericType && type.IsPublic))
            {
                types.TryAdd(type.Name, type);
            }
        }

        return types;
    }
}
