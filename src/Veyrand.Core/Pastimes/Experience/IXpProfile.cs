namespace Veyrand.Core.Pastimes;

/// <summary>Experience gained so far and the level it gives.</summary>
public interface IXpProfile
{
    void AddXp(IXpHost host, int xp);

    bool HasReachedMaxLevel(int[] ranks, int currentLevel);

    int GetXpForNextLevel(int[] ranks, int currentLevel);

    int GetXpForLevel(int[] ranks, int level);

    bool IsUsingAutoLevels();

    int GetBaseValueForAutoLevels();

    float GetCoeffForAutoLevels();
}
