namespace Veyrand.Core;

/// <summary>The store on disk: one folder for each game, one that all games share.</summary>
public class DataSaver : IDataSaver
{
    private string currentGameId = "";

    public DataSaver() => Init();

    public void Save(string key, object data, bool useGameId)
    {
        if (data == null)
        {
            Delete(key, useGameId);
        }
        else
        {
            SaveManager.Save(data, key, GetFolder(useGameId));
        }
    }

    public Task SaveAsync(string key, object data, bool useGameId)
    {
        Save(key, data, useGameId);
        return Task.CompletedTask;
    }

    public void Init() => SaveManager.Init();

    public void Delete(string key, bool useGameId) => SaveManager.Delete(key, GetFolder(useGameId));

    public T Load<T>(string key, bool useGameId) => (T)SaveManager.Load(key, GetFolder(useGameId));

    [OpenBody]
    public void DeleteAll() => throw new NotImplementedException();

    public void SetCurrentGameId(string gameId) => currentGameId = gameId;

    public string GetCurrentGameId() => currentGameId;

    [OpenBody]
    public void RestoreSaveFolder() => throw new NotImplementedException();

    [OpenBody]
    public void RestoreAutoSaveFolder() => throw new NotImplementedException();

    [OpenBody]
    public void CopySaveFolder() => throw new NotImplementedException();

    [OpenBody]
    public void DeleteSaveFolder(string gameId) => throw new NotImplementedException();

    public bool CheckSaveExists(string gameId) => Directory.Exists(SaveManager.DetermineSavePath(GetFolderName(gameId)));

    [OpenBody]
    public void CreateAutoSaveBackup()
    {
    }

    public bool HasData(string key, bool useGameId) =>
        File.Exists(SaveManager.DetermineSavePath(GetFolder(useGameId)) + SaveManager.DetermineSaveFileName(key));

    public SlotState OpenSlot() => CheckSaveExists(currentGameId) ? SlotState.Newest : SlotState.Empty;

    public ISaveBatch BeginBatch() => new PlainBatch();

    public void WaitForWrites()
    {
    }

    public string GetFolderName(string gameId) => SaveManager._defaultFolderName + "_" + gameId;

    public string GetBackupDestinationPath() => GetFolderName(currentGameId) + "_bck";

    public string GetAutoSaveBackupDestinationPath() => GetFolderName(currentGameId) + "_auto";

    private string GetFolder(bool useGameId) => useGameId ? GetFolderName(currentGameId) : SaveManager._defaultFolderName;

    private sealed class PlainBatch : ISaveBatch
    {
        public Task Commit(bool withAutoSaveCopy = false) => Task.CompletedTask;

        public void Dispose()
        {
        }
    }
}
