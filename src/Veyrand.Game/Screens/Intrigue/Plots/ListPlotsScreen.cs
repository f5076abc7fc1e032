using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Game.Screens.Intrigue;

/// <summary>The plots that the player has heard of, his own among them, and what he can do about each.</summary>
public sealed partial class ListPlotsScreen : AbstractPlayerScreen
{
    private RowList cells;
    private VeyrandPlot plotWithOpenList;

    public Container Content;
    public UiTemplate PlotCellTemplate;
    public Widget EmptyView;
    public Button SpyReportButton;

    /// <summary>True lists every plot there is, known to the player or not.</summary>
    public bool isDebugMode;

    [SetByCode]
    public Sprite ConfirmPopupHeaderSprite = new("events/plot-2");

    private static VeyrandPlotEngine Plots => VeyrandPlotEngine.Instance;

    public static string GetScreenLink() => "Game/ListPlots";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterType.PLOT);
        }

        UpdateUi();
        if (fromBack && plotWithOpenList is { } plot)
        {
            // Back from one conspirator, the player may want to see the next.
            OnSeeConspiratorsClick(plot);
        }
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    protected override void OnCreated() => cells = new RowList(this, Content);

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        cells.Begin();
        foreach (var plot in (isDebugMode ? Plots.GetListAllPlots() : Plots.GetListKnownPlots())
            .OrderByDescending(plot => plot.InitiatorNpcId == player.Id || plot.TargetNpcId == player.Id)
            .ThenByDescending(plot => plot.InvolvesNpc(player)))
        {
            if (GetNpcById(plot.TargetNpcId) is { } target && GetNpcById(plot.InitiatorNpcId) is { } initiator)
            {
                AddPlotCell(plot, initiator, target);
            }
        }

        cells.End();
        EmptyView.Visible = cells.Count == 0;
    }

    private void AddPlotCell(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target)
    {
        var cell = cells.Add<PlotCell>(PlotCellTemplate);
        cell.SetPlot(plot, initiator, target);
        foreach (var (button, action) in new (Button, Action)[]
        {
            (cell.InitiatorAvatarViewButton, () => SeeNpcDetails(initiator)),
            (cell.TargetAvatarViewButton, () => SeeNpcDetails(target)),
            (cell.CellButton, () => OnPlotClick(plot)),
        })
        {
            // Rows are used again, so their earlier owners must be forgotten.
            button.RemoveAllListeners();
            button.Clicked += action;
        }
    }

    private void OnPlotClick(VeyrandPlot plot)
    {
        if (GetNpcById(plot.TargetNpcId) is not { } target || GetNpcById(plot.InitiatorNpcId) is not { } initiator)
        {
            UpdateUi();
            return;
        }

        var player = GetPlayerNpc(false);
        var actions = initiator == player ? GetOwnActions(plot) : GetActionsAgainst(plot, initiator, player);
        InstantiateTemplate<NpcActionsPopup>(null, Canvas).Show(GetPlotTitle(plot, target), actions);
    }

    private string GetPlotTitle(VeyrandPlot plot, VeyrandNpc target) =>
        GetString("plot_title", PlotCell.GetTitle(plot, RichText.Escape(target.GetDisplayName())));

    /// <summary>An action of the menu. The plot may have ended while the menu stood open.</summary>
    private NpcAction Offer(VeyrandPlot plot, string textKey, string sprite, Action run, string hintKey = null, string refusal = null, int price = 0) =>
        new(GetString(textKey, price).FromHtmlComplete(), sprite, () =>
        {
            if (plot.TargetNpcId == null)
            {
                ToastWithTranslation("plot_over");
                UpdateUi();
                return;
            }

            run();
        })
        {
            IsEnabled = refusal == null,
            Hint = () => refusal ?? (hintKey == null ? "" : GetString(hintKey).FromHtmlComplete()),
        };
}
