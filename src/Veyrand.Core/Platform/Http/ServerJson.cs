using System.Text.Json;
using System.Text.Json.Serialization;

namespace Veyrand.Core.Platform;

/// <summary>How the game and its server write JSON to each other: members under their own names, and none that is null.</summary>
public static class ServerJson
{
    public static JsonSerializerOptions Options { get; } = new() { IncludeFields = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };
}
