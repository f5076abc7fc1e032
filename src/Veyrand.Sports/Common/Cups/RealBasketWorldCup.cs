using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>The cup of eight national teams, each built around copies of the league's best players.</summary>
public class RealBasketWorldCup : BasketWorldCup
{
    public const int TEAMS_COUNT = 7;
    private const int PoolSize = 28;
    private const int StarsPerTeam = 3;

    private static readonly (int Home, int Visitor)[][] EightTeamSchedule =
    [
        [(0, 1), (2, 3), (4, 5), (6, 7)],
        [(0, 2), (1, 7), (4, 3), (6, 5)],
        [(0, 3), (1, 6), (5, 2), (4, 7)],
        [(0, 7), (1, 2), (5, 3), (6, 4)],
        [(0, 5), (7, 3), (1, 4), (6, 2)],
    ];

    public string CoachTeamId { get; set; }

    public override void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata)
    {
        var cities = DataContainer.Instance.GetTeamData().listCities;
        for (var count = 0; count < TEAMS_COUNT; count++)
        {
            ListTeams.Add(new BasketballTeam { city = "Future country", name = "Team", logo = cities.Sample().logo });
        }
    }

    /// <summary>Deals the other countries to the computer's teams and adds the user's as the last one.</summary>
    public void AddCoachTeam(BasketballTeam coachedTeam, TeamColor coachCountryData, List<TeamColor> listCountriesData, bool isSkipping)
    {
        var countries = listCountriesData.FindAll(country => country.name != coachCountryData.name);
        countries.Shuffle();
        foreach (var (team, country) in ListTeams.Zip(countries))
        {
            (team.city, team.color) = (country.name, country.code);
        }

        ListTeams.Add(coachedTeam);
        if (!isSkipping)
        {
            CoachTeamId = coachedTeam.id;
            CoachedContinentIdByPlayer = 0;
        }
    }

    public void OnPlayersPicked(BasketballSeason season, List<BasketballPlayer> listCoachSelectedPlayers)
    {
        var pool = season.GetAllListPlayers().OrderByDescending(player => player.GetPlayerRating()).Take(PoolSize).ToList();
        foreach (var team in ListTeams.OrderByDescending(team => team.id == CoachTeamId))
        {
            pool.Shuffle();
            foreach (var star in team.id == CoachTeamId ? listCoachSelectedPlayers : [.. pool.Take(StarsPerTeam)])
            {
                pool.Remove(star);
                team.AddNewPlayer(JsonConverter.Clone(star), reorganizePitchingStaff: false);
            }

            team.GenerateTeam(team.id == CoachTeamId, DataContainer.Instance.GetListLastNames(), null, isCustomRosterMod: false, null);
            team.OrganizePositions();
        }
    }

    public override T GetCoachTeam<T>() => GetTeamById<T>(CoachTeamId);

    public override List<TDay> GenerateGameDays<TDay, TScore>()
    {
        listGameDays.AddRange(CreateGameDays<BasketballGameDay, BasketballGameScore>(EightTeamSchedule));
        return GetListGameDays<TDay>();
    }

    public override void FinishWorldCup(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        base.FinishWorldCup(season, personaEngine, postmanEngine);
        if (ChampionTeamId == CoachTeamId)
        {
            season.getTeamById(DataContainer.Instance.getPlayerTeamId()).addAwardTitle(SportsTeam.AWARD_WORLD_CUP);
        }
    }
}
