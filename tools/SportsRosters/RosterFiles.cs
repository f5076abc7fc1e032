using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Tools.SportsRosters;

/// <summary>What rosters are made from, and where they go.</summary>
internal sealed class RosterFiles(string sportPath)
{
    private readonly Queue<string> unusedNames = [];

    public List<City> Cities => DataContainer.Instance.GetTeamData().listCities;

    /// <summary>A last name that no other prepared player has, as long as there is one.</summary>
    public string DrawName()
    {
        if (unusedNames.Count == 0)
        {
            List<string> names = [.. DataContainer.Instance.GetListLastNames()];
            names.Shuffle();
            names.ForEach(unusedNames.Enqueue);
        }

        return unusedNames.Dequeue();
    }

    /// <summary>Writes a file such as "Data/players", one player a line, without computed members and those that every new player has anyway.</summary>
    public void Write<T>(string path, Dictionary<string, List<T>> playersByCity)
        where T : SportsPlayer, new()
    {
        var serializer = new JsonSerializer { ContractResolver = new PrivateResolver(isWritingComputedProperties: false) };
        var blanks = Enumerable.Range(0, 50).Select(_ => JObject.FromObject(new T(), serializer)).ToList();
        string ToLine(T player) => "    " + new JObject(JObject.FromObject(player, serializer).Properties()
            .Where(member => !blanks.TrueForAll(blank => JToken.DeepEquals(blank[member.Name], member.Value)))
            .Select(Shorten)).ToString(Formatting.None);
        var cities = playersByCity.Select(city => $"  {JsonConvert.ToString(city.Key)}: [\n{string.Join(",\n", city.Value.Select(ToLine))}\n  ]");
        var file = Path.Combine(sportPath, path + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        File.WriteAllText(file, $"{{\n{string.Join(",\n", cities)}\n}}\n");
        Console.WriteLine($"{file}: {playersByCity.Sum(city => city.Value.Count)} players");
    }

    private static JProperty Shorten(JProperty member) =>
        member.Value.Type == JTokenType.Float ? new JProperty(member.Name, Math.Round((double)member.Value, 3)) : member;
}
