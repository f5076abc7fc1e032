using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>All knights of the lists by their rating, or the retired ones who won fame.</summary>
public sealed class TournamentLeaderboardScreen : AbstractPickerScreen<VeyrandTournamentKnight, TournamentLeaderboardCell>
{
    private List<VeyrandTournamentKnight> listSortedKnights;
    private bool isHof;

    public Button HofButton;

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    public static string GetScreenLink() => "Tournaments/TournamentLeaderboard";

    public override string GetScreenNameForAnalytics() => "SCREEN_TOURNAMENT_LEADERBOARD";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            // In a young game most of them have yet to ride in.
            Engine.GetListKnights();
            UpdateListKnights();
        }

        base.OnNavigateTo(args, fromBack);
    }

    public void OnHofClick()
    {
        isHof = !isHof;
        UpdateListKnights();
        UpdateUi();
    }

    protected override string GetTitle() => GetString("tournaments_leaderboard");

    protected override List<VeyrandTournamentKnight> GetItems() => listSortedKnights;

    protected override void UpdateUi()
    {
        base.UpdateUi();
        HofButton.Visible = Engine.GetListKnightsHallOfFame().Count > 0;
        HofButton.Text = GetString(isHof ? "tournaments_hof" : "tournaments_leaderboard");
    }

    protected override TournamentLeaderboardCell AddCell(VeyrandTournamentKnight item)
    {
        var cell = base.AddCell(item);
        cell.SetKnight(item, listSortedKnights.IndexOf(item) + 1);
        return cell;
    }

    private void UpdateListKnights() => listSortedKnights = isHof ? Engine.GetListKnightsHallOfFame() : Engine.GetListKnightsSortedByElo();
}
