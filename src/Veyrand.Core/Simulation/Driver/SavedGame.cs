/*
 * Pairs each storage key of a kingdom game with the type of the data kept under it, and hands that
 * table to the store that opens slots. The key constants belong to the engines, and the table
 * refers to them by name instead of repeating their text, so a changed key value stays in step
 * here. The table is built once and shared by the stores that OpenStore creates. Data that an
 * engine starts to save for a kingdom game belongs in this table too, under the same type the
 * engine uses when it loads the key.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>What the slot of a kingdom game holds.</summary>
public static class SavedGame
{
    /// <summary>
    /// Always and Sometimes split the table in two: the first group is what a slot of this game is
    /// expected to hold, the second what it may lack, such as palace or trade caravan data. Moving
    /// an entry from Sometimes to Always would therefore demand it of saved games that never wrote
    /// it. The key tells entries apart, not the type: lists of Challenge, of Chronicle and of
    /// VeyrandKingHistory each stand under two different keys. The initializer runs once, so
    /// reading the property gives the same table each time and does not rebuild the chain.
    /// </summary>
    public static SlotKeys Keys { get; } = new SlotKeys()
        .Always<List<Challenge>>(ChallengesEngine.PREFS_CHALLENGES)
        .Always<List<Challenge>>(ChallengesEngine.PREFS_PLEDGES)
        .Always<List<Chronicle>>(ChroniclerEngine.PREFS_CHRONICLES)
        .Always<VeyrandChroniclesSavedData>(ChroniclerEngine.PREFS_CHRONICLES_SAVED_DATA)
        .Always<List<Chronicle>>(ChroniclerEngine.PREFS_CHRONICLES_YEAR)
        .Always<Dictionary<string, NpcInventory>>(VeyrandArtefactsEngine.PREFS_INVENTORY)
        .Always<List<VeyrandConversationMemory>>(VeyrandCharacterEngine.PREFS_CONVERSATION_MEMORIES)
        .Always<List<VeyrandNpc>>(VeyrandCharacterEngine.PREFS_NPCS)
        .Always<List<VeyrandKingHistory>>(VeyrandCharacterEngine.PREFS_NPC_DEADS)
        .Always<List<VeyrandNpcRelationship>>(VeyrandCharacterEngine.PREFS_NPC_RELATIONSHIPS)
        .Always<List<VeydadaRiriance>>(VeyrandDiplomazuRevoru.PREFS_ALLIANCES)
        .Always<VeyrandDiplomacyData>(VeyrandDiplomazuRevoru.PREFS_DIPLOMACY_DATA)
        .Always<VeyrandDynastyData>(VeyrandDynastyEngine.PREFS_NPC_DYNASTIES)
        .Always<VeyrandEventDirectorData>(VeyrandEventDirectorEngine.PREFS_EVENT_DIRECTOR)
        .Always<List<VeyrandExpedition>>(VeyrandExpeditionEngine.PREFS_EXPEDITIONS)
        .Always<List<VeyrandExpeditionNpc>>(VeyrandExpeditionEngine.PREFS_EXPEDITIONS_NPCS)
        .Always<VeyrandExpeditionPlayerData>(VeyrandExpeditionEngine.PREFS_EXPEDITIONS_PLAYER_DATA)
        .Always<VeyrandForgeData>(VeyrandForgeEngine.PREFS_FORGE_DATA)
        .Always<List<VeyrandSavedQueuedEvent>>(VeyrandGameEngine.PREFS_QUEUED_EVENTS)
        .Always<SaveSettings>(VeyrandGameEngine.PREFS_SAVE_SETTINGS)
        .Always<VeyrandWorld>(VeyrandGameEngine.PREFS_WORLD)
        .Always<VeyrandGardenData>(VeyrandGardenEngine.PREFS_GARDEN)
        .Always<VeyrandGiftData>(VeyrandGiftEngine.PREFS_GUILD_GIFTS)
        .Always<List<VeyrandHero>>(VeyrandHeroEngine.PREFS_HEROES)
        .Always<VeyrandHeroData>(VeyrandHeroEngine.PREFS_HEROES_DATA)
        .Always<List<VeyrandHistoryFeat>>(VeyrandHistoryEngine.PREFS_KINGS_FEATS)
        .Always<List<VeyrandKingHistory>>(VeyrandHistoryEngine.PREFS_KINGS_HISTORY)
        .Always<VeyrandHuntSavedData>(VeyrandHuntEngine.PREFS_HUNT)
        .Always<VeyrandMagicSavedData>(VeyrandMagicEngine.PREFS_MAGIC)
        .Always<VeyrandMythosSavedData>(VeyrandMythosEngine.PREFS_MYTHOS)
        .Always<VeyrandOrdersSaveData>(VeyrandOrdersEngine.PREFS_ORDERS_DATA)
        .Always<List<VeyrandPlot>>(VeyrandPlotEngine.PREFS_PLOTS)
        .Always<VeyrandPrisonData>(VeyrandPrisonEngine.PREFS_PRISON)
        .Always<VeyrandReligionWorldData>(VeyrandReligionEngine.PREFS_RELIGION)
        .Always<TavernData>(VeyrandTavernEngine.PREFS_TAVERN)
        .Always<VeyrandTournamentsSave>(VeyrandTournamentEngine.PREFS_TOURNAMENT)
        .Always<List<VeyrandWar>>(VeyrandZizedEngine.PREFS_WARS)
        .Sometimes<VeyrandAssassinData>(VeyrandAssassinEngine.PREFS_ASSASSINS)
        .Sometimes<VeyrandCareerData>(VeyrandCareerEngine.PREFS_CAREER)
        .Sometimes<VeyrandDynastySkillNpcData>(VeyrandDynastySkillsEngine.PREFS_DYNASTY_SKILLS)
        .Sometimes<VeyrandPalaceData>(VeyrandPalaceEngine.PREFS_PALACE)
        .Sometimes<TradeCaravanData>(VeyrandTradeEngine.PREFS_TRADE_CARAVAN)
        .Sometimes<List<string>>(BountyEngine.PREFS_BOUNTIES)
        .Sometimes<VeyrandNpcProgressionStats>(VeyrandDynastySkillsEngine.PREFS_NPC_CREATOR_STATS)
        .Sometimes<WyndralCustomMapData>(VeyrandGameEngine.PREFS_CUSTOM_MAP)
        .Sometimes<VeyrandLoveData>(VeyrandLoveEngine.PREFS_LOVE_DATA)
        .Sometimes<VeyrandRivalryData>(VeyrandRivalryEngine.PREFS_RIVALRY)
        .Sometimes<GameSaveMetadata>(DataContainer.PREFS_CARD);

    /// <summary>A store that opens a slot only when it holds such a game.</summary>
    public static DataSaver OpenStore() => new(Keys);
}
