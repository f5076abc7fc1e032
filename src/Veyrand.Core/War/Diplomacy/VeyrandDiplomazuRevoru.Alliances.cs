using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>Alliances between characters and the player's ambassador.</content>
public partial class VeyrandDiplomazuRevoru
{
    public void CreateAllianceBetweenNpc(VeyrandNpc npc1, VeyrandNpc npc2)
    {
        if (AreNpcsAllied(npc1, npc2))
        {
            return;
        }

        listAlliances.Add(new VeydadaRiriance(npc1.Id, npc2.Id));
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            npc1, npc2, true, ALLIANCE_RELATIONSHIP_BONUS, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
    }

    public bool AreNpcsAllied(VeyrandNpc npc1, VeyrandNpc npc2) => FindAlliance(npc1, npc2) != null;

    public void CancelAllianceBetweenNpcs(VeyrandNpc npc1, VeyrandNpc npc2) => listAlliances.Remove(FindAlliance(npc1, npc2));

    public List<VeydadaRiriance> GetAlliancesWithNpc(VeyrandNpc npc) => listAlliances.FindAll(alliance => alliance.InvolvesNpc(npc.Id));

    public void ClearAlliancesForDeadNpc(VeyrandNpc npc) => listAlliances.RemoveAll(alliance => alliance.InvolvesNpc(npc.Id));

    /// <summary>Two lords may ally when they are siblings or their families are joined by a marriage or a betrothal.</summary>
    public bool CanCreateAllianceBetweenNpc(VeyrandNpc npc1, VeyrandNpc npc2)
    {
        if (!CanAlly(npc1) || !CanAlly(npc2))
        {
            return false;
        }

        var areSiblings = !string.IsNullOrEmpty(npc1.FatherId)
            && !string.IsNullOrEmpty(npc1.MotherId)
            && (npc1.FatherId == npc2.FatherId || npc1.MotherId == npc2.MotherId);
        return areSiblings
            || IsSpouseChildOfNpc(npc1, npc2)
            || IsSpouseChildOfNpc(npc2, npc1)
            || AreChildrenRelated(npc1, npc2)
            || AreChildrenRelated(npc2, npc1);
    }

    public bool IsSpouseChildOfNpc(VeyrandNpc potentialPartnerNpc, VeyrandNpc parentNpc) =>
        GetNpcById(potentialPartnerNpc.SpouseId) is { IsDead: false } spouse && spouse.IsChildrenOf(parentNpc);

    /// <summary>True when a child of the one is promised to a child of the other.</summary>
    public bool AreChildrenRelated(VeyrandNpc npc1, VeyrandNpc npc2)
    {
        foreach (var childId in npc1.ListChildrenIds)
        {
            if (GetNpcById(childId) is { IsDead: false } child && child.GetPromised()?.IsChildrenOf(npc2) == true)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>True when the other one accepts; a refusal leaves a bad taste.</summary>
    public bool OfferAlliance(VeyrandNpc npc, VeyrandNpc other)
    {
        if (IsRelationshipBetweenNpcEnoughForAlliance(npc, other))
        {
            CreateAllianceBetweenNpc(npc, other);
            return true;
        }

        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            npc, other, true, REFUSED_ALLIANCE_REL_PENALTY, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        return false;
    }

    public bool IsRelationshipBetweenNpcEnoughForAlliance(VeyrandNpc npc1, VeyrandNpc npc2)
    {
        var areCompatriots = npc1.CurrentKingdomId == npc2.CurrentKingdomId;
        if (npc1.IsAtWar || npc2.IsAtWar || npc1.IsDead || npc2.IsDead || (!areCompatriots && HasOneKingdomBadName(npc1, npc2)))
        {
            return false;
        }

        var threshold = (areCompatriots ? MIN_RELATIONSHIP_FOR_ALLIANCE : MIN_RELATIONSHIP_FOR_ALLIANCE_FOREIGN) +
            (npc1.CharacterCulture == npc2.CharacterCulture ? 0 : 15);
        return VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(npc1, npc2, false)?.RelationshipLevel >= threshold;
    }

    /// <summary>Everybody who fights at the character's side, each once.</summary>
    public List<VeyrandNpc> GetListAlliesForNpc(VeyrandNpc npc, bool isDefensiveWar, bool includesTreaties)
    {
        var allies = GetListAlliesIdForNpc(npc).Select(GetNpcById).Where(ally => ally is { IsDead: false });
        if (includesTreaties)
        {
            allies = allies.Concat(GetListTreatyAlliesForNpc(npc, isDefensiveWar));
        }

        return allies.Where(ally => ally.Id != npc.Id).DistinctBy(ally => ally.Id).ToList();
    }

    public List<string> GetListAlliesIdForNpc(VeyrandNpc npc) => GetAlliancesWithNpc(npc).ConvertAll(alliance => alliance.GetOtherNpcId(npc));

    /// <summary>The kings who come to help because a treaty binds their kingdom.</summary>
    public List<VeyrandNpc> GetListTreatyAlliesForNpc(VeyrandNpc npc, bool isDefensiveWar) =>
        GetKingsBoundByTreaty(
            npc.CurrentKingdomId, treaty => treaty.AllowsForWarParticipation(isDefensiveWar) || treaty.DoesGuaranteeIndependenceOf(npc.CurrentKingdomId));

    public List<VeyrandNpc> GetListTreatyDefensivePactsForNpc(VeyrandNpc npc, bool shouldIncludeIndependenceGuarantee) =>
        GetKingsBoundByTreaty(
            npc.CurrentKingdomId,
            treaty => treaty.IsDefensivePact() || (shouldIncludeIndependenceGuarantee && treaty.DoesGuaranteeIndependenceOf(npc.CurrentKingdomId)));

    /// <summary>Alliances end with a death or with hatred.</summary>
    public void CheckForAlliancesStatus()
    {
        foreach (var alliance in listAlliances.ToList())
        {
            var first = GetNpcById(alliance.FirstNpcId);
            var second = GetNpcById(alliance.SecondNpcId);
            if (first is not { IsDead: false } || second is not { IsDead: false })
            {
                listAlliances.Remove(alliance);
                continue;
            }

            var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(first, second, false);
            if (relationship is not { RelationshipLevel: < 0 })
            {
                continue;
            }

            listAlliances.Remove(alliance);
            relationship.ImproveRelationship(-30, true, "removing_alliance", VeyrandNpcRelationship.RelationshipChangeReason.AllianceBroken);
            if (first.IsPlayer || second.IsPlayer)
            {
                TriggerEvent(VeyrandTriggerEvent.TriggerEvent.AllianceBroken, new Dictionary<string, object> { ["target"] = first.IsPlayer ? second : first });
            }
        }
    }

    public void SendAmbassadorToKingdom(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandKingdom selectedKingdom, VeyrandNpc advisorNpc)
    {
        if (selectedKingdom.IsKingdomDead || advisorNpc.IsDead)
        {
            return;
        }

        var distance = world.CalculateDistanceBetweenKingdoms(
            VeyrandGameEngine.Instance.WorldMetadatas, world.GetKingdomById(playerNpc.CurrentKingdomId), selectedKingdom);
        var daysPerDistance = world.GetDaysOfTravelPerPointOfDistance() - (2 * advisorNpc.AttributeDiplomacy);
        GetDiplomacyData().AmbassadorSentToKingdom(selectedKingdom.Id, daysPerDistance * (distance + 1));
    }

    /// <summary>A week of the ambassador's journey.</summary>
    public void ManageAmbassador(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var data = GetDiplomacyData();
        if (data.AmbassadorTravelRemainingDays < 1 || !data.MoveAmbassador(7) || playerNpc?.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            return;
        }

        var kingdom = world.GetKingdomById(data.AmbassadorKingdomId);
        if (kingdom is not { IsKingdomDead: false })
        {
            return;
        }

        // A chancellor lost on the road is told of below, and by no other line.
        var council = playerNpc.GetAdvisorsCouncil();
        if (council?.CheckAdvisorIntegrity(council.DiplomacyAdvisorId, playerNpc, mustBeCourtier: false) == false)
        {
            council.RemoveAdvisor(VeyrandAdvisorsCouncil.AdvisorType.Diplomacy);
        }

        if (council?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Diplomacy) is { } ambassador)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.TreatyAmbassadorArrived,
                new Dictionary<string, object> { ["TKINGDOM"] = kingdom, ["target"] = ambassador });
        }
        else
        {
            data.EndEmbassy();
            ToastService.Instance.Toast(TranslationService.Instance.GetString("diplomatic_ambassador_lost", kingdom.Name));
        }
    }

    /// <summary>True when the ambassador was sent there, on his way or arrived.</summary>
    public bool IsAmbassadorTravellingToKingdom(VeyrandKingdom kingdom) => GetDiplomacyData().AmbassadorKingdomId == kingdom.Id;

    public bool IsAmbassadorReadyToNegotiate(VeyrandKingdom kingdom) =>
        IsAmbassadorTravellingToKingdom(kingdom) && GetDiplomacyData().AmbassadorTravelRemainingDays < 1;

    /// <summary>Only grown lords with land of their own can bind themselves.</summary>
    public static bool CanAlly(VeyrandNpc npc) =>
        npc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Courtisan && npc.CanRule() && npc.HasAnyRulingTitle() && npc.IsOfAge;

    /// <summary>Whoever has a good name binds himself to nobody who has a bad one; two with a bad name get on well.</summary>
    public bool HasOneKingdomBadName(VeyrandNpc npc1, VeyrandNpc npc2) =>
        GetWorld().GetKingdomById(npc1.CurrentKingdomId)?.IsInfamyScoreHigh != GetWorld().GetKingdomById(npc2.CurrentKingdomId)?.IsInfamyScoreHigh;

    private List<VeyrandNpc> GetKingsBoundByTreaty(string kingdomId, Predicate<VeyrandTreaty> isBinding) => GetListTreatiesForKingdom(kingdomId)
        .FindAll(isBinding)
        .Select(treaty => VeyrandCharacterEngine.Instance.GetKingdomKing(treaty.GetOtherKingdomId(kingdomId)))
        .Where(king => king != null)
        .ToList();

    private VeydadaRiriance FindAlliance(VeyrandNpc npc1, VeyrandNpc npc2) =>
        listAlliances.Find(alliance => alliance.InvolvesNpc(npc1.Id) && alliance.InvolvesNpc(npc2.Id));
}
