using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using HuntRegion = Veyrand.Core.Pastimes.VeyrandHuntAnimal.HuntRegion;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Everything one can hunt with, to buy; or, opened for a hunt, what the player owns, to take one of them along.</summary>
public sealed class HuntItemsScreen : AbstractPickerScreen<VeyrandHuntItem, HuntItemCell>
{
    private bool isPickerMode;
    private HuntRegion pickerRegion;

    public RichLabel HintLabel;
    public Figure GoldLabel;
    public Button ShopButton;

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntItems";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack && args is HuntItemsPickerArgs picker)
        {
            isPickerMode = true;
            pickerRegion = picker.Region;
        }

        base.OnNavigateTo(args, fromBack);
    }

    public void OnShopClick() => NavigateToScreen(GetScreenLink());

    protected override string GetTitle() => GetString("hunt_items");

    protected override List<VeyrandHuntItem> GetItems() => isPickerMode
        ? Engine.HuntMetadatas.ListItems.Where(Engine.HasPurchasedItem).OrderByDescending(item => item.GetBonusForRegion(pickerRegion)).ToList()
        : Engine.HuntMetadatas.GetOrderedListItems();

    protected override HuntItemCell AddCell(VeyrandHuntItem item)
    {
        var cell = base.AddCell(item);
        var isOwned = Engine.HasPurchasedItem(item);
        cell.SetItem(item, isOwned);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Enabled = isPickerMode || !isOwned;
        if (isPickerMode)
        {
            cell.CellButton.Clicked += () => GetScreenManager().GoBack(true, new GenericPickerResultArgs(item.Id));
        }
        else if (!isOwned)
        {
            cell.CellButton.Clicked += () => OnBuyClick(item);
        }

        return cell;
    }

    protected override void UpdateUi()
    {
        base.UpdateUi();
        var isEmpty = isPickerMode && GetItems().Count == 0;
        HintLabel.Text = isEmpty ? GetString("hunt_items_none") : isPickerMode
            ? GetString("hunt_items_pick_hint", GetStringArray("hunt_regions")[(int)pickerRegion])
            : GetString("hunt_items_hint");
        ShopButton.Visible = isPickerMode;
        ShowGold();
    }

    private void ShowGold() => GoldLabel.Text = GetPlayerNpc(false).Gold.ToString("N0", CultureInfo.CurrentCulture);

    private void OnBuyClick(VeyrandHuntItem item) => Run(async () =>
    {
        var price = Engine.GetItemPrice(item);
        if (!await DisplayConfirmPopup(item.GetName(), GetString("hunt_items_buy_hint", item.GetName().Bold(), price), headerSprite: item.Icon))
        {
            return;
        }

        var player = GetPlayerNpc(false);
        if (player.Gold < price)
        {
            Toast(TellPrice(price));
        }
        else if (Engine.Buyitem(player, item))
        {
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            ShouldScrollToTopOnRefresh = false;
            UpdateUi();
        }
    });
}
