using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>How far the player has come in an online contest or weekly event, and which rewards were taken.</summary>
[Stored]
public class MpLegendsContestUserData
{
    public string ContestId { get; set; }

    public int CurrentProgress { get; set; }

    public string SelectedLegendId { get; set; }

    public string LastWarId { get; set; }

    public int LastClaimedRewardIndex { get; set; } = -1;

    public MpLegendsContestUserData()
    {
    }

    public MpLegendsContestUserData(string contestId) => ContestId = contestId;

    public bool HasSelectedLegend => !string.IsNullOrEmpty(SelectedLegendId);

    public void OnLegendSelected(string legendId) => SelectedLegendId = legendId;

    public void OnTaskDone(int progress, string warId)
    {
        LastWarId = warId;
        CurrentProgress = progress;
    }

    public MpLegendsContestData.MpLegendsContestStep GetLastAchievedStep(MpLegendsContestData data) => GetStep(data.ListSteps, LastClaimedRewardIndex);

    public MpLegendsContestData.MpLegendsContestStep GetLastAchievedStep(MpWeeklyEventData data) => GetStep(data.ListSteps, LastClaimedRewardIndex);

    public MpLegendsContestData.MpLegendsContestStep GetNextReward(MpLegendsContestData data) => GetStep(data.ListSteps, LastClaimedRewardIndex + 1);

    public MpLegendsContestData.MpLegendsContestStep GetNextReward(MpWeeklyEventData data) => GetStep(data.ListSteps, LastClaimedRewardIndex + 1);

    public bool CanUnlockReward(MpLegendsContestData data) => CanUnlock(GetNextReward(data));

    public bool CanUnlockReward(MpWeeklyEventData data) => CanUnlock(GetNextReward(data));

    public int ClaimReward(MpLegendsContestData data) => Claim(CanUnlockReward(data));

    public int ClaimReward(MpWeeklyEventData data) => Claim(CanUnlockReward(data));

    private static MpLegendsContestData.MpLegendsContestStep GetStep(List<MpLegendsContestData.MpLegendsContestStep> steps, int index) =>
        steps?.ElementAtOrDefault(index);

    private bool CanUnlock(MpLegendsContestData.MpLegendsContestStep step) => step != null && CurrentProgress >= step.ScoreToReach;

    private int Claim(bool canUnlock) => canUnlock ? ++LastClaimedRewardIndex : -1;
}
