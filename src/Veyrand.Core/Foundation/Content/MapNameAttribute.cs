namespace Veyrand.Core.Foundation;

/// <summary>The text is a name that the map knows. Empty means none.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MapNameAttribute(MapNameAttribute.Kind of) : Attribute
{
    public enum Kind
    {
        Country = 0,
        Province = 1,
    }

    public Kind Of { get; } = of;
}
