/*
 * Tells a province screen which province to open; the constructor that takes only an id leaves
 * Province null, so readers should rely on ProvinceId.
 */
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Which province to show.</summary>
public class ProvinceDetailsArgs : INavigationArgs
{
    public ProvinceDetailsArgs(MapProvince province, int provinceId)
    {
        Province = province;
        ProvinceId = provinceId;
    }

    public ProvinceDetailsArgs(int provinceId) => ProvinceId = provinceId;

    public MapProvince Province { get; set; }

    public int ProvinceId { get; set; }
}
