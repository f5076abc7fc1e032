using Newtonsoft.Json;

namespace Veyrand.Core.Platform;

/// <summary>Writes a colour as "#RRGGBBAA" and refuses a text that is not a colour.</summary>
public sealed class RgbaJsonConverter : Newtonsoft.Json.JsonConverter<Rgba>
{
    public override void WriteJson(JsonWriter writer, Rgba value, JsonSerializer serializer) => writer.WriteValue("#" + value.ToHex());

    public override Rgba ReadJson(JsonReader reader, Type objectType, Rgba existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.Value is string text && Rgba.TryFromHex(text, out var color))
        {
            return color;
        }

        throw new JsonSerializationException($"'{reader.Value}' is not a colour like #A0B1C2 ({reader.Path})");
    }
}
