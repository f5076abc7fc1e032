using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>Where events and unlocked achievements reach the player, above the map and its screens.</summary>
public sealed class VeyrandEventsManagerUi : OrvantaComponent
{
    private const int LinkDelayMs = 32;
    private const string AchievementsLink = "CrossSave/Achievements";

    private readonly Queue<Achievement> achievements = new();
    private AbstractScreen screenBefore;
    private AchievementToast toast;
    private RandomEventPopup popup;
    private ScreenManager screenManager;

    /// <summary>Event popups are created in here.</summary>
    public Container ParentTransform;
    public Container ToastContainer;

    private static WindowUi Ui => (WindowUi)GamePlatform.Ui;

    private ScreenManager ScreenManager => screenManager ??= Stage.Current.Root.GetComponentInChildren<ScreenManager>();

    /// <summary>Shows an event; done when the player has closed it.</summary>
    public async Task<bool> ShowEvent(VeyrandTriggerEvent triggerEvent)
    {
        screenBefore = ScreenManager.CurrentScreen;
        popup = InstantiateTemplate<RandomEventPopup>(null, ParentTransform);
        var answer = await popup.Show(triggerEvent, ScreenManager);
        foreach (var reward in popup.AppliedRewards)
        {
            if (RewardLinks.Find(triggerEvent, reward) is { } link)
            {
                Run(() => OpenAfterEvents(link.Screen, link.Args));
            }
        }

        return answer;
    }

    /// <summary>Announces an unlocked achievement; several come one after another.</summary>
    public void ShowAchievementUnlockToast(Achievement achievement) => achievements.Enqueue(achievement);

    protected override void OnCreated()
    {
        Ui.EventPresenter = ShowEvent;
        Ui.AchievementPresenter = ShowAchievementUnlockToast;
    }

    protected override void OnDestroyed()
    {
        Ui.EventPresenter = null;
        Ui.AchievementPresenter = null;
    }

    protected override void Update(float seconds)
    {
        StandAside(popup is { IsOpen: true } && ScreenManager.CurrentScreen is { } screen && screen != screenBefore);
        if (toast is not { IsDestroyed: false } && achievements.TryDequeue(out var achievement))
        {
            toast = InstantiateTemplate<AchievementToast>(null, ToastContainer);
            toast.Show(achievement);
            toast.Opened += () => ScreenManager.LoadScreen(AchievementsLink);
        }
    }

    /// <summary>A screen opened from the event's text stands beside the event, so that both can be read.</summary>
    private void StandAside(bool isAside)
    {
        if (popup == null || popup.IsAside == isAside)
        {
            return;
        }

        popup.IsAside = isAside;
        var layers = ((Container)Widget.Parent).Widgets;
        var (own, screens) = (layers.IndexOf(Widget), layers.IndexOf(ScreenManager.Widget));
        if (own > screens == isAside)
        {
            layers.Move(own, screens);
        }
    }

    // Screens that stop the clock must not take the event's own pause for the player's.
    private async Task OpenAfterEvents(string link, INavigationArgs args)
    {
        do
        {
            await DelayAsync(LinkDelayMs);
        }
        while (popup.IsOpen);

        ScreenManager.LoadScreen(link, true, args);
    }
}
