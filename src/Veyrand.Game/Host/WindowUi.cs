using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>Carries what the simulation wants to show to the screens of the open scene.</summary>
public sealed class WindowUi : IGameUi
{
    private readonly Queue<string> toasts = new();
    private Toast toast;

    /// <summary>Shows events; the game scene sets it.</summary>
    public Func<VeyrandTriggerEvent, Task<bool>> EventPresenter { get; set; }

    /// <summary>Announces an achievement; the game scene sets it.</summary>
    public Action<Achievement> AchievementPresenter { get; set; }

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

    public void ShowAchievementUnlockToast(Achievement achievement) => AchievementPresenter?.Invoke(achievement);

    /// <summary>One at a time; the next one follows when the last has gone.</summary>
    public void Toast(string text)
    {
        if (!string.IsNullOrEmpty(text))
        {
            toasts.Enqueue(text);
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

    public void OnGameloopUpdate() => (ScreenManager?.CurrentScreen as AbstractPlayerScreen)?.OnGameloopUpdate();

    internal void Update()
    {
        if (toasts.Count > 0 && toast is not { IsDestroyed: false } && Stage.Current.Root != null)
        {
            toast = Layouts.Create<Toast>(Stage.Current.Root);
            toast.SetText(toasts.Dequeue());
        }
    }
}
