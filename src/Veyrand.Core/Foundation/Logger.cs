using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>The game's log: warnings and errors always, the rest while developing; kept by tag for a support page.</summary>
public static class Logger
{
    private static readonly Dictionary<string, string> mapTagAndSpecialLog = [];

    private static bool canLog => GamePlatform.Host?.IsDebugBuild == true;

    public static void Log(object message, string tag = null)
    {
        if (canLog)
        {
            GamePlatform.Host.WriteLog(LogKind.Information, message?.ToString());
        }

        if (tag != null)
        {
            mapTagAndSpecialLog[tag] = mapTagAndSpecialLog.GetValueOrDefault(tag, tag) + Environment.NewLine + message;
        }
    }

    public static void LogWithTimer(object message)
    {
        if (canLog)
        {
            Log("{0}: {1}".Format(TimeUtils.GetCurrentTimestamp() / 1000, message));
        }
    }

    public static void LogWarning(object message) => GamePlatform.Host?.WriteLog(LogKind.Warning, message?.ToString());

    public static void LogError(object message) => GamePlatform.Host?.WriteLog(LogKind.Error, message?.ToString());

    /// <summary>Writes a caught error, in a player's build too: its log file is all that is left to find the cause.</summary>
    public static void LogException(Exception e, bool force = false, string tag = null)
    {
        // Where a request was made tells nothing about why the network failed it.
        var isNetwork = e is HttpRequestException;
        GamePlatform.Host?.WriteLog(isNetwork ? LogKind.Warning : LogKind.Error, Describe(e), isNetwork ? "" : e.StackTrace);

        if (tag != null)
        {
            Log(e.Message + Environment.NewLine + e.StackTrace, tag);
        }
    }

    /// <summary>What the error says, and what lies behind it: an untrusted certificate is named only there.</summary>
    public static string Describe(Exception e) =>
        e.InnerException == null || e.Message.Contains(e.InnerException.Message) ? e.Message : $"{e.Message} {Describe(e.InnerException)}";

    /// <summary>Everything that was logged under the tag, oldest first.</summary>
    public static string ExportSpecialLog(string tag) => mapTagAndSpecialLog.GetValueOrDefault(tag, "Not found");
}
