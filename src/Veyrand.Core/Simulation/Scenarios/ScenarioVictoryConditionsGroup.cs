using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Goals that win a scenario together, or any one of them alone.</summary>
public class ScenarioVictoryConditionsGroup
{
    [MustBeSet]
    public List<ScenarioVictoryCondition> ListConditions = [];

    public bool IsOrOperator;

    /// <summary>At least one goal must be the player's own work, so a group without goals never wins.</summary>
    public bool IsMet(VeyrandWorld world, VeyrandNpc player, VeyrandKingdom kingdom) =>
        ListConditions != null
        && ListConditions.Exists(condition => IsOwnWork(condition, world) && condition.IsConditionValid(world, player, kingdom))
        && (IsOrOperator || ListConditions.TrueForAll(condition => condition.IsConditionValid(world, player, kingdom)));

    /// <summary>What the player can still work for; nothing when all of it has fallen to him by chance.</summary>
    public IEnumerable<ScenarioVictoryCondition> GetOpenGoals(VeyrandWorld world) =>
        ListConditions.Where(condition => IsOwnWork(condition, world) || (!IsOrOperator && ListConditions.Exists(other => IsOwnWork(other, world))));

    public string GetLabel(IStringProvider stringProvider)
    {
        var joint = stringProvider.GetString(IsOrOperator ? "end_scenario_victory_goal_or" : "end_scenario_victory_goal_and");
        return string.Join(joint, ListConditions.Select(condition => condition.GetLabel(stringProvider))).FromHtmlComplete();
    }

    private static bool IsOwnWork(ScenarioVictoryCondition condition, VeyrandWorld world) =>
        !world.GetScenarioConfig().GoalsMetByChance.Contains(condition.Key);
}
