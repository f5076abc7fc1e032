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

    private static readonly JsonSerializerSettings PlainTexts = new() { DateParseHandling = DateParseHandling.None };

    private readonly DataFolder folder;
    private readonly string preferencesFile;
    private readonly Dictionary<string, string> preferences;
    private readonly Action quit;

    public DesktopHost(string dataPath, Action quit)
    {
        this.quit = quit;
        folder = new DataFolder(dataPath ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), AppConsts.GetGameName()));
        preferencesFile = folder.GetFile("preferences.json");
        preferences = ReadPreferences();
    }

    public override string PersistentDataPath => folder.Location;

    /// <summary>True when the game runs already, with the same data: this one must leave them alone.</summary>
    public bool IsSecondGame => folder.IsInUse;

    /// <summary>False when the player must be told that nothing can be saved.</summary>
    public bool CanSave => folder.IsWritable;

    public override string GetPreference(string key, string defaultValue) => preferences.GetValueOrDefault(key, defaultValue);

    public override void SetPreference(string key, string value)
    {
        preferences[key] = value;
        if (!folder.IsWritable)
        {
            return;
        }

        var temporary = preferencesFile + ".tmp";
        try
        {
            File.Delete(temporary);
            var file = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
            {
                // The token of a remembered account is among them. Some drives refuse to change a file's rights, but none that it is born with them.
                file.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            }

            using (var writer = new StreamWriter(temporary, file))
            {
                writer.Write(JsonConvert.SerializeObject(preferences, Formatting.Indented));
            }

            File.Move(temporary, preferencesFile, true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            WriteLog(LogKind.Warning, $"The preference '{key}' can't be kept: {exception.Message}");
        }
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

    public void Dispose() => folder.Dispose();

    protected override void Print(LogKind kind, string message, string stackTrace)
    {
        var line = $"{DateTime.Now:HH:mm:ss.fff} {kind}: {message}";
        folder.Log(string.IsNullOrEmpty(stackTrace) ? line : $"{line}{Environment.NewLine}{stackTrace}");
        if (kind != LogKind.Information)
        {
            DataFolder.Complain(line);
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

    /// <summary>Whatever can't be read is left out, and so has its default.</summary>
    private Dictionary<string, string> ReadPreferences()
    {
        try
        {
            var stored = File.Exists(preferencesFile)
                ? JsonConvert.DeserializeObject<Dictionary<string, object>>(File.ReadAllText(preferencesFile), PlainTexts)
                : null;
            return stored?.Where(pair => pair.Value is string).ToDictionary(pair => pair.Key, pair => (string)pair.Value) ?? [];
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }
}
