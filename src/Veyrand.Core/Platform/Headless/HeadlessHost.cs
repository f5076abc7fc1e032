namespace Veyrand.Core.Platform;

/// <summary>A host without a window: a folder of its own that goes with it, preferences in memory, the log kept for reading.</summary>
public sealed class HeadlessHost : GameHost, IDisposable
{
    private readonly Dictionary<string, string> preferences = [];

    public override string PersistentDataPath { get; } = Directory.CreateTempSubdirectory("veyrand-").FullName;

    /// <summary>Every line of the log, oldest first.</summary>
    public List<(LogKind Kind, string Message, string StackTrace)> Log { get; } = [];

    public List<string> OpenedLinks { get; } = [];

    public string Clipboard { get; private set; } = "";

    public bool HasQuit { get; private set; }

    public override string DeviceLanguage => Language;

    public string Language { get; set; } = "en";

    public override string GetPreference(string key, string defaultValue) => preferences.GetValueOrDefault(key, defaultValue);

    public override void SetPreference(string key, string value) => preferences[key] = value;

    public override Task<bool> OpenLink(string address)
    {
        OpenedLinks.Add(address);
        return Task.FromResult(true);
    }

    public override void CopyToClipboard(string text) => Clipboard = text;

    public override void Quit() => HasQuit = true;

    public void Dispose()
    {
        if (Directory.Exists(PersistentDataPath))
        {
            Directory.Delete(PersistentDataPath, true);
        }
    }

    protected override void Print(LogKind kind, string message, string stackTrace) => Log.Add((kind, message, stackTrace));
}
