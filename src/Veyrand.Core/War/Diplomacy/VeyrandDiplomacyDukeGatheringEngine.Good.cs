using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>A gathering in good mood: gifts for the king, or a law that the dukes would like.</content>
public static partial class VeyrandDiplomacyDukeGatheringEngine
{
    private static void HoldGoodGathering(
        VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc ruler, List<VeyrandNpc> dukes, Dictionary<string, object> parameters)
    {
        if (!ruler.IsPlayer)
        {
            HoldGoodGatheringOfComputerKing(ruler, dukes);
        }
        else if (WantsNewLaw(kingdom))
        {
            ProposeLaw(world, kingdom, parameters);
        }
        else
        {
            CollectContributions(kingdom, ruler, dukes, parameters);
        }
    }

    private static void HoldGoodGatheringOfComputerKing(VeyrandNpc king, List<VeyrandNpc> dukes)
    {
        foreach (var duke in dukes)
        {
            Characters.ChangeRelationshipBetweenNpcs(
                duke, king, false, RandomExtension.NextInt(1, 7), true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        if (king.Gold >= 0)
        {
            return;
        }

        var total = 0;
        foreach (var duke in dukes.Where(duke => duke.Gold > 0))
        {
            var share = Math.Max(25, duke.Gold / 100);
            duke.ChangeGold(-share, "duke_gathering");
            total += share;
        }

        king.ChangeGold(Math.Max(10, total), "duke_gathering");
    }

    private static bool WantsNewLaw(VeyrandKingdom kingdom) => kingdom.KingdomTaxLevel switch
    {
        VeyrandCounty.TaxLevels.Medium => RandomExtension.RollD100() > 90,
        VeyrandCounty.TaxLevels.High => RandomExtension.RollD100() > 75,
        _ => false,
    };

    private static void ProposeLaw(VeyrandWorld world, VeyrandKingdom kingdom, Dictionary<string, object> parameters)
    {
        if (RandomExtension.RollD100() >= PROBABILITY_COUNCIL_DUKES_WANTS_NEW_LAW || !kingdom.ProposeLawOfDukes(world, ChooseLaw(kingdom)))
        {
            return;
        }

        parameters["{{LAW}}"] = kingdom.DescribeProposedLaw(TranslationService.Instance);
        Trigger(VeyrandTriggerEvent.TriggerEvent.DukesGatheringProposeNewLaw, parameters);
    }

    private static KingdomLaw ChooseLaw(VeyrandKingdom kingdom)
    {
        if (RandomExtension.RollD100() <= 69 && kingdom.KingdomTaxLevel >= VeyrandCounty.TaxLevels.Medium)
        {
            return KingdomLaw.Taxes;
        }

        return RandomExtension.GetRandomBool() && kingdom.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.FirstHeir
            ? KingdomLaw.Inheritance
            : KingdomLaw.ReplacementAdvisor;
    }

    /// <summary>The dukes pay here; the king gets the gold when he answers the event.</summary>
    private static void CollectContributions(VeyrandKingdom kingdom, VeyrandNpc player, List<VeyrandNpc> dukes, Dictionary<string, object> parameters)
    {
        var taxFactor = kingdom.KingdomTaxLevel switch
        {
            < VeyrandCounty.TaxLevels.Medium => 1f,
            VeyrandCounty.TaxLevels.Medium => 0.9f,
            _ => 0.75f,
        };
        var total = 0;
        foreach (var duke in dukes.Where(duke => duke.Gold > 0))
        {
            var share = (int)((Math.Max(10, duke.Gold / 100) + player.AttributeEconomy) * taxFactor);
            duke.ChangeGold(-share, "duke_gathering");
            total += share;
        }

        total += (int)(total * VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(
            player, VeyrandDynastySkill.DynastySkillSubtype.EconomyGatheringDukes) / 100f);
        parameters["gold"] = Math.Max(10, total);
        Trigger(VeyrandTriggerEvent.TriggerEvent.DukesGatheringHappy, parameters);
    }
}
