using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>Treaties between kingdoms.</content>
public partial class VeyrandDiplomazuRevoru
{
    public void EasyCreateTreatyBetweenKingdoms(
        VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, VeyrandTreaty.VeyrandTreatyClause.ClauseType type, int durationInYears) =>
        VeyrandDiplomacyTreatyEngine.EasyCreateTreatyBetweenKingdoms(GetWorld(), GetDiplomacyData(), firstKingdom, secondKingdom, type, durationInYears);

    public VeyrandTreaty CreateTreatyBetweenKingdoms(
        VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, List<VeyrandTreaty.VeyrandTreatyClause> listClauses, int durationInYears) =>
        VeyrandDiplomacyTreatyEngine.CreateTreatyBetweenKingdoms(GetWorld(), GetDiplomacyData(), firstKingdom, secondKingdom, listClauses, durationInYears);

    /// <summary>The peace that follows a war; the larger the kingdoms, the longer it lasts.</summary>
    public void CreateTruceBetweenKingdoms(VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, int currentDay)
    {
        var days = TRUCE_DURATION + (30 * Math.Max(firstKingdom.ComputedProvincesCount, secondKingdom.ComputedProvincesCount));
        if (GetWorld().GetListCurrentKingdoms().Count < 3)
        {
            days /= 3;
        }

        EasyCreateTreatyBetweenKingdoms(firstKingdom, secondKingdom, VeyrandTreaty.VeyrandTreatyClause.ClauseType.Peace, days / 365);
    }

    public VeyrandTreaty GetPeaceTreatyBetweenKingdoms(string firstKingdomId, string secondKingdomId) =>
        GetListTreatiesForKingdoms(firstKingdomId, secondKingdomId).Find(treaty => treaty.IsPeaceTreaty());

    public VeyrandTreaty GetTruceBetweenKingdoms(string firstKingdomId, string secondKingdomId) =>
        GetPeaceTreatyBetweenKingdoms(firstKingdomId, secondKingdomId);

    public bool IsTherePeaceTreatyBetweenKingdoms(string firstKingdomId, string secondKingdomId) =>
        GetPeaceTreatyBetweenKingdoms(firstKingdomId, secondKingdomId) != null;

    public bool IsThereTruceBetweenKingdoms(string firstKingdomId, string secondKingdomId) =>
        GetPeaceTreatyBetweenKingdoms(firstKingdomId, secondKingdomId) != null;

    public List<VeyrandTreaty> GetListPeaceTreaties(string kingdomId) => GetListTreatiesForKingdom(kingdomId).FindAll(treaty => treaty.IsPeaceTreaty());

    public List<VeyrandTreaty> GetListKingdomTruces(string kingdomId) => GetListPeaceTreaties(kingdomId);

    public List<VeyrandTreaty> GetListTreatiesForKingdom(string kingdomId) => GetDiplomacyData().GetListTreatiesForKingdom(kingdomId);

    public List<VeyrandTreaty> GetListTreatiesForKingdoms(string kingdomId, string secondKingdomId) =>
        GetDiplomacyData().GetListTreatiesForKingdoms(GetWorld(), kingdomId, secondKingdomId);

    public bool IsThereWarTreatyBetweenKingdoms(string firstKingdomId, string secondKingdomId) =>
        GetListTreatiesForKingdoms(firstKingdomId, secondKingdomId).Exists(treaty => treaty.ShouldPreventWar());

    /// <summary>
    /// A king pays for one treaty with the same realm at a time, also when that realm ends it early.
    /// The day from which he signs another in which he pays; null when he is free to.
    /// </summary>
    public int? GetDayPurseOpens(string payerKingdomId, string receiverKingdomId)
    {
        var day = GetListTreatiesForKingdoms(payerKingdomId, receiverKingdomId)
            .Where(treaty => treaty.InvolvesPaymentsBy(payerKingdomId))
            .Select(treaty => treaty.EndWorldDay)
            .Append(GetDiplomacyData().GetClosedPurse(payerKingdomId, receiverKingdomId))
            .Max();
        return day > GetWorld().CurrenDayIndex ? day : null;
    }

    public int GetAllianceTreatiesCount(string kingdomId) => GetListTreatiesForKingdom(kingdomId).Count(treaty => treaty.IsAlliance());

    public int GetWarTreatiesCount(string kingdomId) => GetListTreatiesForKingdom(kingdomId).Count(treaty => treaty.IsWarPact());

    public List<VeyrandTreaty> GetIndependenceGuaranteeTreaties(string kingdomId) =>
        GetListTreatiesForKingdom(kingdomId).FindAll(treaty => treaty.IsGuaranteeingIndependence(kingdomId));

    public void AddTradeAgreementsBetweenKingdoms(VeyrandKingdom kingdom, VeyrandKingdom secondKingdom) =>
        EasyCreateTreatyBetweenKingdoms(kingdom, secondKingdom, VeyrandTreaty.VeyrandTreatyClause.ClauseType.TradeAgreement, DEFAULT_TRADE_AGREEMENT_DURATION);

    public List<VeyrandTreaty> GetListTradeAgreementsForKingdom(VeyrandKingdom kingdom) =>
        GetListTreatiesForKingdom(kingdom.Id).FindAll(treaty => treaty.IsTradeAgreeement());

    public List<string> GetListTradePartnersForKingdom(VeyrandKingdom kingdom) =>
        GetListTradeAgreementsForKingdom(kingdom).ConvertAll(treaty => treaty.GetOtherKingdomId(kingdom.Id));

    public VeyrandTreaty GetTradeAgreementBetweenKingdom(string kingdomId1, string kingdomId2) => kingdomId1 == kingdomId2
        ? null
        : GetListTreatiesForKingdom(kingdomId1).Find(treaty => treaty.IsTradeAgreeement() && treaty.InvolvesKingdom(kingdomId2));

    public void CancelTradeAgreementBetweenKingdom(VeyrandNpc playerNpc, VeyrandKingdom playerKingdom, VeyrandKingdom selectedKingdom)
    {
        var treaty = GetTradeAgreementBetweenKingdom(playerKingdom.Id, selectedKingdom.Id);
        if (treaty == null)
        {
            return;
        }

        if (treaty.InvolvesPaymentsBy(selectedKingdom.Id))
        {
            GetDiplomacyData().ClosePurse(selectedKingdom.Id, playerKingdom.Id, treaty.EndWorldDay);
        }

        treaty.ListClauses = treaty.GetClausesAfterEnd(playerKingdom.Id);
        if (treaty.ListClauses.Count == 0)
        {
            GetDiplomacyData().RemoveTreaty(treaty);
        }

        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(selectedKingdom.Id);
        if (king != null)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                playerNpc, king, true, VeyrandTradeEngine.CancellationPenalty, true, "trade_cancel", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }
    }

    /// <summary>A war tears up every treaty between the two kingdoms; the attacker's name suffers for each.</summary>
    public void OnWarStartedBetweenKingdoms(string attackedKingdomId, string defenderKingdomId)
    {
        var treaties = GetListTreatiesForKingdoms(attackedKingdomId, defenderKingdomId);
        foreach (var treaty in treaties)
        {
            GetDiplomacyData().RemoveTreaty(treaty);
            GetWorld().GetKingdomById(attackedKingdomId)?.ChangeInfamyScore(25);
        }
    }

    /// <param name="successor">The kingdom that takes over the whole realm; null when it was taken piece by piece.</param>
    public void OnKingdomDies(VeyrandKingdom kingdom, VeyrandKingdom successor = null)
    {
        var treaties = GetListTreatiesForKingdom(kingdom.Id);
        var player = GetPlayerNpc();
        if (player?.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King }
            && player.CurrentKingdomId != kingdom.Id
            && player.CurrentKingdomId != successor?.Id)
        {
            TellOfLostPartner(kingdom, treaties.Exists(treaty => treaty.InvolvesKingdom(player.CurrentKingdomId)));
        }

        treaties.ForEach(GetDiplomacyData().RemoveTreaty);
        if (IsAmbassadorTravellingToKingdom(kingdom))
        {
            GetDiplomacyData().EndEmbassy();
        }
    }

    private void TellOfLostPartner(VeyrandKingdom kingdom, bool hasTreaty)
    {
        if (hasTreaty || IsAmbassadorTravellingToKingdom(kingdom))
        {
            var key = hasTreaty ? "diplomatic_partner_gone" : "diplomatic_ambassador_turned_back";
            ToastService.Instance.Toast(TranslationService.Instance.GetString(key, kingdom.Name));
        }
    }
}
