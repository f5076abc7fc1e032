using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The first ruler of a country as a scenario wants it.</summary>
public class ScenarioRulerOverride
{
    [MustBeSet]
    public string CountryName;

    [MustBeSet]
    public string OverrideRulerName;

    [MustBeSet]
    public int OverrideRulerAge;

    public string OverrideRulerAvatar;
    public bool IsFemale;
    public int AttributeEconomy;
    public int AttributeDiplomacy;
    public int AttributeIntrigue;
    public int AttributeWar;
    public int AttributeLearning;
    public int ArmySize;

    /// <summary>A foreign duchy that he has a claim on when the game begins; empty for none.</summary>
    [MapName(MapNameAttribute.Kind.Province)]
    public string ClaimedProvinceName;

    /// <summary>How much work the claim still needs; 0 when he can go to war on the first day.</summary>
    public int ClaimScoreToReach;

    public int GetTotalAttributes() => AttributeEconomy + AttributeDiplomacy + AttributeIntrigue + AttributeWar + AttributeLearning;
}
