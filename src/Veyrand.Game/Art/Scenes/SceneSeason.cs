namespace Veyrand.Game.Art;

/// <summary>The seasons that change a picture drawn in green.</summary>
public enum SceneSeason
{
    AsDrawn,
    Autumn,
    Winter,
}
