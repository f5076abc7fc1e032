/*
 * Carries a kingdom's id, not the kingdom itself, as navigation arguments.
 */
namespace Veyrand.Game;

/// <summary>Which kingdom to show.</summary>
public class KingdomDetailsArgs : INavigationArgs
{
    public KingdomDetailsArgs(string kingdomId) => KingdomId = kingdomId;

    public string KingdomId { get; set; }
}
