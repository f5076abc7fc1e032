using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.War;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Intrigue;

/// <summary>A lord sends his guards for whoever plots against him. A courtier is simply taken; a lord may be warned, and then it is war.</summary>
public sealed class PlotterArrest(VeyrandPlot plot, VeyrandNpc plotter, VeyrandNpc jailor)
{
    /// <summary>How an arrest has ended.</summary>
    public enum Outcome
    {
        Refused,
        Imprisoned,
        Escaped,
    }

    public const int OpinionPenalty = -25;

    /// <summary>True when the whole realm takes it badly, and it can fail.</summary>
    public bool IsRisky => plotter.GetHighestJob()?.Type != JobType.Courtisan;

    public int Chance => Math.Min(100, (10 * jailor.AttributeIntrigue) + 10);

    /// <summary>The key of the text that says why it can't be tried; null when it can.</summary>
    public string GetRefusalKey()
    {
        var prison = VeyrandPrisonEngine.Instance;
        var job = plotter.GetHighestJob();
        return plot.TargetNpcId == null || plotter.IsDead ? "plot_over"
            : plot.TargetNpcId != jailor.Id ? "plot_declare_war_target"
            : plotter.CurrentKingdomId != jailor.CurrentKingdomId ? "plot_imprison_error_abroad"
            : prison.IsNpcImprisoned(plotter.Id, false) ? "plot_imprison_error_already"
            : job is not ({ Type: JobType.Courtisan } or { IsRuling: true }) ? "plot_imprison_error_ruling"
            : prison.GetPrisonCapacity(jailor) == 0 ? "prison_imprison_error_none"
            : prison.IsNpcPrisonFull(jailor) ? "prison_imprison_error_full"
            : job.Type >= (jailor.GetHighestRulingJob()?.Type ?? JobType.None) ? "prison_imprison_error_title"
            : null;
    }

    public Outcome Attempt()
    {
        if (GetRefusalKey() != null)
        {
            return Outcome.Refused;
        }

        if (IsRisky)
        {
            VeyrandDiplomazuRevoru.Instance.DamageRelationshipWithEveryoneInKingdom(
                jailor, OpinionPenalty, "plot_imprison", VeyrandNpcRelationship.RelationshipChangeReason.None);
            if (RandomExtension.RollD100() > Chance)
            {
                VeyrandPlotEngine.Instance.ExecuteClaimPlot(plot, plotter, jailor, isForced: true);
                return Outcome.Escaped;
            }
        }

        if (!VeyrandPrisonEngine.Instance.ImprisonNpc(plotter, jailor))
        {
            return Outcome.Refused;
        }

        plot.CancelPlot();
        return Outcome.Imprisoned;
    }
}
