using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>The basketball league's tables: the clubs' totals and rankings, advice for the coach, leaders and records.</summary>
public static partial class BasketballStatsEngine
{
    public static double GetTeamFieldGoalPercentage(BasketballTeam team) =>
        Ratio.Of(Total(team, player => player.SeasonFieldGoalsMade), Total(team, player => player.SeasonFieldGoalsAttempts));

    public static double GetTeam3FieldGoalPercentage(BasketballTeam team) =>
        Ratio.Of(Total(team, player => player.Season3FieldGoalsMade), Total(team, player => player.Season3FieldGoalsAttempts));

    public static double GetTeamTotalRebounds(BasketballTeam team) => Total(team, player => player.GetSeasonRebounds());

    public static double GetTeamTotalAssists(BasketballTeam team) => Total(team, player => player.SeasonAssists);

    public static double GetTeamTotalSteals(BasketballTeam team) => Total(team, player => player.SeasonSteals);

    public static double GetTeamTotalBlocks(BasketballTeam team) => Total(team, player => player.SeasonBlocks);

    public static List<BasketballTeam> GetTeamOffensiveRatingRank(BasketballSeason season) => Rank(season, team => team.GetOffensiveRating());

    public static List<BasketballTeam> GetTeamDefensiveRatingRank(BasketballSeason season) => Rank(season, team => -team.GetDefensiveRating());

    public static List<BasketballTeam> GetTeamPointsDiffRank(BasketballSeason season) => Rank(season, team => team.GetAveragePointsDiff(season.currentDay));

    public static List<BasketballTeam> GetFieldGoalPercentageRank(BasketballSeason season) => Rank(season, GetTeamFieldGoalPercentage);

    public static List<BasketballTeam> Get3FieldGoalPercentageRank(BasketballSeason season) => Rank(season, GetTeam3FieldGoalPercentage);

    public static List<BasketballTeam> GetReboundsRank(BasketballSeason season) => Rank(season, GetTeamTotalRebounds);

    public static List<BasketballTeam> GetAssistsRank(BasketballSeason season) => Rank(season, GetTeamTotalAssists);

    public static List<BasketballTeam> GetStealsRank(BasketballSeason season) => Rank(season, GetTeamTotalSteals);

    public static List<BasketballTeam> GetBlocksRank(BasketballSeason season) => Rank(season, GetTeamTotalBlocks);

    public static List<BasketballTeam> GetPopularityRank(BasketballSeason season) => Rank(season, team => team.popularity);

    public static double GetAverageOnTeam(BasketballTeam team, Func<BasketballPlayer, double> mapper, bool onlyForStarters) =>
        GetAverageOnTeam(onlyForStarters ? team.GetStarters() : team.ListPlayers, mapper);

    /// <summary>The mean of the values above 0.</summary>
    public static double GetAverageOnTeam(IEnumerable<BasketballPlayer> listPlayers, Func<BasketballPlayer, double> mapper) =>
        listPlayers.Select(mapper).Where(value => value > 0).DefaultIfEmpty().Average();

    /// <summary>20 for a player with an average share of his team's possessions.</summary>
    public static int GetUsageRateForPlayer(BasketballPlayer player, BasketballTeam team)
    {
        var pool = team.ListPlayers.FindAll(mate => mate.seasonGames > 0);
        return (int)Ratio.Of(player.GetSeasonPossessions() * 100.0 * pool.Count, 5.0 * pool.Sum(mate => mate.GetSeasonPossessions()));
    }

    /// <summary>Of a sample; 0 for fewer than two values.</summary>
    public static double CalculateStandardDeviation(IEnumerable<double> values)
    {
        var sample = values.ToList();
        var mean = sample.DefaultIfEmpty().Average();
        return sample.Count < 2 ? 0 : Math.Sqrt(sample.Sum(value => (value - mean) * (value - mean)) / (sample.Count - 1));
    }

    private static double Total(BasketballTeam team, Func<BasketballPlayer, int> figure) => team.ListPlayers.Sum(figure);

    private static List<BasketballTeam> Rank(BasketballSeason season, Func<BasketballTeam, double> key) => [.. season.ListTeams.OrderByDescending(key)];
}
