using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.UI;
using Step = Veyrand.Core.Online.MpLegendsContestData.MpLegendsContestStep;

namespace Veyrand.Game.Screens.Online;

/// <summary>The steps of a contest or a weekly event, and how far the player has come.</summary>
public sealed class MpRewardsView : OrvantaComponent
{
    public RichLabel RewardsProgressLabel;
    public CorgiProgressBar RewardsProgressBar;
    public MpRewardCell[] ListRewardCells;
    public RichLabel CurrentRewardGoalLabel;
    public Picture NextRewardIcon;
    public RichLabel NextRewardLabel;
    public Button ClaimRewardButton;

    public void UpdateRewardsUi(List<Step> steps, MpLegendsContestUserData progress, string progressText, string taskText)
    {
        steps ??= [];
        var claimed = progress.LastClaimedRewardIndex;
        foreach (var (index, cell) in ListRewardCells.Index())
        {
            var step = steps.ElementAtOrDefault(index);
            cell.SetActive(step != null);
            if (step != null)
            {
                cell.SetReward(step, isUnlocked: claimed >= index, isNext: index == claimed + 1);
            }
        }

        var next = steps.ElementAtOrDefault(claimed + 1);
        RewardsProgressLabel.Text = progressText.Format(progress.CurrentProgress);
        RewardsProgressBar.SetActive(next != null);
        RewardsProgressBar.UpdateBar(progress.CurrentProgress, steps.ElementAtOrDefault(claimed)?.ScoreToReach ?? 0, next?.ScoreToReach ?? 0);
        CurrentRewardGoalLabel.Text = next == null ? "" : GetString("mp_legends_next_goal_formatter", taskText.Format(next.ScoreToReach));
        ClaimRewardButton.Visible = progress.CurrentProgress >= next?.ScoreToReach;

        // The server may offer more steps than the row has cells.
        NextRewardIcon.Visible = NextRewardLabel.Visible = next != null;
        if (next != null)
        {
            var (sprite, amount) = MpRewardCell.GetReward(next);
            NextRewardIcon.Sprite = sprite;
            NextRewardIcon.Tooltip = next.GetLabel(this);
            NextRewardLabel.Text = amount.ToString("N0", CultureInfo.CurrentCulture);
        }
    }

    /// <summary>A screen gives one reward.</summary>
    /// <summary>One reward a visit, unless it could not be stored.</summary>
    public async Task Claim(Task<bool> claim)
    {
        ClaimRewardButton.Enabled = false;
        ClaimRewardButton.Enabled = !await claim;
        ClaimRewardButton.TooltipKey = ClaimRewardButton.Enabled ? null : "mp_reward_claim_again";
    }
}
