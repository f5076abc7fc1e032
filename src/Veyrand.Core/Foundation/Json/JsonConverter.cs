using Newtonsoft.Json;

namespace Veyrand.Core;

/// <summary>Turns any object of the game into JSON text and back, private members included; also makes deep copies.</summary>
public static class JsonConverter
{
    private static readonly JsonSerializerSettings settings = new()
    {
        ContractResolver = new PrivateResolver(),
        Converters = [new SportsPlayerConverter()],
    };

    public static string ToJson(object target) => JsonConvert.SerializeObject(target, settings);

    public static T FromJson<T>(string json) => JsonConvert.DeserializeObject<T>(RemoveLineBreaks(json), settings);

    /// <summary>Reads an object from a text file of the content, such as "Data/generators".</summary>
    public static T FromResFile<T>(string path) => FromJson<T>(LoadResourceTextfile(path));

    public static string LoadResourceTextfile(string path) =>
        GamePlatform.Assets.LoadText(path) ?? throw new FileNotFoundException($"There is no text '{path}' in the content");

    public static T Clone<T>(T objectToClone) => FromJson<T>(ToJson(objectToClone));

    private static string RemoveLineBreaks(string text) => text.Replace("\r", "").Replace("\n", "");
}
