using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;

namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    private static readonly string[] grades = ["F", "D", "C", "C+", "B", "B+", "A", "A+"];

    public void SetStatsFromProdigy(ProdigyCharacter character)
    {
        var position = character.Position;
        IsProdigy = true;
        var shooting = character.Skill1 / 500.0;
        BaseFieldGoalPercentage = LEAGUE_TWO_POINTS - 0.1 + shooting + (position == POSITION_CENTER ? 0.05 : 0);
        Base3FieldGoalPercentage = LEAGUE_THREE_POINTS - 0.1 + shooting - position switch { POSITION_CENTER => 0.1, POSITION_PF => 0.05, _ => 0 };
        var rebounds = (int)(RandomExtension.NextDouble(0.8, 1.2) * (character.Skill2 / 5 + position - 4 - (position == POSITION_PG ? 2 : 0)));
        BaseOffenseReboundsPerGame = 0.3 * rebounds;
        BaseDefenseReboundsPerGame = 0.7 * rebounds;
        BaseAssistsPerGame = (int)((character.Skill3 / 8 - position) * RandomExtension.NextDouble(0.8, 1.2));
        DefenseRating = character.Skill4;
        GeneratePlayerHeight();
    }

    public void UpdateFromFranchisePlayer(MyFranchisePlayer franchisePlayer, bool isCollegeMode)
    {
        var bonus = isCollegeMode ? 60 : 0;
        UpdateFromFranchisePlayer(
            franchisePlayer.GetTotalShootingRating() + bonus,
            franchisePlayer.GetTotalShooting3Rating() + bonus,
            franchisePlayer.GetTotalReboundsRating() + bonus,
            franchisePlayer.GetTotalPassingRating() + bonus,
            franchisePlayer.GetTotalDefenseRating() + bonus);
    }

    public void UpdateFromFranchisePlayer(int shootingRating, int shootingRating3, int reboundsRating, int passingRating, int defenseRating)
    {
        static float Remap(float rating, float low, float high) => (rating - 1) / 98 * (high - low) + low;

        BasePointsPerGame = Remap(shootingRating, 5, 36);
        BaseFieldGoalPercentage = Remap(shootingRating, 35, 56) / 100;
        Base3FieldGoalPercentage = Remap(shootingRating3, 25, 46) / 100;
        BaseDefenseReboundsPerGame = Remap(reboundsRating, 1, Position + 8);
        BaseOffenseReboundsPerGame = Remap(reboundsRating, 1, Position + 1);
        BaseAssistsPerGame = Remap(passingRating, 1, 11 - Position);
        DefenseRating = (int)Remap(defenseRating, 1, 80);
        SetFreeThrowsFromShooting(shootingRating);
        var defense = DefenseRating + 20;
        SetStealsAndTurnoversFromDefense(defense);
        BaseBlocksPerGame = defense / 30.0 - 0.25 * (4 - Position);
    }

    /// <summary>Adds what a change of his total ratings is worth to what the years have made of him.</summary>
    public void AddFranchiseRatings(int[] before, int[] after)
    {
        var (was, now) = (Create(before), Create(after));
        BasePointsPerGame += now.BasePointsPerGame - was.BasePointsPerGame;
        BaseFieldGoalPercentage += now.BaseFieldGoalPercentage - was.BaseFieldGoalPercentage;
        Base3FieldGoalPercentage += now.Base3FieldGoalPercentage - was.Base3FieldGoalPercentage;
        BaseDefenseReboundsPerGame += now.BaseDefenseReboundsPerGame - was.BaseDefenseReboundsPerGame;
        BaseOffenseReboundsPerGame += now.BaseOffenseReboundsPerGame - was.BaseOffenseReboundsPerGame;
        BaseAssistsPerGame += now.BaseAssistsPerGame - was.BaseAssistsPerGame;
        DefenseRating += now.DefenseRating - was.DefenseRating;
        BaseBlocksPerGame += now.BaseBlocksPerGame - was.BaseBlocksPerGame;

        BasketballPlayer Create(int[] ratings)
        {
            var player = new BasketballPlayer { Position = Position };
            player.UpdateFromFranchisePlayer(ratings[0], ratings[1], ratings[2], ratings[3], ratings[4]);
            return player;
        }
    }

    /// <summary>Sets the base ratings from four grades (0 is "F", 7 is "A+") and a defense rating.</summary>
    public void ApplyGradesFromCustomRosterData(int shooting, int shooting3, int rebounds, int passing, int defense)
    {
        BasePointsPerGame = (shooting + 1) * 3.3 * GetGenVariation();
        BaseFieldGoalPercentage = shooting * 1.7 / 100 * GetGenVariation() + (LEAGUE_TWO_POINTS - 0.03) + (IsCenter() ? 0.04 : 0);
        AdjustRatingToMatchGrade(ref BasePointsPerGame, shooting, 1, BasketballRatingHelper.GetShootingRating, 7);
        AdjustRatingToMatchGrade(ref BaseFieldGoalPercentage, shooting, 0.01, BasketballRatingHelper.GetShootingRating, 7);
        BaseFieldGoalPercentage = Math.Min(0.6, BaseFieldGoalPercentage);
        SetFreeThrowsFromShooting(shooting);
        Base3FieldGoalPercentage = shooting3 * 1.7 / 100 * GetGenVariation() + (LEAGUE_THREE_POINTS - 0.03);
        BaseOffenseReboundsPerGame = 2 * rebounds * 0.25 * GetGenVariation();
        BaseDefenseReboundsPerGame = 2 * rebounds * 0.75 * GetGenVariation();
        BaseAssistsPerGame = GetGenVariation() * (passing + 2);
        AdjustRatingToMatchGrade(ref Base3FieldGoalPercentage, shooting3, 0.01, BasketballRatingHelper.Get3PtsShootingRating, 25);
        Base3FieldGoalPercentage = Math.Min(0.5, Base3FieldGoalPercentage);
        AdjustRatingToMatchGrade(ref BaseDefenseReboundsPerGame, rebounds, 0.5, BasketballRatingHelper.GetReboundsRating, 25);
        AdjustRatingToMatchGrade(ref BaseAssistsPerGame, passing, 0.5, BasketballRatingHelper.GetPassingRating, 25);
        SetStealsAndTurnoversFromDefense(defense);
        BaseBlocksPerGame = 0.6 * defense / 30 * GetGenVariation() - 0.25 * (4 - Position);
        DefenseRating = defense - 20;
        GeneratePlayerHeight();
    }

    /// <summary>Steps one of this player's own base ratings until it earns the wanted grade.</summary>
    public double AdjustRatingToMatchGrade(ref double stat, int targetGradeIndex, double step, Func<BasketballPlayer, int> getGradeFunction, int maxIterations)
    {
        int Grade() => Array.IndexOf(grades, BasketballRatingHelper.GetRatingLetter(getGradeFunction(this)));

        var grade = Grade();
        if (grade == targetGradeIndex)
        {
            return stat;
        }

        step = targetGradeIndex < grade ? -step : step;
        Logger.Log($"{name}: Adjusting a rating with step {step} to target {grades[targetGradeIndex]} with current {grades[grade]}");
        var iterations = 0;
        do
        {
            // A step can jump over a narrow grade and then runs on: it must not end below nothing.
            stat = Math.Max(0, stat + step);
            grade = Grade();
        }
        while (grade != targetGradeIndex && ++iterations < maxIterations);

        Logger.Log($"{name}: Rating adjusted: target {grades[targetGradeIndex]} with current {grades[grade]}");
        return stat;
    }

    private void SetFreeThrowsFromShooting(int shooting) =>
        BaseFreeThrowsPercentage = Math.Min(0.92, (shooting - 3.5) / 100 * 4 * GetGenVariation() + LEAGUE_FREE_THROW_PERCENTAGE - 0.05 * Position);

    private void SetStealsAndTurnoversFromDefense(int defense)
    {
        BaseStealsPerGame = 0.6 * defense / 30 * GetGenVariation() - 0.2 * Position;
        BaseTurnoversPerGame = (60 - 0.6 * defense) / 30 * GetGenVariation() + 0.2 * Position;
    }
}
