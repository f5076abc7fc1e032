using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>The life of a game: new world, saving, loading, leaving, export and import.</summary>
public partial class VeyrandGameEngine
{
    /// <summary>Ends the driver when the player leaves the game; the next use begins a new one.</summary>
    public static void Destroy()
    {
        if (instance != null)
        {
            GamePlatform.Host.FramePassed -= instance.Update;
            instance = null;
        }
    }

    /// <summary>Adopts a freshly generated world.</summary>
    public void InitWorld(VeyrandWorld world)
    {
        World = world;
        World.ArePromisedAtHome = true;
        VeyrandCharacterEngine.Instance.ComputeCacheKingdomIdAndNpcs(world);
        world.ComputeCountyRulerCache();
        scenarioMetadata = GetScenarioMetadata();
        isScenarioOver = null;
        isEndShown = false;
        SettleMemory();
    }

    /// <summary>True when the current slot holds a game.</summary>
    public bool HasSaveData() => DataContainer.Instance.DataSaver.HasData(PREFS_WORLD, true);

    public void LoadGame()
    {
        var saver = DataContainer.Instance.DataSaver;
        var state = saver.OpenSlot();
        if (state == SlotState.Unreadable)
        {
            throw new InvalidDataException("The saved game is damaged and has no complete copy");
        }

        if (state == SlotState.Newer)
        {
            throw new NewerFileException("The saved game is from a newer version of the game");
        }

        if (state is SlotState.PreviousVersion or SlotState.AutoSave)
        {
            Logger.LogWarning("The newest save is damaged; loading " + state);
            GamePlatform.Ui.ShowMessage(
                TranslationService.Instance.GetString("game_save_damaged_title"),
                TranslationService.Instance.GetString(state == SlotState.AutoSave ? "game_save_damaged_auto" : "game_save_damaged_previous"));
        }

        LoadCustomMap();
        saveSettings = null;
        World = saver.Load<VeyrandWorld>(PREFS_WORLD, true);
        listTriggerEvents.Clear();
        foreach (var engine in listVeyrandEngines)
        {
            engine.LoadGameSave();
        }

        OnWorldTaken();
        if (World != null && Map != null)
        {
            VeyrandKingdomGenerator.UpdateWorldFromMap(Map, WorldMetadatas, World);
        }

        ShowEnd();
        if (GetSaveSettings().IsTutorialInProgress && CurrentDayIndex > TUTORIAL_LAST_DAY)
        {
            GetSaveSettings().OnTutorialStepCompleted(true, -1);
        }

        Logger.Log("Scenario metadata " + scenarioMetadata?.Name);
        LoadQueuedEvents();
        TurnsOfLife.OnLoaded();
        SettleMemory();
    }

    /// <summary>Ends when the last save is on disk; fails, or is cancelled, when it could not be written.</summary>
    public Task LastSave { get; private set; } = Task.CompletedTask;

    public void SaveGame() => SaveGame(false);

    /// <summary>Writes the whole game. What is written is fixed at once; the files follow behind the game.</summary>
    /// <param name="isAutoSaveGame">Whether the copy is made to which a damaged game falls back.</param>
    /// <param name="saveAlong">Does and saves what must reach the disk together with the game.</param>
    public void SaveGame(bool isAutoSaveGame, Action saveAlong = null)
    {
        if (World == null)
        {
            // To the store, saving nothing means deleting.
            throw new InvalidOperationException("There is no game to save");
        }

        // Should anything fail before the files are on their way, the game is not saved.
        LastSave = Task.FromCanceled(new CancellationToken(canceled: true));
        Logger.Log("Starting save");
        var saver = DataContainer.Instance.DataSaver;
        using (var batch = saver.BeginBatch())
        {
            saveAlong?.Invoke();
            StoreGame(saver);
            var playerNpc = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            var kingdom = playerNpc == null ? null : World.GetKingdomById(playerNpc.CurrentKingdomId);
            if (kingdom != null)
            {
                var slot = DataContainer.Instance.GetLastGameSaveId();
                DataContainer.Instance.UpdateGameSaveMetadata(slot, CurrentDayIndex, playerNpc, kingdom, World, GetSaveSettings());
            }

            LastSave = batch.Commit(isAutoSaveGame);
            DataSaver.ReportFailure(LastSave);
        }

        Logger.Log("Post gamesave");
    }

    /// <summary>True when nothing at all has changed since the last save, so that another one would write the same.</summary>
    public bool IsSaved()
    {
        var saver = DataContainer.Instance.DataSaver;
        using var batch = saver.BeginBatch();
        StoreGame(saver);
        return batch.IsStored();
    }

    /// <summary>Lets every engine forget the game.</summary>
    public void RestartGame()
    {
        foreach (var engine in listVeyrandEngines)
        {
            engine.RestartGame();
        }

        saveSettings = null;
        scenarioMetadata = null;
        isScenarioOver = null;
        listTriggerEvents.Clear();
        eventsToShow.Clear();
        unansweredEvent = null;
        World = null;
    }

    public void LoadGameSave()
    {
        World = DataContainer.Instance.DataSaver.Load<VeyrandWorld>(PREFS_WORLD, true);
        saveSettings = DataContainer.Instance.DataSaver.Load<SaveSettings>(PREFS_SAVE_SETTINGS, true);
        foreach (var engine in listVeyrandEngines)
        {
            engine.LoadGameSave();
        }
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        foreach (var engine in listVeyrandEngines)
        {
            engine.ExportToGameSave(gameSave);
        }
    }

    /// <summary>Takes a whole game from an aggregate and saves it.</summary>
    public void ImportGameSave(RemoteGameSave gameSave)
    {
        World = gameSave.World;
        saveSettings = gameSave.SaveSettings;
        listTriggerEvents.Clear();
        eventsToShow.Clear();
        foreach (var engine in listVeyrandEngines)
        {
            engine.ImportGameSave(gameSave);
        }

        OnWorldTaken();
        LoadQueuedEvents(gameSave.ListQueuedEvents);
        TurnsOfLife.OnLoaded();
        SaveGame(false);
    }

    private void StoreGame(IDataSaver saver)
    {
        // What is made when somebody first looks at it would make a new game differ from its save.
        World.ListKingdoms.ForEach(kingdom => kingdom.GetTechnologies());
        if (VeyrandCharacterEngine.Instance.GetPlayerNpc(false) is { } player)
        {
            player.GetAdvisorsCouncil();
            VeyrandCareerEngine.Instance.GetCareerData(player);
        }

        saver.Save(PREFS_WORLD, World, true);
        SaveSaveSettings();
        foreach (var engine in listVeyrandEngines)
        {
            engine.SaveGame();
        }

        SaveQueuedEvents();
        if (HasCustomMap && Map != null)
        {
            saver.Save(PREFS_CUSTOM_MAP, new WyndralCustomMapData(Map), true);
        }
    }

    /// <summary>The collector moves a fresh world twice before it leaves it alone: better behind the loading screen than in its first days.</summary>
    private static void SettleMemory()
    {
        GC.Collect(1);
        GC.Collect(1);
    }

    private void OnWorldTaken()
    {
        if (World != null)
        {
            VeyrandCharacterEngine.Instance.ComputeCacheKingdomIdAndNpcs(World);
            World.ComputeCountyRulerCache();
            VeyrandCharacterEngine.Instance.AnnulForbiddenBonds();
        }

        scenarioMetadata = GetScenarioMetadata();
        isScenarioOver = null;
        isEndShown = false;
    }
}
