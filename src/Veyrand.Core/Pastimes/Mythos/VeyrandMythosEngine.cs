/*
 * Keeps the record of the current investigation and the finished ones, and answers questions about
 * both. The queries read one saved record, made on first use and replaced by loading or importing.
 * Those that need a great old one's description look it up in MythosMetadatas, so Init has to come
 * first. EndInvestigation moves the current investigation into the finished list, from which the
 * later answers are drawn.
 */
namespace Veyrand.Core;

/// <summary>Runs the player's investigations of the great old ones.</summary>
public class VeyrandMythosEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_MYTHOS = "PREFS_MYTHOS";

    private static VeyrandMythosEngine instance;

    public static VeyrandMythosEngine Instance => instance ??= new VeyrandMythosEngine();

    public VeyrandMythosMetadatas MythosMetadatas { get; set; }

    private VeyrandMythosSavedData mythosSavedData;

    public void Init(VeyrandMythosMetadatas metadatas)
    {
        MythosMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>
    /// Never gives null: after RestartGame the next call starts an empty record.
    /// </summary>
    public VeyrandMythosSavedData GetMythosData() => mythosSavedData ??= new VeyrandMythosSavedData();

    [OpenBody]
    public void OnDayPassed(VeyrandNpc playerNpc, int currentDayIndex, int dayOfYear)
    {
    }

    /// <summary>
    /// Age 15 is still too young, and one finished entry under the character's id rules him out for
    /// good.
    /// </summary>
    public bool CanNpcInvestigate(VeyrandNpc playerNpc) =>
        playerNpc.Age > 15 && !GetMythosData().listFinishedOldOnes.Exists(finished => finished.NpcFinishedId == playerNpc.Id);

    [OpenBody]
    public bool StartInvestigation(VeyrandNpc playerNpc, VeyrandMythosGreatMetadata greatOldOne) => throw new NotImplementedException();

    public void AddProgressToInvestigation(int progressToAdd)
    {
        // Without a current investigation the amount is dropped.
        if (IsCurrentlyInvestigating())
        {
            GetMythosData().CurrentProgress += progressToAdd;
        }
    }

    public void EndInvestigation(VeyrandNpc playerNpc)
    {
        var data = GetMythosData();
        // Copies the current id into the entry, so this has to come before the fields are cleared
        // and expects an investigation to be under way.
        data.listFinishedOldOnes.Add(new VeyrandMythosSavedData.VeyrandMythosFinishedOldOneData
        {
            FinishedOldOneId = data.CurrentGreatOldOneId,
            DayFinished = GetWorld().CurrenDayIndex,
            NpcFinishedId = playerNpc.Id,
            NpcFinishedFirstName = playerNpc.FirstName,
            NpcFinishedLastName = playerNpc.Name,
        });
        // From here on IsCurrentlyInvestigating answers false, as it looks at this id alone.
        data.CurrentGreatOldOneId = null;
        data.NpcTargetId = null;
        data.CurrentProgress = 0;
    }

    public string GetCurrentGreatOldOneId() => GetMythosData().CurrentGreatOldOneId;

    /// <summary>
    /// Gives null when no investigation runs or the id is not in the list.
    /// </summary>
    public VeyrandMythosGreatMetadata GetCurrentGreatOldOneMetadata() => MythosMetadatas.ListGreatOneMetadatas.Find(great => great.Id == GetCurrentGreatOldOneId());

    public bool IsCurrentlyInvestigating() => GetMythosData().IsCurrentlyInvestigating;

    public bool IsCurrentlyInvestigating(string oldOneId) => IsCurrentlyInvestigating() && GetCurrentGreatOldOneId() == oldOneId;

    public int GetInvestigationProgress() => GetMythosData().CurrentProgress;

    public bool IsGreatOldOneFinished(string id) => GetFinishedOldOneData(id) != null;

    /// <summary>
    /// A finished one stays unlocked; the current one counts only once its progress is above 0.
    /// </summary>
    public bool IsGreatOldOneUnlocked(string id) => IsGreatOldOneFinished(id) || (IsCurrentlyInvestigating(id) && GetInvestigationProgress() > 0);

    public VeyrandMythosSavedData.VeyrandMythosFinishedOldOneData GetFinishedOldOneData(string id) =>
        GetMythosData().listFinishedOldOnes.Find(finished => finished.FinishedOldOneId == id);

    /// <summary>
    /// Counts the unfinished ones and wants exactly one: 3 listed with 2 finished gives true, with
    /// all 3 finished false.
    /// </summary>
    public bool CanUnlockUltimateGreatOldOne() => MythosMetadatas.ListGreatOneMetadatas.Count(great => !IsGreatOldOneFinished(great.Id)) == 1;

    public void RestartGame() => mythosSavedData = null;

    public void LoadGameSave() => mythosSavedData = LoadData<VeyrandMythosSavedData>(PREFS_MYTHOS);

    public void SaveGame() => SaveData(PREFS_MYTHOS, GetMythosData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.MythosData = GetMythosData();

    /// <summary>
    /// When the save holds no mythos data, the record already in memory stays.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => mythosSavedData = gameSave.MythosData ?? mythosSavedData;
}
