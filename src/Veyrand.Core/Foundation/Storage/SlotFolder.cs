namespace Veyrand.Core.Foundation;

/// <summary>
/// The folder of one game. It is read whole or not at all, from the newest complete state, and written as a new folder
/// that takes the place of the old one.
/// </summary>
internal sealed class SlotFolder
{
    public const string AutoSaveSuffix = "_auto";
    private const long MaxSlotSize = 1024L * 1024 * 1024;

    private readonly string folder;
    private readonly Dictionary<string, string> files = [];
    private Dictionary<string, string> previousSeals = [];

    public SlotFolder(string folder)
    {
        this.folder = folder;
        Open();
    }

    public SlotState State { get; private set; }

    /// <summary>What was read and not yet asked for.</summary>
    private Dictionary<string, object> Objects { get; set; } = [];

    private bool IsDamaged => State is SlotState.PreviousVersion or SlotState.AutoSave;

    /// <summary>True when the key is stored, or may be: a game that can't be read must not count as a new one.</summary>
    public bool Holds(string key) => State == SlotState.Unreadable || files.ContainsKey(key);

    /// <summary>The object of a key as it was saved last; null when there is none.</summary>
    public object Load(string key)
    {
        if (Objects.Remove(key, out var data))
        {
            return data;
        }

        return files.TryGetValue(key, out var file) ? SaveSerializer.Deserialize(key, File.ReadAllBytes(file)) : null;
    }

    /// <summary>Writes the given contents, null for a deletion; everything else stays as it is.</summary>
    public void Write(IReadOnlyDictionary<string, byte[]> contents, bool isWholeGame)
    {
        if (State == SlotState.Unreadable)
        {
            throw new InvalidDataException("The saved game is damaged; it is not overwritten");
        }

        if (!isWholeGame && contents.All(pair => IsStored(pair.Key, pair.Value)))
        {
            return;
        }

        var staging = FolderSwap.CreateStaging(folder);
        var manifest = new SlotManifest();
        foreach (var (key, file) in files)
        {
            KeepFile(staging, manifest, key, file, contents.ContainsKey(key), isWholeGame);
        }

        foreach (var (key, content) in contents.Where(pair => pair.Value != null))
        {
            SaveFiles.Write(GetFile(staging, key), content);
            manifest.Current[key] = SaveSerializer.ReadSeal(content);
        }

        SaveFiles.Write(GetFile(staging, SlotManifest.Key), SaveSerializer.Serialize(SlotManifest.Key, manifest));
        FolderSwap.Replace(staging, folder, IsDamaged);
        Adopt(manifest, contents.Keys);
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

        var staging = FolderSwap.CreateStaging(destination);
        var newFiles = Directory.GetFiles(source);
        var oldFiles = Directory.Exists(destination) ? Directory.GetFiles(destination) : [];
        var names = newFiles.Select(Path.GetFileName).ToHashSet();
        foreach (var file in newFiles.Concat(oldFiles.Where(file => !names.Contains(Path.GetFileName(file)))))
        {
            SaveFiles.Copy(file, Path.Combine(staging, Path.GetFileName(file)));
        }

        FolderSwap.Replace(staging, destination);
    }

    private static string GetFile(string folder, string key) => Path.Combine(folder, SaveManager.DetermineSaveFileName(key));

    private static string GetPreviousVersion(string file) => file + SaveManager.PreviousVersionSuffix;

    private static string[] GetVersions(string folder, string key) => [GetFile(folder, key), GetPreviousVersion(GetFile(folder, key))];

    private bool IsStored(string key, byte[] content) => files.TryGetValue(key, out var file)
        ? content != null && SaveFiles.ReadSeal(file) == SaveSerializer.ReadSeal(content)
        : content == null;

    private void KeepFile(string staging, SlotManifest manifest, string key, string file, bool isRewritten, bool isWholeGame)
    {
        var seal = SaveFiles.ReadSeal(file);
        var target = GetFile(staging, key);
        if (isRewritten)
        {
            SaveFiles.Copy(file, GetPreviousVersion(target));
            manifest.Previous[key] = seal;
            return;
        }

        SaveFiles.Copy(file, target);
        manifest.Current[key] = seal;
        manifest.Previous[key] = seal;

        // A whole save keeps the state before it as it was; a single key saved in between leaves the older versions of the others.
        var olderFile = GetPreviousVersion(GetFile(folder, key));
        if (isWholeGame)
        {
            SaveFiles.Copy(file, GetPreviousVersion(target));
        }
        else if (!IsDamaged && File.Exists(olderFile) && previousSeals.TryGetValue(key, out var olderSeal))
        {
            SaveFiles.Copy(olderFile, GetPreviousVersion(target));
            manifest.Previous[key] = olderSeal;
        }
    }

    private void Adopt(SlotManifest manifest, IEnumerable<string> writtenKeys)
    {
        files.Clear();
        foreach (var key in manifest.Current.Keys)
        {
            files[key] = GetFile(folder, key);
        }

        previousSeals = manifest.Previous;
        State = SlotState.Newest;
        foreach (var key in writtenKeys)
        {
            Objects.Remove(key);
        }
    }

    private void Open()
    {
        FolderSwap.Recover(folder);
        FolderSwap.Recover(folder + AutoSaveSuffix);
        if (TryOpen(folder, SlotState.Newest, SlotState.PreviousVersion) ||
            TryOpen(folder + AutoSaveSuffix, SlotState.AutoSave, SlotState.AutoSave))
        {
            return;
        }

        State = HasAnyFile(folder) ? SlotState.Unreadable : SlotState.Empty;
    }

    private bool TryOpen(string source, SlotState newest, SlotState previous)
    {
        if (!HasAnyFile(source))
        {
            return false;
        }

        var manifest = ReadManifest(source);
        if (TryRead(source, manifest.Current))
        {
            State = newest;
            previousSeals = manifest.Previous;
            return true;
        }

        if (TryRead(source, manifest.Previous))
        {
            State = previous;
            return true;
        }

        return false;
    }

    /// <summary>
    /// The list of the folder's files. When it is lost, the files as they lie there are the last save, since a folder is only ever replaced whole.
    /// </summary>
    private static SlotManifest ReadManifest(string source)
    {
        try
        {
            return (SlotManifest)SaveSerializer.Deserialize(SlotManifest.Key, ReadFile(GetFile(source, SlotManifest.Key)));
        }
        catch (Exception e)
        {
            Logger.LogException(e);
        }

        var manifest = new SlotManifest();
        foreach (var file in Directory.GetFiles(source, SaveManager.DetermineSaveFileName("*")))
        {
            var key = Path.GetFileNameWithoutExtension(file);
            if (key != SlotManifest.Key)
            {
                manifest.Current[key] = null;
            }
        }

        return manifest;
    }

    private bool TryRead(string source, Dictionary<string, string> seals)
    {
        if (seals.Count == 0)
        {
            return false;
        }

        files.Clear();
        Objects = [];
        var size = 0L;
        foreach (var (key, seal) in seals)
        {
            try
            {
                var (file, content) = FindVersion(source, key, seal);
                size += content.Length;
                if (size > MaxSlotSize)
                {
                    throw new InvalidDataException("The saved game is larger than any game can be");
                }

                Objects[key] = SaveSerializer.Deserialize(key, content);
                files[key] = file;
            }
            catch (Exception e)
            {
                Logger.LogException(e);
                files.Clear();
                Objects = [];
                return false;
            }
        }

        return true;
    }

    private static (string File, byte[] Content) FindVersion(string source, string key, string seal)
    {
        // Without a seal to compare with, only the newest file can be the right one.
        foreach (var file in GetVersions(source, key).Take(seal == null ? 1 : 2).Where(File.Exists))
        {
            var content = ReadFile(file);
            if (SaveSerializer.IsSealed(key, content) && (seal == null || SaveSerializer.ReadSeal(content) == seal))
            {
                return (file, content);
            }
        }

        throw new InvalidDataException($"The stored {key} is missing or damaged in {source}");
    }

    private static byte[] ReadFile(string file) => new FileInfo(file).Length <= SaveSerializer.MaxFileSize
        ? File.ReadAllBytes(file)
        : throw new InvalidDataException($"{file} is larger than any saved file can be");

    private static bool HasAnyFile(string folder) => Directory.Exists(folder) && Directory.EnumerateFiles(folder).Any();
}
