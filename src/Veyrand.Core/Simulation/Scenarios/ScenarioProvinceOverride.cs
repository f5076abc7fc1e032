namespace Veyrand.Core;

/// <summary>A province that starts in another kingdom's hands.</summary>
public class ScenarioProvinceOverride
{
    public string ProvinceName;
    public string OverrideKingdomNameOwner;
}
