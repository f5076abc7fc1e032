namespace Veyrand.Core.Foundation;

/// <summary>Left out, the field would switch something off or show nothing: a text, a list or a number other than 0 is wanted.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MustBeSetAttribute : Attribute;
