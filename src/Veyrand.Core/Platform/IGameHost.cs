namespace Veyrand.Core.Platform;

/// <summary>The program around the game: frames, exit, the device and its small preferences.</summary>
public interface IGameHost
{
    /// <summary>Raised once a frame with the seconds since the last one.</summary>
    event Action<float> FramePassed;

    /// <summary>Every line written to the log, with its kind. A line written by a listener is not reported to listeners again.</summary>
    event Action<LogKind, string, string> LogWritten;

    /// <summary>30 or 60.</summary>
    int TargetFrameRate { get; set; }

    bool IsDebugBuild { get; }

    string AppVersion { get; }

    /// <summary>Two-letter language code of the device, such as "en".</summary>
    string DeviceLanguage { get; }

    /// <summary>The folder that keeps the player's data between runs.</summary>
    string PersistentDataPath { get; }

    string GetPreference(string key, string defaultValue);

    /// <summary>Holds for this run at least: a disk that refuses it is no reason to fail.</summary>
    void SetPreference(string key, string value);

    void WriteLog(LogKind kind, string message, string stackTrace = "");

    /// <summary>False when the address is refused, or nothing on the computer opens it.</summary>
    Task<bool> OpenLink(string address);

    void CopyToClipboard(string text);

    /// <summary>What the window shows, as a JPEG file no larger than this; null where there is no window.</summary>
    byte[] TakeScreenshot(int longestSide);

    void Quit();
}
