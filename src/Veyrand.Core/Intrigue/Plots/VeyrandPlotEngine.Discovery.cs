/*
 * Lets a plot be ended by persuasion or noticed by the player. PlayerTriesToDiscoverNewPlots works
 * out one rating from the player and his intrigue advisor, then rolls once for each unknown plot
 * in his kingdom. A discovery is recorded on the plot first, and an event follows only if it
 * concerns the player seriously or a king he advises.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <content>Finding plots out and talking plotters out of them.</content>
public partial class VeyrandPlotEngine
{
    /// <summary>Asks a plotter to stop; a request that failed once can't be made again.</summary>
    public bool AskToStopPlot(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc requester, int bonusProbability)
    {
        if (requester.IsPlayer && plot.HasPlayerTriedToStopIt)
        {
            return false;
        }

        var rank = (int)(requester.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None) - (int)(initiator.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None);
        // Each step of rank above the plotter is worth 25, and each step below costs as much. One
        // step up with opinion 10, diplomacy 4 and no bonus gives 25 + 10 + 20 = 55. The clamp to
        // 1 to 99 limits extreme sums.
        var chance = (25 * rank)
            + bonusProbability
            + VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(initiator, requester, true).RelationshipLevel
            + (5 * requester.AttributeDiplomacy);
        if (RandomExtension.RollD100() < Math.Clamp(chance, 1, 99))
        {
            plot.CancelPlot();
            return true;
        }

        plot.HasPlayerTriedToStopIt = true;
        return false;
    }

    public void PlayerTriesToDiscoverNewPlots(VeyrandNpc playerNpc)
    {
        // The pattern rejects null as well as a dead player.
        if (playerNpc is not { IsDead: false })
        {
            return;
        }

        var rating = GetDiscoveryRating(playerNpc);
        // Runs over a copy, so listPlots may change during the loop without breaking the
        // enumeration.
        foreach (var plot in listPlots.ToList())
        {
            if (!plot.IsKnownTo(playerNpc) && plot.TargetNpcId != null && plot.TargetNpcKingomId == playerNpc.CurrentKingdomId)
            {
                PlayerTriesToDiscoverSpecificPlot(playerNpc, plot, rating);
            }
        }
    }

    public void PlayerTriesToDiscoverSpecificPlot(VeyrandNpc playerNpc, VeyrandPlot plot, int intrigueRating)
    {
        // Larger plots are easier to notice: four involved ids and a rating of 6 give 4 + 18 = 22.
        if (RandomExtension.RollD100() > plot.GetInvolvedNpcIds().Count + (3 * intrigueRating))
        {
            return;
        }

        // Recorded before the characters are looked up, so the plot counts as discovered even if
        // one is missing and no event can be raised.
        plot.OnPlayerDiscoversPlot(playerNpc, intrigueRating);
        var initiator = GetNpcById(plot.InitiatorNpcId);
        var target = GetNpcById(plot.TargetNpcId);
        if (initiator == null || target == null)
        {
            return;
        }

        if (target.Id == playerNpc.Id)
        {
            // A weak plot by a plotter below count becomes known without an event; a power level
            // above 40 makes it worth reporting whatever his rank.
            if (initiator.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Count || plot.PowerLevel > 40)
            {
                var parameters = new Dictionary<string, object> { ["attacker"] = initiator };
                if (plot.Type == VeyrandPlot.PlotType.ClaimTitle)
                {
                    parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.PlotForLand;
                }

                TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PlotAgainstPlayerDiscovered, parameters);
            }
        }
        else if (IsPlayerWatchingOverKing(playerNpc, target) && RandomExtension.RollD100() <= target.AttributeIntrigue + 1)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.PlayerIsAdvisorAndDetectsPlot,
                new Dictionary<string, object> { ["{TARGET2}"] = initiator, ["{TARGET}"] = target },
                RandomExtension.NextInt(7, 10));
        }
    }

    /// <summary>
    /// A willing advisor gives at least one point over the player's own rating, while one on bad
    /// terms costs a point. With own intrigue 5, an advisor of 8 gives 8, one of 3 gives 6, and a
    /// hostile one gives 4.
    /// </summary>
    private static int GetDiscoveryRating(VeyrandNpc player)
    {
        var rating = player.GetTotalIntrigueAttribute();
        var advisor = player.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Intrigue);
        if (advisor == null)
        {
            return rating;
        }

        return VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, advisor, true).RelationshipLevel < 0
            ? rating - 1
            : Math.Max(advisor.GetTotalIntrigueAttribute(), rating + 1);
    }

    /// <summary>
    /// The player must hold a job no higher than duke; with no job at all the comparison is false.
    /// Only the intrigue advisor and the royal captain keep this watch.
    /// </summary>
    private static bool IsPlayerWatchingOverKing(VeyrandNpc player, VeyrandNpc target) =>
        player.GetHighestJob()?.Type <= VeyrandNpcJob.JobType.Duke
        && target.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King
        && VeyrandCareerEngine.Instance.IsAdvisorToKing(player, false)
        &&
        VeyrandCareerEngine.Instance.GetAdvisorToKingType(player) is VeyrandAdvisorsCouncil.AdvisorType.Intrigue or
            VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain;
}
