namespace Veyrand.Core.War;

/// <summary>How hard a wing fights.</summary>
public enum BattlefieldStrategy
{
    Balanced = 0,
    Defensive = 1,
    Aggressive = 2,
}
