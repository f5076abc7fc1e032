using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public class PlateAppearanceTests
{
    private const int Trials = 100_000;

    [Theory]
    [InlineData(0, 3.6, 0.26)]
    [InlineData(2, 3.6, 0.34)]
    [InlineData(2, 1.0, 0.20)]
    [InlineData(-1, 3.6, 0.24)]
    public void Outcomes_meet_the_probabilities_worked_out_by_hand(int balance, double era, double league)
    {
        // Both are fresh (energy 100, morale 50), right-handed and out of position; the defence is rated 70.
        const double Faced = (2700 + 900 + 220) * 1.065;
        const double Appearances = 540 * 0.925;
        const double Opponent = 900 / Faced;
        var odds = Opponent * 0.26 / league;
        var hit = Math.Min(1.15 * 0.26, odds / (odds + (1 - Opponent) * 0.74 / (1 - league)) - 0.02);
        var homerun = 3.25 * 15 / Appearances + 0.5 * 80 / Faced;
        var triple = 3 / Appearances + 0.12 * Opponent;
        var twoBases = 25 / Appearances + 0.087 * Opponent;
        var walk = 220 / 2700.0 / (220 / 2700.0 + 1 - 40 / 540.0);
        var strikeout = 800 / 2700.0 / (800 / 2700.0 + 1 - 90 / 540.0);
        var inPlay = (1 - hit) * (1 - walk) * (1 - strikeout);

        var results = Draw(Ballplayers.Pitcher(era), balance, defense: 70);

        AssertShare(hit * homerun, results, GameHit.HOMERUN);
        AssertShare(hit * triple, results, GameHit.TRIPLE);
        AssertShare(hit * twoBases, results, GameHit.DOUBLE);
        AssertShare(hit * (1 - homerun - triple - twoBases), results, GameHit.SINGLE);
        AssertShare((1 - hit) * walk, results, GameHit.WALK);
        AssertShare((1 - hit) * (1 - walk) * strikeout, results, GameHit.STRIKEOUT);
        AssertShare(inPlay * 0.412, results, GameHit.SACRIFICE);
        AssertShare(inPlay * 0.588, results, GameHit.OUT);
    }

    [Fact]
    public void A_pitcher_without_innings_is_hit_like_the_rest_of_the_league()
    {
        var results = Draw(new BaseballPitcher(), balance: 0, defense: 50);
        AssertShare(0.248, results, GameHit.SINGLE, GameHit.DOUBLE, GameHit.TRIPLE, GameHit.HOMERUN);
        Assert.Contains(GameHit.WALK, results);
        Assert.Contains(GameHit.STRIKEOUT, results);
    }

    [Theory]
    [InlineData(16, 0)]
    [InlineData(17, 0.26)]
    public void From_the_seventeenth_inning_anybody_can_hit(int inning, double share) => AssertShare(
        share, Draw(Ballplayers.Pitcher(), 0, 50, new BaseballBatter(), inning), GameHit.SINGLE, GameHit.DOUBLE, GameHit.TRIPLE, GameHit.HOMERUN);

    [Fact]
    public void Errors_and_steals_meet_their_odds()
    {
        RandomExtension.Seed(2);
        List<BaseballBatter> butterfingers = [new() { DefenseRating = 20 }];
        AssertShare(0.07, Repeat(() => BaseballGameHelper.isItAnError(butterfingers, null).Item1 ? 1 : 0), 1);
        AssertShare(0.765 / 0.7 / (0.765 / 0.7 + 0.015 / 0.3), Repeat(() => BaseballGameHelper.tryToStealBase(null, 100, null) ? 1 : 0), 1);
    }

    private static List<int> Draw(BaseballPitcher pitcher, int balance, int defense, BaseballBatter batter = null, int inning = 1)
    {
        RandomExtension.Seed(1);
        batter ??= Ballplayers.Batter();
        return Repeat(() => BaseballGameHelper.getHitResult(
            batter, pitcher, 0, 0, inning, defense, balance, 0, isPlayerTeam: false, 0, 0, gameConfig: null, isUsingAutoBalanceV3: false));
    }

    private static List<int> Repeat(Func<int> draw) => [.. Enumerable.Range(0, Trials).Select(_ => draw())];

    private static void AssertShare(double expected, List<int> results, params int[] codes) =>
        Assert.Equal(expected, results.Count(codes.Contains) / (double)Trials, tolerance: 4 * Math.Sqrt(expected * (1 - expected) / Trials));
}
