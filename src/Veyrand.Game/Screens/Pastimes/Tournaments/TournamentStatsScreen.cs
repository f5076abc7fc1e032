using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the player's knight has fought and won so far.</summary>
public sealed class TournamentStatsScreen : AbstractPlayerScreen
{
    private VeyrandTournamentKnight selectedKnight;

    public AvatarView KnightAvatarView;
    public ScreenHeader ToolbarTitle;
    public RichLabel CompetitionEnteredLabel;
    public RichLabel CompetitionWonLabel;
    public RichLabel StatsLanceGameLabel;
    public RichLabel StatsLanceGameWonLabel;
    public RichLabel StatsSwordGameLabel;
    public RichLabel StatsSwordGameWonLabel;
    public RichLabel StatsAxeGameLabel;
    public RichLabel StatsAxeGameWonLabel;
    public RichLabel StatsBowGameLabel;
    public RichLabel StatsBowGameWonLabel;
    public RichLabel StatsSavedByDoctorLabel;

    public static string GetScreenLink() => "Tournaments/TournamentStats";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        selectedKnight = VeyrandTournamentEngine.Instance.GetPlayerKnight();
        ShowOrLeave(selectedKnight != null, UpdateUi);
    }

    private void UpdateUi()
    {
        KnightAvatarView.SetNpc((VeyrandNpc)selectedKnight);
        ToolbarTitle.Title = RichText.Escape(selectedKnight.GetCompleteName());
        CompetitionEnteredLabel.Text = Write(selectedKnight.StatsCompetitionEntered);
        CompetitionWonLabel.Text = Write(selectedKnight.StatsCompetitionWon);
        StatsLanceGameLabel.Text = Write(selectedKnight.StatsLanceGame);
        StatsLanceGameWonLabel.Text = Write(selectedKnight.StatsLanceGameWon);
        StatsSwordGameLabel.Text = Write(selectedKnight.StatsSwordGame);
        StatsSwordGameWonLabel.Text = Write(selectedKnight.StatsSwordGameWon);
        StatsAxeGameLabel.Text = Write(selectedKnight.StatsAxeGame);
        StatsAxeGameWonLabel.Text = Write(selectedKnight.StatsAxeGameWon);
        StatsBowGameLabel.Text = Write(selectedKnight.StatsArcheryGame);
        StatsBowGameWonLabel.Text = Write(selectedKnight.StatsArcheryGameWon);
        StatsSavedByDoctorLabel.Text = Write(selectedKnight.StatsHealedByDoctor);
    }

    private static string Write(int number) => number.ToString(CultureInfo.CurrentCulture);
}
