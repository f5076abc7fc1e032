/*
 * Refreshes the notices, the lesson card and the challenge buttons, and answers their clicks.
 * Update gives the lesson card its lesson on every call, while notices, buttons and new outcomes
 * wait until a timer has passed RefreshRateSeconds and there is a player with a kingdom. Notice
 * buttons live in shownNotices by the key of their notice, and a joined string of those keys tells
 * whether they must be rearranged. A click that finishes a lesson pushes the timer forward, so
 * that the rest follows on the next update.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The right edge of the window: what waits for the player, the task at hand, and the challenges.</summary>
public sealed partial class NotificationsToolbarUi : GameBar, ILiveOpsRewardConsumer
{
    private readonly Dictionary<string, NoticeButton> shownNotices = [];
    /// <summary>
    /// The keys in the order last arranged. Null means that nothing has been arranged yet, which
    /// ArrangeButtons also reads to tell the first buttons from later ones.
    /// </summary>
    private string computedCacheActionKeys;
    /// <summary>
    /// Starts at the full interval, so that the first update with a player and a kingdom refreshes
    /// without a wait.
    /// </summary>
    private float timeSinceLastUpdate = 1f;

    public float RefreshRateSeconds = 1f;
    public ColumnsPanel NotificationContainer;
    public LessonCard LessonCard;
    public Button VictoriaChallengesButton;
    public Chip VictoriaChallengesChip;
    public Button DailyChallengesButton;
    public Chip DailyQuestsChip;
    public Button GodModeButton;
    public Button LegendsContestButton;

    /// <summary>Goes on to the next lesson when the one at hand is done, else opens the first steps.</summary>
    public void OnLessonClick()
    {
        // The pattern also fails when there is no lesson at all, so null and an unfinished lesson
        // both lead to the challenges.
        if (Lessons.Current is not { State: Challenge.ChallengeState.WAITING } lesson)
        {
            Open(ChallengesScreen.GetScreenLink());
            return;
        }

        ChallengesEngine.GetInstance().FinishChallenge(lesson);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        RefreshSoon();
        // Read after FinishChallenge, so that the answer includes whatever finishing this lesson
        // has changed.
        if (SaveSettings.HasCompletedTutorial)
        {
            Open(ChallengesScreen.GetScreenLink());
        }
    }

    public void OnVictoriaChallengesClick() => Open(ChallengesScreen.GetScreenLink(), new ChallengesArgs(ChallengeModel.ChallengeType.VICTORIA));

    public void OnDailyChallengesClick() => Open(ChallengesScreen.GetScreenLink(), new ChallengesArgs(ChallengeModel.ChallengeType.PLOT_SUCCESS));

    public void OnLegendsContestClick() => Open(MpLegendsContestScreen.GetScreenLink());

    public void OnWeeklyEventClick() => Open(MpWeeklyEventScreen.GetScreenLink());

    /// <summary>Hands a reward of the online contests to the screen that is open.</summary>
    public void ConsumeReward(LiveOpsItemReward reward) => (ScreenManager.CurrentScreen as AbstractPlayerScreen)?.ConsumeReward(reward);

    public DateTime GetAccountCreationTime() => DataContainer.Instance.GetGlobalPlayerProfile().AccountCreationDate;

    protected override void OnCreated()
    {
        LessonCard.CardButton.Clicked += OnLessonClick;
        LessonCard.NextButton.Clicked += OnLessonClick;
        LessonCard.FoeButton.Clicked += OnFoeClick;
        LessonCard.FoeCursor.Condition = () => Lessons.UnaffordablePrice == 0;
    }

    protected override void Update(float seconds)
    {
        // Stands outside the timer, so the card follows a change of lesson or screen at once;
        // without a player it is handed null.
        LessonCard.SetLesson(Player == null ? null : Lessons.Current, ScreenManager.CurrentScreen);
        timeSinceLastUpdate += seconds;
        // The time goes on adding up while the player or the kingdom is missing, so the first
        // update that has both passes this test if the interval is already over.
        if (timeSinceLastUpdate > RefreshRateSeconds && Player is { } player && GetKingdom(player) is { } kingdom)
        {
            timeSinceLastUpdate = 0f;
            UpdateNotificationsUi(player, kingdom);
            UpdateLeftBarUi();
            TellNewOutcomes();
        }
    }

    /// <summary>
    /// The test in Update is strict, but it adds the frame's time first: with a rate of 1 the timer
    /// goes from 1 to 1.016 and passes.
    /// </summary>
    private void RefreshSoon() => timeSinceLastUpdate = RefreshRateSeconds;

    private void OnFoeClick()
    {
        if (Lessons.FindFoe() is { } foe)
        {
            Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(foe.Id));
        }
    }

    private void UpdateNotificationsUi(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        // One button stands for one key, so a second notice with the same key is dropped and the
        // first is kept; otherwise the same button would be placed twice.
        var notices = GetNotices(player, kingdom).DistinctBy(notice => notice.Key).ToList();
        var keys = string.Join(",", notices.Select(notice => notice.Key));
        // Order counts as well: going from "a,b" to "b,a" rearranges. A notice that changes under
        // the same key does not, and gets its new content from the loop at the end.
        if (keys != computedCacheActionKeys)
        {
            ArrangeButtons(notices);
            // Set only after ArrangeButtons, which needs to find null here on the first pass.
            computedCacheActionKeys = keys;
        }

        NotificationContainer.Visible = notices.Count > 0;

        // The same matter may by now be about somebody else: an heir, another ship.
        notices.ForEach(notice => shownNotices[notice.Key].SetNotice(notice));
    }

    /// <summary>What stays keeps its button, so that nothing jumps under the mouse and only the new one draws the eye.</summary>
    private void ArrangeButtons(List<Notice> notices)
    {
        // ToList completes the query before the loop removes entries from the dictionary that it
        // reads.
        foreach (var key in shownNotices.Keys.Except(notices.Select(notice => notice.Key)).ToList())
        {
            shownNotices[key].Destroy();
            shownNotices.Remove(key);
        }

        for (var i = 0; i < notices.Count; i++)
        {
            if (!shownNotices.TryGetValue(notices[i].Key, out var button))
            {
                button = Layouts.Create<NoticeButton>(NotificationContainer);
                shownNotices.Add(notices[i].Key, button);
                // Buttons of the first pass simply stand there; only those that come later are
                // announced.
                if (computedCacheActionKeys != null)
                {
                    button.Arrive();
                }
            }

            // Those that go away still count until the end of the frame; they stand behind the others.
            NotificationContainer.Widgets.Remove(button.Widget);
            // After each step the places 0 to i hold the notices 0 to i. With a and c shown and b
            // new between them, a goes to 0, b to 1 and c to 2, whatever place b was created in.
            NotificationContainer.Widgets.Insert(i, button.Widget);
        }
    }

    private void UpdateLeftBarUi()
    {
        var challenges = ChallengesEngine.GetInstance();
        var goals = challenges.GetVictoriaChallenges();
        LegendsContestButton.Visible = ContentServer.IsConfigured && !SaveSettings.IsTutorialInProgress;
        GodModeButton.Visible = SaveSettings.HasEnabledGodMode;
        // With goals this button stands without the daily one. With no goals both show after the
        // tutorial and neither during it.
        VictoriaChallengesButton.Visible = goals.Count > 0 || !SaveSettings.IsTutorialInProgress;
        VictoriaChallengesChip.Visible = goals.Exists(challenge => challenge.State == Challenge.ChallengeState.WAITING);
        DailyChallengesButton.Visible = goals.Count == 0 && !SaveSettings.IsTutorialInProgress;
        DailyQuestsChip.Visible = challenges.HasWaitingCrossSaveChallenges();
    }
}
