/*
 * Shows the kings recorded for one kingdom and opens the details of the one clicked. OnNavigateTo
 * settles the kingdom on a first visit only, and ShowOrLeave calls for UpdateUi or leaves when
 * there is none.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using ListView = Veyrand.Game.UI.ListView;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The dead kings of one kingdom, one after the other.</summary>
public sealed class KingdomKingsTimelineScreen : AbstractPlayerScreen
{
    private VeyrandKingdom selectedKingdom;

    public ScreenHeader ToolbarTitle;
    public ListView Content;
    public Widget EmptyView;

    public static string GetScreenLink() => "History/KingdomKingsTimeline";

    public override string GetScreenNameForAnalytics() => "SCREEN_KINGS_TIMELINE";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedKingdom = GetKingdomToShow(args);
        }

        ShowOrLeave(selectedKingdom != null, UpdateUi);
    }

    private void UpdateUi()
    {
        // The order of GetListKings is kept; nothing is sorted here.
        var kings = VeyrandHistoryEngine.Instance.GetListKings().FindAll(king => king.KingdomId == selectedKingdom.Id);
        ToolbarTitle.Title = GetString("kings_timeline_title", RichText.Escape(selectedKingdom.Name));
        // Exactly one of the two is visible.
        EmptyView.Visible = kings.Count == 0;
        Content.Visible = kings.Count > 0;
        Content.Show<VeyrandKingHistory, KingTimelineCell>(kings, (cell, king) =>
        {
            cell.SetKing(GetWorld(), selectedKingdom, king);
            // SetKing leaves the button alone, so earlier handlers must go first; else a cell
            // filled again would also open its former king.
            cell.CellButton.RemoveAllListeners();
            cell.CellButton.Clicked += () => NavigateToScreen(KingsHistoryDetailsScreen.GetScreenLink(), new NpcDetailsArgs(king.NpcId));
        });
    }
}
