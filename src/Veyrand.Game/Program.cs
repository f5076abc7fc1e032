using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game;

/// <summary>The program's entry point.</summary>
public static class Program
{
    public static void Main(string[] args)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, fault) => TellWhy((Exception)fault.ExceptionObject);
        var options = args.Contains("--gallery") ? new WindowOptions { FirstScene = SceneNames.Gallery } : new WindowOptions();
        using var window = new VeyrandWindow(options with { Server = GameConnection.ReadAddress(args), IsDebugBuild = args.Contains("--debug") });
        window.Run();
    }

    /// <summary>Whatever thread it happens on, the log and the player hear why the game has ended.</summary>
    private static void TellWhy(Exception fault)
    {
        GamePlatform.Host?.WriteLog(LogKind.Exception, "The game has ended by a fault", fault.ToString());
        var advice = TranslationService.Instance.GetString("program_fault");
        if (advice.Length == 0)
        {
            advice = "The files of the game are missing. Please install it anew.";
        }

        WindowLibrary.ShowError(AppConsts.GetGameName(), $"{advice}\n\n{fault.Message}", VeyrandWindow.Current?.Window?.Handle ?? 0);
    }
}
