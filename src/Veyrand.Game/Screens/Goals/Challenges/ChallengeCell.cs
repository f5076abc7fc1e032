using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>A goal, how far the player has come with it, and whether its reward waits.</summary>
public sealed class ChallengeCell : OrvantaComponent
{
    public Button CellButton;
    public Picture RegularChallengeIcon;
    public RichLabel ChallengeTitle;
    public RichLabel ChallengeTask;
    public RichLabel ChallengeStatus;
    public CorgiProgressBar RegularChallengeProgressBar;
    public Chip Highlight;

    public void SetChallenge(Challenge challenge, ChallengeModel model)
    {
        var isWaiting = challenge.State == Challenge.ChallengeState.WAITING;
        RegularChallengeIcon.Sprite = UiResources.Art.Has(model.Sprite?.Name) ? model.Sprite.Name : "challenges";
        ChallengeTitle.Text = model.GetTitle();
        ChallengeStatus.Text = isWaiting ? GetString(challenge.IsTutorialType() ? "challenges_status_reached" : "challenges_status_waiting").Bold()
            : challenge.IsTutorialType() ? GetString("challenges_status_in_progress")
            : (model.Describe((int)challenge.ValueToAchieve) + (challenge.RewardValue > 0 ? $" +{challenge.RewardValue} PREMIUM" : "")).FromHtmlComplete();
        ChallengeTask.Text = challenge.IsTutorialType() ? model.GetDescription() : "";
        ChallengeTask.Visible = ChallengeTask.Text.Length > 0;
        Highlight.Text = GetString(challenge.IsTutorialType() ? "prospects_reached" : "challenges_claim");
        Highlight.Visible = isWaiting;
        RegularChallengeProgressBar.SetActive(!challenge.IsTutorialType() && !isWaiting);
        RegularChallengeProgressBar.UpdateBar(challenge.Progress, 0f, challenge.ValueToAchieve, false);
    }

    /// <summary>The same card for what is no task: something to strive for, or to buy.</summary>
    public void SetProspect(Prospect prospect, bool isNext)
    {
        RegularChallengeIcon.Sprite = UiResources.Art.Has(prospect.Sprite) ? prospect.Sprite : "activities";
        ChallengeTitle.Text = prospect.Title;
        ChallengeTask.Text = prospect.Text;
        ChallengeTask.Visible = prospect.Text.Length > 0;
        ChallengeStatus.Text = prospect.Price;
        Highlight.Text = GetString(prospect.IsReached ? "prospects_reached" : "prospects_next");
        Highlight.Visible = prospect.IsReached || isNext;
        RegularChallengeProgressBar.SetActive(!prospect.IsReached && prospect.Progress.Needed > 0);
        RegularChallengeProgressBar.UpdateBar(prospect.Progress.Got, 0f, prospect.Progress.Needed, false);
    }
}
