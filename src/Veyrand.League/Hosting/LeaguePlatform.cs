using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.League.Hosting;

/// <summary>The platform as a league needs it: a folder, and a log of which only the errors are kept.</summary>
internal sealed class LeaguePlatform(string folder) : GameHost
{
    private readonly Dictionary<string, string> preferences = [];

    public List<string> Errors { get; } = [];

    public override string PersistentDataPath => folder;

    // Without it the logger drops errors.
    public override bool IsDebugBuild => true;

    public override string DeviceLanguage => TranslationService.DEFAULT_LANGUAGE;

    public override string GetPreference(string key, string defaultValue) => preferences.GetValueOrDefault(key, defaultValue);

    public override void SetPreference(string key, string value) => preferences[key] = value;

    public override Task<bool> OpenLink(string address) => throw new NotSupportedException("A league opens no links");

    public override void CopyToClipboard(string text) => throw new NotSupportedException("A league has no clipboard");

    public override void Quit() => throw new NotSupportedException("A league ends with its last season");

    protected override void Print(LogKind kind, string message, string stackTrace)
    {
        if (kind is LogKind.Error or LogKind.Exception)
        {
            Errors.Add($"{message}\n{stackTrace}".TrimEnd());
        }
    }
}
