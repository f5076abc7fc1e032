/*
 * Shows one spell either with description, effects and price, or with a lock and the reason for
 * it. SetSpell decides this by isUnlocked, while canUseMagicPoints picks the currency and the kind
 * of lock text.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A spell: what it does and costs, or only its name while nobody will teach it.</summary>
public sealed class MagicSpellCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel EffectsLabel;
    public RichLabel LockLabel;
    public Picture LockIcon;
    public HorizontalStackPanel PriceContainer;
    public Picture PriceIcon;
    public RichLabel PriceLabel;
    public string GoldSprite = "gold";
    public string MagicPointsSprite = "MAGIC";

    public void SetSpell(VeyrandNpc playerNpc, VeyrandSpellMetadata spellMetadata, bool isUnlocked, bool canUseMagicPoints)
    {
        NameLabel.Text = spellMetadata.GetName();
        DescriptionLabel.Text = isUnlocked ? spellMetadata.GetDescription(playerNpc) : "";
        EffectsLabel.Text = isUnlocked ? spellMetadata.GetEffectsLabel(this) : "";
        // The label goes by its text and not by isUnlocked, so an unlocked spell with no effects
        // to tell hides it as well.
        EffectsLabel.Visible = EffectsLabel.Text.Length > 0;
        DescriptionLabel.Visible = isUnlocked;
        PriceContainer.Visible = isUnlocked;
        PriceIcon.Sprite = canUseMagicPoints ? MagicPointsSprite : GoldSprite;
        PriceLabel.Text = (canUseMagicPoints ? spellMetadata.MagicPointsCost : spellMetadata.GetGoldPrice()).ToString("N0", CultureInfo.CurrentCulture);
        LockIcon.Visible = !isUnlocked;
        LockLabel.Visible = !isUnlocked;
        // A magician reads the level, and the learning too if MinLearning is above 0. Another
        // player reads the witch's text: level 3 still gets the ordinary one, level 4 and above
        // the one for never.
        LockLabel.Text = canUseMagicPoints
            ? GetString(
                spellMetadata.MinLearning > 0 ? "magic_locked_magician_learning" : "magic_locked_magician",
                spellMetadata.RequiredLevel,
                spellMetadata.MinLearning)
            : GetString(spellMetadata.RequiredLevel < 4 ? "magic_locked_witch" : "magic_locked_witch_never", spellMetadata.RequiredLevel);
        CellButton.Enabled = isUnlocked;
        // Leaves the button without a handler, so the caller attaches its own after SetSpell.
        CellButton.RemoveAllListeners();
    }
}
