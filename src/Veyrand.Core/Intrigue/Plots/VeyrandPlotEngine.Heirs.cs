/*
 * Decides what the grown children of a ruling player king do for power. BrothersMightPlotForPower,
 * called from the daily pass, gathers the eligible children: a single one may turn on his father,
 * several turn on each other. Dice then settle whether it ends in a mere loss of affection, an
 * event for the player or a real assassination plot, which joins the other plots and ripens with
 * them.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <content>The schemes of the player king's grown children.</content>
public partial class VeyrandPlotEngine
{
    public void BrothersMightPlotForPower(VeyrandNpc playerNpc)
    {
        // A player who is not a ruling king is left alone, and so is one whose realm elects its
        // kings.
        if (playerNpc.GetHighestJob() is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
            || GetWorld().GetKingdomById(playerNpc.CurrentKingdomId)?.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.Vote)
        {
            return;
        }

        // The eldest come first, and FindAll keeps that order later, so elder brothers act before
        // the limit on events is reached.
        var heirs = VeyrandCharacterEngine.Instance.GetListNpcChildren(playerNpc)
            .Where(child => child.IsOfAge && child.CurrentKingdomId == playerNpc.CurrentKingdomId && child.CheckForCompleteCanRule())
            .OrderByDescending(child => child.Age)
            .ToList();
        if (heirs.Count == 1)
        {
            LoneChildTriesToPlotAgainstFather(playerNpc, heirs[0]);
        }
        else if (heirs.Count > 1)
        {
            BrothersPlotAgainstEachOthers(heirs);
        }
    }

    public void LoneChildTriesToPlotAgainstFather(VeyrandNpc playerNpc, VeyrandNpc heirNpc)
    {
        var opinion = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(heirNpc, playerNpc, true).RelationshipLevel;
        if (!heirNpc.IsOverallAggressive || opinion > 39 || !heirNpc.IsFree)
        {
            return;
        }

        // An opinion of 0 to 39 only ever costs 15 points. Below 0, with a D100 of 1 to 100, 81%
        // still end that way; of the other 19%, about 5% of the whole become a murder plot and 14%
        // a demand for power.
        if (opinion >= 0 || RandomExtension.RollD100() > 19)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                playerNpc, heirNpc, true, -15, true, "brother_plot_power", VeyrandNpcRelationship.RelationshipChangeReason.PlotAction);
        }
        else if (RandomExtension.RollD100() > 74)
        {
            CreateNewPlotAgainstTarget(GetWorld(), heirNpc, playerNpc, VeyrandPlot.PlotType.Assassinate, false, true);
        }
        else
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.SoleHeirAsksForMorePower, new Dictionary<string, object> { ["target"] = heirNpc });
        }
    }

    public void BrothersPlotAgainstEachOthers(List<VeyrandNpc> listEligibleChildren)
    {
        var schemers = listEligibleChildren.FindAll(child =>
            child.IsFree && (child.IsOverallAggressive || child.Ambition == VeyrandNpc.NpcAmbition.ExpandTerritory));
        var eventsCount = 0;
        foreach (var schemer in schemers)
        {
            var brother = schemers.FindAll(npc => npc.Id != schemer.Id).Sample();
            // A lone schemer finds no brother and nothing happens. Two events end the round for
            // the remaining schemers too, even for their silent quarrels.
            if (brother == null || eventsCount > 1)
            {
                return;
            }

            var eventType = Scheme(schemer, brother);
            // Quarrels and secret murder plots answer null, so they neither reach the player nor
            // count towards the limit.
            if (eventType != null)
            {
                eventsCount++;
                TriggerEvent(eventType.Value, new Dictionary<string, object> { ["target2"] = brother, ["{TARGET}"] = schemer }, RandomExtension.NextInt(1, 60));
            }
        }
    }

    /// <summary>Most of the time the brothers only quarrel; answers what the player hears of it, if anything.</summary>
    private VeyrandTriggerEvent.TriggerEvent? Scheme(VeyrandNpc schemer, VeyrandNpc brother)
    {
        // Rolls of 1 to 69 are a quarrel, 70 to 94 an event by the toss of a coin, 95 to 100
        // something bloody: about three times in four a murder plot, otherwise an ambush.
        var roll = RandomExtension.RollD100();
        if (roll <= 69)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                schemer, brother, true, -20, false, "brother_plot_power", VeyrandNpcRelationship.RelationshipChangeReason.None);
            return null;
        }

        if (roll <= 94)
        {
            return RandomExtension.GetRandomBool()
                ? VeyrandTriggerEvent.TriggerEvent.SoleHeirAsksForMorePower
                : VeyrandTriggerEvent.TriggerEvent.PrincePlottingAgainstBrother;
        }

        if (RandomExtension.RollD100() <= 74)
        {
            CreateNewPlotAgainstTarget(GetWorld(), schemer, brother, VeyrandPlot.PlotType.Assassinate, false, true);
            return null;
        }

        // With intrigue 5 the ambush succeeds on 1 to 3; with 2 or less it cannot succeed, with 8
        // or more it cannot fail.
        return RandomExtension.RollD6() < schemer.AttributeIntrigue - 1
            ? VeyrandTriggerEvent.TriggerEvent.PrinceAmbushBrotherSuccess
            : VeyrandTriggerEvent.TriggerEvent.PrinceAmbushBrotherFailure;
    }
}
