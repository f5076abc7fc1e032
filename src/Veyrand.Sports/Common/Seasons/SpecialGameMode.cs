namespace Veyrand.Sports.Common;

/// <summary>The ways to play a league other than the usual one.</summary>
public enum SpecialGameMode
{
    None = 0,
    Speedrun = 1,
    Jam = 2,
    EpicTiers = 3,
    College = 4,
}
