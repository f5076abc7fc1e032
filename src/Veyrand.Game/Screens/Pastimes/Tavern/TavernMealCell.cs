using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A meal that can be cooked in the show. How hard it is only those know who have made it.</summary>
public sealed class TavernMealCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel NameLabel;
    public TrainingStarsContainer DifficultyContainer;
    public RichLabel DifficultyLabel;
    public RichLabel IngredientsLabel;
    public Picture[] IngredientIcons;

    public static string GetIcon(TavernChefMeal.TavernChefMealIngredient.IngredientType ingredient) =>
        "tavern/food-" + ingredient.ToString().ToLowerInvariant();

    protected override void OnCreated() => DifficultyContainer.SetHighestLevel(Enum.GetValues<TavernChefMeal.MealDifficulty>().Length);

    public void SetMeal(TavernChefMeal meal, bool isKnown)
    {
        NameLabel.Text = meal.GetName();
        DifficultyLabel.Text = GetString(isKnown ? "tavern_chef_challenge_difficulty" : "tavern_chef_challenge_difficulty_unknown");
        DifficultyContainer.SetActive(isKnown);
        DifficultyContainer.SetLevel((int)meal.Difficulty + 1);
        IngredientsLabel.Text = string.Join(", ", meal.ListIngredients.ConvertAll(VeyrandTavernEngine.Instance.TavernMetadatas.GetIngredientName)).UcFirst();
        for (var i = 0; i < IngredientIcons.Length; i++)
        {
            IngredientIcons[i].Sprite = i < meal.ListIngredients.Count ? GetIcon(meal.ListIngredients[i]) : null;
        }
    }
}
