namespace Veyrand.Core.Foundation;

/// <summary>
/// The folder of one game. It is read whole or not at all, from the newest complete state, and written as a new folder
/// that takes the place of the old one.
/// </summary>
internal sealed class SlotFolder
{
    public const string AutoSaveSuffix = "_auto";
    private const long MaxSlotSize = 256L * 1024 * 1024;
    private const long MaxGameMemory = 512L * 1024 * 1024;

    private readonly string folder;
    private readonly SlotKeys slotKeys;

    // The files' contents are kept, so that a save needs nothing of what is left on the disk.
    private readonly Dictionary<string, byte[]> files = [];
    private Dictionary<string, string> previousSeals = [];

    public SlotFolder(string folder, SlotKeys slotKeys)
    {
        this.folder = folder;
        this.slotKeys = slotKeys;
        Open();
    }

    public SlotState State { get; private set; }

    /// <summary>False when the state that was opened had lost its list of files.</summary>
    public bool HasManifest { get; private set; }

    /// <summary>What was read and not yet asked for.</summary>
    private Dictionary<string, object> Objects { get; set; } = [];

    private bool IsLocked => State is SlotState.Unreadable or SlotState.Newer;

    private bool IsDamaged => State is SlotState.PreviousVersion or SlotState.AutoSave;

    /// <summary>True when the key is stored, or may be: a game that can't be read must not count as a new one.</summary>
    public bool Holds(string key) => IsLocked || files.ContainsKey(key);

    /// <summary>True when the key is stored with just this content, null for none.</summary>
    public bool IsStored(string key, byte[] content) => files.TryGetValue(key, out var stored)
        ? content != null && stored.AsSpan().SequenceEqual(content)
        : content == null;

    /// <summary>The object of a key as it was saved last; null when there is none.</summary>
    public object Load(string key)
    {
        if (Objects.Remove(key, out var data))
        {
            return data;
        }

        return files.TryGetValue(key, out var content) ? SaveSerializer.Deserialize(key, content) : null;
    }

    /// <summary>The object in one file of a folder, whatever the others hold; null when it is gone or damaged.</summary>
    public static object Peek(string folder, string key)
    {
        try
        {
            return File.Exists(GetFile(folder, key)) ? SaveSerializer.Deserialize(key, ReadFile(GetFile(folder, key))) : null;
        }
        catch (Exception e)
        {
            Logger.LogException(e);
            return null;
        }
    }

    /// <summary>Writes the given contents, null for a deletion; everything else stays as it is.</summary>
    public void Write(IReadOnlyDictionary<string, byte[]> contents, bool isWholeGame)
    {
        if (IsLocked)
        {
            throw new InvalidDataException("The saved game can't be read; it is not overwritten");
        }

        if (!isWholeGame && contents.All(pair => IsStored(pair.Key, pair.Value)))
        {
            return;
        }

        var manifest = new SlotManifest();
        FolderSwap.Renew(
            folder,
            staging =>
            {
                foreach (var (key, content) in files)
                {
                    KeepFile(staging, manifest, key, content, contents.ContainsKey(key), isWholeGame);
                }

                foreach (var (key, content) in contents.Where(pair => pair.Value != null))
                {
                    SaveFiles.Write(GetFile(staging, key), content);
                    manifest.Current[key] = SaveSerializer.ReadSeal(content);
                }

                SaveFiles.Write(GetFile(staging, SlotManifest.Key), SaveSerializer.Serialize(SlotManifest.Key, manifest));
            },
            IsDamaged);
        Adopt(manifest, contents);
    }

    /// <summary>Renews the copy to which a damaged game falls back. Files that only the old copy has stay in it.</summary>
    public static void CopyTo(string source, string destination)
    {
        FolderSwap.Recover(source);
        FolderSwap.Recover(destination);
        if (!Directory.Exists(source))
        {
            Logger.LogError("Dir for copy doesn't exist: " + source);
            return;
        }

        var newFiles = Directory.GetFiles(source);
        var oldFiles = Directory.Exists(destination) ? Directory.GetFiles(destination) : [];
        var names = newFiles.Select(Path.GetFileName).ToHashSet();
        FolderSwap.Renew(destination, staging =>
        {
            foreach (var file in newFiles.Concat(oldFiles.Where(file => !names.Contains(Path.GetFileName(file)))))
            {
                SaveFiles.Copy(file, Path.Combine(staging, Path.GetFileName(file)));
            }
        });
    }

    private static string GetFile(string folder, string key) => Path.Combine(folder, SaveManager.DetermineSaveFileName(key));

    private static string GetPreviousVersion(string file) => file + SaveManager.PreviousVersionSuffix;

    private static string[] GetVersions(string folder, string key) => [GetFile(folder, key), GetPreviousVersion(GetFile(folder, key))];

    private void KeepFile(string staging, SlotManifest manifest, string key, byte[] content, bool isRewritten, bool isWholeGame)
    {
        var seal = SaveSerializer.ReadSeal(content);
        var target = GetFile(staging, key);
        if (isRewritten)
        {
            SaveFiles.Write(GetPreviousVersion(target), content);
            manifest.Previous[key] = seal;
            return;
        }

        SaveFiles.Write(target, content);
        manifest.Current[key] = seal;
        manifest.Previous[key] = seal;

        // A whole save keeps the state before it as it was; a single key saved in between leaves the older versions of the others.
        var olderFile = GetPreviousVersion(GetFile(folder, key));
        if (isWholeGame)
        {
            SaveFiles.Write(GetPreviousVersion(target), content);
        }
        else if (!IsDamaged && File.Exists(olderFile) && previousSeals.TryGetValue(key, out var olderSeal))
        {
            SaveFiles.Copy(olderFile, GetPreviousVersion(target));
            manifest.Previous[key] = olderSeal;
        }
    }

    private void Adopt(SlotManifest manifest, IReadOnlyDictionary<string, byte[]> written)
    {
        previousSeals = manifest.Previous;
        State = SlotState.Newest;
        foreach (var (key, content) in written)
        {
            Objects.Remove(key);
            files.Remove(key);
            if (content != null)
            {
                files[key] = content;
            }
        }
    }

    private void Open()
    {
        FolderSwap.Recover(folder);
        FolderSwap.Recover(folder + AutoSaveSuffix);
        try
        {
            if (TryOpen(folder, SlotState.Newest, SlotState.PreviousVersion) ||
                TryOpen(folder + AutoSaveSuffix, SlotState.AutoSave, SlotState.AutoSave))
            {
                return;
            }
        }
        catch (NewerFileException e)
        {
            // An older state would load, and the next save would put it in the place of the newer one.
            Logger.LogException(e);
            files.Clear();
            Objects = [];
            State = SlotState.Newer;
            return;
        }

        State = HasAnyFile(folder) || HasAnyFile(folder + AutoSaveSuffix) ? SlotState.Unreadable : SlotState.Empty;
    }

    private bool TryOpen(string source, SlotState newest, SlotState previous)
    {
        if (!HasAnyFile(source))
        {
            return false;
        }

        var manifest = Peek(source, SlotManifest.Key) as SlotManifest;
        HasManifest = manifest is { Current: not null, Previous: not null };
        manifest = HasManifest ? manifest : GuessManifest(source);
        if (TryRead(source, manifest.Current, isPrevious: false))
        {
            State = newest;
            previousSeals = HasManifest ? manifest.Previous : [];
            return true;
        }

        if (TryRead(source, manifest.Previous, isPrevious: true))
        {
            State = previous;
            return true;
        }

        return false;
    }

    /// <summary>
    /// Stands in for the lost list of a folder's files. A folder is only ever replaced whole, so the files as they lie there are the last save,
    /// unless one is missing that every save has or that has left its version before.
    /// </summary>
    private SlotManifest GuessManifest(string source)
    {
        IEnumerable<string> FindKeys(string suffix) => Directory.GetFiles(source, SaveManager.DetermineSaveFileName("*") + suffix)
            .Select(file => Path.GetFileName(file).Split('.')[0])
            .Where(key => key != SlotManifest.Key);

        var previous = FindKeys(SaveManager.PreviousVersionSuffix).Union(slotKeys?.Required ?? Enumerable.Empty<string>()).ToList();
        return new SlotManifest
        {
            Current = FindKeys("").Union(previous).ToDictionary(key => key, string (_) => null),
            Previous = previous.ToDictionary(key => key, string (_) => null),
        };
    }

    private bool TryRead(string source, Dictionary<string, string> seals, bool isPrevious)
    {
        if (seals.Count == 0)
        {
            return false;
        }

        files.Clear();
        Objects = [];
        var size = 0L;
        var memoryLimit = slotKeys == null ? long.MaxValue : GC.GetAllocatedBytesForCurrentThread() + MaxGameMemory;
        foreach (var (key, seal) in seals)
        {
            try
            {
                var content = FindVersion(source, key, seal, isPrevious);
                size += content.Length;
                if (size > MaxSlotSize || GC.GetAllocatedBytesForCurrentThread() > memoryLimit)
                {
                    throw new InvalidDataException("The saved game is larger than any game can be");
                }

                Objects[key] = SaveSerializer.Deserialize(key, content, slotKeys?.GetTypeOf(key));
                files[key] = content;
            }
            catch (Exception e) when (e is not NewerFileException)
            {
                Logger.LogException(e);
                files.Clear();
                Objects = [];
                return false;
            }
        }

        return true;
    }

    private static byte[] FindVersion(string source, string key, string seal, bool isPrevious)
    {
        // Without a seal to compare with, only the file in the asked place can be the right one.
        var versions = GetVersions(source, key);
        foreach (var file in (seal == null ? [versions[isPrevious ? 1 : 0]] : versions).Where(File.Exists))
        {
            var content = ReadFile(file);
            if (SaveSerializer.IsSealed(key, content) && (seal == null || SaveSerializer.ReadSeal(content) == seal))
            {
                return content;
            }
        }

        throw new InvalidDataException($"The stored {key} is missing or damaged in {source}");
    }

    private static byte[] ReadFile(string file) => new FileInfo(file).Length <= SaveSerializer.MaxFileSize
        ? File.ReadAllBytes(file)
        : throw new InvalidDataException($"{file} is larger than any saved file can be");

    private static bool HasAnyFile(string folder) => Directory.Exists(folder) && Directory.EnumerateFiles(folder).Any();
}
