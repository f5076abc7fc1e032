using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using IngredientType = Veyrand.Core.Pastimes.TavernChefMeal.TavernChefMealIngredient.IngredientType;

namespace Veyrand.Core.Pastimes;

/// <summary>Meals, judges, poem topics and prizes of the tavern's contests.</summary>
[Catalogue("tavern")]
public class VeyrandTavernMetadatas
{
    public int DayOfTavernEvent;
    [MustBeSet, Percent]
    public int ProbabilityOfTavernEvent;
    public List<TavernChefMeal> ListMeals = [];
    public List<TavernChefMeal.TavernChefMealIngredient> ListIngredients = [];
    public List<GenericNpc> ListMealJudges = [];
    public int ChefChallengeRewardTp;
    public int ChefChallengeLossRewardTp;
    public List<LongTextAndTranslation> ListShowInitTexts = [];
    public List<LongTextAndTranslation> ListShowMealIntros = [];
    public List<LongTextAndTranslation> ListShowMealSelectionTexts = [];
    public List<LongTextAndTranslation> ListShowResultIntros = [];
    public List<LongTextAndTranslation> ListShowResultBad = [];
    public List<LongTextAndTranslation> ListShowResultMedium = [];
    public List<LongTextAndTranslation> ListShowResultHigh = [];
    public List<LongTextAndTranslation> ListShowFinalWin = [];
    public List<LongTextAndTranslation> ListShowFinalLoss = [];
    public List<TavernPoemTopic> ListPoemTopics = [];
    public List<GenericNpc> ListPoemJudges = [];
    public int PoemChallengeRewardGold;

    /// <summary>A start for whoever writes the catalogue: one ingredient of each type, named after it.</summary>
    public void FillIngredients() => ListIngredients =
    [
        .. Enum.GetValues<IngredientType>()
            .Select(type => new TavernChefMeal.TavernChefMealIngredient { Type = type, NameAndTranslations = new TextAndTranslation { Text = $"{type}" } }),
    ];

    public TavernChefMeal CreateMeal(string name, params List<IngredientType> ingredientTypes) =>
        new() { NameAndTranslations = new TextAndTranslation { Text = name }, ListIngredients = ingredientTypes };

    /// <summary>Adds six dishes of rice.</summary>
    public void FillMeals() => ListMeals.AddRange(
        CreateMeal("Rice Pudding with Fruit", IngredientType.Rice, IngredientType.Fruit, IngredientType.Egg),
        CreateMeal("Spiced Rice with Chicken", IngredientType.Rice, IngredientType.Chicken),
        CreateMeal("Rice and Fish Pilaf", IngredientType.Rice, IngredientType.Fish),
        CreateMeal("Rice and Meat Stew", IngredientType.Rice, IngredientType.Beef, IngredientType.Vegetables),
        CreateMeal("Sweet Rice with Cheese", IngredientType.Rice, IngredientType.Cheese, IngredientType.Fruit),
        CreateMeal("Rice and Ham Porridge", IngredientType.Rice, IngredientType.Ham));

    public TavernChefMeal GetMealById(string id) => ListMeals.Find(meal => meal.Id == id);

    public GenericNpc GetMealJudgeById(string id) => ListMealJudges.Find(judge => judge.Id == id);

    public TavernPoemTopic GetPoemTopicById(string id) => ListPoemTopics.Find(topic => topic.Id == id);

    public TavernChefMeal.TavernChefMealIngredient GetIngredientByType(IngredientType type) =>
        ListIngredients.Find(ingredient => ingredient.Type == type);

    public string GetIngredientName(IngredientType type) => GetIngredientByType(type).GetName().ToLowerInvariant();
}
