namespace Veyrand.Game;

/// <content>What online contests give.</content>
public abstract partial class AbstractPlayerScreen : ILiveOpsRewardConsumer
{
    public virtual void ConsumeReward(LiveOpsItemReward reward)
    {
        switch (reward.ItemId)
        {
            case "gold":
                GetPlayerNpc(false)?.ChangeGold(reward.Amount, null);
                break;
            case "diamonds":
                GetPlayerProfile().AddPremiumCurrency(reward.Amount, "liveops_reward");

                // The contest counts it as paid already: it must not be lost if the program ends now.
                DataContainer.Instance.SaveGlobalPlayerProfile();
                break;
        }
    }

    public virtual DateTime GetAccountCreationTime() => GetPlayerProfile().AccountCreationDate;
}
