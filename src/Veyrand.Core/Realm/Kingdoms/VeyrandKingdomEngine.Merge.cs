/*
 * Joins two kingdoms into one. MergeKingdoms refuses before it changes anything; after that it
 * moves the people with their titles, then the provinces, and closes the absorbed kingdom last,
 * since people and land are looked up by their tie to it. MoveProvince also serves the provinces
 * that join a newly independent kingdom.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandKingdomEngine
{
    private const int OpinionLostWithNewKingdom = -30;

    /// <summary>The larger kingdom takes in the smaller one, whose king must keep another title to live on.</summary>
    public bool MergeKingdoms(VeyrandWorld world, VeyrandKingdom kingdom1, VeyrandKingdom kingdom2)
    {
        // In a tie the first kingdom survives: 4 against 4 absorbs kingdom2.
        var isSecondStronger = kingdom2.ComputedProvincesCount > kingdom1.ComputedProvincesCount;
        var stronger = isSecondStronger ? kingdom2 : kingdom1;
        var absorbed = isSecondStronger ? kingdom1 : kingdom2;
        var king = Characters.GetKingdomKing(stronger.Id);
        var absorbedKing = Characters.GetKingdomKing(absorbed.Id);
        if (king == null || absorbedKing == null || absorbedKing.GetListRulingJobs().Count < 2)
        {
            return false;
        }

        // Read before the move, which changes the player's kingdom and takes the crown from the
        // absorbed king; the chronicle needs the names as they were.
        var player = Characters.GetPlayerNpc(false);
        var isPlayerAbsorbed = player is { IsDead: false } && player.CurrentKingdomId == absorbed.Id;
        var kingName = king.GetDisplayName(true, false, false);
        var absorbedKingName = absorbedKing.GetDisplayName(true, false, false);
        // The crown must go before the loop, which would otherwise turn it into a second crown of
        // the stronger kingdom.
        var crown = absorbedKing.GetListRulingJobs().Find(job => job.Type == VeyrandNpcJob.JobType.King && job.KingdomId == absorbed.Id);
        Characters.RemoveJobFromFamily(absorbedKing, crown);
        foreach (var npc in Characters.GetNpcsInKingdom(absorbed.Id))
        {
            foreach (var job in npc.GetListJobs())
            {
                job.ChangeKingdom(stronger.Id);
            }

            BecomeCitizen(npc, stronger, isFounding: false, "NPC is now a citizen of " + stronger.Name + " from " + absorbed.Name);
        }

        // A king has no overlord of his own, so the one who lost his crown needs one now.
        absorbedKing.SetNewRuler(king.Id);
        foreach (var province in world.GetProvincesInKingdom(absorbed))
        {
            MoveProvince(province, stronger);
        }

        absorbed.OnKingdomDies(false, stronger);
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.KingdomsMerged, king, null, text => text
            .ReplaceName("{NEW_KINGDOM}", stronger.Name)
            .ReplaceName("{KINGDOM2}", absorbed.Name)
            .Replace("{TARGET2}", absorbedKingName)
            .Replace("{TARGET}", kingName));
        if (isPlayerAbsorbed)
        {
            TurnOfFortune.TellOfMerger(player, absorbed);
        }

        Logger.Log("Kingdom " + stronger.Name + " has merged with " + absorbed.Name + "!");
        return true;
    }

    private static void MoveProvince(VeyrandProvince province, VeyrandKingdom kingdom)
    {
        province.ChangeKingdom(kingdom.Id);
        // Added to the opinion in each county, so a change of kingdom costs 30 points.
        province.ChangeOpinionInAllCounties(OpinionLostWithNewKingdom);
    }
}
