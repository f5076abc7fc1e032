using System.Diagnostics;
using Newtonsoft.Json;
using SkiaSharp;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>The player's computer: folders, preferences, log file, browser and clipboard.</summary>
public sealed class DesktopHost : GameHost, IDisposable
{
    /// <summary>How long the system's opener may take to find out that it knows no program for an address.</summary>
    private static readonly TimeSpan OpenerPatience = TimeSpan.FromSeconds(5);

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
        File.Create(temporary).Dispose();
        if (!OperatingSystem.IsWindows())
        {
            // The token of a remembered account is among them.
            File.SetUnixFileMode(temporary, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }

        File.WriteAllText(temporary, JsonConvert.SerializeObject(preferences, Formatting.Indented));
        File.Move(temporary, preferencesFile, true);
    }

    public override Task<bool> OpenLink(string address)
    {
        // Anything but a web page or a letter could start a program.
        var isAllowed = ContentServer.IsTrusted(address) || address?.StartsWith("mailto:", StringComparison.Ordinal) == true;
        if (!isAllowed || !Uri.TryCreate(GamePlatform.Web.Locate(address), UriKind.Absolute, out var uri))
        {
            WriteLog(LogKind.Warning, $"Refused to open '{address}'");
            return Task.FromResult(false);
        }

        return OpenWithSystem(uri.AbsoluteUri);
    }

    /// <summary>Shows the folder with the saved games and the log in the system's file window; false when there is no such window.</summary>
    public Task<bool> OpenDataFolder() => OpenWithSystem(PersistentDataPath);

    public override void CopyToClipboard(string text) => Clipboard.SetText(text);

    public override byte[] TakeScreenshot(int longestSide)
    {
        using var png = new MemoryStream();
        VeyrandWindow.Current.SavePicture(png);
        using var picture = SKBitmap.Decode(png.ToArray());
        var scale = Math.Min(1f, longestSide / (float)Math.Max(picture.Width, picture.Height));
        using var smaller = Vezavodadodiz.ResizeTexture(picture, (int)(picture.Width * scale), (int)(picture.Height * scale));
        using var data = smaller.Encode(SKEncodedImageFormat.Jpeg, 80);
        return data.ToArray();
    }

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

    private async Task<bool> OpenWithSystem(string target)
    {
        try
        {
            using var opener = Process.Start(new ProcessStartInfo(target) { UseShellExecute = true });
            if (opener == null || OperatingSystem.IsWindows())
            {
                return true;
            }

            // Elsewhere it starts even where no program is there for it, and says so by its exit code.
            using var patience = new CancellationTokenSource(OpenerPatience);
            await opener.WaitForExitAsync(patience.Token);
            if (opener.ExitCode == 0)
            {
                return true;
            }

            WriteLog(LogKind.Warning, $"Nothing opens '{target}': exit code {opener.ExitCode}");
        }
        catch (OperationCanceledException)
        {
            return true;
        }
        catch (Exception exception)
        {
            WriteLog(LogKind.Warning, $"Nothing opens '{target}': {exception.Message}");
        }

        return false;
    }

    // The log of the run before is kept: it tells why that one ended.
    private StreamWriter OpenLog()
    {
        var file = Path.Combine(PersistentDataPath, "log.txt");
        if (File.Exists(file))
        {
            File.Move(file, Path.Combine(PersistentDataPath, "log-previous.txt"), true);
        }

        // A second game must be able to move it while this one runs.
        return new StreamWriter(new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete)) { AutoFlush = true };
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
