using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game;

/// <summary>The program's entry point.</summary>
public static class Program
{
    private const int LettersPerLine = 100;

    private static readonly Lock Telling = new();
    private static bool hasTold;

    public static void Main(string[] args)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, fault) => TellWhy((Exception)fault.ExceptionObject);
        var options = args.Contains("--gallery") ? new WindowOptions { FirstScene = SceneNames.Gallery } : new WindowOptions();
        var window = new VeyrandWindow(options with { Server = GameConnection.ReadAddress(args), IsDebugBuild = args.Contains("--debug") });
        using var sessionEnd = new SessionEnd(window);
        using (window)
        {
            window.Run();
        }
    }

    /// <summary>
    /// Whatever thread it happens on, the log and the player hear why the game has ended. One fault brings others, and the program
    /// would be gone with the first of their threads: they wait until the player has read it.
    /// </summary>
    private static void TellWhy(Exception fault)
    {
        GamePlatform.Host?.WriteLog(LogKind.Exception, "The game has ended by a fault", fault.ToString());
        lock (Telling)
        {
            if (hasTold)
            {
                return;
            }

            hasTold = true;
            var text = $"{FindAdvice()}\n\n{fault.Message}";
            Console.Error.WriteLine(text);
            WindowLibrary.ShowError(AppConsts.GetGameName(), Wrap(text), VeyrandWindow.Current?.Window?.Handle ?? 0);
        }
    }

    /// <summary>The system's own box makes its lines as long as they come.</summary>
    private static string Wrap(string text) =>
        Regex.Replace(text, $"(?=[^\n]{{{LettersPerLine + 1}}})([^\n]{{1,{LettersPerLine}}}) ", "$1\n");

    private static string FindAdvice()
    {
        try
        {
            if (TranslationService.Instance.GetString("program_fault") is { Length: > 0 } advice)
            {
                return advice;
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or TypeInitializationException)
        {
            // The texts are what can't be read.
        }

        return "The files of the game are missing. Please install it anew.";
    }
}
