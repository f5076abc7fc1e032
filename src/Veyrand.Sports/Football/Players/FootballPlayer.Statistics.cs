/*
 * Reads the raw counters and turns them into totals, shares and averages per try. Season figures
 * are plain quotients, while some career ones also add PotentialBonus and TrainingBonus, which is
 * how growth and training reach the ratings and the duels. Shares are fractions around 0 to 1,
 * despite the word percentage in their names, so callers multiply by 100 where they need points.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>Career and season figures as shares and averages; one without a divisor is 0.</summary>
public partial class FootballPlayer
{
    public int getPassingAttempts() => careerPassingAttempts;

    public int getPassingMade() => careerPassingMade;

    public int getPassingYards() => careerPassingTotalYards;

    public int getQuaterbackSacks() => careerPassingSacks;

    /// <summary>
    /// A player without interceptions in his passing career is answered with his defensive ones,
    /// which is what lets tryToIntercept ask a defender through this method.
    /// </summary>
    public int getPassingInterceptions() => careerPassingInterceptions != 0 ? careerPassingInterceptions : careerDefenseInterceptions;

    /// <summary>
    /// Without a completed pass the answer is 0 and the bonuses do not count, even if there were
    /// attempts.
    /// </summary>
    public double GetPassingPercentage() => careerPassingMade == 0 ? 0 : GetTrainedShare(careerPassingMade, careerPassingAttempts, 150);

    public double GetSeasonPassingPercentage() => Ratio.Of(seasonPassingMade, seasonPassingAttempts);

    /// <summary>
    /// Unlike the other averages this one falls back to 1, and tryToMakePass multiplies by it.
    /// </summary>
    public double getPassingYardsAverage() => careerPassingMade == 0 ? 1 : Ratio.Of(careerPassingTotalYards, careerPassingMade);

    public double getSeasonPassingYardsAverage() => Ratio.Of(seasonPassingTotalYards, seasonPassingMade);

    public int getReceivingYards() => careerReceivingYards;

    public int getReceivingTargets() => careerReceivingTargets;

    public int getReceivingReceptions() => careerReceivingReceptions;

    public double getReceivingPercentage() => GetTrainedShare(careerReceivingReceptions, careerReceivingTargets, 200);

    public double getReceivingAverageYards() => Ratio.Of(careerReceivingYards, careerReceivingReceptions);

    public double getSeasonReceivingPercentage() => Ratio.Of(seasonReceivingReceptions, seasonReceivingTargets);

    public double getSeasonReceivingYardsAverage() => Ratio.Of(seasonReceivingYards, seasonReceivingReceptions);

    public int getRushingYards() => careerRushingYards;

    public int getRushingAttempts() => careerRushingAttempts;

    /// <summary>
    /// Takes no bonus, so neither growth nor training moves the running rating built on it.
    /// </summary>
    public double getRushingYardsAverage() => Ratio.Of(careerRushingYards, careerRushingAttempts);

    public double getSeasonRushingAverageYards() => Ratio.Of(seasonRushingYards, seasonRushingAttempts);

    public int getFieldGoalAttempts() => careerFgAttempts;

    public int getFieldGoalMade() => careerFgMade;

    /// <summary>
    /// The larger divisor makes a point of PotentialBonus worth 0.005 here, against about 0.0067
    /// for passing.
    /// </summary>
    public double getFieldGoalSuccessPercentage() => GetTrainedShare(careerFgMade, careerFgAttempts, 200);

    public double getFieldGoalYardsAverage() => Ratio.Of(careerFgYards, careerFgMade);

    public double getSeasonFieldGoalSuccessPercentage() => Ratio.Of(seasonFgMade, seasonFgAttempts);

    public double getSeasonFieldGoalYardsAverage() => Ratio.Of(seasonFgYards, seasonFgMade);

    public int getPuntYards() => careerPuntsYards;

    public int getPuntsMade() => careerPuntsMade;

    /// <summary>
    /// The bonuses are added in yards: 4000 yards in 100 punts with a PotentialBonus of 4 and a
    /// TrainingBonus of 10 give 40 + 2 + 0.1 = 42.1.
    /// </summary>
    public double getPuntYardsAverage() =>
        careerPuntsYards == 0 ? 0 : Ratio.Of(careerPuntsYards, careerPuntsMade) + PotentialBonus * 0.5 + TrainingBonus / 100.0;

    public double GetSeasonPuntYardsAverage() => Ratio.Of(seasonPuntsYards, seasonPuntsMade);

    public int getDefenseSacks() => careerDefenseSacks;

    /// <summary>
    /// 60 of 100 with a PotentialBonus of 3, a divisor of 150 and a TrainingBonus of 5 give 0.6 +
    /// 0.02 + 0.05 = 0.67. Nothing caps the sum: bonuses can push it over 1, and a negative
    /// PotentialBonus pulls it down.
    /// </summary>
    private double GetTrainedShare(int made, int tries, double potentialDivisor) =>
        tries == 0 ? 0 : (double)made / tries + PotentialBonus / potentialDivisor + TrainingBonus / 100.0;
}
