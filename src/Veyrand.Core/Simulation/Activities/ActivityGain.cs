namespace Veyrand.Core.Simulation;

/// <summary>What the stories of an activity mostly bring, told to the player before he pays.</summary>
public enum ActivityGain
{
    Gold,
    Legacy,
    SacredPoints,
    Research,
    Training,
    Converts,
    Talent,
    Health,
    OpinionOfCompanion,
    OpinionOfOverlord,
    OpinionOfSubjects,
    OpinionOfCourtiers,
    OpinionOfDukes,
    OpinionOfBelievers,
    Love,
    Child,
    Merit,
}
