/*
 * Condenses a player's skills into one rating and derives a price from it. GetPlayerRating picks
 * the skill ratings that matter for the position, brings those made on a scale of 80 up to 100,
 * and clamps the result. GetPlayerPrice starts from that rating, so any change to a skill formula
 * also moves the market.
 */
using static Veyrand.Sports.Football.FootballRatingHelper;

namespace Veyrand.Sports.Football;

/// <summary>Ratings and the market price.</summary>
public partial class FootballPlayer
{
    public override int GetPlayerRating()
    {
        // Line ratings are already out of 100 and skip the conversion. A defensive end with 80, 80
        // and a sack rating of 40 gets (120 + 120 + 50) / 4 = 72.
        var rating = playerPosition switch
        {
            POSITION_QUATERBACK => ToScaleOf100(GetPassingRating(this)),
            POSITION_HALFBACK or POSITION_FULLBACK or POSITION_TIGHT_END => ToScaleOf100((getReceivingRating(this) + getRunningRating(this)) / 2),
            POSITION_CENTER or POSITION_GUARD or POSITION_TACKLE => getOffenseRating(this),
            POSITION_WIDE_RECEIVER => ToScaleOf100(getReceivingRating(this)),
            POSITION_DEFENSIVE_END or POSITION_DEFENSIVE_TACLE =>
                (int)(defensiveLinePassingRating * 1.5 + defensiveLineRunningRating * 1.5 + ToScaleOf100(getSacksRating(this))) / 4,
            POSITION_LINEBACKER or POSITION_CORNER_BACK or POSITION_SAFETY => getDefenseRating(this),
            POSITION_KICKER => ToScaleOf100(getFieldGoalRating(this)),
            POSITION_KICKOFF_RETURNER => ToScaleOf100(getPuntRating(this)),
            _ => 0,
        };
        if (IsLegendary())
        {
            // Legends land on 93 or on 95 to 99, never on 94. The 94 that caps everyone else keeps
            // them below the best legends.
            return rating < 95 ? 93 : Math.Min(rating, 99);
        }

        return Math.Clamp(rating, 50, 94);
    }

    public string GetFormattedRating() => playerLevel == PLAYER_LEVEL_ROOKIE ? "?" : $"{GetPlayerRating()}";

    public int GetOffensiveRatingForPlay(bool isRunningPlay) => isRunningPlay ? offensiveLineRunningRating : offensiveLinePassingRating;

    public int GetDefensiveRatingForPlay(bool isRunningPlay) => isRunningPlay ? defensiveLineRunningRating : defensiveLinePassingRating;

    public int GetOffensiveTotalRating() => GetTotalRating(getOffenseRating(this));

    public int GetDefensiveTotalRating() => GetTotalRating(getDefenseRating(this));

    public override int GetPlayerPrice()
    {
        float rating = GetPlayerRating();
        var isRookie = playerLevel == PLAYER_LEVEL_ROOKIE;
        // For a normal player rated 80 the curve gives about 6.8, and with the base of 1.5 the
        // half is about 4.2.
        var price = (GetBasePrice() + (rating * rating * 0.0148f - rating * 1.6738f + 46)) * 0.5f;
        if (!isRookie)
        {
            // Lifts low ratings to 1 before the extras are added; rookies have only the floor at
            // the end.
            price = Math.Max(price, 1);
        }

        price += IsLegendary() ? 3 : 0;
        price += playerLevel == PLAYER_LEVEL_ALL_STAR ? 1 : 0;
        price += IsMvp() ? 1 : 0;
        price *= playerPosition == POSITION_QUATERBACK ? 1.5f : 1;
        // The cap precedes the division by position, so a rookie guard costs 4 at most.
        if (isRookie || currentContract?.isMinorTeam == true)
        {
            price = Math.Min(price, 12);
        }

        price /= playerPosition switch
        {
            POSITION_GUARD or POSITION_TACKLE => 3,
            POSITION_KICKER => 4,
            POSITION_KICKOFF_RETURNER => 5,
            _ => 1,
        };
        return (int)MathF.Round(Math.Max(price, 1), MidpointRounding.ToEven);
    }

    /// <summary>
    /// Whole division: a rookie's potential of 5 counts as 2.
    /// </summary>
    protected override float GetBasePrice() => playerLevel == PLAYER_LEVEL_ROOKIE ? Math.Min(5, potential / 2) : 1.5f;

    /// <summary>
    /// Multiplying first keeps the precision that whole division would lose: 64 becomes 80.
    /// </summary>
    private static int ToScaleOf100(int ratingOf80) => ratingOf80 * 100 / 80;

    /// <summary>
    /// An injury halves the whole sum, bonuses included.
    /// </summary>
    private int GetTotalRating(int lineRating) => (lineRating + PotentialBonus / 2 + TrainingBonus) / (IsInjured() ? 2 : 1);
}
