using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Foundation;

/// <summary>The list of saved games and which of them is played.</summary>
public partial class DataContainer
{
    private (string GameId, long Time) lastSave;

    /// <summary>The cards of all saved games in the order of their creation; null before the first new game.</summary>
    public List<GameSaveMetadata> GetListGameSaves() => DataSaver.Load<List<GameSaveMetadata>>(PREFS_GAME_SAVES, false);

    public void SaveGameSaves(List<GameSaveMetadata> list) => DataSaver.Save(PREFS_GAME_SAVES, list, false);

    /// <summary>Creates the card of a new game and selects it; answers its id.</summary>
    public string AddNewSave(string scenarioId, SaveSettings.SaveDifficulty difficulty, NewGameSaveConfig saveConfig)
    {
        var saves = GetListGameSaves() ?? [];
        var gameId = RandomExtension.GenerateId();

        // Seeded dice repeat their ids, and two games must never share a folder.
        while (saves.Exists(save => save.GameId == gameId))
        {
            gameId = RandomExtension.GenerateId();
        }

        saves.Add(new GameSaveMetadata(gameId, scenarioId, difficulty, saveConfig));
        SaveGameSaves(saves);
        SetGameSaveId(gameId);
        return gameId;
    }

    public void SetGameSaveId(string gameId)
    {
        DataSaver.SetCurrentGameId(gameId);
        DataSaver.Save(PREFS_LAST_GAME_SAVE, gameId, false);
    }

    public string GetLastGameSaveId() => DataSaver.Load<string>(PREFS_LAST_GAME_SAVE, false);

    public GameSaveMetadata GetCurrentGameSave()
    {
        var gameId = GetLastGameSaveId();
        return GetListGameSaves()?.Find(save => save.GameId == gameId);
    }

    /// <summary>True when the current game was saved in this run of the program and no longer ago than this, whatever the clock has been set to.</summary>
    public bool IsSavedWithin(TimeSpan time) =>
        lastSave.GameId != null && lastSave.GameId == GetLastGameSaveId() && TimeUtils.Stopwatch.GetElapsedTime(lastSave.Time) <= time;

    /// <summary>Brings the card of a game up to date with what is being saved.</summary>
    public void UpdateGameSaveMetadata(
        string gameSaveId, int currentDayIndex, VeyrandNpc playerNpc, VeyrandKingdom kingdom, VeyrandWorld world, SaveSettings saveSettings)
    {
        var saves = GetListGameSaves();
        var save = saves?.Find(card => card.GameId == gameSaveId);
        if (save == null)
        {
            return;
        }

        save.CurrentDayIndex = currentDayIndex;
        save.DateLabel = world.GetDateForDay(currentDayIndex);
        save.UpdateWithGameData(world, kingdom, playerNpc, saveSettings);
        save.LastModificationDate = TimeUtils.GetCurrentTimestamp();
        lastSave = (gameSaveId, TimeUtils.Stopwatch.GetTimestamp());
        SaveGameSaves(saves);
        if (gameSaveId == DataSaver.GetCurrentGameId())
        {
            // The slot keeps its own card, from which the list can be mended.
            DataSaver.Save(PREFS_CARD, save, true);
        }
    }

    /// <summary>Deletes a game. When it was the one to continue, the one played before it takes its place.</summary>
    public void DeleteGameSave(GameSaveMetadata gameSave)
    {
        var saves = GetListGameSaves() ?? [];
        saves.RemoveAll(card => card.GameId == gameSave.GameId);
        DataSaver.DeleteSaveFolder(gameSave.GameId);
        SaveGameSaves(saves);
        SlotRestore.DropReplaced(gameSave.GameId);
        if (GetLastGameSaveId() == gameSave.GameId)
        {
            SetGameSaveId(saves.Where(card => card.LastModificationDate > 0).MaxBy(card => card.LastModificationDate)?.GameId);
        }
    }

    public void CopyGameSavesList() => DataSaver.Save(PREFS_GAME_SAVES + "_bck", GetListGameSaves(), false);
}
