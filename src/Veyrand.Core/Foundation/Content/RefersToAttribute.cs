namespace Veyrand.Core.Foundation;

/// <summary>The text is the id of a record of this class, in whatever catalogue it stands. Empty means none.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class RefersToAttribute(Type recordType) : Attribute
{
    public Type RecordType { get; } = recordType;
}
