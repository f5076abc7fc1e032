using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Tests.Support;

/// <summary>
/// A whole game without a window: fresh engines, a store of its own, a small world and a player who answers events.
/// Disposing it leaves nothing behind for the next test.
/// </summary>
public sealed class TestGame : IDisposable
{
    // Read once: the content does not change while tests run, and reading it takes longer than most tests.
    private static AssetStore content;

    private readonly string scenarioId;
    private bool hasChangedCatalogues;

    /// <param name="scenarioId">A scenario of the written content and with it the real map; null for the small world.</param>
    private TestGame(int seed, string scenarioId = null)
    {
        this.scenarioId = scenarioId;
        FreshProcess.Begin();

        // Ids that are drawn before the world is made must not come again in it, whatever the test before this one has drawn.
        RandomExtension.Seed(~seed);
        Platform = HeadlessPlatform.Install();
        GamePlatform.Assets = content ??= Platform.Assets;
        GamePlatform.Map = scenarioId == null ? new SmallMap() : WorldMap.Load(content);
        TranslationService.SetInstance(null);
        DataContainer.Instance.Init();
        DataContainer.Instance.DataSaver = SavedGame.OpenStore();
        Seed = seed;
        Platform.Ui.Random = new Random(seed);
        Platform.Ui.Answer = AnswerAtRandom;
    }

    public HeadlessPlatform Platform { get; }

    public IWorldMap Map => GamePlatform.Map;

    public int Seed { get; set; }

    public VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    public VeyrandWorld World => Driver.World;

    public VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    public VeyrandKingdom Kingdom => World.GetKingdomById(Player.CurrentKingdomId);

    /// <summary>The exceptions that the game has caught and logged so far, each once; empty when all went well.</summary>
    public string Failures => string.Join("\n", Platform.Host.Log
        .Where(line => !string.IsNullOrEmpty(line.StackTrace))
        .Select(line => line.Message + "\n" + line.StackTrace)
        .Distinct());

    /// <summary>The platform and empty engines, for tests of single classes that need no world.</summary>
    public static TestGame WithoutWorld(int seed = 1)
    {
        var game = new TestGame(seed);
        RandomExtension.Seed(seed);
        return game;
    }

    /// <summary>A new game in the small world. The player is the king of Middlemark.</summary>
    public static TestGame Start(int seed = 1, Action<ScenarioMetadata> changeScenario = null, Action<VeyrandGameEngine> changeCatalogues = null)
    {
        var game = new TestGame(seed);
        game.StartNewGame(changeScenario, changeCatalogues);
        return game;
    }

    /// <summary>A new game on the real map, in English or in another language such as "fr".</summary>
    public static TestGame StartRealWorld(string scenarioId = "the-boy-king", int seed = 1, string language = null)
    {
        var game = new TestGame(seed, scenarioId);
        if (language != null)
        {
            game.Platform.Host.Language = language;
            TranslationService.SetInstance(null);
            TranslationService.Instance.allowsTranslations = true;
        }

        game.StartNewGame();
        return game;
    }

    /// <summary>What the map scene does for a new slot. May be called again after <see cref="Leave"/>.</summary>
    public void StartNewGame(Action<ScenarioMetadata> changeScenario = null, Action<VeyrandGameEngine> changeCatalogues = null)
    {
        Map.Reset();
        DataContainer.Instance.AddNewSave(scenarioId ?? SmallWorld.ScenarioId, SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        InitDriver(changeCatalogues);
        var scenario = Driver.ScenarioMetadatas.GetMetadataById(scenarioId ?? SmallWorld.ScenarioId);
        changeScenario?.Invoke(scenario);
        RandomExtension.Seed(Seed);
        var template = scenario.UseHistoricalTemplate ? Driver.WorldMetadatas.GetHistoricalTemplateByYear(scenario.StartingYear) : null;
        var world = VeyrandKingdomGenerator.GenerateWorld(
            Map,
            Driver.WorldMetadatas,
            Driver.ProceduralTextMetadata,
            scenario,
            DataContainer.Instance.GetCurrentGameSave(),
            template ?? Driver.WorldMetadatas.GetDefaultHistoricalTemplate());
        Driver.InitWorld(world);
    }

    /// <summary>What the map scene does for a slot that holds a game.</summary>
    public void Load(Action<VeyrandGameEngine> changeCatalogues = null)
    {
        InitDriver(changeCatalogues);
        Driver.LoadGame();
    }

    /// <summary>Back to the main menu, as the pause menu does it. The store keeps the saved games.</summary>
    public void Leave()
    {
        DataContainer.Instance.DataSaver.WaitForWrites();
        Driver.RestartGame();
        DataContainer.Instance.RestartGame();
        VeyrandGameEngine.Destroy();
    }

    public void SaveAndLoad()
    {
        Driver.SaveGame();
        Leave();
        Load();
    }

    public void RunDays(int days)
    {
        for (var i = 0; i < days; i++)
        {
            RunDay();
        }
    }

    /// <summary>One day as the clock runs it: the day step, then at most one event, answered at once.</summary>
    public void RunDay()
    {
        if (Driver.IsGamePaused)
        {
            Driver.ResumeGameIfNeeded();
        }

        Platform.RunFrame(Driver.GetGameSpeedDayLoopDuration());
        Platform.MainThread.Pump();
    }

    /// <summary>The whole state of the game as text, to compare two games by.</summary>
    public string Describe()
    {
        var state = new RemoteGameSave(true) { ListLastExceptions = null, ListCrossSavesChallenges = null };
        return Newtonsoft.Json.Linq.JToken.Parse(JsonConverter.ToJson(state)).ToString();
    }

    public void Dispose()
    {
        DataContainer.Instance.DataSaver.WaitForWrites();
        VeyrandGameEngine.Destroy();
        Platform.Dispose();
        if (hasChangedCatalogues)
        {
            // The next test reads them again as they are written.
            content = null;
        }
        FreshProcess.Begin();
    }

    private static Task<bool> AnswerAtRandom(VeyrandTriggerEvent triggerEvent, Random random)
    {
        var choices = triggerEvent.GetListAvailableChoices(VeyrandCharacterEngine.Instance.GetPlayerNpc(false), triggerEvent.GetTargetNpc());
        if (choices.Count > 0)
        {
            VeyrandEventDirectorEngine.Instance.ApplyChoice(triggerEvent, choices[random.Next(choices.Count)]);
        }

        return Task.FromResult(true);
    }

    private void InitDriver(Action<VeyrandGameEngine> changeCatalogues)
    {
        Driver.Init();
        if (Map is SmallMap smallMap)
        {
            Driver.WorldMetadatas = SmallWorld.CreateWorldMetadatas(smallMap);
            Driver.OstelricWorldMetadatas = Driver.WorldMetadatas;
            Driver.ScenarioMetadatas = new VeyrandScenarioMetadatas { ListMetadatas = [SmallWorld.CreateScenario()] };
        }

        if (changeCatalogues != null)
        {
            changeCatalogues(Driver);
            hasChangedCatalogues = true;
        }
    }
}
