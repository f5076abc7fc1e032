using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>Carries what the simulation wants to show to the screens of the open scene.</summary>
public sealed class WindowUi : IGameUi
{
    private const float DaySeconds = 0.25f;
    private const int MapToastHeight = 200;
    private const float SecondsToReadFeat = 1f;

    private readonly Queue<Func<Container, Toast>> listQueuedMessages = new();
    private readonly Queue<Achievement> feats = new();
    private bool hasDayPassed;
    private float sinceDayTold;
    private Toast toast;
    private int? toastWidth;
    private float toastSeconds;
    private string lastToast;

    /// <summary>Shows events; the game scene sets it.</summary>
    public Func<VeyrandTriggerEvent, Task<bool>> EventPresenter { get; set; }

    private static ScreenManager ScreenManager => Stage.Current?.Root?.GetComponentInChildren<ScreenManager>();

    public Task<bool> ShowEvent(VeyrandTriggerEvent triggerEvent)
    {
        if (EventPresenter != null)
        {
            return EventPresenter(triggerEvent);
        }

        GamePlatform.Host.WriteLog(LogKind.Error, $"Nothing can show the event '{triggerEvent.Id}'");
        return Task.FromResult(false);
    }

    public void ShowAchievementUnlockToast(Achievement achievement) => feats.Enqueue(achievement);

    /// <summary>One at a time; the next one follows when the last has gone. What is said already is not said again.</summary>
    public void Toast(string text)
    {
        var isSaid = text == lastToast && (listQueuedMessages.Count > 0 || toast is { IsDestroyed: false });
        if (!string.IsNullOrEmpty(text) && !isSaid)
        {
            lastToast = text;
            listQueuedMessages.Enqueue(place =>
            {
                var shown = Layouts.Create<Toast>(place);
                shown.SetText(text);
                return shown;
            });
        }
    }

    public async Task ShowMessage(string title, string text)
    {
        if (ScreenManager is not { } manager)
        {
            return;
        }

        var owner = manager.CurrentScreen?.Canvas ?? (Container)manager.Widget;
        var popup = manager.InstantiateTemplate<ConfirmPopup>(manager.ConfirmPopupTemplate, owner);
        popup.Title.Text = title;
        popup.Hint.UpdateText(text);
        popup.ConfirmButton.Text = manager.GetString("close");
        popup.ShouldDestroyAfterHide = true;
        await popup.Show();
    }

    public void OpenScreen(string link, object args = null) => ScreenManager?.LoadScreen(link, true, args as INavigationArgs);

    /// <summary>At the highest speed a day passes each frame: the screen hears of a few a second.</summary>
    public void OnGameloopUpdate() => hasDayPassed = true;

    internal void Update(float seconds)
    {
        sinceDayTold += seconds;
        if (hasDayPassed && sinceDayTold >= DaySeconds)
        {
            (hasDayPassed, sinceDayTold) = (false, 0f);

            // A game that was left in this frame still has its screens, but no world.
            if (VeyrandGameEngine.Instance.World != null)
            {
                (ScreenManager?.CurrentScreen as AbstractPlayerScreen)?.OnGameloopUpdate();
            }
        }

        // An event that opens meanwhile would have its picture covered.
        toastSeconds += seconds;
        if (toast is AchievementToast { IsDestroyed: false } told && VeyrandWindow.Current.Keys.IsDialogOpen)
        {
            if (toastSeconds < SecondsToReadFeat)
            {
                feats.Enqueue(told.Achievement);
            }

            told.Destroy();
        }

        // A feat can wait until the player has answered: it would cover the answers.
        if (feats.Count > 0 && listQueuedMessages.Count == 0 && !VeyrandWindow.Current.Keys.IsDialogOpen)
        {
            var feat = feats.Dequeue();
            listQueuedMessages.Enqueue(place =>
            {
                var shown = Layouts.Create<AchievementToast>(place);
                shown.Show(feat);
                return shown;
            });
        }

        if (listQueuedMessages.Count > 0 && toast is not { IsDestroyed: false } && Stage.Current.Root != null)
        {
            toast = listQueuedMessages.Dequeue()(Stage.Current.Root);
            toastWidth = toast.Widget.Width;
            toastSeconds = 0f;
        }

        if (toast is { IsDestroyed: false } && ScreenManager is { IsBesideMap: true } manager)
        {
            PlaceToast(toast.Widget, manager);
        }
    }

    /// <summary>Over the free part of the map; at the window's top while a question or a broad screen has its answers down there.</summary>
    private void PlaceToast(Widget widget, ScreenManager manager)
    {
        var isAtTop = VeyrandWindow.Current.Keys.IsDialogOpen || manager.CurrentScreen?.Widget is Page { IsBroad: true };
        widget.VerticalAlignment = isAtTop ? VerticalAlignment.Top : VerticalAlignment.Bottom;
        widget.Margin = isAtTop ? new Thickness(0, 4, 0, 0) : new Thickness(manager.ColumnInsets.Left + Page.ColumnWidth, 0, Page.NoticesWidth, MapToastHeight);

        // A width includes the margins.
        widget.Width = toastWidth + widget.Margin.Width;
    }
}
