using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Goals;

/// <summary>The player's goals: tutorial steps, feature tasks, daily challenges and promises.</summary>
public partial class ChallengesEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int DAY_DURATION_TS = 86400000;
    public const int CHALLENGES_TO_GENERATE = 3;
    public const int SKIP_STARTER_TASKS_TP_REWARD = 500;
    public const string PREFS_CHALLENGES = "PREFS_CHALLENGES";
    public const string PREFS_PLEDGES = "PREFS_PLEDGES";
    public const string PREFS_CROSS_SAVES_CHALLENGES = "PREFS_CROSS_SAVES_CHALLENGES";

    private static ChallengesEngine instance;

    public ChallengeModels ChallengeModels;
    public ChallengeModels StarterChallengeModels;
    public ChallengeModels VictoriaChallengeModels;
    public ChallengeModels PledgeChallengeModels;
    public List<Challenge> ListChallenges = [];
    public List<Challenge> ListCrossSavesChallenges = [];
    private List<Challenge> listPledges = [];
    private bool isSaveLocked;

    public static ChallengesEngine GetInstance() => instance ??= new ChallengesEngine();

    public void InitData(ChallengeModels model, ChallengeModels starterModels, ChallengeModels victoriaModels, ChallengeModels pledgeModels)
    {
        ChallengeModels = model;
        StarterChallengeModels = starterModels;
        VictoriaChallengeModels = victoriaModels;
        PledgeChallengeModels = pledgeModels;
        ListChallenges = LoadData<List<Challenge>>(PREFS_CHALLENGES) ?? [];
        ListCrossSavesChallenges = DataContainer.Instance.DataSaver.Load<List<Challenge>>(PREFS_CROSS_SAVES_CHALLENGES, false) ?? [];
        UpdateChallenges();
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void SaveChallenges()
    {
        if (isSaveLocked)
        {
            return;
        }

        isSaveLocked = true;
        try
        {
            SaveData(PREFS_CHALLENGES, ListChallenges);
            DataContainer.Instance.DataSaver.Save(PREFS_CROSS_SAVES_CHALLENGES, ListCrossSavesChallenges, false);
        }
        finally
        {
            isSaveLocked = false;
        }
    }

    public void SaveGame()
    {
        SaveData(PREFS_CHALLENGES, ListChallenges);
        SaveData(PREFS_PLEDGES, listPledges);
    }

    public void LoadGameSave()
    {
        ListChallenges = LoadData<List<Challenge>>(PREFS_CHALLENGES) ?? [];
        listPledges = LoadData<List<Challenge>>(PREFS_PLEDGES) ?? [];
    }

    public void RestartGame()
    {
        ListChallenges = [];
        ListCrossSavesChallenges = [];
        listPledges = [];
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        Logger.Log(
            "Importing " + gameSave.ListChallenges?.Count + " tutorial challenges and " + gameSave.ListCrossSavesChallenges?.Count + " cross challenges");
        ListChallenges = gameSave.ListChallenges ?? [];
        ListCrossSavesChallenges = gameSave.ListCrossSavesChallenges ?? [];
        listPledges = gameSave.ListPledges ?? [];
    }

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.ListPledges = listPledges;

    public double GetCurrentTimestamp() => TimeUtils.GetCurrentTimestamp();

    public List<Challenge> GetDailyChallenges() => ListCrossSavesChallenges.FindAll(challenge => challenge.IsDaily);

    public List<Challenge> GetWeeklyChallenges() => ListCrossSavesChallenges.FindAll(challenge => challenge.IsWeekly);

    public List<Challenge> GetStarterChallenges() => ListChallenges.FindAll(challenge => challenge.IsStarter);

    public List<Challenge> GetVictoriaChallenges() => ListChallenges.FindAll(challenge => challenge.Type == ChallengeModel.ChallengeType.VICTORIA);

    public bool AreStarterChallengesInProgress() => ListChallenges.Exists(challenge => challenge.IsStarter);

    public bool HasWaitingChallenges() => ListChallenges.Exists(IsWaiting) || HasWaitingCrossSaveChallenges();

    public bool HasWaitingCrossSaveChallenges() => ListCrossSavesChallenges.Exists(IsWaiting);

    public bool IsStarterChallengeWaiting(ChallengeModel.StarterChallengeType starterType) =>
        ListChallenges.Exists(challenge => IsStarter(challenge, starterType) && IsWaiting(challenge));

    public bool IsStarterChallengeInProgress(int starterId) => ListChallenges.Exists(challenge =>
        challenge.Type == ChallengeModel.ChallengeType.STARTER && challenge.StarterId == starterId && IsInProgress(challenge));

    public bool IsStarterChallengeInProgress(ChallengeModel.StarterChallengeType starterType) =>
        ListChallenges.Exists(challenge => IsStarter(challenge, starterType) && IsInProgress(challenge));

    private static bool IsWaiting(Challenge challenge) => challenge.State == Challenge.ChallengeState.WAITING;

    private static bool IsInProgress(Challenge challenge) => challenge.State == Challenge.ChallengeState.IN_PROGRESS;

    private static bool IsStarter(Challenge challenge, ChallengeModel.StarterChallengeType starterType) =>
        challenge.Type == ChallengeModel.ChallengeType.STARTER && challenge.StarterType == starterType;
}
