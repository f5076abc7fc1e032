using System.Globalization;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    private int SeasonWaste =>
        SeasonShots - SeasonFieldGoalsMade - Season3FieldGoalsMade + SeasonFreeThrowsAttempts - SeasonFreeThrowsMade + SeasonTurnovers;

    private int SeasonEfficiencyWithoutRebounds => GetSeasonPointsMade() + SeasonAssists + SeasonSteals + SeasonBlocks - SeasonWaste;

    public static double GetAverageSeasonBpm() => 476.66313;

    public static double GetPositionCoeffForWar(double pgCoeff, double cCoeff, int position) => position switch
    {
        POSITION_PG or POSITION_SG => pgCoeff,
        POSITION_SF => (pgCoeff + cCoeff) / 2,
        _ => cCoeff,
    };

    public static double GetWeightedWarFromWars(List<double> listYearlyWars, int age) =>
        listYearlyWars.Count < 3 ? 0 : (30 - age) * 0.1 + 0.8 * (0.1 * listYearlyWars[0] + 0.3 * listYearlyWars[1] + 0.6 * listYearlyWars[2]);

    // Asked for very often, so it allocates nothing; that makes it cheaper than keeping a cache in step with the public fields.
    public override int GetPlayerRating()
    {
        Span<double> skills =
        [
            BasketballRatingHelper.GetShootingRating(this),
            0.8 * BasketballRatingHelper.Get3PtsShootingRating(this),
            BasketballRatingHelper.GetPassingRating(this),
            BasketballRatingHelper.GetReboundsRating(this),
        ];
        for (var i = 1; i < skills.Length; i++)
        {
            for (var j = i; j > 0 && skills[j] > skills[j - 1]; j--)
            {
                (skills[j], skills[j - 1]) = (skills[j - 1], skills[j]);
            }
        }

        var mix = 0.45 * skills[0] + 0.35 * skills[1] + 0.15 * skills[2] + 0.1 * BasketballRatingHelper.GetDefenseRating(this);
        var value = (int)Math.Floor(mix * 0.4 + 55) + BasePointsPerGame switch { > 30 => 5, > 25 => 3, > 20 => 2, _ => 0 };
        value = IsLegendary() ? Math.Max(94, value) : Math.Min(96, value);
        if (playerLevel == PLAYER_LEVEL_ALL_STAR)
        {
            value = Math.Max(80, value);
        }

        return Math.Clamp(value + TrainingLevelsSum / 8, 60, 99);
    }

    public string GetFormattedRating() => playerLevel == PLAYER_LEVEL_ROOKIE ? "?" : GetPlayerRating().ToString(CultureInfo.InvariantCulture);

    public override int GetPlayerPrice()
    {
        float rating = GetPlayerRating();
        var price = GetBasePrice() + (0.0251f * rating * rating - 2.9802f * rating + 86.774f);
        if (playerLevel > PLAYER_LEVEL_ROOKIE)
        {
            price = Math.Max(price, 1);
        }

        price += GetTitlePremium() + (IsLegendary() ? 2 : 0);
        if (isHot())
        {
            price *= 1.05f;
        }

        if (currentContract is { isMinorTeam: true } || playerLevel == PLAYER_LEVEL_ROOKIE)
        {
            price = Math.Min(price, 20);
        }

        return (int)MathF.Round(Math.Max(0, price));
    }

    public PlayerArchetype GetPlayerArchetype()
    {
        (int Rating, PlayerArchetype Type)[] skills =
        [
            (BasketballRatingHelper.GetShootingRating(this), PlayerArchetype.PaintShooter),
            (BasketballRatingHelper.Get3PtsShootingRating(this), PlayerArchetype.Sharpshooter),
            (BasketballRatingHelper.GetReboundsRating(this), PlayerArchetype.Rebounder),
            (BasketballRatingHelper.GetPassingRating(this), PlayerArchetype.Playmaker),
            (BasketballRatingHelper.GetDefenseRating(this), PlayerArchetype.Defender),
        ];
        var strengths = skills.Where(skill => skill.Rating > 69).Select(skill => skill.Type).ToList();
        return strengths.Count >= 3 ? PlayerArchetype.Superstar : strengths.FirstOrDefault(PlayerArchetype.None);
    }

    public double GetSeasonEfficiency() => PerSeasonGame(SeasonEfficiencyWithoutRebounds + GetSeasonRebounds());

    public double GetCareerEfficiency()
    {
        var waste = CareerShots - CareerFieldGoalsMade - Career3FieldGoalsMade + careerFreeThrowsAttempts - careerFreeThrowsMade + careerTurnovers;
        return Ratio.Of(GetCareerPointsMade() + GetCareerRebounds() + careerAssists + careerSteals + careerBlocks - waste, initialGames);
    }

    public double GetMvpEfficiency(bool forEndSeasonAward, int daysInSeason) =>
        forEndSeasonAward && seasonGames < daysInSeason / 2 ? 0 : PerSeasonGame(SeasonEfficiencyWithoutRebounds + 0.5 * GetSeasonRebounds());

    public int GetPossessions() => (int)(0.4 * (careerFreeThrowsAttempts + SeasonFreeThrowsAttempts)
        + (CareerShots + careerTurnovers - careerOffensiveRebounds + GetSeasonPossessions() - SeasonOffensiveRebounds));

    public int GetSeasonPossessions() => SeasonShots + SeasonTurnovers;

    public double GetPointsPerPossession() => Ratio.Of(100.0 * GetSeasonPointsMade(), GetSeasonPossessions());

    public double GetPointsAgainstPerPossession() => Ratio.Of(100.0 * SeasonPointsAgainst, GetSeasonPossessions());

    public double GetPositionCoeffForWar(double pgCoeff, double cCoeff) => GetPositionCoeffForWar(pgCoeff, cCoeff, Position);

    public double GetTotalSeasonBpm() =>
        0.86 * GetSeasonPointsMade()
        + 0.389 * Season3FieldGoalsMade
        + GetPositionCoeffForWar(0.58, 1.034) * SeasonAssists
        + GetPositionCoeffForWar(0.613, 0.281) * SeasonOffensiveRebounds
        + GetPositionCoeffForWar(0.116, 0.281) * SeasonDefensiveRebounds
        + GetPositionCoeffForWar(1.008, 1.369) * SeasonSteals
        + GetPositionCoeffForWar(1.327, 1.025) * SeasonBlocks
        - GetPositionCoeffForWar(0.56, 0.78) * SeasonFieldGoalsAttempts
        - GetPositionCoeffForWar(0.246, 0.343) * SeasonFreeThrowsAttempts
        - 0.964 * SeasonTurnovers
        - 0.367 * SeasonFouls;

    public double GetSeasonWar(int seasonGames) =>
        seasonGames / 40.0 + (GetTotalSeasonBpm() / 82 * seasonGames - 0.8 * (476.66 / 82) * seasonGames) / 100;

    public void SaveSeasonWar() => (ListSeasonWars ??= []).Add((GetTotalSeasonBpm() - 381.328) / 100 + 2.05);

    public double GetProjectedWar() => ListSeasonWars is { Count: >= 3 } wars ? GetWeightedWarFromWars(wars[^3..], age) : 0;

    public double GetWarForAge(int age)
    {
        var projected = GetProjectedWar();
        if (age == this.age || projected == 0)
        {
            return projected;
        }

        if (age < this.age)
        {
            return ListSeasonWars.ElementAtOrDefault(age + ListSeasonWars.Count - this.age);
        }

        List<double> lastThree = [ListSeasonWars[^2], ListSeasonWars[^1], projected];
        for (var year = this.age + 1; year <= age; year++)
        {
            lastThree = [lastThree[1], lastThree[2], GetWeightedWarFromWars(lastThree, year)];
        }

        return lastThree[2];
    }

    public double GetBestPlayerWorldScore() => ListSeasonWars is [.., var before, var last] ? 0.45 * GetProjectedWar() + 0.35 * last + 0.2 * before : 0;

    private int GetTitlePremium()
    {
        var premium = 0;
        foreach (var title in listTitles)
        {
            premium = Math.Max(premium, title switch
            {
                TITLE_MVP => 5,
                TITLE_MVP_CANDIDATE or TITLE_ALL_STAR or TITLE_ROOKIE_YEAR => 3,
                TITLE_DEFENDER_YEAR or TITLE_POSITION_YEAR => 2,
                _ => 0,
            });
        }

        return premium;
    }
}
