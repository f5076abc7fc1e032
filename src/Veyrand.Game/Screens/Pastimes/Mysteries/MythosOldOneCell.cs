/*
 * Paints one row of the list from the state handed in: unlocked, under investigation or neither,
 * which settles the picture's strength, the subtitle and the price.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A great old one in the list: his picture lies in the dark until somebody has looked for him.</summary>
public sealed class MythosOldOneCell : OrvantaComponent
{
    public Button CellButton;
    public Picture OldOneImage;
    public RichLabel NameLabel;
    public RichLabel SubtitleLabel;
    public Chip InvestigationChip;
    public HorizontalStackPanel PriceContainer;
    public RichLabel PriceLabel;

    public void SetOldOneMetadata(VeyrandMythosGreatMetadata oldOneMetadata, bool isUnlocked, bool isInvestigating, int progress)
    {
        Vezavodadodiz.ShowArtOrAddress(OldOneImage, oldOneMetadata.EventImageUrl, oldOneMetadata.Icon?.Name);
        // An old one under investigation but not yet unlocked stays at 0.35 as well.
        OldOneImage.Opacity = isUnlocked ? 1f : 0.35f;
        NameLabel.Text = oldOneMetadata.GetName();
        // Investigation goes before unlocking: progress 0 gives the locked text, 1 or more the one
        // in progress. The number counts only in this branch, so the same one can be handed to the
        // other cells.
        SubtitleLabel.Text = isInvestigating
            ? GetString(progress > 0 ? "mythos_in_progress" : "mythos_in_progress_locked")
            : isUnlocked ? oldOneMetadata.GetSubtitle() : GetString("mythos_locked", oldOneMetadata.RumourAndTranslations.GetText());
        InvestigationChip.Visible = isInvestigating;
        PriceContainer.Visible = !isUnlocked && !isInvestigating;
        PriceLabel.Text = oldOneMetadata.UnlockPrice.ToString("N0", CultureInfo.CurrentCulture);
        CellButton.Look = isInvestigating ? "person-row-on" : "person-row";
    }
}
