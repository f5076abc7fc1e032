using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>
    /// Somebody sits in a cell from now on: whatever he was doing outside goes on without him, or ends.
    /// It is also asked after loading, for games that were saved before there was an answer, so it must bear being told twice.
    /// Whoever is chosen for something new is asked <see cref="VeyrandNpc.IsFree"/>.
    /// </summary>
    public static void OnImprisoned(VeyrandNpc npc)
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        player?.GetAdvisorsCouncil()?.OnNpcImprisoned(npc, isKnown: VeyrandPrisonEngine.Instance.GetNpcJailor(npc) == player);
        VeyrandPlotEngine.Instance.OnNpcImprisoned(npc);
        VeyrandZizedEngine.Instance.OnNpcImprisoned(npc);
        VeyrandHuntEngine.Instance.OnNpcImprisoned(npc);
        VeyrandGameEngine.Instance.OnNpcImprisoned(npc);
    }
}
