/*
 * Moves plots along day by day and turns the ripe ones into deeds. OnDayPassed walks the shared
 * listPlots, lets plots progress, hands the ready ones to Execute and then sweeps out those
 * without a target; a null TargetNpcId is how this code knows that a plot is over. Execute makes
 * sure both parties live, then chooses between assassination and ExecuteClaimPlot, which tries to
 * start a war and takes its claim back if none comes. The same daily call gives the periodic
 * chances for discovery, for plots against the player and for the schemes of his children.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Intrigue;

/// <content>A plot strikes for a title: it becomes a war.</content>
public partial class VeyrandPlotEngine
{
    /// <summary>Plots go on every second day; the ready ones strike.</summary>
    public void OnDayPassed(int currentDay, VeyrandWorld world, VeyrandNpc playerNpc)
    {
        // Walks a copy, because a plot that strikes may change listPlots while the loop runs.
        foreach (var plot in listPlots.ToList())
        {
            // Kept aside because the plot can lose its target below, and TellOfEnd still has to
            // name him.
            var targetId = plot.TargetNpcId;
            if (currentDay % 2 == 0 && plot.TargetNpcId != null)
            {
                plot.ComputeProgress(GetSaveSettings());
            }

            // The target is asked for again, since ComputeProgress may just have ended the plot.
            if (plot.IsReadyToExecute && plot.TargetNpcId != null)
            {
                Execute(currentDay, plot, world);
            }

            // Holds for a plot that lost its target in this very pass without being executed. One
            // cancelled earlier comes in with a null targetId and is swept out below without a
            // word.
            if (targetId != null && plot is { TargetNpcId: null, State: not VeyrandPlot.PlotState.Executed })
            {
                TellOfEnd(plot, GetNpcById(targetId), playerNpc);
            }
        }

        listPlots.RemoveAll(plot => plot.TargetNpcId == null);
        if (currentDay % 10 == 0)
        {
            PlayerTriesToDiscoverNewPlots(playerNpc);
        }

        if (currentDay % 90 == 0)
        {
            PlotAgainstPlayerIfRelevant(playerNpc);
        }

        var hasDesignatedHeir = world.GetKingdomById(playerNpc?.CurrentKingdomId)?.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.DesignatedHeir;
        // With a designated heir the chance comes every 180 days, otherwise every 360: day 540
        // counts under the first rule but not under the second.
        if (playerNpc != null && currentDay % (hasDesignatedHeir ? 180 : 360) == 0)
        {
            BrothersMightPlotForPower(playerNpc);
        }
    }

    public void ExecuteClaimPlot(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target, bool isForced)
    {
        var title = target.GetHighestJob();
        if (title is not { IsRuling: true } || initiator.CurrentKingdomId != target.CurrentKingdomId)
        {
            Logger.Log("Target of plot is not a ruler or lives abroad, plot is cancelled");
            plot.CancelPlot();
            return;
        }

        var kingdom = GetWorld().GetKingdomById(target.CurrentKingdomId);
        var isAgainstOwnKing = title.Type == VeyrandNpcJob.JobType.King && initiator.CurrentKingdomId == target.CurrentKingdomId;
        // The plot of an AI lord is put off here, not cancelled: it keeps its target, so
        // OnDayPassed tries again on the next day if it is still ready.
        if (!isForced && !initiator.IsPlayer && isAgainstOwnKing && !kingdom.CanAiStartCivilWar)
        {
            return;
        }

        initiator.StatsPlotsMade++;
        // Against a ruler below king the claim is one of Conquest, even when the plot is marked as
        // one for independence.
        var isForIndependence = plot.IsPlotForIndependence && title.Type == VeyrandNpcJob.JobType.King;
        var isPlayerInPlot = plot.GetInvolvedNpcIds().Any(id => GetNpcById(id) is { IsPlayer: true });
        var claim = initiator.AddCasusBelli(target, title, 0, isForIndependence ? VeyrandWar.WarType.Independence : VeyrandWar.WarType.Conquest);
        // The war is started on the strength of the claim, so the claim has to exist first; if no
        // war comes of it, it must go again or the initiator would keep it for nothing.
        if (VeyrandZizedEngine.Instance.StartWarBetweenNpcs(initiator, target, title, claim, plot, VeyrandWar.WarType.Conquest) == null)
        {
            initiator.RemoveClaim(title);
            plot.CancelPlot();
            return;
        }

        Logger.Log($"Plot {plot.Type} against {target.Id} has been executed!");
        var text = plot.IsPlotForIndependence
            ? GetString("plot_chronicle_claim_independence", GetName(initiator), GetName(target))
            : GetString("plot_chronicle_claim", GetName(initiator), GetName(target), target.GetGenderOwning());
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.PlotExecuted, initiator, target.CurrentKingdomId, text);
        plot.OnPlotExecuted(true, true);
        if (plot.Type == VeyrandPlot.PlotType.ClaimTitle && (isPlayerInPlot || target.IsPlayer))
        {
            // The event's target is the other side as the player sees it: the victim if he is
            // among the plotters, the initiator if he is the victim.
            TriggerEvent(
                isPlayerInPlot ? VeyrandTriggerEvent.TriggerEvent.PlotExecuted : VeyrandTriggerEvent.TriggerEvent.PlotExecutedAgainstPlayer,
                new Dictionary<string, object> { ["target"] = isPlayerInPlot ? target : initiator });
        }

        if (initiator.IsPlayer)
        {
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.PLOT_SUCCESS, 1, true, null);
        }
    }

    /// <summary>Whoever is in a plot hears that it has come to nothing. Of his own that has stalled a letter tells him.</summary>
    private static void TellOfEnd(VeyrandPlot plot, VeyrandNpc target, VeyrandNpc player)
    {
        if (player != null && target != null && plot.InvolvesNpc(player) && !(plot.InitiatorNpcId == player.Id && plot.HasStalled))
        {
            // Another plot may have struck him down.
            var key = target.IsDead ? "plot_lost_victim" : "plot_came_to_nothing";
            ToastService.Instance.Toast(TranslationService.Instance.GetString(key, target.GetDisplayName()));
        }
    }

    private void Execute(int currentDay, VeyrandPlot plot, VeyrandWorld world)
    {
        var initiator = GetNpcById(plot.InitiatorNpcId);
        var target = GetNpcById(plot.TargetNpcId);
        // The negated patterns catch a character who cannot be found as well as a dead one.
        if (initiator is not { IsDead: false } || target is not { IsDead: false })
        {
            Logger.Log("Target or initiator of plot is no more");
            plot.CancelPlot();
            return;
        }

        if (plot.Type == VeyrandPlot.PlotType.Assassinate)
        {
            ExecuteAssassinationPlot(currentDay, plot, initiator, target, world);
        }
        else
        {
            ExecuteClaimPlot(plot, initiator, target, false);
        }

        // Reached even when a claim plot was put off or cancelled, but not when one of the two was
        // dead.
        initiator.GenerateAmbition();
    }

    private static string GetName(VeyrandNpc npc) => npc.GetDisplayName(true, false, false);
}
