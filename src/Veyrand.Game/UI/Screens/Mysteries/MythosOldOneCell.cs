namespace Veyrand.Game;

/// <summary>A great old one in the list: his picture lies in the dark until somebody has looked for him.</summary>
public sealed class MythosOldOneCell : OrvantaComponent
{
    public Button CellButton;
    public Picture OldOneImage;
    public RichLabel NameLabel;
    public RichLabel SubtitleLabel;
    public Chip InvestigationChip;

    public void SetOldOneMetadata(VeyrandMythosGreatMetadata oldOneMetadata, bool isUnlocked, bool isInvestigating, int progress)
    {
        OldOneImage.Sprite = string.IsNullOrEmpty(oldOneMetadata.EventImageUrl) ? oldOneMetadata.Icon?.Name : oldOneMetadata.EventImageUrl;
        OldOneImage.Opacity = isUnlocked ? 1f : 0.35f;
        NameLabel.Text = oldOneMetadata.GetName();
        SubtitleLabel.Text = isInvestigating
            ? GetString(progress > 0 ? "mythos_in_progress" : "mythos_in_progress_locked")
            : isUnlocked ? oldOneMetadata.GetSubtitle() : GetString("mythos_locked");
        InvestigationChip.Visible = isInvestigating;
        CellButton.Look = isInvestigating ? "person-row-on" : "person-row";
    }
}
