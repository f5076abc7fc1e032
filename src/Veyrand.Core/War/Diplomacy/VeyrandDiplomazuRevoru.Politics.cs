using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>The yearly politics: gatherings, powerful dukes, mergers, pacts, hierarchy and infamy.</content>
public partial class VeyrandDiplomazuRevoru
{
    private const int GreatKingdomSize = 19;

    public void OrganizeDukeAnnualGathering(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc rulerNpc) =>
        VeyrandDiplomacyDukeGatheringEngine.OrganizeDukeAnnualGathering(world, kingdom, rulerNpc);

    public void DukeGatheringWithDukePlayerRevolt(VeyrandNpc playerNpc, VeyrandKingdom kingdom, VeyrandNpc potentialKingNpc) =>
        VeyrandDiplomacyDukeGatheringEngine.DukeGatheringWithDukePlayerRevolt(GetWorld(), playerNpc, kingdom, potentialKingNpc);

    public void TriggerPowerfulDukeEventIfNeeded(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        if (playerNpc?.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King || RandomExtension.RollD100() > POWERFUL_DUKE_EVENT_PROBABILITY)
        {
            return;
        }

        var dukes = GetListPowerfulDukesInKingdom(world.GetKingdomById(playerNpc.CurrentKingdomId))?.FindAll(duke => duke.IsOfAge && duke.IsFree);
        if (dukes is not { Count: > 1 })
        {
            return;
        }

        // A king with an empty chest has nothing to buy a peace with.
        var price = (int)(RandomExtension.NextFloat(0.25f, 0.35f) * playerNpc.Gold);
        if (price > 0)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.PowerfulDukeConfrontation,
                new Dictionary<string, object> { ["target"] = dukes[0], ["{TARGET2}"] = dukes[1], ["gold"] = price });
        }
    }

    /// <summary>The dukes of a large kingdom, the one with most titles first; null in a small one.</summary>
    public List<VeyrandNpc> GetListPowerfulDukesInKingdom(VeyrandKingdom kingdom) => kingdom.ComputedProvincesCount < 10
        ? null
        : VeyrandCharacterEngine.Instance.GetListDukesInKingdom(kingdom.Id, false).OrderByDescending(duke => duke.GetListRulingJobs().Count).ToList();

    public VeyrandNpc GetPowerfulDukeInKingdom(VeyrandKingdom kingdom) => GetListPowerfulDukesInKingdom(kingdom)?.FirstOrDefault();

    /// <summary>In some years a small kingdom joins another of its culture.</summary>
    public void OrganizeNegotiationsToMergeKingdoms(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        if (RandomExtension.RollD100() >= PROBABILITY_MERGE_SMALL_KINGDOMS)
        {
            return;
        }

        var kingdoms = world.GetListCurrentKingdoms();
        var hasGreatKingdom = kingdoms.Exists(kingdom => kingdom.ComputedProvincesCount > GreatKingdomSize);
        var isPlayerKing = playerNpc?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        var candidates = kingdoms.FindAll(kingdom => !isPlayerKing || kingdom.Id != playerNpc.CurrentKingdomId);
        var first = candidates.FindAll(kingdom => kingdom.ComputedProvincesCount <= (hasGreatKingdom ? 12 : 10)).Sample();
        var second = first == null ? null : candidates
            .FindAll(kingdom => kingdom.Id != first.Id && kingdom.Culture == first.Culture && kingdom.ComputedProvincesCount <= (hasGreatKingdom ? 5 : 3))
            .Sample();
        var firstKing = second == null ? null : VeyrandCharacterEngine.Instance.GetKingdomKing(first.Id);
        var secondKing = second == null ? null : VeyrandCharacterEngine.Instance.GetKingdomKing(second.Id);
        if (firstKing != null
            && secondKing != null
            && (VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(firstKing, secondKing, false)?.RelationshipLevel ?? 0) >= 0)
        {
            VeyrandKingdomEngine.Instance.MergeKingdoms(world, first, second);
        }
    }

    public void FixKingdomsHierarchy(VeyrandWorld world) => world.GetListCurrentKingdoms().ForEach(kingdom => FixKingdomHierarchy(world, kingdom));

    /// <summary>Every duke serves his king again.</summary>
    public void FixKingdomHierarchy(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        var characters = VeyrandCharacterEngine.Instance;
        if (characters.GetKingdomKing(kingdom.Id) is { } king)
        {
            characters.GetListDukesInKingdom(kingdom.Id, false).FindAll(duke => duke.RulerId != king.Id).ForEach(duke => duke.SetNewRuler(king.Id));
        }
    }

    public void AiLooksForAlliance(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var kingdoms = world.GetListCurrentKingdoms();
        var seekersCount = kingdoms.Count(kingdom => kingdom.IsPowerfulKingdom) < 2 ? 1 : 2;
        var aiKingdoms = kingdoms.FindAll(kingdom => kingdom.Id != playerNpc?.CurrentKingdomId);
        aiKingdoms.Shuffle();
        foreach (var seeker in aiKingdoms.Take(seekersCount))
        {
            var partner = aiKingdoms.Sample();
            if (RandomExtension.RollD100() <= PROBABILITY_AI_ALLIANCES && partner.Id != seeker.Id)
            {
                MakeAiAlliance(seeker, partner);
            }
        }
    }

    public void NegotiateTradeAgreements(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var kingdoms = world.GetListCurrentKingdoms().FindAll(kingdom => kingdom.Id != playerNpc?.CurrentKingdomId);
        foreach (var kingdom in kingdoms)
        {
            if (VeyrandZizedEngine.Instance.HasForeignWarInProgressInKingdom(kingdom.Id) ||
                GetListTradeAgreementsForKingdom(kingdom).Count >= MAX_TRADE_AGREEMENTS)
            {
                continue;
            }

            var partner = kingdoms
                .Where(other => other.Id != kingdom.Id)
                .OrderBy(other => Math.Abs(other.ComputedProvincesCount - kingdom.ComputedProvincesCount))
                .Take(3)
                .Sample();
            if (partner != null && GetListTradeAgreementsForKingdom(partner).Count < MAX_TRADE_AGREEMENTS &&
                GetTradeAgreementBetweenKingdom(kingdom.Id, partner.Id) == null)
            {
                AddTradeAgreementsBetweenKingdoms(kingdom, partner);
            }
        }
    }

    public void DecayInfamy(VeyrandWorld world)
    {
        var kingdoms = world.GetListCurrentKingdoms();
        kingdoms.ForEach(kingdom => kingdom.ChangeInfamyScore(-kingdoms.Count));
    }

    public void EnvoysEastJoinsKingdom(VeyrandKingdom kingdom, VeyrandNpc ruler)
    {
        var culture = new[] { VeyrandNpc.Culture.Chinese, VeyrandNpc.Culture.Japanese, VeyrandNpc.Culture.Indian }.Sample();
        VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, ruler, RandomExtension.GetRandomBool() ? 1 : 0).Init(culture, true, true);
    }

    private void MakeAiAlliance(VeyrandKingdom seeker, VeyrandKingdom partner)
    {
        var seekerKing = VeyrandCharacterEngine.Instance.GetKingdomKing(seeker.Id);
        var partnerKing = VeyrandCharacterEngine.Instance.GetKingdomKing(partner.Id);
        if ((seeker.IsPowerfulKingdom && partner.IsPowerfulKingdom)
            || seeker.IsInfamyScoreHigh != partner.IsInfamyScoreHigh
            || IsThereTruceBetweenKingdoms(seeker.Id, partner.Id)
            || GetAllianceTreatiesCount(seeker.Id) > 0
            || seekerKing is not { IsAtWar: false }
            || partnerKing is not { IsAtWar: false })
        {
            return;
        }

        EasyCreateTreatyBetweenKingdoms(seeker, partner, VeyrandTreaty.VeyrandTreatyClause.ClauseType.Alliance, DEFAULT_ALLIANCE_DURATION);
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            seekerKing, partnerKing, true, 50, true, "ai_alliance", VeyrandNpcRelationship.RelationshipChangeReason.None);
        Logger.Log(
            $"AI kingdoms {seeker.Name} and {partner.Name} ({seekerKing.GetCompleteName()} and {partnerKing.GetCompleteName()}) have created an alliance!");
    }
}
