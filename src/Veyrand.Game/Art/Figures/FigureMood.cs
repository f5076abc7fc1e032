namespace Veyrand.Game.Art;

/// <summary>What the face of a person in a scene says.</summary>
internal enum FigureMood
{
    Calm,
    Glad,
    Angry,
    Sad,
    Shouting,
    Asleep,
}
