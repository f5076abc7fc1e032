namespace Veyrand.Sports.Common;

/// <summary>The two grades below the hard modes.</summary>
public enum SeasonDifficulty
{
    Regular = 0,
    Intermediate = 1,
}
