using Newtonsoft.Json;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.League.Hosting;

/// <summary>Basketball leagues that don't start like the others: as a scenario, or with somebody's own clubs and players.</summary>
internal static class PreparedLeague
{
    private const string IdPrefix = "scenario-";

    private static SportsContent Content => new(GameType.Basketball);

    /// <exception cref="LeagueException">There is no such scenario.</exception>
    public static SeasonConfig FindScenario(string name)
    {
        var scenarios = LoadScenarios().FindAll(scenario => !scenario.SeasonConfig.IsModdedConfig);
        return scenarios.Find(scenario => scenario.Id == IdPrefix + name)?.SeasonConfig
            ?? throw new LeagueException(
                $"There is no scenario '{name}', but there are {string.Join(", ", scenarios.Select(scenario => scenario.Id[IdPrefix.Length..]))}.");
    }

    /// <summary>Turns the configuration into that of a league with own clubs.</summary>
    public static void UseOwnClubs(SeasonConfig config)
    {
        var scenario = LoadScenarios().Find(scenario => scenario.SeasonConfig.IsModdedConfig && string.IsNullOrEmpty(scenario.RosterToUse))!;
        (config.ScenarioId, config.IsModdedConfig) = (scenario.Id, true);
    }

    /// <summary>The clubs by their city.</summary>
    /// <exception cref="LeagueException">The file holds something else, or more clubs than a league has room for.</exception>
    public static Dictionary<string, BasketCustomRosterDataTeam> ReadClubs(string file, int clubsPerConference)
    {
        Dictionary<string, BasketCustomRosterDataTeam>? clubs;
        try
        {
            clubs = JsonConvert.DeserializeObject<Dictionary<string, BasketCustomRosterDataTeam>>(File.ReadAllText(file));
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw new LeagueException($"The clubs in '{file}' can't be read: {e.Message.ReplaceLineEndings(" ")}", e);
        }

        if (clubs is not { Count: > 0 } || clubs.ContainsValue(null!))
        {
            throw new LeagueException($"'{file}' names no clubs.");
        }

        var cities = JsonConvert.DeserializeObject<TeamData>(Content.LoadText("Data/teams"))!.listCities;
        if (clubs.Keys.FirstOrDefault(club => !cities.Exists(city => city.name == club)) is { } unknown)
        {
            var known = string.Join(", ", cities.Select(city => city.name));
            throw new LeagueException($"'{file}' has a club in '{unknown}', which is no city of the league. There are {known}.");
        }

        return cities.Where(city => clubs.ContainsKey(city.name)).CountBy(city => city.conference).All(conference => conference.Value <= clubsPerConference)
            ? clubs
            : throw new LeagueException($"'{file}' has more than {clubsPerConference} clubs in one conference.");
    }

    private static List<Scenario> LoadScenarios() =>
        Content.LoadCatalogue<ScenarioMetadatas>(SportsContent.GetCatalogueName<ScenarioMetadatas>()).ListScenarios;
}
