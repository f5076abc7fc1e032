/*
 * Keeps the result of one scheduled game and answers questions about it: team totals, leaders, the
 * best player and whether the points add up. InitFromGame fills it from a played game and copy
 * from another score. Totals go through Sum and leaders through GetLeader, both reading the
 * dictionaries of lines keyed by player id. Team objects are dropped before a save, while lookups
 * by team id go on working because they compare with homeTeamId.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>The box score of one scheduled basketball game; both scores are 0 until it is played.</summary>
public class BasketballGameScore : PointsGameScore
{
    public BasketballTeam homeTeam;
    public BasketballTeam visitorTeam;
    public Dictionary<string, BasketGameStats> HomeTeamStats = [];
    public Dictionary<string, BasketGameStats> VisitorTeamStats = [];
    public List<int> ListQuarterHomeScores = [];
    public List<int> ListQuarterVisitorScores = [];
    public List<GameAction> ListGameActions = [];

    /// <summary>
    /// Takes over the game's dictionaries and lists by reference, so later changes to them in the
    /// game show up here too. A null game leaves the score untouched.
    /// </summary>
    public void InitFromGame(BasketballGame currentGame)
    {
        if (currentGame == null)
        {
            return;
        }

        Complete(currentGame.HomeTeam, currentGame.HomeTeamScore, currentGame.VisitorTeam, currentGame.VisitorTeamScore);
        HomeTeamStats = currentGame.homeTeamStats;
        VisitorTeamStats = currentGame.visitorTeamStats;
        ListQuarterHomeScores = currentGame.ListQuarterHomeScores;
        ListQuarterVisitorScores = currentGame.ListQuarterVisitorScores;
        ListGameActions = currentGame.ListGameActions;
    }

    /// <summary>
    /// Shares the collections with the source instead of duplicating them, so a change to a line is
    /// seen through both scores.
    /// </summary>
    public void copy(BasketballGameScore gameScore)
    {
        CopyResult(gameScore);
        HomeTeamStats = gameScore.HomeTeamStats;
        VisitorTeamStats = gameScore.VisitorTeamStats;
        ListQuarterHomeScores = gameScore.ListQuarterHomeScores;
        ListQuarterVisitorScores = gameScore.ListQuarterVisitorScores;
        ListGameActions = gameScore.ListGameActions;
    }

    /// <summary>The same as <see cref="PointsGameScore.getWinnerScore"/>.</summary>
    public int GetWinnerScore() => getWinnerScore();

    /// <summary>The same as <see cref="PointsGameScore.getLoserScore"/>.</summary>
    public int GetLoserScore() => getLoserScore();

    public BasketballTeam getHomeTeam() => homeTeam;

    public BasketballTeam GetVisitorTeam() => visitorTeam;

    public string GetBestHomePlayer() => "";

    public string GetBestVisitorPlayer() => "";

    /// <summary>
    /// From here on getHomeTeam and GetVisitorTeam return null until the fields are set again.
    /// </summary>
    public void prepareForSave() => homeTeam = visitorTeam = null;

    /// <summary>
    /// An id that isn't the home team's gives the visitors' lines, even if it belongs to neither
    /// team.
    /// </summary>
    public Dictionary<string, BasketGameStats> GetTeamStats(string teamId) => teamId == homeTeamId ? HomeTeamStats : VisitorTeamStats;

    /// <summary>
    /// Null when the player has no line in this game.
    /// </summary>
    public BasketGameStats GetPlayerGameStats(string teamId, string playerId) => GetTeamStats(teamId).GetValueOrDefault(playerId);

    /// <summary>
    /// The flag alone chooses the lines and the team is used to look up the player, so both must
    /// name the same side, as in the other two leader methods.
    /// </summary>
    public Pair<BasketballPlayer, int> GetBestScorerInTeam(BasketballTeam team, bool isHome) => GetLeader(team, isHome, line => line.PointsMade);

    public Pair<BasketballPlayer, int> GetBestRebounderInTeam(BasketballTeam team, bool isHome) => GetLeader(team, isHome, line => line.ReboundsMade);

    public Pair<BasketballPlayer, int> GetBestAssistsInTeam(BasketballTeam team, bool isHome) => GetLeader(team, isHome, line => line.assists);

    /// <summary>The id and the line of the winner's best player; an empty pair when there are no lines.</summary>
    public KeyValuePair<string, BasketGameStats> GetGameMvp(BasketballTeam winnerTeam) =>
        GetTeamStats(winnerTeam.id).OrderByDescending(entry => entry.Value.GetGamescore()).ThenByDescending(entry => entry.Value.PointsMade).FirstOrDefault();

    public int GetTotalRebounds(string teamId) => Sum(teamId, line => line.ReboundsMade);

    public int GetTotalAssists(string teamId) => Sum(teamId, line => line.assists);

    public int GetTotalThrees(string teamId) => Sum(teamId, line => line.threePointsFGMade);

    public int GetTotalSteals(string teamId) => Sum(teamId, line => line.steals);

    public int GetTotalBlocks(string teamId) => Sum(teamId, line => line.blocks);

    public int GetTotalTurnovers(string teamId) => Sum(teamId, line => line.turnovers);

    public int GetPaintShotsForTeam(string teamId) => Sum(teamId, line => line.Dunks);

    public int GetThreesForTeam(string teamId) => GetTotalThrees(teamId);

    public int GetFreeThrowsForTeam(string teamId) => Sum(teamId, line => line.freeThrowsMade);

    /// <summary>
    /// Averages the players' percentages without weighing their attempts: 1 of 2 and 1 of 10 give
    /// (0.5 + 0.1) / 2 = 0.3. A team without lines gives 0.
    /// </summary>
    public double GetFgForTeam(string teamId) => GetTeamStats(teamId).Values.Select(line => (double)line.GetFieldGoalPercentage()).DefaultIfEmpty().Average();

    /// <summary>Logs an error when the players' points don't add up to the final score.</summary>
    public void CheckGameSanity(int currentDay)
    {
        // The first pass stays silent, so a matching score logs nothing. If either side is off,
        // both are checked again with logging, because the short circuit may have skipped the
        // visitors.
        if (CheckScoreSanity(HomeTeamStats, finalHomeTeamScore, shouldLog: false) &&
            CheckScoreSanity(VisitorTeamStats, finalVisitorTeamScore, shouldLog: false))
        {
            return;
        }

        Logger.LogError("INSANITY");
        Logger.LogException(new InvalidDataException($"Score is not sane for gamescore {id} and day {currentDay} for teams {homeTeamId}/{visitorTeamId}"));
        CheckScoreSanity(HomeTeamStats, finalHomeTeamScore, shouldLog: true);
        CheckScoreSanity(VisitorTeamStats, finalVisitorTeamScore, shouldLog: true);
    }

    /// <summary>
    /// Compares the sum of the players' points with the given score; with shouldLog it logs both
    /// numbers even if they match.
    /// </summary>
    public bool CheckScoreSanity(Dictionary<string, BasketGameStats> results, int score, bool shouldLog)
    {
        var points = results.Values.Sum(line => line.PointsMade);
        if (shouldLog)
        {
            Logger.LogError($"Points calculated: {points} but score is {score}");
        }

        return points == score;
    }

    /// <summary>
    /// Adds one counter over a team's lines and gives 0 when there are none.
    /// </summary>
    private int Sum(string teamId, Func<BasketGameStats, int> counter) => GetTeamStats(teamId).Values.Sum(counter);

    private Pair<BasketballPlayer, int> GetLeader(BasketballTeam team, bool isHome, Func<BasketGameStats, int> counter)
    {
        // The pair is null when no line was found or when neither the team nor the current season
        // knows the player. The team is asked first, and a missing season counts as not found.
        var (playerId, line) = (isHome ? HomeTeamStats : VisitorTeamStats).MaxByOrDefault(entry => counter(entry.Value));

        // He may have been traded since the game.
        return line != null && (team.getBasketballPlayerById(playerId) ?? BasketballDataContainer.Instance.GetSeason()?.GetPlayerById(playerId)) is { } player
            ? new(player, counter(line))
            : null;
    }
}
