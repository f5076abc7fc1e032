/*
 * Picks a target for a ruler who wants to expand, and starts a claim on it.
 * FindCasusBelliToExpandTerritory sends kings and counts down separate paths: a king looks at
 * bordering provinces and then at distant kingdoms, a count at the other counties of his own
 * province. Both paths end in StartCreatingCasusBelli, the king's by way of StartKingdomExpansion,
 * which checks truce, mercy and existing claims. When a search leads nowhere, the lord is often
 * given an ambition instead, in some cases only by chance.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>Where a computer lord looks for his next title.</content>
public static partial class VeyrandZizedCasusBelliHelper
{
    public static void FindCasusBelliToExpandTerritory(VeyrandNpc npc, VeyrandWorld world, bool shouldFilterOutExistingCasusBellis)
    {
        // Who rules nothing yet looks for something else to do, and still prepares what he may press as a lord.
        var job = npc.GetHighestJob();
        if (!npc.IsRuling())
        {
            npc.GenerateAmbition();
        }

        switch (job?.Type)
        {
            case VeyrandNpcJob.JobType.King:
                FindProvinceForKing(npc, world, job, shouldFilterOutExistingCasusBellis);
                break;
            case VeyrandNpcJob.JobType.Count:
                FindCountyForCount(npc, world, job);
                break;
            // Takes every other job, and also a character without a job.
            default:
                npc.GenerateAmbition();
                break;
        }
    }

    /// <summary>The king's claim on a province of another kingdom, unless peace or mercy hold him back.</summary>
    public static void StartKingdomExpansion(VeyrandWorld world, VeyrandKingdom targetKingdom, VeyrandProvince targetProvince, VeyrandNpc initiatorNpc)
    {
        // The truce is checked before a target is looked up, so it holds for the whole kingdom,
        // whoever rules the province.
        if (VeyrandDiplomazuRevoru.Instance.IsThereTruceBetweenKingdoms(targetKingdom.Id, initiatorNpc.CurrentKingdomId))
        {
            GiveUpOnCoinFlip(initiatorNpc);
            return;
        }

        var target = targetProvince == null ? null : VeyrandCharacterEngine.Instance.GetProvinceRuler(targetProvince.MapProvinceId);
        // A missing province or ruler and a spared target end the attempt quietly, without the
        // coin flip for a new ambition.
        if (target == null || IsPlayerSpared(target, targetKingdom))
        {
            return;
        }

        // The title of king is left out, so a ruler who holds nothing else cannot be the target of
        // this claim.
        var job = target.GetHighestRulingJobOutsideOfKing();
        if (job == null || initiatorNpc.HasClaim(job))
        {
            GiveUpOnCoinFlip(initiatorNpc);
            return;
        }

        StartCreatingCasusBelli(world, initiatorNpc, target, job);
    }

    private static void FindProvinceForKing(VeyrandNpc king, VeyrandWorld world, VeyrandNpcJob job, bool shouldFilterOutExistingCasusBellis)
    {
        // A king without provinces has no base to expand from; his kingdom is ended here instead.
        if (world.GetKingdomSize(job.KingdomId) == 0)
        {
            world.GetKingdomById(job.KingdomId)?.OnKingdomDies(true);
            return;
        }

        // Without the filter the set is empty, and kingdoms that he already claims stay open to
        // him.
        var claimedKingdomIds = shouldFilterOutExistingCasusBellis ? king.ListCasusBelli.Select(claim => claim.KingdomId).ToHashSet() : [];
        var neighbours = (VeyrandGameEngine.Instance.GetListNeighborCountries(job.KingdomId) ?? []).FindAll(kingdom => !claimedKingdomIds.Contains(kingdom.Id));
        // With no neighbour left after the filter, no province is drawn and the search goes on to
        // distant kingdoms below.
        var province = neighbours.Count == 0
            ? null
            : VeyrandGameEngine.Instance.GetListNeighborProvincesForCountry(job.KingdomId)
                .FindAll(candidate => candidate.AttachedKingdomId != job.KingdomId)
                .Sample();
        if (province != null)
        {
            var owner = world.GetKingdomById(province.AttachedKingdomId);
            // A bordering province that cannot be reached ends this attempt. The distant kingdoms
            // are tried only when no province was drawn at all.
            if (world.CanKingdomTravelToOtherProvince(
                VeyrandGameEngine.Instance.WorldMetadatas, world.GetKingdomById(king.CurrentKingdomId), owner, province.MapProvinceId))
            {
                StartKingdomExpansion(world, owner, province, king);
            }

            return;
        }

        // The king's own kingdom and those in the claimed set are left out. If nothing remains, he
        // gets an ambition.
        var distantKingdom = world.GetListCurrentKingdoms().FindAll(kingdom => kingdom.Id != job.KingdomId && !claimedKingdomIds.Contains(kingdom.Id)).Sample();
        if (distantKingdom == null)
        {
            king.GenerateAmbition();
            return;
        }

        Logger.Log($"Can't find random province to conquer for {king.GetCompleteName()}, switching to random kingdom+province");
        // No travel check is made on this path, but truce, mercy and existing claims still count.
        // StartKingdomExpansion accepts a null province.
        StartKingdomExpansion(world, distantKingdom, world.GetProvincesInKingdom(distantKingdom).Sample(), king);
    }

    private static void FindCountyForCount(VeyrandNpc count, VeyrandWorld world, VeyrandNpcJob job)
    {
        var province = world.GetProvinceById(job.ProvinceId);
        // One county is drawn, not tried in turn: if the count already holds it, he does nothing
        // this time. A missing province also ends here, as a null county.
        var county = province?.ListCounties.FindAll(candidate => candidate.Id != job.CountyId).Sample();
        if (county == null || count.IsCountOfCounty(county))
        {
            return;
        }

        var ruler = VeyrandCharacterEngine.Instance.GetCountyRuler(province.AttachedKingdomId, county, true, true);
        // A count goes only against another lord whose highest job is also count. Otherwise he
        // does nothing, or on a roll of 9 or less turns to an ambition.
        if (ruler == null || ruler.Id == count.Id || ruler.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Count)
        {
            if (RandomExtension.RollD100() <= 9)
            {
                count.GenerateAmbition();
            }

            return;
        }

        // A count who is not aggressive needs a relationship of -10 or worse; no known
        // relationship compares as false and holds him back. The null title lets
        // StartCreatingCasusBelli choose the target's highest one.
        if (count.IsOverallAggressive || VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(count, ruler, false)?.RelationshipLevel <= -10)
        {
            StartCreatingCasusBelli(world, count, ruler, null);
        }
    }

    private static bool IsPlayerSpared(VeyrandNpc target, VeyrandKingdom targetKingdom)
    {
        var player = GetPlayerNpc();
        // Mercy covers the player and also every other ruler in the player's kingdom.
        if (!target.IsPlayer && targetKingdom.Id != player?.CurrentKingdomId)
        {
            return false;
        }

        // During the tutorial only the first roll counts, and peaceful mode is not looked at.
        // Outside it, only peaceful mode can spare the target.
        return IsTutorialInProgress()
            ? RandomExtension.RollD100() < 70
            : GetSaveSettings().IsPeacefulMode && RandomExtension.RollD100() < 90;
    }

    private static void GiveUpOnCoinFlip(VeyrandNpc npc)
    {
        if (RandomExtension.GetRandomBool())
        {
            npc.GenerateAmbition();
        }
    }
}
