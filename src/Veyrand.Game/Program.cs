using Veyrand.Game.Host;

namespace Veyrand.Game;

/// <summary>The program's entry point.</summary>
public static class Program
{
    public static void Main(string[] args)
    {
        var options = args.Contains("--gallery") ? new WindowOptions { FirstScene = SceneNames.Gallery } : new WindowOptions();
        using var window = new VeyrandWindow(options with { Server = GameConnection.ReadAddress(args), IsDebugBuild = args.Contains("--debug") });
        window.Run();
    }
}
