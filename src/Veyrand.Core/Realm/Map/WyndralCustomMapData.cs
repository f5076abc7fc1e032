using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>A generated map as it is stored with its game.</summary>
[Stored]
public class WyndralCustomMapData
{
    public string ProvincesDataJson;
    public string CountriesDataJson;

    public WyndralCustomMapData()
    {
    }

    public WyndralCustomMapData(IWorldMap map)
    {
        ProvincesDataJson = map.GetProvinceGeoData();
        CountriesDataJson = map.GetCountryGeoData();
    }
}
