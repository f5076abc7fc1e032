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
    private VeyrandReligiousLeaderNpc leader;
    private ReligiousLeaderDialog dialog;

    /// <summary>What a blessing is said to be worth; a little more comes of it.</summary>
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
        if (fromBack)
        {
            return;
        }

        religion = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(GetKingdomById(GetPlayerNpc(false).CurrentKingdomId)?.MainReligionId);
        if (religion is not { HasGreatLeader: true })
        {
            Run(WaitAndFinishScreen);
            return;
        }

        InitUi();
        VeyrandGameEngine.Instance.UnlockAchievement(AudienceAchievement);
    }

    public override void Finish(bool shouldEnablePreviousScreen = true)
    {
        base.Finish(shouldEnablePreviousScreen);
        ReleaseGame();
    }

    public void OnDialogLineSelected()
    {
        Say(dialog.ListIntroConclusionTranslations);
        ShowFavours();
    }

    /// <summary>Pays the favour and lets it happen; the audience is over.</summary>
    public void OnActivityClick(VeyrandActivityMetadata activity)
    {
        var player = GetPlayerNpc(false);
        if ((activity.GoldCost > 0 && player.Gold < activity.GoldCost) || player.SacredPoints < activity.SacredPointsCost)
        {
            ToastWithTranslation(activity.GoldCost >= 1 ? "common_error_gold" : "common_error_sacred_religious_leader");
            return;
        }

        player.ChangeGold(-activity.GoldCost, null);
        player.AddSacredPoints(-activity.SacredPointsCost);
        leader.OnFavorAskedByNpc(player);
        Finish();
        switch (activity.Type)
        {
            case ActivityType.MeetReligiousLeader:
                player.AddSacredPoints(DefaultFavorSacredPoints + 1);
                Director.OnActivityPlayed(activity, GetWorld().CurrenDayIndex);
                break;
            case ActivityType.ChainOfEvents:
                StartChain(player, activity);
                break;
        }

        if (activity.ShouldDisplaySuccessMessage)
        {
            Toast(activity.GetStartSuccessMessage().Replace("{SACRED}", DefaultFavorSacredPoints.ToString(CultureInfo.CurrentCulture)).FromHtmlComplete());
        }
    }

    private void StartChain(VeyrandNpc player, VeyrandActivityMetadata activity)
    {
        var parameters = new Dictionary<string, object> { ["{RELIGION}"] = religion };
        var isForChild = activity.StartTriggerEvent == VeyrandTriggerEvent.TriggerEvent.ReligiousLeaderBlessChild;
        if (isForChild)
        {
            parameters["{TARGET}"] = VeyrandCharacterEngine.Instance.GetListNpcChildren(player).MinBy(child => child.Age);
            parameters["{TARGET2}"] = leader;
        }

        Director.StartActivityEventsChain(player, activity, GetWorld(), isForChild ? null : leader, parameters);
    }

    private void InitUi()
    {
        var player = GetPlayerNpc(false);
        leader = VeyrandReligionEngine.Instance.GetReligiousLeader(religion, true, player);
        ToolbarTitle.Title = GetString("religious_leader_title", religion.ReligionLeaderNameText.GetText());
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
        Replies.Visible = false;
        AnimationUtils.FadeIn(ContentAnimation);
        var player = GetPlayerNpc(false);
        var cells = new RowList(this, Content);
        foreach (var activity in Director.GetListAvailableActivities(
            VeyrandActivityMetadatas.ListActivities, player, VeyrandActivityMetadata.ActivityUiScreen.Activities))
        {
            var cell = cells.Add<ActivityCell>(null);
            var price = activity.SacredPointsCost > 0 ? $"{activity.SacredPointsCost} {{SACREDCUR}}" : $"{activity.GoldCost} COINS";
            var canPay = player.Gold >= activity.GoldCost && player.SacredPoints >= activity.SacredPointsCost;
            var hindrance = GetHindrance(activity);
            cell.Show(
                activity.ActivityIcon?.Name,
                activity.GetName(),
                canPay ? price : $"<color=bad>{price}</color>",
                hindrance,
                () => OnActivityClick(activity));
            cell.CellButton.Enabled = hindrance == null;
            cell.CellButton.Tooltip ??= activity.GetFormattedConfirmMessage(player).FromHtmlComplete();
        }

        cells.End();
    }

    /// <summary>The same favour is not granted twice within its time.</summary>
    private string GetHindrance(VeyrandActivityMetadata activity)
    {
        var data = Director.EventDirectorData;
        return data.CanPlayActivity(activity.Id, activity.CooldownDays, GetWorld().CurrenDayIndex)
            ? null
            : GetString("activities_cooldown", GetWorld().GetDateForDay(data.GetActivityCooldownEndDay(activity.Id, activity.CooldownDays)));
    }

    private void Say(List<LongTextAndTranslation> lines) => LeaderDialogLabel.Text = TransformText(lines.Sample()?.GetText() ?? "");

    private string GetLeaderCompleteName() => religion.ReligionLeaderNameText.GetText() + " " + RichText.Escape(leader.FirstName);

    private string TransformText(string text) => DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(
        text.Replace("{PLAYER}", GetPlayerNpc(false).GetDisplayName()).Replace("{LEADER}", GetLeaderCompleteName()), '|');
}
