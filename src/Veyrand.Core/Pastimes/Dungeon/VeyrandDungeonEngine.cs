namespace Veyrand.Core;

/// <summary>Sends the player and two companions into dungeons; nothing of it is saved.</summary>
public class VeyrandDungeonEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandDungeonEngine instance;

    public static VeyrandDungeonEngine Instance => instance ??= new VeyrandDungeonEngine();

    public VeyrandDungeonMetadatas DungeonMetadatas { get; set; }

    private VeyrandDungeonInstance currentDungeon;

    public void Init(VeyrandDungeonMetadatas metadatas)
    {
        DungeonMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public VeyrandDungeonInstance CreateDungeon(VeyrandNpc playerNpc, VeyrandNpc royalCaptainNpc, VeyrandNpc thirdNpc)
    {
        currentDungeon = new VeyrandDungeonInstance { DungeonMetadataId = DungeonMetadatas.ListDungeons[0].Id };
        AddParticipantToDungeon(playerNpc, currentDungeon);
        AddParticipantToDungeon(royalCaptainNpc, currentDungeon);
        AddParticipantToDungeon(thirdNpc, currentDungeon);
        currentDungeon.StartDungeon();
        return currentDungeon;
    }

    public void AddParticipantToDungeon(VeyrandNpc npc, VeyrandDungeonInstance dungeon)
    {
        if (npc == null)
        {
            return;
        }

        var profile = new VeyrandDungeonNpcProfile();
        profile.GenerateFromNpc(npc);
        dungeon.AddParticipant(profile);
    }

    public VeyrandDungeonFight GetCurrentFight()
    {
        var fight = new VeyrandDungeonFight();
        currentDungeon.ListNpcParticipants.ForEach(fight.AddParticipant);
        foreach (var id in currentDungeon.GetCurrentStep().ListMonstersIds)
        {
            var monster = DungeonMetadatas.GetMonsterById(id);
            if (monster == null)
            {
                Logger.LogError($"Monster with ID {id} not found in dungeon metadata.");
                continue;
            }

            fight.AddParticipant(new VeyrandDungeonMonster(monster));
        }

        fight.PrepareFightToStart();
        return fight;
    }

    [OpenBody]
    public bool MakeAttributeCheck(VeyrandDungeonCheckMetadata choice) => throw new NotImplementedException();
}
