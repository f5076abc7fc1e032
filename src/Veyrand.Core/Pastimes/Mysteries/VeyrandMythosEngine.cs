/*
 * Leads one investigation at a time from its start to its entry among the finished ones.
 * StartInvestigation stores the great old one, the opening day and a target; OnDayPassed then
 * fires the opening event, the turns and at last the end event. Progress grows through
 * AddProgressToInvestigation, and EndInvestigation files the result and clears the current one.
 * All of this state lives in one saved record, made on first use, and Init must have supplied the
 * metadata before the days are counted.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Runs the player's investigations of the great old ones.</summary>
public class VeyrandMythosEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_MYTHOS = "PREFS_MYTHOS";

    /// <summary>
    /// Tested against the day of the year, so turns fall on days 160 and 320 of a year of 365 days.
    /// </summary>
    private const int DAYS_BETWEEN_TURNS = 160;

    private static VeyrandMythosEngine instance;

    public static VeyrandMythosEngine Instance => instance ??= new VeyrandMythosEngine();

    public VeyrandMythosMetadatas MythosMetadatas { get; set; }

    private VeyrandMythosSavedData mythosSavedData;

    public void Init(VeyrandMythosMetadatas metadatas)
    {
        MythosMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public VeyrandMythosSavedData GetMythosData() => mythosSavedData ??= new VeyrandMythosSavedData();

    /// <summary>Opens the investigation when its time has come; afterwards something happens twice a year, until it is over.</summary>
    public void OnDayPassed(VeyrandNpc playerNpc, int currentDayIndex, int dayOfYear)
    {
        // An id that the metadata no longer lists also stops here, which keeps the code below from
        // working with a null great old one.
        if (!IsCurrentlyInvestigating() || !playerNpc.IsOfAge || GetCurrentGreatOldOneMetadata() is not { } greatOldOne)
        {
            return;
        }

        var data = GetMythosData();
        // Progress 0 means that the opening event has not happened yet.
        if (data.CurrentProgress == 0)
        {
            // The day is checked first, since the second half fires the event. When no target is
            // found, progress stays 0 and the next day tries again.
            if (currentDayIndex >= data.DayOfCurrentUnlock && TriggerInvestigationEvent(playerNpc, greatOldOne, greatOldOne.StartTriggerEvent))
            {
                // Leaves the opening stage, so the event does not repeat, and makes
                // IsGreatOldOneUnlocked true for this great old one.
                data.CurrentProgress = 1;
            }
        }
        else if (dayOfYear > 0 && dayOfYear % DAYS_BETWEEN_TURNS == 0)
        {
            // Firing an event does not change the progress here. Once enough is reached, the end
            // event comes at every turn until EndInvestigation is called.
            var isNearItsEnd = data.CurrentProgress >= MythosMetadatas.RequiredProgress;
            TriggerInvestigationEvent(playerNpc, greatOldOne, isNearItsEnd ? greatOldOne.EndTriggerEvent : greatOldOne.ListPeripetiesEvents.Sample());
        }
    }

    /// <summary>
    /// A character must be at least 16 and can have only one finished investigation to his name;
    /// another character may still take up the next.
    /// </summary>
    public bool CanNpcInvestigate(VeyrandNpc playerNpc) =>
        playerNpc.Age > 15 && !GetMythosData().listFinishedOldOnes.Exists(finished => finished.NpcFinishedId == playerNpc.Id);

    public bool StartInvestigation(VeyrandNpc playerNpc, VeyrandMythosGreatMetadata greatOldOne)
    {
        // Refuses before anything is changed, so a running investigation is not overwritten and
        // neither bonus nor price is applied.
        if (IsCurrentlyInvestigating() || IsGreatOldOneFinished(greatOldOne.Id))
        {
            return false;
        }

        var data = GetMythosData();
        data.CurrentGreatOldOneId = greatOldOne.Id;
        data.CurrentProgress = 0;
        // Started on day 500 with 30 days to unlock, the opening event can come from day 530 on.
        data.DayOfCurrentUnlock = GetWorld().CurrenDayIndex + greatOldOne.UnlockTimeDays;
        // May stay null when nobody fits; TriggerInvestigationEvent then looks again before each
        // event.
        data.NpcTargetId = GenerateTargetNpc(playerNpc, greatOldOne)?.Id;
        playerNpc.ChangeAttribute(greatOldOne.BonusAttribute, 1);
        playerNpc.ChangeGold(-greatOldOne.UnlockPrice, "mythos");
        return true;
    }

    public void AddProgressToInvestigation(int progressToAdd)
    {
        if (IsCurrentlyInvestigating())
        {
            // Any amount that lifts progress above 0 ends the opening stage, and OnDayPassed then
            // no longer fires the start event.
            GetMythosData().CurrentProgress += progressToAdd;
        }
    }

    public void EndInvestigation(VeyrandNpc playerNpc)
    {
        if (!IsCurrentlyInvestigating())
        {
            return;
        }

        var data = GetMythosData();
        // The entry must be made before the fields below are cleared, because it takes its id from
        // them. The names are stored beside the id, so they can be shown without looking up the
        // character.
        data.listFinishedOldOnes.Add(new VeyrandMythosSavedData.VeyrandMythosFinishedOldOneData
        {
            FinishedOldOneId = data.CurrentGreatOldOneId,
            DayFinished = GetWorld().CurrenDayIndex,
            NpcFinishedId = playerNpc.Id,
            NpcFinishedFirstName = playerNpc.FirstName,
            NpcFinishedLastName = playerNpc.Name,
        });
        // Clearing the id is what ends the investigation, as IsCurrentlyInvestigating tests
        // nothing else. The unlock day may stay, since StartInvestigation sets it anew.
        data.CurrentGreatOldOneId = null;
        data.NpcTargetId = null;
        data.CurrentProgress = 0;
    }

    public string GetCurrentGreatOldOneId() => GetMythosData().CurrentGreatOldOneId;

    public VeyrandMythosGreatMetadata GetCurrentGreatOldOneMetadata() =>
        MythosMetadatas.ListGreatOneMetadatas.Find(great => great.Id == GetCurrentGreatOldOneId());

    public bool IsCurrentlyInvestigating() => GetMythosData().IsCurrentlyInvestigating;

    public bool IsCurrentlyInvestigating(string oldOneId) => IsCurrentlyInvestigating() && GetCurrentGreatOldOneId() == oldOneId;

    public int GetInvestigationProgress() => GetMythosData().CurrentProgress;

    public bool IsGreatOldOneFinished(string id) => GetFinishedOldOneData(id) != null;

    public bool IsGreatOldOneUnlocked(string id) => IsGreatOldOneFinished(id) || (IsCurrentlyInvestigating(id) && GetInvestigationProgress() > 0);

    public VeyrandMythosSavedData.VeyrandMythosFinishedOldOneData GetFinishedOldOneData(string id) =>
        GetMythosData().listFinishedOldOnes.Find(finished => finished.FinishedOldOneId == id);

    /// <summary>
    /// True only while exactly one is unfinished: with 5 listed, after 4 are finished, but no
    /// longer after the fifth.
    /// </summary>
    public bool CanUnlockUltimateGreatOldOne() => MythosMetadatas.ListGreatOneMetadatas.Count(great => !IsGreatOldOneFinished(great.Id)) == 1;

    public void RestartGame() => mythosSavedData = null;

    public void LoadGameSave() => mythosSavedData = LoadData<VeyrandMythosSavedData>(PREFS_MYTHOS);

    public void SaveGame() => SaveData(PREFS_MYTHOS, GetMythosData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.MythosData = GetMythosData();

    /// <summary>
    /// A save without mythos data keeps the present record instead of emptying it.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => mythosSavedData = gameSave.MythosData ?? mythosSavedData;

    /// <summary>Somebody for the story to happen to. The player himself reads it, so it is never him.</summary>
    private static VeyrandNpc GenerateTargetNpc(VeyrandNpc playerNpc, VeyrandMythosGreatMetadata greatOldOne)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var candidates = greatOldOne.CanTargetChild
            ? characters.GetListNpcChildren(playerNpc).FindAll(child => child.Age > 4)
            : characters.GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId);
        // Only the lack of children over 4 widens the search to the kingdom; the filter below
        // comes later and does not widen it again.
        if (greatOldOne.CanTargetChild && candidates.Count == 0)
        {
            candidates = characters.GetNpcsInKingdom(playerNpc.CurrentKingdomId);
        }

        // The filter holds for both sources: never the player, only free characters and, where
        // required, only ruling ones.
        return candidates.FindAll(npc => npc.Id != playerNpc.Id && npc.IsFree && (!greatOldOne.RequiresRulingTargetNpc || npc.IsRuling())).Sample();
    }

    /// <summary>False when there is nobody left to whom it could happen: the story then waits for another day.</summary>
    private bool TriggerInvestigationEvent(
        VeyrandNpc playerNpc, VeyrandMythosGreatMetadata greatOldOne, VeyrandTriggerEvent.TriggerEvent eventType, int delay = 0)
    {
        var adults = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId).FindAll(npc => npc.Id != playerNpc.Id && npc.IsFree);
        var target = GetNpcById(GetMythosData().NpcTargetId);
        // The stored target is kept as long as it can serve, so the story stays with one person.
        // Otherwise a new one is drawn, if need be from any free adult of the kingdom, and stored
        // for the next events.
        if (target == null || target.IsDead || target.Id == playerNpc.Id)
        {
            target = GenerateTargetNpc(playerNpc, greatOldOne) ?? adults.Sample();
            GetMythosData().NpcTargetId = target?.Id;
        }

        if (target == null)
        {
            return false;
        }

        var parameters = new Dictionary<string, object>();
        // The second person is optional and never the same as the target; without one, the event
        // goes out with no "{TARGET2}" entry.
        if (adults.FindAll(npc => npc.Id != target.Id).Sample() is { } second)
        {
            parameters["{TARGET2}"] = second;
        }

        parameters["{TARGET}"] = target;
        TriggerEvent(eventType, parameters, delay);
        return true;
    }
}
