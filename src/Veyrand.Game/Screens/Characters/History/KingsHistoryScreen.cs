/*
 * Ranks kings by legacy score and opens the details of a dead one. The list is sorted first and
 * numbered afterwards, so the rank is the place in the sorted order.
 */
using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The kings of this game, the greatest first.</summary>
public sealed class KingsHistoryScreen : AbstractPlayerScreen
{
    public ListView Content;

    public static string GetScreenLink() => "Common/KingsHistory";

    public override string GetScreenNameForAnalytics() => "SCREEN_KINGS_HISTORY";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the ranking stays as it was built.
        if (fromBack)
        {
            return;
        }

        var player = GetPlayerNpc(false);
        var kings = VeyrandHistoryEngine.Instance.GetListKings();
        if (player?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            // The reigning king stands among the dead ones for comparison only.
            kings.Add(new VeyrandKingHistory(player));
        }

        Content.EmptyText = GetString("kings_history_empty");
        // Ranks start at 0 and equal scores keep their order: 50, 80, 80 become 80, 80, 50 with
        // ranks 0, 1, 2.
        var ranking = kings.OrderByDescending(king => king.LegacyScore).Select((king, rank) => (king, rank));
        Content.Show<(VeyrandKingHistory King, int Rank), KingHistoryCell>(ranking, (cell, row) =>
        {
            cell.SetKing(
                row.King, GetKingdomById(row.King.KingdomId), row.Rank, row.King.KingdomId == player?.CurrentKingdomId, row.King.NpcId == player?.Id);
            // Without a death day above 0 the row gets null and cannot be clicked.
            cell.Clicked = row.King.DeathDateDay > 0
                ? () => NavigateToScreen(KingsHistoryDetailsScreen.GetScreenLink(), new NpcDetailsArgs(row.King.NpcId))
                : null;
        });
    }
}
