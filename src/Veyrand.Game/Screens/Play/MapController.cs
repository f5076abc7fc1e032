using Myra.Graphics2D;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The root of a running game: it loads or builds the world, shows it on the map and opens the first screens.</summary>
public sealed partial class MapController : OrvantaComponent
{
    private const float DelayBeforeInit = 0.1f;
    private const int RailWidth = 116;
    private const int BarHeight = 96;
    private const float GlideSeconds = 0.08f;
    private const float FlightSeconds = 0.9f;
    private const float HomeZoom = 0.025f;

    private float timeBeforeInit = DelayBeforeInit;
    private bool isInitializing;
    private bool isInit;
    private bool isSavingEnergy;
    private MapView mapView;
    private string playerId;
    private string homeKingdomId;

    /// <summary>Covers everything until the world stands.</summary>
    public CanvasGroup LoadingScreen;

    public MainToolbarUi MainToolbarUi;
    public MainBottomBarUi MainBottomBarUi;
    public NotificationsToolbarUi NotificationsToolbarUi;
    public MapLayersPanel MapLayersPanel;
    public MapHint MapHint;
    public ScreenManager ScreenManager;
    public PauseMenu PauseMenu;

    /// <summary>Where questions stand that belong to no screen.</summary>
    public CanvasGroup Dialogs;

    /// <summary>What moves on the map for its beauty only; hidden to save the battery.</summary>
    public Fleet Scene3dContainer => mapView.Fleet;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    protected override void OnCreated()
    {
        GamePlatform.Host.TargetFrameRate = 60;
        LogForPerformance("MapController start");
        DataContainer.Instance.Init();
        GamePlatform.Map ??= WorldMap.Load(GamePlatform.Assets);
        GamePlatform.Map.Reset();
        if (!VeyrandGameEngine.HasCustomMap)
        {
            // The earth is read while the world is made; a generated one is not known yet.
            OpenMap();
        }

        Driver.Init();
        TextLanguage.Apply(DataContainer.Instance.GetGameSettingsSync().HasTranslationsEnabled);
        Run(BackendService.Instance.Login);
        ConnectBars();
        LogForPerformance("MapController created");
    }

    protected override void OnDestroyed()
    {
        VeyrandWindow.Current.Pointer.Layer = null;
        mapView?.Dispose();
    }

    protected override void Update(float seconds)
    {
        if (isInit)
        {
            ReadKeys(seconds);
            UpdatePainting(seconds);
            FollowPlayer();
            WatchForEnd();
            FollowPanels(seconds);
            mapView.SelectedProvince = (ScreenManager.CurrentScreen as ProvinceDetailsScreen)?.MapProvinceIndex ?? -1;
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

    private void ConnectBars()
    {
        ScreenManager.IsBesideMap = true;
        ScreenManager.ColumnInsets = new Thickness(RailWidth, BarHeight, 0, 0);
        PauseMenu.ScreenManager = ScreenManager;
        foreach (var bar in new GameBar[] { MainToolbarUi, MainBottomBarUi, NotificationsToolbarUi, MapLayersPanel, MapHint })
        {
            bar.ScreenManager = ScreenManager;
            bar.Dialogs = Dialogs;
        }

        MainToolbarUi.PauseMenu = PauseMenu;
        MainToolbarUi.MapLayersPanel = MapLayersPanel;
        MapLayersPanel.MapController = this;
        MainBottomBarUi.HomeRequested = FlyHome;
    }

    private void OpenMap()
    {
        mapView = new MapView(VeyrandWindow.Current.GraphicsDevice, (WorldMap)GamePlatform.Map, GamePlatform.Assets.ContentPath);
        VeyrandWindow.Current.Pointer.Layer = mapView;
        MapHint.MapView = mapView;
        mapView.Camera.GetPanelBottom = () => (ScreenManager.CurrentScreen as ProvinceDetailsScreen)?.GetBottom() ?? int.MaxValue;
        mapView.ProvinceClicked += OnProvinceClick;
        mapView.MarkerPressed += OnMapMarkerClick;
    }

    // The player may choose another character, and an heir may live in another land.
    private void FollowPlayer()
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (player == null || player.Id == playerId)
        {
            return;
        }

        var hasMoved = playerId != null && player.CurrentKingdomId != homeKingdomId;
        (playerId, homeKingdomId) = (player.Id, player.CurrentKingdomId);
        if (hasMoved)
        {
            FlyHome();
        }
    }

    // When a panel closes, the ground glides back under it.
    private void FollowPanels(float seconds)
    {
        mapView.Camera.SetArea(VeyrandWindow.Current.GraphicsDevice.Viewport.Bounds);
        var wanted = GetCoveredLeft();
        var rest = (mapView.Camera.CoveredLeft - wanted) * MathF.Exp(-seconds / GlideSeconds);
        mapView.Camera.Cover(rest < 1f ? wanted : wanted + (int)rest, CoveredTop);
    }

    private static int CoveredTop => (int)(BarHeight * UiResources.PixelsPerUnit);

    // What the rail and an open screen hide of the map, in pixels.
    private int GetCoveredLeft()
    {
        var width = RailWidth + (ScreenManager.CurrentScreen is null or ProvinceDetailsScreen { IsFolded: true } ? 0 : Page.ColumnWidth);
        return (int)(width * UiResources.PixelsPerUnit);
    }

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
            await LeaveDamagedGame(exception is NewerFileException);
            return;
        }

        isInit = true;
        LoadingScreen.FadeTo(0f, 0.4f).OnDone(() =>
        {
            LoadingScreen.Destroy();
            LogForPerformance("MapController - Loading screen destroyed");
        });
        SlotRestore.Confirm();
        Safely.Run(SettleTournament);
        await FinishMapInitialization();
    }

    private void SettleTournament()
    {
        if (VeyrandTournamentEngine.Instance.SettleLoadedCompetition() is { } champion)
        {
            Toast(GetString("tournaments_settled", RichText.Escape(champion.GetCompleteName())));
        }
    }

    private void InitMapController()
    {
        LogForPerformance("MapController post delay");

        // The game that was left still lies in memory: it goes before the next one comes.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (Driver.HasSaveData())
        {
            Driver.LoadGame();
            if (Driver.World is not { ListKingdoms.Count: > 0 } || VeyrandCharacterEngine.Instance.GetPlayerNpc(false) == null)
            {
                throw new InvalidDataException("The saved game has no world or no player");
            }

            Driver.CurrentGameSpeed = (VeyrandGameEngine.GameSpeed)DataContainer.Instance.GetGameSettingsSync().GameSpeed;

            SendEvent("EVENT_LOAD_GAME");
            SendEvent("EVENT_LOAD_TITLE_" + (int)(VeyrandCharacterEngine.Instance.GetPlayerNpc(false).GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None));
            BackendService.Instance.SendEvent("EVENT_LOAD_GAME", new Dictionary<string, object>
            {
                ["scenarioId"] = Driver.GetScenarioMetadata()?.Id,
                ["gameId"] = DataContainer.Instance.GetLastGameSaveId(),
                ["day"] = Driver.CurrentDayIndex,
            });
        }
        else
        {
            BuildWorld();
        }

        LogForPerformance("Save ready");
        ShowWindow();
        ColorMap(true);
        MainToolbarUi.Init();
        MapLayersPanel.Show();
        LogForPerformance("Map ready");
        ShowHome();
        mapView.Prepare();
        LogForPerformance("MapController - init complete");
    }

    private static void LogForPerformance(string eventName)
    {
        Logger.Log(FormattableString.Invariant($"{(DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds:0.000}: {eventName}"));
        GamePlatform.Telemetry.Record(new TelemetryEvent(TelemetryChannel.Breadcrumb, eventName, new() { ["category"] = "MapController", ["level"] = "info" }));
    }

    // A generated map is shown whole; scenarios that reach to Asia show more of the painted one.
    private void ShowWindow()
    {
        if (VeyrandGameEngine.HasCustomMap)
        {
            OpenMap();
        }
        else if (Driver.GetScenarioMetadata()?.ShouldEnableAsia == true)
        {
            mapView.SetWindow(MapPlane.Asia);
        }

        LogForPerformance("MapController - Map clipped");
        ApplySettings();
    }

    /// <summary>What the player chose for this computer; he may change it while he plays.</summary>
    private void ApplySettings()
    {
        var settings = DataContainer.Instance.GetGameSettingsSync();
        mapView.IsDragConstant = !settings.IsMapDragEnabled;
        if (settings.IsBatterySavingModeEnabled != isSavingEnergy)
        {
            isSavingEnergy = settings.IsBatterySavingModeEnabled;
            GamePlatform.Host.TargetFrameRate = isSavingEnergy ? 30 : 60;
            mapView.SetCoarseEarth(isSavingEnergy);
            Scene3dContainer.Visible = !isSavingEnergy;
        }
    }

    /// <summary>Where the player rules: his own seat, else the capital of his kingdom; null when that has no land.</summary>
    private static VeyrandProvince FindHome()
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var provinces = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId);
        var seat = player.GetHighestRulingJob();
        return (seat?.Type == VeyrandNpcJob.JobType.King ? null : provinces.Find(province => province.MapProvinceId == seat?.ProvinceId))
            ?? provinces.Find(province => province.HasCapital())
            ?? provinces.FirstOrDefault();
    }

    private static MapProvince GetMapProvinceFromVeyrandProvince(VeyrandProvince province) => GamePlatform.Map.GetProvinceById(province.MapProvinceId);

    private void FlyHome()
    {
        if (FindHome() is { } home && GetMapProvinceFromVeyrandProvince(home) is { } place)
        {
            GamePlatform.Map.FlyToProvince(place.Index, FlightSeconds, HomeZoom);
        }
    }

    private void ShowHome()
    {
        var home = FindHome();
        if (home == null)
        {
            Driver.MoveMapToKingdom(VeyrandCharacterEngine.Instance.GetPlayerNpc(false).CurrentKingdomId);
            return;
        }

        if (!Driver.IsScenarioFinished() && GetMapProvinceFromVeyrandProvince(home) is { } place)
        {
            ScreenManager.LoadScreen(ProvinceDetailsScreen.GetScreenLink(), false, new ProvinceDetailsArgs(place, place.UniqueId));
        }

        mapView.Camera.Cover(GetCoveredLeft(), CoveredTop);
        Driver.MoveMapToProvince(home);
    }

    private async Task LeaveDamagedGame(bool isNewer)
    {
        LoadingScreen.Destroy();
        var characters = VeyrandCharacterEngine.Instance;
        var hasLineEnded = Driver.World is { ListKingdoms.Count: > 0 } && characters.GetNpcs().Any() && characters.GetPlayerNpc(false) == null;
        var (title, text) = SlotRestore.Undo() ? ("game_save_damaged_title", "game_loading_restore_undone")
            : hasLineEnded ? ("end_scenario_title", "end_scenario_death")
            : isNewer ? ("game_save_newer_title", "game_save_newer")
            : ("game_save_damaged_title", "game_loading_slot_damaged");
        await GamePlatform.Ui.ShowMessage(GetString(title), GetString(text));
        Leave();
    }

    /// <summary>Ends the game without saving and goes to another scene, the menu or the game anew.</summary>
    public static void Leave(string nextScene = SceneNames.MainMenu)
    {
        DataContainer.Instance.DataSaver.WaitForWrites();
        Driver.RestartGame();
        DataContainer.Instance.RestartGame();
        VeyrandGameEngine.Destroy();
        ScreenManager.DisplayScene(nextScene);
    }
}
