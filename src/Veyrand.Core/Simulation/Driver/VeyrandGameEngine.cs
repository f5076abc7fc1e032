using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>The game driver: holds the world and lets its days pass, shows events, and saves and loads the game.</summary>
public partial class VeyrandGameEngine : IVeyrandEngine
{
    public const string PREFS_WORLD = "PREFS_WORLD";
    public const string PREFS_QUEUED_EVENTS = "PREFS_QUEUED_EVENTS";
    public const string PREFS_SAVE_SETTINGS = "PREFS_SAVE_SETTINGS";
    public const string PREFS_CUSTOM_MAP = "PREFS_CUSTOM_MAP";

    public const int TUTORIAL_LAST_DAY = 1000;

    private static VeyrandGameEngine instance;

    private List<IVeyrandEngine> listVeyrandEngines = [];
    private SaveSettings saveSettings;
    private ScenarioMetadata scenarioMetadata;
    private bool isInAutoRunnerMode;

    public static VeyrandGameEngine Instance => instance ??= new VeyrandGameEngine();

    /// <summary>The world of the running game; null before one is generated or loaded.</summary>
    public VeyrandWorld World { get; set; }

    /// <summary>The world map, in the window or without one.</summary>
    public IWorldMap Map => GamePlatform.Map;

    public int CurrentDayIndex => World?.CurrenDayIndex ?? 0;

    /// <summary>The driver walks the list and is not part of it.</summary>
    public void RegisterToGameEngine()
    {
    }

    public void RegisterVeyrandEngine(IVeyrandEngine engine) => listVeyrandEngines.Add(engine);

    public SaveSettings GetSaveSettings() =>
        saveSettings ??= DataContainer.Instance.DataSaver.Load<SaveSettings>(PREFS_SAVE_SETTINGS, true) ?? new SaveSettings();

    public void SaveSaveSettings() => DataContainer.Instance.DataSaver.Save(PREFS_SAVE_SETTINGS, GetSaveSettings(), true);

    /// <summary>The scenario of the running game, or null when the catalogue does not know it.</summary>
    public ScenarioMetadata GetScenarioMetadata() => World == null ? null : ScenarioMetadatas?.GetMetadataById(World.GetScenarioConfig().ScenarioId);

    public void UnlockAchievement(string id)
    {
        var achievements = AchievementsEngine.GetInstance();
        if (achievements.UnlockAchievement(GetSaveSettings(), id, true))
        {
            GamePlatform.Ui.ShowAchievementUnlockToast(achievements.Achievements.GetAchievementById(id));
        }
    }

    /// <summary>The player's character has died: events once shown may come again, and a game for one ruler is over.</summary>
    public void OnPlayerDeath()
    {
        VeyrandEventDirectorEngine.Instance.OnPlayerDeath();
        if (scenarioMetadata is { IsAllowedOnlyOneRuler: true })
        {
            GetSaveSettings().OnOnlyRulerDead();
        }
    }
}
