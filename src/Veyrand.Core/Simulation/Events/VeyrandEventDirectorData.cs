namespace Veyrand.Core;

/// <summary>How heated the game is, and which events and activities the player has seen when.</summary>
public class VeyrandEventDirectorData
{
    public bool ShouldShowEvent;
    private Dictionary<string, int> mapEventIdAndLastOccurenceDay = [];
    private int temperature = 25;
    private Dictionary<string, int> mapCooldownActivityIdAndExecutionDay = [];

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

    public bool HasNpcPlayedEventBefore(string eventId) => (ListEventsPlayedByCurrentPlayer ??= []).Contains(eventId);

    /// <summary>The day on which the event was last shown, or -1.</summary>
    public int GetLastOccurenceForCooldownEvent(string eventId) => EventDays.TryGetValue(eventId, out var day) ? day : -1;

    public void OnActivityPlayed(string activityId, int currentDay) => ActivityDays[activityId] = currentDay;

    public bool CanPlayActivity(string activityId, int cooldown, int currentDay) =>
        !ActivityDays.TryGetValue(activityId, out var day) || currentDay >= day + cooldown;

    public int GetActivityCooldownEndDay(string activityId, int cooldown) => ActivityDays.TryGetValue(activityId, out var day) ? day + cooldown : 0;
}
