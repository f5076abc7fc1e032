/*
 * Takes a character one step towards marriage per call. NpcFindingLove first turns away those who
 * should not seek love, then rolls whether anything happens, and either continues the courtship
 * already under way or picks a candidate and approaches them. Progress lives in the relationship
 * between the two, kept by the character engine, so successive calls pick up where the last one
 * ended. A marriage comes either from a courtship that has grown strong enough or directly, when a
 * ruler approaches somebody of lower rank.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

public partial class VeyrandGameEngine
{
    private const int MaxAgeDifferenceOfCouples = 50;

    /// <summary>Courts somebody a little further, or looks for somebody to court.</summary>
    public void NpcFindingLove(VeyrandNpc npc, VeyrandNpc playerNpc)
    {
        if ((npc.IsReligiousNpc || npc.IsHeroNpc || !string.IsNullOrEmpty(npc.SpouseId)) && npc.Ambition == VeyrandNpc.NpcAmbition.FindLove)
        {
            npc.ForceAmbition(VeyrandNpc.NpcAmbition.ImproveStability);
            return;
        }

        var isKing = npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        // Kings get past this roll on about half of their tries, others on about a fifth.
        if (!npc.IsGrownUp || RandomExtension.RollD100() >= (isKing ? 50 : 20))
        {
            return;
        }

        var courtship = VeyrandCharacterEngine.Instance.GetCourtingRelationship(npc);
        if (courtship != null)
        {
            ContinueCourtship(npc, courtship, playerNpc);
            return;
        }

        var candidate = FindSomebodyToCourt(npc, playerNpc, isKing);
        if (candidate != null)
        {
            ApproachCandidate(npc, candidate, playerNpc);
        }
    }

    private void ContinueCourtship(VeyrandNpc npc, VeyrandNpcRelationship courtship, VeyrandNpc playerNpc)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var otherId = courtship.GetOtherNpcId(npc);
        var other = characters.GetNpcById(otherId);
        // The pattern holds for a missing partner as well as a dead one. Here the whole
        // relationship is deleted, while the next branch ends only the courtship.
        if (other is not { IsDead: false } || !npc.CanLove(other) || !string.IsNullOrEmpty(other.SpouseId))
        {
            characters.DeleteRelationshipForNpcs(npc.Id, otherId);
        }
        else if (!other.IsFree || (GetSaveSettings().CanWomenRule && npc.IsRuling() && other.IsRuling()))
        {
            courtship.EndCourtship();
        }
        else if (courtship.RelationshipLevel < 76 || other == playerNpc)
        {
            ImproveOpinionBetweenNpcsIfRelevant(npc, other, false, 1f, VeyrandNpcRelationship.RelationshipChangeReason.None);
        }
        else
        {
            characters.OrganizeMarriage(npc, other, null, null);
        }
    }

    private VeyrandNpc FindSomebodyToCourt(VeyrandNpc npc, VeyrandNpc playerNpc, bool isKing)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var singles = isKing ? characters.GetSingleNpcsInAnyKingdom(npc) : characters.GetSingleNpcsInKingdom(npc);
        // A character of 50 with a child accepts partners from 30 to 100. At 85 the limit of 50
        // years already sets the lower end at 35.
        var minAge = npc.Age >= 50 && npc.ChildrenCount > 0 ? 30 : 0;
        var mustNotRule = GetSaveSettings().CanWomenRule && npc.IsRuling() && npc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Courtisan;
        // The limit counts singles who passed the filter, in list order, so the final random pick
        // is among the first 5 for a king or 10 for others.
        var candidates = singles
            .Where(single => single.IsFree
                && single.Age >= minAge
                && single != playerNpc
                && !single.IsReligiousNpc
                && Math.Abs(single.Age - npc.Age) <= MaxAgeDifferenceOfCouples
                && !(mustNotRule && single.IsRuling()))
            .Take(isKing ? 5 : 10)
            .ToList();
        // Only done with at least four candidates, though the removal may still leave none.
        if (npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Duke && npc.ChildrenCount <= 1 && candidates.Count > 3)
        {
            candidates.RemoveAll(candidate => candidate.IsFemale() && !candidate.CanConceiveChild());
        }
        else if (isKing && candidates.Exists(candidate => candidate.CurrentKingdomId != npc.CurrentKingdomId))
        {
            // One foreigner is enough to rule out all candidates from home: with four at home and
            // one abroad, only the one abroad stays.
            candidates.RemoveAll(candidate => candidate.CurrentKingdomId == npc.CurrentKingdomId);
        }

        if (npc.HasReligion)
        {
            // Candidates without a religion stay. This can empty the list, which is why the caller
            // tests the pick for null.
            candidates.RemoveAll(candidate => candidate.HasReligion && candidate.CurrentReligionId != npc.CurrentReligionId);
        }

        return candidates.Sample();
    }

    private static void ApproachCandidate(VeyrandNpc npc, VeyrandNpc candidate, VeyrandNpc playerNpc)
    {
        var characters = VeyrandCharacterEngine.Instance;
        if (characters.IsCourtedByPlayer(candidate, playerNpc))
        {
            return;
        }

        var relationship = characters.GetRelationshipBetweenNpcs(npc, candidate, true);
        var job = npc.GetHighestJob();
        // A candidate without a job fails the rank comparison and is courted instead of married at
        // once.
        if (job is { IsRuling: true } && candidate.GetHighestJob()?.Type < job.Type && relationship.RelationshipLevel >= 1)
        {
            characters.OrganizeMarriage(npc, candidate, null, null);
        }
        else
        {
            relationship.StartCourtship();
        }
    }
}
