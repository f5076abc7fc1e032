using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.Sports.Basketball;

/// <summary>Builds a new basketball league around the coach's team, and fresh prospects.</summary>
public static class BasketballGenerator
{
    private static List<string> LastNames => DataContainer.Instance.GetListLastNames();

    public static async Task<BasketballSeason> CreateNewSeason(
        BasketballTeam playerTeam, SeasonConfig config, Dictionary<string, BasketCustomRosterDataTeam> customRosters, bool resetChallenges)
    {
        var container = DataContainer.Instance;
        var season = new BasketballSeason
        {
            SeasonConfig = config,
            IsWomenLeague = config.IsWomenLeague,
            IsUsingRandomRoster = config.IsUsingRandomRosters,
            CreationMetaId = BasketballPlayer.META_VERSION,
        };
        season.startSeason();
        AddTeams(season, playerTeam, customRosters is { Count: > 0 } ? customRosters : null);
        season.GetFreeAgentsTeam();
        season.GetAllListPlayers().ForEach(player => player.Gender = season.PlayersGender);
        if (config.IsSuperLegendsMode)
        {
            DravikEngine.AddLegendaryPlayerToTeam(season, playerTeam, mustBePitcher: false, position: null, specificPlayerId: null);
        }

        if (config.IsUsingFantasyDraft && !config.IsMyFranchisePlayerMode)
        {
            PlayFantasyDraftClass(season);
        }

        season.GenerateDaysForSeason(season.DaysInSeason);
        container.GetMinorTeam<BasketballMinorTeam>();
        container.SaveMinorTeam();
        UniversityEngine.GetInstance().GenerateUniversitiesForTeams(LastNames);
        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(season.ListTeams, LastNames, ["{0} Stadium"]);
        if (resetChallenges)
        {
            ChallengesEngine.GetInstance().InitFirstStarterChallenge();
        }

        container.GetPostmanEngine().sendTutorialMessage(playerTeam, LastNames);
        if (season.IsCollegeMode())
        {
            UniversityEngine.GetInstance().JoinMyUniversityInCollegeMode(playerTeam, container.GetPersonaEngine());
        }

        container.GetPersonaEngine().OnTeamCreated(playerTeam);
        if (config.IsOwnerEngineEnabled)
        {
            OwnerEngine.GetInstance().StartSave(season, playerTeam, container.GetPostmanEngine());
        }

        ScoutingEngine.GetInstance().FoundDraftScouts();
        return season;
    }

    /// <summary>The cities of the computer teams, so that both conferences have the same size with the coach's team.</summary>
    public static List<City> GetShuffledListCities(TeamData teamData, List<City> listCities, BasketballTeam playerTeam, int teamsCount)
    {
        var shuffled = listCities.FindAll(city => city.name != playerTeam.city);
        shuffled.Shuffle();
        List<City> cities = [];
        foreach (var conference in (int[])[SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_EAST])
        {
            var quota = (teamsCount + 1) / 2 - (conference == playerTeam.conference ? 1 : 0);
            cities.AddRange(shuffled.Where(city => city.conference == conference).Take(quota));
        }

        if (cities.Count < teamsCount)
        {
            Logger.Log("Loading alternate cities");
            cities.AddRange(teamData.ListAlternateCities);
        }

        return cities;
    }

    public static void ApplyCustomModLogoToTeam(BasketballTeam team, BasketCustomRosterDataTeam customTeam)
    {
        var metadata = customTeam.TeamMetadata;
        if (CustomRosterText.Plain(metadata?.OverrideLogo) is { Length: > 1 } logo)
        {
            team.logo = logo;
        }

        if (CustomRosterText.IsPictureAddress(metadata?.CustomLogoUrl))
        {
            team.CustomLogoUrl = metadata.CustomLogoUrl;
        }

        if (metadata?.OverrideBudget is > 100 and < 3000)
        {
            team.TeamMoney = metadata.OverrideBudget;
        }
    }

    public static void UpdateTeamWithCollegeData(BasketballTeam team, TeamData teamData)
    {
        var college = teamData.GetUniversityOverrideByCity(team.city);
        team.name = college?.OverrideName ?? teamData.ListUniversityNames.Sample();
        if (college != null && college.OverrideCity.isNotEmpty())
        {
            team.city = college.OverrideCity;
        }
    }

    /// <summary>Deals all players of the league anew, each of them once, so that no club is left over.</summary>
    public static void PlayFantasyDraftClass(BasketballSeason season)
    {
        static Queue<BasketballTeam> LineUp(List<BasketballTeam> teams)
        {
            teams.Shuffle();
            return new(teams);
        }

        var rosters = season.ListTeams.ConvertAll(team => (Team: team, Players: team.ListPlayers));
        season.ListTeams.ForEach(team => team.SetListPlayers([]));
        var queue = LineUp([.. season.ListTeams]);
        foreach (var (team, players) in rosters)
        {
            foreach (var player in players)
            {
                if (queue.Count == 0)
                {
                    queue = LineUp(season.ListTeams.FindAll(club => club.ListPlayers.Count < 15));
                }

                var picker = queue.TryDequeue(out var next) ? next : team;
                picker.AddNewPlayer(player, reorganizePitchingStaff: false);
            }
        }

        foreach (var team in season.ListTeams)
        {
            team.FillEmptyPlayerSpots(LastNames, season.IsCollegeMode());
            team.OrganizePositions();
        }
    }

    /// <summary>Players without a career; about one in eleven comes from abroad.</summary>
    public static List<BasketballPlayer> GenerateListPlayers(int count, int level)
    {
        List<BasketballPlayer> players = [];
        while (players.Count < count)
        {
            var foreignName = SportsDice.RollsAtMost(9) ? ScoutingEngine.GetInstance().ScoutingMetadata.ListContinents.Sample()?.ListNames.Sample() : null;
            var player = BasketballPlayer.GeneratePlayer(foreignName ?? LastNames.Sample(), BasketballTeam.DrawPosition(), level, 0);
            player.ResetAllCareerStatsForMyPlayer();
            if (level == SportsPlayer.PLAYER_LEVEL_ROOKIE)
            {
                player.GeneratePotential();
            }

            players.Add(player);
        }

        return players;
    }

    private static void AddTeams(BasketballSeason season, BasketballTeam playerTeam, Dictionary<string, BasketCustomRosterDataTeam> customRosters)
    {
        var config = season.GetSeasonConfig();
        var scenario = config.ScenarioId == null ? null : DataContainer.Instance.ScenarioMetadatas?.GetScenarioById(config.ScenarioId);
        var rosters = ChooseRosters(config, scenario, customRosters);
        var isCustom = config.IsModdedConfig && customRosters != null;
        var customTeams = scenario == null ? null : customRosters;

        playerTeam.GenerateTeam(isCoachTeam: true, LastNames, rosters, isCustom, config);
        playerTeam.TeamMoney = GetStartingMoney(playerTeam.TeamMoney, config);
        season.AddNewTeam(playerTeam);
        if (customTeams?.GetValueOrDefault(playerTeam.city) is { } ownCustomTeam)
        {
            ApplyCustomModLogoToTeam(playerTeam, ownCustomTeam);
        }

        var teamData = DataContainer.Instance.GetTeamData();
        var teamsCount = config.Is16TeamsLeague ? 15 : 29;
        var cities = GetShuffledListCities(teamData, teamData.listCities, playerTeam, teamsCount);
        foreach (var team in SeasonRules.FoundTeams<BasketballTeam>(cities[..teamsCount], playerTeam))
        {
            team.GenerateTeam(isCoachTeam: false, LastNames, rosters, isCustom, config);
            if (customTeams?.GetValueOrDefault(team.city) is { TeamMetadata: { } metadata } customTeam)
            {
                team.name = CustomRosterText.Plain(metadata.Name) ?? team.name;
                team.city = CustomRosterText.Plain(metadata.OverrideCityName) ?? team.city;
                team.color = CustomRosterText.Color(metadata.OverrideColor) ?? team.color;
                ApplyCustomModLogoToTeam(team, customTeam);
            }

            if (season.IsCollegeMode())
            {
                UpdateTeamWithCollegeData(team, teamData);
            }

            season.AddNewTeam(team);
        }
    }

    private static Dictionary<string, List<BasketballPlayer>> ChooseRosters(
        SeasonConfig config, Scenario scenario, Dictionary<string, BasketCustomRosterDataTeam> customRosters)
    {
        if (scenario != null && scenario.RosterToUse.isNotEmpty())
        {
            return BasketballDataContainer.Instance.GetExistingPlayers(scenario.RosterToUse);
        }

        if (customRosters == null)
        {
            // The prepared players are professionals of up to forty.
            var isDrawn = config.IsUsingRandomRosters || config.SpecialSelectedGameMode == SpecialGameMode.College;
            return isDrawn ? [] : BasketballDataContainer.Instance.getExistingPlayers();
        }

        return scenario is { SeasonConfig.IsModdedConfig: true } ? BasketCustomRosterDataTeam.TransformModDataIntoListExistingPlayers(customRosters) : [];
    }

    private static double GetStartingMoney(double money, SeasonConfig config)
    {
        var isIntermediate = config.Difficulty == SeasonDifficulty.Intermediate;
        money = config is { HasLimitedPayroll: true, MaxPayroll: > 0 } ? config.MaxPayroll : money + (isIntermediate ? 0 : 5);
        var cap = config.SpecialSelectedGameMode switch
        {
            SpecialGameMode.Speedrun => 75,
            SpecialGameMode.EpicTiers => 120,
            SpecialGameMode.College => 90,
            _ => double.MaxValue,
        };
        return Math.Min(config.IsGodMode ? Math.Max(350, money) : money, cap) - (isIntermediate ? 10 : 0);
    }
}
