/*
 * Turns stock into goods and gold: yearly loot, refining and the forging of pieces. A piece passes
 * through StartItemCraft, which spends everything up front, then CraftNextStepOfItem once per
 * component, then CompleteCraftItem, which pays for it and records it. Stock sits in the forge
 * data while energy sits in the player's career data, so refining and starting a craft change
 * both.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using ForgeResourceType = Veyrand.Core.Pastimes.VeyrandForgeResourceMetadata.ForgeResourceType;

namespace Veyrand.Core.Pastimes;

/// <content>Work at the fire: refining, forging piece by piece, and what the customer pays.</content>
public partial class VeyrandForgeEngine
{
    private const int MaxRewardBeforeBonuses = 300;
    private const int DifficultyThatPaysExtra = 10;
    private const int DifficultyOfMasters = 20;

    /// <summary>What a year has brought to the forge's yard; nothing when it has been fetched already.</summary>
    public Dictionary<ForgeResourceType, int> GenerateLoot()
    {
        var loot = new Dictionary<ForgeResourceType, int>();
        if (!HasLootToCollect())
        {
            return loot;
        }

        loot[ForgeResourceType.IronOre] = RandomExtension.NextInt(5, 12);
        // Each choice adds its own draw to the same Wood entry; with a count of 0 the loot has no
        // Wood.
        for (var i = 0; i < VeyrandForgeMetadatas.LootPlayerChoicesCount; i++)
        {
            loot[ForgeResourceType.Wood] = loot.GetValueOrDefault(ForgeResourceType.Wood) + RandomExtension.NextInt(6, 13);
        }

        foreach (var (type, count) in loot)
        {
            ChangeResourceByType(type, count);
        }

        // Clearing the flag makes a second call return an empty loot until OnDayPassed sets it
        // again.
        GetForgeData().OnLootCollected();
        return loot;
    }

    /// <summary>Answers false, and takes nothing, when something is missing.</summary>
    public bool RefineResources(VeyrandForgeResourceRecipe recipe)
    {
        // Both checks come before the first change, so a refusal leaves stock and energy as they
        // were.
        if (!HasPlayerResourcesToRefine(recipe) || !HasEnergyToRefine(recipe))
        {
            return false;
        }

        recipe.ListInputs.ForEach(type => ChangeResourceByType(type, -1));
        recipe.ListOutputs.ForEach(type => ChangeResourceByType(type, 1));
        ChangeEnergy(-recipe.EnergyRequired);
        if (RandomExtension.RollD100() <= VeyrandForgeMetadatas.ProbabilityToXpWhenRefining)
        {
            GetCareerForgeData().AddXp(1);
        }

        return true;
    }

    /// <summary>Lights the fire: materials and strength are spent now, whatever becomes of the piece.</summary>
    public VeyrandForgeCraftedItem StartItemCraft(List<VeyrandForgeComponentMetadata> listComponents)
    {
        ChangeEnergy(-listComponents.Sum(component => component.RequiredEnergy));
        // Only these two types are drawn from stock, summed over the components: needs of 2, 1 and
        // 1 Coal take 4 at once.
        foreach (var type in new[] { ForgeResourceType.Coal, ForgeResourceType.IronLingot })
        {
            ChangeResourceByType(type, -listComponents.Sum(component => component.GetRequiredResourceCount(type)));
        }

        return new VeyrandForgeCraftedItem(listComponents.ConvertAll(component => component.Id));
    }

    /// <summary>Forges the next component; answers how it turned out, or null for a finished piece.</summary>
    public VeyrandForgeCraftedItem.ComponentStatus CraftNextStepOfItem(VeyrandForgeCraftedItem item)
    {
        if (item.Status == VeyrandForgeCraftedItem.CraftingStatus.Completed)
        {
            return null;
        }

        // Fetched before the advance, which moves the item on to the next component.
        // AdvanceCraftingProcess fills this same object, so the returned status carries the
        // result.
        var status = item.GetCurrentComponentStatus();
        var component = VeyrandForgeMetadatas.GetComponentById(status.ComponentId);
        // At forge level 3 a difficulty of 15 needs a roll of 12 or more.
        var isSuccess = RandomExtension.RollD20() + GetForgeLevel() >= component.Difficulty;
        // One roll serves both outcomes, which exclude each other through isSuccess. With a
        // quality probability of 10 at forge level 3, a success becomes superior at 13 or below.
        var luck = RandomExtension.RollD100();
        item.AdvanceCraftingProcess(
            isSuccess,
            !isSuccess && luck <= component.CriticalFailureProbability,
            isSuccess && luck <= component.HighQualityProbability + GetForgeLevel());
        if (isSuccess && component.Difficulty >= DifficultyOfMasters)
        {
            UnlockAchievement("9971078");
        }

        return status;
    }

    public int GetCraftedItemGoldReward(VeyrandForgeCraftedItem item)
    {
        if (item.GetQualityStars() == 0)
        {
            return 0;
        }

        // Failed components pay nothing. Three successes at difficulties 10, 12 and 16 give three
        // times the base plus eight times the extra, as only points above 10 count.
        var reward = item.ListComponentStatus
            .Where(status => status.IsSuccess)
            .Select(status => VeyrandForgeMetadatas.GetComponentById(status.ComponentId).Difficulty)
            .Sum(
                difficulty => VeyrandForgeMetadatas.GoldBaseQualityPoint +
                    (VeyrandForgeMetadatas.GoldPerExtraQualityPoint * Math.Max(0, difficulty - DifficultyThatPaysExtra)));
        // The cap comes before the quality and career factors, so the final reward can exceed 300.
        reward = Math.Min(reward, MaxRewardBeforeBonuses);
        if (item.IsSuperiorQuality)
        {
            reward = (int)(reward * VeyrandForgeMetadatas.GoldSuperiorQualityMultiplifer);
        }

        return (int)(reward * VeyrandCareerEngine.Instance.GetNpcCareerGoldFactor(GetPlayerNpc(), VeyrandNpc.CareerType.Blacksmith));
    }

    /// <summary>Hands the piece to its customer and remembers what it has taught.</summary>
    public void CompleteCraftItem(VeyrandNpc playerNpc, VeyrandForgeCraftedItem item)
    {
        playerNpc.ChangeGold(GetCraftedItemGoldReward(item), "forge");
        GetForgeData().OnItemCrafted(item);
        GetCareerForgeData().OnItemCrafted(item);
        if (item.IsSuperiorQuality)
        {
            UnlockAchievement("B60292E");
        }

        ChroniclerEngine.GetInstance().AddPlayerSouvenir(playerNpc, VeyrandSouvenir.VeyrandSouvenirType.ForgeItemCreated, null);
    }
}
