namespace Veyrand.Core.Pastimes;

/// <summary>Reads a table of ranks: entry i is the total experience at which level i is reached.</summary>
public static class XpHelper
{
    public static bool HasReachedMaxLevel(int[] ranks, int currentLevel) => currentLevel >= ranks.Length - 1;

    public static int GetXpForLevel(int[] ranks, int level) => level < ranks.Length ? ranks[level] : int.MaxValue;

    public static int GetXpForNextLevel(int[] ranks, int currentLevel) => GetXpForLevel(ranks, currentLevel + 1);
}
