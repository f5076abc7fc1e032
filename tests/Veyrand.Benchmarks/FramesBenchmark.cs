using System.Diagnostics;
using Microsoft.Xna.Framework;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Benchmarks;

/// <summary>The real window in real time, 1280 x 800: the map at rest, dragged, in flight, and at top speed with each layer and the busiest screens.</summary>
internal sealed class FramesBenchmark(VeyrandWindow window, FrameMeter meter, int seconds)
{
    private static readonly string[] BusyScreens = ["InProgress", "NpcFamily", "NpcMatchmaking", "TradeCaravan", "Chronicles", "Activities"];

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private ScreenManager Screens => window.Stage.Root.GetComponentInChildren<ScreenManager>();

    private MapCamera Camera => ((MapView)window.Pointer.Layer).Camera;

    public static void Run(int seconds, string[] screens)
    {
        var dataPath = Directory.CreateTempSubdirectory("veyrand-frames-").FullName;
        var meter = new FrameMeter();
        using (var window = new VeyrandWindow(new WindowOptions { DataPath = dataPath, Input = meter }))
        {
            meter.Watch(window);

            // The log of a development build would stand between the figures.
            Console.SetError(TextWriter.Null);
            window.Host.LogWritten += (_, message, stackTrace) => Console.Write(string.IsNullOrEmpty(stackTrace) ? "" : $"{message}\n{stackTrace}\n");
            new FramesBenchmark(window, meter, seconds).Play(screens);
        }

        Directory.Delete(dataPath, true);
    }

    private void Play(string[] screens)
    {
        Console.WriteLine("Milliseconds on the game thread; 'update' is our own code, 'whole' adds the drawing with toolkit and driver,");
        Console.WriteLine("'all threads' is the processor time of a frame with the rasterising, where software does that.");
        window.RunOneFrame();
        Measure("menu, warming up", () => !WarmUp.Work.IsCompleted);
        Measure("menu");
        StartGame();
        if (screens.Length == 0)
        {
            Measure("map, first seconds");
            Measure("map, paused");
            Measure("map, pointed at", eachFrame: () => meter.Pointer = new Point(960, 420) + (Circle() * 300f).ToPoint());
            Measure("map, dragged", eachFrame: () => Camera.Drag(Circle() * 8f));
            Measure("map, zoomed", eachFrame: () => Camera.Zoom(Camera.Middle, 1f + (Circle().X * 0.03f)));
            Measure("map, flying", eachFrame: FlyAbout());
            Measure("an event each second", eachFrame: ShowEvents());
            CloseDialogs();
        }

        // Nobody is there to answer events.
        ((WindowUi)GamePlatform.Ui).EventPresenter = _ => Task.FromResult(true);
        Driver.ChangeGameSpeed(VeyrandGameEngine.GameSpeed.Corvane);
        if (screens.Length == 0)
        {
            Measure("top speed", eachFrame: Driver.ResumeGameIfNeeded);
            Measure("top speed, all layers", eachFrame: ChangeLayers());
            Driver.GetSaveSettings().CurrentMapLayer = SaveSettings.MapLayer.Kingdom;
        }

        foreach (var screen in screens.Length == 0 ? BusyScreens : screens)
        {
            Screens.GoBackToMapScreen();
            var opening = Cost.Of(() => Screens.LoadScreen(screen));
            window.RunOneFrame();
            Console.WriteLine($"{screen} opens in {opening.Clock + meter.Whole.Clock:0} ms");
            Measure("top speed, " + screen, eachFrame: Driver.ResumeGameIfNeeded);
        }
    }

    private void StartGame()
    {
        RandomExtension.Seed(20);
        DataContainer.Instance.AddNewSave("the-boy-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        window.Stage.Load(SceneNames.Game);
        Measure("loading a new game", () => window.Stage.SceneName != "GameScene" || window.Stage.Root.FindChildById("LoadingScreen") != null);

        // No tip shall stand over the screens that are measured.
        DadovaService.Instance.GetListVisitedMessages().AddRange(DadovaService.Instance.HelpMessages.ListMessages.Select(message => message.ReferenceId));
        CloseDialogs();
    }

    private void CloseDialogs()
    {
        foreach (var dialog in window.Stage.Root.SelfAndDescendants().Select(widget => widget.GetComponent<GamePopup>()).OfType<GamePopup>().ToList())
        {
            dialog.Hide();
        }
    }

    private Vector2 Circle() => Vector2.Rotate(Vector2.UnitX, window.FrameCount * MathF.Tau / 120f);

    private Action ShowEvents() => () =>
    {
        if (window.FrameCount % 60 != 0)
        {
            return;
        }

        CloseDialogs();
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (VeyrandEventDirectorEngine.Instance.GetRandomEvent(player, Driver.World, Driver.GetSaveSettings()) is { } randomEvent)
        {
            GamePlatform.MainThread.Post(() => GamePlatform.Ui.ShowEvent(randomEvent));
        }
    };

    private Action FlyAbout()
    {
        var random = new Random(1);
        return () =>
        {
            if (window.FrameCount % 60 == 0)
            {
                GamePlatform.Map.FlyToProvince(random.Next(GamePlatform.Map.Provinces.Count), 1f, 0.05f);
            }
        };
    }

    private Action ChangeLayers()
    {
        var layers = Enum.GetValues<SaveSettings.MapLayer>();
        var start = window.Seconds;
        return () =>
        {
            Driver.ResumeGameIfNeeded();
            var layer = layers[(int)((window.Seconds - start) / seconds * layers.Length) % layers.Length];
            if (layer != Driver.GetSaveSettings().CurrentMapLayer)
            {
                Driver.GetSaveSettings().CurrentMapLayer = layer;
                window.Stage.Root.GetComponentInChildren<MapController>().RepaintMap();
            }
        };
    }

    private void Measure(string what, Func<bool> goesOn = null, Action eachFrame = null)
    {
        var clock = Stopwatch.StartNew();
        var processor = Environment.CpuUsage.TotalTime;
        var firstDay = VeyrandGameEngine.Instance.World?.CurrenDayIndex ?? 0;
        List<Cost> updates = [], wholes = [];
        do
        {
            eachFrame?.Invoke();
            window.RunOneFrame();
            updates.Add(meter.Update);
            wholes.Add(meter.Whole);
        }
        while (goesOn?.Invoke() ?? clock.Elapsed.TotalSeconds < seconds);

        Console.WriteLine(
            $"{what,-28}{wholes.Count / clock.Elapsed.TotalSeconds,3:0} frames a second for {clock.Elapsed.TotalSeconds:0.0} s, " +
            $"{(Driver.World?.CurrenDayIndex ?? 0) - firstDay} days; " +
            $"mean update {updates.Average(cost => cost.Clock):0.00}, whole {wholes.Average(cost => cost.Clock):0.00} " +
            $"(processor {updates.Average(cost => cost.Processor):0.00}, {wholes.Average(cost => cost.Processor):0.00}), " +
            $"all threads {(Environment.CpuUsage.TotalTime - processor).TotalMilliseconds / wholes.Count:0.0}, " +
            $"{wholes.Average(cost => cost.Allocated) / 1024:0} KB; {wholes.Count(cost => cost.Clock > 16)} frames over 16 ms");
        Cost.Rank(updates, 1).Report("  worst update");
        Cost.Rank(wholes, 1).Report("  worst whole");
    }
}
