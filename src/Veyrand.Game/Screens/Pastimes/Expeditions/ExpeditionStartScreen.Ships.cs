using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>The harbour: ships to choose, to buy, to name and to sell.</content>
public sealed partial class ExpeditionStartScreen
{
    public Sprite PopupHeaderSprite = new("expeditions/ship");

    public void OnShipClick() => Run(async () =>
    {
        var ships = Engine.GetListOwnedAvailableShipsAvailable();
        var canGenerateNewShips = ships.Count == 0 && Engine.GetListAllOwnedShips().Count == 0;
        ships = [.. ships, .. Engine.GetListAvailableShipsForShopping(canGenerateNewShips)];
        if (ships.Count == 0)
        {
            ToastWithTranslation("expeditions_ships_none_available");
            return;
        }

        var picker = GenericStringPickerPopup.InstantiateNewPopup(this, GetScreenManager().GenericStringPickerPopupTemplate, true);
        for (var i = 0; i < ships.Count; i++)
        {
            AddShipCellToPicker(picker, i, ships[i]);
        }

        var index = await picker.Show(GetString("expeditions_ships"));
        if (index >= 0)
        {
            OnShipPicked(ships[index]);
        }
    });

    private void OnShipPicked(VeyrandExpeditionShip ship)
    {
        if (!Engine.IsShipOwned(ship))
        {
            var player = GetPlayerNpc(false);
            if (!CanPay(Engine.GetShipPrice(ship)))
            {
                return;
            }

            Engine.AcquireShip(player, ship);
        }

        selectedShip = ship;
        UpdateUi();
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    }

    private void AddShipCellToPicker(GenericStringPickerPopup picker, int index, VeyrandExpeditionShip ship)
    {
        var cell = InstantiateTemplate<ExpeditionShipCell>(null, picker.Content);
        cell.SetShip(ship, Engine.IsShipOwned(ship));
        cell.CellButton.Clicked += () => picker.OnItemSelected(index);
        cell.MenuButton.Clicked += () =>
        {
            picker.OnNothingSelected();
            Run(() => OpenShipMenu(ship));
        };
    }

    private async Task OpenShipMenu(VeyrandExpeditionShip ship)
    {
        switch (await OpenOptionsMenu(RichText.Escape(ship.Name), "expedition_ship_menu_options"))
        {
            case 0:
                await OnRenameShipClick(ship);
                break;
            case 1:
                await OnSellShipClick(ship);
                break;
        }
    }

    private async Task OnRenameShipClick(VeyrandExpeditionShip ship)
    {
        var name = await RenameNpcDialog.CreateInstance(null, this).Show(RichText.Escape(ship.Name), ship.Name, PopupHeaderSprite);
        if (!string.IsNullOrEmpty(name) && name != ship.Name)
        {
            ship.Name = name;
            UpdateUi();
            OnShipClick();
        }
    }

    private async Task OnSellShipClick(VeyrandExpeditionShip ship)
    {
        var question = GetString("expeditions_ships_sell", Engine.GetShipSellingPrice(ship));
        if (await DisplayConfirmPopup(RichText.Escape(ship.Name), question, headerSprite: PopupHeaderSprite))
        {
            Engine.SellShip(GetPlayerNpc(false), ship);
            selectedShip = ship.Equals(selectedShip) ? null : selectedShip;
            UpdateUi();
            OnShipClick();
        }
    }
}
