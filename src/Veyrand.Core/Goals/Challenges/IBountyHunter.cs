namespace Veyrand.Core.Goals;

/// <summary>Whoever pays for a bounty that he picks from the board.</summary>
public interface IBountyHunter
{
    void SpendBountyPoints();
}
