/*
 * Describes one goal, tests whether it is reached and words it for the player. Type decides which
 * of the goal fields counts. GetFigures gives the progress and falls back on IsConditionValid for
 * goals without a figure. ScenarioMetadata.ForgoGoalsMetBy stores Key in the game's ScenarioConfig
 * and later compares it as text.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>One goal of a scenario.</summary>
public class ScenarioVictoryCondition
{
    /// <summary>
    /// A new member needs its own case in IsConditionValid and GetLabel, and in GetFigures if it
    /// has a figure. Without one it counts as reached and has an empty label.
    /// </summary>
    public enum VictoryConditionType
    {
        None = 0,
        ReachKingLegacyScore = 1,
        ReachKingdomScore = 2,
        ConquerProvince = 3,
        ReachGoldAmount = 4,
        IsKing = 5,
    }

    public VictoryConditionType Type;
    /// <summary>
    /// All goal fields go into Key, even those that Type does not use, so a change to an idle one
    /// makes a stored key stop matching. The same goes for renaming a member of the enum.
    /// </summary>
    public int GoalKingLegacyScore;
    public int GoalKingdomScore;

    [MapName(MapNameAttribute.Kind.Province)]
    public string GoalProvinceName;

    public int GoalGoldAmount;

    /// <summary>What is asked for, as a saved game notes it.</summary>
    public string Key => FormattableString.Invariant($"{Type} {GoalKingLegacyScore} {GoalKingdomScore} {GoalProvinceName} {GoalGoldAmount}");

    /// <summary>
    /// Reaching the figure exactly is enough: with a goal of 500 gold, 500 passes and 499 does not.
    /// A province counts only while the kingdom holds it, so that goal can be lost again. A missing
    /// player or kingdom fails the goals that need one, but None is met even then.
    /// </summary>
    public bool IsConditionValid(VeyrandWorld world, VeyrandNpc player, VeyrandKingdom kingdom) => Type switch
    {
        VictoryConditionType.ReachKingLegacyScore => player != null && player.LegacyScore >= GoalKingLegacyScore,
        VictoryConditionType.ReachKingdomScore => kingdom != null && kingdom.TotalScore >= GoalKingdomScore,
        VictoryConditionType.ConquerProvince => kingdom != null && world.GetProvinceByName(GoalProvinceName)?.AttachedKingdomId == kingdom.Id,
        VictoryConditionType.ReachGoldAmount => player != null && player.Gold >= GoalGoldAmount,

        // Princes and queens bear the king's title too, but do not rule.
        VictoryConditionType.IsKing => player?.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true },
        _ => true,
    };

    /// <summary>What has been reached so far, and the figure that is asked for; for a goal without a figure 1 of 1 or 0 of 1.</summary>
    public (int Reached, int Goal) GetFigures(VeyrandWorld world, VeyrandNpc player, VeyrandKingdom kingdom) => Type switch
    {
        VictoryConditionType.ReachKingLegacyScore => (player?.LegacyScore ?? 0, GoalKingLegacyScore),
        VictoryConditionType.ReachKingdomScore => ((int)(kingdom?.TotalScore ?? 0), GoalKingdomScore),
        VictoryConditionType.ReachGoldAmount => (player?.Gold ?? 0, GoalGoldAmount),
        _ => (IsConditionValid(world, player, kingdom) ? 1 : 0, 1),
    };

    /// <summary>
    /// The province is translated only for display; IsConditionValid looks it up by the
    /// untranslated name.
    /// </summary>
    public string GetLabel(IStringProvider stringProvider) => Type switch
    {
        VictoryConditionType.ReachKingLegacyScore => stringProvider.GetString("end_scenario_victory_goal_king_score", GoalKingLegacyScore),
        VictoryConditionType.ReachKingdomScore => stringProvider.GetString("end_scenario_victory_goal_kingdom_score", GoalKingdomScore),
        VictoryConditionType.ConquerProvince => stringProvider.GetString("end_scenario_victory_goal_province", Glossary.Translate(GoalProvinceName)),
        VictoryConditionType.ReachGoldAmount => stringProvider.GetString("end_scenario_victory_goal_gold", GoalGoldAmount),
        VictoryConditionType.IsKing => stringProvider.GetString("end_scenario_victory_goal_is_king"),
        _ => "",
    };
}
