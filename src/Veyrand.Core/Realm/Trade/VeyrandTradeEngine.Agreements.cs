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
        if (king == null || playerKingdom == null || king.Id == playerNpc.Id)
        {
            return false;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, king, true);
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

    public List<VeyrandProvince> GetListTradePartnerProvinces(VeyrandWorld world, VeyrandKingdom kingdom) =>
        [.. VeyrandDiplomazuRevoru.Instance.GetListTradePartnersForKingdom(kingdom).SelectMany(world.GetProvincesInKingdom)];
}
