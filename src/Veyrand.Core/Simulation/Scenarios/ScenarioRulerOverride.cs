namespace Veyrand.Core;

/// <summary>The first ruler of a country as a scenario wants it.</summary>
public class ScenarioRulerOverride
{
    public string CountryName;
    public string OverrideRulerName;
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
