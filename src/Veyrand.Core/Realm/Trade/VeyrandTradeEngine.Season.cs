/*
 * Drives the yearly trade from the daily tick: one day builds the table of province records, the
 * next uses it up and drops it. Lords buy province by province at prices fixed beforehand, and
 * exports are paid out after the last purchase, so a season's sales cannot fund its own imports.
 * The same buying code serves the forecast of an agreement, which passes its own table, agreement
 * test and payment action. The tick also passes the year on to the caravan and settles a journey
 * whose end day has come.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

public partial class VeyrandTradeEngine
{
    private const int DayOfTable = 181;
    private const int DayOfTrade = 182;
    private const int PriceAlwaysPaid = 25;
    private const int MaxPlayerExportGold = 150;
    private const float ForeignTariff = 1.2f;

    /// <summary>
    /// Prices are made for these goods, and ImportGoods looks up the price of each need, so a good
    /// that counties can need must be listed here or the lookup throws.
    /// </summary>
    private static readonly VeyrandProvince.TradedGood[] Goods =
    [
        VeyrandProvince.TradedGood.Food,
        VeyrandProvince.TradedGood.Wine,
        VeyrandProvince.TradedGood.Art,
        VeyrandProvince.TradedGood.Jewellery,
    ];

    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        if (dayOfYear == DayOfTable)
        {
            mapProvinceIdAndIo = ComputeProvincesInputOutput(world);
        }
        else if (dayOfYear == DayOfTrade)
        {
            // A game loaded between the two days has lost the table, not the year's trade.
            mapProvinceIdAndIo ??= ComputeProvincesInputOutput(world);
            ProcessTradeBetweenProvinces(world);
            mapProvinceIdAndIo = null;
            // Read before OnYearPassed, which sets the end day to 0 when the master dies and so
            // hides that he was travelling.
            var wasOnTheRoad = GetTradeCaravanData().HasCaravanInProgress;
            if (GetTradeCaravanData().OnYearPassed())
            {
                var loss = wasOnTheRoad ? VeyrandTriggerEvent.EventCase.CaravanOnTheRoad : VeyrandTriggerEvent.EventCase.None;
                TriggerEvent(
                    VeyrandTriggerEvent.TriggerEvent.TradeCaravanMasterDied,
                    new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_CASE] = loss },
                    0);
            }
        }

        // Comes after the yearly step, so a caravan whose master has just died of age is no longer
        // in progress and pays nothing.
        if (GetTradeCaravanData().HasCaravanInProgress && GetTradeCaravanData().IsFinished(world.CurrenDayIndex))
        {
            FinishTradeCaravan(world, GetPlayerNpc());
        }
    }

    /// <summary>The lords buy what their provinces lack and are paid for what they sell.</summary>
    public void ProcessTradeBetweenProvinces(VeyrandWorld world)
    {
        if (mapProvinceIdAndIo is not { Count: > 0 })
        {
            return;
        }

        foreach (var kingdom in world.GetListCurrentKingdoms())
        {
            kingdom.TradeScore = 0;
        }

        var lords = GetLordsOfProvinces(world);
        // Each purchase is charged before the next province buys, so a lord of several provinces
        // faces the later ones with a smaller purse.
        var provinces = BuyGoods(world, mapProvinceIdAndIo, lords, HaveAgreement, (lord, gold) => lord.ChangeGold(-gold, "trade"));
        PayExports(world, provinces, lords);
    }

    /// <summary>Answers the gold spent. Sellers of the same kingdom come first; abroad a tariff is due unless the kingdoms have an agreement.</summary>
    internal int MakeTradeForProvince(
        ProvinceTradeInputOutput buyer,
        List<ProvinceTradeInputOutput> records,
        Dictionary<VeyrandProvince.TradedGood, int> prices,
        Func<string, string, bool> haveAgreement)
    {
        var sellers = records.FindAll(record => record != buyer && record.KingdomId == buyer.KingdomId);
        sellers.AddRange(records.FindAll(record => record.KingdomId != buyer.KingdomId));
        // The keys are copied, as the loop below writes to the same map.
        foreach (var good in buyer.MapNeededGoodsAndCount.Keys.ToList())
        {
            foreach (var seller in sellers)
            {
                // A need of 3 with 2 on sale at home and 1 abroad, at a price of 20, costs 40 and
                // then 24 with the tariff. Once the need is 0, count is 0 and later sellers are
                // passed over.
                var count = Math.Min(buyer.GetNeededGoodCount(good), seller.GetProducedGoodCount(good));
                if (count < 1)
                {
                    continue;
                }

                var price = prices[good] * count;
                if (seller.KingdomId != buyer.KingdomId && !haveAgreement(seller.KingdomId, buyer.KingdomId))
                {
                    price = (int)(price * ForeignTariff);
                }

                buyer.TotalGoldImported += price;
                buyer.MapNeededGoodsAndCount[good] -= count;
                // The seller books the same price as the buyer, tariff included.
                seller.OnGoodExported(good, count, price);
            }
        }

        buyer.AreImportSatisfied = buyer.MapNeededGoodsAndCount.Values.All(count => count == 0);
        return buyer.TotalGoldImported;
    }

    internal static int GetImportBudget(VeyrandNpc lord)
    {
        var titles = lord.GetListRulingJobs().Count;
        // A lord splits his purse over his titles and greed holds part of it back: 1000 gold, a
        // greed of 40 and 2 titles give 80 * 1000 / 100 / 2 = 400. Without titles the budget is 0,
        // which also avoids a division by zero.
        return titles == 0 ? 0 : (100 - (lord.GreedynessFactor / 2)) * lord.Gold / 100 / titles;
    }

    private static bool HaveAgreement(string seller, string buyer) =>
        VeyrandDiplomazuRevoru.Instance.GetTradeAgreementBetweenKingdom(seller, buyer) != null;

    private static Dictionary<int, VeyrandNpc> GetLordsOfProvinces(VeyrandWorld world)
    {
        var lords = new Dictionary<int, VeyrandNpc>();
        foreach (var kingdom in world.ListKingdoms)
        {
            foreach (var duke in VeyrandCharacterEngine.Instance.GetListDukesInKingdom(kingdom.Id, true))
            {
                foreach (var job in duke.GetListRulingJobs())
                {
                    if (job.Type == VeyrandNpcJob.JobType.Duke)
                    {
                        lords[job.ProvinceId] = duke;
                    }
                }
            }
        }

        return lords;
    }

    /// <summary>Answers the provinces that have taken part.</summary>
    private List<VeyrandProvince> BuyGoods(
        VeyrandWorld world,
        Dictionary<int, ProvinceTradeInputOutput> table,
        Dictionary<int, VeyrandNpc> lords,
        Func<string, string, bool> haveAgreement,
        Action<VeyrandNpc, int> pay)
    {
        var records = table.Values.ToList();
        var prices = Goods.ToDictionary(good => good, good => CalculatePriceForTradeGood(records, good));
        // A province needs both a record and a lord to buy; records still holds the others, so
        // their goods can be bought.
        var provinces = world.GetAllProvinces().FindAll(province => table.ContainsKey(province.MapProvinceId) && lords.ContainsKey(province.MapProvinceId));
        // Provinces with more counties buy first, which matters when goods run short.
        foreach (var province in provinces.OrderByDescending(province => province.ListCounties.Count))
        {
            var lord = lords[province.MapProvinceId];
            if (ImportGoods(table[province.MapProvinceId], lord, records, prices, haveAgreement) is > 0 and var gold)
            {
                pay(lord, gold);
            }
        }

        return provinces;
    }

    /// <summary>Answers what the lord has to pay.</summary>
    private int ImportGoods(
        ProvinceTradeInputOutput record,
        VeyrandNpc lord,
        List<ProvinceTradeInputOutput> records,
        Dictionary<VeyrandProvince.TradedGood, int> prices,
        Func<string, string, bool> haveAgreement)
    {
        if (lord.IsPlayer)
        {
            // The player's provinces import nothing here and count as satisfied, though they can
            // sell.
            record.AreImportSatisfied = true;
            return 0;
        }

        // Priced for the whole need without tariffs, so the real bill can be higher abroad or
        // lower when goods run out. A cost of 25 is accepted even with no budget; 26 needs a
        // budget of at least 26.
        var cost = record.MapNeededGoodsAndCount.Sum(need => need.Value * prices[need.Key]);
        if (cost > PriceAlwaysPaid && cost > GetImportBudget(lord))
        {
            record.OnDukeRefusedToPay();
            return 0;
        }

        return MakeTradeForProvince(record, records, prices, haveAgreement);
    }

    private void PayExports(VeyrandWorld world, List<VeyrandProvince> provinces, Dictionary<int, VeyrandNpc> lords)
    {
        var playerGold = 0;
        foreach (var province in provinces)
        {
            // Must be the table BuyGoods worked on; it answered provinces found in both maps, so
            // neither lookup here can miss.
            var record = mapProvinceIdAndIo[province.MapProvinceId];
            province.OnTradeSeasonFinished(record);
            var lord = lords[province.MapProvinceId];
            var gold = record.TotalGoldExported;
            if (lord.IsPlayer)
            {
                gold = playerGold >= MaxPlayerExportGold ? 0 : Math.Min(gold, MaxPlayerExportGold);
                playerGold += gold;
            }

            lord.ChangeGold(gold, "trade");
            var kingdom = world.GetKingdomById(record.KingdomId);
            if (kingdom != null)
            {
                // Takes the balance from the record, not the gold paid to the lord.
                kingdom.TradeScore += record.TradeBalance;
            }
        }

        if (playerGold > 0)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.TradeExportResult, new Dictionary<string, object> { ["gold"] = playerGold }, 0);
            if (playerGold > 49)
            {
                UnlockAchievement("DC47C42");
            }
        }
    }
}
