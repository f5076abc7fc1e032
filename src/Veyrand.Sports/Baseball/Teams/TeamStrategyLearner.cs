/*
 * Picks the statistic that orders the batting lineup and adapts the pick to results. The four
 * scores start at random, and each game moves the score in charge by one point, so a strategy that
 * keeps losing gives way to the next best. The LINEUP_STRAT constants double as indexes into names
 * and into the scores array, so all three must keep the same order.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Baseball;

/// <summary>Keeps a score for each of four hitting statistics; the best one orders the lineup and answers for the result.</summary>
public class TeamStrategyLearner : IStrategyLearner
{
    public const int LINEUP_STRAT_OPS = 0;
    public const int LINEUP_STRAT_OBP = 1;
    public const int LINEUP_STRAT_SLG = 2;
    public const int LINEUP_STRAT_WOBA = 3;

    private static readonly string[] names = ["OPS", "OBP", "SLG", "WOBA"];

    private int lineupOpsEfficiency = RandomExtension.NextInt(0, 3);
    private int lineupObpEfficiency = RandomExtension.NextInt(0, 3);
    private int lineupSlgEfficiency = RandomExtension.NextInt(0, 3);
    private int lineupWobaEfficiency = RandomExtension.NextInt(0, 3);

    public void onGameEnd(bool win)
    {
        var change = win ? 1 : -1;
        switch (getLineupSortStrategy())
        {
            case LINEUP_STRAT_OPS:
                lineupOpsEfficiency += change;
                break;
            case LINEUP_STRAT_OBP:
                lineupObpEfficiency += change;
                break;
            case LINEUP_STRAT_SLG:
                lineupSlgEfficiency += change;
                break;
            case LINEUP_STRAT_WOBA:
                lineupWobaEfficiency += change;
                break;
        }
    }

    public int getLineupSortStrategy()
    {
        int[] scores = [lineupOpsEfficiency, lineupObpEfficiency, lineupSlgEfficiency, lineupWobaEfficiency];
        // IndexOf finds the first match, so ties go to the lower constant: scores of 2, 2, 1, 0
        // pick OPS, and after a loss 1, 2, 1, 0 pick OBP.
        return Array.IndexOf(scores, scores.Max());
    }

    public string getLineupStrategyName() => names[getLineupSortStrategy()];
}
