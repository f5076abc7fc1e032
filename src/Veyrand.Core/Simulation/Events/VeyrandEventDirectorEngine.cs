/*
 * Paces the events of the game by a temperature and a few day counters kept in eventDirectorData.
 * OnDayPassed updates that data, rolls for whether a random event is due and, for a player who is
 * king, whether a disaster strikes through TriggerDisaster. A successful roll only sets a flag,
 * which HasEventToShow reports. OnEventTriggered and OnRandomEventDisplayed report back what was
 * raised or shown, and so shift the temperature that the next roll depends on. Init must run
 * before days pass, because the daily step reads the metadata it stores.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Decides when something happens to the player, whom it concerns and what the player's choice changes.</summary>
public partial class VeyrandEventDirectorEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_EVENT_DIRECTOR = "PREFS_EVENT_DIRECTOR";

    /// <summary>
    /// The temperature is subtracted from this. At 25 the roll must be below 50, or below 25 when
    /// the player wants fewer events; at 75 or more nothing is left to roll under.
    /// </summary>
    private const int RANDOM_EVENT_BASE_CHANCE = 75;
    private const int DAYS_BETWEEN_DISASTERS = 30;

    /// <summary>
    /// Events in this list change the temperature by TemperatureTriggerChangeHot, all others by
    /// TemperatureTriggerChange. A new kind of event counts as an ordinary one until it is added
    /// here.
    /// </summary>
    private static readonly VeyrandTriggerEvent.TriggerEvent[] HotEvents =
    [
        VeyrandTriggerEvent.TriggerEvent.Mariage,
        VeyrandTriggerEvent.TriggerEvent.ChildBorn,
        VeyrandTriggerEvent.TriggerEvent.WarPlayerAttacked,
        VeyrandTriggerEvent.TriggerEvent.WarEndDefeat,
        VeyrandTriggerEvent.TriggerEvent.DukesGatheringWarning,
        VeyrandTriggerEvent.TriggerEvent.DukesGatheringWar,
        VeyrandTriggerEvent.TriggerEvent.WarDraggedByAllies,
        VeyrandTriggerEvent.TriggerEvent.BanquetStart,
        VeyrandTriggerEvent.TriggerEvent.WarBattleDuelWithPlayer,
        VeyrandTriggerEvent.TriggerEvent.WarPrisonerMade,
        VeyrandTriggerEvent.TriggerEvent.WarPlayerMadePrisoner,
        VeyrandTriggerEvent.TriggerEvent.Coronation,
        VeyrandTriggerEvent.TriggerEvent.WarBattleTacticalEvent,
        VeyrandTriggerEvent.TriggerEvent.WarBattleDuelWithPlayerV2,
    ];

    private static VeyrandEventDirectorEngine instance;

    /// <summary>
    /// This is the only state that SaveGame and ExportToGameSave write. The queue and the AI event
    /// below are not part of it.
    /// </summary>
    private VeyrandEventDirectorData eventDirectorData = new();
    private List<VeyrandTriggerEvent> listQueuedEvents = [];
    private VeyrandRandomEvent aiRandomEvent;
    private bool isLoadingAiRandomEvent;

    public static VeyrandEventDirectorEngine Instance => instance ??= new VeyrandEventDirectorEngine();

    public VeyrandEventMetadatas VeyrandEventMetadatas { get; set; }

    public VeyrandActivityMetadatas VeyrandActivityMetadatas { get; set; }

    /// <summary>Actions toward a character.</summary>
    public VeyrandNpcActivityMetadatas VeyrandNpcActivityMetadatas { get; set; }

    /// <summary>Actions of a plot toward a character.</summary>
    public VeyrandNpcActivityMetadatas VeyrandPlotActivityMetadatas { get; set; }

    public VeyrandDisasterMetadatas VeyrandDisasterMetadatas { get; set; }

    public VeyrandActivityMetadatas OrdersActivityMetadatas { get; set; }

    public VeyrandSuperActivityMetadatas VeyrandSuperActivityMetadatas { get; set; }

    public VeyrandEventDirectorData EventDirectorData => eventDirectorData;

    public void Init(
        VeyrandEventMetadatas metadatas,
        VeyrandActivityMetadatas activityMetadatas,
        VeyrandNpcActivityMetadatas npcActivityMetadatas,
        VeyrandNpcActivityMetadatas npcPlotActivityMetadatas,
        VeyrandDisasterMetadatas disasterMetadatas,
        VeyrandActivityMetadatas ordersActivityMetadatas,
        VeyrandSuperActivityMetadatas superActivityMetadatas)
    {
        VeyrandEventMetadatas = metadatas;
        VeyrandActivityMetadatas = activityMetadatas;
        VeyrandNpcActivityMetadatas = npcActivityMetadatas;
        VeyrandPlotActivityMetadatas = npcPlotActivityMetadatas;
        VeyrandDisasterMetadatas = disasterMetadatas;
        OrdersActivityMetadatas = ordersActivityMetadatas;
        VeyrandSuperActivityMetadatas = superActivityMetadatas;
        // Registration comes last, so that the game engine gets to know this engine only once its
        // metadata are in place.
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        // New objects are assigned instead of clearing the old ones, so nothing of the previous
        // game carries over through them.
        eventDirectorData = new VeyrandEventDirectorData();
        listQueuedEvents = [];
        aiRandomEvent = null;
    }

    /// <summary>
    /// Without a stored state the director starts afresh, so eventDirectorData is not null after
    /// loading.
    /// </summary>
    public void LoadGameSave() => eventDirectorData = LoadData<VeyrandEventDirectorData>(PREFS_EVENT_DIRECTOR) ?? new VeyrandEventDirectorData();

    public void SaveGame() => SaveData(PREFS_EVENT_DIRECTOR, eventDirectorData);

    /// <summary>
    /// No copy is made here: the director goes on working with the object it gets from the save. A
    /// save without director data gives a fresh state.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => eventDirectorData = gameSave.VeyrandEventDirectorData ?? new VeyrandEventDirectorData();

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.VeyrandEventDirectorData = eventDirectorData;

    /// <summary>
    /// A due event waits until at least one day has passed since the last one, even if the flag is
    /// already set.
    /// </summary>
    public bool HasEventToShow() => eventDirectorData.ShouldShowEvent && eventDirectorData.DaysSinceLastEvent > 0;

    public void OnDayPassed(int day, int dayOfYear)
    {
        var settings = GetSaveSettings();
        // During the tutorial the whole day is skipped: the director's data are not updated, and
        // neither events nor disasters are rolled for.
        if (settings.IsTutorialInProgress)
        {
            return;
        }

        // The data are updated before the roll, so the threshold below uses the temperature as it
        // stands after this call.
        eventDirectorData.OnDayPassed(day);
        // While an event is still waiting to be shown there is no new roll, so a later failure
        // can't take it back. Math.Max keeps an interval of 0 from causing a division by zero; it
        // then means every day.
        if (!eventDirectorData.ShouldShowEvent && !settings.AreRandomEventsDisabled &&
            day % Math.Max(1, VeyrandEventMetadatas.RandomEventLoopIntervalDays) == 0)
        {
            var threshold = RANDOM_EVENT_BASE_CHANCE - eventDirectorData.Temperature;
            if (settings.IsReducingEventsFrequency)
            {
                threshold /= 2;
            }

            eventDirectorData.ShouldShowEvent = RandomExtension.RollD100() < threshold;
        }

        // With 30 days between them, the chances fall on days 30, 60, 90 and so on of the year.
        // The player's rank is looked up only after a successful roll, and a missing player simply
        // means no disaster.
        if (dayOfYear % DAYS_BETWEEN_DISASTERS == 0
            && settings.AreDisastersEnabled
            && RandomExtension.RollD100() <= VeyrandDisasterMetadatas.MonthlyProbabilityOfDisaster
            && GetPlayerNpc()?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            TriggerDisaster(dayOfYear);
        }
    }

    /// <summary>Lets a disaster of the season strike a province of the player's kingdom.</summary>
    public void TriggerDisaster(int dayOfYear)
    {
        var world = GetWorld();
        // The daily step has made sure that there is a player. Any other caller must do so too,
        // since his kingdom is read without a null check.
        var playerNpc = GetPlayerNpc();
        var disaster = VeyrandDisasterMetadatas.GetRandomDisaster(world);
        var province = world.GetProvincesInKingdom(playerNpc.CurrentKingdomId).Sample();
        // A kingdom without provinces, or no disaster to choose, ends this quietly, and the chance
        // is not made up for later.
        if (disaster == null || province == null)
        {
            return;
        }

        var parameters = new Dictionary<string, object>
        {
            [VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM] = world.GetKingdomById(playerNpc.CurrentKingdomId),
            [VeyrandTriggerEvent.CONST_KEY_PROVINCE] = province,
        };
        StartActivityEventsChain(playerNpc, disaster, world, null, parameters);
    }

    /// <summary>Tells the director of every event that was raised, and of a notification that was opened.</summary>
    public void OnEventTriggered(VeyrandTriggerEvent triggeredEvent)
    {
        // The temperature changes for each event reported, whether or not it was ever queued;
        // removing one that is not in the queue does nothing.
        eventDirectorData.ChangeTemperature(HotEvents.Contains(triggeredEvent.Trigger)
            ? VeyrandEventMetadatas.TemperatureTriggerChangeHot
            : VeyrandEventMetadatas.TemperatureTriggerChange);
        listQueuedEvents.Remove(triggeredEvent);
    }

    /// <summary>Tells the director which random event was shown; null when none was found.</summary>
    public void OnRandomEventDisplayed(VeyrandRandomEvent randomEvent)
    {
        // A null event is passed on too, and the temperature changes all the same, so a search in
        // vain also affects the next roll.
        eventDirectorData.OnEventPlayed(GetWorld(), randomEvent);
        eventDirectorData.ChangeTemperature(VeyrandEventMetadatas.TemperatureRandomEventChange);
    }

    public bool IsCooldownEventAllowed(VeyrandTriggerEvent triggerEvent, VeyrandWorld world)
    {
        var lastDay = eventDirectorData.GetLastOccurenceForCooldownEvent(triggerEvent.Id);
        // A last day below 1 counts as never. Otherwise the day on which the cooldown ends is
        // already allowed: last seen on day 40 with a cooldown of 10, the event may return on day
        // 50.
        return lastDay < 1 || world.CurrenDayIndex >= lastDay + triggerEvent.CooldownDays;
    }

    /// <summary>Events that a character meets once may reach the next one.</summary>
    public void OnPlayerDeath() => eventDirectorData.ListEventsPlayedByCurrentPlayer = [];
}
