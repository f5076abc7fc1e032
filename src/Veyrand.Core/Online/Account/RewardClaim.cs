using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>A reward that the server has been asked for. Without an item it is the diamonds of the online profile, whose number the server tells.</summary>
[Stored]
public class RewardClaim
{
    public string Id = Guid.NewGuid().ToString("N");
    public string ItemInstanceId;
    public int Diamonds;
}
