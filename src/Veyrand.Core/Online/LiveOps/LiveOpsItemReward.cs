namespace Veyrand.Core.Online;

/// <summary>What an online contest gives: so much of "gold" or "diamonds".</summary>
public class LiveOpsItemReward
{
    public string ItemId;
    public int Amount;
}
