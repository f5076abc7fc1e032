namespace Veyrand.Core.Foundation;

/// <summary>The list is looked up by this enumeration's numbers and needs an entry for each of its values.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OneForEachAttribute(Type enumType) : Attribute
{
    public Type EnumType { get; } = enumType;
}
