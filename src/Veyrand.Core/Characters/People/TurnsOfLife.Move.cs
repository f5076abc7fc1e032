using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>Somebody lives in another kingdom from now on.</summary>
    public static void OnMoved(VeyrandNpc npc, string formerKingdomId, VeyrandKingdom newKingdom)
    {
    }
}
