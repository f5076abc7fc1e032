/*
 * Describes a cook through three skills, liked and disliked ingredients, and the meals he has
 * learned. The same class serves for contestants and judges: StadiumChefChallenge reads the
 * ingredient lists as talent for the one and as taste for the other. It also writes each
 * contestant's grade here and rewards the winner through HasWonChefChallenge.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The cook of a stadium, or a judge or the host of the cooking show.</summary>
public class StadiumChef : Npc
{
    /// <summary>
    /// Needs a value before ShouldRetire is asked, since the initial 0 would retire a chef of any
    /// age.
    /// </summary>
    public int RetirementAge;
    public string RestaurantName;
    public List<StadiumFood.FoodCategory> ListSpecialties = [];
    public List<StadiumFood.FoodIngredient> ListSpecialtyIngredients = [];
    public List<StadiumFood.FoodIngredient> ListUnskilledIngredients = [];
    public string SkinColor;
    public string HairColor;
    public int JudgeGradeFactor;
    public string ShowPositivePunchLine;
    public string ShowNegativePunchLine;
    public int LumenorChefTitles;
    /// <summary>
    /// From three stars on, a chef gains one point in every round of the cooking show.
    /// </summary>
    public int ChefStars;
    /// <summary>
    /// Overwritten each time a round is ranked, and used to order the chefs when it ends.
    /// </summary>
    public int LastChallengeGrade;
    public List<string> ListLearnedMeals = [];
    public int StarterSkill = RandomExtension.RollGaussianD100();
    public int MainDishSkill = RandomExtension.RollGaussianD100();
    public int DessertSkill = RandomExtension.RollGaussianD100();

    public override NpcType GetNpcType() => NpcType.Chef;

    public bool HasSpecialty(StadiumFood.FoodCategory category) => ListSpecialties.Contains(category);

    public bool HasBonusWithIngredient(StadiumFood.FoodIngredient ingredient) => ListSpecialtyIngredients.Contains(ingredient);

    public bool HasMalusWithIngredient(StadiumFood.FoodIngredient ingredient) => ListUnskilledIngredients.Contains(ingredient);

    public bool ShouldRetire() => Age >= RetirementAge;

    public void OnBestFoodStadiumAwardWon() => ChefStars++;

    public bool KnowsMeal(StadiumMeal meal) => ListLearnedMeals.Contains(meal.Id);

    public void OnMealSelected(StadiumMeal meal)
    {
        // Keeps each meal id in the list once, however often the meal is cooked.
        if (!KnowsMeal(meal))
        {
            ListLearnedMeals.Add(meal.Id);
        }
    }

    /// <summary>
    /// Each skill gets its own roll, and no upper limit is applied.
    /// </summary>
    public void HasWonChefChallenge()
    {
        LumenorChefTitles++;
        StarterSkill += RandomExtension.RollDie(3);
        MainDishSkill += RandomExtension.RollDie(3);
        DessertSkill += RandomExtension.RollDie(3);
    }

    /// <summary>
    /// Any category other than starter or dessert is judged by the main dish skill.
    /// </summary>
    public float GetFoodBonus(StadiumFood food) => food.SuperCategory switch
    {
        StadiumFood.FoodSuperCategory.Starter => StarterSkill,
        StadiumFood.FoodSuperCategory.Dessert => DessertSkill,
        _ => MainDishSkill,
    };

    /// <summary>
    /// Each skill point costs 2: with a base of 750 and three skills of 50, the price is 750 + 2 *
    /// 150 = 1050.
    /// </summary>
    public int GetPrice(int basePrice) => basePrice + 2 * (StarterSkill + MainDishSkill + DessertSkill);

    public void AddBonusToStats(int bonus)
    {
        StarterSkill += bonus;
        MainDishSkill += bonus;
        DessertSkill += bonus;
    }
}
