using System.Diagnostics;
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
            start.Environment.Remove("DISPLAY");
            using var program = Process.Start(start);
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
}
