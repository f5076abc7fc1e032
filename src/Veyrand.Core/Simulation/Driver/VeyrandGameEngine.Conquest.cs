/*
 * Moves a character's conquest forward by one step per call. Without claims
 * NpcTriesToExpandTerritory only searches for one; otherwise it picks a finished claim at random
 * and gives it to PressClaim, which drops it, waits, or starts a war. When peace or the rules of
 * war stand in the way, PrepareInPeace spends the time on building, spreading chaos or finding
 * further claims. The claim list on the character is the state that carries over between calls.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

public partial class VeyrandGameEngine
{
    /// <summary>Looks for a claim, prepares one, or goes to war for it.</summary>
    public void NpcTriesToExpandTerritory(VeyrandNpc npc, int day)
    {
        if (npc.ListCasusBelli.Count == 0)
        {
            VeyrandZizedEngine.Instance.FindCasusBelliToExpandTerritory(npc, World, false);
            return;
        }

        // Claims still in progress are left out. With none finished, the character only looks for
        // a hero below.
        var claim = npc.ListCasusBelli.FindAll(candidate => candidate.IsFinished).Sample();
        if (claim != null)
        {
            PressClaim(npc, claim, day);
        }

        NpcLookForHero(npc, day);
    }

    private void PressClaim(VeyrandNpc npc, CasusBelli claim, int day)
    {
        var target = VeyrandCharacterEngine.Instance.GetNpcById(claim.NpcTargetId);
        var title = target?.GetJobFromCasusBelli(claim);
        // The target is gone or no longer holds the claimed title, so the claim is dropped at
        // once, before any roll.
        if (title == null)
        {
            npc.RemoveClaim(claim.KingdomId, claim.ProvinceId, claim.CountyId);
            return;
        }

        // Half of the attempts end here with the claim kept, so wars do not start on the first day
        // they could.
        if (!RandomExtension.GetRandomBool())
        {
            return;
        }

        if (IsKeepingThePeace(npc, target, title))
        {
            PrepareInPeace(npc, target, day);
            return;
        }

        // Comparing a missing job gives false, so a character without one also counts as a small
        // lord. JobType.Count is the rank, not a number of items.
        var isSmallLord = !(npc.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Count);
        if (npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count && target.CurrentKingdomId != npc.CurrentKingdomId)
        {
            npc.RemoveClaim(claim.KingdomId, claim.ProvinceId, claim.CountyId);
        }
        else if (!VeyrandZizedEngine.Instance.CanPressClaim(npc, target, title))
        {
            // The claim waits until the two live in one kingdom again.
            PrepareInPeace(npc, target, day);
        }
        else if (isSmallLord && npc.Gold < 101)
        {
            // Small lords need at least 101 gold for a war. With 0 to 100 the claim simply waits;
            // in debt the character also gets a new ambition.
            if (npc.Gold < 0)
            {
                npc.GenerateAmbition();
            }
        }
        else
        {
            VeyrandZizedEngine.Instance.StartWarBetweenNpcs(npc, target, title, claim, null, VeyrandWar.WarType.Conquest);
            // Removed only after the war has received it, so the same claim cannot start a second
            // war.
            npc.RemoveClaim(claim.KingdomId, claim.ProvinceId, claim.CountyId);
        }
    }

    private static bool IsKeepingThePeace(VeyrandNpc npc, VeyrandNpc target, VeyrandNpcJob title)
    {
        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        // The tests stop at the first that holds, so the AI weighs the war only for a ruler with
        // no truce or treaty in the way.
        return !npc.IsRuling()
            || diplomacy.IsThereTruceBetweenKingdoms(npc.CurrentKingdomId, target.CurrentKingdomId)
            || diplomacy.IsThereWarTreatyBetweenKingdoms(npc.CurrentKingdomId, title.KingdomId)
            || !VeyrandZizedEngine.Instance.AiDecideIfWarIsRelevant(npc, target, title);
    }

    private void PrepareInPeace(VeyrandNpc npc, VeyrandNpc target, int day)
    {
        var isKing = npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        // Kings build on days divisible by 7, such as 14 and 21, and only then may spread chaos,
        // which needs more gold than its price.
        if (day % 7 == 0 && isKing)
        {
            BuildSomewhereInKingdom(npc);
            if (RandomExtension.RollD100() <= 4 && npc.IsRuling() && npc.Gold > VeyrandDiplomazuRevoru.PRICE_OF_CHAOS)
            {
                npc.ChangeGold(-VeyrandDiplomazuRevoru.PRICE_OF_CHAOS, "");
                VeyrandDiplomazuRevoru.Instance.SpreadChaosInKingdom(World, npc, World.GetKingdomById(target.CurrentKingdomId));
                Logger.Log(npc.GetDisplayName() + " is spreading chaos");
            }
        }

        // One unfinished claim is enough to hold back a new search.
        if (npc.IsRuling() && npc.ListCasusBelli.TrueForAll(claim => claim.IsFinished))
        {
            VeyrandZizedEngine.Instance.FindCasusBelliToExpandTerritory(npc, World, isKing);
        }
    }

    private void BuildSomewhereInKingdom(VeyrandNpc npc)
    {
        var province = World.GetProvincesInKingdom(npc.CurrentKingdomId).Sample();
        // A kingdom without provinces, or a province without counties, must end in a null county
        // here, and then nothing is built.
        var county = province?.ListCounties.Sample();
        if (county != null)
        {
            var type = RandomExtension.RollD100() < 90 ? VeyrandBuilderMetadatas.ConstructionType.Army : VeyrandBuilderMetadatas.ConstructionType.Defense;
            VeyrandEconomicEngine.Instance.BuildUpgradeInCountyIfPossible(
                npc, World.GetKingdomById(province.AttachedKingdomId), province, county, type, false, false);
        }
    }
}
