using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of everything that can happen, and how often.</summary>
[Catalogue("events")]
public class VeyrandEventMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandTriggerEvent> ListTriggerEvents = [];
    public List<VeyrandRandomEvent> ListRandomEvents = [];
    public int TemperatureTriggerChange = 8;
    public int TemperatureTriggerChangeHot = 20;
    public int TemperatureRandomEventChange = 40;
    [MustBeSet]
    public int RandomEventLoopIntervalDays = 1;

    private Dictionary<VeyrandTriggerEvent.TriggerEvent, List<VeyrandTriggerEvent>> eventsByType;
    private Dictionary<string, VeyrandTriggerEvent> eventsById;
    private readonly Dictionary<VeyrandTriggerEvent, string> recordTexts = [];

    /// <summary>A record of this type whose conditions hold now, or null; not one that already waits or was just told, when there is another.</summary>
    public VeyrandTriggerEvent GetTriggerEventForType(
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        VeyrandTriggerEvent.TriggerEvent trigger,
        SaveSettings saveSettings,
        GameSettings gameSettings,
        Dictionary<string, object> optionalParameters)
    {
        var records = VeyrandTriggerEvent.ChooseForCase(
            GetListEventsOfType(trigger).FindAll(record => record.IsConditionFilled(playerNpc, world, saveSettings, gameSettings, optionalParameters)),
            optionalParameters);
        var untold = records.FindAll(record => !VeyrandGameEngine.Instance.ListTriggerEvents.Any(waiting => waiting.Id == record.Id));
        return VeyrandEventDirectorEngine.Instance.EventDirectorData.LeaveOutRecentEvents(untold.Count > 0 ? untold : records).Sample();
    }

    public List<VeyrandTriggerEvent> GetListEventsOfType(VeyrandTriggerEvent.TriggerEvent trigger)
    {
        eventsByType ??= ListTriggerEvents.GroupBy(record => record.Trigger).ToDictionary(group => group.Key, group => group.ToList());
        return eventsByType.TryGetValue(trigger, out var records) ? records : [];
    }

    /// <summary>The record with this id, raised or random, or null.</summary>
    public VeyrandTriggerEvent GetEventById(string id)
    {
        if (eventsById == null)
        {
            eventsById = [];
            foreach (var record in ListTriggerEvents.Concat(ListRandomEvents))
            {
                eventsById.TryAdd(record.Id, record);
            }
        }

        return id != null && eventsById.TryGetValue(id, out var found) ? found : null;
    }

    /// <summary>The random story of which an event of this type comes, at once or by other steps; null when it comes of none.</summary>
    public VeyrandRandomEvent GetBeginningOf(VeyrandTriggerEvent.TriggerEvent sequel) => ListRandomEvents.Find(story => LeadsTo(story, sequel));

    public string GetTranslatableContainerKey() => nameof(VeyrandEventMetadatas);

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new(nameof(ListTriggerEvents), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListTriggerEvents)),
        new(nameof(ListRandomEvents), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListRandomEvents)),
    ];

    /// <summary>A copy of the record that a raised event may change.</summary>
    public VeyrandTriggerEvent CopyOf(VeyrandTriggerEvent record)
    {
        if (!recordTexts.TryGetValue(record, out var text))
        {
            text = JsonConverter.ToJson(record);
            if (GetEventById(record.Id) == record)
            {
                recordTexts[record] = text;
            }
        }

        return record is VeyrandRandomEvent ? JsonConverter.FromJson<VeyrandRandomEvent>(text) : JsonConverter.FromJson<VeyrandTriggerEvent>(text);
    }

    // A later step has a higher number, so this ends.
    private bool LeadsTo(VeyrandTriggerEvent record, VeyrandTriggerEvent.TriggerEvent sequel) => record.ListChoices
        .SelectMany(choice => choice.ListSuccessRewards.Concat(choice.ListFailureRewards))
        .Where(reward => reward.Type == VeyrandTriggerEvent.ChoiceReward.RewardType.TRIGGER_EVENT)
        .Any(reward => reward.TriggerEventType == sequel
            || (reward.TriggerEventType > record.Trigger
                && reward.TriggerEventType < sequel
                && GetListEventsOfType(reward.TriggerEventType).Exists(step => LeadsTo(step, sequel))));
}
