using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Raising events, keeping them until their day, and showing them one at a time.</summary>
public partial class VeyrandGameEngine
{
    private readonly List<VeyrandTriggerEvent> listTriggerEvents = [];
    private readonly Queue<VeyrandTriggerEvent> eventsToShow = new();
    private Task eventsOnScreen = Task.CompletedTask;
    private VeyrandTriggerEvent unansweredEvent;

    /// <summary>The events that wait for their day, in the order in which they were raised.</summary>
    public IReadOnlyList<VeyrandTriggerEvent> ListTriggerEvents => listTriggerEvents;

    /// <summary>Raises an event: now, in so many days, or not before a given day.</summary>
    public void TriggerEvent(VeyrandTriggerEvent.TriggerEvent trigger, Dictionary<string, object> parameters, int delay, int minDayForEvent = 0)
    {
        var type = trigger.ToString();
        Logger.Log("Trigger event of type " + type);
        DataContainer.Instance.AnalyticsSender?.AddUserPropertyToAnalytics("event_trigger", type);
        parameters ??= [];
        var playerNpc = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var record = playerNpc == null
            ? null
            : EventMetadatas.GetTriggerEventForType(World, playerNpc, trigger, GetSaveSettings(), DataContainer.Instance.GetGameSettingsSync(), parameters);
        if (record == null)
        {
            Logger.Log("No trigger event found for type " + type);
            return;
        }

        VeyrandEventDirectorEngine.Instance.EventDirectorData.OnEventDrawn(record.Id, CurrentDayIndex);
        var raisedEvent = EventMetadatas.CopyOf(record);
        raisedEvent.SetParameters(parameters, playerNpc);
        raisedEvent.MinimumDayForEvent = minDayForEvent != 0 ? minDayForEvent : CurrentDayIndex + delay;
        if (delay != 0 || minDayForEvent != 0 || !raisedEvent.IsImmediate)
        {
            listTriggerEvents.Add(raisedEvent);
        }
        else
        {
            DisplayTriggerEvent(raisedEvent, true);
        }

        VeyrandEventDirectorEngine.Instance.OnEventTriggered(raisedEvent);
    }

    /// <summary>Adds a plain event with one text and one button.</summary>
    public void TriggerEvent(string title, string text, string confirmButtonText)
    {
        var plainEvent = new VeyrandTriggerEvent
        {
            Title = title,
            ListPossibleTexts = [text],
            ListChoices = [new VeyrandTriggerEvent.EventChoice { Label = confirmButtonText }],
        };
        plainEvent.SetParameters([], VeyrandCharacterEngine.Instance.GetPlayerNpc(false));
        listTriggerEvents.Add(plainEvent);
    }

    /// <summary>
    /// Shows the event, or puts it among the notifications when it can wait and is not forced.
    /// Events that come together are shown one after another; the answer ends with the last of them.
    /// </summary>
    public Task DisplayTriggerEvent(VeyrandTriggerEvent triggerEvent, bool forceTrigger)
    {
        listTriggerEvents.Remove(triggerEvent);
        if (triggerEvent.IsQueuable && !forceTrigger)
        {
            VeyrandEventDirectorEngine.Instance.ReattachQueueIconSprite(triggerEvent);
            VeyrandEventDirectorEngine.Instance.AddEventToQueue(triggerEvent);
            return Task.CompletedTask;
        }

        if (IsUsingSmartSpeed)
        {
            IsUsingSmartSpeed = false;
            ChangeGameSpeed(GameSpeed.Regular);
        }

        eventsToShow.Enqueue(triggerEvent);

        // An answer changes the world, so an event raised within a day step waits for its end.
        return isSimulating ? Task.CompletedTask : ShowWaitingEvents();
    }

    /// <summary>The stories of a hunt that still wait for their day are told of somebody else; false when they were not about this one.</summary>
    internal bool RecastHunt(VeyrandNpc formerMaster, VeyrandNpc master)
    {
        var isRecast = false;
        for (var i = 0; i < listTriggerEvents.Count; i++)
        {
            var pending = listTriggerEvents[i];
            if (pending.Trigger is VeyrandTriggerEvent.TriggerEvent.HuntStart
                    or VeyrandTriggerEvent.TriggerEvent.HuntEvent
                    or VeyrandTriggerEvent.TriggerEvent.HuntEnd
                    or VeyrandTriggerEvent.TriggerEvent.HuntAvailableAgain
                && pending.GetSecondTargetNpc(null) == formerMaster)
            {
                listTriggerEvents[i] = VeyrandEventDirectorEngine.Instance.Recast(pending, VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD, master);
                isRecast = true;
            }
        }

        return isRecast;
    }

    /// <summary>Another character is played from now on: the evenings, weddings and debts of the one before are not his.</summary>
    internal void ForgetFormerCharacter()
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        listTriggerEvents.RemoveAll(pending => !pending.PassesTo(player));
        VeyrandEventDirectorEngine.Instance.ForgetFormerCharacter(player);
        for (var count = eventsToShow.Count; count > 0; count--)
        {
            var waiting = eventsToShow.Dequeue();
            if (waiting.PassesTo(player))
            {
                eventsToShow.Enqueue(waiting);
            }
        }
    }

    /// <summary>Whether a letter that the player is yet to read names this one as his murderer.</summary>
    internal bool IsNamedAsMurderer(VeyrandNpc npc) => eventsToShow.Any(waiting =>
        waiting.Trigger == VeyrandTriggerEvent.TriggerEvent.AssassinationAgainstPlayerSuccess && waiting.GetSecondTargetNpc(null) == npc);

    /// <summary>Nobody asks a former king what his lords shall do about a plague, or a king about a province that is another's.</summary>
    private void EndBusinessOfLostRealm()
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        listTriggerEvents.RemoveAll(pending => pending.IsOfLostRealm(player));
    }

    internal void OnNpcImprisoned(VeyrandNpc npc) => listTriggerEvents.RemoveAll(pending => pending.IsPlanOf(npc));

    /// <summary>From now on a save no longer asks this again, though its outcome may still be on show.</summary>
    public void OnEventAnswered(VeyrandTriggerEvent triggerEvent)
    {
        if (unansweredEvent == triggerEvent)
        {
            unansweredEvent = null;
        }
    }

    private Task ShowWaitingEvents()
    {
        if (eventsOnScreen.IsCompleted && eventsToShow.Count > 0)
        {
            eventsOnScreen = ShowOneAfterAnother();
        }

        return eventsOnScreen;
    }

    private async Task ShowEvent(VeyrandTriggerEvent triggerEvent)
    {
        unansweredEvent = triggerEvent;
        try
        {
            VeyrandEventDirectorEngine.Instance.ReattachEventSprite(triggerEvent);
            await GamePlatform.Ui.ShowEvent(triggerEvent);
        }
        finally
        {
            unansweredEvent = null;
        }
    }

    private async Task ShowOneAfterAnother()
    {
        using var hold = HoldPause();
        var director = VeyrandEventDirectorEngine.Instance;
        while (eventsToShow.TryDequeue(out var triggerEvent))
        {
            try
            {
                if (triggerEvent.IsQueuable)
                {
                    director.OnEventTriggered(triggerEvent);
                }

                if (triggerEvent.IsStillValid()
                    && (triggerEvent.IsSequel ? director.Retell(triggerEvent) : director.RecastGuest(triggerEvent)) is { } story)
                {
                    await ShowEvent(story);
                }

                if (GetSaveSettings().IsIronManMode)
                {
                    // What was answered stays answered.
                    SaveGame();
                }
            }
            catch (OperationCanceledException)
            {
                // The game was left over the question: nothing was answered.
                return;
            }
            catch (Exception exception)
            {
                Logger.LogException(exception);
            }
        }
    }
}
