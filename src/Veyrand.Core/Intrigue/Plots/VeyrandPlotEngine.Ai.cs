/*
 * Decides when computer characters start, join and strengthen plots. PlotToChangeRuler serves one
 * character: it picks the lord above him, weighs his opinion of that lord, and then has him seek a
 * helper, join a fitting plot or start his own. PlotAgainstPlayerIfRelevant is a separate path
 * that sets a priest or a count against a player who rules as king. Both paths create plots
 * through CreateNewPlotAgainstTarget. Much hangs on dice, so the order of the tests also decides
 * which rolls are made.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Intrigue;

/// <content>The plots of computer lords.</content>
public partial class VeyrandPlotEngine
{
    private const int MinGoldToClaimTitle = 200;
    private const int GreatRealmSize = 10;
    private const int FirstDayOfPlotsAgainstPlayer = 721;

    /// <summary>A character who wants another lord plots against his own, or joins those who do.</summary>
    public void PlotToChangeRuler(VeyrandWorld world, VeyrandNpc npc)
    {
        var target = FindLordToOverthrow(npc);
        // With no lord to overthrow, or too much loyalty, the wish for another lord is replaced by
        // a new ambition.
        if (target == null || target.Id == npc.Id || npc.IsVeryLoyal)
        {
            npc.GenerateAmbition();
            return;
        }

        var title = npc.GetHighestJob();
        var targetTitle = target.GetHighestJob();
        var opinion = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(npc, target, true).RelationshipLevel;
        // Children of one mother envy the higher title, and may plot with an opinion of up to 29
        // where others need one below 0. The empty test keeps two characters with no known mother
        // from passing as siblings.
        var isEnviousSibling = opinion < 30 && !string.IsNullOrEmpty(npc.MotherId) && npc.MotherId == target.MotherId && targetTitle?.Type > title?.Type;
        if (opinion >= 0 && !isEnviousSibling)
        {
            // From 50 upwards he gives the wish up; between 0 and 49 he keeps it and does nothing
            // for now.
            if (opinion >= 50)
            {
                npc.GenerateAmbition();
            }

            return;
        }

        // One plot at a time: whoever is in one looks for help and starts no other.
        if (IsNpcInPlot(npc))
        {
            LookForConspirator(world, npc);
            return;
        }

        var isCourtier = title == null || title.Type <= VeyrandNpcJob.JobType.Courtisan;
        // An envious courtier has 5 + 10 = 15, a titled lord 30 against the player and 50 against
        // others.
        var chance = (isCourtier ? 5 : target.IsPlayer ? 30 : 50) + (isEnviousSibling ? 10 : 0);
        if (RandomExtension.RollD100() > chance)
        {
            return;
        }

        // He kills if he hates the target enough, or if he couldn't hold the title himself.
        var type = opinion < PLOT_ASSASSINATION_REL_THRESHOLD || !npc.CanRule() ? VeyrandPlot.PlotType.Assassinate : VeyrandPlot.PlotType.ClaimTitle;
        var isForIndependence = WantsIndependence(world, npc, target, type);
        // Independence is won by a claim, so it overrules a wish to kill.
        type = isForIndependence ? VeyrandPlot.PlotType.ClaimTitle : type;
        // Joining comes before the tests of gold and CanCreatePlot, which apply to founders.
        var existingPlot = GetPlotTargettingNpc(target, type);
        if (existingPlot != null)
        {
            existingPlot.AddConspirator(npc);
            Logger.Log($"{npc.GetCompleteName()} has joined the plot against {target.GetCompleteName()}! Type is {type}");
            return;
        }

        // A courtier needs a roll of 19 or less to go on, and in peaceful mode a plot against the
        // player needs 95 or more.
        if ((type == VeyrandPlot.PlotType.ClaimTitle && npc.Gold < MinGoldToClaimTitle)
            || (isCourtier && RandomExtension.RollD100() > 19)
            || !npc.CanCreatePlot
            || (target.IsPlayer && GetSaveSettings().IsPeacefulMode && RandomExtension.RollD100() < 95))
        {
            return;
        }

        var plot = CreateNewPlotAgainstTarget(world, npc, target, type, isForIndependence, true);
        // The target may learn of it at once: with Intrigue 6, on a roll below 35.
        if (type == VeyrandPlot.PlotType.Assassinate && RandomExtension.RollD100() < (5 * target.AttributeIntrigue) + 5)
        {
            AiLordTakesRevengeAgainstPlotter(target, plot);
        }

        if (isEnviousSibling)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                npc, target, true, -15, true, "plot_brother", VeyrandNpcRelationship.RelationshipChangeReason.PlotAction);
        }
    }

    /// <summary>A master of schemes adds a tenth of the plot's difficulty.</summary>
    public void HirePlotMaster(VeyrandPlot plot) => plot.AddPlotBonus(plot.GetDifficultyLevel() / 10);

    /// <summary>
    /// Takes payment for the bonus, which HirePlotMaster alone does not.
    /// </summary>
    public void AddAiMasterOfPlot(VeyrandNpc plotterBuyer, VeyrandPlot plot)
    {
        HirePlotMaster(plot);
        plotterBuyer.ChangeGold(-MASTER_PLOTS_COST, null);
    }

    /// <summary>
    /// The guild has checked budget and willingness by the time it returns a profile. If it finds
    /// nobody, the plot goes on without an assassin.
    /// </summary>
    public void AiTriesToHireAssassin(VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandPlot newPlot)
    {
        var profile = VeyrandAssassinEngine.Instance.FindAssassinForAiWithBudget(GetWorld(), initiatorNpc, targetNpc);
        var assassin = GetNpcById(profile?.NpcId);
        if (assassin != null)
        {
            VeyrandAssassinEngine.Instance.NpcHiresAssassinForPlot(initiatorNpc, newPlot, assassin, profile);
            Logger.Log(
                $"{initiatorNpc.GetCompleteName()} has hired {assassin.GetCompleteName()} to assassinate {targetNpc.GetCompleteName()} with " +
                $"plot power now at {newPlot.PowerLevel}");
        }
    }

    /// <summary>
    /// Makes one plot at most per call, and none while another already targets the player. The
    /// priest comes first; the counts get their turn if he doesn't plot.
    /// </summary>
    public void PlotAgainstPlayerIfRelevant(VeyrandNpc playerNpc)
    {
        // His consort and his children only bear the title: there is nothing to take from them.
        if (playerNpc is not { IsDead: false }
            || playerNpc.GetHighestJob() is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
            || GetSaveSettings().HasPlotExtraProtection
            || GetSaveSettings().IsPeacefulMode
            || IsTutorialInProgress()
            || GetWorld().CurrenDayIndex < FirstDayOfPlotsAgainstPlayer
            || GetPlotTargettingNpc(playerNpc) != null)
        {
            return;
        }

        var priest = playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Religious);
        // A priest whose opinion isn't recorded stays out, because a comparison with null is
        // false.
        if (RandomExtension.RollD100() <= 19 && priest is { CanCreatePlot: true } && GetKnownOpinion(priest, playerNpc) < -10)
        {
            CreateAutoPlotAgainstPlayer(playerNpc, priest);
            return;
        }

        var counts = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(playerNpc.CurrentKingdomId)
            .FindAll(npc => !npc.IsPlayer && npc.IsOfAge && npc.IsFree && npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count);
        // Shuffled before the cut, so that the nine who are looked at are drawn from all the
        // counts.
        if (counts.Count > 9)
        {
            counts.Shuffle();
            counts = counts.GetRange(0, 9);
        }

        // Here an unrecorded opinion counts as 0 and so qualifies. One count is drawn, and if he
        // can't create a plot, nobody takes his place.
        var plotter = counts.FindAll(npc => (GetKnownOpinion(npc, playerNpc) ?? 0) < 1).Sample();
        if (plotter is { CanCreatePlot: true })
        {
            CreateAutoPlotAgainstPlayer(playerNpc, plotter);
        }
    }

    /// <summary>
    /// Passes over the tests of PlotToChangeRuler, such as the 200 gold for a claim; the plotter
    /// gets his ambition and 100 gold before the plot is made.
    /// </summary>
    public void CreateAutoPlotAgainstPlayer(VeyrandNpc playerNpc, VeyrandNpc plottingNpc)
    {
        plottingNpc.ForceAmbition(VeyrandNpc.NpcAmbition.ChangeLord);
        plottingNpc.ChangeGold(100, "auto_plot");
        CreateNewPlotAgainstTarget(GetWorld(), plottingNpc, playerNpc, VeyrandPlot.PlotType.ClaimTitle, false, true);
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            playerNpc, plottingNpc, true, -20, false, "plot_create_tension", VeyrandNpcRelationship.RelationshipChangeReason.PlotCreateTension);
        Logger.Log("We've created a special plot against player");
    }

    /// <summary>An aggressive lord who learns of a plot on his life strikes back at one of the plotters.</summary>
    public void AiLordTakesRevengeAgainstPlotter(VeyrandNpc targetNpc, VeyrandPlot plot)
    {
        // The comparison is negated so that a lord without a title is turned away too: with null
        // it is false.
        if (targetNpc.IsPlayer || !targetNpc.IsFree || targetNpc.IsDying || !targetNpc.IsOverallAggressive ||
            !(targetNpc.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Count) || IsNpcInPlot(targetNpc))
        {
            return;
        }

        // One plotter is drawn. If he is dead, or the lord's opinion of him is -20 or better or
        // not recorded, there is no revenge.
        var plotter = GetNpcById(plot.GetInvolvedNpcIds().Sample());
        if (plotter is { IsDead: false } && GetKnownOpinion(targetNpc, plotter) < -20)
        {
            Logger.Log("A lord is taking revenge against a plotter!");
            CreateNewPlotAgainstTarget(GetWorld(), targetNpc, plotter, VeyrandPlot.PlotType.Assassinate, false, true);
        }
    }

    /// <summary>Between a count and the king stands the duke of his province.</summary>
    private static VeyrandNpc FindLordToOverthrow(VeyrandNpc npc)
    {
        var overlord = VeyrandCharacterEngine.Instance.GetNpcOverlord(npc);
        // Anyone but a count directly under a king gets his overlord as he is, which may be null.
        if (npc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Count || overlord?.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            return overlord;
        }

        // A count with several counties has one drawn, so his target can differ from call to call.
        // A province without a ruler leaves the king as target.
        var county = npc.GetListJobs().FindAll(job => job.Type == VeyrandNpcJob.JobType.Count).Sample();
        return county == null ? overlord : VeyrandCharacterEngine.Instance.GetProvinceRuler(county.ProvinceId) ?? overlord;
    }

    private void LookForConspirator(VeyrandWorld world, VeyrandNpc npc)
    {
        // Someone who merely helps in another's plot has started none, so he finds no target here
        // and asks nobody.
        var plot = GetPlotStartedByNpc(npc);
        var target = GetNpcById(plot?.TargetNpcId);
        var candidate = target == null ? null : VeyrandCharacterEngine.Instance.DrawNpcOfAgeInKingdom(npc.CurrentKingdomId);
        if (candidate != null && candidate.Id != npc.Id && candidate.Id != target.Id)
        {
            AskConspiratorToJoinPlot(world, npc, target, plot, candidate, RandomExtension.GetRandomBool());
        }
    }

    private static bool WantsIndependence(VeyrandWorld world, VeyrandNpc npc, VeyrandNpc target, VeyrandPlot.PlotType type)
    {
        // An unknown kingdom counts as 0 provinces and so rules independence out.
        var provinces = world.GetKingdomById(npc.CurrentKingdomId)?.ComputedProvincesCount ?? 0;
        if (provinces < GreatRealmSize
            || npc.CurrentKingdomId != target.CurrentKingdomId
            || target.GetHighestJob() is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
            || npc.GetHighestJob() is not { IsRuling: true })
        {
            return false;
        }

        var isOfOtherFaith = npc.HasReligion && npc.CurrentReligionId != target.CurrentReligionId;
        // Another faith or culture is enough without a roll. Otherwise, in a realm of 20
        // provinces, a roll of 4 or less does it, and a claim against the player gets a second
        // roll that needs 20 or less.
        return isOfOtherFaith
            || npc.CharacterCulture != target.CharacterCulture
            || RandomExtension.RollD100() <= provinces / 5
            || (target.IsPlayer && type == VeyrandPlot.PlotType.ClaimTitle && RandomExtension.RollD100() <= provinces);
    }

    /// <summary>
    /// Null when the two have no recorded relationship, so callers have to choose what that means.
    /// </summary>
    private static int? GetKnownOpinion(VeyrandNpc npc, VeyrandNpc otherNpc) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(npc, otherNpc, false)?.RelationshipLevel;
}
