using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Intrigue;

/// <summary>A plot: whose it is, against whom, and how ripe.</summary>
public sealed class PlotCell : OrvantaComponent
{
    private const int Ripe = 100;

    public Button CellButton;
    public Button InitiatorAvatarViewButton;
    public AvatarView InitiatorAvatarView;
    public Button TargetAvatarViewButton;
    public AvatarView TargetAvatarView;
    public RichLabel PlotTitle;
    public RichLabel PlotSubtitle;
    public CorgiProgressBar PlotPowerBar;
    public RichLabel PlotPowerLabel;

    /// <summary>What the plotters want, such as "The murder of King Clovis".</summary>
    public static string GetTitle(VeyrandPlot plot, string target) => TranslationService.Instance.GetStringsArray("plot_types")[(int)plot.Type].Format(target);

    public void SetPlot(VeyrandPlot plot, VeyrandNpc initiatorNpc, VeyrandNpc targetNpc)
    {
        InitiatorAvatarView.SetNpc(initiatorNpc);
        InitiatorAvatarViewButton.Tooltip = RichText.Escape(initiatorNpc.GetDisplayName());
        TargetAvatarView.SetNpc(targetNpc);
        TargetAvatarViewButton.Tooltip = RichText.Escape(targetNpc.GetDisplayName());
        PlotTitle.Text = GetTitle(plot, RichText.Escape(targetNpc.GetDisplayName()));
        PlotTitle.TextColor = targetNpc.IsPlayer ? "bad" : "ink";
        PlotSubtitle.Text = initiatorNpc.IsPlayer ? GetString("plot_own") : GetString("plot_initiated_by", RichText.Escape(initiatorNpc.GetDisplayName()));
        PlotPowerBar.UpdateBar(Math.Min(plot.PowerLevel, Ripe), 0, Ripe);
        PlotPowerLabel.Text = GetString("plot_power", plot.PowerLevel);
        CellButton.Tooltip = GetString("plot_power_hint");
        CellButton.Look = initiatorNpc.IsPlayer ? "row-own" : "row";
    }
}
