/*
 * Starts the built program as a separate process on Linux and judges it by its exit and by the log
 * in its data folder. XDG_DATA_HOME points each run at a temporary folder, which is deleted
 * afterwards. One run has no display and must fail with a reason, the other lacks languages and an
 * error stream and must keep running.
 */
using System.Diagnostics;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Host;

public sealed class FatalErrorTests
{
    [Fact]
    public void The_log_tells_why_the_program_has_ended()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only here can a program be started that finds no screen");
        var folder = Directory.CreateTempSubdirectory("veyrand-fatal-");
        try
        {
            var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Veyrand.Game"), ["--server", "off"]) { RedirectStandardError = true };
            start.Environment["XDG_DATA_HOME"] = folder.FullName;
            start.Environment["SDL_VIDEODRIVER"] = "x11";
            // With the x11 driver asked for and no DISPLAY, SDL cannot open a window.
            start.Environment.Remove("DISPLAY");
            using var program = Process.Start(start);
            // The stream is emptied before the wait, since a full pipe would stop the program from
            // ending.
            program.StandardError.ReadToEnd();
            program.WaitForExit();

            Assert.NotEqual(0, program.ExitCode);
            var log = File.ReadAllText(Assert.Single(folder.GetFiles("log.txt", SearchOption.AllDirectories)).FullName);
            Assert.Contains("NoSuitableGraphicsDeviceException", log, StringComparison.Ordinal);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void A_system_without_languages_and_without_a_place_for_errors_gets_its_menu()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux() && GameDriver.HasScreen(), "Started by a Linux shell, on a screen");
        var folder = Directory.CreateTempSubdirectory("veyrand-bare-");
        var file = Path.Combine(AppContext.BaseDirectory, "Veyrand.Game");
        // The shell puts the file's path in $0 and closes the error stream with 2>&-. Through exec
        // the game takes the shell's place, so Kill and HasExited below concern the game itself.
        var start = new ProcessStartInfo("sh", ["-c", "exec \"$0\" --server http://elsewhere.example 2>&-", file]);
        start.Environment["XDG_DATA_HOME"] = folder.FullName;
        start.Environment["DOTNET_SYSTEM_GLOBALIZATION_INVARIANT"] = "1";
        using var program = Process.Start(start);
        try
        {
            // The window's size is kept once the menu stands in it.
            Assert.True(SpinWait.SpinUntil(() => program.HasExited || folder.GetFiles("preferences.json", SearchOption.AllDirectories).Length > 0, 60_000));
            // The wait above also ends when the program dies, and this line tells the two outcomes
            // apart.
            Assert.False(program.HasExited);
            var log = Assert.Single(folder.GetFiles("log.txt", SearchOption.AllDirectories));
            using var lines = new StreamReader(log.Open(FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            // The dot matches no line break, so the log must hold this single warning and nothing
            // more.
            Assert.Matches(@"^\S+ Warning: The server's address must be https.*\n$", lines.ReadToEnd());
        }
        finally
        {
            program.Kill();
            program.WaitForExit();
            folder.Delete(recursive: true);
        }
    }
}
