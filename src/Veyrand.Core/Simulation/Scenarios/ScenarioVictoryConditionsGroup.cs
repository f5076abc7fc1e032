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

    public bool IsMet(VeyrandWorld world, VeyrandNpc player, VeyrandKingdom kingdom)
    {
        // A group without goals would win the game on its first day.
        if (ListConditions is not { Count: > 0 })
        {
            return false;
        }

        return IsOrOperator
            ? ListConditions.Exists(condition => condition.IsConditionValid(world, player, kingdom))
            : ListConditions.TrueForAll(condition => condition.IsConditionValid(world, player, kingdom));
    }

    public string GetLabel(IStringProvider stringProvider)
    {
        var joint = stringProvider.GetString(IsOrOperator ? "end_scenario_victory_goal_or" : "end_scenario_victory_goal_and");
        return string.Join(joint, ListConditions.Select(condition => condition.GetLabel(stringProvider))).FromHtmlComplete();
    }
}
