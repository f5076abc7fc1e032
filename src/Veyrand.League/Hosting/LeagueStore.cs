using Veyrand.Core.Foundation;

namespace Veyrand.League.Hosting;

/// <summary>The store as the engines of a league see it: it holds their objects themselves, so that saving and loading cost nothing.</summary>
/// <remarks>Only the host writes to disk, once a day and all at once: see <see cref="LeagueFolder"/>.</remarks>
internal sealed class LeagueStore(Dictionary<string, object> records) : IDataSaver
{
    private const string SharedPrefix = "SHARED_";

    private string gameId = "";

    public Dictionary<string, object> Records => records;

    public void Save(string key, object? data, bool useGameId)
    {
        if (data == null)
        {
            Delete(key, useGameId);
        }
        else
        {
            records[GetKey(key, useGameId)] = data;
        }
    }

    public Task SaveAsync(string key, object? data, bool useGameId)
    {
        Save(key, data, useGameId);
        return Task.CompletedTask;
    }

    public T? Load<T>(string key, bool useGameId) => records.TryGetValue(GetKey(key, useGameId), out var data) ? (T)data : default;

    public bool HasData(string key, bool useGameId) => records.ContainsKey(GetKey(key, useGameId));

    public void Delete(string key, bool useGameId) => records.Remove(GetKey(key, useGameId));

    public void DeleteAll() => records.Clear();

    public void SetCurrentGameId(string gameId) => this.gameId = gameId;

    public string GetCurrentGameId() => gameId;

    public bool CheckSaveExists(string gameId) => gameId == this.gameId;

    public SlotState OpenSlot() => records.Count == 0 ? SlotState.Empty : SlotState.Newest;

    public ISaveBatch BeginBatch(bool isWholeGame = true) => new PartOfTheDay();

    public void Init()
    {
    }

    public void WaitForWrites()
    {
    }

    public void RestoreSaveFolder() => throw NoFolders();

    public void DeleteSaveFolder(string gameId) => throw NoFolders();

    public void CreateAutoSaveBackup() => throw NoFolders();

    private static string GetKey(string key, bool useGameId) => useGameId ? key : SharedPrefix + key;

    private static NotSupportedException NoFolders() => new("The folder of a league is its host's business");

    private sealed class PartOfTheDay : ISaveBatch
    {
        public Task Commit(bool withAutoSaveCopy = false) => Task.CompletedTask;

        public void Dispose()
        {
        }
    }
}
