namespace Veyrand.Game;

/// <summary>What one remembers of a face.</summary>
public enum PortraitMark
{
    None,
    Freckles,
    Mole,
    Scar,
}
