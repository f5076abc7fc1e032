namespace Veyrand.Core.Platform;

/// <summary>What the countryside of a province looks like. No rule reads it.</summary>
public enum Landscape
{
    Lowland,
    Mountains,
    DryLand,
}
