using Veyrand.Core.Foundation;

namespace Veyrand.Tools.SportsRosters;

/// <summary>Makes the prepared rosters of one sport. The program finds every class of this kind by itself.</summary>
internal interface IRosterMaker
{
    DataContainer.GameType Sport { get; }

    /// <summary>Called with the sport's content in place and the dice seeded.</summary>
    void Make(RosterFiles files);
}
