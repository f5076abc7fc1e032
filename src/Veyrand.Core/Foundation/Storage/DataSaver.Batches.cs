using System.Collections.Concurrent;

namespace Veyrand.Core.Foundation;

/// <summary>Saves that reach the disk together.</summary>
public partial class DataSaver
{
    // What is on its way to the shared folder: whoever asks for it now need not wait for the disk.
    private static readonly ConcurrentDictionary<string, byte[]> SharedWrites = [];

    // What the disk has refused holds for this run all the same, and goes along with the next write. Only the queue's work touches it.
    private static readonly Dictionary<string, byte[]> HeldUp = [];

    /// <summary>Forgets what has not reached the disk, as the end of the program does.</summary>
    internal static void ForgetWrites()
    {
        SaveQueue.Wait();
        SharedWrites.Clear();
        HeldUp.Clear();
    }

    private static void WriteShared(Dictionary<string, byte[]> contents)
    {
        foreach (var (key, content) in contents)
        {
            HeldUp[key] = content;
        }

        TryTwice(() => SaveManager.WriteTogether(HeldUp));

        // A newer write of the same key stays until it has its own turn.
        foreach (var write in HeldUp)
        {
            SharedWrites.TryRemove(write);
        }

        HeldUp.Clear();
    }

    /// <summary>What belongs to a game that could not be saved goes with it: its card would tell of a day that no file holds.</summary>
    private static void TakeBack(Dictionary<string, byte[]> contents)
    {
        foreach (var write in contents)
        {
            if (!HeldUp.TryGetValue(write.Key, out var older))
            {
                SharedWrites.TryRemove(write);
            }
            else
            {
                SharedWrites.TryUpdate(write.Key, older, write.Value);
            }
        }
    }

    /// <summary>The game is saved, whether there is room for its copy or not.</summary>
    private static void CopyAside(string folder, string copy)
    {
        try
        {
            SaveManager.CopyFolder(folder, copy, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Report(e, CopyLost);
        }
    }

    private static void TryTwice(Action write)
    {
        try
        {
            write();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(e);
            write();
        }
    }

    private sealed class SaveBatch(DataSaver saver, bool isWholeGame) : ISaveBatch
    {
        private readonly Dictionary<string, object> slotData = [];
        private readonly Dictionary<string, object> sharedData = [];

        public void Add(string key, object data, bool useGameId) => (useGameId ? slotData : sharedData)[key] = data;

        public bool TryGet(string key, bool useGameId, out object data) => (useGameId ? slotData : sharedData).TryGetValue(key, out data);

        public Task Commit(bool withAutoSaveCopy = false)
        {
            Dispose();

            // From here on the game may change: nothing behind it looks at the game's objects.
            var snapshots = slotData.ToDictionary(pair => pair.Key, pair => pair.Value == null ? null : Snapshot.Take(pair.Key, pair.Value));
            var sharedContents = sharedData.ToDictionary(pair => pair.Key, pair => SerializeOrNull(pair.Key, pair.Value));
            var slot = snapshots.Count == 0 ? null : saver.GetOpenSlot();
            var folder = saver.GetFolderName(saver.currentGameId);
            var copy = saver.GetAutoSaveBackupDestinationPath();
            foreach (var (key, content) in sharedContents)
            {
                SharedWrites[key] = content;
            }

            return SaveQueue.Run(() =>
            {
                try
                {
                    var slotContents = snapshots.ToDictionary(pair => pair.Key, pair => pair.Value?.ToFile());
                    TryTwice(() => slot?.Write(slotContents, isWholeGame));
                }
                catch
                {
                    TakeBack(sharedContents);
                    throw;
                }

                WriteShared(sharedContents);
                if (withAutoSaveCopy)
                {
                    CopyAside(folder, copy);
                }
            });
        }

        public bool IsStored()
        {
            Dispose();
            saver.WaitForWrites();
            return slotData.All(pair => saver.GetOpenSlot().IsStored(pair.Key, SerializeOrNull(pair.Key, pair.Value)));
        }

        public void Dispose()
        {
            if (saver.openBatch == this)
            {
                saver.openBatch = null;
            }
        }
    }

    /// <summary>A batch begun inside another one: its saves go with the outer one.</summary>
    private sealed class JoinedBatch : ISaveBatch
    {
        public Task Commit(bool withAutoSaveCopy = false) => Task.CompletedTask;

        public void Dispose()
        {
        }
    }
}
