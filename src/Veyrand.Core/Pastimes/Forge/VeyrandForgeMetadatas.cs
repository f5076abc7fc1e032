/*
 * Holds the forge's settings and catalogues and finds entries in them. Crafted pieces carry only
 * component ids, which the engine resolves here whenever it needs a difficulty, a type or a name.
 * Lists are searched from the front: the first match wins, and a lookup that finds nothing gives
 * null.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>Resources, recipes and prices of the forge.</summary>
[Catalogue("forge")]
public class VeyrandForgeMetadatas
{
    public int InitForgePrice;
    public int EnergyRefillPerMonth;
    public int DayForResourcesLoot;
    /// <summary>
    /// Number of separate Wood draws in GenerateLoot.
    /// </summary>
    public int LootPlayerChoicesCount;
    public List<VeyrandForgeResourceMetadata> ListResourceMetadatas = [];
    public List<VeyrandForgeResourceRecipe> ListRecipes = [];
    public int GoldBaseQualityPoint;
    public int GoldPerExtraQualityPoint;
    public float GoldSuperiorQualityMultiplifer;
    public List<VeyrandForgeComponentMetadata> ListItemComponents = [];
    public List<VeyrandForgeCraftRecipe> ListCraftRecipes = [];
    public int[] XpProfileRanks = [];
    public int[] ForgeUpgradeXpRanks = [];
    /// <summary>
    /// Entry 0 is the price paid at forge level 1.
    /// </summary>
    public int[] ForgeUpgradePrices = [];
    [MustBeSet, Percent]
    public int ProbabilityToXpWhenRefining;

    public VeyrandForgeResourceMetadata GetResourceById(string id) => ListResourceMetadatas.Find(resource => resource.Id == id);

    public VeyrandForgeResourceMetadata GetResourceByType(VeyrandForgeResourceMetadata.ForgeResourceType type) =>
        ListResourceMetadatas.Find(resource => resource.Type == type);

    public VeyrandForgeResourceRecipe GetRecipeById(string id) => ListRecipes.Find(recipe => recipe.Id == id);

    public List<VeyrandForgeResourceRecipe> GetRecipesUsingResource(VeyrandForgeResourceMetadata.ForgeResourceType type) =>
        ListRecipes.FindAll(recipe => recipe.ListInputs.Contains(type));

    public VeyrandForgeComponentMetadata GetComponentById(string id) => ListItemComponents.Find(component => component.Id == id);

    public VeyrandForgeCraftRecipe GetCraftRecipeById(string id) => ListCraftRecipes.Find(recipe => recipe.Id == id);

    /// <summary>
    /// The count is tested first because index 0 of an empty list would throw. Recipes need
    /// different first component types to be told apart here.
    /// </summary>
    public VeyrandForgeCraftRecipe GetCraftRecipeByFirstComponentType(VeyrandForgeComponentMetadata.ForgeComponentType type) =>
        ListCraftRecipes.Find(recipe => recipe.ListComponentTypes.Count > 0 && recipe.ListComponentTypes[0] == type);
}
