namespace Veyrand.Core.Foundation;

/// <summary>Puts a finished folder in the place of another one; whenever the program ends, one of the two is whole.</summary>
internal static class FolderSwap
{
    private const string StagingSuffix = "_new";
    private const string OldSuffix = "_old";
    private const string DamagedSuffix = "_damaged";

    /// <summary>Has the new content put together in an empty folder beside the target, and then in its place. One that can't be finished goes again.</summary>
    public static void Renew(string target, Action<string> fill, bool isOldDamaged = false)
    {
        Recover(target);
        var staging = ClearPlace(target, StagingSuffix);
        Directory.CreateDirectory(staging);
        try
        {
            fill(staging);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TryDelete(staging);
            throw;
        }

        Replace(staging, target, isOldDamaged);
    }

    /// <summary>Moves the source to the target. The old folder goes last; a damaged one is kept aside for a repair.</summary>
    public static void Replace(string source, string target, bool isOldDamaged = false)
    {
        Recover(target);
        var old = ClearPlace(target, OldSuffix);
        if (Directory.Exists(target))
        {
            SaveFiles.MoveFolder(target, old);
        }

        SaveFiles.MoveFolder(source, target);
        if (isOldDamaged && Directory.Exists(old))
        {
            SaveFiles.DeleteFolder(target + DamagedSuffix);
            SaveFiles.MoveFolder(old, target + DamagedSuffix);
        }

        TryDelete(old);
    }

    /// <summary>Brings the old folder back when the program ended between the two moves.</summary>
    public static void Recover(string target)
    {
        if (!Directory.Exists(target) && FindAside(target, OldSuffix) is [.., var newest])
        {
            SaveFiles.MoveFolder(newest, target);
        }
    }

    /// <summary>Deletes the folder and everything that was put aside for it.</summary>
    public static void DeleteAll(string target)
    {
        // The leftovers go first: an old folder without its target would count as one to bring back.
        FindAside(target, OldSuffix).ForEach(SaveFiles.DeleteFolder);
        FindAside(target, StagingSuffix).ForEach(SaveFiles.DeleteFolder);
        SaveFiles.DeleteFolder(target + DamagedSuffix);
        SaveFiles.DeleteFolder(target);
    }

    /// <summary>
    /// A free name beside the target. What earlier saves have left there is deleted; where that can't be done, because another program holds
    /// a file of it or it belongs to somebody else, it stays, and the new name is longer than all of them.
    /// </summary>
    private static string ClearPlace(string target, string suffix)
    {
        FindAside(target, suffix).ForEach(TryDelete);
        return (FindAside(target, suffix).LastOrDefault() ?? target) + suffix;
    }

    /// <summary>The folders that were put aside for the target, the newest last.</summary>
    private static List<string> FindAside(string target, string suffix)
    {
        var parent = Path.GetDirectoryName(target);
        return !Directory.Exists(parent) ? [] : [.. Directory.GetDirectories(parent, Path.GetFileName(target) + suffix + "*").OrderBy(folder => folder.Length)];
    }

    private static void TryDelete(string folder)
    {
        try
        {
            SaveFiles.DeleteFolder(folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(e);
        }
    }
}
