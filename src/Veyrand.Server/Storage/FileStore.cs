using System.Text.RegularExpressions;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Storage;

/// <summary>The players' files. On the disk each has a random name, so no key is ever part of a path; its row is written once it is whole.</summary>
internal sealed partial class FileStore
{
    private const int MostFilesOfAPlayer = 40;
    private const int MostReportsOfAPlayer = 5;

    private readonly Database database;
    private readonly ServerOptions options;
    private readonly string folder;

    public FileStore(Database database, ServerOptions options)
    {
        this.database = database;
        this.options = options;
        folder = Directory.CreateDirectory(Path.Combine(options.DataPath, "files")).FullName;
        RemoveLeftovers();
    }

    public static string CheckKey(string key) => KeyForm().IsMatch(key) ? key : throw new Refusal("bad_key");

    public List<string> ListKeys(string owner, Shelf shelf) =>
        database.List($"SELECT key FROM files WHERE owner = {owner} AND shelf = {shelf} ORDER BY rowid", row => row.GetString(0));

    public Stream Open(string owner, Shelf shelf, string key) => database.Write(() =>
    {
        var path = Path.Combine(folder, RequireBlob(owner, shelf, key));
        return File.Exists(path) ? new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete) : throw Unknown();
    });

    public async Task Save(string owner, Shelf shelf, string key, HttpRequest request)
    {
        // The server reads no further than the stated length, and fails when less arrives.
        var size = request.ContentLength ?? throw new Refusal("no_length", StatusCodes.Status411LengthRequired);
        CheckRoom(FindOthers(owner, shelf, CheckKey(key)), shelf, size);
        var blob = Database.NewId();
        List<string> unused = [blob];
        try
        {
            await using (var file = File.Create(Path.Combine(folder, blob)))
            {
                await request.Body.CopyToAsync(file);
                file.Flush(flushToDisk: true);
            }

            unused = database.Write(() =>
            {
                var gone = CheckRoom(FindOthers(owner, shelf, key), shelf, size);
                gone.ForEach(old => database.Run($"DELETE FROM files WHERE blob = {old}"));
                gone.AddRange(FindBlob(owner, shelf, key) is { } replaced ? [replaced] : []);
                database.Run($"INSERT OR REPLACE INTO files VALUES ({owner}, {shelf}, {key}, {blob}, {size})");
                return gone;
            });
        }
        finally
        {
            unused.ForEach(DeleteBlob);
        }
    }

    public void Move(string owner, Shelf from, Shelf to, string key) => DeleteBlob(database.Write(() =>
    {
        var replaced = FindBlob(owner, to, key);
        database.Run($"UPDATE OR REPLACE files SET shelf = {to} WHERE blob = {RequireBlob(owner, from, key)}");
        return replaced;
    }));

    public void Delete(string owner, Shelf shelf, string key) => DeleteBlob(database.Write(() =>
    {
        var blob = RequireBlob(owner, shelf, key);
        database.Run($"DELETE FROM files WHERE blob = {blob}");
        return blob;
    }));

    /// <summary>Deletes the files whose rows go with their owners.</summary>
    public void DeleteWithOwners(Action deleteOwners) => database.Write(() =>
    {
        var before = ListBlobs();
        deleteOwners();
        return before.Except(ListBlobs()).ToList();
    }).ForEach(DeleteBlob);

    [GeneratedRegex(@"\A[A-Za-z0-9_][A-Za-z0-9._-]{0,199}\z")]
    private static partial Regex KeyForm();

    private HashSet<string> ListBlobs() => [.. database.List($"SELECT blob FROM files", row => row.GetString(0))];

    private string? FindBlob(string owner, Shelf shelf, string key) =>
        database.GetText($"SELECT blob FROM files WHERE owner = {owner} AND shelf = {shelf} AND key = {key}");

    private string RequireBlob(string owner, Shelf shelf, string key) =>
        FindBlob(owner, shelf, key) ?? throw Unknown();

    /// <summary>The files that share their room with this one, the oldest first.</summary>
    private List<(string Blob, long Size)> FindOthers(string owner, Shelf shelf, string key) => database.List(
        $"""
        SELECT blob, size FROM files
        WHERE owner = {owner} AND (shelf = {Shelf.Reports}) = {shelf == Shelf.Reports} AND NOT (shelf = {shelf} AND key = {key}) ORDER BY rowid
        """,
        row => (row.GetString(0), row.GetInt64(1)));

    /// <summary>Refuses a file for which there is no room, and answers the old reports that have to go for a new one.</summary>
    private List<string> CheckRoom(List<(string Blob, long Size)> others, Shelf shelf, long size)
    {
        var isReport = shelf == Shelf.Reports;
        var mostFiles = isReport ? MostReportsOfAPlayer : MostFilesOfAPlayer;
        var kept = others.Count;
        while (isReport && kept > 0 && !Fits())
        {
            kept--;
        }

        var hasRoom = size <= options.MostFileBytes
            && Fits()
            && database.GetNumber($"SELECT SUM(size) FROM files") + size <= options.MostBytesOfAllPlayers
            && new DriveInfo(folder).AvailableFreeSpace - size >= options.LeastFreeBytes;
        Refusal.Unless(hasRoom, "no_room", StatusCodes.Status413PayloadTooLarge);
        return [.. others.SkipLast(kept).Select(file => file.Blob)];

        bool Fits() => kept < mostFiles && others.TakeLast(kept).Sum(file => file.Size) + size <= options.MostBytesOfAPlayer;
    }

    private static Refusal Unknown() => new("unknown_file", StatusCodes.Status404NotFound);

    private void DeleteBlob(string? blob)
    {
        if (blob != null)
        {
            File.Delete(Path.Combine(folder, blob));
        }
    }

    // A young file without a row may be on its way into another process that shares the folder.
    private void RemoveLeftovers()
    {
        var known = ListBlobs();
        foreach (var file in new DirectoryInfo(folder).GetFiles())
        {
            if (!known.Contains(file.Name) && file.LastWriteTimeUtc < DateTime.UtcNow.AddHours(-1))
            {
                file.Delete();
            }
        }
    }
}
