using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>The event of the week: its task, how often the player has done it, and what that earns.</summary>
public sealed class MpWeeklyEventScreen : AbstractMpScreen
{
    private MpWeeklyEventApiResponse weeklyEventData;
    private MpLegendsContestUserData weeklyEventUserData;

    public RichLabel LoadingLayout;
    public VerticalStackPanel EventLayout;
    public Picture HeaderEventImage;
    public RichLabel HeaderEventName;
    public RichLabel HeaderEventDescription;
    public RichLabel EndTimerLabel;
    public MpRewardsView RewardsCard;

    public static string GetScreenLink() => "LiveOps/MP/MpWeeklyEvent";

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_WEEKLY_EVENT";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            weeklyEventData = LiveOps.GetWeeklyEventDataFromCache();
            mpUserProfile = weeklyEventData == null ? null : LiveOps.GetUserProfile();
            Run(LoadingWeeklyEventData);
            LookForRemoteReward();
        }

        UpdateUi();
    }

    protected override void OnCreated() => RewardsCard.ClaimRewardButton.Clicked += OnClaimRewardClick;

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        EndTimerLabel.Text = weeklyEventData == null ? "" : GetString("mp_legends_end_label", TimeUtils.GetRemainingDuration(weeklyEventData.EndEventTime));
    }

    private async Task LoadingWeeklyEventData()
    {
        var answer = await AskServer(LiveOps.LoadWeeklyEventDataFromServer());
        if (answer is { success: true, IsEnabled: true, Event: not null })
        {
            weeklyEventData = answer;
            LoadingLayout.Visible = false;
            UpdateUi();
            return;
        }

        if (answer is { success: true })
        {
            ToastWithTranslation("mp_weekly_event_disabled");
        }
        else
        {
            DisplayMpError(answer);
        }

        Withdraw();
    }

    private void OnClaimRewardClick() => Run(async () =>
    {
        if (weeklyEventData.Event is { } week && weeklyEventUserData.ClaimReward(week) is >= 0 and var index)
        {
            await RewardsCard.Claim(OnRewardClaimed(week.ListSteps[index], weeklyEventUserData, "EVENT_WEEKLY_EVENT_REWARD", LiveOps.SaveWeeklyEventUserData));
            UpdateUi();
        }
    });

    private void UpdateUi()
    {
        if (weeklyEventData?.Event is not { } week)
        {
            return;
        }

        weeklyEventUserData = LiveOps.GetWeeklyEventUserData(weeklyEventData) ?? new MpLegendsContestUserData();
        HeaderEventName.Text = RichText.Escape(week.GetTitle());
        HeaderEventDescription.Text = RichText.Escape(week.GetDescription());
        var task = GetStringArray("mp_task_goals").ElementAtOrDefault((int)week.ScoringActionType) ?? "{0}";
        RewardsCard.UpdateRewardsUi(week.ListSteps, weeklyEventUserData, task, task);
        Vezavodadodiz.LoadSpriteIntoImageAndForget(HeaderEventImage, Vezavodadodiz.IsRemote(week.ImageUrl) ? week.ImageUrl : null, isUsingMemoryCache: true);
        LoadingLayout.Visible = false;
        EventLayout.Visible = true;
    }
}
