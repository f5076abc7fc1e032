/*
 * Turns a player's base averages into integer ratings through fixed formulas, and an integer
 * rating into a letter. The shooting, three-point, rebound and passing ratings are cut at 99 but
 * have no floor, while the defense ratings have no cap here.
 */
namespace Veyrand.Sports.Basketball;

/// <summary>Turns a basketball player's base averages into skill ratings, a draft value and letter grades.</summary>
public static class BasketballRatingHelper
{
    public static int GetShootingRating(BasketballPlayer player)
    {
        var points = player.BasePointsPerGame;
        // The curve gives about 78 for 20 points and peaks near 37.5 points, after which more
        // points lower the rating.
        var rating = 5.3196 * points - 0.0709 * points * points + 0.5612;
        // A position up to POSITION_SF takes this branch even at 0.6, so the 88 floor below
        // reaches higher positions only.
        if (player.Position <= BasketballPlayer.POSITION_SF && player.BaseFieldGoalPercentage >= 0.5)
        {
            rating = Math.Max(85, rating);
        }
        else if (player.BaseFieldGoalPercentage >= 0.6)
        {
            rating = Math.Max(88, rating);
        }

        return (int)Math.Min(99, rating);
    }

    public static int Get3PtsShootingRating(BasketballPlayer player)
    {
        var rating = (int)((player.Base3FieldGoalPercentage - BasketballPlayer.LEAGUE_THREE_POINTS) * 300 + 70);
        // A center is scaled before the cap: about 100 becomes 60, not 59.
        return Math.Min(99, player.IsCenter() ? (int)(rating * 0.6f) : rating);
    }

    public static int GetReboundsRating(BasketballPlayer player)
    {
        var total = player.BaseOffenseReboundsPerGame + player.BaseDefenseReboundsPerGame;
        // Ten rebounds give 78; zero gives -2.
        return (int)Math.Min(99, 0.0091 * total * total * total - 0.5782 * total * total + 13.014 * total - 2.5455);
    }

    public static int GetPassingRating(BasketballPlayer player) => (int)Math.Min(99, player.BaseAssistsPerGame * 8.7 + 20);

    public static int GetDefenseRating(BasketballPlayer player) => player.DefenseRating + 20;

    public static int GetDefenseRatingWithTraining(BasketballPlayer player) => GetDefenseRating(player) + player.TrainingDefenseLevel;

    /// <summary>
    /// A rating of 80 gives 28; below 70 the value is negative.
    /// </summary>
    public static double GetDraftRating(BasketballPlayer player) => (player.GetPlayerRating() - 70) * 3.5 * 0.8;

    /// <summary>
    /// Bounds are exclusive: 95 is an A, 96 an A+.
    /// </summary>
    public static string GetRatingLetter(int rating) => rating switch
    {
        > 95 => "A+",
        > 90 => "A",
        > 85 => "B+",
        > 80 => "B",
        > 70 => "C+",
        > 60 => "C",
        > 50 => "D",
        _ => "F",
    };
}
