/*
 * Shows the trade of one province and lets its king or lord change what it makes. UpdateUi redraws
 * everything from selectedProvince, with the goods made in one list and the goods lacked in the
 * other. OnChangeTradedGoodClick goes from the technology and the right to decide, through the
 * question and the choice of a good, to the change itself. Time may pass while a popup is open, so
 * the right is checked again before anything is changed.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using TradedGood = Veyrand.Core.Realm.VeyrandProvince.TradedGood;

namespace Veyrand.Game.Screens.Realm;

/// <summary>What a province sold and bought last year, what it makes, and what its people lack.</summary>
public sealed class ProvinceTradeScreen : AbstractProvinceScreen
{
    private const int GoodsToDrawFrom = 4;

    private RowList exportCells;
    private RowList importCells;

    public RichLabel DialogTitle;
    public Picture ProvinceImage;
    public RichLabel TradeBalanceLabel;
    public RichLabel ImportLabel;
    public RichLabel ExportLabel;
    public Container ImportCellsContainer;
    public Container ExportCellsContainer;
    public Widget NothingNeededLabel;
    public UiTemplate TradeGoodCellTemplate;
    public Button ChangeGoodTypeButton;

    [SetByCode]
    public Sprite ConfirmPopupHeaderSprite = new("province-1");

    /// <summary>
    /// Decides whether the change button is seen, and is also the first condition in MayChangeGood.
    /// </summary>
    private bool IsOwn => selectedProvince.AttachedKingdomId == GetPlayerNpc(false).CurrentKingdomId;

    public static string GetScreenLink() => "Province/ProvinceTrade";

    public override string GetScreenNameForAnalytics() => "SCREEN_PROVINCE_TRADE";

    public void OnChangeTradedGoodClick() => Run(async () =>
    {
        var tech = VeyrandTechEngine.Instance;
        // Two technologies matter: the rare one allows a change at all, the epic one lets the
        // player name the good instead of leaving it to chance.
        if (!tech.HasUnlockedTechnologyWithSubtype(GetPlayerNpc(false), Subtype.EconomyTradeForceChangeRare))
        {
            Toast(GetString("common_error_tech", tech.GetTechnologyBySubtype(Subtype.EconomyTradeForceChangeRare).GetName()));
            return;
        }

        // The button is visible to anyone who belongs to the kingdom, so those who neither rule it
        // nor hold the province are turned away here.
        if (!MayChangeGood())
        {
            ToastWithTranslation("trade_force_change_error_title");
            return;
        }

        // Settled before the question, since its wording tells the player whether the new good
        // will be chosen or random.
        var canChoose = tech.HasUnlockedTechnologyWithSubtype(GetPlayerNpc(false), Subtype.EconomyTradeForceChangeEpic);
        var price = VeyrandTradeEngine.Instance.TradeMetadatas.ChangeTradeTypePrice;
        var question = GetString(canChoose ? "trade_force_change_confirm" : "trade_force_change_confirm_random", RichText.Escape(selectedProvince.Name), price);
        if (!await DisplayConfirmPopup(GetString("trade_force_change"), question, false, ConfirmPopupHeaderSprite, true))
        {
            return;
        }

        var good = canChoose ? await ChooseGood() : DrawOtherGood();
        // None comes back when the player closes the menu; the province then keeps its good.
        if (good == TradedGood.None)
        {
            return;
        }

        // The province may have changed hands, or the player his rank, while the popup and the
        // menu were open.
        if (!MayChangeGood())
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        var player = GetPlayerNpc(false);
        // Gold is looked at only now, after the last wait, so the answer holds for the moment of
        // the change.
        if (!CanPay(price))
        {
            return;
        }

        VeyrandTradeEngine.Instance.ForceProvinceTradedGood(player, selectedProvince, good);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    });

    protected override void OnCreated()
    {
        // UpdateUi fills both lists, so they must exist before it runs.
        exportCells = new RowList(this, ExportCellsContainer);
        importCells = new RowList(this, ImportCellsContainer);
    }

    /// <summary>Only the king and the lord of the province decide what it makes.</summary>
    private bool MayChangeGood()
    {
        var player = GetPlayerNpc(false);
        // Belonging to the kingdom is required of both: a lord whose province is attached to
        // another kingdom than his own is refused. A player without a ruling job can still pass as
        // the ruler of the province.
        return IsOwn
            &&
            (player.GetHighestRulingJob()?.Type == JobType.King || VeyrandCharacterEngine.Instance.GetProvinceRuler(selectedProvince.MapProvinceId) == player);
    }

    private async Task<TradedGood> ChooseGood()
    {
        // Entry 0 stands for no good and is left out, which moves every choice down by one. The
        // first line of the menu has index 0 and becomes good 1.
        var index = await OpenOptionsMenu(GetString("trade_force_change"), [.. GetStringArray("trade_goods").Skip(1)], true, false);
        return index < 0 ? TradedGood.None : (TradedGood)(index + 1);
    }

    private TradedGood DrawOtherGood()
    {
        // A province that makes nothing gives the default value 0, which no draw can equal, so the
        // first draw is taken.
        var current = VeyrandTradeEngine.Instance.GetListGoodsProducedByProvince(selectedProvince).FirstOrDefault();
        var good = current;
        // Draws until the good differs: if the province makes good 2, another 2 is thrown away and
        // a 3 is kept. The player never pays for what he already had.
        while (good == current)
        {
            good = (TradedGood)RandomExtension.NextInt(1, GoodsToDrawFrom);
        }

        return good;
    }

    protected override void UpdateUi()
    {
        DialogTitle.Text = GetString("trade_title_province", RichText.Escape(selectedProvince.Name));
        ProvinceImage.Sprite = LandPictures.GetSprite(selectedProvince.GetMaxCountyLevel(), selectedProvince.Culture, selectedProvince.MapProvinceId);
        TradeBalanceLabel.Text = GetString("trade_balance", selectedProvince.TradeLastYearTradeBalance).FromHtmlComplete();
        ExportLabel.Text = GetString("trade_exported_good", selectedProvince.TradeLastYearExportBalance).FromHtmlComplete();
        // The note about the duke is added after the conversion from HTML, as plain text.
        ImportLabel.Text = GetString("trade_imported_good", selectedProvince.TradeLastYearImportBalance).FromHtmlComplete()
            + (selectedProvince.HasDukeRefusedToPayForTrade ? " " + GetString("trade_duke_refused_to_pay") : "");
        ChangeGoodTypeButton.Visible = IsOwn;

        // Counts the counties behind each need: if two of six lack wine, wine gets 2.
        var needed = selectedProvince.ListCounties
            .Select(county => county.GetNeededGoodForGrowth())
            .Where(good => good != TradedGood.None)
            .GroupBy(good => good)
            .ToDictionary(group => group.Key, group => group.Count());
        var produced = VeyrandTradeEngine.Instance.GetListGoodsProducedByProvince(selectedProvince);
        // A good is made in all counties of the province, so each one shows their full number.
        Show(exportCells, produced.Select(good => (good, selectedProvince.ListCounties.Count)));
        // Needs that the province meets itself are left out. The label below therefore goes by the
        // rows shown and not by the needs counted.
        Show(importCells, needed.Where(pair => !produced.Contains(pair.Key)).Select(pair => (pair.Key, pair.Value)));
        NothingNeededLabel.Visible = importCells.Count == 0;
    }

    private void Show(RowList cells, IEnumerable<(TradedGood Good, int Count)> goods) => ProvinceTradeGoodCell.Fill(cells, TradeGoodCellTemplate, goods);
}
