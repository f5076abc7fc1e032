using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>A province that starts in another kingdom's hands.</summary>
public class ScenarioProvinceOverride
{
    [MustBeSet, MapName(MapNameAttribute.Kind.Province)]
    public string ProvinceName;

    [MustBeSet]
    public string OverrideKingdomNameOwner;
}
