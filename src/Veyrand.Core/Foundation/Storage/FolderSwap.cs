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
        var staging = target + StagingSuffix;
        SaveFiles.DeleteFolder(staging);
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
        var old = target + OldSuffix;
        SaveFiles.DeleteFolder(old);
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

        SaveFiles.DeleteFolder(old);
    }

    /// <summary>Brings the old folder back when the program ended between the two moves.</summary>
    public static void Recover(string target)
    {
        if (!Directory.Exists(target) && Directory.Exists(target + OldSuffix))
        {
            SaveFiles.MoveFolder(target + OldSuffix, target);
        }
    }

    /// <summary>Deletes the folder and everything that was put aside for it.</summary>
    public static void DeleteAll(string target)
    {
        // The leftovers go first: an old folder without its target would count as one to bring back.
        SaveFiles.DeleteFolder(target + OldSuffix);
        SaveFiles.DeleteFolder(target + StagingSuffix);
        SaveFiles.DeleteFolder(target + DamagedSuffix);
        SaveFiles.DeleteFolder(target);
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
