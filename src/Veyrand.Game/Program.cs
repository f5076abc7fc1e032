using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game;

/// <summary>The program's entry point.</summary>
public static class Program
{
    public static void Main(string[] args)
    {
        // Whatever thread it happens on, the log tells why the game has ended.
        AppDomain.CurrentDomain.UnhandledException += (_, fault) =>
            GamePlatform.Host?.WriteLog(LogKind.Exception, "The game has ended by a fault", fault.ExceptionObject.ToString());
        var options = args.Contains("--gallery") ? new WindowOptions { FirstScene = SceneNames.Gallery } : new WindowOptions();
        using var window = new VeyrandWindow(options with { Server = GameConnection.ReadAddress(args), IsDebugBuild = args.Contains("--debug") });
        window.Run();
    }
}
