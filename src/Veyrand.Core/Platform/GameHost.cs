using System.Globalization;
using System.Reflection;

namespace Veyrand.Core.Platform;

/// <summary>What every host of the game shares: the log stream and the frame event.</summary>
public abstract class GameHost : IGameHost
{
    private readonly Lock logLock = new();

    [ThreadStatic]
    private static bool isReporting;

    public event Action<float> FramePassed;

    public event Action<LogKind, string, string> LogWritten;

    public virtual int TargetFrameRate { get; set; } = 60;

    public virtual bool IsDebugBuild { get; init; }

    public virtual string AppVersion { get; } =
        typeof(GameHost).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "1.0.0";

    public virtual string DeviceLanguage => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;

    public abstract string PersistentDataPath { get; }

    public abstract string GetPreference(string key, string defaultValue);

    public abstract void SetPreference(string key, string value);

    public abstract Task<bool> OpenLink(string address);

    public abstract void CopyToClipboard(string text);

    public virtual byte[] TakeScreenshot(int longestSide) => null;

    public abstract void Quit();

    public void WriteLog(LogKind kind, string message, string stackTrace = "")
    {
        lock (logLock)
        {
            Print(kind, message, stackTrace);
        }

        // A listener that writes to the log itself would otherwise be called by its own line without end.
        if (isReporting)
        {
            return;
        }

        isReporting = true;
        try
        {
            LogWritten?.Invoke(kind, message, stackTrace);
        }
        finally
        {
            isReporting = false;
        }
    }

    /// <summary>Tells everybody who runs once a frame that the frame has come.</summary>
    public void PassFrame(float seconds)
    {
        foreach (var listener in FramePassed?.GetInvocationList() ?? [])
        {
            try
            {
                ((Action<float>)listener)(seconds);
            }
            catch (Exception exception)
            {
                WriteLog(LogKind.Exception, exception.Message, exception.ToString());
            }
        }
    }

    /// <summary>Keeps or shows one line of the log; never called by two threads at once.</summary>
    protected abstract void Print(LogKind kind, string message, string stackTrace);
}
