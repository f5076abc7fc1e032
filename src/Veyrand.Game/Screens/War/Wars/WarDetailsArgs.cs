/*
 * Carries a war's id, by which WarDetailsScreen looks up the war.
 */
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Which war to show.</summary>
public class WarDetailsArgs : INavigationArgs
{
    public WarDetailsArgs(string warId) => WarId = warId;

    public string WarId { get; set; }
}
