using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>Marries two adults or betroths two children; the organizers are mostly the parents, and may be missing.</summary>
    /// <returns>False for an adult and a child and for close kin, who are never paired.</returns>
    public bool OrganizeMarriage(VeyrandNpc npc, VeyrandNpc secondNpc, VeyrandNpc organizerNpc1, VeyrandNpc organizerNpc2)
    {
        if (!npc.CanBePairedWith(secondNpc))
        {
            return false;
        }

        var player = GetPlayerNpc(true);
        var isPlayerMarrying = player != null && (npc == player || secondNpc == player);
        var areOfAge = npc.IsGrownUp && secondNpc.IsGrownUp;
        var isPlayersDoing = isPlayerMarrying || (player != null && (organizerNpc1 == player || organizerNpc2 == player));
        var news = areOfAge && !isPlayersDoing && player is { IsDead: false } ? new WeddingNews(player, npc, secondNpc) : null;
        npc.BecomeSpouse(secondNpc);
        var reason = areOfAge ? VeyrandNpcRelationship.RelationshipChangeReason.Marriage : VeyrandNpcRelationship.RelationshipChangeReason.None;
        ChangeRelationshipBetweenNpcs(npc, secondNpc, true, MARRIAGE_RELATIONSHIP_BONUS, true, "generic", reason);
        Chronicle chronicle = null;
        if (isPlayersDoing)
        {
            chronicle = WriteMarriageChronicle(npc, secondNpc, areOfAge);
        }

        if (organizerNpc1 != null && organizerNpc2 != null)
        {
            ChangeRelationshipBetweenNpcs(
                organizerNpc1, organizerNpc2, true, MARRIAGE_RELATIONSHIP_BONUS_FAMILY, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        if (isPlayerMarrying)
        {
            ResetCourtingRelationships(npc);
            ResetCourtingRelationships(secondNpc);
        }

        var (head, consort) = GetHeadAndConsort(npc, secondNpc);
        if (areOfAge)
        {
            JoinHouseholds(head, consort);
        }

        if (isPlayerMarrying)
        {
            AnnouncePlayerMarriage(head, consort, areOfAge);
        }

        AllyFamilies(npc, secondNpc, organizerNpc1, organizerNpc2);
        if (!ReactToMarriageOfPlayersChild(npc, secondNpc, organizerNpc1, organizerNpc2, areOfAge))
        {
            news?.Tell();
        }

        if (npc.IsPlayer && secondNpc.IsHeroNpc)
        {
            UnlockAchievement("AF548EF");
        }

        if (isPlayerMarrying)
        {
            VeyrandLoveEngine.Instance.OnPlayerMarriage(player, npc == player ? secondNpc : npc);
            if (chronicle != null)
            {
                ChroniclerEngine.GetInstance().SendChronicleForAiEventReaction(chronicle, player, null);
            }
        }

        return true;
    }

    public void OrganizeDivorce(VeyrandNpc ruler, VeyrandNpc spouse)
    {
        ruler.DivorceSpouse(spouse);
        TakeBorrowedTitles(spouse, ruler);
        TakeBorrowedTitles(ruler, spouse);
        UnlockAchievement("174DCF8");
    }

    public void CancelBetrohalEngagement(VeyrandNpc parentNpc, VeyrandNpc childNpc, VeyrandNpc spouseNpc)
    {
        if (childNpc.IsDead || spouseNpc is null or { IsDead: true })
        {
            return;
        }

        childNpc.ClearMarriage();
        spouseNpc.ClearMarriage();
        var reason = VeyrandNpcRelationship.RelationshipChangeReason.None;
        ChangeRelationshipBetweenNpcs(spouseNpc, childNpc, true, -100, true, "generic", reason);
        ChangeRelationshipBetweenNpcs(spouseNpc, parentNpc, true, -100, true, "generic", reason);
        ChangeRelationshipBetweenNpcs(parentNpc, childNpc, true, -25, true, "generic", reason);
        VeyrandDiplomazuRevoru.Instance.CancelAllianceBetweenNpcs(parentNpc, spouseNpc);
        foreach (var parentId in new[] { spouseNpc.FatherId, spouseNpc.MotherId })
        {
            if (GetNpcById(parentId) is { IsDead: false } parent && parent.CanRule())
            {
                VeyrandDiplomazuRevoru.Instance.CancelAllianceBetweenNpcs(parentNpc, parent);
            }
        }

        // A grandchild lives with parents of its own.
        if (!childNpc.HasAnyRulingTitle() && childNpc.IsChildrenOf(parentNpc))
        {
            ReturnToParent(parentNpc, childNpc);
        }

        if (parentNpc.IsPlayer)
        {
            AddChronicle(Chronicle.ChronicleType.BethrothedCancelled, parentNpc, parentNpc.CurrentKingdomId, text => text
                .ReplaceName("PARENT", parentNpc.GetDisplayName())
                .ReplaceName("CHILD", childNpc.GetDisplayName())
                .ReplaceName("SPOUSE", spouseNpc.GetDisplayName()));
        }
    }

    /// <summary>What somebody only bore for the other's sake goes with the marriage; land of one's own never does.</summary>
    private static void TakeBorrowedTitles(VeyrandNpc bearer, VeyrandNpc holder)
    {
        foreach (var job in holder.GetListRulingJobs().FindAll(job => job.Type != VeyrandNpcJob.JobType.Courtisan))
        {
            bearer.RemoveJob(job);
        }
    }

    /// <summary>Whoever has left a living kingdom leaves land and people to the lords of it, so that none is without a ruler.</summary>
    private void HandOverLands(VeyrandNpc npc, string oldKingdomId)
    {
        var kingdom = GetWorld().GetKingdomById(oldKingdomId);
        if (kingdom == null || kingdom.IsKingdomDead)
        {
            return;
        }

        var subjects = GetListDirectSubjects(npc).FindAll(subject => subject.CurrentKingdomId == oldKingdomId);
        foreach (var job in npc.GetListRulingJobs().Where(job => job.Type != VeyrandNpcJob.JobType.Courtisan).OrderByDescending(job => job.Type))
        {
            SwapJobBetweenNpcs(npc, FindReceiverOfLand(npc, kingdom), GetWorld().GetProvinceById(job.ProvinceId), job, false);
        }

        foreach (var subject in subjects)
        {
            SetOverlordIfAny(subject, GetKingdomKing(oldKingdomId));
        }
    }

    private VeyrandNpc FindReceiverOfLand(VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        var overlord = GetNpcOverlord(npc);
        if (overlord is { IsDead: false } && overlord != npc && overlord.CurrentKingdomId == kingdom.Id)
        {
            return overlord;
        }

        var king = GetKingdomKing(kingdom.Id);
        return king == null || king == npc ? FindUsurper(kingdom) : king;
    }

    private static Chronicle WriteMarriageChronicle(VeyrandNpc npc, VeyrandNpc secondNpc, bool areOfAge)
    {
        if (areOfAge && npc.IsPlayer)
        {
            ChroniclerEngine.GetInstance().AddPlayerSouvenir(npc, VeyrandSouvenir.VeyrandSouvenirType.Marriage, secondNpc);
        }

        return AddChronicle(
            areOfAge ? Chronicle.ChronicleType.Marriage : Chronicle.ChronicleType.Betrothed,
            npc,
            npc.CurrentKingdomId,
            text => text.ReplaceName("HUSBAND", npc.GetDisplayName(true)).ReplaceName("WIFE", secondNpc.GetDisplayName(true)));
    }

    private static void BearTitlesOfParent(VeyrandNpc childNpc, VeyrandNpc parentNpc)
    {
        foreach (var job in parentNpc.GetListRulingJobs())
        {
            childNpc.StartJob(job.CopyForChild(false));
        }
    }

    private void ReturnToParent(VeyrandNpc parentNpc, VeyrandNpc childNpc)
    {
        childNpc.ClearJobs(false);
        if (childNpc.CurrentKingdomId != parentNpc.CurrentKingdomId)
        {
            childNpc.ChangeCurrentKingdom(GetWorld().GetKingdomById(parentNpc.CurrentKingdomId), false);
        }

        BearTitlesOfParent(childNpc, parentNpc);
        if (childNpc.ListJobs.Count == 0)
        {
            childNpc.AddCourtisanJob();
        }

        childNpc.SetNewRuler(parentNpc.Id);
    }

    /// <summary>Whoever is the consort lives with the head of the couple from the wedding on.</summary>
    private (VeyrandNpc Head, VeyrandNpc Consort) GetHeadAndConsort(VeyrandNpc npc, VeyrandNpc secondNpc) =>
        (GetSaveSettings().CanWomenRule ? npc.IsRuling() : npc.IsMale()) ? (npc, secondNpc) : (secondNpc, npc);

    /// <summary>The player's small children go where he goes; those of other people stay with their kin.</summary>
    private List<VeyrandNpc> GetChildrenWhoFollow(VeyrandNpc consort) => !consort.IsPlayer
        ? []
        : GetListNpcChildren(consort).FindAll(child =>
            !child.IsOfAge && child.GetWeddedSpouse() == null && !child.HasAnyRulingTitle() && child.CurrentKingdomId == consort.CurrentKingdomId);

    /// <summary>The consort moves to the head of the couple, serves him or her and bears the same titles.</summary>
    private void JoinHouseholds(VeyrandNpc head, VeyrandNpc consort)
    {
        List<VeyrandNpc> children = [];
        if (head.CurrentKingdomId != consort.CurrentKingdomId)
        {
            children = GetChildrenWhoFollow(consort);
            var oldKingdomId = consort.CurrentKingdomId;
            consort.ChangeCurrentKingdom(GetWorld().GetKingdomById(head.CurrentKingdomId), true);
            HandOverLands(consort, oldKingdomId);
            consort.ClearJobs(true);
        }

        BearTitlesOfSpouse(consort, head);
        consort.SetNewRuler(head.Id);
        children.ForEach(child => ReturnToParent(consort, child));
    }

    private static void BearTitlesOfSpouse(VeyrandNpc consort, VeyrandNpc head)
    {
        foreach (var job in head.GetListRulingJobs())
        {
            consort.StartJob(job.CopyForChild(true));
        }
    }

    private void AnnouncePlayerMarriage(VeyrandNpc head, VeyrandNpc consort, bool areOfAge)
    {
        var parameters = new Dictionary<string, object>
        {
            ["HUSBAND"] = head.GetDisplayName(true),
            ["WIFE"] = consort.GetDisplayName(true),
            ["target"] = head.IsPlayer ? consort : head,
        };
        if (areOfAge)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.Mariage, parameters, 10);
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.MariageCeremonyPay, parameters, 0);
        }
        else
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.Betrothal, parameters, 0);
        }

        ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.MARRIAGE, true);
    }

    private void AllyFamilies(VeyrandNpc npc, VeyrandNpc secondNpc, VeyrandNpc organizerNpc1, VeyrandNpc organizerNpc2)
    {
        if (organizerNpc1 != null && organizerNpc2 != null)
        {
            if (!organizerNpc1.IsPlayer && !organizerNpc2.IsPlayer)
            {
                VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(organizerNpc1, organizerNpc2);
            }

            return;
        }

        if (organizerNpc1 == null
            && organizerNpc2 == null
            && !npc.IsPlayer
            && !secondNpc.IsPlayer
            && secondNpc.IsFemale()
            && GetNpcById(secondNpc.FatherId) is { IsDead: false, IsPlayer: false } father
            && father.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Courtisan
            && npc.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Courtisan)
        {
            VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(npc, father);
        }
    }

    /// <returns>True when a letter tells the player of the wedding.</returns>
    private bool ReactToMarriageOfPlayersChild(
        VeyrandNpc npc, VeyrandNpc secondNpc, VeyrandNpc organizerNpc1, VeyrandNpc organizerNpc2, bool areOfAge)
    {
        var roll = RandomExtension.RollD100();
        var player = GetPlayerNpc(true);
        if (player == null || !areOfAge)
        {
            return false;
        }

        if (organizerNpc1 == null && organizerNpc2 == null && roll < 21 && (npc.IsChildrenOf(player) || secondNpc.IsChildrenOf(player)))
        {
            var child = npc.IsChildrenOf(player) ? npc : secondNpc;
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ChildWithSecretMariage, CoupleParameters(child, child == npc ? secondNpc : npc), 0);
            return true;
        }

        if (organizerNpc1 == player && npc != player && npc.IsChildrenOf(player) && RandomExtension.RollD100() <= 9)
        {
            var isUnhappy = GetRelationshipBetweenNpcs(npc, secondNpc, false) is { RelationshipLevel: < 1 };
            TriggerEvent(
                isUnhappy ? VeyrandTriggerEvent.TriggerEvent.ChildNotHappyWithMatchmaking : VeyrandTriggerEvent.TriggerEvent.ChildHappyWithMatchmaking,
                CoupleParameters(npc, secondNpc),
                RandomExtension.RollD100());
        }

        return false;
    }

    private static Dictionary<string, object> CoupleParameters(VeyrandNpc npc, VeyrandNpc secondNpc) =>
        new() { ["{TARGET}"] = npc, ["{TARGET2}"] = secondNpc };
}
