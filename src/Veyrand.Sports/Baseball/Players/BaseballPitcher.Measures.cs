/*
 * Turns a pitcher's counters into rates per inning or per nine innings, into value over
 * replacement, and into the orders used to sort a staff. Career rates divide by initial plus
 * season innings and season rates by the season's alone, through the two helpers at the end.
 * Everything is computed on reading, so the results change with each recorded out.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballPitcher
{
    public double inningsPlayed => initialInningsPlayed + seasonInningsPlayed;

    /// <summary>Earned runs per nine innings of the career; without an inning he passes for an ordinary rookie, not for a perfect pitcher.</summary>
    public double Era => inningsPlayed == 0 ? BaseballGameConsts.LEVEL_PITCHER_ROOKIE : Runs / inningsPlayed * 9;

    public double SeasonEra => PerSeasonInning(seasonRuns) * 9;

    public double Whip => PerCareerInning(Walks + Hits);

    public double SeasonWhip => PerSeasonInning(seasonWalks + seasonHits);

    public double SeasonK9 => PerSeasonInning(seasonStrikeouts * 9);

    public double SeasonBb9 => PerSeasonInning(seasonWalks * 9);

    public double SeasonHr9 => PerSeasonInning(seasonHomeruns * 9);

    public double CareerK9 => PerCareerInning(Strikeouts * 9);

    public double CareerBb9 => PerCareerInning(Walks * 9);

    public double StrikeoutsPerNine => PerCareerInning(Strikeouts) * 9;

    public double WalksPerNine => PerCareerInning(Walks) * 9;

    /// <summary>
    /// An estimate from three outs an inning: 100 innings, 90 hits and 30 walks make 420 batters.
    /// </summary>
    public double BattersFaced => 3 * inningsPlayed + Hits + Walks;

    public double OppAverage => Ratio.Of(Hits, BattersFaced);

    /// <summary>
    /// Ignores hits and runs. With 60 innings, 20 walks, 6 home runs and 50 strikeouts the sum is
    /// 38, or 0.633 an inning, which gives 3.847.
    /// </summary>
    public double SeasonFip => PerSeasonInning(3 * seasonWalks + 13 * seasonHomeruns - 2 * seasonStrikeouts) + 3.214;

    public int CareerWins => initialWins + seasonWins;

    public int CareerLoses => initialLoses + seasonLoses;

    public int CareerSaves => initialSaves + seasonSaves;

    public int CareerSaveAttempts => initialSavesAttempts + seasonSavesAttempts;

    public double CareerStrikeouts => Strikeouts;

    /// <summary>
    /// Runs saved against a fixed replacement ERA: a starter with 90 innings at 4.00 is worth about
    /// 12.3. An ERA above the replacement level makes it negative.
    /// </summary>
    public double CareerVorp => inningsPlayed * ((isStarter ? 5.231f : 5.04f) - Era) / 9;

    /// <summary>
    /// True sorts above false, and b is compared with a, so the rotation comes first.
    /// </summary>
    public static int BULLPEN_COMPARATOR(BaseballPitcher a, BaseballPitcher b) => b.IsInRotation.CompareTo(a.IsInRotation);

    /// <summary>
    /// The negated flag puts the rotation ahead of the bullpen, then the lowest ERA leads. The next
    /// comparer keeps the flag as it is and so starts with the bullpen.
    /// </summary>
    public static int STARTERS_ERA_COMPARATOR(BaseballPitcher a, BaseballPitcher b) => (!a.IsInRotation, a.SeasonEra).CompareTo((!b.IsInRotation, b.SeasonEra));

    public static int BULLPEN_ERA_COMPARATOR(BaseballPitcher a, BaseballPitcher b) => (a.IsInRotation, a.SeasonEra).CompareTo((b.IsInRotation, b.SeasonEra));

    public static int BULLPEN_ALL_STAR_COMPARATOR(BaseballPitcher a, BaseballPitcher b)
    {
        return Key(a).CompareTo(Key(b));

        // With 12 innings or fewer he is ranked as if his ERA were 10, so a few clean innings
        // can't top the list.
        static (bool, double) Key(BaseballPitcher pitcher) => (pitcher.IsInRotation, pitcher.seasonInningsPlayed > 12 ? pitcher.SeasonEra : 10);
    }

    public double GetCareerVorpOnSeasonBase() => Ratio.Of(CareerVorp, playedGames / BaseballGameConsts.SEASON_LENGTH) * 0.5;

    public double GetSeasonVorp(double leagueAverageRa9)
    {
        // Replacement level moves with the league: at an average of 4.5 it is about 5.51 for a
        // starter and 5.38 for a reliever.
        var replacementLevel = isStarter ? 1.37 * leagueAverageRa9 - 0.66 : 1.7 * leagueAverageRa9 - 2.27;
        return leagueAverageRa9 == 0 || seasonInningsPlayed == 0 ? 0 : seasonInningsPlayed * (replacementLevel - SeasonEra) / 9;
    }

    public override double GetSeasonWar(double leagueAverageRa9) => GetSeasonVorp(leagueAverageRa9) / 10;

    private double PerSeasonInning(double count) => Ratio.Of(count, seasonInningsPlayed);

    private double PerCareerInning(double count) => Ratio.Of(count, inningsPlayed);
}
