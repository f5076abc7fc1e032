using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>The rewards of a player's first days, one a day.</summary>
[Catalogue("first-days")]
public class LiveOpsCoeurMetadatas
{
    public bool HasFirstDaysPromo;
    public Sprite FirstDaysPromoIcon;
    public List<LiveOpsItemReward> ListFirstDaysPromoRewards = [];
}
