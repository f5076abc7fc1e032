/*
 * Keeps the sports leagues' running state in memory and clears it when a game is left. The engines
 * are created on first request for the current game Type and held in fields until RestartGame
 * drops them, after which the next request builds new ones. For a Type outside the three sports
 * the engine getters answer null, so callers must expect that. The legacy profile goes through
 * DataSaver under its own key and outlives a restart.
 */
using Veyrand.Core.Sports;

namespace Veyrand.Core;

/// <summary>What the container keeps for the sports leagues, which sleep in the kingdom game.</summary>
public partial class DataContainer
{
    // The kingdom game's profile lives under the account's own key; with one key for both, each would destroy the other.
    private const string PREFS_LEGACY_PLAYER_GLOBAL = "PREFS_LEGACY_PLAYER_GLOBAL";

    public IStringProvider StringProvider;
    public PlayerProfile Player;
    public LegacyGlobalPlayerProfile DeprecatedGlobalPlayerProfile;
    private MinorTeam minorTeam;
    public MinorTeam TemporaryTeam;
    private IdleGeneratorsData idleGeneratorsData;
    private IPostmanEngine postmanEngine;
    private IPersonaEngine personaEngine;
    private IArticleEngine articleEngine;
    private INeverendingEngine neverendingEngine;

    /// <summary>Forgets the game that is being left; what belongs to the device and the account stays.</summary>
    public void RestartGame()
    {
        // These fields are dropped without being saved here, so what is worth keeping must be
        // written before the call.
        idleGeneratorsData = null;
        postmanEngine = null;
        minorTeam = null;
        Player = null;
        personaEngine = null;
        articleEngine = null;
        neverendingEngine = null;
        ScoutingEngine.GetInstance().RestartGame();
        PlayerGoalsEngine.GetInstance().RestartGame();
        StadiumEngine.GetInstance().RestartGame();
        SouvenirEngine.GetInstance().RestartGame();
        MyPlayerEngine.GetInstance().RestartGame();
        ChroniclerEngine.GetInstance().RestartGame();
        JungEngine.GetInstance().RestartGame();
        UniversityEngine.GetInstance().RestartGame();
        HighSchoolEngine.GetInstance().RestartGame();
        ExpeditionEngine.GetInstance().RestartGame();
        WorldCupEngine.GetInstance().RestartGame();
        BountyEngine.GetInstance().RestartGame();
        FantasyEngine.GetInstance().RestartGame();
        OwnerEngine.GetInstance().RestartGame();
        LegazuRevoru.GetInstance().RestartGame();
        listWatchList = null;
        TemporaryTeam = null;
        epicTiersProgression = null;
        mapPlayerIdAndAvatars = null;
        ProdigyEngine.GetInstance().RestartGame();
        // Football has its season and current game cleared directly; a Type outside the three
        // sports has nothing more to clear.
        switch (Type)
        {
            case GameType.Baseball:
                BaseballDataContainer.Instance.RestartGame();
                break;
            case GameType.Basketball:
                BasketballDataContainer.Instance.RestartGame();
                break;
            case GameType.Football:
                FootballDataContainer.Instance.season = null;
                FootballDataContainer.Instance.currentGame = null;
                break;
        }
    }

    /// <summary>
    /// Looks in memory, then in storage, and otherwise makes an empty profile, which is stored only
    /// when a save follows.
    /// </summary>
    public LegacyGlobalPlayerProfile LegacyGetGlobalPlayerProfile() => DeprecatedGlobalPlayerProfile ??=
        DataSaver.Load<LegacyGlobalPlayerProfile>(PREFS_LEGACY_PLAYER_GLOBAL, false) ?? new LegacyGlobalPlayerProfile();

    /// <summary>
    /// Goes through the getter, so with nothing in memory the stored profile is loaded and written
    /// back instead of being replaced by null.
    /// </summary>
    public void LegacySaveGlobalPlayerProfile() => DataSaver.Save(PREFS_LEGACY_PLAYER_GLOBAL, LegacyGetGlobalPlayerProfile(), false);

    public void LegacySaveGlobalPlayerProfile(LegacyGlobalPlayerProfile profile)
    {
        // Set first, because the save reads it back through the getter. Given null, the getter
        // loads the stored profile instead, so the record is not wiped.
        DeprecatedGlobalPlayerProfile = profile;
        LegacySaveGlobalPlayerProfile();
    }

    /// <summary>
    /// The field is filled only after Init has returned, so an Init that called this getter would
    /// start another engine.
    /// </summary>
    public IPersonaEngine GetPersonaEngine() => personaEngine ??= Start<IPersonaEngine>(Type switch
    {
        GameType.Football => new FootballPersonaEngine(),
        GameType.Basketball => new BasketballPersonaEngine(),
        GameType.Baseball => new BaseballPersonaEngine(),
        _ => null,
    }, engine => engine.Init());

    public IPostmanEngine GetPostmanEngine() => postmanEngine ??= Start<IPostmanEngine>(Type switch
    {
        GameType.Football => new FootballPostmanEngine(),
        GameType.Basketball => new BasketballPostmanEngine(),
        GameType.Baseball => new BaseballPostmanEngine(),
        _ => null,
    }, engine => engine.Init());

    public IArticleEngine GetArticleEngine() => articleEngine ??= Type switch
    {
        GameType.Football => new FootballArticleEngine(),
        GameType.Basketball => new BasketballArticleEngine(),
        GameType.Baseball => new BaseballArticleEngine(),
        _ => null,
    };

    public INeverendingEngine GetNeverendingEngine() => neverendingEngine ??= Type switch
    {
        GameType.Football => new FootballNeverendingEngine(),
        GameType.Basketball => new BasketNeverendingEngine(),
        GameType.Baseball => new BaseballNeverendingEngine(),
        _ => null,
    };

    /// <summary>
    /// Read from a resource file, not from the saved game, and kept until RestartGame drops it.
    /// </summary>
    public IdleGeneratorsData GetIdleGeneratorsData() => idleGeneratorsData ??= JsonConverter.FromResFile<IdleGeneratorsData>("Data/generators");

    private static T Start<T>(T engine, Action<T> init)
        where T : class
    {
        // The switches hand over null for a Type without an engine, and calling Init on that would
        // throw.
        if (engine != null)
        {
            init(engine);
        }

        return engine;
    }
}
