/*
 * Grades a baseball team's areas from 0 (nothing to do) to 2 (urgent) and picks the one to advise
 * on. The level methods take a figure, mostly one of the engine's team averages, and pass it to
 * GradeShortfall when higher is better or GradeEra when lower is better. getAdviceType then
 * compares four of those levels; defense and platoon are graded only for callers that ask
 * directly.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public static partial class BaseballStatsEngine
{
    /// <summary>
    /// The importance values must rise with urgency, because getAdviceType picks the largest.
    /// </summary>
    public const int ADVICE_IMPORTANCE_OPTIMIZATION = 0;
    public const int ADVICE_IMPORTANCE_LOW = 1;
    public const int ADVICE_IMPORTANCE_HIGH = 2;
    public const int ADVICE_TYPE_AVG = 0;
    public const int ADVICE_TYPE_ERA = 1;
    public const int ADVICE_TYPE_OPS = 2;
    public const int ADVICE_TYPE_COACHING = 3;
    public const int ADVICE_TYPE_BULLPEN = 4;

    public static int GetBattingTeamLevel(BaseballTeam team) => team.listBatters.Count < BaseballGameConsts.BATTING_LINEUP_COUNT
        ? ADVICE_IMPORTANCE_OPTIMIZATION
        : GradeShortfall(getTeamCareerBattingAverageAverage(team), poor: 0.24, fine: 0.26);

    public static int GetPitchingTeamLevel(BaseballTeam team) => GradeEra(GetTeamSeasonEraAverage(team, onlyForStarters: true));

    public static int GetBullpenTeamLevel(BaseballTeam team) => GradeEra(GetTeamSeasonBullpenEraAverage(team));

    public static int GetOpsTeamLevel(BaseballTeam team) => GradeShortfall(GetLineupSeasonOps(team), poor: 0.6, fine: 0.7);

    public static int GetDefenseTeamLevel(BaseballTeam team) => GradeShortfall(team.TeamDefenseRating, poor: 50, fine: 60);

    /// <summary>
    /// HIGH takes at least seven batters of the lineup who share the pitcher's hand and do not
    /// switch; six still give OPTIMIZATION.
    /// </summary>
    public static int GetPlatoonAdviceLevel(BaseballTeam team, BaseballPitcher pitcher) =>
        team.BattingLineup.Count(batter => batter.hand == pitcher?.hand && !batter.IsSwitchHitter) > 6
            ? ADVICE_IMPORTANCE_HIGH
            : ADVICE_IMPORTANCE_OPTIMIZATION;

    /// <summary>The area that most needs attention; of equals the first in the order batting, starters, bullpen, OPS.</summary>
    public static int getAdviceType(BaseballTeam team, bool doesCoaching)
    {
        (int Type, int Importance)[] areas =
        [
            (ADVICE_TYPE_AVG, GetBattingTeamLevel(team)),
            (ADVICE_TYPE_ERA, GetPitchingTeamLevel(team)),
            (ADVICE_TYPE_BULLPEN, GetBullpenTeamLevel(team)),
            (ADVICE_TYPE_OPS, GetOpsTeamLevel(team)),
        ];
        // MaxBy keeps the first of equal maxima, so the array's order settles ties: levels 1, 2,
        // 2, 0 give ERA.
        var worst = areas.MaxBy(area => area.Importance);
        // The worst level is OPTIMIZATION only if all four are, and without coaching that case
        // yields AVG.
        return doesCoaching && worst.Importance == ADVICE_IMPORTANCE_OPTIMIZATION ? ADVICE_TYPE_COACHING : worst.Type;
    }

    /// <summary>
    /// Both bounds are exclusive: for OPS, 0.65 is LOW and exactly 0.7 is OPTIMIZATION.
    /// </summary>
    private static int GradeShortfall(double value, double poor, double fine) =>
        value < poor ? ADVICE_IMPORTANCE_HIGH : value < fine ? ADVICE_IMPORTANCE_LOW : ADVICE_IMPORTANCE_OPTIMIZATION;

    private static int GradeEra(double era) => era >= 4.6 ? ADVICE_IMPORTANCE_HIGH : era >= 3.2 ? ADVICE_IMPORTANCE_LOW : ADVICE_IMPORTANCE_OPTIMIZATION;
}
