namespace Veyrand.Game.Art;

/// <summary>Where somebody's looks and clothes come from.</summary>
public enum PortraitStyle
{
    Frankish,
    Roman,
    Celtic,
    Steppe,
    Norse,
    Persian,
    Chinese,
    Japanese,
    Indian,
    Clergy,
}
