/*
 * Starts plots and recruits people into them. CreateNewPlotAgainstTarget registers the plot, asks
 * the initiator's spouse, and then either raises the player's events or lets PrepareComputerPlot
 * look for paid help and a disloyal priest. Recruitment through AskConspiratorToJoinPlot compares
 * two opinions with two thresholds: the candidate must dislike the target enough and trust the
 * plotter enough, and a bribe may shift either one. NpcJoinsPlot then records the new member.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <content>Starting a plot and winning conspirators for it.</content>
public partial class VeyrandPlotEngine
{
    /// <summary>
    /// Returns a plot in every case, even one that is cancelled or can't go on, so callers must
    /// check its state rather than test for null.
    /// </summary>
    public VeyrandPlot CreateNewPlotAgainstTarget(
        VeyrandWorld world, VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandPlot.PlotType plotType, bool plotForIndependence, bool canUseMasterOfPlots)
    {
        var plot = new VeyrandPlot();
        plot.InitPlot(plotType, initiatorNpc, targetNpc, plotForIndependence);
        initiatorNpc.StartPlot(PLOT_CREATION_COOLDOWN);
        listPlots.Add(plot);
        Logger.Log($"{initiatorNpc.GetCompleteName()} has started a plot against {targetNpc.GetCompleteName()}! Type is {plotType}");
        // By now the cooldown has started and the plot is in listPlots; leaving here skips only
        // the recruiting and the events.
        if (!initiatorNpc.IsFree || !targetNpc.IsFree)
        {
            // It is over already: an assassin hired for it would wait for ever.
            return plot;
        }

        var answerOfSpouse = "";
        if (initiatorNpc.GetWeddedSpouse() is { } spouse)
        {
            // A spouse who is the target is turned down inside this call by the id check, and the
            // text stays empty so that the event doesn't report a refusal.
            var isJoining = AskConspiratorToJoinPlot(world, initiatorNpc, targetNpc, plot, spouse, true);
            answerOfSpouse = spouse == targetNpc
                ? ""
                : TranslationService.Instance.GetString(isJoining ? "plot_spouse_joins" : "plot_spouse_refuses", spouse.GetDisplayName(true, false, false));
        }

        if (initiatorNpc.IsPlayer)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.PlotStarted,
                new Dictionary<string, object> { ["target"] = targetNpc, ["{SPOUSE}"] = answerOfSpouse });
            if (plotType == VeyrandPlot.PlotType.Assassinate && targetNpc.IsReligiousNpc)
            {
                VeyrandReligionEngine.Instance.OnPlotAgainstPriest(world, initiatorNpc, targetNpc);
            }

            ChroniclerEngine.GetInstance().AddPlayerSouvenir(initiatorNpc, VeyrandSouvenir.VeyrandSouvenirType.PlotCreatedAgainst, targetNpc);
        }
        else
        {
            PrepareComputerPlot(world, plot, initiatorNpc, targetNpc, canUseMasterOfPlots);
        }

        // Protection cancels the plot at the end instead of preventing it, so the initiator's
        // cooldown and any recruits or payments made above remain.
        if (targetNpc.IsPlayer && GetSaveSettings().IsGodModePreventingAllPlots)
        {
            plot.CancelPlot();
        }

        return plot;
    }

    /// <summary>The most that beginning a plot can cost: the spouse may be paid to hate the target, and again to trust the plotter.</summary>
    public int GetHighestPriceOfPlot(VeyrandNpc initiator, VeyrandNpc target) => initiator.GetWeddedSpouse() is { } spouse && spouse != target
        ? 2 * spouse.GetImproveOpinionCost(GetWorld().GetKingdomById(spouse.CurrentKingdomId))
        : 0;

    /// <summary>
    /// Answers true only if the candidate was added to the plot. The player, the plotter, the
    /// target, characters who aren't free and those the plot itself rejects are refused before any
    /// bribe is tried.
    /// </summary>
    public bool AskConspiratorToJoinPlot(
        VeyrandWorld world, VeyrandNpc plotter, VeyrandNpc targetNpc, VeyrandPlot initiatedPlot, VeyrandNpc potentialConspirator, bool canBribe)
    {
        if (potentialConspirator.IsPlayer
            || potentialConspirator.Id == plotter.Id
            || potentialConspirator.Id == targetNpc.Id
            || !potentialConspirator.IsFree
            || !initiatedPlot.CanNpcJoinPlot(potentialConspirator))
        {
            return false;
        }

        var characters = VeyrandCharacterEngine.Instance;
        var opinionOfTarget = characters.GetRelationshipBetweenNpcs(potentialConspirator, targetNpc, true);
        var hatred = GetMinOpinionThresholdToJoinPlot(plotter, potentialConspirator, targetNpc, initiatedPlot);
        // A bribe is only an attempt. The same relationship object is read again just below, and
        // the candidate still refuses if his opinion of the target stays above the threshold.
        if (opinionOfTarget.RelationshipLevel > hatred && canBribe)
        {
            characters.DecreaseOpinionBetweenNpcsIfRelevant(
                plotter, potentialConspirator, targetNpc, world.GetKingdomById(potentialConspirator.CurrentKingdomId), 1f, true);
        }

        if (opinionOfTarget.RelationshipLevel > hatred)
        {
            return false;
        }

        var opinionOfPlotter = characters.GetRelationshipBetweenNpcs(potentialConspirator, plotter, true);
        var trust = GetMinRelationshipBetweenPlotterAndPotentialConspiratorToJoin(plotter, potentialConspirator, initiatedPlot);
        // Trust can be bought only from someone who is at least neutral: with a threshold of 25,
        // an opinion of 0 to 24 qualifies, while -1 is refused without an offer. A refusal at this
        // stage doesn't undo a worsened opinion of the target from the step above.
        if (opinionOfPlotter.RelationshipLevel < trust && opinionOfPlotter.RelationshipLevel >= 0 && canBribe)
        {
            VeyrandGameEngine.Instance.ImproveOpinionBetweenNpcsIfRelevant(
                plotter, potentialConspirator, false, 1f, VeyrandNpcRelationship.RelationshipChangeReason.None);
            Logger.Log(
                $"{plotter.GetCompleteName()} has tried to bribe {potentialConspirator.GetCompleteName()} to join the plot against " +
                $"{targetNpc.GetCompleteName()}! Type is {initiatedPlot.Type}");
        }

        if (opinionOfPlotter.RelationshipLevel < trust)
        {
            return false;
        }

        NpcJoinsPlot(targetNpc, initiatedPlot, potentialConspirator, opinionOfTarget, opinionOfPlotter);
        return true;
    }

    /// <summary>
    /// Doesn't check whether the candidate is willing or allowed to join; AskConspiratorToJoinPlot
    /// does that first. Joining raises his opinion of the plotter by 5, and a null relationship
    /// merely skips that gain.
    /// </summary>
    public void NpcJoinsPlot(
        VeyrandNpc target,
        VeyrandPlot plot,
        VeyrandNpc potentialConspirator,
        VeyrandNpcRelationship relationshipConspiratorWithTarget,
        VeyrandNpcRelationship relationshipConspiratorWithInitiator)
    {
        relationshipConspiratorWithInitiator?.ImproveRelationship(5, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.EntersPlot);
        plot.AddConspirator(potentialConspirator);
        Logger.Log($"{potentialConspirator.GetCompleteName()} has joined the plot against {target.GetCompleteName()}! Type is {plot.Type}");
    }

    /// <summary>Only who thinks this badly of the target, or worse, takes part.</summary>
    public int GetMinOpinionThresholdToJoinPlot(VeyrandNpc plotter, VeyrandNpc potentialConspirator, VeyrandNpc targetNpc, VeyrandPlot plot)
    {
        // A higher threshold makes recruiting easier. For a claim on a title, a candidate ruled by
        // the target who shares the plotter's culture in a plot for independence gets -20 + 10 +
        // 20 = 10, so even a mild liking for the target is no obstacle. Extra protection for a
        // player target lowers that to -10.
        var threshold = plot.Type == VeyrandPlot.PlotType.ClaimTitle ? -20 : PLOT_ASSASSINATION_REL_THRESHOLD;
        threshold += potentialConspirator.RulerId == targetNpc.Id ? 10 : 0;
        threshold += plot.IsPlotForIndependence && plotter.CharacterCulture == potentialConspirator.CharacterCulture ? 20 : 0;
        threshold -= targetNpc.IsPlayer && GetSaveSettings().HasPlotExtraProtection ? 20 : 0;
        return threshold;
    }

    /// <summary>Only who thinks this well of the plotter, or better, takes part.</summary>
    public int GetMinRelationshipBetweenPlotterAndPotentialConspiratorToJoin(VeyrandNpc initiator, VeyrandNpc potentialConspirator, VeyrandPlot plot)
    {
        // Either a shared culture in a bid for independence or a former or present king claiming a
        // title lowers the trust needed from 25 to 10.
        var isCommonCause = plot.IsPlotForIndependence && initiator.CharacterCulture == potentialConspirator.CharacterCulture;
        var isForOldKing = plot.Type == VeyrandPlot.PlotType.ClaimTitle && initiator.BestJobTitleHeld == VeyrandNpcJob.JobType.King;
        return isCommonCause || isForOldKing ? 10 : 25;
    }

    /// <summary>Sounds out the subjects of the target; answers how many joined.</summary>
    public int PlayerTriesToFindConspirators(VeyrandNpc npc, VeyrandPlot plot, bool canBribe)
    {
        var target = GetNpcById(plot.TargetNpcId);
        if (target == null)
        {
            return 0;
        }

        // Counting does the recruiting: the last condition may bribe a subject and add him to the
        // plot, so it must stay behind the cheaper filters and the sequence must be run only once.
        // Subjects below 10 are skipped even when bribes are allowed, since 10 is the lowest trust
        // threshold; a missing relationship compares as false and is skipped too.
        return VeyrandCharacterEngine.Instance.GetListDirectSubjects(target).Count(subject =>
            subject.Id != npc.Id
            && subject.Id != target.Id
            && !plot.InvolvesNpc(subject)
            && VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(subject, npc, false)?.RelationshipLevel >= 10
            && AskConspiratorToJoinPlot(GetWorld(), npc, target, plot, subject, canBribe));
    }

    private void PrepareComputerPlot(VeyrandWorld world, VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target, bool canUseMasterOfPlots)
    {
        // Paid help is for counts and higher ranks; a plotter without a job fails the comparison.
        if (canUseMasterOfPlots && initiator.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Count)
        {
            // At most one kind of help is sought. A plotter who tries to hire an assassin doesn't
            // fall back on a master of plots, even if the hiring fails. The master is taken only
            // with twice his price in gold, so a full price is left over.
            if (plot.Type == VeyrandPlot.PlotType.Assassinate && RandomExtension.RollD100() < metadatas.AssassinsAiProbabilityToHire)
            {
                AiTriesToHireAssassin(initiator, target, plot);
            }
            else if (initiator.Gold >= 2 * MASTER_PLOTS_COST)
            {
                AddAiMasterOfPlot(initiator, plot);
            }
        }

        // A player's own religious advisor may turn against him, but only from conviction, as no
        // bribe is allowed. He isn't asked if he leads the plot himself.
        var priest = target.IsPlayer ? target.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Religious) : null;
        if (priest != null && priest.Id != initiator.Id)
        {
            AskConspiratorToJoinPlot(world, initiator, target, plot, priest, false);
        }
    }
}
