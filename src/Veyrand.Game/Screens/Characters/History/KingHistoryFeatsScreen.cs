/*
 * Lists the deeds of the king whose id arrives in NpcDetailsArgs. OnNavigateTo looks up his
 * record, then has one HistoryFeatCell filled per deed, each given the same record for its names.
 */
using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>What one dead king did in his life, the last deed first.</summary>
public sealed class KingHistoryFeatsScreen : AbstractPlayerScreen
{
    private VeyrandKingHistory selectedKingHistory;

    public ScreenHeader NpcName;
    public ListView Content;

    public static string GetScreenLink() => "History/KingHistoryFeats";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The list built on the first visit is left in place.
        if (fromBack)
        {
            return;
        }

        // Arguments of another kind give null just as a failed lookup does, and the screen then
        // closes itself.
        selectedKingHistory = args is NpcDetailsArgs details ? VeyrandHistoryEngine.Instance.GetKingHistoryById(details.NpcId) : null;
        if (selectedKingHistory == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        NpcName.Title = RichText.Escape(selectedKingHistory.FirstName);
        Content.Show<VeyrandHistoryFeat, HistoryFeatCell>(
            VeyrandHistoryEngine.Instance.GetListFeatsForNpc(selectedKingHistory.NpcId), (cell, feat) => cell.SetFeat(feat, selectedKingHistory));
    }
}
