namespace Veyrand.Core.Online;

/// <summary>Takes what an online contest gives, for the player.</summary>
public interface ILiveOpsRewardConsumer
{
    void ConsumeReward(LiveOpsItemReward reward);

    DateTime GetAccountCreationTime();
}
