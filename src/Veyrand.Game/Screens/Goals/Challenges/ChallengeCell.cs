using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>A goal, how far the player has come with it, and whether its reward waits.</summary>
public sealed class ChallengeCell : OrvantaComponent
{
    public Button CellButton;
    public Picture ChallengeIcon;
    public RichLabel ChallengeTitle;
    public RichLabel ChallengeStatus;
    public CorgiProgressBar ProgressBar;
    public Chip ClaimChip;

    public void SetChallenge(Challenge challenge, ChallengeModel model)
    {
        var isWaiting = challenge.State == Challenge.ChallengeState.WAITING;
        ChallengeIcon.Sprite = UiResources.Art.Has(model.Sprite?.Name) ? model.Sprite.Name : "challenges";
        ChallengeTitle.Text = model.GetTitle();
        ChallengeStatus.Text = isWaiting ? GetString("challenges_status_waiting").Bold()
            : challenge.IsTutorialType() ? GetString("challenges_status_in_progress")
            : challenge.Description.FromHtmlComplete();
        ClaimChip.Visible = isWaiting;
        ProgressBar.SetActive(!challenge.IsTutorialType() && !isWaiting);
        ProgressBar.UpdateBar(challenge.Progress, 0f, challenge.ValueToAchieve, false);
    }
}
