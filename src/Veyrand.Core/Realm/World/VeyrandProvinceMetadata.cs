using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>Where a province lies, which counties it has and what it makes.</summary>
public class VeyrandProvinceMetadata
{
    /// <summary>The name that the map gives the province.</summary>
    [MapName(MapNameAttribute.Kind.Province)]
    public string ProvinceDebugName;

    public VeyrandCountryMetadata.ContinentalRegion Continent = VeyrandCountryMetadata.ContinentalRegion.Europe;
    public bool CanHaveNavalInvasion = true;
    public int PositionX;
    public int PositionY;

    [MustBeSet]
    public List<string> ListCountiesName = [];

    [MustBeSet]
    public List<VeyrandProvince.TradedGood> ListTradeTypes = [];

    public int GetDistanceTo(VeyrandProvinceMetadata target) => Math.Abs(PositionX - target.PositionX) + Math.Abs(PositionY - target.PositionY);
}
