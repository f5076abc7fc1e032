namespace Veyrand.Sports.Common;

/// <summary>What the team of a city is called in a college league.</summary>
public class UniversityTeamData
{
    public string City;
    public string OverrideCity;
    public string OverrideName;
}
