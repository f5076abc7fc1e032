namespace Veyrand.Sports.Basketball;

/// <summary>How the coach's team compares with the league.</summary>
public static partial class BasketballStatsEngine
{
    /// <summary>High importance marks a weakness, optimization a strength.</summary>
    public enum AdviceType
    {
        IMPORTANCE_HIGH,
        IMPORTANCE_LOW,
        IMPORTANCE_OPTIMIZATION,
    }

    public static AdviceType GetTeamScoreAdviceTypeFromRank(List<BasketballTeam> listSortedTeams, BasketballTeam coachTeam)
    {
        var (place, third) = (listSortedTeams.FindIndex(team => team.id == coachTeam.id), listSortedTeams.Count / 3);
        return place < third ? AdviceType.IMPORTANCE_OPTIMIZATION : place < 2 * third ? AdviceType.IMPORTANCE_LOW : AdviceType.IMPORTANCE_HIGH;
    }

    public static AdviceType GetTeamScoreShooting(BasketballSeason season, BasketballTeam coachTeam) =>
        GetTeamScoreAdviceTypeFromRank(GetFieldGoalPercentageRank(season), coachTeam);

    public static AdviceType GetTeamScoreThreePoints(BasketballSeason season, BasketballTeam coachTeam) =>
        GetTeamScoreAdviceTypeFromRank(Get3FieldGoalPercentageRank(season), coachTeam);

    public static AdviceType GetTeamScoreRebounds(BasketballSeason season, BasketballTeam coachTeam) =>
        GetTeamScoreAdviceTypeFromRank(GetReboundsRank(season), coachTeam);

    public static AdviceType GetTeamScoreAssists(BasketballSeason season, BasketballTeam coachTeam) =>
        GetTeamScoreAdviceTypeFromRank(GetAssistsRank(season), coachTeam);

    public static AdviceType GetTeamScoreDefense(BasketballSeason season, BasketballTeam coachTeam) =>
        GetTeamScoreAdviceTypeFromRank(GetTeamDefensiveRatingRank(season), coachTeam);

    /// <summary>From 0, in the bottom third of all five rankings, to 100.</summary>
    public static int GetTeamScore(BasketballSeason season, BasketballTeam team) => 10 * (
        (int)GetTeamScoreShooting(season, team) + (int)GetTeamScoreThreePoints(season, team) + (int)GetTeamScoreRebounds(season, team)
        + (int)GetTeamScoreAssists(season, team) + (int)GetTeamScoreDefense(season, team));

    public static AdviceType GetDefenseTeamLevel(BasketballTeam team, int coachSkill, bool hasPositiveAttitude) =>
        Grade(Perceive(GetAverageOnTeam(team.ListPlayers, player => player.DefenseRating), coachSkill, hasPositiveAttitude), fair: 60, strong: 80);

    public static AdviceType GetRatingTeamlevel(List<BasketballPlayer> listPlayers, int coachSkill, bool hasPositiveAttitude) =>
        Grade(Perceive(GetAverageOnTeam(listPlayers, player => player.GetPlayerRating()), coachSkill, hasPositiveAttitude), fair: 70, strong: 85);

    private static double Perceive(double average, int coachSkill, bool hasPositiveAttitude)
    {
        var error = (100 - coachSkill) / 100f / 2.5f;
        return coachSkill > 98 ? average : (int)((float)average * (hasPositiveAttitude ? 1 + error : 1 - error));
    }

    private static AdviceType Grade(double level, int fair, int strong) =>
        level < fair ? AdviceType.IMPORTANCE_HIGH : level < strong ? AdviceType.IMPORTANCE_LOW : AdviceType.IMPORTANCE_OPTIMIZATION;
}
