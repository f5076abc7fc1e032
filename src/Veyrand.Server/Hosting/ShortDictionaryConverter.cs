using System.Text.Json;
using System.Text.Json.Serialization;

namespace Veyrand.Server.Hosting;

/// <summary>Reads a dictionary of texts and refuses a long one at once: a million tiny entries fit into one body, and the game sends a few.</summary>
internal sealed class ShortDictionaryConverter : JsonConverter<Dictionary<string, string?>>
{
    private const int MostEntries = 200;

    public override Dictionary<string, string?> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var entries = new Dictionary<string, string?>();
        for (Require(reader.TokenType == JsonTokenType.StartObject); reader.Read() && reader.TokenType == JsonTokenType.PropertyName;)
        {
            Require(entries.Count < MostEntries);
            var key = reader.GetString()!;
            reader.Read();
            Require(reader.TokenType is JsonTokenType.String or JsonTokenType.Null);
            entries[key] = reader.GetString();
        }

        return entries;
    }

    public override void Write(Utf8JsonWriter writer, Dictionary<string, string?> value, JsonSerializerOptions options) => throw new NotSupportedException();

    private static void Require(bool holds)
    {
        if (!holds)
        {
            throw new JsonException();
        }
    }
}
