using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>Storing the events that wait, and bringing the same ones back.</summary>
public partial class VeyrandGameEngine
{
    /// <summary>In older games a friend abroad called for help in a letter of its own.</summary>
    private const int FormerAllyCallForHelp = 605;

    private static readonly string[] TargetKeys =
    [
        VeyrandTriggerEvent.CONST_KEY_TARGET,
        VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD,
        VeyrandTriggerEvent.CONST_KEY_TARGET2,
        VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD,
    ];

    public void SaveQueuedEvents()
    {
        try
        {
            DataContainer.Instance.DataSaver.Save(PREFS_QUEUED_EVENTS, GetListSavedEvents(), true);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    public void LoadQueuedEvents()
    {
        try
        {
            LoadQueuedEvents(DataContainer.Instance.DataSaver.Load<List<VeyrandSavedQueuedEvent>>(PREFS_QUEUED_EVENTS, true));
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    /// <summary>Everything that still waits: for its answer, for the popup before it, for its day, or for the player among the notifications.</summary>
    public List<VeyrandSavedQueuedEvent> GetListSavedEvents() =>
    [
        .. eventsToShow.Prepend(unansweredEvent).OfType<VeyrandTriggerEvent>().Concat(listTriggerEvents).Select(pending => ToSavedEvent(pending, false)),
        .. VeyrandEventDirectorEngine.Instance.GetListEventsInQueue().Select(notification => ToSavedEvent(notification, true)),
    ];

    private static VeyrandSavedQueuedEvent ToSavedEvent(VeyrandTriggerEvent triggerEvent, bool isNotification) =>
        new(triggerEvent.Trigger, triggerEvent.GetParameters(), triggerEvent.MinimumDayForEvent)
        {
            EventId = triggerEvent.Id,
            IsNotification = isNotification,
        };

    private void LoadQueuedEvents(List<VeyrandSavedQueuedEvent> savedEvents)
    {
        if (savedEvents == null)
        {
            return;
        }

        Logger.Log($"{savedEvents.Count} events queued");
        foreach (var savedEvent in savedEvents)
        {
            try
            {
                Reattach(savedEvent);
            }
            catch (Exception exception)
            {
                Logger.LogException(exception);
            }
        }
    }

    /// <summary>Brings back one event: the same record, about the living characters. An event about somebody who is gone is dropped.</summary>
    private void Reattach(VeyrandSavedQueuedEvent savedEvent)
    {
        Logger.Log($"Reattached event of type {savedEvent.EventType} for day {savedEvent.MinimumDayForEvent} with day {CurrentDayIndex}");
        var parameters = VeyrandTriggerEvent.ReattachParametersAfterSerialization(World, savedEvent.EventParameters ?? []);

        // A record that an older edition had may be gone; another one of its type tells the same.
        var type = (int)savedEvent.EventType == FormerAllyCallForHelp ? VeyrandTriggerEvent.TriggerEvent.WarSubjectCallForHelp : savedEvent.EventType;
        var record = EventMetadatas.GetEventById(savedEvent.EventId)
            ?? VeyrandTriggerEvent.ChooseForCase(EventMetadatas.GetListEventsOfType(type), parameters).FirstOrDefault();
        if (record == null || TargetKeys.Any(key => parameters.TryGetValue(key, out var target) && target == null))
        {
            return;
        }

        // Older games didn't say whose business a disaster is. It has always been that of the king whose land it strikes.
        if (VeyrandEventDirectorEngine.Instance.VeyrandDisasterMetadatas.ListDisastersMetadatas.Exists(disaster => disaster.Tells(type)))
        {
            parameters.TryAdd(VeyrandTriggerEvent.CONST_KEY_REALM, parameters.GetValueOrDefault(VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM));
        }

        var triggerEvent = EventMetadatas.CopyOf(record);
        triggerEvent.SetParameters(parameters, VeyrandCharacterEngine.Instance.GetPlayerNpc(false));
        triggerEvent.LeaveOutWhatOlderGamesDidNotTell();
        triggerEvent.MinimumDayForEvent = savedEvent.MinimumDayForEvent;
        if (savedEvent.IsNotification)
        {
            // Its record may be told at once by now, but a letter stays one until it is read.
            triggerEvent.IsQueuable = true;
            VeyrandEventDirectorEngine.Instance.AddEventToQueue(triggerEvent);
        }
        else
        {
            listTriggerEvents.Add(triggerEvent);
        }
    }
}
