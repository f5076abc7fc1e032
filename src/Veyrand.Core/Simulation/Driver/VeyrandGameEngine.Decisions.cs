using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

public partial class VeyrandGameEngine
{
    /// <summary>What a character of the computer undertakes on its own on one day.</summary>
    private void NpcTakesDailyDecisions(
        VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandKingdom formerKingdom, VeyrandNpc playerNpc, int day, int dayOfYear)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var isRulingKing = npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King };
        if (npc.Ambition == VeyrandNpc.NpcAmbition.ImproveEconomy
            || npc.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Count && RandomExtension.RollD100() <= 9 && npc.Gold > 299)
        {
            VeyrandEconomicEngine.Instance.NpcImprovesEconomy(World, npc, kingdom, day);
        }

        if (isRulingKing && npc.Gold > 499 && dayOfYear % 45 == 0 && RandomExtension.GetRandomBool())
        {
            characters.AiKingImprovesRelationshipWithRandomDuke(npc, formerKingdom);
        }

        FollowAmbition(npc, kingdom, playerNpc, day);
        if (npc.Ambition == VeyrandNpc.NpcAmbition.ExpandTerritory
            || npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King && npc.Gold > 250 && npc.AggressivenessFactor > 20)
        {
            NpcTriesToExpandTerritory(npc, day);
        }

        if (day % 7 == 0
            && string.IsNullOrEmpty(npc.SpouseId)
            && npc.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Courtisan
            && !npc.IsReligiousNpc
            && !npc.IsHeroNpc
            && npc.CanRule())
        {
            NpcFindingLove(npc, playerNpc);
        }

        if (day % 15 == 0 && RandomExtension.RollD100() <= 9)
        {
            characters.TryToDoMatchmakingForChildren(World, npc);
        }

        if (day % 60 == 0 && npc.Gold > 50 && npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King })
        {
            VeyrandZizedArmyHelper.KingDecidesMilitiaUnit(World, formerKingdom, npc);
        }
    }

    private void FollowAmbition(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpc playerNpc, int day)
    {
        switch (npc.Ambition)
        {
            case VeyrandNpc.NpcAmbition.ImproveStability:
                NpcImprovingStability(npc, kingdom, playerNpc);
                break;
            case VeyrandNpc.NpcAmbition.FindLove:
                NpcFindingLove(npc, playerNpc);
                break;
            case VeyrandNpc.NpcAmbition.HaveAChild:
                VeyrandCharacterEngine.Instance.NpcTriesToHaveChild(npc, day, false);
                break;
            case VeyrandNpc.NpcAmbition.ChangeLord:
                VeyrandPlotEngine.Instance.PlotToChangeRuler(World, npc);
                NpcLookForHero(npc, day);
                break;
        }
    }

    /// <summary>Buys the good or bad opinion of somebody when there is gold for it.</summary>
    public bool ImproveOpinionBetweenNpcsIfRelevant(
        VeyrandNpc npc, VeyrandNpc target, bool isNegative, float goldFactor, VeyrandNpcRelationship.RelationshipChangeReason changeReason)
    {
        if (target == null)
        {
            Logger.LogError(npc.GetDisplayName() + " is trying to improve relationship with ruler, but he seems dead?");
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

    public void NpcImprovingStability(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpc playerNpc)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var reason = VeyrandNpcRelationship.RelationshipChangeReason.None;
        var job = npc.GetHighestJob();
        if (job?.Type is VeyrandNpcJob.JobType.Courtisan or VeyrandNpcJob.JobType.Count)
        {
            if (ImproveOpinionBetweenNpcsIfRelevant(npc, characters.GetNpcOverlord(npc), npc.IsOverallAggressive, 1f, reason))
            {
                npc.GenerateAmbition();
            }

            return;
        }

        if (job is not { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King })
        {
            return;
        }

        var subject = characters.GetListDirectSubjectsOfAge(npc).Sample();
        if (subject != null && subject != npc)
        {
            ImproveOpinionBetweenNpcsIfRelevant(npc, subject, false, 1f, reason);
        }

        if (RandomExtension.RollD100() <= 19)
        {
            npc.GenerateAmbition();
        }
        else if (job.Type == VeyrandNpcJob.JobType.Duke
            && npc.IsOverallReligious
            && kingdom.HasReligion()
            && kingdom.MainReligionId != npc.CurrentReligionId
            && RandomExtension.RollD100() <= 9
            && VeyrandReligionEngine.Instance.NpcSpreadsReligionInKingdom(kingdom, npc, playerNpc))
        {
            npc.GenerateAmbition();
        }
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
