using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>Dormant, no game starts it: the account-wide ladder of goals, shared by all games.</summary>
public class VeyrandMasteryEngine
{
    public const string PREFS_MASTERY = "PREFS_MASTERY";

    private static VeyrandMasteryEngine instance;

    private string currentFactionId;
    private MasteryPlayerData playerData;

    public static VeyrandMasteryEngine Instance => instance ??= new VeyrandMasteryEngine();

    public MasteryMetadatas MasteryMetadatas { get; private set; }

    public void Init(MasteryMetadatas metadatas) => MasteryMetadatas = metadatas;

    public void SetCurrentFaction(string factionId) => currentFactionId = factionId;

    public MasteryPlayerData GetPlayerData() =>
        playerData ??= DataContainer.Instance.DataSaver.Load<MasteryPlayerData>(PREFS_MASTERY, false) ?? new MasteryPlayerData();

    public int GetCurrentFactionGoalIndex() => GetPlayerData().GetCurrentGoalIndex(currentFactionId);

    /// <summary>Null once the ladder is climbed.</summary>
    public MasteryGoal GetCurrentGoal() => MasteryMetadatas?.GetGoalsByFactionId(currentFactionId).ElementAtOrDefault(GetCurrentFactionGoalIndex());

    public void OnGoalAchieved(MasteryGoal.GoalType type)
    {
        if (GetCurrentGoal()?.Type == type)
        {
            GetPlayerData().UnlockGoalForFaction(currentFactionId);
            SaveMasteryData();
        }
    }

    public void SaveMasteryData() => DataContainer.Instance.DataSaver.Save(PREFS_MASTERY, GetPlayerData(), false);
}
