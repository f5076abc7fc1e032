using System.Diagnostics;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.Screens.Play;

namespace Veyrand.Benchmarks;

/// <summary>What the real window, 1280 x 800, holds of the machine's memory at the menu and after each load, and how long collections stop it.</summary>
internal sealed class MemoryBenchmark(VeyrandWindow window)
{
    private const int Megabyte = 1 << 20;
    private const int MenuLimit = 350;
    private const int GameLimit = 650;
    private const int QuietMilliseconds = 4000;

    private int collections;
    private TimeSpan longestPause;

    public static void Run(int loads)
    {
        var dataPath = Directory.CreateTempSubdirectory("veyrand-memory-").FullName;
        using (var window = new VeyrandWindow(new WindowOptions { DataPath = dataPath }))
        {
            Console.SetError(TextWriter.Null);
            new MemoryBenchmark(window).Play(loads);
        }

        Directory.Delete(dataPath, true);
    }

    private void Play(int loads)
    {
        RunFrames(() => !WarmUp.Work.IsCompleted);
        Report("menu", MenuLimit);
        RandomExtension.Seed(20);
        DataContainer.Instance.AddNewSave("the-boy-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        window.Stage.Load(SceneNames.Game);
        RunFrames(IsLoading);
        Report("a new game", GameLimit);
        for (var load = 1; load <= loads; load++)
        {
            VeyrandGameEngine.Instance.SaveGame();
            MapController.Leave(SceneNames.Game);
            RunFrames(IsLoading);
            Report($"load {load}", GameLimit);
        }

        MapController.Leave();
        Report("menu again", GameLimit);
    }

    private bool IsLoading() => window.Stage.SceneName != "GameScene" || window.Stage.Root.FindChildById("LoadingScreen") != null;

    private void RunFrames(Func<bool> goesOn)
    {
        do
        {
            window.RunOneFrame();
            if (collections != (collections = GC.CollectionCount(0)))
            {
                foreach (var pause in GC.GetGCMemoryInfo(GCKind.Any).PauseDurations)
                {
                    longestPause = pause > longestPause ? pause : longestPause;
                }
            }
        }
        while (goesOn());
    }

    private void Report(string what, int limit)
    {
        // Pictures and the map are still read in the background: until that has ended, memory moves.
        var (quiet, before) = (Stopwatch.StartNew(), 0L);
        RunFrames(() =>
        {
            if (Math.Abs(Environment.WorkingSet - before) > 4 * Megabyte)
            {
                before = Environment.WorkingSet;
                quiet.Restart();
            }

            if (window.Pointer.Layer is MapView { IsComplete: false })
            {
                quiet.Restart();
            }

            return quiet.ElapsedMilliseconds < QuietMilliseconds;
        });
        var held = Environment.WorkingSet / Megabyte;
        Console.WriteLine(
            $"{what,-14}{held,5} MB, managed {GC.GetGCMemoryInfo(GCKind.Any).TotalCommittedBytes / Megabyte} MB; longest collection " +
            $"{longestPause.TotalMilliseconds:0.0} ms; limit {limit} MB{(held > limit ? "   EXCEEDED" : "")}");
        longestPause = default;
    }
}
