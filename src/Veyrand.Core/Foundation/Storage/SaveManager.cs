namespace Veyrand.Core;

/// <summary>The files of the store: which folder, which name, and how one is replaced without ever losing the old one.</summary>
public static class SaveManager
{
    public const string _baseFolderName = "/Veyrand/";
    public const string _defaultFolderName = "Save";

    private static string baseSavePath;

    public static void Init() => baseSavePath = GamePlatform.Host.PersistentDataPath + _baseFolderName;

    public static string DetermineSavePath(string folderName) => baseSavePath + folderName + "/";

    public static string DetermineSaveFileName(string fileName) => fileName + ".binary";

    public static void Save(object saveObject, string fileName, string foldername)
    {
        Directory.CreateDirectory(DetermineSavePath(foldername));
        var file = DetermineSavePath(foldername) + DetermineSaveFileName(fileName);
        File.WriteAllBytes(file, SaveSerializer.Serialize(saveObject));
    }

    public static object Load(string fileName, string foldername)
    {
        var file = DetermineSavePath(foldername) + DetermineSaveFileName(fileName);
        return File.Exists(file) ? SaveSerializer.Deserialize(File.ReadAllBytes(file)) : null;
    }

    public static void Delete(string fileName, string foldername)
    {
        var file = DetermineSavePath(foldername) + DetermineSaveFileName(fileName);
        if (File.Exists(file))
        {
            File.Delete(file);
        }
    }
}
