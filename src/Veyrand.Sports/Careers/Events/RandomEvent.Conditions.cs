/*
 * Decides whether an event may happen today by testing its conditions against the season, the
 * team, the stadium and the career player. CheckConditions answers the conditions that need
 * engines or stored data and passes the rest to the condition's own HoldsForTeam. Statistics take
 * a path of their own: a value is read from the player or team, then compared on the side that the
 * condition's type asks for.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using ConditionType = Veyrand.Sports.Careers.RandomEventCondition.ConditionType;
using Stat = Veyrand.Sports.Careers.RandomEventCondition.OverUnderStatTypes;

namespace Veyrand.Sports.Careers;

/// <summary>Whether an event fits the day.</summary>
public partial class RandomEvent
{
    /// <summary>
    /// A missing player fails the condition, whether it asks for over or under.
    /// </summary>
    public static bool CheckOverStatPlayer(RandomEventCondition condition, BasketballPlayer player) =>
        player != null && IsOnTheAskedSide(condition, GetStatFromCondition(condition, player));

    /// <summary>
    /// Compares the average points per game up to the current day, whatever statistic the condition
    /// names.
    /// </summary>
    public static bool CheckOverStatTeam(RandomEventCondition condition, Season season, BasketballTeam team) =>
        team != null && IsOnTheAskedSide(condition, team.GetAveragePointsPerGame(season.currentDay));

    /// <summary>
    /// Most values are season averages, but Gamescore is that of the last game alone. FGP and FGP2
    /// read the same percentage, and a statistic without a case falls back to points per game.
    /// </summary>
    public static double GetStatFromCondition(RandomEventCondition condition, BasketballPlayer player) => condition.OverUnderStat switch
    {
        Stat.Rebounds => player.GetSeasonReboundsPerGame(),
        Stat.Assists => player.GetSeasonAssistsPerGame(),
        Stat.PointsAllowed => player.GetSeasonPointsAgainstPerGame(),
        Stat.FGP or Stat.FGP2 => player.GetSeasonFieldGoalPercentage(),
        Stat.FGP3 => player.Get3SeasonFieldGoalPercentage(),
        Stat.FGAP => player.GetSeasonFgpAgainst(),
        Stat.Blocks => player.GetSeasonBlocksPerGame(),
        Stat.Steals => player.GetSeasonStealsPerGame(),
        Stat.Gamescore => player.LastGameScore,
        Stat.Turnovers => player.GetSeasonTurnoversPerGame(),
        Stat.OffRebounds => player.GetSeasonOffensiveReboundsPerGame(),
        Stat.DefRebounds => player.GetSeasonDefensiveReboundsPerGame(),
        Stat.Popularity => player.popularity,
        _ => player.GetSeasonPtsPerGame(),
    };

    public virtual bool CheckConditions(
        PlayerProfile playerProfile,
        Season season,
        SportsTeam coachTeam,
        SportsTeamStats teamStats,
        int winningStreak,
        int losingStreak,
        Stadium stadium,
        INeverendingEngine neverEngine)
    {
        var config = season.GetSeasonConfig();
        // Null outside the franchise player mode. The conditions about that player's rating,
        // statistics and car then count as met, so they don't block events in other modes.
        var career = config.IsMyFranchisePlayerMode ? MyPlayerEngine.GetInstance().GetPlayer() : null;
        // All conditions must hold, and an event with a null or empty list fits any day. A missing
        // stadium counts as level -1, so it can't match a condition that asks for level 0. The
        // over and under types share a case because IsOnTheAskedSide looks at the type again.
        return (ListConditions ?? []).TrueForAll(condition => condition.Type switch
        {
            ConditionType.MORVEK_IS_HERE => config.IsRivalryEnabled && neverEngine.hasStartedMorvekChapter(playerProfile),
            ConditionType.FRANCHISE_POINTS => career == null || career.GetAverageRating() >= condition.Value,
            ConditionType.LAST_GAME_WIN => !teamStats.streak.Contains('L'),
            ConditionType.LAST_GAME_LOSS => !teamStats.streak.Contains('W'),
            ConditionType.SUPERSTAR => PlayerGoalsEngine.GetInstance().GetFavoritePlayerId().isNotEmpty(),
            ConditionType.PLAYOFFS => season.isInPlayoffs,
            ConditionType.OVER_STAT_PLAYER or ConditionType.UNDER_STAT_PLAYER =>
                career == null || CheckOverStatPlayer(condition, coachTeam.getPlayerById(career.PlayerId) as BasketballPlayer),
            ConditionType.OVER_STAT_TEAM or ConditionType.UNDER_STAT_TEAM => CheckOverStatTeam(condition, season, coachTeam as BasketballTeam),
            ConditionType.FP_HAS_CAR => career == null || career.CurrentCarId.isNotEmpty(),
            ConditionType.NO_CUP => coachTeam.ListCollectedRings is not { Count: > 0 },
            ConditionType.EXACT_STADIUM_LEVEL => (stadium == null ? -1 : (int)stadium.Size) == condition.Value,
            ConditionType.PANTHEON => DataContainer.Instance.LegacyGetGlobalPlayerProfile().HasUnlockedPantheonSave,
            _ => condition.HoldsForTeam(playerProfile, season, coachTeam, teamStats, winningStreak, losingStreak),
        });
    }

    /// <summary>
    /// Both comparisons are strict: with a limit of 20, an average of exactly 20 is neither over
    /// nor under. Types other than the two under ones are treated as over.
    /// </summary>
    private static bool IsOnTheAskedSide(RandomEventCondition condition, double stat) =>
        condition.Type is ConditionType.UNDER_STAT_PLAYER or ConditionType.UNDER_STAT_TEAM ? stat < condition.Value : stat > condition.Value;
}
