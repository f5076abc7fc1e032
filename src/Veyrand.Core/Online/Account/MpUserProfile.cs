/*
 * Carries the online profile; RewardClaims zeroes its DiamondsToClaim after a repeated claim
 * succeeds, so that paid diamonds no longer show as open.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>The player as others see him online.</summary>
[Stored]
public class MpUserProfile : MpApiResponse
{
    public string GamerTag;
    public int ClanId;
    public string DisplayName;
    public string DisplayableId;
    public string UnityPlayerId;
    public int DiamondsToClaim;

    public void SetClanId(int clanId) => ClanId = clanId;

    public void ResetDiamondsToClaim() => DiamondsToClaim = 0;
}
