/*
 * Sums up one religion in figures, its leader and its saints. Callers build the arguments with
 * GetNavigationArgs; on a forward visit OnNavigateTo turns the id into the religion's metadata and
 * hands UpdateUi to ShowOrLeave. UpdateUi works the counts, the leader and the saints out from the
 * world and the religion engine when it runs, so nothing but the metadata is kept.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Realm;

/// <summary>How far a religion has come: its kingdoms and provinces, its leader, its saints.</summary>
public sealed class ReligionSummaryScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Null when the arguments are of another type or the id is unknown; UpdateUi and OnSaintsClick
    /// both need it set.
    /// </summary>
    private VeyrandReligionMetadata religionMetadata;

    public ScreenHeader DialogTitle;
    public Picture ReligionIcon;
    public RichLabel KingdomsCountLabel;
    public RichLabel ProvincesCountLabel;
    public Widget ReligiousLeaderCard;
    public AvatarView ReligiousLeaderAvatarView;
    public RichLabel ReligiousLeaderNameLabel;
    public Button SaintsButton;
    public Figure SacredPointsLabel;

    public static string GetScreenLink() => "Kingdom/Religion/ReligionSummary";

    public static ReligionDetailsArgs GetNavigationArgs(string religionId) => new(religionId);

    public override string GetScreenNameForAnalytics() => "SCREEN_RELIGION_SUMMARY";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the religion chosen before, but the figures are still passed on for
        // drawing below.
        if (!fromBack)
        {
            religionMetadata = args is ReligionDetailsArgs details
                ? VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(details.ReligionId)
                : null;
        }

        ShowOrLeave(religionMetadata != null, UpdateUi);
    }

    /// <summary>The list is for reading only.</summary>
    public void OnSaintsClick() => Run(async () => await OpenOptionsMenu(
        GetString("religion_saints"),
        VeyrandReligionEngine.Instance.GetListSaints(religionMetadata.Id)
            .ConvertAll(saint => GetString("religion_saints_formatter", RichText.Escape(saint.FirstName))),
        false,
        false));

    private void UpdateUi()
    {
        var engine = VeyrandReligionEngine.Instance;
        var name = religionMetadata.GetName();
        DialogTitle.Title = name;
        ReligionIcon.Sprite = religionMetadata.Icon?.Name;
        // Counts the current kingdoms that have this as their main religion; a kingdom where it is
        // only a minority faith does not count.
        var kingdoms = GetWorld().GetListCurrentKingdoms().Count(kingdom => kingdom.MainReligionId == religionMetadata.Id);
        KingdomsCountLabel.Text = GetString("religion_summary_kingdoms_count", kingdoms, name);
        ProvincesCountLabel.Text = GetString(
            "religion_summary_provinces_count", engine.GetStatProvincesWhereReligionIsDominant(GetWorld(), religionMetadata), name);
        // These are the player's own points, not a figure of the religion.
        SacredPointsLabel.Text = GetPlayerNpc(false).SacredPoints.ToString("N0", CultureInfo.CurrentCulture);
        var leader = engine.GetReligiousLeader(religionMetadata, false, GetPlayerNpc(false));
        // With no leader the whole card disappears, so the portrait and name inside it need no
        // clearing.
        ReligiousLeaderCard.Visible = leader != null;
        if (leader != null)
        {
            ReligiousLeaderAvatarView.SetNpc((VeyrandNpc)leader);
            ReligiousLeaderNameLabel.Text = GetString(
                "religion_summary_leader", religionMetadata.ReligionLeaderNameText.GetText(), RichText.Escape(leader.GetCompleteName()));
        }

        // Hidden when there are no saints, so the button does not lead to an empty menu.
        SaintsButton.Visible = engine.GetListSaints(religionMetadata.Id).Count > 0;
    }
}
