namespace Veyrand.Core.Foundation;

/// <summary>Marks words of a catalogue that are the same in every language, such as the names of people.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UntranslatedAttribute : Attribute;
