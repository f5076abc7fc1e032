/*
 * Builds batters, pitchers, teams and game logs for the baseball tests, with career figures simple
 * enough to work out by hand. Team fills its lists through Batter and Pitcher. Log numbers the
 * half-innings from 1 and turns each word into its position in a fixed string, so "K" becomes 8.
 */
using Veyrand.Sports.Baseball;

namespace Veyrand.Sports.Tests.Baseball;

/// <summary>Players and teams with round figures.</summary>
internal static class Ballplayers
{
    /// <summary>
    /// 130 hits in 500 at-bats make an average of .260, and 130 - 25 - 3 - 15 leaves 87 singles.
    /// </summary>
    public static BaseballBatter Batter(string position = "1B") => new()
    {
        name = "Batter",
        preferedPosition = position,
        initialGames = 150,
        initialAtBat = 500,
        initialHits = 130,
        initialDoubleHits = 25,
        initialTripleHits = 3,
        initialHomeruns = 15,
        initialBaseOnBall = 40,
        initialStrikeouts = 90,
        initialRuns = 50,
        DefenseRating = 50,
    };

    /// <summary>
    /// Over 900 innings the runs are era * 900 / 9, so 3.6 gives 360. Rounding keeps the cast from
    /// cutting off a run.
    /// </summary>
    public static BaseballPitcher Pitcher(double era = 3.6, bool isStarter = true) => new()
    {
        name = "Pitcher",
        isStarter = isStarter,
        initialInningsPlayed = 900,
        initialRuns = (int)Math.Round(era * 100),
        initialHits = 900,
        initialBaseOnBall = 220,
        initialHomeruns = 80,
        initialStrikeouts = 800,
    };

    /// <summary>A batter whose career wOBA gives exactly this rating.</summary>
    public static BaseballBatter Rated(int rating, string position = "1B") =>
        new() { name = "Rated" + rating, preferedPosition = position, initialAtBat = 9000, initialHits = 40 * (rating + 1) + 10 };

    /// <summary>
    /// Twelve batters fill the nine positions once and the first three twice. Starters come before
    /// relievers.
    /// </summary>
    public static BaseballTeam Team(int batters = 12, int starters = 4, int relievers = 2) => new("Town", "Nine", "#000000")
    {
        listBatters = [.. Enumerable.Range(0, batters).Select(index => Batter(BaseballBatter.POSITIONS_LIST[index % 9]))],
        listPitchers = [.. Enumerable.Range(0, starters + relievers).Select(index => Pitcher(isStarter: index < starters))],
    };

    /// <summary>A log from half-innings written as "A: K O 1 R": a name and a colon put a pitcher on the mound.</summary>
    public static Dictionary<int, List<GameHit>> Log(IEnumerable<string> innings) => innings.Index().ToDictionary(
        inning => inning.Index + 1,
        inning => inning.Item.Split(' ').Select(word => word.EndsWith(':')
            ? new GameHit(word[..^1], GameHit.PITCHING)
            : new GameHit("batter", "OW123HRPKSFE".IndexOf(word, StringComparison.Ordinal))).ToList());
}
