using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Storage;

/// <summary>
/// The players' files. On the disk each has a random name, so no key is ever part of a path. Its row is written once the file is safely on the disk,
/// and a file is deleted only once the same holds for the loss of its row: so no power cut leaves a row without its file.
/// </summary>
internal sealed partial class FileStore
{
    private const int MostFilesOfAPlayer = 40;
    private const int MostReportsOfAPlayer = 5;
    private const string NoRoom = "no_room";

    /// <summary>The room of all players goes on by this part of its size for those who were there a day ago.</summary>
    private const int PartInReserve = 8;

    private readonly Database database;
    private readonly ServerOptions options;
    private readonly string folder;
    private readonly ConcurrentDictionary<string, Arrival> arriving = [];
    private long storedBytes;

    public FileStore(Database database, ServerOptions options)
    {
        this.database = database;
        this.options = options;
        folder = Directory.CreateDirectory(Path.Combine(options.DataPath, "files")).FullName;
        Folders.Flush(options.DataPath);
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
        Refusal.Unless(size <= options.MostFileBytes, NoRoom, StatusCodes.Status413PayloadTooLarge);
        var blob = Database.NewId();
        List<string> unused = [blob];
        var arrival = arriving[blob] = new Arrival(owner, shelf, CheckKey(key), size, GetMostBytes(owner));
        try
        {
            if (FindBlob(owner, shelf, key) == null)
            {
                database.RequireRoom();
            }

            CheckRoom(arrival);
            await Receive(request.Body, blob, arrival);
            unused = database.WriteToDisk(() =>
            {
                Refusal.Unless(IsKnown(owner), "unknown_owner", StatusCodes.Status401Unauthorized);
                var gone = CheckRoom(arrival);
                gone.ForEach(old => database.Run($"DELETE FROM files WHERE blob = {old}"));
                gone.AddRange(FindBlob(owner, shelf, key) is { } replaced ? [replaced] : []);
                database.Run($"INSERT OR REPLACE INTO files VALUES ({owner}, {shelf}, {key}, {blob}, {size})");
                return gone;
            });
        }
        finally
        {
            arriving.TryRemove(blob, out _);
            unused.ForEach(DeleteBlob);
        }
    }

    public void Move(string owner, Shelf from, Shelf to, string key) => DeleteBlob(database.WriteToDisk(() =>
    {
        var replaced = FindBlob(owner, to, key);
        database.Run($"UPDATE OR REPLACE files SET shelf = {to} WHERE blob = {RequireBlob(owner, from, key)}");
        return replaced;
    }));

    public void Delete(string owner, Shelf shelf, string key) => DeleteBlob(database.WriteToDisk(() =>
    {
        var blob = RequireBlob(owner, shelf, key);
        database.Run($"DELETE FROM files WHERE blob = {blob}");
        return blob;
    }));

    /// <summary>Deletes the files of a user and his players whose rows go with them.</summary>
    public T DeleteWithOwners<T>(string user, Func<T> deleteOwners)
    {
        var (result, unused) = database.WriteToDisk(() =>
        {
            var before = database.List(
                $"SELECT blob FROM files WHERE owner IN (SELECT {user} UNION ALL SELECT id FROM players WHERE user_id = {user})",
                row => row.GetString(0));
            var result = deleteOwners();
            return (result, before.FindAll(blob => database.GetText($"SELECT blob FROM files WHERE blob = {blob}") == null));
        });
        unused.ForEach(DeleteBlob);
        return result;
    }

    [GeneratedRegex(@"\A[A-Za-z0-9_][A-Za-z0-9._-]{0,199}\z")]
    private static partial Regex KeyForm();

    private async Task Receive(Stream body, string blob, Arrival arrival)
    {
        await using (var file = File.Create(Path.Combine(folder, blob)))
        {
            var buffer = new byte[80_000];
            for (int read; (read = await body.ReadAsync(buffer)) > 0;)
            {
                CheckDisk(arrival, read);
                arrival.Received += read;
                await file.WriteAsync(buffer.AsMemory(0, read));
            }

            file.Flush(flushToDisk: true);
        }

        Folders.Flush(folder);
    }

    private HashSet<string> ListBlobs() => [.. database.List($"SELECT blob FROM files", row => row.GetString(0))];

    private string? FindBlob(string owner, Shelf shelf, string key) =>
        database.GetText($"SELECT blob FROM files WHERE owner = {owner} AND shelf = {shelf} AND key = {key}");

    private string RequireBlob(string owner, Shelf shelf, string key) =>
        FindBlob(owner, shelf, key) ?? throw Unknown();

    /// <summary>The files that share their room with this one, the oldest first.</summary>
    private List<(string Blob, long Size)> FindOthers(Arrival arrival) => database.List(
        $"""
        SELECT blob, size FROM files WHERE owner = {arrival.Owner} AND (shelf = {Shelf.Reports}) = {arrival.IsReport}
            AND NOT (shelf = {arrival.Shelf} AND key = {arrival.Key}) ORDER BY rowid
        """,
        row => (row.GetString(0), row.GetInt64(1)));

    /// <summary>Refuses a file for which there is no room, and answers the old reports that have to go for a new one.</summary>
    private List<string> CheckRoom(Arrival arrival)
    {
        var (isReport, others) = (arrival.IsReport, FindOthers(arrival));
        var mostFiles = isReport ? MostReportsOfAPlayer : MostFilesOfAPlayer;
        var own = arriving.Values.Where(file => file.Owner == arrival.Owner && file.IsReport == isReport).ToList();
        var kept = others.Count;
        while (isReport && kept > 0 && !Fits())
        {
            kept--;
        }

        Refusal.Unless(Fits(), NoRoom, StatusCodes.Status413PayloadTooLarge);
        var gone = others.SkipLast(kept).ToList();
        storedBytes = database.GetNumber($"SELECT SUM(size) FROM files");
        arrival.Replaced = gone.Sum(file => file.Size)
            + database.GetNumber($"SELECT size FROM files WHERE owner = {arrival.Owner} AND shelf = {arrival.Shelf} AND key = {arrival.Key}");
        CheckDisk(arrival, arrival.Size - arrival.Received);
        return gone.ConvertAll(file => file.Blob);

        bool Fits() => kept + own.Count <= mostFiles
            && others.TakeLast(kept).Sum(file => file.Size) + own.Sum(file => file.Size) <= options.MostBytesOfAPlayer;
    }

    /// <summary>
    /// Of the files on their way only what is here counts, or a few could hold all the room by announcing much and sending nothing.
    /// What takes the place of as much or more is let in whatever the others hold.
    /// </summary>
    private void CheckDisk(Arrival arrival, long coming)
    {
        var hasRoom = (arrival.Size <= arrival.Replaced
                || storedBytes - arrival.Replaced + arriving.Values.Sum(file => file.Received) + coming <= arrival.MostBytesOfAll)
            && new DriveInfo(folder).AvailableFreeSpace - coming >= options.LeastFreeBytes;
        Refusal.Unless(hasRoom, NoRoom, StatusCodes.Status413PayloadTooLarge);
    }

    /// <summary>A crowd that comes today can't take the last room from those who were there before. An account is as old as its oldest player.</summary>
    private long GetMostBytes(string owner)
    {
        var joined = database.GetNumber($"""
            SELECT MIN(joined) FROM (SELECT joined FROM users WHERE id = {owner}
                UNION ALL SELECT joined FROM players WHERE id = {owner} OR user_id = {owner} OR owner = {owner})
            """);
        var isKnown = joined <= database.Now.AddDays(-1).ToUnixTimeMilliseconds();
        return options.MostBytesOfAllPlayers + (isKnown ? options.MostBytesOfAllPlayers / PartInReserve : 0);
    }

    // He may have deleted himself, or signed in to an account, while the file was on its way.
    private bool IsKnown(string owner) =>
        database.GetText($"SELECT id FROM users WHERE id = {owner} UNION ALL SELECT id FROM players WHERE id = {owner}") != null;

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

    /// <summary>A file on its way here, and how many of its bytes have come.</summary>
    private sealed record Arrival(string Owner, Shelf Shelf, string Key, long Size, long MostBytesOfAll)
    {
        public bool IsReport => Shelf == Shelf.Reports;

        public long Received { get; set; }

        /// <summary>The size of what goes when it has come.</summary>
        public long Replaced { get; set; }
    }
}
