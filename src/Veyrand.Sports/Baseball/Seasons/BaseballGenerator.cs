/*
 * Builds a whole league in one pass and makes lists of new batters and pitchers. createNewSeason
 * draws the cities, founds the computer teams, fills every roster, and only then creates what
 * depends on the teams: the schedule, the universities and the stadiums. The player lists share
 * one source of names, the data container's last names.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>Makes a new baseball league around the coach's team, and the prospects of its drafts.</summary>
public static class BaseballGenerator
{
    private const int TeamsPerConference = 10;

    private static readonly string[] stadiumNames = ["{0} Park", "{0} Stadium", "{0} Field"];

    private static DataContainer Data => DataContainer.Instance;

    public static async Task<BaseballSeason> createNewSeason(
        BaseballTeam playerTeam, List<BaseballTeam> listSelectedCustomizedTeams, bool isWomenLeague, bool useRandomRoster)
    {
        var season = new BaseballSeason { IsWomenLeague = isWomenLeague, IsUsingRandomRoster = useRandomRoster };
        season.startSeason();
        var lastNames = Data.GetListLastNames();
        var cities = getShuffledListCities(Data.GetTeamData().listCities, playerTeam, listSelectedCustomizedTeams);
        // The coach's team goes through the loop ahead of the founded ones and gets its roster
        // from the same call as they do.
        foreach (var team in SeasonRules.FoundTeams<BaseballTeam>(cities, playerTeam).Prepend(playerTeam))
        {
            team.generateTeam(lastNames, Data.getExistingBatters(), Data.getExistingPitchers(), useRandomRoster);
            // Gender is set on the players themselves, so this has to follow generateTeam, which
            // fills the roster.
            team.GetListAllPlayers().ForEach(player => player.Gender = season.PlayersGender);
            season.AddNewTeam(team);
        }

        season.getFreeAgentsTeam();
        // The schedule pairs the ids of the league's teams, so it can be drawn only after the loop
        // has added them.
        generateDaysForSeason(season);
        Data.GetMinorTeam<BaseballMinorTeam>();
        Data.SaveMinorTeam();
        UniversityEngine.GetInstance().GenerateUniversitiesForTeams(lastNames);
        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(season.ListTeams, lastNames, stadiumNames);
        ChallengesEngine.GetInstance().InitFirstStarterChallenge();
        ScoutingEngine.GetInstance().FoundDraftScouts();
        return season;
    }

    public static void generateDaysForSeason(BaseballSeason season) => season.generateDaysForSeason(season.daysInSeason);

    /// <summary>The cities of the computer teams, so that each of the three conferences holds ten with the coach's.</summary>
    public static List<City> getShuffledListCities(List<City> listCities, BaseballTeam playerTeam, List<BaseballTeam> listSelectedCustomizedTeams) =>
        SeasonRules.DrawCities(listCities, playerTeam, BaseballSeason.Conferences.Length, TeamsPerConference);

    public static List<BaseballBatter> generateListBatters(int battersCount, int level) =>
        [.. DrawNames(battersCount).Select(name => BaseballBatter.generateBatter(name, BaseballBatter.POSITIONS.Sample(), level, 0))];

    /// <summary>
    /// Roughly the last third are starters: of 10 pitchers the limit is 6.6, so indexes 7, 8 and 9
    /// start, while a list of one holds no starter.
    /// </summary>
    public static List<BaseballPitcher> generateListPitchers(int pitchersCount, int level) =>
        [.. DrawNames(pitchersCount).Select((name, index) => BaseballPitcher.generatePitcher(name, level, isStarter: index > 0.66f * pitchersCount, 0))];

    /// <summary>
    /// Each draw samples the full list again, so two players of one list can share a name.
    /// </summary>
    private static IEnumerable<string> DrawNames(int count) => Enumerable.Range(0, count).Select(_ => Data.GetListLastNames().Sample());
}
