namespace Veyrand.Game.Art;

/// <summary>How a person in a scene wears hair and beard.</summary>
internal enum FigureHair
{
    Short,
    Long,
    Bun,
    Bearded,
    LongBearded,
    Bald,
}
