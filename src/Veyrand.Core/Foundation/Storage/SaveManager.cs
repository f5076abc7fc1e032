using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>The files of the store: which folder, which name, and how one is replaced without ever losing the old one.</summary>
public static class SaveManager
{
    public const string _baseFolderName = "/Veyrand/";
    public const string _defaultFolderName = "Save";
    internal const string PreviousVersionSuffix = TemporarySuffix + ".orvbk";
    private const string TemporarySuffix = ".tmp";
    private const string BatchKey = "BATCH";

    private static readonly List<SharedLoss> Losses = [];

    private static string baseSavePath;

    public static void Init()
    {
        baseSavePath = GamePlatform.Host.PersistentDataPath + _baseFolderName;
        try
        {
            FinishBatch();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // A full disk must not keep the game from starting; the next write tries again.
            Logger.LogException(e, true);
        }
    }

    public static string DetermineSavePath(string folderName) => baseSavePath + folderName + "/";

    public static string DetermineSaveFileName(string fileName) => fileName + ".binary";

    public static void Save(object saveObject, string fileName, string foldername) =>
        Write(GetFile(fileName, foldername), SaveSerializer.Serialize(fileName, saveObject));

    /// <summary>The stored object; when its file is damaged, gone or of another type, the one before it; null when neither can be read.</summary>
    public static object Load(string fileName, string foldername, Type type = null)
    {
        var file = GetFile(fileName, foldername);
        if (TryRead(fileName, file, type, out var data) || !(File.Exists(file) || File.Exists(file + PreviousVersionSuffix)))
        {
            return data;
        }

        // A write may have been between its two steps.
        SaveQueue.Wait();
        lock (Losses)
        {
            return TryRead(fileName, file, type, out data) ? data : FallBack(fileName, file, type);
        }
    }

    /// <summary>The shared files that have fallen back or begun anew since the last call, for whoever tells the player.</summary>
    public static List<SharedLoss> TakeLosses()
    {
        lock (Losses)
        {
            List<SharedLoss> losses = [.. Losses.Distinct()];
            Losses.Clear();
            return losses;
        }
    }

    public static void Delete(string fileName, string foldername)
    {
        var file = GetFile(fileName, foldername);

        // The previous version goes first: left alone, it would be loaded in the place of the deleted one.
        foreach (var version in new[] { file + PreviousVersionSuffix, file }.Where(File.Exists))
        {
            SaveFiles.DeleteFile(version);
        }
    }

    public static void DeleteAll(string foldername)
    {
        if (Directory.Exists(DetermineSavePath(foldername)))
        {
            Array.ForEach(Directory.GetFiles(DetermineSavePath(foldername)), SaveFiles.DeleteFile);
        }
    }

    public static void CopyFolder(string sourceDirName, string destDirName, bool copySubDirs) =>
        SlotFolder.CopyTo(GetFolder(sourceDirName), GetFolder(destDirName));

    /// <summary>Puts the source folder in the place of the destination, which may be missing.</summary>
    public static void RestoreFolder(string source, string destination)
    {
        var (sourcePath, destinationPath) = (GetFolder(source), GetFolder(destination));
        Logger.Log("Restoring backup " + sourcePath + " to " + destinationPath);
        FolderSwap.Recover(sourcePath);
        if (Directory.Exists(sourcePath))
        {
            FolderSwap.Replace(sourcePath, destinationPath);
        }
        else
        {
            Logger.LogError("Either backup source " + sourcePath + " or destination " + destinationPath + " folder does not exist");
        }
    }

    internal static string GetFolder(string folderName) => Path.TrimEndingDirectorySeparator(DetermineSavePath(folderName));

    /// <summary>Writes several keys of the shared folder so that all of them change or none; null deletes a key.</summary>
    internal static void WriteTogether(Dictionary<string, byte[]> contents)
    {
        // What an earlier failure has left would later be written over these newer values.
        FinishBatch();
        if (contents.Count > 1)
        {
            Write(GetFile(BatchKey, _defaultFolderName), SaveSerializer.Serialize(BatchKey, contents));
            FinishBatch();
            return;
        }

        foreach (var (key, content) in contents)
        {
            WriteOrDelete(key, content);
        }
    }

    private static bool TryRead(string key, string file, Type type, out object data)
    {
        try
        {
            data = File.Exists(file) ? SaveSerializer.Deserialize(key, File.ReadAllBytes(file), type) : null;
        }
        catch (Exception e)
        {
            Logger.LogException(e, true);
            data = null;
        }

        return data != null;
    }

    /// <summary>Puts what is damaged aside for a repair, and the version before it in its place.</summary>
    private static object FallBack(string key, string file, Type type)
    {
        var previous = file + PreviousVersionSuffix;
        var isReset = !TryRead(key, previous, type, out var data);
        Losses.Add(new SharedLoss(key, isReset));
        try
        {
            foreach (var damaged in (isReset ? [file, previous] : new[] { file }).Where(File.Exists))
            {
                File.Move(damaged, damaged + ".damaged", overwrite: true);
            }

            if (!isReset)
            {
                File.Copy(previous, file);
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(e, true);
        }

        return data;
    }

    private static void FinishBatch()
    {
        var file = GetFile(BatchKey, _defaultFolderName);
        if (!File.Exists(file))
        {
            return;
        }

        if (TryRead(BatchKey, file, null, out var batch) && batch is Dictionary<string, byte[]> contents)
        {
            foreach (var (key, content) in contents)
            {
                WriteOrDelete(key, content);
            }
        }

        SaveFiles.DeleteFile(file);
    }

    private static void WriteOrDelete(string key, byte[] content)
    {
        if (content == null)
        {
            Delete(key, _defaultFolderName);
        }
        else
        {
            // A value that is written only once has a second version too.
            var file = GetFile(key, _defaultFolderName);
            var isFirst = !File.Exists(file);
            Write(file, content);
            if (isFirst)
            {
                SaveFiles.Write(file + PreviousVersionSuffix, content);
            }
        }
    }

    private static void Write(string file, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        SaveFiles.Write(file + TemporarySuffix, content);
        if (File.Exists(file))
        {
            SaveFiles.Replace(file + TemporarySuffix, file, file + PreviousVersionSuffix);
        }
        else
        {
            File.Move(file + TemporarySuffix, file);
        }
    }

    private static string GetFile(string fileName, string foldername) => DetermineSavePath(foldername) + DetermineSaveFileName(fileName);
}
