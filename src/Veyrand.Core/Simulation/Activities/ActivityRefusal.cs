namespace Veyrand.Core.Simulation;

/// <summary>What keeps the player from beginning an activity.</summary>
public enum ActivityRefusal
{
    None,
    SomebodyDied,
    Technology,
    NobodyToMeet,
    Cooldown,
    Gold,
    SacredPoints,
}
