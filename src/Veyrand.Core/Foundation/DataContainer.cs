/*
 * Keeps data that belongs to the device or the account, in front of DataSaver. The profile, the
 * settings and the search history are read on first request and then kept in fields, so later
 * callers share one object; custom colours are read from the store each time. DataSaver has to be
 * assigned before a getter or a save is called, since neither the constructor nor Init sets it.
 */
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Foundation;

/// <summary>What outlives a single game: the store, the list of saved games, the device's settings and the account's profile.</summary>
public partial class DataContainer
{
    /// <summary>
    /// These texts are the keys in the store, so changing one leaves the data saved under the old
    /// key unread.
    /// </summary>
    public const string PREFS_GAME_SAVES = "PREFS_GAME_SAVES";
    public const string PREFS_CARD = "PREFS_CARD";
    public const string PREFS_LAST_GAME_SAVE = "PREFS_LAST_GAME_SAVE";
    public const string PREFS_PLAYER_GLOBAL = "PREFS_PLAYER_GLOBAL";
    public const string PREFS_SETTINGS = "PREFS_SETTINGS";
    public const string PREFS_SEARCH_HISTORY = "PREFS_SEARCH_HISTORY";
    public const string PREFS_CUSTOM_COLORS = "PREFS_CUSTOM_COLORS";
    private const int MaxSearchHistory = 10;

    /// <summary>
    /// Not readonly, because ResetInstance swaps it; the next use of Instance then starts with
    /// empty caches and no DataSaver.
    /// </summary>
    private static Lazy<DataContainer> lazyInstance = new(() => new DataContainer());

    public GameType Type;
    private VeyrandGlobalPlayerProfile veyrandGlobalPlayerProfile;
    private List<SearchQueryHistory> listSearchQueryHistory;
    public IDataSaver DataSaver;
    public VeyrandAnalyticsSender AnalyticsSender;
    public BaseProceduralTextEngine ProceduralTextEngine;
    private GameSettings gameSettings;

    public enum GameType
    {
        Baseball = 0,
        Basketball = 1,
        Football = 2,
        Hockey = 3,
    }

    public DataContainer() => ProceduralTextEngine = new BaseProceduralTextEngine();

    public static DataContainer Instance => lazyInstance.Value;

    /// <summary>Forgets the container, as a new run of the program does.</summary>
    internal static void ResetInstance() => lazyInstance = new Lazy<DataContainer>(() => new DataContainer());

    /// <summary>
    /// A second call keeps the sender that is already there.
    /// </summary>
    public void Init() => AnalyticsSender ??= new VeyrandAnalyticsSender();

    /// <summary>
    /// A new profile exists only in memory until it is saved. Callers change this shared object and
    /// then call SaveGlobalPlayerProfile.
    /// </summary>
    public VeyrandGlobalPlayerProfile GetGlobalPlayerProfile() =>
        veyrandGlobalPlayerProfile ??= DataSaver.Load<VeyrandGlobalPlayerProfile>(PREFS_PLAYER_GLOBAL, false) ?? new VeyrandGlobalPlayerProfile();

    public void SaveGlobalPlayerProfile()
    {
        // If no profile was loaded there is nothing to write, and the stored one stays untouched.
        if (veyrandGlobalPlayerProfile != null)
        {
            DataSaver.Save(PREFS_PLAYER_GLOBAL, veyrandGlobalPlayerProfile, false);
        }
    }

    public void SaveGlobalPlayerProfile(VeyrandGlobalPlayerProfile profile)
    {
        // Passing null writes nothing and empties the cache, so the next getter reads the store
        // again.
        veyrandGlobalPlayerProfile = profile;
        SaveGlobalPlayerProfile();
    }

    public GameSettings GetGameSettingsSync() =>
        gameSettings ??= DataSaver.Load<GameSettings>(PREFS_SETTINGS, false) ?? new GameSettings();

    public void SaveGameSettingsSync(GameSettings settings)
    {
        gameSettings = settings;
        DataSaver.Save(PREFS_SETTINGS, gameSettings, false);
    }

    public Task<GameSettings> GetGameSettings() => Task.FromResult(GetGameSettingsSync());

    public Task SaveGameSettings(GameSettings settings)
    {
        // The cache changes before the write ends, so getters answer with the new settings at
        // once.
        gameSettings = settings;
        return DataSaver.SaveAsync(PREFS_SETTINGS, gameSettings, false);
    }

    public List<SearchQueryHistory> GetSearchQueryHistory() =>
        listSearchQueryHistory ??= DataSaver.Load<List<SearchQueryHistory>>(PREFS_SEARCH_HISTORY, false) ?? [];

    /// <summary>Puts the search on top of the history unless it is the last one again.</summary>
    public void AddSearchQueryToHistory(SearchQueryHistory searchQuery)
    {
        var history = GetSearchQueryHistory();
        // Only the newest entry is compared: searching A, B, A keeps three entries, while A, A
        // keeps one.
        if (history.FirstOrDefault()?.GetLabel() == searchQuery.GetLabel())
        {
            return;
        }

        history.Insert(0, searchQuery);
        // Each call adds one entry, so removing one is enough: the eleventh pushes out the oldest.
        if (history.Count > MaxSearchHistory)
        {
            history.RemoveAt(history.Count - 1);
        }

        DataSaver.Save(PREFS_SEARCH_HISTORY, history, false);
    }

    public List<CustomColor> GetListCustomColors() => DataSaver.Load<List<CustomColor>>(PREFS_CUSTOM_COLORS, false) ?? [];

    public void SaveCustomColors(List<CustomColor> list) => DataSaver.Save(PREFS_CUSTOM_COLORS, list, false);
}
