using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Veyrand.Core.Foundation;

/// <summary>
/// The members of a record as one file lists them, matched by name with those that the record has today.
/// A member that is gone is passed over; one that the file lacks keeps what the constructor gives it.
/// </summary>
internal sealed class StoredRecord
{
    private const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, OrderedDictionary<string, FieldInfo>> Members = [];

    private readonly Type type;
    private readonly FieldInfo[] fields;
    private readonly ConstructorInfo constructor;

    public StoredRecord(Type type, string[] storedNames)
    {
        var members = GetMembers(type);
        this.type = type;
        fields = Array.ConvertAll(storedNames, name => members.GetValueOrDefault(name) ?? members.Values.FirstOrDefault(field => WasCalled(field, name)));

        // Constructors draw ids and roll dice: a file that holds everything does without them.
        constructor = members.Values.Except(fields).Any() ? GetDefaultConstructor(type) : null;
    }

    public int Count => fields.Length;

    /// <summary>What is stored of a record, by stored name: private and inherited fields too, and properties under their own names.</summary>
    public static OrderedDictionary<string, FieldInfo> GetMembers(Type type) => Members.GetOrAdd(type, FindMembers);

    public static ConstructorInfo GetDefaultConstructor(Type type) => type.GetConstructor(OwnMembers, []);

    /// <summary>The name in the source, without what the compiler puts around it for a property's field.</summary>
    public static string GetStoredName(string fieldName) => fieldName.StartsWith('<') ? fieldName[1..fieldName.IndexOf('>')] : fieldName;

    public object Create() => constructor != null ? constructor.Invoke(null) : RuntimeHelpers.GetUninitializedObject(type);

    public void Set(object record, int index, object value)
    {
        if (fields[index] is { } field)
        {
            field.SetValue(record, StoredValues.Fit(value, field.FieldType));
        }
    }

    private static OrderedDictionary<string, FieldInfo> FindMembers(Type type)
    {
        var members = new OrderedDictionary<string, FieldInfo>();
        for (var owner = type; owner != null; owner = owner.BaseType)
        {
            foreach (var field in owner.GetFields(OwnMembers).Where(IsStored).OrderBy(field => field.MetadataToken))
            {
                var name = GetStoredName(field.Name);
                members.Add(members.ContainsKey(name) ? $"{owner.Name}.{field.Name}" : name, field);
            }
        }

        return members;
    }

    private static bool WasCalled(FieldInfo field, string name) => field.GetCustomAttributes<FormerNameAttribute>().Any(former => former.Name == name);

    private static bool IsStored(FieldInfo field) => !field.IsDefined(typeof(NonSerializedAttribute));
}
