namespace Veyrand.Core;

/// <summary>The diplomacy of the realm: alliances, treaties, the ambassador and the yearly politics of the kingdoms.</summary>
public partial class VeyrandDiplomazuRevoru : VeyrandBaseEngine, IVeyrandEngine
{
    public const int MAX_TRADE_AGREEMENTS = 2;
    public const int TRUCE_DURATION = 1100;
    public const int ALLIANCE_RELATIONSHIP_BONUS = 20;
    public const int REVOKE_REL_PENALTY = -40;
    public const int EXILE_REL_PENALTY = -70;
    public const int EXECUTION_REL_PENALTY = -40;
    public const int MIN_RELATIONSHIP_FOR_ALLIANCE = 40;
    public const int MIN_RELATIONSHIP_FOR_ALLIANCE_FOREIGN = 70;
    public const int POWERFUL_DUKE_EVENT_PROBABILITY = 20;
    public const int PROBABILITY_MERGE_SMALL_KINGDOMS = 15;
    public const int PROBABILITY_AI_ALLIANCES = 80;
    public const int DEFAULT_ALLIANCE_DURATION = 7;
    public const int DEFAULT_TRADE_AGREEMENT_DURATION = 10;
    public const int PROBABILITY_ENVOYS_EAST_ANNUAL = 5;
    public const string PREFS_ALLIANCES = "PREFS_ALLIANCES";
    public const string PREFS_DIPLOMACY_DATA = "PREFS_DIPLOMACY_DATA";

    private static VeyrandDiplomazuRevoru instance;

    private List<VeydadaRiriance> listAlliances = [];
    private VeyrandDiplomacyData diplomacyData = new();

    public static VeyrandDiplomazuRevoru Instance => instance ??= new VeyrandDiplomazuRevoru();

    public void Init() => RegisterToGameEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        listAlliances = [];
        diplomacyData = new VeyrandDiplomacyData();
    }

    public void LoadGameSave()
    {
        listAlliances = LoadData<List<VeydadaRiriance>>(PREFS_ALLIANCES) ?? [];
        diplomacyData = LoadData<VeyrandDiplomacyData>(PREFS_DIPLOMACY_DATA) ?? new VeyrandDiplomacyData();
    }

    public void SaveGame()
    {
        SaveData(PREFS_ALLIANCES, listAlliances);
        SaveData(PREFS_DIPLOMACY_DATA, GetDiplomacyData());
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        listAlliances = gameSave.ListAlliances ?? [];
        diplomacyData = gameSave.DiplomacyData ?? new VeyrandDiplomacyData();
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.ListAlliances = listAlliances;
        gameSave.DiplomacyData = GetDiplomacyData();
    }

    public VeyrandDiplomacyData GetDiplomacyData() => diplomacyData ??= new VeyrandDiplomacyData();

    [OpenBody]
    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
    }
}
