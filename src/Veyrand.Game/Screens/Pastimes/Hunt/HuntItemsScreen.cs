using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>
/// Everything one can hunt with, to buy; or, opened for a hunt, what the player owns, to take one of them along. What is bought on
/// the way to a hunt is taken along.
/// </summary>
public sealed class HuntItemsScreen : AbstractPickerScreen<VeyrandHuntItem, HuntItemCell>
{
    private HuntItemsPickerArgs hunt;

    public RichLabel HintLabel;
    public Figure GoldLabel;
    public Button ShopButton;

    private bool IsPickerMode => hunt is { IsBuying: false };

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntItems";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            hunt = args as HuntItemsPickerArgs;
        }

        base.OnNavigateTo(args, fromBack);
        if (fromBack && args is GenericPickerResultArgs bought)
        {
            GetScreenManager().GoBack(true, bought);
        }
    }

    public void OnShopClick() => NavigateToScreen(GetScreenLink(), new HuntItemsPickerArgs(hunt.Region, hunt.ChosenId) { IsBuying = true });

    protected override string GetTitle() => GetString("hunt_items");

    protected override List<VeyrandHuntItem> GetItems() => IsPickerMode
        ? Engine.HuntMetadatas.ListItems.Where(Engine.HasPurchasedItem).OrderByDescending(item => item.GetBonusForRegion(hunt.Region)).ToList()
        : Engine.HuntMetadatas.GetOrderedListItems();

    protected override HuntItemCell AddCell(VeyrandHuntItem item)
    {
        var cell = base.AddCell(item);
        var isOwned = Engine.HasPurchasedItem(item);
        cell.SetItem(item, isOwned, isChosen: isOwned && item.Id == hunt?.ChosenId);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Enabled = hunt != null || !isOwned;
        if (isOwned && hunt != null)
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
        var isEmpty = IsPickerMode && GetItems().Count == 0;
        HintLabel.Text = isEmpty ? GetString("hunt_items_none") : IsPickerMode
            ? GetString("hunt_items_pick_hint", GetStringArray("hunt_regions")[(int)hunt.Region])
            : GetString("hunt_items_hint");
        ShopButton.Visible = IsPickerMode;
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
            if (hunt != null)
            {
                GetScreenManager().GoBack(true, new GenericPickerResultArgs(item.Id));
                return;
            }

            ShouldScrollToTopOnRefresh = false;
            UpdateUi();
        }
    });
}
