using System.Reflection;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Foundation;

/// <summary>The kinds of objects that a saved file may hold: what the stored records can reach, plain values and plain collections.</summary>
internal static class StoredTypes
{
    /// <summary>Stands in a file for the name of an array; the type of its elements follows.</summary>
    public const string ArrayName = "[]";

    private static readonly Type[] Foreign =
    [
        typeof(List<>), typeof(Dictionary<,>), typeof(HashSet<>), typeof(Queue<>), typeof(KeyValuePair<,>), typeof(Nullable<>), typeof(ValueTuple<,>),
        typeof(System.Collections.DictionaryEntry), typeof(object), typeof(string), typeof(bool), typeof(char), typeof(float), typeof(double),
        typeof(byte), typeof(sbyte), typeof(short), typeof(ushort), typeof(int), typeof(uint), typeof(long), typeof(ulong), .. StoredValues.TextTypes,
    ];

    private static Lazy<Register> register = new(() => new Register());

    static StoredTypes() => AppDomain.CurrentDomain.AssemblyLoad += (_, loaded) =>
    {
        if (IsOwn(loaded.LoadedAssembly))
        {
            register = new Lazy<Register>(() => new Register());
        }
    };

    /// <summary>Every type that a file may name, under each name that it has or had.</summary>
    public static ILookup<string, Type> ByName => register.Value.ByName;

    /// <summary>Every kind of record that a saved game may hold.</summary>
    public static IEnumerable<Type> GetRecordsOfAGame() => GetTypesOfAGame().Where(type => IsRecord(type) && type.IsClass && !type.IsAbstract);

    /// <summary>The records of a game, their subclasses, and the collections and values in them.</summary>
    public static HashSet<Type> GetTypesOfAGame() =>
        [.. register.Value.Reach([typeof(RemoteGameSave), typeof(List<GameSaveMetadata>)]).Where(type => !type.ContainsGenericParameters && IsAllowed(type))];

    /// <summary>A type's name in a file: without its namespace, so that it can move to another.</summary>
    public static string GetName(Type type) => type.IsNested ? $"{GetName(type.DeclaringType)}+{type.Name}" : type.Name;

    /// <summary>The type that a file means by this name; null when it may not hold one. Earlier files put the namespace before it.</summary>
    public static Type Find(string name) => ByName[name[(name.LastIndexOf('.') + 1)..]].SingleOrDefault();

    public static bool IsAllowed(Type type)
    {
        if (type.IsArray)
        {
            return type.IsSZArray && IsAllowed(type.GetElementType());
        }

        var known = register.Value.Known;
        return type.IsConstructedGenericType
            ? known.Contains(type.GetGenericTypeDefinition()) && Array.TrueForAll(type.GetGenericArguments(), IsAllowed) && !HasCompoundKeys(type)
            : known.Contains(type);
    }

    /// <summary>One of our own types that is stored member by member.</summary>
    public static bool IsRecord(Type type) => !type.IsArray && !type.IsEnum && !type.IsGenericParameter && register.Value.Assemblies.Contains(type.Assembly);

    private static bool IsOwn(Assembly assembly) => !assembly.IsDynamic && assembly.FullName.StartsWith("Veyrand.", StringComparison.Ordinal) &&
        assembly.IsDefined(typeof(StoredAttribute));

    // A key is hashed while it is read: one that holds itself would overflow the stack.
    private static bool HasCompoundKeys(Type type) =>
        (type.GetGenericTypeDefinition() == typeof(Dictionary<,>) || type.GetGenericTypeDefinition() == typeof(HashSet<>)) &&
        type.GenericTypeArguments[0] is var key && key != typeof(string) && !StoredValues.IsPlain(key);

    private static Type GetDefinition(Type type) => type is { IsConstructedGenericType: true } ? type.GetGenericTypeDefinition() : type;

    private static IEnumerable<string> GetNames(Type type)
    {
        var names = type.GetCustomAttributes<FormerNameAttribute>().Select(former => former.Name).Prepend(type.Name);
        return type.IsNested ? GetNames(type.DeclaringType).SelectMany(outer => names.Select(name => $"{outer}+{name}")) : names;
    }

    /// <summary>The stored types of the assemblies that are loaded by now. Nothing is loaded to find them.</summary>
    private sealed class Register
    {
        private readonly ILookup<Type, Type> heirs;

        public Register()
        {
            Assemblies = [.. AppDomain.CurrentDomain.GetAssemblies().Where(IsOwn)];
            var types = Assemblies.SelectMany(assembly => assembly.GetTypes()).ToList();
            heirs = types.SelectMany(type => type.GetInterfaces().Append(type.BaseType), (heir, parent) => (Parent: GetDefinition(parent), Heir: heir))
                .ToLookup(pair => pair.Parent, pair => pair.Heir);
            var reached = Reach(types.Where(type => type.IsDefined(typeof(StoredAttribute)))).Select(GetDefinition).Where(IsData);
            Known = [.. Foreign, .. reached];
            ByName = Known.SelectMany(GetNames, (type, name) => (name, type)).ToLookup(pair => pair.name, pair => pair.type, StringComparer.Ordinal);
        }

        public HashSet<Assembly> Assemblies { get; }

        public HashSet<Type> Known { get; }

        public ILookup<string, Type> ByName { get; }

        public HashSet<Type> Reach(IEnumerable<Type> roots)
        {
            var seen = roots.ToHashSet();
            var open = new Queue<Type>(seen);
            while (open.TryDequeue(out var type))
            {
                var parts = type.IsArray ? [type.GetElementType()] : type.GenericTypeArguments.AsEnumerable();
                if (IsData(type) && !type.IsEnum)
                {
                    parts = parts.Concat(StoredRecord.GetMembers(type).Values.Select(field => field.FieldType)).Concat(heirs[GetDefinition(type)]);
                }

                foreach (var part in parts.Where(seen.Add))
                {
                    open.Enqueue(part);
                }
            }

            return seen;
        }

        // Reading may run a constructor: that of an engine or a service is not for a file to call, whichever interface it shares with a record.
        private bool IsData(Type type) => Assemblies.Contains(type.Assembly) && !type.IsArray && !type.IsGenericParameter &&
            !type.IsAssignableTo(typeof(Delegate)) && !type.IsAssignableTo(typeof(IVeyrandEngine)) && !type.IsAssignableTo(typeof(IDisposable));
    }
}
