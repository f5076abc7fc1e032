using System.Text.Json;

namespace Veyrand.Core.Platform;

/// <summary>The remote configurations over HTTP.</summary>
public sealed class HttpRemoteConfiguration(ServerConnection server, HttpPlayerAuthentication user) : IRemoteConfiguration
{
    public async Task<Dictionary<string, string>> Fetch(ConfigurationSource source)
    {
        var values = await server.Get<Dictionary<string, JsonElement>>("/config/" + source.ToString().ToLowerInvariant(), user.Ticket);
        return values.Where(entry => entry.Value.ValueKind != JsonValueKind.Null)
            .ToDictionary(entry => entry.Key, entry => entry.Value.ValueKind == JsonValueKind.String ? entry.Value.GetString() : entry.Value.GetRawText());
    }
}
