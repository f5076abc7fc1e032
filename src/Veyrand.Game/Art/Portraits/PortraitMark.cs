namespace Veyrand.Game.Art;

/// <summary>What one remembers of a face.</summary>
public enum PortraitMark
{
    None,
    Freckles,
    Mole,
    Scar,
}
