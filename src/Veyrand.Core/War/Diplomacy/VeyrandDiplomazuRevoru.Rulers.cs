namespace Veyrand.Core;

/// <content>What a ruler does to characters and to foreign kingdoms.</content>
public partial class VeyrandDiplomazuRevoru
{
    [OpenBody]
    public bool RevokeTitle(VeyrandNpc ruler, VeyrandNpc targetNpc) => throw new NotImplementedException();

    [OpenBody]
    public void ExileNpc(VeyrandWorld world, VeyrandNpc ruler, VeyrandNpc targetNpc, VeyrandKingdom currentKingdom) => throw new NotImplementedException();

    [OpenBody]
    public void ExecuteNpc(VeyrandNpc ruler, VeyrandNpc targetNpc) => throw new NotImplementedException();

    [OpenBody]
    public void DamageRelationshipWithEveryoneInKingdom(VeyrandNpc targetNpc, int bonus, string debugSource, VeyrandNpcRelationship.RelationshipChangeReason changeReason) => throw new NotImplementedException();

    [OpenBody]
    public void SpreadChaosInKingdom(VeyrandWorld world, VeyrandNpc originNpc, VeyrandKingdom kingdom)
    {
    }

    [OpenBody]
    public void StartVisitInProvince(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandProvince province) => throw new NotImplementedException();

    [OpenBody]
    public void StartVisitInForeignKingdom(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom) => throw new NotImplementedException();
}
