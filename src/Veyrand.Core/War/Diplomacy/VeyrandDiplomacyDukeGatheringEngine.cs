namespace Veyrand.Core;

/// <summary>The yearly gathering where the dukes judge their king.</summary>
public static partial class VeyrandDiplomacyDukeGatheringEngine
{
    public const int PROBABILITY_COUNCIL_DUKES_WANTS_NEW_LAW = 50;
    public const int DUKE_GATHERING_GOLD_PENALTY = -25;

    [OpenBody]
    public static void OrganizeDukeAnnualGathering(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc rulerNpc)
    {
    }

    [OpenBody]
    public static void PlayerParticipatesInTheDukeGatheringAsDuke(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public static void DukesStartTaxesWar(VeyrandWorld world, List<VeyrandNpc> listDukes, VeyrandNpc rulerNpc, Dictionary<string, object> eventParameters) => throw new NotImplementedException();

    [OpenBody]
    public static void DukeGatheringWithDukePlayerRevolt(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandKingdom kingdom, VeyrandNpc potentialKingNpc) => throw new NotImplementedException();
}
