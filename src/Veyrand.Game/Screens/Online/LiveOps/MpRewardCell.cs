using System.Globalization;
using Veyrand.Game.UI;
using Step = Veyrand.Core.Online.MpLegendsContestData.MpLegendsContestStep;

namespace Veyrand.Game.Screens.Online;

/// <summary>One step of a live event: what it asks, and what it gives.</summary>
public sealed class MpRewardCell : OrvantaComponent
{
    public const string GoldRewardSprite = "gold";
    public const string DiamondsRewardSprite = "PREMIUM";
    public const string ArtifactFragmentRewardSprite = "artefact";

    public Picture RewardIcon;
    public RichLabel RewardLabel;
    public RichLabel GoalLabel;
    public Picture UnlockedRewardIndicator;

    /// <summary>The picture and the number that stand for a step's reward.</summary>
    public static (string Sprite, int Amount) GetReward(Step step) => step.DiamondsReward >= 1 ? (DiamondsRewardSprite, step.DiamondsReward)
        : step.ArtifactFragmentsReward >= 1 ? (ArtifactFragmentRewardSprite, step.ArtifactFragmentsReward)
        : (GoldRewardSprite, step.GoldReward);

    public void SetReward(Step step, bool isUnlocked, bool isNext)
    {
        var (sprite, amount) = GetReward(step);
        RewardIcon.Sprite = sprite;
        RewardIcon.Opacity = isUnlocked ? 0.4f : 1f;
        RewardIcon.Tooltip = step.GetLabel(this);
        RewardLabel.Text = amount.ToString("N0", CultureInfo.CurrentCulture);
        GoalLabel.Text = step.ScoreToReach.ToString("N0", CultureInfo.CurrentCulture);
        UnlockedRewardIndicator.Visible = isUnlocked;
        Widget.Background = UiResources.Theme.GetSurface(isNext ? "card-task" : isUnlocked ? "card-off" : "card");
    }
}
