using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>Makes a new football league around the coach's team, and the prospects of its drafts.</summary>
public static class FootballGenerator
{
    private static DataContainer Data => DataContainer.Instance;

    public static async Task<FootballSeason> createNewSeason(FootballTeam playerTeam, List<int> listSelectedCustomizedTeams, bool useRandomRosters)
    {
        var season = new FootballSeason();
        season.startSeason();
        var lastNames = Data.GetListLastNames();
        var cities = getShuffledListCities(Data.GetTeamData().listCities, playerTeam, listSelectedCustomizedTeams);
        foreach (var team in SeasonRules.FoundTeams<FootballTeam>(cities, playerTeam).Prepend(playerTeam))
        {
            team.generateTeam(lastNames, FootballDataContainer.Instance.getExistingPlayers(), useRandomRosters);
            season.AddNewTeam(team);
        }

        season.getFreeAgentsTeam();
        generateDaysForSeason(season);
        Data.GetMinorTeam<FootballMinorTeam>();
        Data.SaveMinorTeam();
        UniversityEngine.GetInstance().GenerateUniversitiesForTeams(lastNames);
        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(season.listTeams, lastNames, ["{0} Stadium"]);
        ChallengesEngine.GetInstance().InitFirstStarterChallenge();
        Data.GetPostmanEngine().sendTutorialMessage(playerTeam, lastNames);
        ScoutingEngine.GetInstance().FoundDraftScouts();
        return season;
    }

    public static void generateDaysForSeason(FootballSeason season) => season.generateDaysForSeason(season.daysInSeason);

    public static List<City> getShuffledListCities(List<City> listCities, FootballTeam playerTeam, List<int> listSelectedCustomizedTeams) =>
        SeasonRules.DrawCities(listCities, playerTeam, conferences: 2, teamsPerConference: 15);

    public static List<FootballPlayer> generateListPlayers(int count, int level) => [.. Enumerable.Range(0, count).Select(_ => GeneratePlayer(level))];

    private static FootballPlayer GeneratePlayer(int level)
    {
        var name = Data.GetListLastNames().Sample();
        var position = FootballPlayer.RedrawIfUnnamed(RandomExtension.NextInt(FootballPlayer.POSITION_KICKOFF_RETURNER));
        var player = FootballPlayer.generatePlayer(name, position, level, 0);
        if (level == SportsPlayer.PLAYER_LEVEL_ROOKIE)
        {
            player.GeneratePotential();
        }

        return player;
    }
}
