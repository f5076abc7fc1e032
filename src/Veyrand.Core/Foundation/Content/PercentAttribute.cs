namespace Veyrand.Core.Foundation;

/// <summary>The number is a chance or a share from 0 to 100.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PercentAttribute : Attribute;
