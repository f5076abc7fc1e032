/*
 * Stores objects under keys, either in the current game's folder or in the one that all games
 * share. Save and Delete pass through SaveAsync into a batch, whose Commit fixes the contents at
 * once and leaves the writing to SaveQueue. Load looks in the open batch first, then among the
 * shared writes still under way, and only then on disk. SetCurrentGameId has to come before any
 * work on a game's own data. Methods that handle whole folders wait for the queue first, or take
 * their turn in it, so that they don't cross a write.
 */
using System.Text.RegularExpressions;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>The store on disk: one folder for each game, one that all games share. What is saved is fixed at once and written behind the game.</summary>
public partial class DataSaver : IDataSaver
{
    /// <summary>The text for what all games share: it holds until the program ends, and goes along with the next write.</summary>
    public const string ChangeLost = "shared_save_error";
    private const string GameLost = "game_save_error";
    private const string CopyLost = "game_save_copy_error";

    private readonly SlotKeys slotKeys;
    /// <summary>
    /// Never null: the empty string means that no game is open.
    /// </summary>
    private string currentGameId = "";
    /// <summary>
    /// Built on demand by GetOpenSlot. It must be set to null whenever the game changes or its
    /// folder is replaced or deleted, or later calls would go on with the old slot.
    /// </summary>
    private SlotFolder openSlot;
    /// <summary>
    /// While this is set, saves gather in it and nothing is written; committing or disposing the
    /// batch clears it.
    /// </summary>
    private SaveBatch openBatch;

    /// <param name="slotKeys">What a slot must hold; without it, whatever its files say.</param>
    public DataSaver(SlotKeys slotKeys = null)
    {
        this.slotKeys = slotKeys;
        Init();
    }

    public void Save(string key, object data, bool useGameId) => ReportFailure(SaveAsync(key, data, useGameId), useGameId ? GameLost : ChangeLost);

    /// <summary>
    /// Not an async method, so a malformed key throws at the caller straight away, while a failed
    /// write shows in the returned task.
    /// </summary>
    public Task SaveAsync(string key, object data, bool useGameId)
    {
        CheckKey(key);
        if (useGameId && currentGameId.Length == 0)
        {
            Logger.LogError("There is no game to save " + key + " in");
            return Task.CompletedTask;
        }

        // The task returned here is complete before anything is written; the outcome belongs to
        // the batch's Commit. The batch holds the object itself until then, so changes made before
        // Commit are saved too.
        if (openBatch != null)
        {
            openBatch.Add(key, data, useGameId);
            return Task.CompletedTask;
        }

        using var batch = new SaveBatch(this, false);
        batch.Add(key, data, useGameId);
        return batch.Commit();
    }

    public void Init()
    {
        WaitForWrites();
        SaveManager.Init();
    }

    /// <summary>
    /// Null data stands for deletion all the way through, so a deletion keeps its place among the
    /// other writes.
    /// </summary>
    public void Delete(string key, bool useGameId) => Save(key, null, useGameId);

    public T Load<T>(string key, bool useGameId)
    {
        CheckKey(key);
        // Reads back what the open batch holds, passing it through the serializer as stored data
        // would be, instead of handing out the batch's own object.
        if (openBatch != null && openBatch.TryGet(key, useGameId, out var saved))
        {
            return Read<T>(key, SerializeOrNull(key, saved));
        }

        // Shared contents leave this table only once they are written or taken back, so a miss can
        // go to the disk without waiting for the queue. A null entry is a pending deletion and
        // yields the default.
        if (!useGameId && SharedWrites.TryGetValue(key, out var content))
        {
            return Read<T>(key, content);
        }

        var data = !useGameId ? SaveManager.Load(key, SaveManager._defaultFolderName, typeof(T))
            : currentGameId.Length == 0 ? null
            : LoadFromSlot(key);
        return data == null ? default : (T)data;
    }

    public void DeleteAll()
    {
        WaitForWrites();
        SaveManager.DeleteAll(SaveManager._defaultFolderName);
    }

    /// <summary>
    /// Null or empty closes the game. There is no need to wait for the queue: a committed batch has
    /// already fixed its slot and folders, so its writes still reach the earlier game.
    /// </summary>
    public void SetCurrentGameId(string gameId)
    {
        if (!string.IsNullOrEmpty(gameId))
        {
            CheckGameId(gameId);
        }

        if (currentGameId != (gameId ?? ""))
        {
            currentGameId = gameId ?? "";
            openSlot = null;
        }
    }

    public string GetCurrentGameId() => currentGameId;

    public void RestoreSaveFolder() => RestoreFrom(GetBackupDestinationPath());

    /// <summary>Puts the autosave copy in the place of the current game.</summary>
    public void RestoreAutoSaveFolder() => RestoreFrom(GetAutoSaveBackupDestinationPath());

    /// <summary>Copies the current game aside, for the cloud.</summary>
    public void CopySaveFolder()
    {
        WaitForWrites();
        SaveManager.CopyFolder(GetFolderName(currentGameId), GetBackupDestinationPath(), true);
    }

    public void DeleteSaveFolder(string gameId)
    {
        CheckGameId(gameId);
        WaitForWrites();
        // The path of the backup is built from the current id, so the game must be made current
        // before its copy can be deleted.
        SetCurrentGameId(gameId);
        // Needed when the game was current already, because SetCurrentGameId then keeps the slot.
        openSlot = null;
        FolderSwap.DeleteAll(SaveManager.GetFolder(GetFolderName(gameId)));
        FolderSwap.DeleteAll(SaveManager.GetFolder(GetBackupDestinationPath()));
    }

    public bool CheckSaveExists(string gameId)
    {
        if (!IsGameId(gameId))
        {
            return false;
        }

        WaitForWrites();
        var folder = SaveManager.GetFolder(GetFolderName(gameId));
        // Both folders are recovered before the look at the disk, and either of them is enough for
        // the game to exist.
        FolderSwap.Recover(folder);
        FolderSwap.Recover(folder + SlotFolder.AutoSaveSuffix);
        return Directory.Exists(folder) || Directory.Exists(folder + SlotFolder.AutoSaveSuffix);
    }

    /// <summary>The ids of all games that have a folder, whatever the list of games says.</summary>
    public List<string> FindGameIds()
    {
        WaitForWrites();
        // An empty id gives the part of the name that all game folders share. Cutting it off
        // leaves the id; a copy's folder leaves an id with "_bck" or the autosave suffix behind
        // it, which fails the id check.
        var prefix = SaveManager.GetFolder(GetFolderName(""));
        var root = Path.GetDirectoryName(prefix);
        return !Directory.Exists(root) ? [] : [.. Directory.GetDirectories(root, GetFolderName("*"))
            .Select(folder => Path.GetFileName(folder)[Path.GetFileName(prefix).Length..])
            .Where(gameId => IsGameId(gameId) && Guid.Parse(gameId) != Guid.Empty)];
    }

    /// <summary>One small key of any game, without opening its slot; null when it can't be read.</summary>
    public T Peek<T>(string key, string gameId)
        where T : class => SlotFolder.Peek(SaveManager.GetFolder(GetFolderName(gameId)), key) as T;

    /// <summary>True when the current game is its newest save and its list of files vouches for it.</summary>
    public bool IsSlotVouchedFor() => OpenSlot() == SlotState.Newest && GetOpenSlot().HasManifest;

    public void CreateAutoSaveBackup()
    {
        // The paths are fixed now, because another game may be current by the time the queue gets
        // to the copy.
        var (source, destination) = (GetFolderName(currentGameId), GetAutoSaveBackupDestinationPath());
        ReportFailure(SaveQueue.Run(() => SaveManager.CopyFolder(source, destination, true)), CopyLost);
    }

    public bool HasData(string key, bool useGameId)
    {
        CheckKey(key);
        WaitForWrites();
        // An entry can outlast the wait when the disk has refused it. It then counts before the
        // file, so a refused deletion still answers false.
        return useGameId ? currentGameId.Length > 0 && GetOpenSlot().Holds(key)
            : SharedWrites.TryGetValue(key, out var content) ? content != null
            : File.Exists(SaveManager.DetermineSavePath(SaveManager._defaultFolderName) + SaveManager.DetermineSaveFileName(key));
    }

    public SlotState OpenSlot()
    {
        WaitForWrites();
        return currentGameId.Length == 0 ? SlotState.Empty : GetOpenSlot().State;
    }

    /// <summary>
    /// Only the outermost caller gets a batch that writes. An inner one gets a joined batch whose
    /// Commit does nothing, and its isWholeGame is ignored.
    /// </summary>
    public ISaveBatch BeginBatch(bool isWholeGame = true) => openBatch == null ? openBatch = new SaveBatch(this, isWholeGame) : new JoinedBatch();

    public void WaitForWrites() => SaveQueue.Wait();

    public string GetFolderName(string gameId) => SaveManager._defaultFolderName + "_" + gameId;

    public string GetBackupDestinationPath() => GetFolderName(currentGameId) + "_bck";

    public string GetAutoSaveBackupDestinationPath() => GetFolderName(currentGameId) + SlotFolder.AutoSaveSuffix;

    /// <summary>A save that does not reach the disk must not pass for one that did.</summary>
    /// <param name="textKey">What the player is told.</param>
    public static void ReportFailure(Task write, string textKey = GameLost) => write.ContinueWith(
        task => Report(task.Exception.GetBaseException(), textKey),
        CancellationToken.None,
        TaskContinuationOptions.OnlyOnFaulted,
        TaskScheduler.Default);

    /// <summary>
    /// Runs away from the main thread, so the message to the player is posted there; without a main
    /// thread to post to, the failure is only logged.
    /// </summary>
    private static void Report(Exception exception, string textKey)
    {
        Logger.LogException(exception, true);
        GamePlatform.MainThread?.Post(() => ToastService.Toaster(textKey, true));
    }

    private static byte[] SerializeOrNull(string key, object data) => data == null ? null : SaveSerializer.Serialize(key, data);

    private static T Read<T>(string key, byte[] content) => content == null ? default : (T)SaveSerializer.Deserialize(key, content);

    /// <summary>
    /// The "D" form is 32 hexadecimal digits in five groups joined by hyphens; a Guid written
    /// without hyphens or in braces is refused.
    /// </summary>
    private static bool IsGameId(string gameId) => Guid.TryParseExact(gameId, "D", out _);

    private static void CheckGameId(string gameId)
    {
        if (!IsGameId(gameId))
        {
            throw new ArgumentException($"'{gameId}' is not the id of a saved game");
        }
    }

    private static void CheckKey(string key)
    {
        if (key == null || !KeyForm().IsMatch(key))
        {
            throw new ArgumentException($"'{key}' can't be the name of a stored file");
        }
    }

    /// <summary>
    /// Waiting first keeps a queued write from landing on top of the restored files, and dropping
    /// the slot makes the next access open them afresh.
    /// </summary>
    private void RestoreFrom(string backup)
    {
        WaitForWrites();
        openSlot = null;
        SaveManager.RestoreFolder(backup, GetFolderName(currentGameId));
    }

    /// <summary>
    /// Pending writes of a slot are not kept in a table as shared ones are, so reading has to wait
    /// for the queue.
    /// </summary>
    private object LoadFromSlot(string key)
    {
        WaitForWrites();
        return GetOpenSlot().Load(key);
    }

    private SlotFolder GetOpenSlot()
    {
        if (openSlot == null)
        {
            WaitForWrites();
            openSlot = new SlotFolder(SaveManager.GetFolder(GetFolderName(currentGameId)), slotKeys);
        }

        return openSlot;
    }

    /// <summary>
    /// The anchors make the whole key match: "world-1" passes, while "a/b", "a.b" and an empty key
    /// do not.
    /// </summary>
    [GeneratedRegex(@"\A[A-Za-z0-9_\-]+\z")]
    private static partial Regex KeyForm();
}
