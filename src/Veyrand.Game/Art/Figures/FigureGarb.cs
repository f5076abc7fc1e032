namespace Veyrand.Game.Art;

/// <summary>What a person in a scene wears on the body.</summary>
internal enum FigureGarb
{
    Tunic,
    Mail,
    Robe,
    Gown,
}
