using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A meal of the cooking show.</summary>
public class TavernChefMeal : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public MealDifficulty Difficulty = MealDifficulty.Regular;
    public List<TavernChefMealIngredient.IngredientType> ListIngredients = [];

    public enum MealDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
    }

    public string GetName() => NameAndTranslations.GetText();

    public bool HasIngredient(TavernChefMealIngredient.IngredientType type) => ListIngredients.Contains(type);

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations)];

    /// <summary>Something to cook with.</summary>
    public class TavernChefMealIngredient : IVeyrandTranslatable
    {
        public TextAndTranslation NameAndTranslations;
        public IngredientType Type;

        public enum IngredientType
        {
            Meat = 0,
            Fish = 1,
            Lemon = 2,
            Fruit = 3,
            Vegetables = 4,
            Bread = 5,
            Rice = 6,
            Ham = 7,
            Sausage = 8,
            Beef = 9,
            Egg = 10,
            Pork = 11,
            Beans = 12,
            Crab = 13,
            Cheese = 14,
            Chicken = 15,
        }

        public string GetName() => NameAndTranslations.GetText();

        public virtual string GetTranslatableKey() => Type.ToString();

        public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
            [new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations)];
    }
}
