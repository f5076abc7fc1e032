using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>Events that wait until the player cares to read them.</content>
public sealed partial class NotificationsToolbarUi
{
    private const int MostLettersApart = 3;

    /// <summary>An answer that opens a screen does so a moment after its letter has gone.</summary>
    private const int AfterLetterMs = 150;

    private List<VeyrandTriggerEvent> knownLetters;
    private int lettersReadings;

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
        return new Notice(key, picture, Describe(waiting, "parchment-soft"), () => Run(() => OnQueuedEventClick(waiting))) { IsUniqueClick = true };
    }

    private string GetSubject(VeyrandTriggerEvent waiting) =>
        RichText.WithoutLinks(waiting.GetTitle() ?? "") is { Length: > 0 } title ? title : GetString("notifications_event");

    /// <summary>The title, and below it the date and what has happened.</summary>
    private string Describe(VeyrandTriggerEvent waiting, string color)
    {
        var subject = GetSubject(waiting);
        var gist = LetterGist.Find(waiting)?.Write(waiting);

        // Some titles say plainly what has happened; then the gist only names whom it is about.
        (subject, gist) = gist?.StartsWith(subject, StringComparison.CurrentCulture) == true ? (gist, "") : (subject, gist == null ? "" : " · " + gist.Bold());
        return $"{subject}<br><size=85%><color={color}>{Driver.World.GetDateForDay(waiting.MinimumDayForEvent)}{gist}</color></size>";
    }

    /// <summary>What the player waits for is told when it arrives; what a loaded game brings along is not.</summary>
    private void TellNewOutcomes()
    {
        var letters = GetWaitingEvents();
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache: true);
        letters.Except(knownLetters ?? letters)
            .Select(letter => LetterGist.Find(letter) is { } gist && gist.IsAwaitedBy(player) ? gist.Write(letter) : null)
            .OfType<string>()
            .Distinct()
            .ToList()
            .ForEach(Toast);
        knownLetters = letters;
    }

    /// <summary>
    /// Lets the player read the bundle, the newest first, until he closes it. Whoever comes back from where a letter has led him
    /// finds the list again, unless he has let time pass since.
    /// </summary>
    private async Task OnLettersClick()
    {
        var (screen, today, reading) = (ScreenManager.CurrentScreen, Driver.CurrentDayIndex, ++lettersReadings);
        using var hold = Driver.HoldPause(Life, yieldsToPlayer: true);
        var isReadingAll = false;
        while (GetWaitingEvents() is { Count: > 0 } letters)
        {
            var letter = letters[0];
            if (!isReadingAll)
            {
                letters.Reverse();
                var rows = letters.ConvertAll(waiting => Describe(waiting, "ink-soft"));
                var first = letters.Count > 1 ? 1 : 0;
                rows.InsertRange(0, Enumerable.Repeat(GetString("notifications_event_all").Bold(), first));
                var chosen = await Pick(GetString("notifications_event"), rows);
                if (chosen < 0)
                {
                    return;
                }

                isReadingAll = chosen < first;
                letter = isReadingAll ? letter : letters[chosen - first];
            }

            await OnQueuedEventClick(letter);
            do
            {
                await DelayAsync(AfterLetterMs);
                if (Driver.CurrentDayIndex != today || lettersReadings != reading || screen is { IsDestroyed: true })
                {
                    return;
                }
            }
            while (ScreenManager.CurrentScreen != screen);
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
