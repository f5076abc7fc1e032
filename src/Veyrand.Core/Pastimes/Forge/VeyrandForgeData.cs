/*
 * Holds the saved state of the forge: stock, loot flag, experience and the count of forged items.
 * It is its own IXpHost and passes itself to its GenericXpProfile as the source of the rank table.
 * That table comes from the metadata of VeyrandForgeEngine, so the engine's Init must run before
 * GetXpRanks is used.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The player's forge: its stock, level and yearly loot.</summary>
[Stored]
public class VeyrandForgeData : IXpHost
{
    public bool HasUnlockedForge { get; set; }

    public Dictionary<VeyrandForgeResourceMetadata.ForgeResourceType, int> MapResourceTypeAndCount { get; set; } = [];

    public GenericXpProfile XpProfile { get; set; } = new();

    public int StatsForgedItems { get; set; }

    public bool IsLootAvailable { get; set; } = true;

    public void EnableForge() => HasUnlockedForge = true;

    public int GetResourceCount(VeyrandForgeResourceMetadata.ForgeResourceType type) => MapResourceTypeAndCount.GetValueOrDefault(type);

    public void ChangeResourceCount(VeyrandForgeResourceMetadata.ForgeResourceType type, int change) =>
        MapResourceTypeAndCount[type] = GetResourceCount(type) + change;

    public void OnItemCrafted(VeyrandForgeCraftedItem craftedItem)
    {
        // A piece without stars, including one with a total failure, adds neither to the count nor
        // to the experience.
        if (craftedItem.GetQualityStars() >= 1)
        {
            StatsForgedItems++;
            GetXpProfile().AddXp(this, 1);
        }
    }

    public GenericXpProfile GetXpProfile() => XpProfile ??= new GenericXpProfile();

    public void MakeLootAvailable() => IsLootAvailable = true;

    public void OnLootCollected() => IsLootAvailable = false;

    /// <summary>
    /// One above CurrentLevel, so a CurrentLevel of 0 reads as level 1.
    /// </summary>
    public int GetForgeLevel() => GetXpProfile().CurrentLevel + 1;

    public int GetRemainingCraftingItemsBeforeNextLevel()
    {
        var profile = GetXpProfile();
        // -1 means there is no further level, while 0 means the experience already suffices: with
        // 10 needed and 12 gained, -2 is raised to 0.
        return profile.HasReachedMaxLevel(this) ? -1 : Math.Max(0, profile.GetXpForNextLevel(this) - profile.Xp);
    }

    public void LevelUp() => GetXpProfile().TriggerLevelUp(this);

    public virtual int[] GetXpRanks() => VeyrandForgeEngine.Instance.VeyrandForgeMetadatas.ForgeUpgradeXpRanks;

    public virtual int GetMaxLevel() => 5;

    public virtual bool CanAutoLevel() => false;
}
