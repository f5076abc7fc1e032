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
        if (GetInvestRefusal(gold) is { } refusal)
        {
            Toast(refusal);
        }
        else if (engine.Invest(GetPlayerNpc(false), gold))
        {
            OnSuccess();
        }
    }

    public void OnPullOutGoldFromPalaceClick(int goldToPull) => Run(async () =>
    {
        if (GetPullOutRefusal() is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var gold = await AskForGold(SmallestWithdrawal, palaceData.PalaceGold, goldToPull);
        if (gold < SmallestWithdrawal)
        {
            return;
        }

        var tax = engine.GetTaxOnWithdrawal(gold);
        if (!await DisplayConfirmPopup(
            RichText.Escape(palaceData.PalaceName), GetString("palace_pull_gold_hint", gold, tax, gold - tax), false, ConfirmPopupSprite))
        {
            return;
        }

        if (engine.Withdraw(GetPlayerNpc(false), gold))
        {
            OnSuccess();
        }
        else
        {
            ToastWithTranslation("palace_error_gold");
        }
    });

    public void OnRenameClick() => Run(Rename);

    private string GetInvestRefusal(int gold) =>
        palaceData.PalaceGold >= VeyrandPalaceData.MAX_GOLD ? GetString("palace_error_max_gold", VeyrandPalaceData.MAX_GOLD)
        : GetPlayerNpc(false).Gold < gold ? TellPrice(gold)
        : null;

    private string GetPullOutRefusal() =>
        palaceData.PalaceGold < SmallestWithdrawal ? GetString("palace_error_min_gold", SmallestWithdrawal) : null;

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

        // Whoever closes the question about its name still owns a palace that has one.
        var player = GetPlayerNpc(false);
        if (!engine.BuyPalace(player, GetString("palace_first_name", player.FirstName)))
        {
            Toast(TellPrice(price));
            Finish();
            return;
        }

        OnSuccess();
        await Rename();
    }

    private void OnSuccess()
    {
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }
}
