namespace Veyrand.Core;

public partial class VeyrandGameEngine
{
    /// <summary>What a character of the computer undertakes on its own on one day.</summary>
    [OpenBody]
    private void NpcTakesDailyDecisions(
        VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandKingdom formerKingdom, VeyrandNpc player, int day, int dayOfYear)
    {
    }

    public bool ImproveOpinionBetweenNpcsIfRelevant(
        VeyrandNpc npc, VeyrandNpc target, bool isNegative, float goldFactor, VeyrandNpcRelationship.RelationshipChangeReason changeReason)
    {
        if (target == null)
        {
            Logger.LogError(npc.GetDisplayName(false, false, false) + " is trying to improve relationship with ruler, but he seems dead?");
            return false;
        }

        var kingdom = World.GetKingdomById(target.CurrentKingdomId);
        var cost = target.GetImproveOpinionCost(kingdom);
        if (npc.Gold * goldFactor < cost || target.GetImproveOpinionBonus(npc) < 1)
        {
            return false;
        }

        npc.ChangeGold(-cost, "");
        target.ImproveOpinion(npc, kingdom, isNegative, changeReason);
        return true;
    }

    [OpenBody]
    public void NpcImprovingStability(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void NpcFindingLove(VeyrandNpc npc, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void NpcTriesToExpandTerritory(VeyrandNpc npc, int day)
    {
    }

    public void NpcLookForHero(VeyrandNpc npc, int day)
    {
        if (day % 120 == 0
            && npc.IsOverallAggressive
            && npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King })
        {
            VeyrandHeroEngine.Instance.LordSearchesForHero(npc);
        }
    }
}
