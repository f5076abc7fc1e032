using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>Turns any object of the game into JSON text and back, private members included; also makes deep copies.</summary>
/// <remarks>What is read is added to the lists that a constructor has made, so the constructor of a copied type leaves them empty.</remarks>
public static class JsonConverter
{
    private static readonly JsonSerializerSettings settings = CreateSettings(new PrivateResolver());

    // A copy computes its computed properties itself.
    private static readonly JsonSerializerSettings cloneSettings = CreateSettings(new PrivateResolver(false));

    /// <summary>Teaches it a type that it doesn't know. To be called before that type is first read.</summary>
    public static void AddConverter(Newtonsoft.Json.JsonConverter converter)
    {
        settings.Converters = [.. settings.Converters, converter];
        cloneSettings.Converters = settings.Converters;
    }

    public static string ToJson(object target) => JsonConvert.SerializeObject(target, settings);

    public static T FromJson<T>(string json) => JsonConvert.DeserializeObject<T>(RemoveLineBreaks(json), settings);

    /// <summary>Reads an object from a text file of the content, such as "Data/generators".</summary>
    public static T FromResFile<T>(string path) => RandomExtension.ReadWithOwnDice(path, () => FromJson<T>(LoadResourceTextfile(path)));

    public static string LoadResourceTextfile(string path) =>
        GamePlatform.Assets.LoadText(path) ?? throw new FileNotFoundException($"There is no text '{path}' in the content");

    public static T Clone<T>(T objectToClone) =>
        JsonConvert.DeserializeObject<T>(JsonConvert.SerializeObject(objectToClone, cloneSettings), cloneSettings);

    /// <summary>Has the code made that reads and writes these types and all they hold, so that their first copy is as quick as the later ones.</summary>
    internal static void Prepare(params Type[] types)
    {
        var seen = new HashSet<Type>(types);
        var open = new Queue<Type>(types);
        while (open.TryDequeue(out var type))
        {
            var parts = settings.ContractResolver.ResolveContract(type) switch
            {
                JsonObjectContract { DefaultCreator: not null } record when StoredTypes.IsRecord(type) => TouchStoredMembers(record),
                JsonArrayContract list => [list.CollectionItemType],
                _ => [],
            };
            foreach (var part in parts.Where(part => part != null && seen.Add(part)))
            {
                open.Enqueue(part);
            }
        }
    }

    /// <summary>Reads and writes each member of a blank record, but no computed one, which might ask the game; answers their types.</summary>
    private static List<Type> TouchStoredMembers(JsonObjectContract contract)
    {
        var blank = contract.DefaultCreator();
        var stored = StoredRecord.GetMembers(contract.UnderlyingType);
        var members = contract.Properties.Where(member => member is { Ignored: false, Writable: true } && stored.ContainsKey(member.UnderlyingName)).ToList();
        members.ForEach(member => member.ValueProvider.SetValue(blank, member.ValueProvider.GetValue(blank)));
        return members.ConvertAll(member => member.PropertyType);
    }

    private static JsonSerializerSettings CreateSettings(PrivateResolver resolver) => new()
    {
        ContractResolver = resolver,
    };

    private static string RemoveLineBreaks(string text) => text.Replace("\r", "").Replace("\n", "");
}
