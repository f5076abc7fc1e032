using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>Events that wait until the player cares to read them.</content>
public sealed partial class NotificationsToolbarUi
{
    private const int MostLettersApart = 3;

    /// <summary>A letter about somebody who has died since would open nothing.</summary>
    private static List<VeyrandTriggerEvent> GetWaitingEvents() =>
        VeyrandEventDirectorEngine.Instance.GetListEventsInQueue().FindAll(waiting => waiting.IsStillValid());

    private IEnumerable<Notice> GetLetters()
    {
        var letters = GetWaitingEvents();
        if (letters.Count > MostLettersApart)
        {
            return [new Notice("event_queue", "letter", GetString("notifications_event"), () => Run(OnLettersClick)) { Count = letters.Count }];
        }

        // The same story can wait twice, about different people.
        return letters.GroupBy(waiting => waiting.Id)
            .SelectMany(alike => alike.Select((waiting, index) => GetLetter($"event_queue_{waiting.Id}_{index}", waiting)));
    }

    private Notice GetLetter(string key, VeyrandTriggerEvent waiting)
    {
        var picture = UiResources.Art.Has(waiting.QueuedIcon?.Name) ? waiting.QueuedIcon.Name : "letter";
        return new Notice(key, picture, GetSubject(waiting), () => Run(() => OnQueuedEventClick(waiting))) { IsUniqueClick = true };
    }

    private string GetSubject(VeyrandTriggerEvent waiting) =>
        RichText.WithoutLinks(waiting.GetTitle() ?? "") is { Length: > 0 } title ? title : GetString("notifications_event");

    /// <summary>Lets the player choose from the bundle, the newest first.</summary>
    private async Task OnLettersClick()
    {
        var letters = GetWaitingEvents();
        letters.Reverse();
        var chosen = await Pick(GetString("notifications_event"), letters.ConvertAll(waiting => waiting.MinimumDayForEvent > 0
            ? $"{GetSubject(waiting)}<br><size=75%><color=ink-soft>{Driver.World.GetDateForDay(waiting.MinimumDayForEvent)}</color></size>"
            : GetSubject(waiting)));
        if (chosen >= 0)
        {
            await OnQueuedEventClick(letters[chosen]);
        }
    }

    private async Task OnQueuedEventClick(VeyrandTriggerEvent waiting)
    {
        if (VeyrandEventDirectorEngine.Instance.GetListEventsInQueue().Contains(waiting))
        {
            await Driver.DisplayTriggerEvent(waiting, true);
        }

        RefreshSoon();
    }
}
