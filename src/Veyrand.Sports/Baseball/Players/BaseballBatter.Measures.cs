/*
 * Turns a batter's counters into averages, OPS, wOBA, runs created and value over replacement.
 * Career figures add the initial and season counters, while season figures read the season ones
 * alone. Most go through a BattingLine built anew at each read, so they follow the counters at
 * once and need no refresh.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballBatter
{
    /// <summary>
    /// Career VORP uses this fixed rate, while season VORP takes the league's rate from the caller.
    /// </summary>
    private const double HistoricRunsPerOut = 0.1788888888888889;

    public int LineupValue => morale + 35 * playerLevel + energy + 7 * PotentialBonus;

    public double AtBat => initialAtBat + seasonAtBat;

    public double DoubleHits => initialDoubleHits + seasonDoubleHits;

    public double TripleHits => initialTripleHits + seasonTripleHits;

    public double Rbi => initialRbi + seasonRbi;

    public double Steals => initialSteals + seasonSteals;

    public double StealAttempts => initialStealsAttempts + seasonStealsAttempts;

    public double Singles => CareerLine.Singles;

    public double SeasonSingles => SeasonLine.Singles;

    public double Average => Ratio.Of(Hits, AtBat);

    public double SeasonAverage => Ratio.Of(seasonHits, seasonAtBat);

    public double Obp => CareerLine.Obp;

    /// <summary>
    /// Without an at-bat this is 0, even if he has walked.
    /// </summary>
    public double SeasonObp => seasonAtBat == 0 ? 0 : SeasonLine.Obp;

    public double SluggingAverage => CareerLine.Slugging;

    public double SeasonSluggingAverage => SeasonLine.Slugging;

    public double CareerOps => Obp + SluggingAverage;

    public double SeasonOps => SeasonObp + SeasonSluggingAverage;

    public double CareerRunsCreated => CareerLine.RunsCreated;

    public double SeasonRunsCreated => SeasonLine.RunsCreated;

    public double StealPercentage => Ratio.Of(Steals, StealAttempts);

    public double SeasonStealPercentage => Ratio.Of(seasonSteals, seasonStealsAttempts);

    public double CareerWoba => CareerLine.Woba;

    public double SeasonWoba => SeasonLine.Woba;

    private BattingLine CareerLine => new(AtBat, Hits, DoubleHits, TripleHits, Homeruns, Walks, Steals, StealAttempts);

    private BattingLine SeasonLine =>
        new(seasonAtBat, seasonHits, seasonDoubleHits, seasonTripleHits, seasonHomeruns, seasonWalks, seasonSteals, seasonStealsAttempts);

    /// <summary>Best first; the season counts once it has 25 at-bats.</summary>
    public static int LINEUP_WOBA_COMPARATOR(BaseballBatter a, BaseballBatter b)
    {
        // Comparing b with a puts the highest wOBA first.
        return Woba(b).CompareTo(Woba(a));

        // At 24 at-bats the career still decides; at 25 the season does.
        static double Woba(BaseballBatter batter) => batter.seasonAtBat < 25 ? batter.CareerWoba : batter.SeasonWoba;
    }

    /// <summary>
    /// 100 is the league average: .352 in a league of .320 gives 110.
    /// </summary>
    public double getSeasonWobaPlus(double leagueAverageWoba) => Ratio.Of(SeasonWoba * 100, leagueAverageWoba);

    public double GetSeasonVorp(double leagueAverageRunsPerOut) => seasonAtBat == 0 ? 0 : SeasonLine.GetVorp(leagueAverageRunsPerOut);

    /// <summary>For a batter the league's figure is its runs per out.</summary>
    public override double GetSeasonWar(double leagueAverageRa9) => GetSeasonVorp(leagueAverageRa9) / 10;

    public double GetCareerVorp() => CareerLine.GetVorp(HistoricRunsPerOut);

    public double GetCareerVorpOnSeasonBase() => Ratio.Of(GetCareerVorp(), playedGames / BaseballGameConsts.SEASON_LENGTH) * 2;
}
