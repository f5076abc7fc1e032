/*
 * Runs the game against a temporary data folder that is blocked, already in use, or holds broken
 * files, and checks what the player is told and what is left on disk. Some tests play through
 * GameDriver, the others ask a DesktopHost directly. The folder belongs to one test instance,
 * while the clocks in TimeUtils are static, so Dispose puts both back in order.
 */
using Microsoft.Extensions.Time.Testing;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Host;

/// <summary>The program and the folder with the player's data: full, closed, taken or damaged.</summary>
public sealed class DataFolderTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("veyrand-data-");

    public void Dispose()
    {
        // The clocks are shared by the whole process, so one left changed would reach later tests.
        TimeUtils.Clock = () => DateTimeOffset.UtcNow;
        TimeUtils.Stopwatch = TimeProvider.System;
        // DirectoryInfo remembers whether the folder existed, so its state is read anew before the
        // question.
        folder.Refresh();
        if (folder.Exists)
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void Where_nothing_can_be_written_the_player_is_told_and_plays()
    {
        // A file stands where the data folder should be, so no folder can be made there.
        var obstacle = Path.Combine(folder.FullName, "data");
        File.WriteAllText(obstacle, "");
        GameDriver.Play(
            game =>
            {
                game.WaitUntil(() => game.TryFind(Text("data_folder_closed")) != null);
                game.Look("folder-closed");
                game.Press(Keys.Escape);
                game.Confirm();
                game.WaitForWorld();
                game.CloseDialogs();
                VeyrandGameEngine.Instance.TogglePause();
                game.WaitDays(3);

                game.Choose("pause_menu_save");
                game.WaitUntil(() => game.TryFind(Text("game_save_error")) != null);
                game.Press(Keys.F11);
                game.CloseWindow();
                game.WaitUntil(() => game.TryFind(Text("pause_menu_quit_save")) != null);
            },
            dataPath: obstacle);
        // The file is still empty, so neither the save nor the log went into it.
        Assert.Equal(0, new FileInfo(obstacle).Length);
    }

    [Fact]
    public void A_second_game_on_the_same_data_says_so_and_leaves_them_alone()
    {
        // This host stays open until the test ends, so the game below finds the folder in use.
        using var first = new DesktopHost(folder.FullName, null);
        first.SetPreference("WINDOW_SIZE", "1100x700");
        first.WriteLog(LogKind.Information, "The first game's own line");
        var before = ReadFiles();
        GameDriver.Play(
            game =>
            {
                game.WaitUntil(() => game.TryFind(Text("second_game_text")) != null);
                game.Look("second-game");
                game.Confirm();
                Assert.False(game.IsOpen);
                Assert.Equal(before, ReadFiles());
            },
            dataPath: folder.FullName);
    }

    [Fact]
    public void A_clock_that_is_set_does_not_change_how_long_ago_the_game_was_saved() => GameDriver.PlayWorld(game =>
    {
        var time = new FakeTimeProvider();
        TimeUtils.Stopwatch = time;
        // The wall clock and the stopwatch are set against each other. With the clock an hour back
        // and 31 seconds passed, the game must ask before it closes; with the clock an hour ahead
        // and only 10 seconds passed, it must close at once. Only the stopwatch can give both
        // answers.
        foreach (var (hours, seconds, isAsked) in new[] { (-1, 31, true), (1, 10, false) })
        {
            VeyrandGameEngine.Instance.SaveGame();
            TimeUtils.Clock = () => DateTimeOffset.UtcNow.AddHours(hours);
            time.Advance(TimeSpan.FromSeconds(seconds));
            game.CloseWindow();

            // The game first waits for the save that is still being written.
            game.WaitUntil(() => !game.IsOpen || game.TryFind(Text("pause_menu_quit_save")) != null);
            Assert.Equal(isAsked, game.IsOpen);
            if (isAsked)
            {
                // Puts the question away, so that the second round starts in a running game.
                game.Press(Keys.Escape);
                game.WaitSeconds(1f);
            }
        }
    });

    /// <summary>
    /// In the first two cases the file is valid JSON and only WINDOW_SIZE is unusable, so SEEN
    /// keeps its value, and the text that looks like a date comes back unchanged. In the last three
    /// the file is cut off, not an object, or empty, so both settings fall back to the default.
    /// </summary>
    [Theory]
    [InlineData("""{ "WINDOW_SIZE": null, "SEEN": "2026-01-02T03:04:05Z" }""", "2026-01-02T03:04:05Z")]
    [InlineData("""{ "WINDOW_SIZE": { "x": [1] }, "SEEN": "yes" }""", "yes")]
    [InlineData("""{ "WINDOW_SIZE": "1100""", "default")]
    [InlineData("[1]", "default")]
    [InlineData("", "default")]
    public void A_damaged_preference_has_its_default_and_the_others_their_values(string file, string seen)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "preferences.json"), file);
        using var host = new DesktopHost(folder.FullName, null);
        Assert.Equal(("default", seen), (host.GetPreference("WINDOW_SIZE", "default"), host.GetPreference("SEEN", "default")));
    }

    [Fact]
    public void Nobody_else_on_the_computer_reads_the_token_of_a_remembered_account()
    {
        // A temporary file left by a broken write lies there with ordinary permissions, which must
        // not pass to the finished preferences.
        File.WriteAllText(Path.Combine(folder.FullName, "preferences.json.tmp"), "The light went out");
        using var host = new DesktopHost(folder.FullName, null);
        host.SetPreference("TOKEN", "secret");
        // Unix file modes cannot be read on Windows, where the call throws.
        if (!OperatingSystem.IsWindows())
        {
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder.FullName, "preferences.json")));
        }
    }

    /// <summary>
    /// Reads with shared access, because the first host may still have files open for writing. The
    /// names are the keys, so two files of one name in different subfolders would throw.
    /// </summary>
    private Dictionary<string, string> ReadFiles() => folder.GetFiles("*", SearchOption.AllDirectories)
        .Where(file => file.Name != "game.lock")
        .ToDictionary(file => file.Name, file => new StreamReader(file.Open(FileMode.Open, FileAccess.Read, FileShare.ReadWrite)).ReadToEnd());
}
