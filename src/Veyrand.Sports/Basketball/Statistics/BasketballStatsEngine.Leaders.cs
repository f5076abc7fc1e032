using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

/// <summary>Season leaders, records and league averages; a leader needs a figure above 0, and ties go to the first.</summary>
public static partial class BasketballStatsEngine
{
    private const int AnyPosition = -1;

    public static List<BasketballPlayer> GetListEligiblePlayers(BasketballSeason season, bool shouldFilter)
    {
        var fewestGames = shouldFilter && season.currentDay > 9 ? season.HalveIfShort(season.currentDay / 2) : 0;
        return season.GetAllListPlayers().FindAll(player => player.seasonGames >= fewestGames);
    }

    public static BasketballPlayer GetBestScorer(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetSeasonPointsMade());

    public static BasketballPlayer GetBest3Shooter(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.Get3SeasonFieldGoalPercentage());

    public static BasketballPlayer GetBestRebounder(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetSeasonRebounds());

    public static BasketballPlayer GetBestAssister(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.SeasonAssists);

    public static BasketballPlayer GetBestStealer(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetSeasonStealsPerGame());

    public static BasketballPlayer GetBestBlocker(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetSeasonBlocksPerGame());

    public static Task<BasketballPlayer> GetBestScorer(BasketballSeason season) => FindLeader(season, GetBestScorer);

    public static Task<BasketballPlayer> GetBest3Shooter(BasketballSeason season) => FindLeader(season, GetBest3Shooter);

    public static Task<BasketballPlayer> GetBestRebounder(BasketballSeason season) => FindLeader(season, GetBestRebounder);

    public static Task<BasketballPlayer> GetBestAssister(BasketballSeason season) => FindLeader(season, GetBestAssister);

    public static Task<BasketballPlayer> GetBestStealer(BasketballSeason season) => FindLeader(season, GetBestStealer);

    public static Task<BasketballPlayer> GetBestBlocker(BasketballSeason season) => FindLeader(season, GetBestBlocker);

    public static BasketballPlayer GetPlayerMostSeasonTripleDoubles(List<BasketballPlayer> players) =>
        players.MaxByOrDefault(player => player.SeasonTripleDoubles);

    public static BasketballPlayer GetPlayerMostTripleDoubles(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.TotalTripleDoubles);

    public static BasketballPlayer GetPlayerMostFreeThrowsMade(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.TotalFreeThrowsMade);

    /// <summary>Unlike the others, somebody even when nobody has scored.</summary>
    public static BasketballPlayer GetBestCareerScorer(List<BasketballPlayer> players) => players.MaxBy(player => player.GetTotalPointsMade());

    public static BasketballPlayer GetBestCareerRebounder(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalRebounds());

    public static BasketballPlayer GetBestCareerAssists(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalAssists());

    public static BasketballPlayer GetBestCareerSteals(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalSteals());

    public static BasketballPlayer GetBestCareerBlocker(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalBlocks());

    public static BasketballPlayer GetBestCareerThrees(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalThrees());

    public static BasketballPlayer GetMostGamePointsPlayer(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.MaxPoints);

    public static BasketballPlayer GetMostGameReboundsPlayer(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.MaxRebounds);

    public static BasketballPlayer GetMostGameAssistsPlayer(List<BasketballPlayer> players) => players.MaxByOrDefault(player => player.MaxAssists);

    public static double GetWarAverageAmongStarters(BasketballSeason season) => Mean(GetStarters(season), player => player.GetSeasonWar(season.currentDay));

    public static double GetWarAverageAtPosition(BasketballSeason season, int position) =>
        Mean(GetPlayersAt(season, position), player => player.GetSeasonWar(season.currentDay));

    public static double GetDraftRatingAmongStarters(BasketballSeason season) => Mean(GetStarters(season), BasketballRatingHelper.GetDraftRating);

    public static double GetDraftRatingAverageAtPosition(BasketballSeason season, int position) =>
        Mean(GetPlayersAt(season, position), BasketballRatingHelper.GetDraftRating);

    private static Task<BasketballPlayer> FindLeader(BasketballSeason season, Func<List<BasketballPlayer>, BasketballPlayer> findBest) =>
        Task.FromResult(findBest(GetListEligiblePlayers(season, shouldFilter: true)));

    private static IEnumerable<BasketballPlayer> GetStarters(BasketballSeason season) => season.ListTeams.SelectMany(team => team.GetStarters());

    private static IEnumerable<BasketballPlayer> GetPlayersAt(BasketballSeason season, int position) =>
        season.GetAllListPlayers().Where(player => position == AnyPosition || player.Position == position);

    private static double Mean(IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, double> figure) =>
        players.Select(figure).DefaultIfEmpty().Average();
}
