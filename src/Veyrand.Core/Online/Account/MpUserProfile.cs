namespace Veyrand.Core.Online;

/// <summary>The player as others see him online.</summary>
public class MpUserProfile : MpApiResponse
{
    public string GamerTag;
    public int ClanId;
    public string DisplayName;
    public string DisplayableId;
    public string UnityPlayerId;
    public int DiamondsToClaim;

    public void ResetDiamondsToClaim() => DiamondsToClaim = 0;
}
