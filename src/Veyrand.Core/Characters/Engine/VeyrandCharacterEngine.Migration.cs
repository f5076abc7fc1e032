namespace Veyrand.Core;

public partial class VeyrandCharacterEngine
{
    [OpenBody]
    public void MigrateToNewKingdom(VeyrandNpc npc, VeyrandKingdom oldNpcKingdom, VeyrandWorld world) => throw new NotImplementedException();

    [OpenBody]
    public void MigrateToNewKingdom(VeyrandNpc npc, VeyrandKingdom oldNpcKingdom, VeyrandKingdom newKingdom) => throw new NotImplementedException();

    [OpenBody]
    public VeyrandNpc ValidateNpcCreatorChoices(
        VeyrandKingdom kingdom,
        string characterName,
        string avatar,
        int gender,
        bool hasSelectedProgressionStats,
        VeyrandNpcJob.JobType jobTypeToGive,
        int goldBonus,
        VeyrandNpcProgressionStats.ChildhoodType childhoodType) => throw new NotImplementedException();

    public void ChangeLegacyScore(VeyrandNpc npc, int bonus, string source)
    {
        var formerPoints = npc.DynastyPoints;
        npc.ChangeLegacyScore(bonus, source);
        if (!npc.IsPlayer)
        {
            return;
        }

        if (npc.DynastyPoints > formerPoints)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.DynastyPointAvailable, new Dictionary<string, object> { ["target"] = npc }, 0);
        }

        if (npc.LegacyScore > 999)
        {
            UnlockAchievement("DCC0EB5");
        }
    }

    public void AddNicknameToNpc(VeyrandNpc npc, ProceduralTextSample proceduralTextSample) => npc.Nickname = proceduralTextSample.GenerateText();
}
