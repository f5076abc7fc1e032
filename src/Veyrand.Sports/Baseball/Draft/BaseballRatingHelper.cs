namespace Veyrand.Sports.Baseball;

/// <summary>Scouting grades from a player's career figures; their useful range is 0 to 80.</summary>
public static class BaseballRatingHelper
{
    private const int BestGrade = 80;

    public static int GetSpeedRating(BaseballBatter batter) => (int)(batter.StealPercentage * BestGrade);

    public static int GetHittingRating(BaseballBatter batter) => (int)Math.Floor((batter.Obp - 0.27) * BestGrade / 0.1);

    public static int GetPowerRating(BaseballBatter batter) => (int)Math.Floor((batter.SluggingAverage - 0.31) * BestGrade / 0.2);

    public static int GetDefenseRating(BaseballPlayer player) => (int)(player.DefenseRating * 0.8);

    public static int GetEraRating(BaseballPitcher pitcher) => Grade((5 - pitcher.Era) * 27);

    public static int GetCommandRating(BaseballPitcher pitcher) => Grade(57.781 * pitcher.WalksPerNine - 19.651 * Math.Pow(pitcher.WalksPerNine, 2) + 37.684);

    public static int GetStrikeoutsRating(BaseballPitcher pitcher) => Grade(pitcher.StrikeoutsPerNine * 5.5);

    public static int GetDraftRating(BaseballBatter batter) =>
        Overall(GetSpeedRating(batter) + 2 * (GetHittingRating(batter) + GetPowerRating(batter)) + GetDefenseRating(batter));

    public static int GetDraftRating(BaseballPitcher pitcher) =>
        Overall(GetCommandRating(pitcher) + GetStrikeoutsRating(pitcher) + 3 * GetEraRating(pitcher) + GetDefenseRating(pitcher));

    public static int GetDraftRating(BaseballPlayer player) =>
        player is BaseballBatter batter ? GetDraftRating(batter) : GetDraftRating((BaseballPitcher)player);

    private static int Grade(double value) => (int)Math.Clamp(value, 0, BestGrade);

    private static int Overall(int sixGrades) => Math.Min(BestGrade, (int)Math.Floor(sixGrades / 6.0));
}
