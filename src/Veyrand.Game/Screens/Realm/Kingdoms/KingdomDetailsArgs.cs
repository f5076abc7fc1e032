/*
 * Carries a kingdom's id as the navigation arguments of the screens about a single kingdom.
 */
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Which kingdom to show.</summary>
public class KingdomDetailsArgs : INavigationArgs
{
    public KingdomDetailsArgs(string kingdomId) => KingdomId = kingdomId;

    public string KingdomId { get; set; }
}
