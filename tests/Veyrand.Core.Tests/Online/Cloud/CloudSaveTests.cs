/*
 * Tests uploading a game to an in-memory server, restoring it into its slot, undoing that, naming
 * archives and refusing bad ones. The constructor uploads the game at day 3, then plays and saves
 * two more days, so every test begins with a local state newer than the archive. A restore
 * replaces the slot's state but keeps the earlier one, which Undo brings back until Confirm gives
 * it up.
 */
using System.IO.Compression;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Online;

public sealed class CloudSaveTests : IDisposable
{
    /// <summary>
    /// Differs from the local save's day, 5, so the day that loads tells which of the two states is
    /// in the slot.
    /// </summary>
    private const int DayOfArchive = 3;

    private readonly TestGame game = TestGame.Start();
    private readonly MemoryServer server = new MemoryServer().Install();
    private readonly string key;
    private readonly string gameId;

    public CloudSaveTests()
    {
        game.RunDays(DayOfArchive);
        game.Driver.SaveGame();
        // Complete drives the upload to its end before the game moves on, so the archive holds day
        // 3.
        game.Platform.MainThread.Complete(CloudSaveHelper.StartCloudSave(game.World, game.Player, false, null, null, false));
        // Single also asserts that exactly one archive was uploaded.
        key = server.CloudFiles.Keys.Single();
        gameId = Container.GetLastGameSaveId();
        game.RunDays(2);
        game.Driver.SaveGame();
    }

    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public void An_archive_goes_back_into_its_own_slot_and_the_state_before_it_is_kept_until_it_has_loaded()
    {
        game.Leave();
        // A second game is now the current one, so the restore has to find its slot from the
        // archive and not from what is being played.
        game.StartNewGame();
        game.Driver.SaveGame();
        var other = Container.GetLastGameSaveId();

        Assert.True(Restore(key));
        Assert.Equal(gameId, Container.GetLastGameSaveId());
        Assert.Equal(DayOfArchive, LoadDay(gameId));
        Assert.Equal(0, LoadDay(other));

        // A second restore before the first was confirmed must not give up the player's own state.
        Assert.True(Restore(key));
        Assert.True(SlotRestore.Undo());
        // Day 5 is the state before the first restore; day 3 here would mean that the second had
        // overwritten the kept copy.
        Assert.Equal(DayOfArchive + 2, LoadDay(gameId));

        Assert.True(Restore(key));
        LoadDay(gameId);
        // Once confirmed, the kept state is gone and Undo has nothing to return to.
        SlotRestore.Confirm();
        Assert.False(SlotRestore.Undo());
        Assert.Equal(DayOfArchive, Container.GetCurrentGameSave().CurrentDayIndex);
        Assert.Equal(2, Container.GetListGameSaves().Count);
    }

    /// <summary>
    /// The last value is what the key alone can give back. Not every accented letter is lost:
    /// "Adélaïde" returns whole, while "Éric" loses its first letter.
    /// </summary>
    [Theory]
    [InlineData("Éric", "Éric", "ric")]
    [InlineData("Adélaïde", "Adélaïde", "Adélaïde")]
    [InlineData("Žofie Anna", "Žofie Anna", "ofie Anna")]
    [InlineData("Inês", "Inês", "Ins")]
    [InlineData("Anne", "Anne", "Anne")]
    public void A_ruler_keeps_the_letters_that_a_key_has_no_room_for(string name, string shownHere, string shownElsewhere)
    {
        game.Player.FirstName = name;
        game.Driver.SaveGame();
        var named = CloudSaveHelper.GetNameForCloudSaveFile(Container.DataSaver, game.World, game.Player, false);
        // Allows only printable ASCII, from space to tilde, and at least one character.
        Assert.Matches("^[ -~]+$", named);
        Assert.Equal(Describe(shownHere), CloudSaveHelper.CleanCloudFileNameForDisplay(TranslationService.Instance, named));

        // With the local list of games emptied, the same key must be read without any help from
        // this device.
        Container.SaveGameSaves([]);
        Assert.Equal(Describe(shownElsewhere), CloudSaveHelper.CleanCloudFileNameForDisplay(TranslationService.Instance, named));

        string Describe(string ruler) => TranslationService.Instance.GetString("cloud_saves_file_formatter", game.World.GetCurrentYear(), ruler);
    }

    [Fact]
    public void A_bad_archive_changes_nothing_on_the_disk()
    {
        var good = server.CloudFiles[key];
        // A write still under way would change a timestamp after the snapshot and look like damage
        // done by the restore.
        Container.DataSaver.WaitForWrites();
        var before = DescribeDisk();
        // In order: no content, a truncated file, an entry whose path climbs out of the folder, an
        // archive without its PREFS_WORLD entries, and an empty one. ToList is needed because
        // deleting entries changes the collection being walked.
        byte[][] archives =
        [
            null,
            good[..(good.Length / 2)],
            Change(good, archive => archive.CreateEntry("../Save/outside.binary")),
            Change(
                good,
                archive => archive.Entries.Where(entry => entry.Name.StartsWith("PREFS_WORLD.", StringComparison.Ordinal))
                    .ToList()
                    .ForEach(entry => entry.Delete())),
            Change(good, archive => archive.Entries.ToList().ForEach(entry => entry.Delete())),
        ];
        foreach (var archive in archives)
        {
            server.CloudFiles[key] = archive;
            Assert.False(Restore(key));
            Assert.Equal(before, DescribeDisk());
        }

        // The content is good this time, so the refusal must come from the path inside the key.
        server.CloudFiles["481_Anne--../Save.orv"] = good;
        Assert.False(Restore("481_Anne--../Save.orv"));
        Assert.Equal(before, DescribeDisk());
    }

    public void Dispose() => game.Dispose();

    private static byte[] Change(byte[] content, Action<ZipArchive> change)
    {
        using var stream = new MemoryStream();
        stream.Write(content);
        // The inner using matters: the archive writes its changes when disposed, so ToArray must
        // come after it. The last argument keeps the stream open for that call.
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Update, true))
        {
            change(archive);
        }

        return stream.ToArray();
    }

    /// <summary>
    /// Files are listed with their last write time, so even rewriting identical content counts as a
    /// change. Sorting is needed because the order of enumeration is not guaranteed.
    /// </summary>
    private static string[] DescribeDisk() =>
    [
        .. Directory.GetFileSystemEntries(GamePlatform.Host.PersistentDataPath, "*", SearchOption.AllDirectories)
            .Select(path => File.Exists(path) ? $"{path} {File.GetLastWriteTimeUtc(path).Ticks}" : path).Order(),
    ];

    private bool Restore(string name)
    {
        var answers = new List<bool>();
        game.Platform.MainThread.Complete(CloudSaveHelper.RestoreCloudSaveFromKey(Container.DataSaver, name, answers.Add));
        // Single demands that the callback answers exactly once, on failure as well as on success.
        return Assert.Single(answers);
    }

    /// <summary>
    /// Leaves the loaded game in play and its slot current, which later assertions on the current
    /// save rely on.
    /// </summary>
    private int LoadDay(string id)
    {
        game.Leave();
        Container.SetGameSaveId(id);
        game.Load();
        return game.Driver.CurrentDayIndex;
    }
}
