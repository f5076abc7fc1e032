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

    /// <summary>The stored object; when its file is damaged, the one before it; null when neither can be read.</summary>
    public static object Load(string fileName, string foldername)
    {
        var file = GetFile(fileName, foldername);
        foreach (var version in new[] { file, file + PreviousVersionSuffix }.Where(File.Exists))
        {
            try
            {
                return SaveSerializer.Deserialize(fileName, File.ReadAllBytes(version));
            }
            catch (Exception e)
            {
                Logger.LogException(e, true);

                // The next save takes the place of this file, and the one after it that of its previous version.
                File.Copy(version, version + ".damaged", true);
            }
        }

        return null;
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

    private static void FinishBatch()
    {
        var file = GetFile(BatchKey, _defaultFolderName);
        if (!File.Exists(file))
        {
            return;
        }

        if (Load(BatchKey, _defaultFolderName) is Dictionary<string, byte[]> contents)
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
            Write(GetFile(key, _defaultFolderName), content);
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
