/*
 * Decides which types may pass between a saved file and memory. SaveSerializer hands one instance
 * to Hyperion in two roles: as type filter it judges the names read from a file, and as serializer
 * factory it claims refused types, so that BuildSerializer throws. Both checks rest on the same
 * static sets. GetRecordsOfAGame uses the check by type as well, while it follows fields from
 * RemoteGameSave to find the records that SaveSerializer.Prepare warms up.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.RegularExpressions;
using Hyperion;
using Hyperion.SerializerFactories;
using Hyperion.ValueSerializers;

namespace Veyrand.Core;

/// <summary>The kinds of objects that a saved file may hold: the game's own records, plain values and plain collections.</summary>
internal sealed partial class StoredTypes : ValueSerializerFactory, ITypeFilter
{
    private static readonly Assembly Own = typeof(StoredTypes).Assembly;

    private static readonly HashSet<Type> Collections =
    [
        typeof(List<>), typeof(Dictionary<,>), typeof(HashSet<>), typeof(Queue<>), typeof(KeyValuePair<,>), typeof(Nullable<>), typeof(ValueTuple<,>),
    ];

    private static readonly HashSet<Type> Values =
    [
        typeof(object), typeof(string), typeof(decimal), typeof(DateTime), typeof(DateTimeOffset), typeof(TimeSpan), typeof(Guid),
        typeof(System.Collections.DictionaryEntry),
    ];

    /// <summary>
    /// Must stay below Own, Collections and Values, because static fields are set in textual order
    /// and this one reads all three.
    /// </summary>
    private static readonly HashSet<string> KnownWords =
    [
        .. Collections.Concat(Values).Concat(PrimitiveTypes()).Select(type => type.FullName),
        Own.GetName().Name, "System.Private.CoreLib", "core", "Version", "Culture", "PublicKeyToken",
    ];

    private readonly ConcurrentDictionary<string, bool> allowedNames = [];

    /// <summary>Every kind of record that a saved game may hold.</summary>
    public static IEnumerable<Type> GetRecordsOfAGame()
    {
        // Types are marked when they are queued, so records that refer to each other don't keep
        // the walk going.
        var seen = new HashSet<Type>();
        var open = new Queue<Type>([typeof(RemoteGameSave)]);
        while (open.TryDequeue(out var type))
        {
            var parts = type.IsArray ? [type.GetElementType()] : type.GetGenericArguments();
            foreach (var part in parts.Concat(GetFields(type).Select(field => field.FieldType)).Where(part => IsAllowed(part) && seen.Add(part)))
            {
                open.Enqueue(part);
            }
        }

        return seen.Where(type => type.Assembly == Own && type.IsClass && !type.IsAbstract);
    }

    /// <summary>Looks at the name in the file before anything of that name is loaded.</summary>
    public bool IsAllowed(string typeName) => allowedNames.GetOrAdd(typeName, name =>
        NameWords().Matches(name).All(word => KnownWords.Contains(word.Value) || Own.GetType(word.Value) != null));

    // The factory stands before all others and takes the types that nobody may store, in order to refuse them.
    public override bool CanSerialize(Serializer serializer, Type type) => !IsAllowed(type);

    public override bool CanDeserialize(Serializer serializer, Type type) => !IsAllowed(type);

    public override ValueSerializer BuildSerializer(Serializer serializer, Type type, ConcurrentDictionary<Type, ValueSerializer> typeMapping) =>
        throw new InvalidDataException($"Objects of the type {type} don't belong into a saved game");

    /// <summary>
    /// Takes a type apart down to its simple ones: a dictionary from string to int[] passes by its
    /// definition, string and int, while a list of Action fails on Action.
    /// </summary>
    private static bool IsAllowed(Type type)
    {
        if (type.IsArray)
        {
            return IsAllowed(type.GetElementType());
        }

        if (type.IsConstructedGenericType)
        {
            return IsKnown(type.GetGenericTypeDefinition()) && Array.TrueForAll(type.GetGenericArguments(), IsAllowed);
        }

        return IsKnown(type);
    }

    /// <summary>
    /// A delegate declared in this assembly passes the check by name and is stopped only here.
    /// </summary>
    private static bool IsKnown(Type type) =>
        type.IsPrimitive || Values.Contains(type) || Collections.Contains(type) || (type.Assembly == Own && !typeof(Delegate).IsAssignableFrom(type));

    private static IEnumerable<FieldInfo> GetFields(Type type)
    {
        // Reflection leaves out the private fields of base classes, so each level is asked for its
        // own. The first base outside this assembly ends the loop.
        for (var owner = type; owner?.Assembly == Own; owner = owner.BaseType)
        {
            foreach (var field in owner.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                yield return field;
            }
        }
    }

    private static IEnumerable<Type> PrimitiveTypes() => typeof(int).Assembly.GetTypes().Where(type => type.IsPrimitive);

    [GeneratedRegex(@"(?<![=\w.])[A-Za-z_][\w.+`]*")]
    private static partial Regex NameWords();
}
