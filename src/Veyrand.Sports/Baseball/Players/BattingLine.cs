/*
 * Works out batting measures on demand from eight raw counts, so no derived figure is stored; the
 * rates go through Ratio.Of, over at-bats alone or over at-bats plus walks.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>A batter's counts over a season or a career, and the measures that follow from them.</summary>
internal readonly record struct BattingLine(
    double AtBats, double Hits, double Doubles, double Triples, double Homeruns, double Walks, double Steals, double StealAttempts)
{
    public double Singles => Hits - Doubles - Triples - Homeruns;

    public double Obp => PerAppearance(Hits + Walks);

    public double Slugging => Ratio.Of(Bases, AtBats);

    public double RunsCreated => PerAppearance((Bases + 0.26 * Walks) * (Hits + Walks - CaughtStealing) + 0.52 * Steals);

    public double Woba =>
        PerAppearance(0.9 * Singles + 0.72 * Walks + 1.24 * Doubles + 1.56 * Triples + 1.95 * Homeruns + 0.25 * Steals - 0.5 * CaughtStealing);

    /// <summary>
    /// Hits already counts each extra-base hit once, so a double adds one more base, a triple two
    /// and a homerun three: 10 hits with 2 doubles and 1 homerun make 15.
    /// </summary>
    private double Bases => Hits + Doubles + 2 * Triples + 3 * Homeruns;

    private double CaughtStealing => StealAttempts - Steals;

    public double GetVorp(double runsPerOut) => RunsCreated - 0.8 * (AtBats - Hits) * runsPerOut;

    private double PerAppearance(double value) => Ratio.Of(value, AtBats + Walks);
}
