using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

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
    public List<TavernPoemTaste> ListPoemTastes = [];

    public TavernChefMeal GetMealById(string id) => ListMeals.Find(meal => meal.Id == id);

    public GenericNpc GetMealJudgeById(string id) => ListMealJudges.Find(judge => judge.Id == id);

    public TavernPoemTopic GetPoemTopicById(string id) => ListPoemTopics.Find(topic => topic.Id == id);

    public TavernPoemTaste GetPoemTasteOfJudge(string judgeId) => ListPoemTastes.Find(taste => taste.JudgeId == judgeId);

    public TavernChefMeal.TavernChefMealIngredient GetIngredientByType(TavernChefMeal.TavernChefMealIngredient.IngredientType type) =>
        ListIngredients.Find(ingredient => ingredient.Type == type);

    public string GetIngredientName(TavernChefMeal.TavernChefMealIngredient.IngredientType type) => GetIngredientByType(type).GetName().ToLowerInvariant();
}
