using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>Somebody lives in another kingdom from now on.</summary>
    /// <param name="isFounding">Whether the kingdom is born by this very move. It starts without debts.</param>
    public static void OnMoved(VeyrandNpc npc, string formerKingdomId, VeyrandKingdom newKingdom, bool isFounding)
    {
        VeyrandZizedEngine.Instance.OnNpcMoved(npc, newKingdom);
        if (npc.IsPlayer && !isFounding)
        {
            VeyrandGameEngine.Instance.World.GetKingdomById(formerKingdomId)?.PassLoansTo(newKingdom);
        }
    }
}
