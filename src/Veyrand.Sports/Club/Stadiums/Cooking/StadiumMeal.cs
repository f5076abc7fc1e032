/*
 * Describes a dish by category, difficulty and ingredients, from which the challenge derives its
 * grade; chefs remember learned dishes by Id alone.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A dish of the cooking show.</summary>
public class StadiumMeal
{
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    public StadiumFood.FoodCategory Category;
    public MealDifficulty Difficulty = MealDifficulty.Regular;
    [MustBeSet]
    public List<StadiumFood.FoodIngredient> ListIngredients = [];

    public enum MealDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
    }
}
