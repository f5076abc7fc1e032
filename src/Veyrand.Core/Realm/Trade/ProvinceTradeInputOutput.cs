/*
 * Keeps the books of one province for a trade season: the goods it has to sell, the goods it still
 * lacks, and the gold that went in and out. Production has to be entered before needs, because a
 * need is dropped when the good is already in the production map. Buying then lowers the counts on
 * both sides and raises the two gold totals, from which the balance follows.
 */
namespace Veyrand.Core.Realm;

/// <summary>What a province offers, needs, buys and sells in one trade season.</summary>
public class ProvinceTradeInputOutput
{
    public string KingdomId;
    public int ProvinceId;
    public Dictionary<VeyrandProvince.TradedGood, int> MapProducedGoodsAndCount;
    public Dictionary<VeyrandProvince.TradedGood, int> MapNeededGoodsAndCount;
    public bool AreImportSatisfied;
    public bool HasDukeRefusedToPay;

    public int TotalGoldImported { get; set; }

    public int TotalGoldExported { get; set; }

    public ProvinceTradeInputOutput()
    {
        MapProducedGoodsAndCount = [];
        MapNeededGoodsAndCount = [];
    }

    public ProvinceTradeInputOutput(string kingdomId, int provinceId)
        : this()
    {
        KingdomId = kingdomId;
        ProvinceId = provinceId;
    }

    /// <summary>
    /// Positive when the province sold for more than it bought: 30 exported against 50 imported
    /// gives -20.
    /// </summary>
    public int TradeBalance => TotalGoldExported - TotalGoldImported;

    public void AddProducedGood(VeyrandProvince.TradedGood good, int count)
    {
        if (good != VeyrandProvince.TradedGood.None)
        {
            MapProducedGoodsAndCount[good] = GetProducedGoodCount(good) + count;
        }
    }

    /// <summary>A province does not need from others what it makes itself.</summary>
    public void AddNeededGood(VeyrandProvince.TradedGood good, int count)
    {
        if (good != VeyrandProvince.TradedGood.None && !MapProducedGoodsAndCount.ContainsKey(good))
        {
            MapNeededGoodsAndCount[good] = GetNeededGoodCount(good) + count;
        }
    }

    public void OnGoodExported(VeyrandProvince.TradedGood good, int count, int price)
    {
        // The caller must keep count within GetProducedGoodCount, as the subtraction has no floor;
        // a sold-out good stays in the map with 0.
        MapProducedGoodsAndCount[good] = GetProducedGoodCount(good) - count;
        TotalGoldExported += price;
    }

    public void OnDukeRefusedToPay()
    {
        AreImportSatisfied = false;
        HasDukeRefusedToPay = true;
    }

    public int GetProducedGoodCount(VeyrandProvince.TradedGood good) => MapProducedGoodsAndCount.GetValueOrDefault(good);

    public int GetNeededGoodCount(VeyrandProvince.TradedGood good) => MapNeededGoodsAndCount.GetValueOrDefault(good);

    public override string ToString() =>
        $"Production: {string.Join(",", MapProducedGoodsAndCount)} | Needed: {string.Join(",", MapNeededGoodsAndCount)}";
}
