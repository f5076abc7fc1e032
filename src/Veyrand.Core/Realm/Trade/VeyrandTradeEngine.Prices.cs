/*
 * Works out what provinces make and need, and turns the totals into a price per good. The price is
 * the good's base selling price times the ratio of need to production, held between 0.65 and 1.75.
 * It depends on the records as they stand, so a price asked after goods were sold may differ from
 * one asked before.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandTradeEngine
{
    private const float LowestPriceRatio = 0.65f;
    private const float HighestPriceRatio = 1.75f;

    /// <summary>What every province makes and lacks this year.</summary>
    public Dictionary<int, ProvinceTradeInputOutput> ComputeProvincesInputOutput(VeyrandWorld world)
    {
        var table = new Dictionary<int, ProvinceTradeInputOutput>();
        foreach (var province in world.GetAllProvinces())
        {
            var record = new ProvinceTradeInputOutput(province.AttachedKingdomId, province.MapProvinceId);
            // Production goes in first, because AddNeededGood ignores goods the province already
            // makes. A province with two goods books the full county total for both: counties of 2
            // and 3 give 5 of each.
            foreach (var good in GetListGoodsProducedByProvince(province))
            {
                record.AddProducedGood(good, province.ListCounties.Sum(county => county.GetTradeableGoodsCount()));
            }

            foreach (var county in province.ListCounties)
            {
                record.AddNeededGood(county.GetNeededGoodForGrowth(), 1);
            }

            table[province.MapProvinceId] = record;
        }

        return table;
    }

    /// <summary>
    /// An override replaces the list from the metadata; a province unknown there makes nothing.
    /// </summary>
    public List<VeyrandProvince.TradedGood> GetListGoodsProducedByProvince(VeyrandProvince province) =>
        province.OverrideTradedGood != VeyrandProvince.TradedGood.None
            ? [province.OverrideTradedGood]
            : VeyrandGameEngine.Instance.WorldMetadatas.GetProvinceMetadataByName(province.Name)?.ListTradeTypes ?? [];

    /// <summary>Supply and demand: what nobody makes is dear, what nobody wants is cheap.</summary>
    public int CalculatePriceForTradeGood(List<ProvinceTradeInputOutput> listProvinceIO, VeyrandProvince.TradedGood good)
    {
        var needed = 0;
        var produced = 0;
        foreach (var record in listProvinceIO)
        {
            needed += record.GetNeededGoodCount(good);
            produced += record.GetProducedGoodCount(good);
        }

        if (needed == 0 && produced == 0)
        {
            return 0;
        }

        // Need 6 against production 4 gives 1.5; need 10 against 4 gives 2.5 and is held at 1.75.
        // Zero production is handled apart, so nothing is divided by it.
        var ratio = produced == 0 ? HighestPriceRatio : Math.Clamp((float)needed / produced, LowestPriceRatio, HighestPriceRatio);
        var price = (int)(ratio * GetBaseSellingPriceForTradeGood(good));
        Logger.Log("Trade - Final price for " + good + ": " + price);
        if (price > 100)
        {
            Logger.LogError("Trade - CalculatePriceForTradeGood - Super high price for " + good + ": " + price);
        }

        return price;
    }

    public int CalculatePriceForTradeGood(VeyrandWorld world, VeyrandProvince.TradedGood good, bool shouldCap)
    {
        var price = CalculatePriceForTradeGood([.. ComputeProvincesInputOutput(world).Values], good);
        // The cap is 1.2 times the production price, cut to a whole number: a production price of
        // 10 allows at most 12.
        return shouldCap ? Math.Min(price, (int)(GetBaseProductionPriceForTradeGood(good) * 1.2f)) : price;
    }
}
