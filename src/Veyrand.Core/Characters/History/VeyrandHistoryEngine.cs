using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>Remembers the dead kings and the deeds of the player's characters.</summary>
public class VeyrandHistoryEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int MAX_SIZE_FEATS = 500;
    public const string PREFS_KINGS_HISTORY = "PREFS_KINGS_HISTORY";
    public const string PREFS_KINGS_FEATS = "PREFS_KINGS_FEATS";

    private static VeyrandHistoryEngine instance;

    private List<VeyrandKingHistory> listKingsHistory = [];
    private List<VeyrandHistoryFeat> listKingsFeats = [];

    public static VeyrandHistoryEngine Instance => instance ??= new VeyrandHistoryEngine();

    public void Init() => RegisterToGameEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        listKingsHistory = [];
        listKingsFeats = [];
    }

    public void LoadGameSave()
    {
        listKingsHistory = LoadData<List<VeyrandKingHistory>>(PREFS_KINGS_HISTORY) ?? [];
        listKingsFeats = LoadData<List<VeyrandHistoryFeat>>(PREFS_KINGS_FEATS) ?? [];
    }

    public void SaveGame()
    {
        SaveData(PREFS_KINGS_HISTORY, listKingsHistory);
        SaveData(PREFS_KINGS_FEATS, listKingsFeats);
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        listKingsHistory = gameSave.ListHistory ?? [];
        listKingsFeats = gameSave.ListHistoryFeats ?? [];
    }

    /// <summary>The aggregate takes copies of both lists itself.</summary>
    public List<VeyrandKingHistory> ExportKingsHistory() => [.. listKingsHistory];

    public List<VeyrandHistoryFeat> ExportHistoryFeats() => [.. listKingsFeats];

    public void OnKingDeath(VeyrandNpc npc) => listKingsHistory.Add(new VeyrandKingHistory(npc));

    public List<VeyrandKingHistory> GetListKings() => [.. listKingsHistory];

    public VeyrandKingHistory GetKingHistoryById(string npcId) => listKingsHistory.Find(king => king.NpcId == npcId);

    public List<VeyrandKingHistory> GetListKingsFromFamily(string familyId) => listKingsHistory.FindAll(king => king.FamilyId == familyId);

    public void AddHistoryFeat(VeyrandNpc npc, VeyrandHistoryFeat.HistoryFeatType type, VeyrandNpc targetNpc, VeyrandKingdom targetKingdom)
    {
        var world = GetWorld();
        if (world == null || !npc.IsPlayer || world.CurrenDayIndex <= 0)
        {
            return;
        }

        var highestJob = npc.GetHighestJob();
        var title = highestJob?.GetLabel(npc, world, false);
        if (type == VeyrandHistoryFeat.HistoryFeatType.GainTitle
            && listKingsFeats.Exists(feat => (feat.Type, feat.Day, feat.PlayerNpcId, feat.HighestJobLabel) == (type, world.CurrenDayIndex, npc.Id, title)))
        {
            // Whoever founds a kingdom lays his titles down and takes them up again.
            return;
        }

        listKingsFeats.Add(new VeyrandHistoryFeat
        {
            Type = type,
            Day = world.CurrenDayIndex,
            PlayerNpcId = npc.Id,
            KingdomId = npc.CurrentKingdomId,
            HighestJobType = highestJob?.Type ?? VeyrandNpcJob.JobType.None,
            HighestJobLabel = title,
            TargetNpcId = targetNpc?.Id,
            TargetNpcName = targetNpc?.GetCompleteName(),
            TargetNpcKingdomId = targetNpc?.CurrentKingdomId,
            TargetKingdomId = targetKingdom?.Id,
        });
        if (listKingsFeats.Count > MAX_SIZE_FEATS)
        {
            listKingsFeats.RemoveAt(0);
        }
    }

    public List<VeyrandHistoryFeat> GetListFeatsForNpc(string npcId) =>
        listKingsFeats.Where(feat => feat.PlayerNpcId == npcId).OrderByDescending(feat => feat.Day).ToList();

    public bool HasFeatForNpcId(string npcId) => listKingsFeats.Exists(feat => feat.PlayerNpcId == npcId);

    /// <summary>A person of the family tree by id: somebody of the registry, else what is remembered of the dead.</summary>
    public FamilyNpc GetFamilyNpcFromId(string id)
    {
        var engine = VeyrandCharacterEngine.Instance;
        var npc = engine.GetNpcById(id);
        if (npc != null)
        {
            return new FamilyNpc(npc);
        }

        var record = engine.GetDeadPerson(id) ?? GetKingHistoryById(id);
        return record == null ? null : new FamilyNpc(record) { ListChildrenIds = engine.GetListDeadPeopleChildrenId(id) };
    }
}
