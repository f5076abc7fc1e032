/*
 * Holds the lists of characters, relationships, dead rulers and conversation memories, and carries
 * them through restart, load, import and save. Each way into a game ends in TakeOver, which
 * replaces all four lists and then rebuilds the indexes made from them. OnDayPassed drives the
 * upkeep: the weekly step of the relationships, the thinning of courtiers in a crowded world and a
 * check of the relationships every 720 days.
 */
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>Owns every character of the game and what they think of each other.</summary>
public partial class VeyrandCharacterEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int MARRIAGE_RELATIONSHIP_BONUS = 50;
    public const int MARRIAGE_RELATIONSHIP_BONUS_FAMILY = 35;
    public const int IMPRISON_RELATIONSHIP_PENALTY = -100;
    public const int GIFT_COUNTY_RELATIONSHIP_BONUS = 25;
    public const int SWAY_NEGATIVE_REL_PENALTY = -20;
    public const int DEAD_PEOPLE_CACHE_SIZE = 1200;
    public const int CACHE_REL_NPCS = 600;
    public const int OVERPOPULATION_THREHSOLD = 1350;
    public const int OVERPOPULATION_REDUCE_THREHSOLD = 1600;
    /// <summary>
    /// LoadGameSave reads with the same keys that SaveGame writes, so changing one of these texts
    /// cuts off what was saved under the former one.
    /// </summary>
    public const string PREFS_NPCS = "PREFS_NPCS";
    public const string PREFS_NPC_RELATIONSHIPS = "PREFS_NPC_RELATIONSHIPS";
    public const string PREFS_NPC_DEADS = "PREFS_NPC_DEADS";
    public const string PREFS_CONVERSATION_MEMORIES = "PREFS_CONVERSATION_MEMORIES";

    private static VeyrandCharacterEngine instance;

    /// <summary>
    /// TakeOver puts another list in its place, so a reference kept across a load still shows the
    /// former game.
    /// </summary>
    internal List<VeyrandNpc> listNpcs = [];
    internal List<VeyrandNpcRelationship> listRelationships = [];
    private List<VeyrandKingHistory> listDeadNpcHistory = [];
    private List<VeyrandConversationMemory> listConversationMemories = [];

    public static VeyrandCharacterEngine Instance => instance ??= new VeyrandCharacterEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => TakeOver([], [], [], []);

    public void LoadGameSave() => TakeOver(
        LoadData<List<VeyrandNpc>>(PREFS_NPCS),
        LoadData<List<VeyrandNpcRelationship>>(PREFS_NPC_RELATIONSHIPS),
        LoadData<List<VeyrandKingHistory>>(PREFS_NPC_DEADS),
        LoadData<List<VeyrandConversationMemory>>(PREFS_CONVERSATION_MEMORIES));

    public void SaveGame()
    {
        SaveData(PREFS_NPCS, listNpcs);
        SaveData(PREFS_NPC_RELATIONSHIPS, listRelationships);
        SaveData(PREFS_NPC_DEADS, listDeadNpcHistory);
        SaveData(PREFS_CONVERSATION_MEMORIES, listConversationMemories);
    }

    public void ImportGameSave(RemoteGameSave gameSave) =>
        TakeOver(gameSave.ListNpcs, gameSave.ListRelationships, gameSave.ListDeadPeople, gameSave.ListConversationMemories);

    /// <summary>The aggregate copies characters and relationships itself.</summary>
    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.ListDeadPeople = listDeadNpcHistory;
        gameSave.ListConversationMemories = listConversationMemories;
    }

    public void OnDayPassed(int currentDay, int dayOfYear)
    {
        // Day 0 counts as a week's end, whereas the check below leaves it out. Day 720 is a
        // multiple of 30 but not of 7, so courtiers may be culled and the relationships are
        // checked on the same day.
        if (currentDay % 7 == 0)
        {
            for (var i = 0; i < listRelationships.Count; i++)
            {
                listRelationships[i].OnWeekPassed();
            }
        }
        else if (currentDay % 30 == 0 && ShouldReducePopulation())
        {
            CullCourtiers();
        }

        if (currentDay > 0 && currentDay % 720 == 0)
        {
            HealthCheckForNpcRelationships();
        }
    }

    private void TakeOver(
        List<VeyrandNpc> npcs,
        List<VeyrandNpcRelationship> relationships,
        List<VeyrandKingHistory> deadPeople,
        List<VeyrandConversationMemory> memories)
    {
        // A list missing from the save becomes an empty one. All lists must be in place before the
        // two index calls, which read them.
        listNpcs = npcs ?? [];
        listRelationships = relationships ?? [];
        listDeadNpcHistory = deadPeople ?? [];
        listConversationMemories = memories ?? [];
        cachePlayerNpc = null;
        IndexNpcs();
        IndexRelationships();
    }

    /// <summary>
    /// Never the player's own kin. Who is dead or dying already counts towards the five: as long as enough people die by themselves, nobody has to go.
    /// </summary>
    private void CullCourtiers()
    {
        var player = GetPlayerNpc(true);
        var remaining = 5;
        // Goes from the front, so those who came first are taken first, at most five in one call.
        for (var i = 0; i < listNpcs.Count && remaining > 0; i++)
        {
            var npc = listNpcs[i];
            // Someone without any job yields null here, which is not Courtisan, so he is passed
            // over.
            if (npc.IsPlayer || npc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Courtisan || IsKinOfPlayer(npc, player))
            {
                continue;
            }

            npc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Generic);
            remaining--;
        }
    }

    /// <summary>
    /// Without a player nobody is kin. The test for an empty family id keeps people who have no
    /// family from counting as one house.
    /// </summary>
    private static bool IsKinOfPlayer(VeyrandNpc npc, VeyrandNpc player) => player != null
        && (npc.IsRelatedWithNpc(player, true, true) || !string.IsNullOrEmpty(player.FamilyId) && npc.FamilyId == player.FamilyId);
}
