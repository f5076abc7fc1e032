/*
 * Finds the season's leading player in each statistic. Each public method hands Leader a list from
 * the season and a key, and the player with the largest key wins. The work is done synchronously
 * and the task returned is already complete.
 */
namespace Veyrand.Sports.Baseball;

public static partial class BaseballStatsEngine
{
    public static Task<BaseballBatter> GetBestBattingAveragePlayer(BaseballSeason season) => Leader(season.allListBatters, batter => batter.SeasonAverage);

    public static Task<BaseballBatter> GetBestRunsPlayer(BaseballSeason season) => Leader(season.allListBatters, batter => batter.seasonRuns);

    public static Task<BaseballBatter> GetBestHrPlayer(BaseballSeason season) => Leader(season.allListBatters, batter => batter.seasonHomeruns);

    public static Task<BaseballBatter> GetBestRbiPlayer(BaseballSeason season) => Leader(season.allListBatters, batter => batter.seasonRbi);

    public static Task<BaseballBatter> GetBestStealsPlayer(BaseballSeason season) => Leader(season.allListBatters, batter => batter.seasonSteals);

    public static Task<BaseballPitcher> GetBestStrikeoutsPlayer(BaseballSeason season) => Leader(season.allListPitchers, pitcher => pitcher.seasonStrikeouts);

    public static Task<BaseballPitcher> GetBestWinsPlayer(BaseballSeason season) => Leader(season.allListPitchers, pitcher => pitcher.seasonWins);

    public static Task<BaseballPitcher> GetBestSavesPlayer(BaseballSeason season) => Leader(season.allListPitchers, pitcher => pitcher.seasonSaves);

    /// <summary>
    /// The key is negated because the lowest ERA leads: 2.5 and 4.0 become -2.5 and -4.0, and -2.5
    /// is the larger.
    /// </summary>
    public static Task<BaseballPitcher> GetBestEraPlayer(BaseballSeason season) => Leader(PitchersWithAnInning(season), pitcher => -pitcher.SeasonEra);

    public static Task<BaseballPitcher> GetBestWhipPlayer(BaseballSeason season) => Leader(PitchersWithAnInning(season), pitcher => -pitcher.SeasonWhip);

    /// <summary>
    /// Without this floor a pitcher who has hardly pitched could lead with a rate of 0. FindAll
    /// builds a new list, so the season's own stays as it is.
    /// </summary>
    private static List<BaseballPitcher> PitchersWithAnInning(BaseballSeason season) =>
        season.allListPitchers.FindAll(pitcher => pitcher.seasonInningsPlayed >= 1);

    /// <summary>
    /// Of equal keys the first in the list wins, and an empty list gives a task whose result is
    /// null, which callers must expect.
    /// </summary>
    private static Task<T> Leader<T>(List<T> players, Func<T, double> key) => Task.FromResult(players.MaxBy(key));
}
