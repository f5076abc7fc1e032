using System.Reflection;

namespace Veyrand.Core;

/// <summary>The kinds of objects that a saved file may hold: the game's own records, plain values and plain collections.</summary>
internal static class StoredTypes
{
    /// <summary>Stands in a file for the name of an array; the type of its elements follows.</summary>
    public const string ArrayName = "[]";

    private static readonly Assembly Own = typeof(StoredTypes).Assembly;

    private static readonly Dictionary<string, Type> Foreign = new[]
    {
        typeof(List<>), typeof(Dictionary<,>), typeof(HashSet<>), typeof(Queue<>), typeof(KeyValuePair<,>), typeof(Nullable<>), typeof(ValueTuple<,>),
        typeof(System.Collections.DictionaryEntry), typeof(object), typeof(string), typeof(bool), typeof(char), typeof(float), typeof(double),
        typeof(byte), typeof(sbyte), typeof(short), typeof(ushort), typeof(int), typeof(uint), typeof(long), typeof(ulong),
    }.Concat(StoredValues.TextTypes).ToDictionary(type => type.FullName);

    /// <summary>Every kind of record that a saved game may hold.</summary>
    public static IEnumerable<Type> GetRecordsOfAGame() => GetTypesOfAGame().Where(type => IsRecord(type) && type.IsClass && !type.IsAbstract);

    /// <summary>The records of a game, their subclasses, and the collections and values in them.</summary>
    public static HashSet<Type> GetTypesOfAGame()
    {
        var subclasses = Own.GetTypes().Where(type => !type.ContainsGenericParameters).ToLookup(type => type.BaseType);
        var seen = new HashSet<Type>();
        var open = new Queue<Type>([typeof(RemoteGameSave), typeof(List<GameSaveMetadata>)]);
        while (open.TryDequeue(out var type))
        {
            var parts = type.IsArray ? [type.GetElementType()]
                : IsRecord(type) ? StoredRecord.GetMembers(type).Values.Select(field => field.FieldType).Concat(subclasses[type])
                : type.GetGenericArguments();
            foreach (var part in parts.Where(part => IsAllowed(part) && seen.Add(part)))
            {
                open.Enqueue(part);
            }
        }

        return seen;
    }

    /// <summary>The type that a file means by this name; null when it may not hold one. Nothing is loaded to find out.</summary>
    public static Type Find(string name)
    {
        if (Foreign.TryGetValue(name, out var type))
        {
            return type;
        }

        return name.Length > 0 && name.AsSpan().IndexOfAny("[],*&\\") < 0 && Own.GetType(name) is { } own && IsKnown(own) ? own : null;
    }

    public static bool IsAllowed(Type type)
    {
        if (type.IsArray)
        {
            return type.IsSZArray && IsAllowed(type.GetElementType());
        }

        return type.IsConstructedGenericType
            ? IsKnown(type.GetGenericTypeDefinition()) && Array.TrueForAll(type.GetGenericArguments(), IsAllowed) && !HasCompoundKeys(type)
            : IsKnown(type);
    }

    /// <summary>One of the game's own types that is stored member by member.</summary>
    public static bool IsRecord(Type type) => type.Assembly == Own && !type.IsArray && !type.IsEnum;

    // A key is hashed while it is read: one that holds itself would overflow the stack.
    private static bool HasCompoundKeys(Type type) =>
        (type.GetGenericTypeDefinition() == typeof(Dictionary<,>) || type.GetGenericTypeDefinition() == typeof(HashSet<>)) &&
        type.GenericTypeArguments[0] is var key && key != typeof(string) && !StoredValues.IsPlain(key);

    private static bool IsKnown(Type type) => type.Assembly == Own ? IsOwnData(type) : Foreign.ContainsValue(type);

    // Reading may run a constructor: that of an engine or a service is not for a file to call.
    private static bool IsOwnData(Type type)
    {
        var root = type;
        while (root?.Assembly == Own)
        {
            root = root.BaseType;
        }

        return (root == null || root == typeof(object) || type.IsValueType) &&
            !type.IsAssignableTo(typeof(IDataSaver)) && !type.IsAssignableTo(typeof(IVeyrandEngine)) && !type.IsAssignableTo(typeof(IDisposable));
    }
}
