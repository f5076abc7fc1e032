using System.Diagnostics;
using Newtonsoft.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Host;

/// <summary>The player's computer: folders, preferences, log file, browser and clipboard.</summary>
public sealed class DesktopHost : GameHost, IDisposable
{
    private readonly string preferencesFile;
    private readonly Dictionary<string, string> preferences;
    private readonly StreamWriter log;
    private readonly Action quit;

    public DesktopHost(string dataPath, Action quit)
    {
        this.quit = quit;
        PersistentDataPath = dataPath ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), AppConsts.GetGameName());
        Directory.CreateDirectory(PersistentDataPath);
        preferencesFile = Path.Combine(PersistentDataPath, "preferences.json");
        preferences = ReadPreferences();
        log = OpenLog();
    }

    public override string PersistentDataPath { get; }

    public override string GetPreference(string key, string defaultValue) => preferences.GetValueOrDefault(key, defaultValue);

    public override void SetPreference(string key, string value)
    {
        preferences[key] = value;
        var temporary = preferencesFile + ".tmp";
        File.WriteAllText(temporary, JsonConvert.SerializeObject(preferences, Formatting.Indented));
        File.Move(temporary, preferencesFile, true);
    }

    public override void OpenLink(string address)
    {
        // Anything but a web page or a letter could start a program.
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttps && uri.Scheme != Uri.UriSchemeMailto))
        {
            WriteLog(LogKind.Warning, $"Refused to open '{address}'");
            return;
        }

        OpenWithSystem(uri.AbsoluteUri);
    }

    /// <summary>Shows the folder with the saved games and the log in the system's file window.</summary>
    public void OpenDataFolder() => OpenWithSystem(PersistentDataPath);

    public override void CopyToClipboard(string text) => Clipboard.SetText(text);

    public override void Quit() => quit();

    public void Dispose() => log.Dispose();

    protected override void Print(LogKind kind, string message, string stackTrace)
    {
        var line = $"{DateTime.Now:HH:mm:ss.fff} {kind}: {message}";
        log.WriteLine(string.IsNullOrEmpty(stackTrace) ? line : $"{line}{Environment.NewLine}{stackTrace}");
        if (kind != LogKind.Information)
        {
            Console.Error.WriteLine(line);
        }
    }

    private void OpenWithSystem(string target)
    {
        try
        {
            Process.Start(new ProcessStartInfo(target) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception exception)
        {
            WriteLog(LogKind.Warning, $"Nothing opens '{target}': {exception.Message}");
        }
    }

    // The log of the run before is kept: it tells why that one ended.
    private StreamWriter OpenLog()
    {
        var file = Path.Combine(PersistentDataPath, "log.txt");
        if (File.Exists(file))
        {
            File.Move(file, Path.Combine(PersistentDataPath, "log-previous.txt"), true);
        }

        return new StreamWriter(file) { AutoFlush = true };
    }

    private Dictionary<string, string> ReadPreferences()
    {
        try
        {
            return File.Exists(preferencesFile)
                ? JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(preferencesFile)) ?? []
                : [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
