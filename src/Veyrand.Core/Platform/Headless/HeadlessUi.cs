using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Platform;

/// <summary>A player without eyes: closes messages and answers events by a rule.</summary>
public sealed class HeadlessUi : IGameUi
{
    /// <summary>Its own source, so that answers never disturb a seeded world.</summary>
    public Random Random { get; set; } = new(1);

    /// <summary>How an event is answered: applies the choice and completes when the event would close.</summary>
    public Func<VeyrandTriggerEvent, Random, Task<bool>> Answer { get; set; } = (_, _) => Task.FromResult(false);

    public List<VeyrandTriggerEvent> ShownEvents { get; } = [];

    public List<Achievement> UnlockedAchievements { get; } = [];

    public List<string> Toasts { get; } = [];

    public List<(string Title, string Text)> Messages { get; } = [];

    public List<(string Link, object Args)> OpenedScreens { get; } = [];

    public int DayRefreshes { get; private set; }

    public Task<bool> ShowEvent(VeyrandTriggerEvent triggerEvent)
    {
        ShownEvents.Add(triggerEvent);
        return Answer(triggerEvent, Random);
    }

    public void ShowAchievementUnlockToast(Achievement achievement) => UnlockedAchievements.Add(achievement);

    public void Toast(string text) => Toasts.Add(text);

    public Task ShowMessage(string title, string text)
    {
        Messages.Add((title, text));
        return Task.CompletedTask;
    }

    public void OpenScreen(string link, object args = null) => OpenedScreens.Add((link, args));

    public void OnGameloopUpdate() => DayRefreshes++;
}
