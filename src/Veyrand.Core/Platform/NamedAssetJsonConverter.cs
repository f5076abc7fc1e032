/*
 * Stores an asset in JSON as one string, its name, and on reading builds a new object of the
 * requested type that has only that name filled in.
 */
using Newtonsoft.Json;

namespace Veyrand.Core.Platform;

/// <summary>Reads and writes a named asset as its bare name.</summary>
public sealed class NamedAssetJsonConverter : Newtonsoft.Json.JsonConverter
{
    public override bool CanConvert(Type objectType) => typeof(NamedAsset).IsAssignableFrom(objectType);

    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer) => writer.WriteValue(((NamedAsset)value).Name);

    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
        {
            return null;
        }

        if (reader.Value is not string name)
        {
            throw new JsonSerializationException($"The name of an asset is a text ({reader.Path})");
        }

        // The requested type must be concrete with a public parameterless constructor, or this
        // throws; reading one name twice gives two separate objects.
        var asset = (NamedAsset)Activator.CreateInstance(objectType);
        asset.Name = name;
        return asset;
    }
}
