/*
 * Passes the probability formulas on to BaseballGameHelper, so that both sports share them, and
 * adds a plain mean.
 */
using Veyrand.Sports.Baseball;

namespace Veyrand.Sports.Football;

/// <summary>Ways to combine the strengths of two opponents into one chance.</summary>
public static class LumenorStatsHelper
{
    public static double getLog5Probability(double pa, double pb) => BaseballGameHelper.getLog5Probability(pa, pb);

    public static double getAdvancedLog5Probability(double pa, double pb, double avg) => BaseballGameHelper.getAdvancedLog5Probability(pa, pb, avg);

    public static double getBasicProbability(double max, double min) => BaseballGameHelper.getBasicProbability(max, min);

    /// <summary>
    /// Weighs both values equally: 0.6 and 0.3 give 0.45.
    /// </summary>
    public static double getAverage(double pa, double pb) => (pa + pb) * 0.5;
}
