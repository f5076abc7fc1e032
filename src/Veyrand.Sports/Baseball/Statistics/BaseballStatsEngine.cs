/*
 * Computes league and team figures from the players' own statistics, then ranks teams and searches
 * players with them. Team averages go through getAverageOnTeam or straight to GetAverageOnList,
 * which leaves out values of 0 or less and gives 0 when none remain. Those averages and the team
 * totals serve as sort keys for the GetSortedTeams methods. Rankings and searches come back as new
 * lists, so the season's own order is not disturbed.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>The figures of a baseball league: averages, tables, leaders, advice and the choices behind the awards.</summary>
public static partial class BaseballStatsEngine
{
    /// <summary>
    /// Given as the level, this turns the level test in Filter off.
    /// </summary>
    private const int AnyLevel = -1;

    /// <summary>
    /// The sums are taken over the league before dividing, so a batter weighs by his at-bats. Outs
    /// are counted as at-bats minus hits.
    /// </summary>
    public static double getAverageRunsPerOut(BaseballSeason season)
    {
        var batters = season.allListBatters;
        return Ratio.Of(batters.Sum(batter => batter.SeasonRunsCreated), batters.Sum(batter => batter.seasonAtBat - batter.seasonHits));
    }

    /// <summary>
    /// Runs per inning across the league, scaled to nine innings: 50 runs in 100 innings make 4.5.
    /// </summary>
    public static double getAverageRuns9Average(BaseballSeason season)
    {
        var pitchers = season.allListPitchers;
        return Ratio.Of(pitchers.Sum(pitcher => pitcher.seasonRuns), pitchers.Sum(pitcher => pitcher.seasonInningsPlayed)) * 9;
    }

    /// <summary>The mean of the positive values: who has not played does not count.</summary>
    public static double GetAverageOnList<T>(IEnumerable<T> players, Func<T, double> mapper)
        where T : BaseballPlayer => players.Select(mapper).Where(value => value > 0).DefaultIfEmpty().Average();

    /// <summary>
    /// Players whose value is 0 do not pull the mean down: 0.300, 0 and 0.200 average 0.250.
    /// </summary>
    public static double getAverageOnTeam(BaseballTeam team, Func<BaseballBatter, double> mapper) => GetAverageOnList(team.listBatters, mapper);

    /// <summary>
    /// onlyForStarters wins if both flags are set; with neither, the whole staff counts.
    /// </summary>
    public static double getAverageOnTeam(BaseballTeam team, Func<BaseballPitcher, double> mapper, bool onlyForBullpen, bool onlyForStarters) =>
        GetAverageOnList(onlyForStarters ? team.ListStarters : onlyForBullpen ? team.ListRelievers : team.listPitchers, mapper);

    public static double getTeamCareerBattingAverageAverage(BaseballTeam team) => getAverageOnTeam(team, batter => batter.Average);

    public static double getTeamSeasonBattingAverageAverage(BaseballTeam team) => getAverageOnTeam(team, batter => batter.SeasonAverage);

    /// <summary>
    /// Only the batting lineup counts here, whereas GetSeasonOps averages all the team's batters.
    /// The OPS advice is graded on this one, the OPS table on the other.
    /// </summary>
    public static double GetLineupSeasonOps(BaseballTeam team) => GetAverageOnList(team.BattingLineup, batter => batter.SeasonOps);

    public static double GetSeasonOps(BaseballTeam team) => getAverageOnTeam(team, batter => batter.SeasonOps);

    public static double getTeamCareerOpsAverage(BaseballTeam team) => getAverageOnTeam(team, batter => batter.CareerOps);

    /// <summary>
    /// With onlyForStarters false this covers starters and relievers together. A pitcher whose
    /// season ERA is 0 is left out of the mean.
    /// </summary>
    public static double GetTeamSeasonEraAverage(BaseballTeam team, bool onlyForStarters) =>
        getAverageOnTeam(team, pitcher => pitcher.SeasonEra, onlyForBullpen: false, onlyForStarters);

    public static double getTeamCareerEraAverage(BaseballTeam team) => GetAverageOnList(team.listPitchers, pitcher => pitcher.Era);

    public static double GetTeamSeasonBullpenEraAverage(BaseballTeam team) =>
        getAverageOnTeam(team, pitcher => pitcher.SeasonEra, onlyForBullpen: true, onlyForStarters: false);

    /// <summary>
    /// Totals are plain sums over the current roster, returned as double so that they fit the key
    /// type of HighestFirst.
    /// </summary>
    public static double GetTeamTotalRuns(BaseballTeam team) => team.listBatters.Sum(batter => batter.seasonRuns);

    public static double GetTeamTotalSteals(BaseballTeam team) => team.listBatters.Sum(batter => batter.seasonSteals);

    public static double GetTeamTotalHomeruns(BaseballTeam team) => team.listBatters.Sum(batter => batter.seasonHomeruns);

    public static double GetTeamRunsAllowed(BaseballTeam team) => team.listPitchers.Sum(pitcher => pitcher.seasonRuns);

    public static double GetTeamDefenseAverage(BaseballTeam team) => team.TeamDefenseRating;

    public static List<BaseballTeam> GetSortedTeamsByBattingAverage(BaseballSeason season) => HighestFirst(season, getTeamSeasonBattingAverageAverage);

    public static List<BaseballTeam> GetSortedTeamsByRuns(BaseballSeason season) => HighestFirst(season, GetTeamTotalRuns);

    public static List<BaseballTeam> GetSortedTeamsBySteals(BaseballSeason season) => HighestFirst(season, GetTeamTotalSteals);

    public static List<BaseballTeam> GetSortedTeamsByHomeruns(BaseballSeason season) => HighestFirst(season, GetTeamTotalHomeruns);

    public static List<BaseballTeam> GetSortedTeamsByOps(BaseballSeason season) => HighestFirst(season, GetSeasonOps);

    public static List<BaseballTeam> GetSortedTeamsByDefense(BaseballSeason season) => HighestFirst(season, GetTeamDefenseAverage);

    public static List<BaseballTeam> GetSortedTeamsByPopularity(BaseballSeason season) => HighestFirst(season, team => team.popularity);

    /// <summary>
    /// Ascending, because a lower ERA is better; only starters count, as the bullpen has its own
    /// table below.
    /// </summary>
    public static List<BaseballTeam> GetSortedTeamsByEra(BaseballSeason season) =>
        [.. season.ListTeams.OrderBy(team => GetTeamSeasonEraAverage(team, onlyForStarters: true))];

    public static List<BaseballTeam> GetSortedTeamsByBullpenEra(BaseballSeason season) => [.. season.ListTeams.OrderBy(GetTeamSeasonBullpenEraAverage)];

    /// <summary>
    /// Fewer runs allowed is better, so this too sorts upwards instead of using HighestFirst.
    /// </summary>
    public static List<BaseballTeam> GetSortedTeamsByRunsAllowed(BaseballSeason season) => [.. season.ListTeams.OrderBy(GetTeamRunsAllowed)];

    /// <summary>The league's batters of a level (-1 for any) whose name holds the lower-case query, passed through the given filters.</summary>
    public static List<BaseballBatter> GetFilteredListBatters(
        BaseballSeason season, int playerLevel, string searchQuery, List<Func<List<BaseballBatter>, List<BaseballBatter>>> listPredicates) =>
        Filter(season.allListBatters, playerLevel, searchQuery, listPredicates);

    /// <summary>
    /// The role is matched exactly, so false returns only pitchers who are not starters, not the
    /// whole staff. This happens before the level, the name and the extra filters are applied.
    /// </summary>
    public static List<BaseballPitcher> GetFilteredListPitchers(
        BaseballSeason season, int playerLevel, string searchQuery, bool isStarter, List<Func<List<BaseballPitcher>, List<BaseballPitcher>>> listPredicates) =>
        Filter(season.allListPitchers.FindAll(pitcher => pitcher.isStarter == isStarter), playerLevel, searchQuery, listPredicates);

    /// <summary>
    /// OrderByDescending is stable, so teams with equal keys keep their order in ListTeams.
    /// </summary>
    private static List<BaseballTeam> HighestFirst(BaseballSeason season, Func<BaseballTeam, double> key) => [.. season.ListTeams.OrderByDescending(key)];

    /// <summary>
    /// Only the player's name is lowered, so the query must already be in lower case or its
    /// capitals match nothing. A null query and a null filter list are both accepted.
    /// </summary>
    private static List<T> Filter<T>(List<T> players, int playerLevel, string searchQuery, List<Func<List<T>, List<T>>> filters)
        where T : BaseballPlayer
    {
        var found = players.FindAll(player => (playerLevel == AnyLevel || player.playerLevel == playerLevel)
            && player.name.ToLowerInvariant().Contains(searchQuery ?? "", StringComparison.Ordinal));
        // Each filter receives the list the one before it returned, so their order can change the
        // outcome. The first gets the new list made by FindAll, so sorting it in place leaves the
        // season's list alone.
        return (filters ?? []).Aggregate(found, (list, filter) => filter(list));
    }
}
