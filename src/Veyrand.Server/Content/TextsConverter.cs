using System.Text.Json;
using System.Text.Json.Serialization;

namespace Veyrand.Server.Content;

/// <summary>Reads a list of texts, for which a single text may stand.</summary>
internal sealed class TextsConverter : JsonConverter<List<string>>
{
    public override List<string> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String ? [reader.GetString()!] : [.. JsonSerializer.Deserialize<string[]>(ref reader, options)!];

    public override void Write(Utf8JsonWriter writer, List<string> value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value.ToArray(), options);
}
