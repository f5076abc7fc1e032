using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The levels of a character made by the player, with the points still to be spent.</summary>
[Stored]
public class VeyrandNpcProgressionStats
{
    public const int MAX_LEVEL = 15;

    public int Level { get; set; } = 1;

    public string NpcId { get; set; }

    public int Xp { get; set; }

    public int PointsToDistribute { get; set; } = 1;

    public VeyrandNpcProgressionStats()
    {
    }

    public VeyrandNpcProgressionStats(VeyrandNpc npc)
    {
        NpcId = npc.Id;
    }

    public enum ChildhoodType
    {
        Happy = 0,
        Intrigue = 1,
        War = 2,
    }

    public int GetXpRequiredForLevel(int level) => level <= 1 ? 0 : (int)(50 * Math.Pow(1.3, level)) / 10 * 10;

    public int GetXpRequiredForNextLevel() => GetXpRequiredForLevel(Level + 1);

    public bool HasReachedMaxLevel() => Level >= MAX_LEVEL;

    public void AddXp(int bonus)
    {
        if (HasReachedMaxLevel())
        {
            return;
        }

        Xp += bonus;
        while (!HasReachedMaxLevel() && Xp >= GetXpRequiredForNextLevel())
        {
            Level++;
            PointsToDistribute++;
        }
    }

    public void OnPointsSpent(int spent) => PointsToDistribute -= spent;
}
