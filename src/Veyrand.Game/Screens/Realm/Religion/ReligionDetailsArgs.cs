/*
 * Carries the id by which ReligionSummaryScreen looks up its religion on arrival.
 */
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Which religion to show.</summary>
public class ReligionDetailsArgs : INavigationArgs
{
    public ReligionDetailsArgs(string religionId) => ReligionId = religionId;

    public string ReligionId { get; set; }
}
