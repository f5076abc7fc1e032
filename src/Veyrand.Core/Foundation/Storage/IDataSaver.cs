namespace Veyrand.Core.Foundation;

/// <summary>Keeps objects between runs, each under a key: in the folder of the current game, or in the one that all games share.</summary>
public interface IDataSaver
{
    void Save(string key, object data, bool useGameId);

    Task SaveAsync(string key, object data, bool useGameId);

    void Init();

    void Delete(string key, bool useGameId);

    T Load<T>(string key, bool useGameId);

    void DeleteAll();

    void SetCurrentGameId(string gameId);

    string GetCurrentGameId();

    void RestoreSaveFolder();

    void DeleteSaveFolder(string gameId);

    bool CheckSaveExists(string gameId);

    void CreateAutoSaveBackup();

    /// <summary>True when something is stored under the key, whether or not it can be read.</summary>
    bool HasData(string key, bool useGameId);

    /// <summary>
    /// Reads the whole current game before any of its keys is asked for, and answers which state will be handed out:
    /// the newest complete one. Nothing on disk changes.
    /// </summary>
    SlotState OpenSlot();

    /// <summary>
    /// Gathers everything saved until its commit, so that all of it reaches the disk together or nothing does.
    /// A whole game leaves the save before it as the state to fall back to.
    /// </summary>
    ISaveBatch BeginBatch(bool isWholeGame = true);

    /// <summary>Waits until everything saved so far is on disk.</summary>
    void WaitForWrites();
}
