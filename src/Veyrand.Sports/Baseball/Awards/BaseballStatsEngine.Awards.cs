using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public static partial class BaseballStatsEngine
{
    /// <summary>What a batter needs for the batting title.</summary>
    public const int QualifyingAtBats = 3 * BaseballGameConsts.SEASON_LENGTH;

    private const int QualifyingInnings = BaseballGameConsts.SEASON_LENGTH;
    private const int AllStarRelievers = 4;
    private const int MvpRunnersUp = 3;

    public static Pair<BaseballTeam, BaseballPitcher> GetBestPitcherPlayerWeek(BaseballSeason season) =>
        season.WithTeam(season.allListPitchers.MaxBy(pitcher => pitcher.lastGameScore));

    public static Pair<BaseballTeam, BaseballBatter> GetBestBatterPlayerWeek(BaseballSeason season) =>
        season.WithTeam(season.allListBatters.MaxBy(batter => batter.lastGameScore));

    public static Pair<BaseballTeam, BaseballPitcher> GetPitcherOfMonth(BaseballSeason season) =>
        season.WithTeam(PitchersByVorp(season, getAverageRuns9Average(season)).FirstOrDefault(pitcher => pitcher.isStarter));

    public static Pair<BaseballTeam, BaseballBatter> GetBatterOfMonth(BaseballSeason season) =>
        season.WithTeam(season.allListBatters.Where(batter => batter.seasonGames > 10).MaxBy(batter => batter.SeasonOps));

    public static List<Pair<BaseballTeam, BaseballBatter>> getAllStarBatters(BaseballSeason season, bool forYoungPlayers) =>
    [
        .. AgeGroup(season.allListBatters, forYoungPlayers)
            .OrderByDescending(batter => batter.SeasonRunsCreated)
            .Take(BaseballGameConsts.BATTING_LINEUP_COUNT)
            .Select(season.WithTeam),
    ];

    public static List<Pair<BaseballTeam, BaseballPitcher>> getAllStarPitchers(BaseballSeason season, bool forYoungPlayers)
    {
        var eligible = AgeGroup(season.allListPitchers, forYoungPlayers).OrderByDescending(pitcher => pitcher.seasonQualityStartsCount).ToList();
        var bullpen = eligible.Order(Comparer<BaseballPitcher>.Create(BaseballPitcher.BULLPEN_ALL_STAR_COMPARATOR)).Take(AllStarRelievers);
        return [.. eligible.Take(BaseballGameConsts.IDEAL_STARTERS_COUNT).Concat(bullpen).Select(season.WithTeam)];
    }

    public static Pair<BaseballTeam, BaseballPitcher> getMvpPitcher(BaseballSeason season, double leagueAverageRa9) =>
        season.WithTeam(PitchersByVorp(season, leagueAverageRa9).FirstOrDefault());

    public static Pair<BaseballTeam, BaseballPitcher> getCloserYear(BaseballSeason season, double leagueAverageRa9) =>
        season.WithTeam(PitchersByVorp(season, leagueAverageRa9).FirstOrDefault(pitcher => !pitcher.isStarter));

    public static List<BaseballPitcher> getPitcherMvpCandidates(BaseballSeason season, double leagueAverageRa9) =>
        [.. PitchersByVorp(season, leagueAverageRa9).Skip(1).Take(MvpRunnersUp)];

    public static Pair<BaseballTeam, BaseballBatter> getBatterMvp(BaseballSeason season, double leagueAverageRunsPerOut) =>
        season.WithTeam(season.allListBatters.MaxBy(batter => batter.GetSeasonVorp(leagueAverageRunsPerOut)));

    public static List<BaseballBatter> getBatterMvpCandidates(BaseballSeason season) =>
        [.. season.allListBatters.OrderByDescending(batter => batter.SeasonRunsCreated).Skip(1).Take(MvpRunnersUp)];

    public static BaseballBatter GetBatterRookieOfTheYear(BaseballSeason season) =>
        season.allListBatters.Where(batter => batter.CanBeRookieOfTheYear()).MaxBy(batter => batter.SeasonRunsCreated);

    public static BaseballPitcher GetPitcherRookieOfTheYear(BaseballSeason season)
    {
        var leagueRa9 = getAverageRuns9Average(season);
        return season.allListPitchers.Where(pitcher => pitcher.isStarter && pitcher.CanBeRookieOfTheYear())
            .MaxBy(pitcher => pitcher.GetSeasonWar(leagueRa9));
    }

    public static List<Pair<BaseballBatter, int>> getTripleCrownBatters(BaseballSeason season) => GetCrowns(
        GetQualifiedBatters(season),
        (BaseballBatter.BATTER_TITLE_BATTING_TITLE, batter => batter.SeasonAverage),
        (BaseballBatter.BATTER_TITLE_RBI_TITLE, batter => batter.seasonRbi),
        (BaseballBatter.BATTER_TITLE_HR_TITLE, batter => batter.seasonHomeruns));

    public static List<Pair<BaseballPitcher, int>> getTripleCrownPitchers(BaseballSeason season) => GetCrowns(
        GetQualifiedPitchers(season),
        (BaseballPitcher.PITCHER_TITLE_ERA_TITLE, pitcher => -pitcher.SeasonEra),
        (BaseballPitcher.PITCHER_TITLE_WINS_TITLE, pitcher => pitcher.seasonWins),
        (BaseballPitcher.PITCHER_TITLE_K_TITLE, pitcher => pitcher.seasonStrikeouts));

    /// <summary>The batters who have played enough for a title.</summary>
    public static List<BaseballBatter> GetQualifiedBatters(BaseballSeason season) =>
        season.allListBatters.FindAll(batter => batter.seasonAtBat >= QualifyingAtBats);

    public static List<BaseballPitcher> GetQualifiedPitchers(BaseballSeason season) =>
        season.allListPitchers.FindAll(pitcher => pitcher.seasonInningsPlayed >= QualifyingInnings);

    // Each ranking starts from the one before, which thereby breaks its ties.
    private static List<Pair<T, int>> GetCrowns<T>(List<T> players, params (int Title, Func<T, double> Key)[] crowns)
    {
        var winners = new List<Pair<T, int>>();
        foreach (var (title, key) in crowns)
        {
            players = [.. players.OrderByDescending(key)];
            winners.AddRange(players.Take(1).Select(winner => new Pair<T, int>(winner, title)));
        }

        return winners;
    }

    private static IEnumerable<BaseballPitcher> PitchersByVorp(BaseballSeason season, double leagueAverageRa9) =>
        season.allListPitchers.OrderByDescending(pitcher => pitcher.GetSeasonVorp(leagueAverageRa9));

    private static List<T> AgeGroup<T>(List<T> players, bool isYoung)
        where T : BaseballPlayer => players.FindAll(player => player.age <= BaseballGameConsts.ALL_STAR_GAME_WM_FORMAT_AGE == isYoung);
}
