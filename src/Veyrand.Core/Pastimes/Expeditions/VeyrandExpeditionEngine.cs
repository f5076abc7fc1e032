/*
 * Holds the state of the sea voyages and ties it to the game's cycle of loading, passing days and
 * saving. Voyages and captains live in two lists here; the player data keeps ships and skills and
 * refers to the same two lists. Code that replaces a list therefore has to link the player data
 * again. Init supplies the metadata and registers the engine. After that OnDayPassed moves running
 * voyages on, settles lost ones and runs the yearly market.
 */
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>The player's sea voyages with their captains, ships and skills.</summary>
public partial class VeyrandExpeditionEngine : VeyrandBaseEngine, IVeyrandEngine, ISkillEngine
{
    public const string PREFS_EXPEDITIONS = "PREFS_EXPEDITIONS";
    public const string PREFS_EXPEDITIONS_NPCS = "PREFS_EXPEDITIONS_NPCS";
    public const string PREFS_EXPEDITIONS_PLAYER_DATA = "PREFS_EXPEDITIONS_PLAYER_DATA";
    /// <summary>
    /// Game days between two steps of progress: a voyage whose counter stands at 3 needs three
    /// dates divisible by 14.
    /// </summary>
    private const int ProgressInterval = 14;
    private const int MarketDayOfYear = 330;

    private static VeyrandExpeditionEngine instance;

    public ExpeditionsData ExpeditionsMetadatas;

    private List<VeyrandExpedition> listVeyrandExpeditions = [];
    private List<VeyrandExpeditionNpc> listAvailableExpeditionNpcs = [];
    private VeyrandExpeditionPlayerData expeditionPlayerData;

    public static VeyrandExpeditionEngine Instance => instance ??= new VeyrandExpeditionEngine();

    public void Init(ExpeditionsData expeditionsData)
    {
        ExpeditionsMetadatas = expeditionsData;
        LinkPlayerData();
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        listVeyrandExpeditions = [];
        listAvailableExpeditionNpcs = [];
        // GetPlayerData creates a new object at the next use and links it to the two new lists.
        expeditionPlayerData = null;
    }

    public void LoadGameSave()
    {
        // A null result becomes an empty list, because the other methods use the lists without a
        // null check.
        listVeyrandExpeditions = LoadData<List<VeyrandExpedition>>(PREFS_EXPEDITIONS) ?? [];
        listAvailableExpeditionNpcs = LoadData<List<VeyrandExpeditionNpc>>(PREFS_EXPEDITIONS_NPCS) ?? [];
        expeditionPlayerData = LoadData<VeyrandExpeditionPlayerData>(PREFS_EXPEDITIONS_PLAYER_DATA);
        // Points the player data at the lists just loaded, in place of those it came with.
        LinkPlayerData();
        LinkCaptains();
    }

    public void SaveGame()
    {
        SaveData(PREFS_EXPEDITIONS, listVeyrandExpeditions);
        SaveData(PREFS_EXPEDITIONS_NPCS, listAvailableExpeditionNpcs);
        // Going through GetPlayerData creates missing data first, so null is not written.
        SaveData(PREFS_EXPEDITIONS_PLAYER_DATA, GetPlayerData());
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        // The lists are taken over and not copied, so the engine and gameSave share them from here
        // on.
        listVeyrandExpeditions = gameSave.ListExpeditions ?? [];
        listAvailableExpeditionNpcs = gameSave.ListExpeditionNpcs ?? [];
        expeditionPlayerData = gameSave.ExpeditionPlayerData;
        LinkPlayerData();
        LinkCaptains();
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.ExpeditionPlayerData = GetPlayerData();
        gameSave.ListExpeditions = listVeyrandExpeditions;
        gameSave.ListExpeditionNpcs = listAvailableExpeditionNpcs;
    }

    public void OnDayPassed(int currentDay, int dayOfYear)
    {
        if (currentDay % ProgressInterval == 0)
        {
            foreach (var expedition in listVeyrandExpeditions.Where(expedition => expedition.HasStarted))
            {
                expedition.MakeProgress(1);
            }
        }

        // A lost voyage that nobody has looked at is concluded here, or its captain and ship would stay at sea for ever.
        foreach (var expedition in listVeyrandExpeditions.FindAll(expedition => expedition.IsDead))
        {
            // This removes the voyage from the engine's list, so the loop runs over the separate
            // list made by FindAll; changing a list inside its own foreach throws.
            FinishExpedition(expedition, GetPlayerNpc());
        }

        if (dayOfYear == MarketDayOfYear)
        {
            // Called only for its effect: it fills the gaps in the market, while unsold ships stay
            // on offer.
            GetListAvailableShipsForShopping(true);
            AgeCaptains();
        }
    }

    public List<VeyrandExpedition> GetListExpeditions() => listVeyrandExpeditions;

    public List<VeyrandExpeditionNpc> GetListExpeditionNpcs() => listAvailableExpeditionNpcs;

    public VeyrandExpedition GetExpeditionyId(string id) => listVeyrandExpeditions.Find(expedition => expedition.Id == id);

    public bool HasExpeditionChoiceToMake() => GetExpeditionWithChoiceToMake() != null;

    public VeyrandExpedition GetExpeditionWithChoiceToMake() => listVeyrandExpeditions.Find(expedition => expedition.HasChoiceToMake);

    private VeyrandExpeditionPlayerData GetPlayerData()
    {
        if (expeditionPlayerData == null)
        {
            LinkPlayerData();
        }

        return expeditionPlayerData;
    }

    private void LinkPlayerData()
    {
        // Loaded data is kept and only missing data is created, so the method can be repeated
        // after each change of the lists.
        expeditionPlayerData ??= new VeyrandExpeditionPlayerData();
        expeditionPlayerData.ImportDataFromEngine(listVeyrandExpeditions, listAvailableExpeditionNpcs);
    }

    /// <summary>Captains and ships are stored under three keys; after loading, each is one object again, and nobody is at sea without a voyage.</summary>
    private void LinkCaptains()
    {
        foreach (var expedition in listVeyrandExpeditions.Where(expedition => expedition.CaptainNpc != null))
        {
            // A captain who is no longer in the list stays with the voyage as the object it was
            // loaded with.
            expedition.CaptainNpc = listAvailableExpeditionNpcs.Find(captain => captain.Id == expedition.CaptainNpc.Id) ?? expedition.CaptainNpc;
        }

        foreach (var captain in listAvailableExpeditionNpcs)
        {
            // Ships are matched by Id against the fleet, and one that is no longer owned becomes
            // null.
            captain.CurrentShip = GetListAllOwnedShips().Find(ship => ship.Equals(captain.CurrentShip));
            // Relies on the loop above, which has put the listed captains into their voyages;
            // without it the comparison could miss them.
            if (captain.IsInExpedition && !listVeyrandExpeditions.Exists(expedition => expedition.HasStarted && expedition.CaptainNpc == captain))
            {
                // OnExpeditionFinished does not read the voyage, so null will do; false frees the
                // captain without a level.
                captain.OnExpeditionFinished(null, false);
            }
        }
    }
}
