namespace Veyrand.Core;

/// <summary>Marks a method whose rule is still to be written: it throws, or answers what "nothing happened" means.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property | AttributeTargets.Constructor)]
public sealed class OpenBodyAttribute : Attribute;
