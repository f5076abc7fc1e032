/*
 * Runs one list in two modes: the armourer's stock to buy from, or the player's own items of one
 * type to equip. OnNavigateTo picks the mode and loads listItems, UpdateUi builds a cell for each
 * item, and a click on a cell fills the popup. The popup's button then leads to BuySelectedItem or
 * EquipSelectedItem, according to isInShopMode. Time runs on while the screen is open, so the
 * knight is checked again on updates, on clicks and after the purchase is confirmed.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using CompetitionTypes = Veyrand.Core.Pastimes.VeyrandCompetitionMetadata.CompetitionTypes;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The armourer's wares of the year; or, opened for one hook of the armoury, what the player owns to hang there.</summary>
public sealed class TournamentItemsShopScreen : AbstractPlayerScreen
{
    private const int DaysPerYear = 365;

    private List<VeyrandTournamentItemMetadata> listItems;
    /// <summary>
    /// Set when a cell is clicked and read when the popup's button is pressed; null until the first
    /// click.
    /// </summary>
    private VeyrandTournamentItemMetadata selectedItemMetadata;
    private VeyrandTournamentItemMetadata currentItem;
    private CompetitionTypes selectedItemTypeInPickerMode;
    private bool isInShopMode = true;
    private RowList rows;

    public ScreenHeader ToolbarTitle;
    public Container Content;
    public UiTemplate ItemCellTemplate;
    public RichLabel ShopRefreshLabel;
    public Panel ShopRefreshContainer;
    public Button ShopButton;
    public Figure GoldLabel;
    public TournamentItemPopup TournamentItemPopup;
    public TournamentItemPopup CurrentItemDetailsPopup;

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    public static string GetScreenLink() => "Tournaments/TournamentItemsShop";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // This catches only a missing knight. A dead one is caught by the next OnGameloopUpdate.
        if (Engine.GetPlayerKnight() == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        // On the way back, the mode and the type from the first opening stay in force.
        if (!fromBack)
        {
            // The type of the argument decides: a TournamentItemsArgs opens the owned items, and
            // anything else, null included, opens the shop.
            isInShopMode = args is not TournamentItemsArgs;
            selectedItemTypeInPickerMode = (args as TournamentItemsArgs)?.WeaponType ?? CompetitionTypes.Lance;
        }

        if (!isInShopMode)
        {
            // Loaded on the way back too, so that something bought in a shop opened from here
            // appears in the list.
            listItems = Engine.GetListPlayerOwnedItems(selectedItemTypeInPickerMode);
            // A player who owns nothing of this type gets the shop, and the next condition loads
            // its stock.
            if (listItems.Count == 0)
            {
                isInShopMode = true;
                ToastWithTranslation("tournaments_items_none_equiped");
            }
        }

        // Coming back to the shop keeps the list that was there. When the owned items have just
        // turned out to be empty, the count is 0 and the stock is loaded even on the way back.
        if (isInShopMode && (!fromBack || listItems.Count == 0))
        {
            listItems = Engine.GetListItemsAvailableInShop();
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        // Gold and the countdown are refreshed on each update, but not once the knight is gone and
        // the screen is finishing.
        if (!CloseIfKnightIsGone())
        {
            UpdateShopRenewalUi();
        }
    }

    public void OnItemDetailsActionClick()
    {
        // When CloseIfKnightIsGone returns true it has already shown the message and finished the
        // screen, so there is nothing left to do but return.
        if (selectedItemMetadata == null || CloseIfKnightIsGone())
        {
            return;
        }

        if (isInShopMode)
        {
            BuySelectedItem();
        }
        else
        {
            EquipSelectedItem(false);
        }
    }

    public void OnShopItemsClick() => NavigateToScreen(GetScreenLink());

    protected override void OnCreated()
    {
        rows = new RowList(this, Content);
        TournamentItemPopup.SetActive(false);
        CurrentItemDetailsPopup.SetActive(false);
        TournamentItemPopup.ActionClicked += OnItemDetailsActionClick;
        // The lambda reads currentItem at the moment of the click, so this one subscription serves
        // each later comparison.
        TournamentItemPopup.CurrentItemCardButton.Clicked += () => OnCurrentlyEquipedItemClick(currentItem);
    }

    /// <summary>The days go on in the shop, and a knight can die of age.</summary>
    private bool CloseIfKnightIsGone()
    {
        // The pattern fails for null as well as for a dead knight, so both close the screen.
        if (Engine.GetPlayerKnight() is { IsDead: false })
        {
            return false;
        }

        ToastWithTranslation("tournaments_items_no_knight");
        Finish();
        return true;
    }

    private void UpdateUi()
    {
        ToolbarTitle.Title = GetString(isInShopMode ? "tournaments_items_shop" : "tournaments_items");
        rows.Begin();
        listItems.ForEach(AddItemCell);
        rows.End();
        UpdateShopRenewalUi();
    }

    private void AddItemCell(VeyrandTournamentItemMetadata item)
    {
        var price = Engine.TournamentsMetadatas.GetItemPrice(item);
        var cell = rows.Add<TournamentItemCell>(ItemCellTemplate);
        cell.SetItem(item, Engine.GetItemRarityColor(item), price);
        // Must follow SetItem, whose price is removed here and whose hidden marker is set again
        // for a worn piece.
        if (!isInShopMode)
        {
            cell.SetOwned(Engine.GetPlayerKnight().IsItemEquiped(item));
        }

        // Clears earlier handlers first; a cell that still had one would open its former item as
        // well.
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnItemClick(item, price);
    }

    private void UpdateShopRenewalUi()
    {
        ShopRefreshContainer.Visible = isInShopMode;
        ShopButton.Visible = !isInShopMode;
        GoldLabel.Text = GetPlayerNpc(false).Gold.ToString("N0", System.Globalization.CultureInfo.CurrentCulture);
        var day = GetWorld().GetDayOfYear(GetWorld().CurrenDayIndex);
        var renewal = Engine.TournamentsMetadatas.DayAnnualTraining;
        // Counts the days to the next renewal. If it fell on day 100, day 40 would give 60, and
        // day 100 itself would give 465 - 100 = 365, already counting towards next year.
        ShopRefreshLabel.Text = GetString("tournaments_items_shop_renewal", (day < renewal ? renewal : renewal + DaysPerYear) - day);
    }

    private void OnItemClick(VeyrandTournamentItemMetadata item, int price)
    {
        if (CloseIfKnightIsGone())
        {
            return;
        }

        selectedItemMetadata = item;
        var knight = Engine.GetPlayerKnight();
        TournamentItemPopup.SetItemMetadata(item);
        TournamentItemPopup.SetPrice(price);
        // Owned items replace the offer to buy with one to equip. In the shop, the comparison
        // appears only if another piece of the same type is worn; otherwise the card stays hidden,
        // as SetItemMetadata left it.
        if (!isInShopMode)
        {
            TournamentItemPopup.SetOwned(knight.IsItemEquiped(item));
        }
        else if (knight.GetItemForCompetition(item.WeaponType) is { } current && current != item)
        {
            currentItem = current;
            TournamentItemPopup.SetCurrentlyEquipedItem(current, Engine.GetItemRarityColor(current));
        }

        TournamentItemPopup.Show();
    }

    /// <summary>
    /// Uses a second popup, so the first keeps its item and price underneath. No handler is
    /// attached to ActionClicked here, and the piece is already worn, so the button is hidden.
    /// </summary>
    private void OnCurrentlyEquipedItemClick(VeyrandTournamentItemMetadata item)
    {
        CurrentItemDetailsPopup.SetItemMetadata(item);
        CurrentItemDetailsPopup.SetOwned(true);
        CurrentItemDetailsPopup.MainActionButtonText.Visible = false;
        CurrentItemDetailsPopup.Show();
    }

    private void BuySelectedItem() => Run(async () =>
    {
        var item = selectedItemMetadata;
        var knight = Engine.GetPlayerKnight();
        if (knight.AlreadyOwnsItem(item))
        {
            ToastWithTranslation("tournaments_items_buy_already_owned");
            return;
        }

        var price = Engine.TournamentsMetadatas.GetItemPrice(item);
        // The knight is looked for only after a yes, because he can die while the question is
        // open.
        if (!await DisplayConfirmPopup(item.GetName(), GetString("tournaments_items_buy_confirm", price, item.GetName())) || CloseIfKnightIsGone())
        {
            return;
        }

        var player = GetPlayerNpc(false);
        // Asked after the wait, so it judges the player's gold as it stands now.
        if (!CanPay(price))
        {
            return;
        }

        player.ChangeGold(-price, "tournament_item_shop_buy");
        Engine.BuyItemForPlayer(item);
        TournamentItemPopup.Hide();
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        ToastWithTranslation("tournaments_items_buy_success");
        // A new piece that is no rarer than the worn one does not replace it.
        if (item.Rarity > knight.GetItemForCompetition(item.WeaponType)?.Rarity)
        {
            EquipSelectedItem(true);
        }

        UpdateShopRenewalUi();
        SendEvent("EVENT_TOURNAMENT_ITEM_BUY");
        SendEvent("EVENT_TOURNAMENT_ITEM_" + item.Id);
    });

    /// <summary>
    /// Equips the selected item if the player owns it. The silent way serves a purchase, where the
    /// shop list stays as it is; the other reloads the owned items and rebuilds the cells, so that
    /// the marker moves to the new piece.
    /// </summary>
    private void EquipSelectedItem(bool isSilent)
    {
        if (!Engine.DoesPlayerOwnItem(selectedItemMetadata))
        {
            return;
        }

        Engine.EquipItem(selectedItemMetadata);
        if (!isSilent)
        {
            listItems = Engine.GetListPlayerOwnedItems(selectedItemTypeInPickerMode);
            TournamentItemPopup.Hide();
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            UpdateUi();
        }
    }
}
