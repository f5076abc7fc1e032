using Newtonsoft.Json;

namespace Veyrand.Core;

/// <summary>Turns any object of the game into JSON text and back, private members included; also makes deep copies.</summary>
/// <remarks>What is read is added to the lists that a constructor has made, so the constructor of a copied type leaves them empty.</remarks>
public static class JsonConverter
{
    private static readonly JsonSerializerSettings settings = CreateSettings(new PrivateResolver());

    // A copy computes its computed properties itself.
    private static readonly JsonSerializerSettings cloneSettings = CreateSettings(new PrivateResolver(false));

    public static string ToJson(object target) => JsonConvert.SerializeObject(target, settings);

    public static T FromJson<T>(string json) => JsonConvert.DeserializeObject<T>(RemoveLineBreaks(json), settings);

    /// <summary>Reads an object from a text file of the content, such as "Data/generators".</summary>
    public static T FromResFile<T>(string path) => FromJson<T>(LoadResourceTextfile(path));

    public static string LoadResourceTextfile(string path) =>
        GamePlatform.Assets.LoadText(path) ?? throw new FileNotFoundException($"There is no text '{path}' in the content");

    public static T Clone<T>(T objectToClone) =>
        JsonConvert.DeserializeObject<T>(JsonConvert.SerializeObject(objectToClone, cloneSettings), cloneSettings);

    private static JsonSerializerSettings CreateSettings(PrivateResolver resolver) => new()
    {
        ContractResolver = resolver,
        Converters = [new SportsPlayerConverter()],
    };

    private static string RemoveLineBreaks(string text) => text.Replace("\r", "").Replace("\n", "");
}
