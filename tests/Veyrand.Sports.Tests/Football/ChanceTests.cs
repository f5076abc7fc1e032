using Veyrand.Sports.Football;
using Xunit;

namespace Veyrand.Sports.Tests.Football;

public class ChanceTests
{
    [Theory]
    [InlineData(0.6, 0.5, 0.5, 0.6, 0.6, 0.5455, 0.55)]
    [InlineData(0.6, 0.4, 0.4, 0.6923, 0.6, 0.5, 0.5)]
    [InlineData(0.3, 0.3, 0.25, 0.5, 0.3553, 0.3, 0.3)]
    public void Two_strengths_make_one_chance(double one, double other, double league, double log5, double againstLeague, double basic, double average)
    {
        Assert.Equal(log5, LumenorStatsHelper.getLog5Probability(one, other), 4);
        Assert.Equal(againstLeague, LumenorStatsHelper.getAdvancedLog5Probability(one, other, league), 4);
        Assert.Equal(basic, LumenorStatsHelper.getBasicProbability(one, other), 4);
        Assert.Equal(average, LumenorStatsHelper.getAverage(one, other), 4);
    }
}
