/*
 * Covers ways in which one character's opinion of another is moved on purpose or by harm: a
 * plotter's slander, a king courting his dukes, and imprisonment. Each ends in a relationship
 * change made here or by the game engine.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>A plotter turns a conspirator against the target; false when he cannot pay for it.</summary>
    public bool DecreaseOpinionBetweenNpcsIfRelevant(
        VeyrandNpc plotter, VeyrandNpc conspirator, VeyrandNpc target, VeyrandKingdom targetKingdom, float goldFactor, bool shouldSpendGold)
    {
        var cost = conspirator.GetImproveOpinionCost(targetKingdom);
        // The scaled gold must exceed the cost. With 100 gold and a factor of 0.5, a cost of 50 is
        // refused. The factor only limits spending; the full cost is paid.
        if (shouldSpendGold && plotter.Gold * goldFactor <= cost)
        {
            return false;
        }

        ChangeRelationshipBetweenNpcs(
            conspirator, target, true, SWAY_NEGATIVE_REL_PENALTY, true, "sway_negative", VeyrandNpcRelationship.RelationshipChangeReason.SwayNegative);
        if (shouldSpendGold)
        {
            plotter.ChangeGold(-cost, "sway_negative");
        }

        // A target with intrigue 4 finds out on a roll of 5 or less. Then the plotter's own
        // relationship with the target suffers too.
        if (RandomExtension.RollD100() > target.AttributeIntrigue + 1)
        {
            return true;
        }

        if (target.IsPlayer)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.SwayNegative, new Dictionary<string, object> { ["target"] = plotter }, 0);
        }

        ChangeRelationshipBetweenNpcs(
            plotter, target, true, SWAY_NEGATIVE_REL_PENALTY, true, "sway_negative_rumors", VeyrandNpcRelationship.RelationshipChangeReason.SwayNegative);
        return true;
    }

    public void AiKingImprovesRelationshipWithRandomDuke(VeyrandNpc kingNpc, VeyrandKingdom kingdom)
    {
        var duke = GetListDukesInKingdom(kingdom.Id, false).Sample();
        // There is no second draw: if the king himself, the player or nobody comes up, nothing
        // happens this time.
        if (duke != null && duke != kingNpc && !duke.IsPlayer)
        {
            VeyrandGameEngine.Instance.ImproveOpinionBetweenNpcsIfRelevant(
                kingNpc, duke, false, 1f, VeyrandNpcRelationship.RelationshipChangeReason.ImproveOpinion);
        }
    }

    public void ImprisonNpc(VeyrandNpc prisoner, VeyrandNpc jailor) => ChangeRelationshipBetweenNpcs(
        prisoner, jailor, true, IMPRISON_RELATIONSHIP_PENALTY, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.Prison);
}
