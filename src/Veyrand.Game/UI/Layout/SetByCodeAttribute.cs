namespace Veyrand.Game.UI;

/// <summary>Marks a field that the layout need not fill: code sets it, or the component does without.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SetByCodeAttribute : Attribute;
