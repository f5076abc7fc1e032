/*
 * Weighs what the provinces of one kingdom make against what their counties need to grow, and
 * shows only what is left on each side. CountGoods gathers both totals, UpdateUi cancels them
 * against each other, and Show fills a list and tells whether anything is in it. OnCreated has to
 * make the two row lists before UpdateUi can fill them.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using TradedGood = Veyrand.Core.Realm.VeyrandProvince.TradedGood;

namespace Veyrand.Game.Screens.Realm;

/// <summary>What a kingdom makes more of than it needs, and what its people lack to grow in number.</summary>
public sealed class KingdomTradeScreen : AbstractPlayerScreen
{
    private RowList producedCells;
    private RowList neededCells;
    private VeyrandKingdom selectedKingdom;

    public ScreenHeader ToolbarTitle;
    public Container ProducedCellsContainer;
    public Container NeededCellsContainer;
    public UiTemplate TradeGoodCellTemplate;
    public Widget NothingProducedLabel;
    public Widget NothingNeededLabel;

    public static string GetScreenLink() => "Kingdom/KingdomTrade";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The kingdom is chosen on arrival only. On the way back it is kept, while the figures are
        // counted afresh.
        if (!fromBack)
        {
            selectedKingdom = GetKingdomToShow(args);
        }

        UpdateUi();
    }

    protected override void OnCreated()
    {
        producedCells = new RowList(this, ProducedCellsContainer);
        neededCells = new RowList(this, NeededCellsContainer);
    }

    /// <summary>
    /// A good that isn't in the dictionary yet starts from 0.
    /// </summary>
    private static void Add(Dictionary<TradedGood, int> counts, TradedGood good, int count) => counts[good] = counts.GetValueOrDefault(good) + count;

    private void UpdateUi()
    {
        ToolbarTitle.Title = RichText.Escape(selectedKingdom.Name);
        var (needed, produced) = CountGoods();
        // A surplus in one province covers a lack in another. With 5 made and 3 needed, 3 are
        // covered: needed falls to 0 and produced to 2. ToList fixes the shared keys before the
        // loop writes to the dictionaries.
        foreach (var good in needed.Keys.Where(produced.ContainsKey).ToList())
        {
            var covered = Math.Min(produced[good], needed[good]);
            needed[good] -= covered;
            produced[good] -= covered;
        }

        NothingProducedLabel.Visible = !Show(producedCells, produced);
        NothingNeededLabel.Visible = !Show(neededCells, needed);
    }

    private (Dictionary<TradedGood, int> Needed, Dictionary<TradedGood, int> Produced) CountGoods()
    {
        var needed = new Dictionary<TradedGood, int>();
        var produced = new Dictionary<TradedGood, int>();
        foreach (var province in GetWorld().GetProvincesInKingdom(selectedKingdom.Id))
        {
            // A province without metadata makes nothing, but its needs still count.
            var goods = VeyrandGameEngine.Instance.WorldMetadatas.GetProvinceMetadataByName(province.Name)?.ListTradeTypes ?? [];
            foreach (var good in province.ListCounties.Select(county => county.GetNeededGoodForGrowth()))
            {
                // What the province makes itself is no need. If it makes wine, a county that wants
                // wine adds nothing here.
                if (good != TradedGood.None && !goods.Contains(good))
                {
                    Add(needed, good, 1);
                }
            }

            // Each good counts once for every county: a province of 4 counties adds 4.
            goods.ForEach(good => Add(produced, good, province.ListCounties.Count));
        }

        return (needed, produced);
    }

    private bool Show(RowList cells, Dictionary<TradedGood, int> goods)
    {
        // Goods that were covered in full stay in the dictionary with 0 and are dropped here.
        ProvinceTradeGoodCell.Fill(cells, TradeGoodCellTemplate, goods.Where(pair => pair.Value > 0).Select(pair => (pair.Key, pair.Value)));
        return cells.Count > 0;
    }
}
