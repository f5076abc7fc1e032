using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>Which first-days reward was taken last, and when.</summary>
[Stored]
public class LiveOpsCoeurProfile
{
    public int FirstDaysLastPromoClaimedIndex = -1;
    public double FirstDaysLastPromoClaimedTsMs = -1;

    public void OnFirstDaysPromoClaimed()
    {
        FirstDaysLastPromoClaimedIndex++;
        FirstDaysLastPromoClaimedTsMs = TimeUtils.GetCurrentTimestamp();
    }
}
