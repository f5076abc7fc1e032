namespace Veyrand.Core;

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
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(npc1, npc2, true, ALLIANCE_RELATIONSHIP_BONUS, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
    }

    public bool AreNpcsAllied(VeyrandNpc npc1, VeyrandNpc npc2) => FindAlliance(npc1, npc2) != null;

    public void CancelAllianceBetweenNpcs(VeyrandNpc npc1, VeyrandNpc npc2) => listAlliances.Remove(FindAlliance(npc1, npc2));

    public List<VeydadaRiriance> GetAlliancesWithNpc(VeyrandNpc npc) => listAlliances.FindAll(alliance => alliance.InvolvesNpc(npc.Id));

    public void ClearAlliancesForDeadNpc(VeyrandNpc npc) => listAlliances.RemoveAll(alliance => alliance.InvolvesNpc(npc.Id));

    [OpenBody]
    public bool CanCreateAllianceBetweenNpc(VeyrandNpc npc1, VeyrandNpc npc2) => throw new NotImplementedException();

    [OpenBody]
    public bool IsSpouseChildOfNpc(VeyrandNpc potentialPartnerNpc, VeyrandNpc parentNpc) => throw new NotImplementedException();

    [OpenBody]
    public bool AreChildrenRelated(VeyrandNpc npc1, VeyrandNpc npc2) => throw new NotImplementedException();

    [OpenBody]
    public bool IsRelationshipBetweenNpcEnoughForAlliance(VeyrandNpc npc1, VeyrandNpc npc2) => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandNpc> GetListAlliesForNpc(VeyrandNpc npc, bool isDefensiveWar, bool includesTreaties) => throw new NotImplementedException();

    public List<string> GetListAlliesIdForNpc(VeyrandNpc npc) => GetAlliancesWithNpc(npc).ConvertAll(alliance => alliance.GetOtherNpcId(npc));

    [OpenBody]
    public List<VeyrandNpc> GetListTreatyAlliesForNpc(VeyrandNpc npc, bool isDefensiveWar) => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandNpc> GetListTreatyDefensivePactsForNpc(VeyrandNpc npc, bool shouldIncludeIndependenceGuarantee) => throw new NotImplementedException();

    [OpenBody]
    public void CheckForAlliancesStatus()
    {
    }

    [OpenBody]
    public void SendAmbassadorToKingdom(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandKingdom selectedKingdom, VeyrandNpc advisorNpc) => throw new NotImplementedException();

    [OpenBody]
    public void ManageAmbassador(VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    /// <summary>True when the ambassador was sent there, on his way or arrived.</summary>
    public bool IsAmbassadorTravellingToKingdom(VeyrandKingdom kingdom) => GetDiplomacyData().AmbassadorKingdomId == kingdom.Id;

    public bool IsAmbassadorReadyToNegotiate(VeyrandKingdom kingdom) =>
        IsAmbassadorTravellingToKingdom(kingdom) && GetDiplomacyData().AmbassadorTravelRemainingDays < 1;

    private VeydadaRiriance FindAlliance(VeyrandNpc npc1, VeyrandNpc npc2) =>
        listAlliances.Find(alliance => alliance.InvolvesNpc(npc1.Id) && alliance.InvolvesNpc(npc2.Id));
}
