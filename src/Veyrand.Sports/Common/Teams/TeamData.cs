using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The cities, names and colours from which leagues are made.</summary>
public class TeamData
{
    [MustBeSet]
    public List<City> listCities;
    public List<City> ListAlternateCities;

    [MustBeSet]
    public List<TeamName> listTeamNames { get; set; }

    [MustBeSet]
    public List<TeamColor> listColors;

    /// <summary>The nations of the World Cup, each with its colour.</summary>
    public List<TeamColor> ListCountries;
    public List<UniversityTeamData> ListUniversityTeamData;

    [MustBeSet]
    public List<string> ListUniversityNames;

    /// <summary>The names that the computer's teams may take.</summary>
    public List<string> GetListTeamNames() => [.. listTeamNames.Where(entry => !entry.isVip && entry.IsSelectableByAi).Select(entry => entry.name)];

    public string getLogoFromTeamName(string teamName) =>
        listTeamNames.Find(entry => string.Equals(entry.name, teamName, StringComparison.OrdinalIgnoreCase))?.logo ?? "";

    public List<TeamColor> GetListColors() => listColors;

    /// <summary>The catalogue's colours and the user's own, by name.</summary>
    public List<TeamColor> GetSortedListColors() =>
    [
        .. listColors
            .Concat(DataContainer.Instance.GetListCustomColors().Select(color => new TeamColor { name = color.Name, code = color.ColorCode }))
            .OrderBy(color => color.name, StringComparer.InvariantCulture),
    ];

    public TeamColor GetColorByName(string name) => GetSortedListColors().Find(color => color.name == name);

    public UniversityTeamData GetUniversityOverrideByCity(string city) => ListUniversityTeamData.Find(entry => entry.City == city);
}
