using System.Collections.Concurrent;

namespace Veyrand.Core.Foundation;

/// <summary>Saves that reach the disk together.</summary>
public partial class DataSaver
{
    // What is on its way to the shared folder: whoever asks for it now need not wait for the disk.
    private static readonly ConcurrentDictionary<string, byte[]> SharedWrites = [];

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
                    TryTwice(() => SaveManager.WriteTogether(sharedContents));
                }
                finally
                {
                    // A newer write of the same key stays until it has its own turn.
                    foreach (var write in sharedContents)
                    {
                        SharedWrites.TryRemove(write);
                    }
                }

                if (withAutoSaveCopy)
                {
                    SaveManager.CopyFolder(folder, copy, true);
                }
            });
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
