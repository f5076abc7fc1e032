namespace Veyrand.Core.Pastimes;

/// <summary>Somebody or something that gains experience along a table of ranks.</summary>
public interface IXpHost
{
    int[] GetXpRanks();

    int GetMaxLevel();

    bool CanAutoLevel();
}
