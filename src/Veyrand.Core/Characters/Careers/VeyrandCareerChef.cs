/*
 * Records the ids of the meals a cook has learned in a plain list, where learning one twice stores
 * it twice.
 */
namespace Veyrand.Core.Characters;

/// <summary>What a cook has learned.</summary>
public class VeyrandCareerChef
{
    public string NpcId { get; set; }

    public List<string> ListLearnedMealIds { get; set; } = [];

    public void OnMealLearned(string mealId) => ListLearnedMealIds.Add(mealId);

    public bool HasLearnedMeal(string mealId) => ListLearnedMealIds.Contains(mealId);
}
