/*
 * Describes a dish by its category and by one value for each group of visitors, which
 * StadiumEngine scales into points after a game. GetStars sums those values up as a rating, and
 * the two draws supply random trends and chefs' skills.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Club;

/// <summary>A dish of a stadium's menu, and what fans, families and tourists think of it.</summary>
public class StadiumFood
{
    public const int MAX_FOOD_ON_MENU = 5;

    public int Id;
    [MustBeSet]
    public string Name;
    public FoodSuperCategory SuperCategory = FoodSuperCategory.MainDish;
    public FoodCategory Category;
    public Sprite Icon;
    public int FansValue;
    public int FamilyValue;
    public int TouristValue;

    public enum FoodSuperCategory
    {
        Starter = 0,
        MainDish = 1,
        Dessert = 2,
    }

    public enum FoodCategory
    {
        Burger = 0,
        HotDogs = 1,
        Candies = 2,
        IceCreams = 3,
        Tacos = 4,
        Sushis = 5,
        Cookies = 6,
        Sandwiches = 7,
        Pizzas = 8,
        Healthy = 9,
        Fancy = 10,
        Pastas = 11,
        Misc = 12,
    }

    public enum FoodIngredient
    {
        Meat = 0,
        Tofu = 1,
        Salmon = 2,
        Fish = 3,
        Lemon = 4,
        Fruit = 5,
        Salad = 6,
        Vegetables = 7,
        Tomato = 8,
        Bread = 9,
        Chocolate = 10,
        Rice = 11,
        Pastas = 12,
        Pastry = 13,
        Corn = 14,
        Turkey = 15,
        Ham = 16,
        Sausage = 17,
        Beef = 18,
        Egg = 19,
        Pretzel = 20,
        Pork = 21,
        Beans = 22,
        Pancakes = 23,
        Crab = 24,
        Caramel = 25,
        Quiche = 26,
        Bacon = 27,
        Potatoes = 28,
        Broccoli = 29,
        Cheese = 30,
        Chicken = 31,
        Dough = 32,
        Marshmallow = 33,
    }

    public int GetStars(bool areTouristsEnabled)
    {
        var locals = FansValue + FamilyValue;
        var all = areTouristsEnabled ? locals + TouristValue : locals;
        // Locals alone can earn each rating, and tourists can only lift it. Values 2, 1 and 3 give
        // locals 3 and all 6: two stars with tourists, one without. Values 2, 2 and 5 reach 9 in
        // all, hence three stars.
        return locals > 5 || all > 8 ? 3 : locals > 3 || all >= 6 ? 2 : 1;
    }

    /// <summary>A category that can be a trend or a chef's specialty.</summary>
    internal static FoodCategory DrawCategory() => (FoodCategory)RandomExtension.NextInt((int)FoodCategory.Fancy);

    /// <summary>
    /// An ingredient added to the enum after Marshmallow would lie beyond this bound and never be
    /// drawn.
    /// </summary>
    internal static FoodIngredient DrawIngredient() => (FoodIngredient)RandomExtension.NextInt((int)FoodIngredient.Marshmallow);
}
