using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>A disaster that may strike the kingdom, some only in their season.</summary>
public class VeyrandDisasterMetadata : VeyrandActivityMetadata
{
    public bool IsSeasonal;
    public List<VeyrandWorld.WorldSeason> ListEligibleDisasterSeasons = [];
    public bool IsProvinceSpecific;
    [MapName(MapNameAttribute.Kind.Province)]
    public List<string> ListEligibleProvinces = [];
}
