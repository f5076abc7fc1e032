/*
 * Computes skill ratings from career figures, without storing anything. Passing, receiving,
 * running, sacks, field goals and punts are laid out on a scale of 80, which GetPlayerRating later
 * stretches to 100; the two line ratings are already on 100. Most formulas have no upper limit of
 * their own and rely on that method's clamp.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>Turns a football player's career figures into a rating for each skill.</summary>
public static class FootballRatingHelper
{
    /// <summary>
    /// A share of 0.75 gives (75 + 20) * 0.8 = 76; without completions 16 remains.
    /// </summary>
    public static int GetPassingRating(FootballPlayer player) => (int)((player.GetPassingPercentage() * 100 + 20) * 0.8);

    public static int GetPassingRatingForDisplay(FootballPlayer player) => (int)(player.GetPassingPercentage() * 100) switch
    {
        < 60 => 19,
        < 64 => 39,
        < 68 => 59,
        _ => 79,
    };

    /// <summary>
    /// Works on the raw counts, so growth and training do not show in this rating.
    /// </summary>
    public static int getReceivingRating(FootballPlayer player) =>
        player.careerReceivingTargets == 0 ? 0 : (int)(((double)player.careerReceivingReceptions / player.careerReceivingTargets * 100 + 15) * 0.8);

    /// <summary>
    /// The cast applies to the average before the multiplication: 4.9 yards count as 4 and give 48.
    /// </summary>
    public static int getRunningRating(FootballPlayer player) => (int)player.getRushingYardsAverage() * 12;

    /// <summary>
    /// Steps by career sacks per game played; fewer than one a game rates 0.
    /// </summary>
    public static int getSacksRating(FootballPlayer player) => Ratio.Of(player.careerDefenseSacks, player.playedGames) switch
    {
        < 1 => 0,
        < 1.5 => 20,
        < 2 => 40,
        < 2.5 => 60,
        _ => 80,
    };

    /// <summary>
    /// Each half is rounded down by itself, so 71 and 71 give 70.
    /// </summary>
    public static int getOffenseRating(FootballPlayer player) => player.offensiveLineRunningRating / 2 + player.offensiveLinePassingRating / 2;

    public static int getDefenseRating(FootballPlayer player) => player.defensiveLineRunningRating / 2 + player.defensiveLinePassingRating / 2;

    public static int getFieldGoalRating(FootballPlayer player) => (int)(player.getFieldGoalSuccessPercentage() * 100 * 0.8);

    public static int getPuntRating(FootballPlayer player) => (int)(player.getPuntYardsAverage() * 2.8);

    public static int GetDraftRating(FootballPlayer player) => FootballDraftClass.GetDraftRating(player);

    /// <summary>
    /// Spreads the upper half over the full scale: 50 becomes 0, 80 becomes 60, and anything under
    /// 50 turns negative.
    /// </summary>
    public static int GetDraftOLineRating(int lineRating) => 2 * lineRating - 100;
}
