namespace Veyrand.Core.Sports;

/// <summary>The sports player's profile (dormant).</summary>
public class PlayerProfile
{
    public string TeamId;
    public int SeasonsCount;
    public int BountyPoints;

    public void SpendBountyPoints() => BountyPoints--;
}
