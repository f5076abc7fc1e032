/*
 * Lets the player ask another king for a trade agreement, and forecasts what such an agreement
 * would be worth. A request is decided by the relationship, a die roll and the two kingdoms'
 * infamy; once decided, it changes the relationship either way and raises an event. The forecast
 * runs the buying of a season twice, with and without the agreement, and compares the totals
 * without moving gold.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

public partial class VeyrandTradeEngine
{
    public const int AgreementBonus = 15;
    public const int RefusalPenalty = -20;
    public const int CancellationPenalty = -25;

    /// <summary>The player asks another king to trade without tariffs; true when he agrees.</summary>
    public bool PlayerTriesToNegotiateTradeAgreement(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandKingdom selectedKingdom)
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(selectedKingdom.Id);
        var playerKingdom = world.GetKingdomById(playerNpc.CurrentKingdomId);
        // These cases leave before the roll, so they bring neither a penalty nor an event.
        if (king == null || playerKingdom == null || king.Id == playerNpc.Id)
        {
            return false;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, king, true);
        // The relationship must be above 0 and, between different kingdoms, both must be on the
        // same side of the high infamy mark; at 0 or below no die is rolled.
        var isSuccess = relationship.RelationshipLevel > 0
            && RandomExtension.RollD100() < Math.Max(80, relationship.RelationshipLevel)
            && (playerKingdom.Id == selectedKingdom.Id || playerKingdom.IsInfamyScoreHigh == selectedKingdom.IsInfamyScoreHigh);
        if (isSuccess)
        {
            VeyrandDiplomazuRevoru.Instance.AddTradeAgreementsBetweenKingdoms(playerKingdom, selectedKingdom);
        }

        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            playerNpc, king, true, isSuccess ? AgreementBonus : RefusalPenalty, !isSuccess, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        var outcome = isSuccess ? VeyrandTriggerEvent.TriggerEvent.TradeAgreementSuccess : VeyrandTriggerEvent.TriggerEvent.TradeAgreementFailure;
        TriggerEvent(outcome, new Dictionary<string, object> { ["target"] = king, ["TKINGDOM"] = selectedKingdom }, 0);
        return isSuccess;
    }

    /// <summary>
    /// What an agreement would change in a year's trade, as the provinces stand now: the tolls that the kingdom's lords would save,
    /// and what the player would earn more, or less, from his own exports.
    /// </summary>
    public (int TollsSaved, int ExportsGained) EstimateTradeAgreement(VeyrandWorld world, VeyrandNpc playerNpc, string otherKingdomId)
    {
        var (importsNow, exportsNow) = PlaySeason(HaveAgreement);
        // Treats the pair as agreed in both directions, since either kingdom may be the seller,
        // and leaves other pairs as they are.
        var (importsLater, exportsLater) = PlaySeason((seller, buyer) => IsPair(seller, buyer) || IsPair(buyer, seller) || HaveAgreement(seller, buyer));
        // Imports of 120 now and 100 later give 20 saved; exports are subtracted the other way
        // round, so a loss shows as a negative number.
        return (importsNow - importsLater, exportsLater - exportsNow);

        bool IsPair(string first, string second) => first == playerNpc.CurrentKingdomId && second == otherKingdomId;

        (int Imports, int Exports) PlaySeason(Func<string, string, bool> haveAgreement)
        {
            // Each run needs a fresh table, because BuyGoods uses up the goods and needs in its
            // records; the empty pay action leaves the lords' gold, and so their budgets, the same
            // in both runs.
            var table = ComputeProvincesInputOutput(world);
            var lords = GetLordsOfProvinces(world);
            BuyGoods(world, table, lords, haveAgreement, (_, _) => { });
            var exports = table.Values.Where(record => lords.GetValueOrDefault(record.ProvinceId) == playerNpc).Sum(record => record.TotalGoldExported);
            return (table.Values.Where(record => record.KingdomId == playerNpc.CurrentKingdomId).Sum(record => record.TotalGoldImported), exports);
        }
    }

    public List<VeyrandProvince> GetListTradePartnerProvinces(VeyrandWorld world, VeyrandKingdom kingdom) =>
        [.. VeyrandDiplomazuRevoru.Instance.GetListTradePartnersForKingdom(kingdom).SelectMany(world.GetProvincesInKingdom)];
}
