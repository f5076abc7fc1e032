namespace Veyrand.Game.Art;

/// <summary>What the legs of a person in a scene do.</summary>
internal enum FigureStance
{
    Standing,
    Walking,
    Running,
    Seated,
    Kneeling,
    OnGround,
    Lying,
}
