using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>What a war loses when somebody who fights in it moves to the enemy.</content>
public partial class VeyrandZizedEngine
{
    /// <summary>Nobody fights against the king under whom he lives. A war of his own is no longer valid, which its next check finds.</summary>
    internal void OnNpcMoved(VeyrandNpc npc, VeyrandKingdom newKingdom)
    {
        var warsOfOthers = GetNpcWars(npc).Where(war => !war.HasEnded && npc.Id != war.OriginAttackerId && npc.Id != war.OriginTargetId);
        foreach (var war in warsOfOthers.Where(war => IsAgainst(war, npc, newKingdom)))
        {
            war.NpcLeavesWar(npc);
            npc.StopWar(war, isStillFighting: listWars.Exists(other => !other.HasEnded && other.IsNpcInWar(npc)));
        }
    }

    /// <summary>A king who stays out of a foreign war stands on the side of his kingdom.</summary>
    private static bool IsAgainst(VeyrandWar war, VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        var isOnOffense = war.IsNpcOnOffense(npc);
        return VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id) is { } king && war.IsNpcInWar(king)
            ? war.IsNpcOnOffense(king) != isOnOffense
            : !war.IsInternalWar && kingdom.Id == (isOnOffense ? war.DefenseKingdomId : war.OffenseKingdomId);
    }
}
