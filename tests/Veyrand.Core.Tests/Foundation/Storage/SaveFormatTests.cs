using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed class SaveFormatTests
{
    private const string Key = "PREFS_TEST";

    /// <summary>The archive was written once by the game of that time. It is never made anew: players have such files.</summary>
    [Fact]
    public void A_game_saved_when_types_were_named_with_their_namespaces_goes_on()
    {
        using var game = TestGame.WithoutWorld();
        using (var archive = new ZipArchive(typeof(SaveFormatTests).Assembly.GetManifestResourceStream("earlier-game.zip")))
        {
            archive.ExtractToDirectory(game.Platform.Host.PersistentDataPath + "/Veyrand", true);
        }

        Assert.Single(DataContainer.Instance.GetListGameSaves());
        game.Load();
        Assert.Equal(("bd40abd7-df76-4d8f-9590-f048490c6947", 900), (game.Player.Id, game.Driver.CurrentDayIndex));
        Assert.Equal((107, 332), (VeyrandCharacterEngine.Instance.GetNpcs().Count, new RemoteGameSave(true).ListRelationships.Count));

        game.RunDays(20);
        game.Driver.SaveGame();
        var saved = game.Describe();
        game.Leave();
        game.Load();
        Assert.Equal(saved, game.Describe());
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void No_two_stored_types_share_a_name() => Assert.Empty(StoredTypes.ByName.Where(types => types.Count() > 1).Select(types => types.Key));

    [Fact]
    public void A_type_and_its_members_are_found_by_their_former_names()
    {
        var file = SaveSerializer.Serialize(Key, new Renamed { Coins = 7, Motto = "Onward" });
        file = Replace(Replace(Replace(file, "+Renamed"u8, "+Earlier"u8), "Coins"u8, "Money"u8), "Motto"u8, "Words"u8);

        Assert.True(SaveSerializer.Deserialize(Key, file) is Renamed { Coins: 7, Motto: "Onward" });
    }

    [Fact]
    public void A_member_that_is_gone_is_passed_over_with_its_type_and_a_new_one_keeps_its_default()
    {
        var shared = new GameSettings { HasSoundEnabled = true, IsMapButtonEnabled = false, IsSacredCurDisplayed = false };
        var file = SaveSerializer.Serialize(Key, new Pair<object, GameSettings>(new Queue<GameSettings>([shared]), shared));
        file = Replace(file, "IsMapButtonEnabled"u8, "IsOldButtonEnabled"u8);
        file = Replace(file, "Queue"u8, "Stack"u8);

        // In a member that the game still has, an object that it can't make must not pass for nothing.
        Assert.Throws<NewerFileException>(() => SaveSerializer.Deserialize(Key, file));

        var pair = (Pair<object, GameSettings>)SaveSerializer.Deserialize(Key, Replace(file, "Item1"u8, "Item0"u8));
        Assert.Null(pair.Item1);
        Assert.True(pair.Item2 is { HasSoundEnabled: true, IsMapButtonEnabled: true, IsSacredCurDisplayed: false });
    }

    [Fact]
    public void Every_stored_record_has_a_constructor_to_give_it_its_defaults() =>
        Assert.DoesNotContain(StoredTypes.GetRecordsOfAGame(), type => StoredRecord.GetDefaultConstructor(type) == null);

    [Fact]
    public void Values_come_back_with_their_types_in_their_order_and_shared_as_they_were()
    {
        using var game = TestGame.WithoutWorld();
        var hero = new VeyrandHero();
        object[] plain =
        [
            -1, long.MinValue, ulong.MaxValue, (byte)200, 'ğ', true, 0.1f, double.NaN, 1.10m, "", "Şah 👑", null, SaveSettings.SaveDifficulty.Hard,
            new DateTime(2001, 2, 3, 4, 5, 6, 7, 8, DateTimeKind.Utc), TimeSpan.FromTicks(-5), Guid.NewGuid(), (1, "a"),
            new byte[] { 1, 2 }, new[] { 1.5f }, new HashSet<string> { "a" }, new Queue<int>([2, 1]),
            new List<SaveSettings.SaveDifficulty?> { null, SaveSettings.SaveDifficulty.Hard },
        ];
        var data = plain.Select((value, index) => (Key: "k" + (99 - index), Value: value)).ToDictionary();
        data["people"] = new List<VeyrandNpc> { new VeyrandReligiousLeaderNpc(), hero };
        data["hero"] = hero;
        data["itself"] = data;

        var read = (Dictionary<string, object>)SaveSerializer.Deserialize(Key, SaveSerializer.Serialize(Key, data));

        Assert.Equal(data.Keys, read.Keys);
        Assert.Equal(plain, read.Values.Take(plain.Length));
        Assert.Equal(data.Values.Select(value => value?.GetType()), read.Values.Select(value => value?.GetType()));
        var people = (List<VeyrandNpc>)read["people"];
        Assert.IsType<VeyrandReligiousLeaderNpc>(people[0]);
        Assert.Same(people[1], read["hero"]);
        Assert.Same(read, read["itself"]);
    }

    [Fact]
    public void A_save_holds_its_own_day_however_long_the_disk_takes()
    {
        using var game = TestGame.Start();
        game.RunDays(10);
        using var disk = new ManualResetEventSlim();
        SaveQueue.Run(() => disk.Wait(TimeSpan.FromMinutes(5)));

        game.Driver.SaveGame(true);
        var first = game.Describe();
        game.RunDays(60);
        game.Driver.SaveGame();
        var second = game.Describe();
        game.RunDays(5);
        Assert.False(game.Driver.LastSave.IsCompleted, "The game has waited for the disk");
        disk.Set();

        game.Leave();
        game.Load();
        Assert.Equal(second, game.Describe());
        ((DataSaver)DataContainer.Instance.DataSaver).RestoreAutoSaveFolder();
        game.Leave();
        game.Load();
        Assert.Equal(first, game.Describe());
    }

    [Fact]
    public void A_forged_file_is_refused_without_harm()
    {
        var file = SaveSerializer.Serialize(Key, new List<object> { new GameSettings(), new[] { "a" }, new Dictionary<string, int> { ["b"] = 1 } });
        Assert.Throws<NewerFileException>(() => SaveSerializer.Deserialize(Key, Replace(file, "VEY2"u8, "VEY3"u8)));
        Assert.Throws<NewerFileException>(() => SaveSerializer.Deserialize(Key, Replace(file, Name(typeof(GameSettings)), Name(typeof(DataSaver)))));
        Assert.Throws<NewerFileException>(() => SaveSerializer.Deserialize(Key, Replace(file, Name(typeof(GameSettings)), Name(typeof(UriBuilder)))));

        var emptyList = SaveSerializer.Serialize(Key, new List<object>());
        byte[] listOfOne = [(byte)StoredTag.Object, 0, 1];
        var endless = Seal([.. emptyList[..^3], .. Enumerable.Repeat(listOfOne, 500_000).SelectMany(bytes => bytes)]);
        Assert.Throws<InvalidDataException>(() => SaveSerializer.Deserialize(Key, endless));

        // As a key, a pair that holds itself would be hashed without end.
        object loop = ((object)null, 0);
        loop.GetType().GetField("Item1").SetValue(loop, loop);
        var keys = Replace(SaveSerializer.Serialize(Key, new List<object> { loop }), Name(typeof(List<>)), Name(typeof(HashSet<>)));
        Assert.Throws<NewerFileException>(() => SaveSerializer.Deserialize(Key, keys));

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var place = SaveSerializer.HeaderSize; place < file.Length; place++)
        {
            Record.Exception(() => SaveSerializer.Deserialize(Key, Seal([.. file[..place], 0xff, 0xff, 0xff, 0x7f, .. file[(place + 1)..]])));
        }

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000_000);
    }

    private static byte[] Name(Type type) => [(byte)type.Name.Length, .. Encoding.UTF8.GetBytes(type.Name)];

    private static byte[] Replace(byte[] file, ReadOnlySpan<byte> old, ReadOnlySpan<byte> replacement)
    {
        var place = file.AsSpan().IndexOf(old);
        return Seal([.. file[..place], .. replacement, .. file[(place + old.Length)..]]);
    }

    private static byte[] Seal(byte[] file)
    {
        SHA256.HashData([.. Encoding.UTF8.GetBytes(Key), .. file[SaveSerializer.HeaderSize..]]).CopyTo(file, 4);
        return file;
    }

    [Stored]
    [FormerName("Earlier")]
    private sealed class Renamed
    {
        [FormerName("Money")]
        public int Coins;

        [field: FormerName("Words")]
        public string Motto { get; set; }
    }
}
