using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>What becomes of the player's claims when the land changes hands.</content>
public static partial class VeyrandZizedCasusBelliHelper
{
    /// <summary>
    /// A claim that is ready is on land: it holds against whoever has that land now, and ends when the land leaves its kingdom.
    /// One that is still being written is against its lord alone.
    /// </summary>
    public static void ReviewClaims(VeyrandNpc player, bool includesUnfinished)
    {
        foreach (var claim in player.ListCasusBelli.Where(claim => !claim.IsCanceled && (claim.IsFinished || includesUnfinished)))
        {
            var target = VeyrandCharacterEngine.Instance.GetNpcById(claim.NpcTargetId);
            var province = VeyrandGameEngine.Instance.World.GetProvinceById(claim.ProvinceId);
            if (province == null || target is { IsDead: false } && target.GetJobFromCasusBelli(claim) != null)
            {
                continue;
            }

            var isOnLand = claim.IsFinished && claim.CasusBelliType == VeyrandWar.WarType.Conquest;
            if (!isOnLand || province.AttachedKingdomId != claim.KingdomId)
            {
                EndClaim(claim, player, target);
            }
            else if (FindHolder(claim, province) is { } holder)
            {
                claim.NpcTargetId = holder.Id;
                if (holder == player)
                {
                    claim.Cancel();
                }
            }
        }

        player.ListCasusBelli.RemoveAll(claim => claim.IsCanceled);
    }

    private static VeyrandNpc FindHolder(CasusBelli claim, VeyrandProvince province)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var holders = province.ListCounties.Find(county => county.Id == claim.CountyId) is { } county
            ? [characters.GetCountyRuler(claim.KingdomId, county, true, true)]
            : characters.GetProvinceRulers(province.MapProvinceId);
        return holders.FirstOrDefault(holder => holder?.GetJobFromCasusBelli(claim) != null);
    }

    private static void EndClaim(CasusBelli claim, VeyrandNpc claimingNpc, VeyrandNpc target)
    {
        claim.Cancel();
        if (claimingNpc.IsPlayer && target != null)
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.FabricatingClaimNotValidAnymore, new Dictionary<string, object> { ["target"] = target }, 0);
        }
    }
}
