using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>Ways to combine the strengths of two opponents into one chance.</summary>
public static class LumenorStatsHelper
{
    public static double getLog5Probability(double pa, double pb) => Ratio.Of(pa - pa * pb, pa + pb - 2 * pa * pb);

    public static double getAdvancedLog5Probability(double pa, double pb, double avg)
    {
        var success = Ratio.Of(pa * pb, avg);
        return Ratio.Of(success, success + Ratio.Of((1 - pa) * (1 - pb), 1 - avg));
    }

    public static double getBasicProbability(double max, double min) => Ratio.Of(max, 1 - min + max);

    public static double getAverage(double pa, double pb) => (pa + pb) * 0.5;
}
