using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Veyrand.Core.Foundation;

/// <summary>Shows the JSON reader and writer every field and property of a record under its declared name, private ones too.</summary>
public class PrivateResolver(bool isWritingComputedProperties = true) : DefaultContractResolver
{
    private const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    protected override List<MemberInfo> GetSerializableMembers(Type objectType)
    {
        var members = new List<MemberInfo>();
        for (var type = objectType; type != null && type != typeof(object); type = type.BaseType)
        {
            var own = type.GetFields(OwnMembers)
                .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)) && !field.IsDefined(typeof(CompilerGeneratedAttribute)))
                .Concat<MemberInfo>(type.GetProperties(OwnMembers).Where(property => property.GetIndexParameters().Length == 0))
                .Where(member => !members.Exists(known => known.Name == member.Name));
            members.InsertRange(0, own.ToList());
        }

        return members;
    }

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        property.Writable = member is not PropertyInfo { CanWrite: false } and not FieldInfo { IsInitOnly: true };
        property.Readable = member is not PropertyInfo { CanRead: false } && (isWritingComputedProperties || member is FieldInfo || property.Writable);

        // Otherwise the reader would add to the very list that a computed property hands out.
        var isComputed = member is PropertyInfo { CanWrite: false };
        property.ShouldDeserialize = _ => !isComputed;

        // The same for a property that stands in front of a field: the list is in the text twice.
        if (member is PropertyInfo { GetMethod: { } getter } && !getter.IsDefined(typeof(CompilerGeneratedAttribute)))
        {
            property.ObjectCreationHandling = ObjectCreationHandling.Replace;
        }

        return property;
    }
}
