/*
 * Keeps the toolbar in step with the game by polling: Update refreshes the notices, the lesson
 * card and the challenge buttons whenever RefreshRateSeconds has passed. Notices are matched by
 * key from one refresh to the next; shownNotices holds their buttons, and computedCacheActionKeys
 * lets an unchanged list end early. The lesson card follows CurrentTask, and a click on it
 * finishes a waiting lesson at once without waiting for the next refresh.
 */
using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>The right edge of the window: what waits for the player, the task at hand, and the challenges.</summary>
public sealed partial class NotificationsToolbarUi : GameBar, ILiveOpsRewardConsumer
{
    private const string ChallengesScreen = "Challenges/Challenges";
    private const string WarScreen = "Zized/WarDetails";

    private readonly Dictionary<string, NoticeButton> shownNotices = [];
    /// <summary>
    /// The keys of the last build joined by commas; null forces a rebuild at the next refresh.
    /// </summary>
    private string computedCacheActionKeys;
    /// <summary>
    /// Starts at the default refresh rate, so the first update that adds any time refreshes at
    /// once.
    /// </summary>
    private float timeSinceLastUpdate = 1f;

    public float RefreshRateSeconds = 1f;
    public ColumnsPanel NotificationContainer;
    public Button TaskCard;
    public RichLabel TaskTitle;
    public RichLabel TaskText;
    public Picture TaskIcon;
    public Button VictoriaChallengesButton;
    public Chip VictoriaChallengesChip;
    public Button DailyChallengesButton;
    public Chip DailyQuestsChip;
    public Button GodModeButton;

    /// <summary>Goes on to the next lesson, or explains the one at hand.</summary>
    public void OnTaskClick()
    {
        // The pattern fails for no task as well as for one still to be done; both lead to the list
        // of challenges.
        if (CurrentTask is not { State: Challenge.ChallengeState.WAITING } task)
        {
            Open(ChallengesScreen);
            return;
        }

        ChallengesEngine.GetInstance().FinishChallenge(task);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        // Reads CurrentTask anew, so the card already shows the following lesson when it fades in
        // below.
        UpdateTask();
        if (SaveSettings.HasCompletedTutorial)
        {
            Open(ChallengesScreen);
            return;
        }

        TaskCard.Opacity = 0f;
        TaskCard.FadeTo(1f, 0.4f);
    }

    public void OnVictoriaChallengesClick() => Open(ChallengesScreen, new ChallengesArgs(ChallengeModel.ChallengeType.VICTORIA));

    public void OnDailyChallengesClick() => Open(ChallengesScreen, new ChallengesArgs(ChallengeModel.ChallengeType.PLOT_SUCCESS));

    /// <summary>Hands a reward of the online contests to the screen that is open.</summary>
    public void ConsumeReward(LiveOpsItemReward reward) => (ScreenManager.CurrentScreen as AbstractPlayerScreen)?.ConsumeReward(reward);

    public DateTime GetAccountCreationTime() => DataContainer.Instance.GetGlobalPlayerProfile().AccountCreationDate;

    /// <summary>
    /// The first starter challenge that is not COMPLETED. One that is WAITING still counts, so it
    /// stays on the card until the player clicks it.
    /// </summary>
    private static Challenge CurrentTask => SaveSettings.IsTutorialInProgress
        ? ChallengesEngine.GetInstance().GetStarterChallenges().Find(challenge => challenge.State != Challenge.ChallengeState.COMPLETED)
        : null;

    protected override void Update(float seconds)
    {
        timeSinceLastUpdate += seconds;
        // The timer is reset only when player and kingdom are there. Until then it runs on, and
        // the refresh comes with the first update that finds both.
        if (timeSinceLastUpdate > RefreshRateSeconds && Player is { } player && GetKingdom(player) is { } kingdom)
        {
            timeSinceLastUpdate = 0f;
            UpdateNotificationsUi(player, kingdom);
            UpdateTask();
            UpdateTools();
        }
    }

    private void UpdateNotificationsUi(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        // Keys must be unique here: with a key twice, the loop below would take the same button
        // out and put it in at two places.
        var notices = GetNotices(player, kingdom).DistinctBy(notice => notice.Key).ToList();
        var keys = string.Join(",", notices.Select(notice => notice.Key));
        // Order counts too: "a,b" and "b,a" differ, so a mere change of order also moves the
        // buttons.
        if (keys == computedCacheActionKeys)
        {
            return;
        }

        // What stays keeps its button, so that nothing jumps under the mouse and only the new one draws the eye.
        var isFirstTime = computedCacheActionKeys == null && shownNotices.Count == 0;
        // Stored after isFirstTime is worked out, as that needs the old value. The callback given
        // to SetNotice sets the cache to null as well; the count of shown buttons tells such a
        // rebuild from the first one.
        computedCacheActionKeys = keys;
        // Except reads the dictionary's keys lazily while the loop removes from it, so ToList
        // fixes the list beforehand.
        foreach (var key in shownNotices.Keys.Except(notices.Select(notice => notice.Key)).ToList())
        {
            shownNotices[key].Destroy();
            shownNotices.Remove(key);
        }

        for (var i = 0; i < notices.Count; i++)
        {
            // A button gets its notice when it is created; a later notice with the same key does
            // not change it.
            if (!shownNotices.TryGetValue(notices[i].Key, out var button))
            {
                button = Layouts.Create<NoticeButton>(NotificationContainer);
                button.SetNotice(notices[i], () => computedCacheActionKeys = null);
                shownNotices.Add(notices[i].Key, button);
                if (!isFirstTime)
                {
                    button.Arrive();
                }
            }

            // Those that go away still count until the end of the frame; they stand behind the others.
            NotificationContainer.Widgets.Remove(button.Widget);
            // Going upwards, places 0 to i - 1 are already right. From a, b to c, a: c goes in at
            // 0, a moves to 1, and the dying b ends up behind them.
            NotificationContainer.Widgets.Insert(i, button.Widget);
        }
    }

    /// <summary>The lesson at hand, in words beside the map.</summary>
    private void UpdateTask()
    {
        var task = CurrentTask;
        TaskCard.Visible = task != null;
        if (task != null)
        {
            // WAITING means the lesson is fulfilled but not yet finished by a click, which is what
            // the card asks for.
            var isDone = task.State == Challenge.ChallengeState.WAITING;
            TaskTitle.Text = task.Title.FromHtmlComplete();
            TaskText.Text = isDone ? GetString("notifications_task_done") : task.Description.FromHtmlComplete();
            TaskIcon.Sprite = isDone ? "check-on" : "challenges";
            TaskCard.Tooltip = isDone ? "" : task.Hint.FromHtmlComplete();
        }
    }

    private void UpdateTools()
    {
        var challenges = ChallengesEngine.GetInstance();
        var goals = challenges.GetVictoriaChallenges();
        GodModeButton.Visible = SaveSettings.HasEnabledGodMode;
        VictoriaChallengesButton.Visible = goals.Count > 0;
        VictoriaChallengesChip.Visible = goals.Exists(challenge => challenge.State == Challenge.ChallengeState.WAITING);
        // The daily button takes its turn when there are no goals and no tutorial; with three
        // goals, just the other button shows.
        DailyChallengesButton.Visible = goals.Count == 0 && !SaveSettings.IsTutorialInProgress;
        DailyQuestsChip.Visible = challenges.HasWaitingCrossSaveChallenges();
    }
}
