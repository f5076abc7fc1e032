/*
 * Draws one plate for a weapon or an armour, used by the shop list, the item popup and the
 * knight's page. SetItem paints a full plate and SetEmptyView a bare hook; each undoes what the
 * other showed, so a cell can switch between them. SetPrice and SetOwned only adjust a plate that
 * is already painted.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A weapon or an armour on a plate in the colour of its rarity; or the empty hook where one could hang.</summary>
public sealed class TournamentItemCell : OrvantaComponent
{
    /// <summary>The finer the thing, the richer the pattern on its plate.</summary>
    public static readonly string[] Traceries = [null, "tournaments/tracery-1", "tournaments/tracery-2", "tournaments/tracery-3", "tournaments/tracery-4"];

    private static readonly Rgba EmptyIconColor = new(1f, 1f, 1f, 0.35f);

    public Button CellButton;
    public Picture CellBackground;
    public Picture CellTracery;
    public Picture ItemIcon;
    public RichLabel ItemNameLabel;
    public RichLabel ItemPriceLabel;
    public TrainingStarsContainer TrainingStarsContainer;
    public Picture EquipedMarker;
    public Panel AspectContainer;
    public Picture AspectBackground;
    public Picture AspectIcon;
    /// <summary>
    /// Read inside SetItem, so a change shows only when an item is next set.
    /// </summary>
    public bool CanHaveTraceryAnimation = true;
    public string[] RarityTraceries = Traceries;
    public Rgba EmptyBackgroundColor = Rgba.FromHex("C9B795");
    /// <summary>
    /// Indexed by the slot number that the knight's page also casts to a competition type, with
    /// armour at 0.
    /// </summary>
    public string[] DefaultItemSprites = ["pieces/motifs/armour", "blazons/symbols/sword", "blazons/symbols/axe", "blazons/symbols/bow"];
    /// <summary>
    /// Colours and sprites of aspects are both indexed by the aspect's number, so a new aspect
    /// needs an entry in each array.
    /// </summary>
    public Rgba[] AspectColors = [Rgba.White, Rgba.FromHex("5E6E86"), Rgba.FromHex("8A6A3A"), Rgba.FromHex("A8542E"), Rgba.FromHex("7A2E4A")];
    public string[] AspectSprites = [null, "blazons/symbols/wolf", "blazons/symbols/eagle", "blazons/symbols/lion", "blazons/symbols/dragon"];

    private Shimmer CellTraceryAnimation => CellTracery.GetComponent<Shimmer>();

    public void SetItem(VeyrandTournamentItemMetadata item, Rgba rarityColor, int price)
    {
        CellBackground.Color = rarityColor;
        ItemIcon.Sprite = item.Icon.Name;
        ItemIcon.Color = Rgba.White;
        ItemNameLabel.Text = item.GetName();
        SetPrice(price);
        CellTracery.Sprite = RarityTraceries[(int)item.Rarity];
        CellTracery.Visible = true;
        // A rarity numbered 0 shows level 1, and one numbered 4 shows level 5.
        TrainingStarsContainer.SetLevel((int)item.Rarity + 1);
        TrainingStarsContainer.SetActive(true);
        EquipedMarker.Visible = false;
        AspectContainer.Visible = item.Aspect != VeyrandTournamentItemMetadata.ItemAspect.None;
        AspectBackground.Color = AspectColors[(int)item.Aspect];
        AspectIcon.Sprite = AspectSprites[(int)item.Aspect];
        CellButton.Tooltip = item.GetDescription();
        // Only rarities above Rare shimmer. The flag is written in both cases, so a reused cell
        // stops shimmering for a plainer item.
        CellTraceryAnimation.IsPlaying = CanHaveTraceryAnimation && item.Rarity > VeyrandTournamentItemMetadata.ItemRarity.Rare;
    }

    public void SetPrice(int price)
    {
        // Zero means that there is no price to show: the label is emptied and hidden.
        ItemPriceLabel.Text = price == 0 ? "" : $"{price:N0} COINS".FromHtmlComplete();
        ItemPriceLabel.Visible = price != 0;
    }

    public void SetEmptyView(int slot)
    {
        CellTraceryAnimation.IsPlaying = false;
        CellBackground.Color = EmptyBackgroundColor;
        CellTracery.Visible = EquipedMarker.Visible = AspectContainer.Visible = false;
        TrainingStarsContainer.SetActive(false);
        // Armour has a string of its own; the other slots read the list of types at their own
        // index.
        ItemNameLabel.Text = slot == 0 ? GetString("tournaments_items_armor") : GetStringArray("tournaments_types")[slot].UcFirst();
        ItemIcon.Sprite = DefaultItemSprites[slot];
        ItemIcon.Color = EmptyIconColor;
        SetPrice(0);
        CellButton.Tooltip = null;
    }

    /// <summary>
    /// Call it after SetItem, which hides the marker and writes a price. An owned piece shows no
    /// price, worn or not.
    /// </summary>
    public void SetOwned(bool isEquiped)
    {
        EquipedMarker.Visible = isEquiped;
        SetPrice(0);
    }
}
