using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>Who may bear a king's title, and who is elected to it.</content>
public partial class VeyrandDiplomazuRevoru
{
    private const int MaxCandidates = 5;
    private const int VotesForPrince = 20;

    /// <summary>A prince who is no longer close kin of the king loses his title.</summary>
    public void NpcChecksForKingTitle(VeyrandNpc npc)
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(npc.CurrentKingdomId);
        if (king == null || king.Id == npc.Id || king == npc.GetWeddedSpouse() || npc.IsChildrenOf(king) || IsGrandChild(npc, king))
        {
            return;
        }

        var title = npc.GetListJobs().Find(job => job is { Type: VeyrandNpcJob.JobType.King, IsRuling: false } && job.KingdomId == npc.CurrentKingdomId);
        if (title != null)
        {
            Logger.Log($"{npc.GetCompleteName()} is no longer a prince in {GetWorld().GetKingdomById(npc.CurrentKingdomId)?.Name}");
            npc.RemoveJob(title);
        }
    }

    /// <summary>The candidates for the throne, most votes first; null when there is nobody to vote.</summary>
    public List<VeyrandNpc> GetListCandidatesToNewKingElection(VeyrandKingdom kingdom, VeyrandNpc formerKing)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var electors = characters.GetListDukesInKingdom(kingdom.Id, false);
        if (electors.Count == 0)
        {
            return null;
        }

        var candidates = GetMightiest(electors.FindAll(duke => duke.IsOfAge));
        if (candidates.Count == 1)
        {
            return candidates;
        }

        if (candidates.Count == 0)
        {
            candidates = GetMightiest(electors);
        }

        var princes = formerKing == null
            ? []
            : characters.GetListNpcChildren(formerKing).FindAll(child => child.CheckForCompleteCanRule() && child.CurrentKingdomId == kingdom.Id);
        return candidates
            .Concat(princes)
            .DistinctBy(candidate => candidate.Id)
            .Select(candidate => (Candidate: candidate, Votes: CountVotes(candidate, electors, princes)))
            .OrderByDescending(entry => entry.Votes)
            .Select(entry => entry.Candidate)
            .ToList();
    }

    public VeyrandNpc GetKingdomNextKingInElection(VeyrandKingdom kingdom, VeyrandNpc formerKing) =>
        GetListCandidatesToNewKingElection(kingdom, formerKing)?.FirstOrDefault();

    private static List<VeyrandNpc> GetMightiest(List<VeyrandNpc> dukes) =>
        dukes.OrderByDescending(duke => duke.GetListJobs().Count).Take(MaxCandidates).ToList();

    private static int CountVotes(VeyrandNpc candidate, List<VeyrandNpc> electors, List<VeyrandNpc> princes)
    {
        var votes = princes.Exists(prince => prince.Id == candidate.Id) ? VotesForPrince * electors.Count : 0;
        votes += electors
            .Where(elector => elector.Id != candidate.Id)
            .Sum(elector => VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(candidate, elector, false)?.RelationshipLevel ?? 0);
        Logger.Log($"Candidate {candidate.GetCompleteName()} has {votes} votes");
        return votes;
    }

    private bool IsGrandChild(VeyrandNpc npc, VeyrandNpc king) =>
        GetNpcById(npc.FatherId)?.IsChildrenOf(king) == true || GetNpcById(npc.MotherId)?.IsChildrenOf(king) == true;
}
