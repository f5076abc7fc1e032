using Veyrand.Core.Foundation;

namespace Veyrand.League.Hosting;

/// <summary>The folder in which a league is kept: one slot of the real store, which holds all its records under one key.</summary>
/// <remarks>The store copies every file of a slot at each write; with a key for each game day and article, a day would take seconds.</remarks>
internal sealed class LeagueFolder : IDisposable
{
    public const string SlotId = "1ea60e00-0000-4000-8000-000000000001";
    private const string RecordsKey = "LEAGUE";
    private const string LockName = "league.lock";

    private readonly string path;
    private readonly FileStream lockFile;
    private DataSaver? disk;

    /// <summary>Takes the folder for this process alone.</summary>
    public LeagueFolder(string path)
    {
        this.path = path;
        try
        {
            Directory.CreateDirectory(StorePath);
            lockFile = new FileStream(Path.Combine(StorePath, LockName), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw new LeagueException($"The folder {path} can't be written, or another league is running in it: {e.Message}", e);
        }
    }

    /// <summary>One level down, so that even the kingdom game's own folder would keep its files apart from ours.</summary>
    public string StorePath => Path.Combine(Path.GetFullPath(path), "league");

    /// <summary>The stored records; none for a new league. The platform must be in place.</summary>
    public Dictionary<string, object> Read()
    {
        disk = new DataSaver();
        disk.SetCurrentGameId(SlotId);
        return disk.OpenSlot() switch
        {
            SlotState.Empty => [],
            SlotState.Newest when disk.Load<object>(RecordsKey, useGameId: true) is Dictionary<string, object> records => records,
            SlotState.Newer => throw new LeagueException($"The league in {path} was saved by a newer version of this program; nothing was changed."),
            _ => throw new LeagueException($"The league in {path} is damaged; nothing was changed."),
        };
    }

    /// <summary>Returns when all of it is on disk. Whenever the process dies, the folder holds this state or the one before.</summary>
    public void Write(Dictionary<string, object> records)
    {
        try
        {
            using var batch = disk!.BeginBatch();
            disk.Save(RecordsKey, records, useGameId: true);
            batch.Commit().GetAwaiter().GetResult();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new LeagueException($"The league can't be saved in {path}: {e.Message}", e);
        }
    }

    public void Dispose() => lockFile.Dispose();
}
