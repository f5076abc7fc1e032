namespace Veyrand.Core;

/// <content>The yearly politics: gatherings, powerful dukes, mergers, pacts, hierarchy, infamy, elections and princes.</content>
public partial class VeyrandDiplomazuRevoru
{
    public void OrganizeDukeAnnualGathering(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc rulerNpc) =>
        VeyrandDiplomacyDukeGatheringEngine.OrganizeDukeAnnualGathering(world, kingdom, rulerNpc);

    public void DukeGatheringWithDukePlayerRevolt(VeyrandNpc playerNpc, VeyrandKingdom kingdom, VeyrandNpc potentialKingNpc) =>
        VeyrandDiplomacyDukeGatheringEngine.DukeGatheringWithDukePlayerRevolt(GetWorld(), playerNpc, kingdom, potentialKingNpc);

    [OpenBody]
    public void TriggerPowerfulDukeEventIfNeeded(VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public List<VeyrandNpc> GetListPowerfulDukesInKingdom(VeyrandKingdom kingdom) => throw new NotImplementedException();

    public VeyrandNpc GetPowerfulDukeInKingdom(VeyrandKingdom kingdom) => GetListPowerfulDukesInKingdom(kingdom)?.FirstOrDefault();

    [OpenBody]
    public void OrganizeNegotiationsToMergeKingdoms(VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void FixKingdomsHierarchy(VeyrandWorld world)
    {
    }

    [OpenBody]
    public void FixKingdomHierarchy(VeyrandWorld world, VeyrandKingdom kingdom)
    {
    }

    [OpenBody]
    public void AiLooksForAlliance(VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void NegotiateTradeAgreements(VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void DecayInfamy(VeyrandWorld world)
    {
    }

    [OpenBody]
    public void EnvoysEastJoinsKingdom(VeyrandKingdom kingdom, VeyrandNpc ruler)
    {
    }

    [OpenBody]
    public void NpcChecksForKingTitle(VeyrandNpc npc)
    {
    }

    [OpenBody]
    public List<VeyrandNpc> GetListCandidatesToNewKingElection(VeyrandKingdom kingdom, VeyrandNpc formerKing) => throw new NotImplementedException();

    public VeyrandNpc GetKingdomNextKingInElection(VeyrandKingdom kingdom, VeyrandNpc formerKing) =>
        GetListCandidatesToNewKingElection(kingdom, formerKing)?.FirstOrDefault();
}
