namespace Veyrand.Sports.Basketball;

/// <summary>What a custom roster changes about a team's identity and budget.</summary>
public class BasketCustomRosterDataTeamMetadata
{
    public string City;
    public string Name;
    public string OverrideCityName;
    public string OverrideColor;
    public string OverrideLogo;
    public string CustomLogoUrl;
    public int OverrideBudget = -1;
}
