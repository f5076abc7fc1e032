using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class TraderTests
{
    [Theory]
    [InlineData(new int[0], new[] { 80 }, new int[0], new int[0], Trader.Impossible)]
    [InlineData(new[] { 99 }, new[] { 95 }, new int[0], new int[0], Trader.Impossible)]
    [InlineData(new[] { 87 }, new[] { 86 }, new int[0], new int[0], 0)]
    [InlineData(new[] { 87 }, new[] { 85 }, new int[0], new[] { 0 }, 193 + 207 - 144)]
    [InlineData(new[] { 90, 70 }, new[] { 92 }, new int[0], new int[0], 241 - 172)]
    [InlineData(new[] { 90, 90, 90 }, new[] { 92 }, new int[0], new int[0], 241 - 438)]
    [InlineData(new[] { 90 }, new[] { 92 }, new[] { 1 }, new int[0], 241 - 163 - 61)]
    public void The_asked_team_weighs_a_trade(int[] offered, int[] wanted, int[] offeredPicks, int[] wantedPicks, int deficit)
    {
        static FixedPlayer[] Rated(int[] ratings) => Array.ConvertAll(ratings, rating => new FixedPlayer(rating));

        Assert.Equal(
            deficit,
            Trader.IsTradeAcceptableForSecondTeam(new SeasonConfig(), Rated(offered), Rated(wanted), null, [.. offeredPicks], [.. wantedPicks], 10, 10));
    }

    [Theory]
    [InlineData(null, null, 1, true)]
    [InlineData(8, null, 1, true)]
    [InlineData(13, null, 10, true)]
    [InlineData(14, null, 10, false)]
    [InlineData(30, 12, 10, true)]
    [InlineData(5, 33, 40, false)]
    public void An_overpaid_player_is_not_wanted(int? salary, int? nextSalary, int price, bool isFair)
    {
        static SportsContract Paying(int? money) => money == null ? null : new SportsContract(2, money.Value, isExtension: false, isMinorTeam: false);

        Assert.Equal(isFair, Trader.IsContractFair(new FixedPlayer(price: price) { currentContract = Paying(salary), nextContract = Paying(nextSalary) }));
    }
}
