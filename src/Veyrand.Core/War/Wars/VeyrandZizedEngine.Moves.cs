using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>What becomes of the player's wars when he moves to the enemy.</content>
public partial class VeyrandZizedEngine
{
    /// <summary>He doesn't fight against the king under whom he lives. A war of his own is no longer valid, which its next check finds.</summary>
    internal void OnPlayerMoved(VeyrandNpc player, VeyrandKingdom newKingdom)
    {
        var foreignCauses = GetNpcWars(player).Where(war => !war.HasEnded && player.Id != war.OriginAttackerId && player.Id != war.OriginTargetId);
        foreach (var war in foreignCauses.Where(war => IsAgainst(war, player, newKingdom)))
        {
            war.NpcLeavesWar(player);
            player.StopWar(war, isStillFighting: listWars.Exists(other => !other.HasEnded && other.IsNpcInWar(player)));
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
