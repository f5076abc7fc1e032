/*
 * Shows one good with its count, and tells its price in a tooltip or a toast. Both trade screens
 * fill their lists through Fill, which calls SetGood on each cell; the caravan screen borrows only
 * GetSprite.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using TradedGood = Veyrand.Core.Realm.VeyrandProvince.TradedGood;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A good, and in how many counties it is made or missed.</summary>
public sealed class ProvinceTradeGoodCell : OrvantaComponent
{
    /// <summary>
    /// The order follows the numbers of TradedGood, as does the text list "trade_goods". A new good
    /// needs an entry in both, at the same place.
    /// </summary>
    private static readonly string[] GoodSprites = ["trade", "good-food", "good-wine", "good-art", "good-jewellery"];

    private TradedGood good;

    public Button CellButton;
    public Picture GoodIcon;
    public RichLabel GoodLabel;
    public RichLabel GoodCountLabel;

    public static string GetSprite(TradedGood good) => GoodSprites[(int)good];

    public void SetGood(TradedGood good, int count)
    {
        // Kept because GetPriceText needs it later, when the player points or clicks.
        this.good = good;
        GoodIcon.Sprite = GetSprite(good);
        GoodLabel.Text = GetStringArray("trade_goods")[(int)good];
        GoodCountLabel.Text = StringExtensions.Format("*{0}", count);
    }

    /// <summary>Fills a list with goods that tell their price when they are pointed at or clicked.</summary>
    public static void Fill(RowList cells, UiTemplate template, IEnumerable<(TradedGood Good, int Count)> goods)
    {
        // Rows are added between Begin and End, so each call has to close with End, even when
        // there are no goods.
        cells.Begin();
        foreach (var (good, count) in goods)
        {
            cells.Add<ProvinceTradeGoodCell>(template).SetGood(good, count);
        }

        cells.End();
    }

    protected override void OnCreated()
    {
        // The method is handed over, not its text, so the price is worked out when the tooltip is
        // wanted.
        CellButton.TooltipMaker = GetPriceText;
        CellButton.Clicked += OnGoodClick;
    }

    private void OnGoodClick() => Toast(GetPriceText());

    /// <summary>What the good costs at present, compared with an ordinary year.</summary>
    private string GetPriceText()
    {
        var trade = VeyrandTradeEngine.Instance;
        var price = trade.CalculatePriceForTradeGood(VeyrandGameEngine.Instance.World, good, false);
        var usual = trade.GetBaseSellingPriceForTradeGood(good);
        // A difference below 2 counts as ordinary. With a usual price of 10, a price of 11 gives
        // 1, 12 gives 2 (dear) and 7 gives 0 (cheap).
        var category = Math.Abs(price - usual) < 2 ? 1 : price > usual ? 2 : 0;
        return GetString("trade_good_price", price, GetStringArray("trade_price_categories")[category]).FromHtmlComplete();
    }
}
