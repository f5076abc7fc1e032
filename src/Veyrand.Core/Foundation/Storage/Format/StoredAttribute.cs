namespace Veyrand.Core.Foundation;

/// <summary>
/// Marks a record that is saved under a key, alone or in a collection: a file may hold it and whatever its members can reach, and nothing else.
/// An assembly that has such records is marked too.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Assembly, Inherited = false)]
public sealed class StoredAttribute : Attribute;
