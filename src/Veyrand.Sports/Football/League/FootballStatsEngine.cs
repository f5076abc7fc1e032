using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Football;

/// <summary>The football league's tables of teams and its season leaders.</summary>
public static class FootballStatsEngine
{
    public static double GetTeamAveragePassingYards(FootballTeam team) => team.listPlayers.Sum(player => player.seasonPassingTotalYards);

    public static double GetTeamAverageRunningYards(FootballTeam team) => team.listPlayers.Sum(player => player.seasonRushingYards);

    public static double GetTeamTotalReceivingYards(FootballTeam team) => team.listPlayers.Sum(player => player.seasonReceivingYards);

    public static double GetTeamSumFieldGoalsMade(FootballTeam team) => team.listPlayers.Sum(player => player.seasonFgMade);

    public static double GetTeamAverageDLineRating(FootballTeam team) => GetLineAverage(team, FootballRatingHelper.getDefenseRating);

    public static double GetTeamAverageOLineRating(FootballTeam team) => GetLineAverage(team, FootballRatingHelper.getOffenseRating);

    public static List<FootballTeam> GetTeamAveragePassingRankings(FootballSeason season) => Rank(season, GetTeamAveragePassingYards);

    public static List<FootballTeam> GetTeamAverageRunningRankings(FootballSeason season) => Rank(season, GetTeamAverageRunningYards);

    public static List<FootballTeam> GetTeamAverageReceivingRankings(FootballSeason season) => Rank(season, GetTeamTotalReceivingYards);

    public static List<FootballTeam> GetTeamFieldGoalsMadeRankings(FootballSeason season) => Rank(season, GetTeamSumFieldGoalsMade);

    public static List<FootballTeam> GetTeamDLineRankings(FootballSeason season) => Rank(season, GetTeamAverageDLineRating);

    public static List<FootballTeam> GetTeamOLineRankings(FootballSeason season) => Rank(season, GetTeamAverageOLineRating);

    public static List<FootballTeam> GetSortedTeamsByPopularity(FootballSeason season) => Rank(season, team => team.popularity);

    public static Task<FootballPlayer> GetMostPassingYardsPlayer(FootballSeason season) => FindLeader(season, player => player.seasonPassingTotalYards);

    public static Task<FootballPlayer> GetMostRunningYardsPlayer(FootballSeason season) => FindLeader(season, player => player.seasonRushingYards);

    public static Task<FootballPlayer> GetMostReceivingYardsPlayer(FootballSeason season) => FindLeader(season, player => player.seasonReceivingYards);

    public static Task<FootballPlayer> GetMostFieldGoalsPlayer(FootballSeason season) => FindLeader(season, player => player.seasonFgMade);

    private static int GetLineAverage(FootballTeam team, Func<FootballPlayer, int> getRating) =>
        (int)team.listPlayers.Select(getRating).Where(rating => rating > 0).DefaultIfEmpty().Average();

    private static List<FootballTeam> Rank(FootballSeason season, Func<FootballTeam, double> figure) => [.. season.listTeams.OrderByDescending(figure)];

    private static Task<FootballPlayer> FindLeader(FootballSeason season, Func<FootballPlayer, int> counter) =>
        Task.FromResult(season.getAllListPlayers().MaxByOrDefault(counter));
}
