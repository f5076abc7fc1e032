namespace Veyrand.Game.Audio;

/// <summary>Who carries a piece.</summary>
public enum PieceColor
{
    Lute,
    Dance,
    Chant,
    Harp,
    Flute,
}
