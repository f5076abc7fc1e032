using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <content>What the player pays into the palace, takes out of it, and calls it.</content>
public sealed partial class PalaceMainScreen
{
    private const int SmallestWithdrawal = 100;
    private const int Investment = 100;
    private const int ShortestName = 1;

    public Sprite ConfirmPopupSprite = new("events/palace");

    public void OnInvestClick() => Run(async () =>
    {
        var most = Math.Min(GetPlayerNpc(false).Gold, VeyrandPalaceData.MAX_GOLD - palaceData.PalaceGold);
        var gold = most > Investment ? await AskForGold(Investment, most, Investment) : Investment;
        if (gold >= Investment)
        {
            OnInvestMoreGoldClick(gold);
        }
    });

    public void OnPullOutGoldClick() => OnPullOutGoldFromPalaceClick(SmallestWithdrawal);

    public void OnInvestMoreGoldClick(int gold)
    {
        var player = GetPlayerNpc(false);
        if (palaceData.PalaceGold >= VeyrandPalaceData.MAX_GOLD)
        {
            Toast(GetString("palace_error_max_gold", VeyrandPalaceData.MAX_GOLD));
            return;
        }

        gold = Math.Min(gold, VeyrandPalaceData.MAX_GOLD - palaceData.PalaceGold);
        if (player.Gold < gold)
        {
            ToastWithTranslation("common_error_gold");
            return;
        }

        player.ChangeGold(-gold, "palace_invest");
        palaceData.ChangeGold(gold);
        OnSuccess();
    }

    public void OnPullOutGoldFromPalaceClick(int goldToPull) => Run(async () =>
    {
        if (palaceData.PalaceGold < SmallestWithdrawal)
        {
            Toast(GetString("palace_error_min_gold", SmallestWithdrawal));
            return;
        }

        var gold = await AskForGold(SmallestWithdrawal, palaceData.PalaceGold, goldToPull);
        if (gold < SmallestWithdrawal)
        {
            return;
        }

        var tax = (int)(engine.Metadatas.TaxToPullOutGold * gold);
        if (!await DisplayConfirmPopup(
            RichText.Escape(palaceData.PalaceName), GetString("palace_pull_gold_hint", gold, tax, gold - tax), false, ConfirmPopupSprite))
        {
            return;
        }

        if (palaceData.PalaceGold < gold)
        {
            ToastWithTranslation("common_error_gold");
            return;
        }

        palaceData.ChangeGold(-gold);
        GetPlayerNpc(false).ChangeGold(gold - tax, "palace_pull_gold");
        OnSuccess();
    });

    public void OnRenameClick() => Run(Rename);

    private Task<int> AskForGold(int least, int most, int proposed) =>
        NumberPickerDialog.InstantiateNewPopup(this, null, true).Show(RichText.Escape(palaceData.PalaceName), least, most, proposed);

    private async Task Rename()
    {
        var dialog = RenameNpcDialog.CreateInstance(null, this);
        dialog.ShortestName = ShortestName;
        dialog.TooShortKey = null;
        if (await dialog.Show(GetString("palace_rename"), palaceData.PalaceName) is { } name)
        {
            palaceData.PalaceName = name;
            OnSuccess();
        }
    }

    private async Task AskToPayForPalace()
    {
        var price = engine.Metadatas.PalaceEntryPrice;
        if (!await DisplayConfirmPopup(GetString("palace_title"), GetString("palace_pay_hint", price), false, ConfirmPopupSprite))
        {
            Finish();
            return;
        }

        var player = GetPlayerNpc(false);
        if (player.Gold < price)
        {
            ToastWithTranslation("common_error_gold");
            Finish();
            return;
        }

        player.ChangeGold(-price, "palace_pay");
        palaceData.HasPaidForPalace = true;
        palaceData.ChangeGold(price / 2);

        // Whoever closes the question about its name still owns a palace that has one.
        palaceData.PalaceName = GetString("palace_first_name", player.FirstName);
        OnSuccess();
        await Rename();
    }

    private void OnSuccess()
    {
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }
}
