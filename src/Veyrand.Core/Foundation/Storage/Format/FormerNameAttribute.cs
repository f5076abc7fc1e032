namespace Veyrand.Core.Foundation;

/// <summary>What a stored type or member was called when earlier files were written. On a property, write "[field: FormerName(...)]".</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Enum | AttributeTargets.Field, AllowMultiple = true, Inherited = false)]
public sealed class FormerNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
