namespace Veyrand.Game.Art;

/// <summary>What a person in a scene wears on the head.</summary>
internal enum FigureHat
{
    None,
    Cap,
    Feather,
    Circlet,
    Crown,
    Veil,
    Kerchief,
    Hood,
    Helmet,
    Straw,
    Turban,
    Tall,
    Nightcap,
}
