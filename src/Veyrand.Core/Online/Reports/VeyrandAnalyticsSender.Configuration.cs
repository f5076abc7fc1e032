using System.Globalization;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <content>The remote switches; a key's prefix tells which configuration has it.</content>
public partial class VeyrandAnalyticsSender
{
    private readonly Dictionary<ConfigurationSource, Dictionary<string, string>> configurations = [];

    public bool GetRemoteConfigBool(string key, bool defaultValue)
    {
        var source = GetSource(key);
        var isAsked = source != ConfigurationSource.Events || key?.StartsWith("firebase", StringComparison.Ordinal) != true;
        return isAsked && Find(source, key) is { Length: > 0 } text ? text.Equals("true", StringComparison.OrdinalIgnoreCase) : defaultValue;
    }

    public string GetRemoteConfigString(string key, string defaultValue) => Find(GetSource(key), key) ?? defaultValue;

    /// <summary>The event analytics know whole numbers only.</summary>
    public float GetRemoteConfigFloat(string key, float defaultValue)
    {
        var source = GetSource(key);
        var style = source == ConfigurationSource.Events ? NumberStyles.Integer : NumberStyles.Float;
        return float.TryParse(Find(source, key), style, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : defaultValue;
    }

    private ConfigurationSource GetSource(string key) => key switch
    {
        not null when key.StartsWith("unity_", StringComparison.Ordinal) => ConfigurationSource.Platform,
        not null when key.StartsWith("firebase_", StringComparison.Ordinal) && configurations.ContainsKey(ConfigurationSource.App) => ConfigurationSource.App,
        _ => ConfigurationSource.Events,
    };

    private string Find(ConfigurationSource source, string key)
    {
        var text = string.IsNullOrEmpty(key) ? null : configurations.GetValueOrDefault(source)?.GetValueOrDefault(key);
        return source == ConfigurationSource.Events && text == "" ? null : text;
    }

    private async Task Fetch(ConfigurationSource source)
    {
        var values = GamePlatform.Configuration.Fetch(source);
        if (await values.LogFailure())
        {
            configurations[source] = values.Result;
        }
    }
}
