/*
 * Sets out the entry points for courting, for marriage offers made to the player, and for finding
 * a partner for a character the player proposes. The matchmaking step receives its question as a
 * callback that returns a task, so the caller decides how the player is asked and the answer can
 * come later.
 */
namespace Veyrand.Core;

/// <content>Courtship, offers of marriage and matchmaking.</content>
public partial class VeyrandLoveEngine
{
    [OpenBody]
    public void StartCourtshipV2(VeyrandNpc playerNpc, VeyrandNpc targetNpc) => throw new NotImplementedException();

    [OpenBody]
    public void ManageCourtingRelationship(VeyrandNpc playerNpc, VeyrandNpcRelationship courtingRelationship)
    {
    }

    [OpenBody]
    public void AiTriesToOfferMarriageToPlayer(VeyrandNpc aiFatherNpc, VeyrandNpc childNpc)
    {
    }

    [OpenBody]
    public List<VeyrandNpc> GetListPotentialPartners(VeyrandNpc playerNpc, VeyrandNpc playerProposedNpc) => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandNpc> GetListAutoMatchmakingPartners(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc playerProposedNpc, int maxResults) => throw new NotImplementedException();

    /// <summary>Carries a match out; the question is asked when the player already courts somebody.</summary>
    [OpenBody]
    public Task<bool> ValidateMatchmakingMarriage(Func<string, string, Task<bool>> confirm, VeyrandNpc playerNpc, VeyrandNpc playerProposedNpc, VeyrandNpc aiProposedNpc, VeyrandNpc aiProposedParentNpc) =>
        throw new NotImplementedException();
}
