/*
 * Keeps the forge running from day to day and answers questions about its stock, levels,
 * components and prices. Init stores the metadata and registers the engine with VeyrandGameEngine,
 * and must run before anything that reads the metadata. State is split in two: forgeData holds
 * stock and forge level and is loaded, saved and replaced here, while energy and the smith's own
 * level live in the player's career data. GetForgeData puts a fresh object in place of null.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Runs the player's forge.</summary>
public partial class VeyrandForgeEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_FORGE_DATA = "PREFS_FORGE_DATA";

    private const int DaysBetweenRefills = 30;

    private static VeyrandForgeEngine instance;

    public static VeyrandForgeEngine Instance => instance ??= new VeyrandForgeEngine();

    public VeyrandForgeMetadatas VeyrandForgeMetadatas;
    private VeyrandForgeData forgeData = new();

    public void Init(VeyrandForgeMetadatas metadatas)
    {
        VeyrandForgeMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void OnDayPassed(int currentDayIndex, int dayOfYear)
    {
        if (!HasUnlockedForge())
        {
            return;
        }

        // Refills follow the running day index and not the calendar, so they fall on 0, 30, 60 and
        // so on.
        if (currentDayIndex % DaysBetweenRefills == 0)
        {
            ChangeEnergy(VeyrandForgeMetadatas.EnergyRefillPerMonth);
        }

        // Loot still waiting from an earlier year is neither doubled nor announced again.
        if (dayOfYear == VeyrandForgeMetadatas.DayForResourcesLoot && !HasLootToCollect())
        {
            GetForgeData().MakeLootAvailable();
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ForgeLootAvailable, [], 0);
        }
    }

    public VeyrandForgeData GetForgeData() => forgeData ??= new VeyrandForgeData();

    public bool HasUnlockedForge() => GetForgeData().HasUnlockedForge;

    public bool HasLootToCollect() => GetForgeData().IsLootAvailable;

    public bool HasNotForgedAnyItemYet() => GetForgeData().StatsForgedItems == 0;

    public int GetPlayerResourcesByType(VeyrandForgeResourceMetadata.ForgeResourceType type) => GetForgeData().GetResourceCount(type);

    public void ChangeResourceByType(VeyrandForgeResourceMetadata.ForgeResourceType type, int change) => GetForgeData().ChangeResourceCount(type, change);

    public VeyrandCareerForge GetCareerForgeData() => VeyrandCareerEngine.Instance.GetCareerData(GetPlayerNpc()).GetCareerForge();

    public int GetEnergy() => GetCareerForgeData().ForgeEnergy;

    public void ChangeEnergy(int bonus) => GetCareerForgeData().ChangeEnergy(bonus);

    public int GetForgeLevel() => GetForgeData().GetForgeLevel();

    public int GetNpcForgeLevel() => GetCareerForgeData().ForgeLevel;

    /// <summary>
    /// Decides which components are offered; the forging roll itself adds only the forge level.
    /// </summary>
    public int GetForgeTotalBonus() => GetForgeLevel() + GetNpcForgeLevel();

    public int GetRemainingItemsBeforeForgeUpgrade() => GetForgeData().GetRemainingCraftingItemsBeforeNextLevel();

    /// <summary>
    /// Forge levels start at 1 and the table at 0, so level 1 reads entry 0.
    /// </summary>
    public int GetPriceToUpgradeForge() => VeyrandForgeMetadatas.ForgeUpgradePrices[GetForgeLevel() - 1];

    public List<VeyrandForgeComponentMetadata> GetListComponentsForType(VeyrandForgeComponentMetadata.ForgeComponentType type, bool shouldFilterByLevel)
    {
        // Even without the filter a ceiling of 20 applies, so a component that requires 21 stays
        // out.
        var level = shouldFilterByLevel ? GetForgeTotalBonus() : 20;
        return VeyrandForgeMetadatas.ListItemComponents
            .Where(component => component.ComponentType == type && component.RequiredForgingLevel <= level)
            .OrderBy(component => component.Difficulty)
            .ToList();
    }

    /// <summary>
    /// The type of the first component identifies the recipe, so the order of components in the
    /// item matters.
    /// </summary>
    public VeyrandForgeCraftRecipe GetCraftRecipeFromItem(VeyrandForgeCraftedItem item) =>
        VeyrandForgeMetadatas.GetCraftRecipeByFirstComponentType(
            VeyrandForgeMetadatas.GetComponentById(item.GetComponentStatusAtIndex(0).ComponentId).ComponentType);

    /// <summary>
    /// The recipe follows from the first component, the inserted suffix from the last.
    /// </summary>
    public string GetCraftedItemName(VeyrandForgeCraftedItem item) =>
        GetCraftRecipeFromItem(item).GetItemName(
            VeyrandForgeMetadatas.GetComponentById(item.ListComponentStatus[^1].ComponentId).CraftItemNameSuffixAndTranslations.GetText());

    public void UnlockForge(VeyrandNpc playerNpc)
    {
        playerNpc.ChangeGold(-VeyrandForgeMetadatas.InitForgePrice, null);
        GetForgeData().EnableForge();
        ChangeResourceByType(VeyrandForgeResourceMetadata.ForgeResourceType.Wood, 20);
        ChangeResourceByType(VeyrandForgeResourceMetadata.ForgeResourceType.IronOre, 10);
    }

    public void UpgradeForge(VeyrandNpc playerNpc)
    {
        // The price depends on the current level, so it has to be taken before LevelUp.
        playerNpc.ChangeGold(-GetPriceToUpgradeForge(), "forge_upgrade");
        GetForgeData().LevelUp();
    }

    public bool HasEnergyToRefine(VeyrandForgeResourceRecipe recipe) => GetEnergy() >= recipe.EnergyRequired;

    /// <summary>
    /// Needs are compared per type, not per entry: a recipe listing IronOre twice asks for 2 in
    /// stock. A recipe without inputs passes.
    /// </summary>
    public bool HasPlayerResourcesToRefine(VeyrandForgeResourceRecipe recipe) =>
        recipe.GetInputResourcesMap().All(input => GetPlayerResourcesByType(input.Key) >= input.Value);

    public void RestartGame() => forgeData = new VeyrandForgeData();

    public void LoadGameSave() => forgeData = LoadData<VeyrandForgeData>(PREFS_FORGE_DATA);

    public void SaveGame() => SaveData(PREFS_FORGE_DATA, GetForgeData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.ForgeData = GetForgeData();

    /// <summary>
    /// A save without forge data keeps the current forge instead of starting an empty one.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => forgeData = gameSave.ForgeData ?? forgeData;
}
