using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>A whole game in one object, for export, import and reports.</summary>
public class RemoteGameSave
{
    public List<VeyrandNpc> ListNpcs;
    public List<VeyrandNpcRelationship> ListRelationships;
    public VeyrandWorld World;
    public SaveSettings SaveSettings;
    public List<VeyrandWar> ListWars;
    public Dictionary<string, VeyrandKingdomTechnologies> MapKingdomIdAndTech = [];
    public List<Chronicle> ListChronicles;
    public VeyrandChroniclesSavedData ChroniclesSavedData;
    public VeyrandEventDirectorData VeyrandEventDirectorData;
    public List<VeydadaRiriance> ListAlliances;
    public VeyrandDiplomacyData DiplomacyData;
    public List<VeyrandKingHistory> ListHistory;
    public List<VeyrandHistoryFeat> ListHistoryFeats;
    public List<VeyrandExpedition> ListExpeditions;
    public List<VeyrandExpeditionNpc> ListExpeditionNpcs;
    public VeyrandExpeditionPlayerData ExpeditionPlayerData;
    public List<Challenge> ListChallenges;
    public List<Challenge> ListCrossSavesChallenges;
    public VeyrandReligionWorldData ReligionData;
    public VeyrandTournamentsSave TournamentSave;
    public VeyrandPalaceData PalaceData;
    public VeyrandAssassinData AssassinData;
    public List<VeyrandHero> ListHeroes;
    public VeyrandHeroData HeroData;
    public VeyrandGiftData GiftData;
    public TavernData TavernData;
    public VeyrandCareerData CareerData;
    public VeyrandLoveData LoveData;
    public VeyrandHuntSavedData HuntData;
    public VeyrandOrdersSaveData OrdersSaveData;
    public VeyrandForgeData ForgeData;
    public VeyrandDynastyData DynastyData;
    public VeyrandPrisonData PrisonData;
    public VeyrandMagicSavedData MagicData;
    public VeyrandMythosSavedData MythosData;
    public TradeCaravanData TradeCaravanData;
    public VeyrandGardenData GardenData;
    public List<string> ListLastExceptions;
    public List<VeyrandSavedQueuedEvent> ListQueuedEvents;
    public List<VeyrandPlot> ListPlots;
    public VeyrandRivalryData RivalryData;
    public List<Challenge> ListPledges;
    public Dictionary<string, NpcInventory> MapNpcIdAndInventory;
    public VeyrandDynastySkillNpcData DynastySkills;
    public VeyrandNpcProgressionStats ProgressionStats;
    public List<VeyrandKingHistory> ListDeadPeople;
    public List<VeyrandConversationMemory> ListConversationMemories;
    public List<Chronicle> ListChroniclesOfTheYear;

    public RemoteGameSave()
    {
    }

    /// <summary>Gathers the running game.</summary>
    public RemoteGameSave(bool forExport)
    {
        if (!forExport)
        {
            return;
        }

        var driver = VeyrandGameEngine.Instance;
        ListNpcs = [.. VeyrandCharacterEngine.Instance.GetNpcs()];
        ListRelationships = [.. VeyrandCharacterEngine.Instance.GetRelationships()];
        World = driver.World;
        SaveSettings = driver.GetSaveSettings();
        ListWars = VeyrandZizedEngine.Instance.ExportListWars();
        ListHistory = VeyrandHistoryEngine.Instance.ExportKingsHistory();
        ListHistoryFeats = VeyrandHistoryEngine.Instance.ExportHistoryFeats();
        ListChallenges = ChallengesEngine.GetInstance().ListChallenges;
        ListCrossSavesChallenges = ChallengesEngine.GetInstance().ListCrossSavesChallenges;
        ReligionData = VeyrandReligionEngine.Instance.ExportReligionData();
        TournamentSave = VeyrandTournamentEngine.Instance.ExportTournamentData();
        ListQueuedEvents = driver.GetListSavedEvents();
        driver.ExportToGameSave(this);
        ListLastExceptions = ExceptionHandler.Instance.ListLastCrossSessionExceptions;
    }
}
