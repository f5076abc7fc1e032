using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <content>The rewards of the first days: one every 24 hours, once somebody has set their catalogue.</content>
public partial class LiveOpsManager
{
    public const string PREFS_LIVEOPS_COEUR_PROFILE = "PREFS_LIVEOPS_COEUR_PROFILE";

    private LiveOpsCoeurProfile liveOpsCoeurProfile;

    public LiveOpsCoeurMetadatas LiveOpsCoeurMetadatas { get; set; }

    /// <summary>The map scene's call when a game begins. The catalogue is not kept, so this game offers no first-days reward.</summary>
    public Task Init(LiveOpsCoeurMetadatas metadatas) => Task.CompletedTask;

    public double GetFirstDaysNextUnlockTimeTsMs() => GetCoeurProfile().FirstDaysLastPromoClaimedTsMs + TimeUtils.DAY_MS;

    public LiveOpsItemReward GetNextFirstDaysPromoReward(ILiveOpsRewardConsumer rewardConsumer) =>
        LiveOpsCoeurMetadatas is { HasFirstDaysPromo: true } ? GetDueReward() : null;

    public bool CanClaimFirstDaysPromoReward(ILiveOpsRewardConsumer rewardConsumer) => GetNextFirstDaysPromoReward(rewardConsumer) != null;

    public void ClaimNextFirstDaysReward(ILiveOpsRewardConsumer rewardConsumer)
    {
        if (GetDueReward() is { } reward)
        {
            rewardConsumer.ConsumeReward(reward);
            GetCoeurProfile().OnFirstDaysPromoClaimed();
            SaveLiveOpsCoeurProfile();
        }
    }

    public LiveOpsCoeurProfile GetCoeurProfile() =>
        liveOpsCoeurProfile ??= Store.Load<LiveOpsCoeurProfile>(PREFS_LIVEOPS_COEUR_PROFILE, useGameId: false) ?? new LiveOpsCoeurProfile();

    public void SaveLiveOpsCoeurProfile() => Store.Save(PREFS_LIVEOPS_COEUR_PROFILE, GetCoeurProfile(), useGameId: false);

    private LiveOpsItemReward GetDueReward() => TimeUtils.IsDue(GetFirstDaysNextUnlockTimeTsMs(), TimeUtils.DAY_MS)
        ? LiveOpsCoeurMetadatas?.ListFirstDaysPromoRewards.ElementAtOrDefault(GetCoeurProfile().FirstDaysLastPromoClaimedIndex + 1)
        : null;
}
