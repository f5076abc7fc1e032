namespace Veyrand.Core.Pastimes;

/// <summary>The hunter's level, skills, weapons and lodge.</summary>
public class VeyrandHunterProfile
{
    public const int MAX_LEVEL = 15;
    public const int LODGE_MAX_LEVEL = 5;

    public int CurrentLevel { get; set; } = 1;

    public int Xp { get; set; }

    public string CurrentHuntItemId { get; set; }

    public List<string> ListPurchasedItems { get; set; } = [];

    public List<string> ListUnlockedSkills { get; set; } = [];

    public int HuntingLodgeLevel { get; set; } = 1;

    public bool HasReachedMaxLevel => CurrentLevel >= MAX_LEVEL;

    public int AvailableSkillPoints => CurrentLevel - 1 - ListUnlockedSkills.Count;

    public int GetXpForLevel(int levelToReach) => levelToReach < 2 ? 0 : 5 * levelToReach * (levelToReach - 1);

    public void AddXp(int amount)
    {
        if (HasReachedMaxLevel)
        {
            return;
        }

        Xp += amount;
        while (Xp >= GetXpForLevel(CurrentLevel + 1))
        {
            CurrentLevel++;
        }
    }

    public bool HasPurchasedItem(string itemId) => ListPurchasedItems.Contains(itemId);

    public void PurchaseItem(string itemId)
    {
        if (!HasPurchasedItem(itemId))
        {
            ListPurchasedItems.Add(itemId);
        }
    }

    public void SetCurrentHuntItem(string itemId)
    {
        if (HasPurchasedItem(itemId))
        {
            CurrentHuntItemId = itemId;
        }
    }

    public void UnlockSkill(string skillId)
    {
        if (!ListUnlockedSkills.Contains(skillId))
        {
            ListUnlockedSkills.Add(skillId);
        }
    }

    public void UpgradeHuntingLodge() => HuntingLodgeLevel++;

    public bool HasReachedMaxHuntingLodgeLevel() => HuntingLodgeLevel >= LODGE_MAX_LEVEL;
}
