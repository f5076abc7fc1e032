using Microsoft.Data.Sqlite;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Storage;

/// <summary>
/// A game's own server has nobody who would mend its data, and without it there are no talks, letters or contests for good.
/// So what can't be read is put aside, and the server begins anew.
/// </summary>
internal static class DamagedData
{
    private const string Aside = "damaged";

    public static Database OpenOrBeginAnew(ServerOptions options)
    {
        try
        {
            var database = new Database(options);
            if (IsSound(database))
            {
                return database;
            }
        }
        catch (SqliteException exception) when (IsDamage(exception))
        {
        }

        PutAside(options.DataPath);
        return new Database(options);
    }

    private static bool IsDamage(SqliteException exception) =>
        exception.SqliteErrorCode is SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB;

    private static bool IsSound(Database database)
    {
        var isSound = false;
        try
        {
            return isSound = database.IsSound;
        }
        finally
        {
            if (!isSound)
            {
                database.Dispose();
            }
        }
    }

    // The players' files go along: without their rows they would pass for leftovers.
    private static void PutAside(string folder)
    {
        var aside = Path.Combine(folder, Aside);
        if (Directory.Exists(aside))
        {
            Directory.Delete(aside, recursive: true);
        }

        Directory.CreateDirectory(aside);
        foreach (var entry in new DirectoryInfo(folder).GetFileSystemInfos().Where(entry => entry.Name != Aside))
        {
            Directory.Move(entry.FullName, Path.Combine(aside, entry.Name));
        }
    }
}
