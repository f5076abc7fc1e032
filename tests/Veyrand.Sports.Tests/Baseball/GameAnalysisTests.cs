using Veyrand.Sports.Baseball;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public class GameAnalysisTests
{
    [Theory]
    [InlineData("K K K K", 40)]
    [InlineData("O O O O", 32)]
    [InlineData("H R W S F", 53)]
    public void A_batters_game_score_leaves_out_his_strikeouts(string events, int score) => Assert.Equal(
        score,
        BaseballGameHelper.getGameScoreForBatter(BaseballGameHelper.getMapPlayerAndHitResults(Ballplayers.Log([events])).GetValueOrDefault("batter")));

    [Theory]
    [InlineData(9, "A: O O O", 87, true, true, 1)]
    [InlineData(9, "A: K E K O", 89, true, true, 1)]
    [InlineData(9, "A: W O O O", 86, true, false, 1)]
    [InlineData(9, "A: 1 O O O", 85, false, false, 1)]
    [InlineData(9, "B: 1 O O O", 82, false, false, 0)]
    [InlineData(10, "A: O O O", 92, false, false, 0)]
    public void A_starters_outing_is_read_from_the_log(int innings, string lastInning, int score, bool isNoHitter, bool isPerfect, int completeGames)
    {
        var log = Ballplayers.Log(Enumerable.Repeat("A: O O O", innings - 1).Append(lastInning));
        var pitcher = Ballplayers.Pitcher();

        var feat = BaseballGameHelper.isNoHitterOrPerfectGame(log, pitcher, addStats: true);

        Assert.Equal(score, BaseballGameHelper.getGameScoreForStarter(log));
        Assert.Equal((isNoHitter, isPerfect, completeGames, completeGames), (feat.Item1, feat.Item2, pitcher.seasonCompleteGames, pitcher.seasonShutouts));
    }

    [Fact]
    public void The_lines_of_the_day_count_what_belongs_to_the_player()
    {
        var team = Ballplayers.Team();
        var (batter, starter) = (team.listBatters[0], team.listPitchers[0]);
        (batter.id, starter.id) = ("batter", "A");
        var log = Ballplayers.Log(["A: 1 S K H R F O", "A: W K B: 2 O O"]);

        Assert.Equal("9 3 1 1 1", BaseballGameHelper.getGameStatsForBatter("{0} {1} {2} {3} {4}", batter, log));
        Assert.Equal("2 1 1 2", BaseballGameHelper.getGameStatsForPitcher("{1} {2} {3} {4}", starter, log));
        Assert.Equal([4 / 3.0, 2, 1, 1, 2], BaseballGameHelper.findNotablePitcher(team, log).Item2);
        Assert.Same(batter, BaseballGameHelper.findNotableBatter(team, log).Item1);
    }
}
