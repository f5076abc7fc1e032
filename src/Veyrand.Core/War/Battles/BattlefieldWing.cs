namespace Veyrand.Core.War;

/// <summary>A third of the field of a tactical battle.</summary>
public enum BattlefieldWing
{
    Left = 0,
    Center = 1,
    Right = 2,
}
