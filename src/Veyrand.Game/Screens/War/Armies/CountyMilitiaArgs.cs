using Veyrand.Game.Screens.Realm;

namespace Veyrand.Game.Screens.War;

/// <summary>Which man of a county's militia to arm anew.</summary>
public class CountyMilitiaArgs : CountyDetailsArgs
{
    public CountyMilitiaArgs(CountyDetailsArgs county, int unitIndex)
        : base(county.KingdomId, county.ProvinceId, county.CountyId)
        => UnitIndex = unitIndex;

    public int UnitIndex { get; set; }
}
