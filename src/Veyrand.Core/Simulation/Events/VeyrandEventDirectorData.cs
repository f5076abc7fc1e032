using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>How heated the game is, and which events and activities the player has seen when.</summary>
[Stored]
public class VeyrandEventDirectorData
{
    public bool ShouldShowEvent;
    private Dictionary<string, int> mapEventIdAndLastOccurenceDay = [];
    private int temperature = 25;
    private Dictionary<string, int> mapCooldownActivityIdAndExecutionDay = [];
    private Dictionary<string, int> mapEventIdAndWordingTurn = [];
    private List<string> listDrawnEventIds = [];

    public string LastEventId { get; set; }

    public int DaysSinceLastEvent { get; set; }

    public List<string> ListEventsPlayedByCurrentPlayer { get; set; } = [];

    public int Temperature
    {
        get => temperature;
        set => temperature = Math.Clamp(value, 0, 100);
    }

    private Dictionary<string, int> EventDays => mapEventIdAndLastOccurenceDay ??= [];

    private Dictionary<string, int> ActivityDays => mapCooldownActivityIdAndExecutionDay ??= [];

    private Dictionary<string, int> WordingTurns => mapEventIdAndWordingTurn ??= [];

    private List<string> DrawnEventIds => listDrawnEventIds ??= [];

    public void OnDayPassed(int day)
    {
        DaysSinceLastEvent++;
        Temperature--;
    }

    public void ChangeTemperature(int value) => Temperature += value;

    /// <summary>Notes a random event that was shown, or null when none was found.</summary>
    public void OnEventPlayed(VeyrandWorld world, VeyrandTriggerEvent randomEvent)
    {
        ShouldShowEvent = false;
        LastEventId = randomEvent?.Id ?? "";
        DaysSinceLastEvent = 0;
        if (randomEvent == null)
        {
            return;
        }

        if (!HasNpcPlayedEventBefore(randomEvent.Id))
        {
            ListEventsPlayedByCurrentPlayer.Add(randomEvent.Id);
        }

        if (randomEvent.HasCooldown)
        {
            EventDays[randomEvent.Id] = world.CurrenDayIndex;
        }
    }

    /// <summary>Notes that a record is about to be told. Its wordings take turns, beginning with any of them.</summary>
    public void OnEventDrawn(string eventId, int day)
    {
        DrawnEventIds.Remove(eventId);
        DrawnEventIds.Add(eventId);
        WordingTurns[eventId] = WordingTurns.TryGetValue(eventId, out var turn) ? turn + 1 : day;
    }

    /// <summary>The wording whose turn it is; any, for an event that was never drawn.</summary>
    public string GetWording(string eventId, List<string> wordings) => wordings?.Count > 1 && WordingTurns.TryGetValue(eventId, out var turn)
        ? wordings[turn % wordings.Count]
        : RandomExtension.SampleWording(wordings);

    /// <summary>
    /// The records that were never drawn. Once there are none, all but those drawn last, so that a chain doesn't repeat itself; a third always remain.
    /// </summary>
    public List<VeyrandTriggerEvent> LeaveOutRecentEvents(List<VeyrandTriggerEvent> records)
    {
        var untold = records.FindAll(record => !DrawnEventIds.Contains(record.Id));
        if (untold.Count > 0)
        {
            return untold;
        }

        var recent = records.OrderByDescending(record => DrawnEventIds.IndexOf(record.Id)).Take(records.Count * 2 / 3);
        return [.. records.Except(recent)];
    }

    public bool HasNpcPlayedEventBefore(string eventId) => (ListEventsPlayedByCurrentPlayer ??= []).Contains(eventId);

    /// <summary>The day on which the event was last shown, or -1.</summary>
    public int GetLastOccurenceForCooldownEvent(string eventId) => EventDays.TryGetValue(eventId, out var day) ? day : -1;

    public void OnActivityPlayed(string activityId, int currentDay) => ActivityDays[activityId] = currentDay;

    public bool CanPlayActivity(string activityId, int cooldown, int currentDay) =>
        !ActivityDays.TryGetValue(activityId, out var day) || currentDay >= day + cooldown;

    public int GetActivityCooldownEndDay(string activityId, int cooldown) => ActivityDays.TryGetValue(activityId, out var day) ? day + cooldown : 0;
}
