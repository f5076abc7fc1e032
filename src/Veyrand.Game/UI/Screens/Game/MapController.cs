/*
 * Brings a game up and takes it down again. OnCreated prepares the data, the map with its view,
 * and the engine; Update then counts down a short delay and runs Start, which loads the save or
 * builds a new world, colours the map and moves it to the player's kingdom. Once Start succeeds,
 * isInit is set and Update listens for the key that opens the pause menu. When Start fails, the
 * player sees a message and the game ends through Leave, the same static exit that PauseMenu uses.
 */
using Microsoft.Xna.Framework.Input;

namespace Veyrand.Game;

/// <summary>The root of a running game: it loads or builds the world, shows it on the map and opens the first screens.</summary>
public sealed partial class MapController : OrvantaComponent
{
    private const float DelayBeforeInit = 0.1f;

    /// <summary>
    /// InitMapController has no await and holds the frame until it is done. The delay, about six
    /// frames at 60 a second, lets the loading screen be drawn first.
    /// </summary>
    private float timeBeforeInit = DelayBeforeInit;
    /// <summary>
    /// Set just before Start runs and left on when it fails, so that Update does not begin a second
    /// load while the error message is open.
    /// </summary>
    private bool isInitializing;
    private bool isInit;

    /// <summary>Covers everything until the world stands.</summary>
    public CanvasGroup LoadingScreen;

    /// <summary>The upper and lower edge of the window, for the bars.</summary>
    public CanvasGroup TopBar;
    public CanvasGroup BottomBar;

    public ScreenManager ScreenManager;
    public PauseMenu PauseMenu;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    protected override void OnCreated()
    {
        GamePlatform.Host.TargetFrameRate = 60;
        PauseMenu.ScreenManager = ScreenManager;
        DataContainer.Instance.Init();
        // The map outlives a single game and is loaded just once; Reset follows in both cases, so
        // that a map kept from an earlier game starts over as well.
        GamePlatform.Map ??= WorldMap.Load(GamePlatform.Assets);
        GamePlatform.Map.Reset();
        VeyrandWindow.Current.Pointer.Layer = new MapView(
            VeyrandWindow.Current.GraphicsDevice, (WorldMap)GamePlatform.Map, GamePlatform.Assets.ContentPath);
        Driver.Init();
        TranslationService.Instance.SetTranslationsAllowedStatus(DataContainer.Instance.GetGameSettingsSync().HasTranslationsEnabled);
    }

    protected override void OnDestroyed()
    {
        VeyrandWindow.Current.Pointer.Layer.Dispose();
        VeyrandWindow.Current.Pointer.Layer = null;
    }

    protected override void Update(float seconds)
    {
        if (isInit)
        {
            OpenMenuByKey();
            return;
        }

        if (isInitializing)
        {
            return;
        }

        timeBeforeInit -= seconds;
        if (timeBeforeInit <= 0f)
        {
            isInitializing = true;
            Run(Start);
        }
    }

    // Escape closes what is open; when nothing is, it opens the menu.
    private void OpenMenuByKey()
    {
        // One widget in the container still counts as nothing open; from two on, Escape belongs to
        // the screens.
        if (!PauseMenu.IsOpen && ScreenManager.ScreensContainer.Widgets.Count <= 1 && VeyrandWindow.Current.Keys.WasPressed(Keys.Escape))
        {
            PauseMenu.Show();
        }
    }

    /// <summary>
    /// On failure isInit stays false, so the pause menu, with its save button, cannot be opened
    /// over a damaged world.
    /// </summary>
    private async Task Start()
    {
        try
        {
            InitMapController();
        }
        catch (Exception exception)
        {
            // Neither a half-made world nor the next autosave may take the place of the player's game.
            Logger.LogException(exception, true);
            await LeaveDamagedGame();
            return;
        }

        isInit = true;
        LoadingScreen.FadeTo(0f, 0.4f).OnDone(LoadingScreen.Destroy);
    }

    private void InitMapController()
    {
        if (Driver.HasSaveData())
        {
            Driver.LoadGame();
            // The pattern also fails for a world or a list that is null. A load that ends without
            // an exception but brings no kingdoms or no player is thrown into the same catch in
            // Start.
            if (Driver.World is not { ListKingdoms.Count: > 0 } || VeyrandCharacterEngine.Instance.GetPlayerNpc(false) == null)
            {
                throw new InvalidDataException("The saved game has no world or no player");
            }
        }
        else
        {
            BuildWorld();
        }

        ColorMap();
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        // A kingdom without provinces gives null here, and the map then moves to the kingdom
        // itself.
        var province = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId).FirstOrDefault();
        if (province != null)
        {
            Driver.MoveMapToProvince(province);
        }
        else
        {
            Driver.MoveMapToKingdom(player.CurrentKingdomId);
        }
    }

    private void BuildWorld()
    {
        var card = DataContainer.Instance.GetCurrentGameSave();
        var scenario = Driver.ScenarioMetadatas.GetMetadataById(card.ScenarioId);
        var template = FindTemplate(scenario, card);
        // A missing template compares as false. Either side is enough: scenario era 0 with
        // template era 1 picks OstelricWorldMetadatas.
        var isLaterEra = scenario.StartingEra > 0 || template?.StartingEra > 0;
        Driver.InitWorld(VeyrandKingdomGenerator.GenerateWorld(
            GamePlatform.Map,
            isLaterEra ? Driver.OstelricWorldMetadatas : Driver.WorldMetadatas,
            Driver.ProceduralTextMetadata,
            scenario,
            card,
            template));
        var settings = Driver.GetSaveSettings();
        settings.Difficulty = card.DifficultyAtCreation;
        settings.IsIronManMode = card.IsIronMandeMode;
        settings.IsPeacefulMode = card.IsPeacefulMode || scenario.IsPeacefulMode;
        // The two |= lines can switch an option on but not off: a global setting that is off
        // leaves standing what the new world already has.
        settings.IsBattlesV2 |= DataContainer.Instance.GetGameSettingsSync().IsTacticalBattleAlwaysEnabled;
        settings.IsWarAttritionEnabled |= DataContainer.Instance.GetGameSettingsSync().IsWarAttritionAlwaysEnabled;
        // Saved after the settings are filled in, so that the first save already holds them.
        Driver.SaveGame();
    }

    private ScenarioHistoricTemplate FindTemplate(ScenarioMetadata scenario, GameSaveMetadata card)
    {
        var catalogue = Driver.WorldMetadatas;
        if (!scenario.UseHistoricalTemplate)
        {
            return catalogue.GetDefaultHistoricalTemplate();
        }

        // The player's pick comes first, then the template of the starting year, then the default.
        // An id that matches no template gives null from Find and falls through to the year.
        var chosen = scenario.CanPickHistoricalTemplate && card.HistoricalTemplateId != null
            ? catalogue.ListHistoricTemplates.Find(template => template.Id == card.HistoricalTemplateId)
            : null;
        return chosen ?? catalogue.GetHistoricalTemplateByYear(scenario.StartingYear) ?? catalogue.GetDefaultHistoricalTemplate();
    }

    private static void ColorMap()
    {
        var map = GamePlatform.Map;
        foreach (var kingdom in Driver.World.ListKingdoms)
        {
            var color = ColorUtils.ParseColor(kingdom.Color);
            foreach (var province in Driver.World.GetProvincesInKingdom(kingdom.Id))
            {
                // Provinces without a place on the map are skipped; Redraw waits until the loops
                // are done, so the map is drawn anew once and not per province.
                if (map.GetProvinceById(province.MapProvinceId) is { } place)
                {
                    map.SetProvinceColor(place.Index, color);
                }
            }
        }

        map.Redraw();
    }

    private async Task LeaveDamagedGame()
    {
        // The loading screen lies over everything and would hide the message, so it goes first.
        LoadingScreen.Destroy();
        await GamePlatform.Ui.ShowMessage(GetString("game_save_damaged_title"), GetString("game_loading_slot_damaged"));
        Leave();
    }

    /// <summary>Ends the game without saving and goes to another scene, the menu or the game anew.</summary>
    public static void Leave(string nextScene = SceneNames.MainMenu)
    {
        // The order counts: pending writes end before the state behind them is reset, and the
        // engine is reset through Driver before Destroy takes its instance away.
        DataContainer.Instance.DataSaver.WaitForWrites();
        Driver.RestartGame();
        DataContainer.Instance.RestartGame();
        VeyrandGameEngine.Destroy();
        ScreenManager.DisplayScene(nextScene);
    }
}
