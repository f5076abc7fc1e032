/*
 * Runs an audience in steps. OnNavigateTo finds the main religion of the player's kingdom and
 * leaves at once if it has no great leader; otherwise InitUi fetches the leader, picks a dialog
 * and offers its replies. A reply leads through OnDialogLineSelected to ShowFavours, which lists
 * the activities on offer, and OnActivityClick launches the chosen one and closes the screen. The
 * religion, leader and dialog fields are set in that order, and later steps rely on them.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>An audience with the head of the kingdom's faith: a greeting, an answer, and what one has really come for.</summary>
public sealed class ReligiousLeaderScreen : AbstractPlayerScreen
{
    private const string AudienceAchievement = "37BC6BE";

    private VeyrandReligionMetadata religion;
    /// <summary>
    /// Set early in InitUi, because the name label and the spoken texts are built from it.
    /// </summary>
    private VeyrandReligiousLeaderNpc leader;
    /// <summary>
    /// Null when the religion has no dialog to offer; the audience then goes straight to the
    /// favours.
    /// </summary>
    private ReligiousLeaderDialog dialog;

    /// <summary>A blessing brings one point more than this.</summary>
    public int DefaultFavorSacredPoints = 5;

    public ScreenHeader ToolbarTitle;
    public Picture ViewImage;
    public Picture ReligionIcon;
    public AvatarView LeaderAvatarView;
    public RichLabel LeaderNameLabel;
    public RichLabel LeaderDialogLabel;
    public Figure SacredPointsLabel;
    public VerticalStackPanel Replies;
    public CanvasGroup ContentAnimation;
    public EvenGrid Content;

    private static VeyrandEventDirectorEngine Director => VeyrandEventDirectorEngine.Instance;

    private static VeyrandActivityMetadatas VeyrandActivityMetadatas => CatalogueShelf.Get<VeyrandActivityMetadatas>("leader-activities");

    public static string GetScreenLink() => "Kingdom/ReligiousLeader";

    public override string GetScreenNameForAnalytics() => null;

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The audience goes on where it was left. Running InitUi again would pick another dialog
        // and add its replies below the old ones.
        if (fromBack)
        {
            return;
        }

        religion = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(GetKingdomById(GetPlayerNpc(false).CurrentKingdomId)?.MainReligionId);
        // The pattern also matches null, so a player without a kingdom or a religion takes this
        // way out too.
        if (religion is not { HasGreatLeader: true })
        {
            // The leader has not been fetched yet, so nothing below may run.
            Run(WaitAndFinishScreen);
            return;
        }

        InitUi();
        VeyrandGameEngine.Instance.UnlockAchievement(AudienceAchievement);
    }

    /// <summary>
    /// Each reply ends up here, so the choice does not change the closing words or the favours.
    /// </summary>
    public void OnDialogLineSelected()
    {
        Say(dialog.ListIntroConclusionTranslations);
        ShowFavours();
    }

    /// <summary>Pays the favour and lets it happen; the audience is over.</summary>
    public void OnActivityClick(VeyrandActivityMetadata activity)
    {
        var player = GetPlayerNpc(false);
        var launch = Prepare(player, activity);
        // A shortage of sacred points gets a message of its own here; other refusals are left to
        // TryLaunch.
        if (launch.FindRefusal() == ActivityRefusal.SacredPoints)
        {
            ToastWithTranslation("common_error_sacred_religious_leader");
            return;
        }

        // When the launch does not go through, the screen stays open and no points are credited.
        if (!TryLaunch(launch))
        {
            return;
        }

        leader.OnFavorAskedByNpc(player);
        Finish();
        // Only a meeting with the leader earns points: 5 + 1 = 6 with the default. Other favours
        // add 0.
        var points = activity.Type == ActivityType.MeetReligiousLeader ? DefaultFavorSacredPoints + 1 : 0;
        player.AddSacredPoints(points);
        if (activity.ShouldDisplaySuccessMessage)
        {
            // The text may name the points gained, so its mark is replaced before the markup is
            // converted.
            Toast(activity.GetStartSuccessMessage().Replace("{SACRED}", points.ToString(CultureInfo.CurrentCulture)).FromHtmlComplete());
        }
    }

    /// <summary>
    /// Builds the launch that OnActivityClick tests and then runs. Most of the work is deciding who
    /// is the target, which differs when the blessing is for a child.
    /// </summary>
    private ActivityLaunch Prepare(VeyrandNpc player, VeyrandActivityMetadata activity)
    {
        var parameters = new Dictionary<string, object> { ["{RELIGION}"] = religion };
        var isForChild = activity.StartTriggerEvent == VeyrandTriggerEvent.TriggerEvent.ReligiousLeaderBlessChild;
        if (isForChild)
        {
            // The youngest child takes the place of the target, and the leader moves to the second
            // place.
            parameters["{TARGET}"] = VeyrandCharacterEngine.Instance.GetListNpcChildren(player).MinBy(child => child.Age);
            parameters["{TARGET2}"] = leader;
        }

        // For a child's blessing the people are passed only through the parameters, so Target
        // stays null.
        return new ActivityLaunch(player, activity) { Target = isForChild ? null : leader, Parameters = parameters };
    }

    private void InitUi()
    {
        var player = GetPlayerNpc(false);
        // Has to come before the labels and the dialog, which put the leader's name into their
        // text.
        leader = VeyrandReligionEngine.Instance.GetReligiousLeader(religion, true, player);
        ToolbarTitle.Title = GetString("religious_leader_title", religion.ReligionLeaderNameText.GetText());
        // Religions without a picture of their own here are shown with the church.
        ViewImage.Sprite = religion.Type switch
        {
            VeyrandReligionMetadata.ReligionType.Islam => "events/mosque",
            VeyrandReligionMetadata.ReligionType.Zoroastrianism => "events/fire-temple",
            VeyrandReligionMetadata.ReligionType.Viking => "events/sacred-grove",
            _ => "events/church",
        };
        ReligionIcon.Sprite = religion.Icon?.Name;
        LeaderAvatarView.SetNpc((VeyrandNpc)leader);
        LeaderNameLabel.Text = GetLeaderCompleteName();
        SacredPointsLabel.Text = player.SacredPoints.ToString("N0", CultureInfo.CurrentCulture);
        dialog = religion.ListReligiousLeaderDialogs?.Sample();
        if (dialog == null)
        {
            LeaderDialogLabel.Text = "";
            ShowFavours();
            return;
        }

        Say(dialog.ListIntroTextAndTranslations);
        // The views are added to what Replies already holds, so this should run once per visit.
        foreach (var reply in dialog.ListIntroRepliesAndTranslations)
        {
            var view = InstantiateTemplate<EventChoiceView>(null, Replies);
            view.ChoiceLabel.Text = TransformText(reply.GetText());
            view.HintLabel.Visible = false;
            view.ChoiceButton.Clicked += OnDialogLineSelected;
        }
    }

    private void ShowFavours()
    {
        // Hides the replies, so that the favours take their place and no second answer is offered.
        Replies.Visible = false;
        AnimationUtils.FadeIn(ContentAnimation);
        var player = GetPlayerNpc(false);
        var cells = new RowList(this, Content);
        foreach (var activity in Director.GetListAvailableActivities(
            VeyrandActivityMetadatas.ListActivities, player, VeyrandActivityMetadata.ActivityUiScreen.Activities))
        {
            var cell = cells.Add<ActivityCell>(null);
            // Names one currency: sacred points if the favour costs any, otherwise gold. The
            // doubled braces print single ones, so a cost of 20 gives the text 20 {SACREDCUR},
            // with the mark left in place.
            var price = activity.SacredPointsCost > 0 ? $"{activity.SacredPointsCost:N0} {{SACREDCUR}}" : $"{activity.GoldCost:N0} COINS";
            // Both costs must be covered, even though the price names only one of them.
            var canPay = player.Gold >= activity.GoldCost && player.SacredPoints >= activity.SacredPointsCost;
            // The colour is only a hint to the player; OnActivityClick checks the launch itself
            // before anything is paid.
            cell.Show(activity.ActivityIcon?.Name, activity.GetName(), canPay ? price : $"<color=bad>{price}</color>", null, () => OnActivityClick(activity));
            cell.SetGains(activity);
            cell.CellButton.Tooltip = activity.GetFormattedConfirmMessage(player).FromHtmlComplete();
        }

        cells.End();
    }

    /// <summary>
    /// Picks one of the lines; if none comes back, the label is cleared.
    /// </summary>
    private void Say(List<LongTextAndTranslation> lines) => LeaderDialogLabel.Text = TransformText(lines.Sample()?.GetText() ?? "");

    private string GetLeaderCompleteName() => religion.ReligionLeaderNameText.GetText() + " " + RichText.Escape(leader.FirstName);

    /// <summary>
    /// The names are put in first, so the procedural step already works on text that contains them.
    /// It needs the leader to be set.
    /// </summary>
    private string TransformText(string text) => DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(
        text.ReplaceName("{PLAYER}", GetPlayerNpc(false).GetDisplayName()).ReplaceName("{LEADER}", GetLeaderCompleteName()), '|');
}
