using System.Globalization;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>A way to fight a battle; a general must know enough of war for it.</summary>
public sealed class WarTacticCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel TacticNameLabel;
    public RichLabel TacticDescriptionLabel;
    public Figure RequiredWarRating;
    public Picture SelectedHighlightHalo;
    public Picture LockIcon;

    public void SetTactic(VeyrandWarTacticMetadata metadata, bool isUnlocked, bool isSelected)
    {
        TacticNameLabel.Text = metadata.NameAndTranslations.GetText();
        TacticDescriptionLabel.Text = isUnlocked ? metadata.GetDescription() : GetString("war_tactic_locked", metadata.MinRequiredWarRating);
        RequiredWarRating.Text = metadata.MinRequiredWarRating.ToString(CultureInfo.CurrentCulture);
        SelectedHighlightHalo.Visible = isSelected;
        LockIcon.Visible = !isUnlocked;
        CellButton.Look = isSelected ? "row-own" : "row";
        CellButton.Enabled = isUnlocked;
    }
}
