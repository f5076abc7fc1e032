using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The chronicler: writes down what happens, makes the yearly magazine and remembers the player's deeds.</summary>
public partial class ChroniclerEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_CHRONICLES = "PREFS_CHRONICLES";
    public const string PREFS_CHRONICLES_YEAR = "PREFS_CHRONICLES_YEAR";
    public const string PREFS_CHRONICLES_SAVED_DATA = "PREFS_CHRONICLES_SAVED_DATA";
    public const int MAX_CHRONICLES = 100;
    public const int YEARLY_RECAP_STORIES_COUNT = 3;

    private static ChroniclerEngine instance;

    public static ChroniclerEngine GetInstance() => instance ??= new ChroniclerEngine();

    private List<Chronicle> listChronicles = [];
    private List<Chronicle> listChroniclesForTheYear = [];
    private VeyrandChroniclesSavedData chroniclesSavedData;

    public ChroniclerMetadatas ChroniclerMetadatas;

    public void Init(ChroniclerMetadatas chroniclerMetadatas)
    {
        ChroniclerMetadatas = chroniclerMetadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        ClearChronicles();
        chroniclesSavedData = null;
    }

    public void LoadGameSave()
    {
        listChronicles = LoadData<List<Chronicle>>(PREFS_CHRONICLES);
        listChroniclesForTheYear = LoadData<List<Chronicle>>(PREFS_CHRONICLES_YEAR);
        chroniclesSavedData = LoadData<VeyrandChroniclesSavedData>(PREFS_CHRONICLES_SAVED_DATA);
    }

    /// <summary>Nothing is written between two saves of the game: the chronicles go with <see cref="SaveGame"/>.</summary>
    public void SaveChronicles()
    {
    }

    public void SaveGame()
    {
        SaveData(PREFS_CHRONICLES, listChronicles);
        SaveData(PREFS_CHRONICLES_YEAR, GetChroniclesForYearlySummary());
        SaveData(PREFS_CHRONICLES_SAVED_DATA, GetChronicleSavedData());
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        listChronicles = gameSave.ListChronicles ?? listChronicles;
        chroniclesSavedData = gameSave.ChroniclesSavedData ?? chroniclesSavedData;
        listChroniclesForTheYear = gameSave.ListChroniclesOfTheYear ?? [];
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.ListChronicles = listChronicles;
        gameSave.ChroniclesSavedData = GetChronicleSavedData();
        gameSave.ListChroniclesOfTheYear = GetChroniclesForYearlySummary();
    }

    public List<Chronicle> GetChronicles() => listChronicles ??= [];

    public List<Chronicle> GetChroniclesForYearlySummary() => listChroniclesForTheYear ??= [];

    public VeyrandChroniclesSavedData GetChronicleSavedData() => chroniclesSavedData ??= new VeyrandChroniclesSavedData();

    public List<Chronicle> GetChroniclesForPlayer(string kingdomId) =>
        GetChronicles().FindAll(chronicle => chronicle.KingdomId == null || chronicle.KingdomId == kingdomId);

    public int GetCountUnreadChronicles(string kingdomId) => GetChroniclesForPlayer(kingdomId).Count(chronicle => !chronicle.IsRead);

    public void OnChroniclesRead()
    {
        foreach (var chronicle in GetChronicles())
        {
            chronicle.IsRead = true;
        }
    }

    public Chronicle GetRandomChronicleByType(Chronicle.ChronicleType type) => GetChronicles().FindAll(chronicle => chronicle.Type == type).Sample();

    public void ClearChronicles()
    {
        listChronicles = [];
        listChroniclesForTheYear = [];
    }

    public void AddPlayerSouvenir(VeyrandNpc playerNpc, VeyrandSouvenir.VeyrandSouvenirType type, VeyrandNpc targetNpc) =>
        GetChronicleSavedData().AddNewSouvenir(new VeyrandSouvenir(GetWorld().CurrenDayIndex, playerNpc.Id, type, targetNpc?.Id));

    public VeyrandSouvenir GetRecentSouvenir(VeyrandNpc playerNpc) => GetChronicleSavedData().GetRecentSouvenir(playerNpc, GetWorld().CurrenDayIndex);

    public Chronicle AddChronicle(Chronicle.ChronicleType type, GenericNpc npc, string kingdomId, string text) =>
        AddChronicle(new Chronicle { Type = type, NpcId = npc?.Id, KingdomId = kingdomId, Text = text }, npc);

    public Chronicle AddChronicle(Chronicle chronicle, GenericNpc npc)
    {
        chronicle.Text = TurkishEndings.Fit(AddArticles(chronicle.Text), isFinished: true);
        var chronicles = GetChronicles();
        chronicles.Add(chronicle);
        if (chronicles.Count > MAX_CHRONICLES)
        {
            chronicles.RemoveAt(0);
        }

        if (chronicle.IsEligibleForSummary(npc))
        {
            GetChroniclesForYearlySummary().Add(chronicle);
        }

        return chronicle;
    }
}
