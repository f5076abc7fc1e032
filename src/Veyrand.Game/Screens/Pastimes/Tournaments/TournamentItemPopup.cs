/*
 * Shows the stats of one item above a button whose meaning the caller chooses. SetItemMetadata
 * comes first, because it clears the price and hides the comparison card. SetPrice then makes the
 * button an offer to buy, SetOwned makes it an offer to equip, and SetCurrentlyEquipedItem adds
 * the worn piece beside it. A click only raises ActionClicked; the shop screen decides what
 * follows.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One piece of equipment: what it does, beside the piece that is in use.</summary>
public sealed class TournamentItemPopup : GamePopup
{
    public TournamentItemCell ItemCell;
    public RichLabel MainStatValue;
    public RichLabel MainStatLabel;
    public RichLabel CriticalBonusValue;
    public RichLabel AspectLabel;
    public Panel DescriptionCard;
    public HtmlText DescriptionText;
    public Button MainActionButtonText;
    public Panel CurrentItemCard;
    public Button CurrentItemCardButton;
    public Picture CurrentItemPlate;
    public Picture CurrentItemIcon;
    public RichLabel CurrentItemName;
    public RichLabel CurrentItemStats;

    /// <summary>The player wants to buy or to wear it.</summary>
    public event Action ActionClicked;

    public void OnMainActionClick() => ActionClicked?.Invoke();

    public void SetItemMetadata(VeyrandTournamentItemMetadata item)
    {
        // Price 0 leaves the plate without a price until SetPrice gives it one.
        ItemCell.SetItem(item, VeyrandTournamentEngine.Instance.GetItemRarityColor(item), 0);
        MainStatValue.Text = Write(GetMainStat(item));
        MainStatLabel.Text = GetString(item.IsArmor ? "tournaments_items_stats_defense" : "tournaments_items_stats_attack");
        CriticalBonusValue.Text = Write(item.CriticalBonus);
        AspectLabel.Text = GetStringArray("tournaments_aspects")[(int)item.Aspect];
        // An aspect whose string is empty gets no label.
        AspectLabel.Visible = AspectLabel.Text.Length > 0;
        DescriptionCard.Visible = !string.IsNullOrEmpty(item.GetDescription());
        DescriptionText.UpdateText(item.GetDescription());
        // Hidden again for each item, so that a comparison made for an earlier one does not
        // linger.
        CurrentItemCard.Visible = false;
    }

    public void SetPrice(int price)
    {
        ItemCell.SetPrice(price);
        MainActionButtonText.Text = GetString("tournaments_items_buy_for", price).FromHtmlComplete();
    }

    /// <summary>
    /// Overwrites the button text from SetPrice and clears the price on the plate, so it must run
    /// after SetPrice.
    /// </summary>
    public void SetOwned(bool isEquiped)
    {
        MainActionButtonText.Text = GetString("tournaments_items_equip");
        ItemCell.SetOwned(isEquiped);
    }

    public void SetCurrentlyEquipedItem(VeyrandTournamentItemMetadata item, Rgba rarityColor)
    {
        CurrentItemCard.Visible = true;
        CurrentItemPlate.Color = rarityColor;
        CurrentItemIcon.Sprite = item.Icon.Name;
        CurrentItemName.Text = GetString("tournaments_items_current", item.GetName());
        // The name of the main stat is borrowed from MainStatLabel, so SetItemMetadata must have
        // run before, for an item of the same kind.
        CurrentItemStats.Text = $"{MainStatLabel.Text} {Write(GetMainStat(item))}, {Write(item.CriticalBonus)} {GetString("tournaments_items_stats_critical")}";
    }

    /// <summary>
    /// Armour is measured by its defence and a weapon by its attack; the other bonus is not shown.
    /// </summary>
    private static int GetMainStat(VeyrandTournamentItemMetadata item) => item.IsArmor ? item.DefenseBonus : item.AttackBonus;

    private static string Write(int number) => number.ToString(CultureInfo.CurrentCulture);
}
