/*
 * Draws the record of one king and leads on to his deeds. OnNavigateTo looks the record up from
 * the id in NpcDetailsArgs on a first visit and keeps it in the king field, which Draw and
 * OnSeeFeatsClick read without a check. With no record the screen closes before Draw runs.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>What is remembered of one dead king.</summary>
public sealed class KingsHistoryDetailsScreen : AbstractPlayerScreen
{
    private VeyrandKingHistory king;

    public AvatarView AvatarView;
    public KingdomBlazonView KingdomBlazonView;
    public KingdomBlazonView DynastyBlazonView;
    public RichLabel FirstNameLabel;
    public RichLabel KingdomLabel;
    public RichLabel LegacyScoreLabel;
    public CanvasGroup DeathCard;
    public RichLabel CauseOfDeathLabel;
    public RichLabel StatsLabel;
    public Button HistoryFeatsButton;

    public static string GetScreenLink() => "Common/KingsHistoryDetails";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the record is kept and drawn anew.
        if (!fromBack)
        {
            king = args is NpcDetailsArgs details ? VeyrandHistoryEngine.Instance.GetKingHistoryById(details.NpcId) : null;
        }

        if (king == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        Draw();
    }

    public void OnSeeFeatsClick() => NavigateToScreen(KingHistoryFeatsScreen.GetScreenLink(), new NpcDetailsArgs(king.NpcId));

    private void Draw()
    {
        // A null kingdom hides the blazon and leaves the name blank; the rest is still drawn.
        var kingdom = GetKingdomById(king.KingdomId);
        KingdomBlazonView.SetActive(kingdom != null);
        if (kingdom != null)
        {
            KingdomBlazonView.SetKingdom(kingdom);
        }

        var dynasty = VeyrandDynastyEngine.Instance.GetDynastyById(king.FamilyId);
        DynastyBlazonView.SetActive(dynasty != null);
        if (dynasty != null)
        {
            DynastyBlazonView.SetDynasty(dynasty);
        }

        // Avatar and age travel as one string, so age 52 adds #52.
        AvatarView.SetAvatar($"{king.Avatar}#{king.Age}");
        FirstNameLabel.Text = $"{king.GetKingTitle(kingdom)} {RichText.Escape(king.FirstName)}";
        KingdomLabel.Text = RichText.Escape(kingdom?.Name) ?? "";
        // Added to the kingdom's label, so it has to come after the line that sets it.
        if (!string.IsNullOrEmpty(king.Nickname))
        {
            KingdomLabel.Text += "\n" + GetString("king_history_nickname", RichText.Escape(king.Nickname));
        }

        LegacyScoreLabel.Text = GetString("king_legacy_score", king.LegacyScore);
        // A death day of 0 or less counts as no death and hides the card.
        DeathCard.Visible = king.DeathDateDay > 0;
        CauseOfDeathLabel.Text = GetString("king_dead_label", king.Age, king.GetCauseOfDeathLabel(this));
        // Duels in and out of war are summed: 3 and 2 won, 1 and 0 lost reads 5 / 1.
        StatsLabel.Text = GetString(
            "king_history_stats",
            king.StatsLeadBattlesWon,
            king.StatsLeadBattlesLost,
            king.StatsPlotsMade,
            king.StatsPlotsAssassinationSuccess,
            $"{king.StatsDuelsWon + king.StatsWarDuelsWon} / {king.StatsDuelsLost + king.StatsWarDuelsLost}").FromHtmlComplete();
        // No button when there would be an empty list behind it.
        HistoryFeatsButton.Visible = VeyrandHistoryEngine.Instance.HasFeatForNpcId(king.NpcId);
    }
}
