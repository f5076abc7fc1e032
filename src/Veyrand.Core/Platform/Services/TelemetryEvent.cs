using System.Globalization;

namespace Veyrand.Core.Platform;

/// <summary>Something that has happened in the game, with its parameters as texts.</summary>
public sealed record TelemetryEvent(TelemetryChannel Channel, string Name, Dictionary<string, string> Parameters = null)
{
    public static TelemetryEvent Of(TelemetryChannel channel, string name, Dictionary<string, object> parameters) =>
        new(channel, name, parameters?.ToDictionary(entry => entry.Key, entry => Convert.ToString(entry.Value, CultureInfo.InvariantCulture)));
}
