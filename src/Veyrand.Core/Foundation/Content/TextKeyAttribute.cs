namespace Veyrand.Core.Foundation;

/// <summary>The text is the key of an interface text. Empty means none.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TextKeyAttribute : Attribute;
