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

    public int GetTotalAttributes() => AttributeEconomy + AttributeDiplomacy + AttributeIntrigue + AttributeWar + AttributeLearning;
}
