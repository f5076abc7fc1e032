/*
 * Creates a player whose invented career figures serve as his abilities. generatePlayer settles a
 * coefficient, draws the games already played, then fills only the figures that the position's
 * branch needs, while the rest stay 0. Nearly every figure goes through GenerateCarac, which
 * scales an average by the coefficient and a random spread. Line ratings come from their own curve
 * in GetLineRating and ignore the coefficient.
 */
using Veyrand.Core.Foundation;
using static Veyrand.Sports.Football.FootballGameConsts;

namespace Veyrand.Sports.Football;

/// <summary>New players, with a career drawn around that of an average starter.</summary>
public partial class FootballPlayer
{
    /// <summary>
    /// The spread is 15 percent each way: a base of 100 with a coefficient of 1 is drawn between 85
    /// and 115.
    /// </summary>
    public const float GENERATE_MAX_AMPLITUDE = 1.15f;
    public const float GENERATE_MIN_AMPLITUDE = 0.85f;

    /// <summary>A coefficient below 0.1 stands for the one of the level.</summary>
    public static FootballPlayer generatePlayer(string name, int position, int level, double initialCoeff)
    {
        var player = new FootballPlayer { name = name, playerLevel = level, playerPosition = position };
        // GetCoeffByLevel needs playerLevel, which the initializer above has already set.
        var coeff = initialCoeff < 0.1 ? player.GetCoeffByLevel() : initialCoeff;
        // Must precede GenerateDefense, which multiplies its per-game averages by these games.
        // Level 1 gives a base of 24 games before coefficient and spread.
        player.initialGames = GenerateCarac((level + 1) * 12, coeff);
        // The codes 8 and 9 count as offensive here, so a position without a name gets an
        // offensive career.
        if (player.isOffensive())
        {
            player.GenerateOffense(coeff);
        }
        else if (player.isDefensive())
        {
            player.GenerateDefense(coeff);
        }
        else if (position == POSITION_KICKER)
        {
            player.careerFgAttempts = GenerateCarac(AVERAGE_FG_ATTEMPTS, coeff);
            // Starts from the attempts just drawn, with the average success rate as coefficient,
            // so that the makes follow this kicker's own attempts. The coefficient of the level is
            // already in the attempts and must not be applied again.
            player.careerFgMade = GenerateCarac(player.careerFgAttempts, (double)AVERAGE_FG_MADE / AVERAGE_FG_ATTEMPTS);
            player.careerFgYards = GenerateCarac(AVERAGE_FG_YARDS, coeff);
        }
        else
        {
            player.careerPuntsMade = GenerateCarac(AVERAGE_PUNTS_MADE, coeff);
            player.careerPuntsYards = GenerateCarac(AVERAGE_PUNTS_YARDS, coeff);
        }

        return player;
    }

    /// <summary>The position itself, or any of the offence for a code that names none.</summary>
    internal static int RedrawIfUnnamed(int position) => IsUnnamedPosition(position) ? RandomExtension.NextInt(POSITION_TIGHT_END) : position;

    /// <summary>
    /// The cast drops the fraction, so a product below 1 becomes 0.
    /// </summary>
    private static int GenerateCarac(double baseValue, double coeff) =>
        (int)(baseValue * coeff * RandomExtension.NextDouble(GENERATE_MIN_AMPLITUDE, GENERATE_MAX_AMPLITUDE));

    private static int GetLineRating()
    {
        // An exponential curve that makes high ratings rarer than low ones: a roll of 50 gives 70,
        // a roll of 100 gives 95.
        var rating = Math.Exp(RandomExtension.RollD100() * 0.0062) * 51.407;
        // A second, independent roll of 4 or less replaces the result by a flat 85, whether that
        // is better or worse than the curve.
        return RandomExtension.RollD100() <= 4 ? 85 : (int)rating;
    }

    private void GenerateOffense(double coeff)
    {
        if (playerPosition == POSITION_QUATERBACK)
        {
            careerPassingAttempts = GenerateCarac(AVERAGE_PASSING_ATTEMPTS, coeff);
            // Uses a narrower spread of 10 percent instead of GenerateCarac, which keeps the
            // completion rate close to the average.
            careerPassingMade = (int)(careerPassingAttempts * ((double)AVERAGE_PASSING_MADE / AVERAGE_PASSING_ATTEMPTS) * RandomExtension.NextDouble(0.9, 1.1));
            careerPassingInterceptions = GenerateCarac(AVERAGE_PASSING_INT, coeff);
            careerPassingTotalYards = GenerateCarac(AVERAGE_PASSING_YARDS, coeff);
            careerPassingSacks = GenerateCarac(AVERAGE_PASSING_SACKS, coeff);
            careerPassingTouchdown = GenerateCarac(AVERAGE_PASSING_TD, coeff);
        }
        else if (playerPosition is POSITION_HALFBACK or POSITION_FULLBACK || isPotentialReceiver())
        {
            careerReceivingTargets = GenerateCarac(AVERAGE_RECEIVING_TARGETS, coeff);
            careerReceivingReceptions = GenerateCarac(careerReceivingTargets, (double)AVERAGE_RECEIVING_RECEPTIONS / AVERAGE_RECEIVING_TARGETS);
            careerReceivingYards = GenerateCarac(AVERAGE_RECEIVING_YARDS, coeff);
        }

        // Every offensive position gets rushing figures and line ratings, the quarterback and the
        // linemen included; receiving figures go only to backs and receivers.
        careerRushingAttempts = GenerateCarac(AVERAGE_RUSHING_MADE, coeff);
        careerRushingYards = GenerateCarac(AVERAGE_RUSHING_YARDS, coeff);
        offensiveLinePassingRating = GetLineRating();
        offensiveLineRunningRating = GetLineRating();
    }

    private void GenerateDefense(double coeff)
    {
        // Interceptions, fumbles and sacks are averages per game and need the factor; the yards
        // and tackles below are averages for a whole career.
        careerDefenseInterceptions = GenerateCarac(initialGames * AVERAGE_DEFENSE_INTERCEPTIONS, coeff);
        careerDefenseInterceptionsYards = GenerateCarac(AVERAGE_DEFENSE_YARDS, coeff);
        careerDefenseFumbles = GenerateCarac(initialGames * AVERAGE_DEFENSE_FUMBLES, coeff);
        careerDefenseSacks = GenerateCarac(initialGames * AVERAGE_DEFENSE_SACKS, coeff);
        careerDefenseTkl = GenerateCarac(AVERAGE_DEFENSE_TKL, coeff);
        careerDefenseTklAst = GenerateCarac(AVERAGE_DEFENSE_TKL_AST, coeff);
        defensiveLinePassingRating = GetLineRating();
        defensiveLineRunningRating = GetLineRating();
    }
}
