using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>An event that waits for its day or for the player, as it is stored with the game.</summary>
[Stored]
public class VeyrandSavedQueuedEvent
{
    public VeyrandSavedQueuedEvent()
    {
    }

    public VeyrandSavedQueuedEvent(VeyrandTriggerEvent.TriggerEvent eventType, Dictionary<string, object> eventParameters, int minimumDayForEvent)
    {
        EventType = eventType;
        EventParameters = (eventParameters ?? []).ToDictionary(pair => pair.Key, pair => VeyrandSavedReference.Of(pair.Value));
        MinimumDayForEvent = minimumDayForEvent;
    }

    public VeyrandTriggerEvent.TriggerEvent EventType { get; set; }

    public Dictionary<string, VeyrandSavedReference> EventParameters { get; set; }

    public int MinimumDayForEvent { get; set; }

    /// <summary>The record that was picked, so that the same event comes back.</summary>
    public string EventId { get; set; }

    /// <summary>True when the event already stood among the notifications.</summary>
    public bool IsNotification { get; set; }
}
