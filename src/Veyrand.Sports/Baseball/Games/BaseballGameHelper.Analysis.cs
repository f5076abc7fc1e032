/*
 * Turns the logs of games into box-score lines, game scores, notable players and progress towards
 * player goals. A log maps an inning number, from 1, to that inning's events in order; each side
 * has a log of its own batting, mixed with PITCHING marks that name the opposing pitcher. Batter
 * figures come from flattening a log with AllEvents and filtering by hitterId. Pitcher figures go
 * through Outing, which uses the marks to decide whom to charge.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public static partial class BaseballGameHelper
{
    /// <summary>The share of games that a team should win, going by its runs scored and allowed.</summary>
    public static double getPythagoreanProjection(BaseballTeam team)
    {
        // A team without runs gets 0, which keeps a zero divisor out of the formula. Equal runs
        // scored and allowed give 1 / (1 + 1) = 0.5.
        var scored = BaseballStatsEngine.GetTeamTotalRuns(team);
        return scored == 0 ? 0 : 1 / (1 + Math.Pow(BaseballStatsEngine.GetTeamRunsAllowed(team) / scored, 1.83));
    }

    public static List<BaseballPitcher> GetPossibleRelievers(BaseballGame game, BaseballTeam team) =>
        team.ListRelievers.FindAll(reliever => !game.GetBullpenManager(team).hasRelieverPlayed(reliever));

    /// <summary>How much the game brings a player of the team closer to a goal of this kind.</summary>
    public static int CountTowardsGoal(BaseballGame game, BaseballTeam team, BaseballPlayer player, BaseballPlayerGoalMetadata.GoalType goal)
    {
        var isHome = team.id == game.HomeTeam.id;
        // Each log belongs to the side at bat, so a home pitcher's work is found in the visitors'
        // log and the other way round.
        var (batting, pitching) = isHome ? (game.homeHitResults, game.visitorHitResults) : (game.visitorHitResults, game.homeHitResults);
        var hasWon = game.WinnerTeam.id == team.id;
        // INNINGS divides whole numbers, so 20 outs count as 6. A STEAL that ends its inning's
        // list has no event after it and therefore counts as a success.
        return goal switch
        {
            BaseballPlayerGoalMetadata.GoalType.HR => Count(hit => hit.result == GameHit.HOMERUN),
            BaseballPlayerGoalMetadata.GoalType.HITS => Count(hit => hit.IsHit()),
            BaseballPlayerGoalMetadata.GoalType.STEALS => batting.Values.Sum(CountSteals),
            BaseballPlayerGoalMetadata.GoalType.MVP => hasWon && getNotableBatter(batting) == player.id ? 1 : 0,
            BaseballPlayerGoalMetadata.GoalType.K => Outing.Read(player.id, pitching).Strikeouts,
            BaseballPlayerGoalMetadata.GoalType.INNINGS => Outing.Read(player.id, pitching).Outs / 3,
            BaseballPlayerGoalMetadata.GoalType.WINS => hasWon && team.StarterOfTheDay?.id == player.id ? 1 : 0,
            _ => 0,
        };

        // An attempt that fails is followed by the runner's out.
        int CountSteals(List<GameHit> events) => events.Index().Count(entry => entry.Item.hitterId == player.id && entry.Item.result == GameHit.STEAL
            && !(events.ElementAtOrDefault(entry.Index + 1) is { result: GameHit.OUT } next && next.hitterId == player.id));

        int Count(Func<GameHit, bool> counts) => AllEvents(batting).Count(hit => hit.hitterId == player.id && counts(hit));
    }

    /// <summary>Each player's result codes, without the strikeouts.</summary>
    public static Dictionary<string, List<int>> getMapPlayerAndHitResults(Dictionary<int, List<GameHit>> hitResults)
    {
        // PITCHING marks are not filtered out, so pitchers appear as keys too.
        var results = new Dictionary<string, List<int>>();
        foreach (var hit in AllEvents(hitResults).Where(hit => hit.result != GameHit.STRIKEOUT))
        {
            if (!results.TryGetValue(hit.hitterId, out var codes))
            {
                results[hit.hitterId] = codes = [];
            }

            codes.Add(hit.result);
        }

        return results;
    }

    /// <summary>
    /// Starts from 40, which is also the result for a null or empty list. A single, a homer, a run
    /// and an out give 40 + 2 + 6 + 3 - 2 = 49.
    /// </summary>
    public static int getGameScoreForBatter(List<int> results) => 40 + (results?.Sum(result => result switch
    {
        GameHit.OUT => -2,
        GameHit.WALK or GameHit.SINGLE or GameHit.DOUBLE or GameHit.TRIPLE or GameHit.STEAL => 2,
        GameHit.HOMERUN => 6,
        GameHit.RUN => 3,
        GameHit.STRIKEOUT => -3,
        _ => 0,
    }) ?? 0);

    public static int getGameScoreForStarter(Dictionary<int, List<GameHit>> pitchingRecord)
    {
        // Seven innings, three of them late, with 5 hits, 2 runs, 6 strikeouts and 2 walks give 50
        // + 21 + 6 - 10 - 8 + 6 - 2 = 63. A log without a first inning gives 50.
        var outing = ReadStarterOuting(pitchingRecord);
        return 50 + 3 * outing.Innings + 2 * outing.LateInnings - 2 * outing.Hits - 4 * outing.Runs + outing.Strikeouts - outing.Walks;
    }

    /// <summary>Whether the starter threw a no-hitter, and whether a perfect game; both take exactly nine innings.</summary>
    public static Pair<bool, bool> isNoHitterOrPerfectGame(Dictionary<int, List<GameHit>> pitchingRecord, BaseballPitcher pitcher, bool addStats)
    {
        var outing = ReadStarterOuting(pitchingRecord);
        var isComplete = outing.Innings == BaseballGameConsts.INNINGS_PER_MATCH;
        // The season counters go up on each call with addStats, so set it once per game. The
        // outing read is that of the man who opened the first inning; pitcher only receives the
        // credit, so it has to be the same man.
        if (addStats && isComplete)
        {
            pitcher.increaseSeasonCompleteGames();
            if (outing.Runs == 0)
            {
                pitcher.increaseSeasonShutouts();
            }
        }

        var isNoHitter = isComplete && outing.Hits == 0;
        return new(isNoHitter, isNoHitter && outing.Walks == 0);
    }

    /// <summary>The id of the batter with the most bases and runs; null when nobody has any.</summary>
    public static string getNotableBatter(Dictionary<int, List<GameHit>> hitResults) => AllEvents(hitResults)
        .Where(hit => hit.IsHit() || hit.result == GameHit.RUN)
        .GroupBy(hit => hit.hitterId)
        .MaxBy(hits => hits.Sum(hit => hit.IsHit() ? hit.result - 1 : 1))?.Key;

    /// <summary>
    /// The cast boxes the numbers so that each fills a placeholder of its own, in the order of
    /// ReadBatterLine.
    /// </summary>
    public static string getGameStatsForBatter(string format, BaseballBatter batter, Dictionary<int, List<GameHit>> hitResults) =>
        format.Format([.. ReadBatterLine(batter.id, hitResults).Cast<object>()]);

    /// <summary>The notable batter with his at-bats, hits, runs, home runs and walks.</summary>
    public static Pair<BaseballBatter, int[]> findNotableBatter(BaseballTeam winningTeam, Dictionary<int, List<GameHit>> hitResults)
    {
        // Null when nobody has a hit or a run. On a tie, MaxBy keeps the batter who came first in
        // the log.
        var batterId = getNotableBatter(hitResults);
        return new(winningTeam.getBatterById(batterId), ReadBatterLine(batterId, hitResults));
    }

    public static string getGameStatsForPitcher(string format, BaseballPitcher pitcher, Dictionary<int, List<GameHit>> pitchingRecord)
    {
        var outing = Outing.Read(pitcher.id, pitchingRecord);
        return format.Format(Strings.formatInningsPitcher(outing.Outs / 3.0), outing.Hits, outing.Runs, outing.Walks, outing.Strikeouts);
    }

    /// <summary>The first pitcher who is still on the team, with his innings, hits, runs, walks and strikeouts.</summary>
    public static Pair<BaseballPitcher, double[]> findNotablePitcher(BaseballTeam winningTeam, Dictionary<int, List<GameHit>> pitchingRecord)
    {
        BaseballPitcher pitcher = null;
        var outing = default(Outing);
        // Sorted by inning, because the walk ends for good at the first change of pitcher and a
        // dictionary promises no order.
        foreach (var hit in pitchingRecord.OrderBy(inning => inning.Key).SelectMany(inning => inning.Value))
        {
            if (hit.result == GameHit.PITCHING)
            {
                // Until a mark names somebody still on the team, pitcher stays null and the events
                // are skipped.
                pitcher ??= winningTeam.getPitcherById(hit.hitterId);
                if (pitcher != null && pitcher.id != hit.hitterId)
                {
                    break;
                }
            }
            else if (pitcher != null)
            {
                outing.Count(hit);
            }
        }

        return new(pitcher, [outing.Outs / 3.0, outing.Hits, outing.Runs, outing.Walks, outing.Strikeouts]);
    }

    private static IEnumerable<GameHit> AllEvents(Dictionary<int, List<GameHit>> hitResults) => hitResults.Values.SelectMany(events => events);

    private static int[] ReadBatterLine(string batterId, Dictionary<int, List<GameHit>> hitResults)
    {
        var events = AllEvents(hitResults).Where(hit => hit.hitterId == batterId).ToList();
        // Callers read the array by position, so its order is fixed: a single, a run, an out and a
        // walk give 2, 1, 1, 0, 1.
        var atBats = events.Count(hit => hit.result is not (GameHit.WALK or GameHit.RUN or GameHit.SACRIFICE));
        return [atBats, events.Count(hit => hit.IsHit()), Count(GameHit.RUN), Count(GameHit.HOMERUN), Count(GameHit.WALK)];

        int Count(int result) => events.Count(hit => hit.result == result);
    }

    private static Outing ReadStarterOuting(Dictionary<int, List<GameHit>> pitchingRecord)
    {
        // The opening event of inning 1 is taken to be the starter's PITCHING mark. A null log, a
        // missing inning and an empty list all fail the pattern; they are logged and yield an
        // outing of zeros.
        if (pitchingRecord?.GetValueOrDefault(1) is [var first, ..])
        {
            return Outing.Read(first.hitterId, pitchingRecord);
        }

        Logger.LogException(new ArgumentException("The log of the game has no first inning", nameof(pitchingRecord)));
        return default;
    }

    /// <summary>What happened while one pitcher was on the mound, in the innings that he began.</summary>
    private struct Outing
    {
        /// <summary>
        /// Counts PITCHING marks, so an inning begun but not finished still counts.
        /// </summary>
        public int Innings;
        /// <summary>
        /// The fifth inning and later; these are in Innings as well, so each is worth 3 + 2 = 5
        /// points to the starter.
        /// </summary>
        public int LateInnings;
        public int Outs;
        public int Hits;
        public int Runs;
        public int Walks;
        public int Strikeouts;

        public static Outing Read(string pitcherId, Dictionary<int, List<GameHit>> pitchingRecord)
        {
            var outing = default(Outing);
            foreach (var (inning, events) in pitchingRecord)
            {
                // Each list has to open with a PITCHING mark, since events before it would be
                // charged to whichever pitcher is asked about. Another man's mark ends the inning
                // but not the reading of the others: with mark A, single, out, mark B, run, A gets
                // one hit and one out, and the run is not his.
                foreach (var hit in events)
                {
                    if (hit.result != GameHit.PITCHING)
                    {
                        outing.Count(hit);
                    }
                    else if (hit.hitterId == pitcherId)
                    {
                        outing.Innings++;
                        outing.LateInnings += inning >= 5 ? 1 : 0;
                    }
                    else
                    {
                        break;
                    }
                }
            }

            return outing;
        }

        public void Count(GameHit hit)
        {
            Outs += hit.isOut() ? 1 : 0;
            Hits += hit.IsHit() ? 1 : 0;
            Runs += hit.result == GameHit.RUN ? 1 : 0;
            Walks += hit.result == GameHit.WALK ? 1 : 0;
            Strikeouts += hit.result == GameHit.STRIKEOUT ? 1 : 0;
        }
    }
}
