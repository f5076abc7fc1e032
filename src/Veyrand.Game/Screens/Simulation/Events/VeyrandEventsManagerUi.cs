using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>Where events reach the player, above the map and its screens.</summary>
public sealed class VeyrandEventsManagerUi : OrvantaComponent
{
    private const int LinkDelayMs = 32;

    private AbstractScreen screenBefore;
    private RandomEventPopup popup;
    private ScreenManager screenManager;

    /// <summary>Event popups are created in here.</summary>
    public Container ParentTransform;

    private static WindowUi Ui => (WindowUi)GamePlatform.Ui;

    private ScreenManager ScreenManager => screenManager ??= Stage.Current.Root.GetComponentInChildren<ScreenManager>();

    /// <summary>Shows an event; done when the player has closed it, cancelled when the scene ends first.</summary>
    public async Task<bool> ShowEvent(VeyrandTriggerEvent triggerEvent)
    {
        screenBefore = ScreenManager.CurrentScreen;
        popup = InstantiateTemplate<RandomEventPopup>(null, ParentTransform);
        bool answer;
        try
        {
            answer = await popup.Show(triggerEvent, ScreenManager);
        }
        catch
        {
            // A half-filled popup has no buttons and would cover the game for good.
            popup.Destroy();
            throw;
        }

        Life.ThrowIfCancellationRequested();
        foreach (var reward in popup.AppliedRewards)
        {
            if (reward.Type == RewardType.REVIEW_GAME_STORE)
            {
                OsTaskHelper.OpenReviews();
            }
            else if (RewardLinks.Find(triggerEvent, reward) is { } link)
            {
                Run(() => OpenAfterEvents(link.Screen, link.Args));
            }
        }

        return answer;
    }

    protected override void OnCreated() => Ui.EventPresenter = ShowEvent;

    protected override void OnDestroyed() => Ui.EventPresenter = null;

    protected override void Update(float seconds) =>
        StandAside(popup is { IsOpen: true } && ScreenManager.CurrentScreen is { } screen && screen != screenBefore);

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

    // Events that come together are told to the end first. The next one must not cover what this one has opened.
    private async Task OpenAfterEvents(string link, INavigationArgs args)
    {
        using var hold = VeyrandGameEngine.Instance.HoldPause(Life);
        do
        {
            await DelayAsync(LinkDelayMs);
        }
        while (popup.IsOpen);

        ScreenManager.LoadScreen(link, true, args);
        ScreenManager.CurrentScreen?.HoldGame();
    }
}
