/*
 * Tracks one shoe's upgrade path, in which quest progress leads to a level and each level adds a
 * point to one bonus. Init sets the quest and the level cap and draws the first stat.
 * AddQuestProgress then fills the quest, and LevelUp pays out the drawn stat, starts the next
 * quest and draws again.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The level of one pair of shoes, its quest and the bonuses it has gained.</summary>
[Stored]
public class MyPlayerItemUpgradeData
{
    public string ItemId;
    public bool IsCustomShoe;
    public int CurrentLevel;
    public int RandomStatToUpgrade;
    public MyPlayerItem.ItemUpgradeQuestType UpgradeQuestType;
    public int QuestTarget;
    public int QuestCurrentProgress;
    public int ShootingBonus;
    public int Shooting3Bonus;
    public int ReboundsBonus;
    public int PassingBonus;
    public int DefenseBonus;
    private int maxLevel;

    public void Init(string itemId, bool isCustom, MyPlayerItem.ItemUpgradeQuestType questType, int questTarget, int maxLevel)
    {
        ItemId = itemId;
        IsCustomShoe = isCustom;
        UpgradeQuestType = questType;
        QuestTarget = questTarget;
        this.maxLevel = maxLevel;
        GenerateStatToUpgrade();
    }

    public void GenerateStatToUpgrade() => RandomStatToUpgrade = RandomExtension.NextInt(0, MyFranchisePlayer.RatingsCount - 1);

    public bool CanLevelUp() => CurrentLevel < maxLevel;

    /// <summary>
    /// Checks only the level cap; whether the quest is finished is a separate question for
    /// HasFinishedQuest.
    /// </summary>
    public void LevelUp(int newQuestTarget)
    {
        if (!CanLevelUp())
        {
            return;
        }

        QuestTarget = newQuestTarget;
        QuestCurrentProgress = 0;
        CurrentLevel++;
        // Pays the stat drawn earlier, so the new draw has to come after this switch.
        _ = RandomStatToUpgrade switch
        {
            0 => ShootingBonus++,
            1 => Shooting3Bonus++,
            2 => ReboundsBonus++,
            3 => PassingBonus++,
            _ => DefenseBonus++,
        };
        GenerateStatToUpgrade();
    }

    public bool CanAddQuestProgress() => CanLevelUp() && QuestCurrentProgress < QuestTarget;

    /// <summary>
    /// Surplus progress is lost: 8 plus 5 towards a target of 10 gives 10.
    /// </summary>
    public void AddQuestProgress(int progress) => QuestCurrentProgress = Math.Clamp(QuestCurrentProgress + progress, 0, QuestTarget);

    public bool HasFinishedQuest() => QuestTarget == QuestCurrentProgress;
}
