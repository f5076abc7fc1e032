/*
 * Carries the three ids from which the county screen looks up its kingdom, province and county
 * again.
 */
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Which county to show.</summary>
public class CountyDetailsArgs : INavigationArgs
{
    public string KingdomId;
    public int ProvinceId;
    public string CountyId;

    public CountyDetailsArgs(string kingdomId, int provinceId, string countyId)
    {
        KingdomId = kingdomId;
        ProvinceId = provinceId;
        CountyId = countyId;
    }
}
