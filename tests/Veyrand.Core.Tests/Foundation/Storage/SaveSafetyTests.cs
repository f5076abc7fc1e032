using System.Security.Cryptography;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed class SaveSafetyTests : IDisposable
{
    private const string GameId = "0f8fad5b-d9cb-469f-a165-70867728950e";
    private static readonly string[] Keys = ["PREFS_WORLD", "PREFS_NPCS", "PREFS_WARS"];

    private readonly HeadlessPlatform platform = HeadlessPlatform.Install();

    private string SlotFolder => platform.Host.PersistentDataPath + "/Veyrand/Save_" + GameId;

    public void Dispose()
    {
        SaveFiles.BeforeStep = null;
        platform.Dispose();
    }

    [Fact]
    public void A_batch_inside_another_writes_nothing_when_the_outer_one_is_given_up()
    {
        var saver = new DataSaver();
        using (saver.BeginBatch())
        {
            using (var inner = saver.BeginBatch())
            {
                saver.Save("PREFS_INNER", "kept back", false);
                inner.Commit();
            }

            saver.Save("PREFS_OUTER", "kept back", false);
        }

        saver.WaitForWrites();
        Assert.False(saver.HasData("PREFS_INNER", false) || saver.HasData("PREFS_OUTER", false));
    }

    [Fact]
    public void However_a_save_is_cut_short_one_complete_state_loads()
    {
        Save(1);
        Save(2);
        var generation = 2;
        var isKilled = true;
        for (var lastStep = 0; isKilled; lastStep++)
        {
            isKilled = !SaveUntilKilled(lastStep, saver => Write(saver, generation + 1, true));

            var loaded = Load(out var state);
            Assert.Equal(SlotState.Newest, state);
            Assert.InRange(loaded, generation, generation + 1);
            generation = loaded;
        }

        // The last round ran to its end, and nothing that the interrupted ones left behind is in the way.
        Save(generation + 1);
        Assert.Equal(generation + 1, Load(out _));
        Assert.Equal([SlotFolder, SlotFolder + "_auto"], Directory.GetDirectories(Path.GetDirectoryName(SlotFolder)).Order());
    }

    [Theory]
    [Trait("Speed", "Slow")]
    [InlineData("bit")]
    [InlineData("deleted")]
    [InlineData("exchanged")]
    [InlineData("all")]
    public void A_damaged_game_falls_back_to_its_newest_complete_state_and_stays_on_disk(string damage)
    {
        Save(1);
        foreach (var name in Keys.Append("MANIFEST").Append(Keys[0]).Select(key => key + ".binary"))
        {
            Save(2, true);
            Save(3);
            Save(4);
            Damage(damage, name);
            var before = ReadFolder(SlotFolder);

            var loaded = Load(out var state);

            Assert.Equal(state switch { SlotState.Newest => 4, SlotState.PreviousVersion => 3, SlotState.AutoSave => 2, _ => 0 }, loaded);
            Assert.Equal(before, ReadFolder(SlotFolder));

            // The game goes on from there; the damaged files are kept aside.
            Save(5);
            Assert.Equal(5, Load(out state));
            Assert.Equal(SlotState.Newest, state);
            if (loaded < 4)
            {
                Assert.Equal(before, ReadFolder(SlotFolder + "_damaged"));
            }
        }
    }

    [Fact]
    public void What_is_saved_alone_leaves_everything_else_its_version_to_fall_back_to()
    {
        Save(1);
        Save(2);
        var saver = Open();
        saver.Save("PREFS_SAVE_SETTINGS", new List<int> { 3 }, true);
        saver.WaitForWrites();
        Damage("bit", "PREFS_WARS.binary");

        Assert.Equal((1, SlotState.PreviousVersion), (Load(out var state), state));
    }

    [Theory]
    [InlineData("*.binary")]
    [InlineData("PREFS_WARS.binary")]
    public void A_game_from_a_newer_version_is_neither_taken_back_to_an_older_state_nor_overwritten(string renewed)
    {
        Save(1, true);
        Save(2);
        foreach (var file in Directory.GetFiles(SlotFolder, renewed))
        {
            // The form of a file stands behind its mark.
            var content = File.ReadAllBytes(file);
            content[3]++;
            File.WriteAllBytes(file, content);
        }

        var before = ReadFolder(SlotFolder);
        var saver = Open();
        Assert.Equal((SlotState.Newer, true), (saver.OpenSlot(), saver.HasData(Keys[0], true)));
        Assert.IsType<InvalidDataException>(Record.Exception(() => Write(saver, 3).GetAwaiter().GetResult()));
        Assert.Equal(before, ReadFolder(SlotFolder));
    }

    [Fact]
    public void A_game_without_a_readable_state_is_neither_new_nor_overwritten()
    {
        Save(1);
        Damage("all", "");
        var before = ReadFolder(SlotFolder);
        var saver = Open();

        Assert.True(saver.HasData(Keys[0], true));
        Assert.Equal(SlotState.Unreadable, saver.OpenSlot());
        var save = Write(saver, 2);

        Assert.IsType<InvalidDataException>(Record.Exception(() => save.GetAwaiter().GetResult()));
        Assert.Equal(before, ReadFolder(SlotFolder));
    }

    [Fact]
    public void A_deleted_game_leaves_nothing_but_its_last_autosave()
    {
        Save(1, true);
        Save(2);
        var saver = Open();
        saver.CopySaveFolder();

        saver.DeleteSaveFolder(GameId);

        Assert.Equal([SlotFolder + "_auto"], Directory.GetDirectories(Path.GetDirectoryName(SlotFolder), "*" + GameId + "*"));
    }

    [Fact]
    public void Values_saved_together_change_together()
    {
        var saver = new DataSaver();
        using (var batch = saver.BeginBatch(false))
        {
            saver.Save("PREFS_PLAYER_GLOBAL", new List<int> { 0 }, false);
            saver.Save("PREFS_CROSS_SAVES_CHALLENGES", new List<int> { 0 }, false);
            batch.Commit();
        }

        var isKilled = true;
        for (var lastStep = 0; isKilled; lastStep++)
        {
            isKilled = !SaveUntilKilled(lastStep, killed =>
            {
                using var batch = killed.BeginBatch(false);
                killed.Save("PREFS_PLAYER_GLOBAL", new List<int> { lastStep + 1 }, false);
                killed.Save("PREFS_CROSS_SAVES_CHALLENGES", new List<int> { lastStep + 1 }, false);
                return batch.Commit();
            });

            saver = new DataSaver();
            Assert.Equal(saver.Load<List<int>>("PREFS_PLAYER_GLOBAL", false), saver.Load<List<int>>("PREFS_CROSS_SAVES_CHALLENGES", false));
        }

        Assert.True(saver.Load<List<int>>("PREFS_PLAYER_GLOBAL", false)[0] > 0);
    }

    [Fact]
    public void Values_that_a_full_disk_held_up_last_out_the_run_neither_stop_the_start_nor_come_back_over_newer_ones()
    {
        var saver = new DataSaver();
        SaveFiles.BeforeStep = file =>
        {
            if (file?.Contains("PREFS_", StringComparison.Ordinal) == true)
            {
                throw new IOException("The disk is full");
            }
        };
        using (var batch = saver.BeginBatch(false))
        {
            saver.Save("PREFS_GAME_SAVES", "older", false);
            saver.Save("PREFS_PLAYER_GLOBAL", "older", false);
            batch.Commit();
        }

        saver = new DataSaver();
        Assert.Equal("older", saver.Load<string>("PREFS_GAME_SAVES", false));
        SaveFiles.BeforeStep = null;
        saver.Save("PREFS_GAME_SAVES", "newer", false);

        DataSaver.ForgetWrites();
        saver = new DataSaver();
        Assert.Equal(("newer", "older"), (saver.Load<string>("PREFS_GAME_SAVES", false), saver.Load<string>("PREFS_PLAYER_GLOBAL", false)));
    }

    [Fact]
    public void Leftovers_that_another_program_holds_keep_no_save_from_the_disk()
    {
        Save(1);
        SaveFiles.BeforeStep = step => _ = Directory.Exists(step) ? throw new UnauthorizedAccessException("Somebody else's folder") : 0;
        Save(2);
        Save(3);
        Assert.Equal((3, SlotState.Newest), (Load(out var state), state));

        // The program ends between the two moves of the next save.
        Directory.Move(SlotFolder, SlotFolder + "_old_old_old");
        Assert.Equal(3, Load(out _));

        SaveFiles.BeforeStep = null;
        Save(4);
        Assert.Equal(4, Load(out _));
        Assert.Equal(SlotFolder, Assert.Single(Directory.GetDirectories(Path.GetDirectoryName(SlotFolder), "*" + GameId + "*")));
    }

    [Fact]
    public void A_file_can_only_bring_the_games_own_objects()
    {
        object[] strangers = [new FileInfo("/etc/passwd"), new UriBuilder(), new MemoryServer(), new DataContainer(), ServerConnection.Offline()];
        foreach (var stranger in strangers)
        {
            using var content = new MemoryStream();
            using var writer = new BinaryWriter(content);
            writer.Write([0, 1]);
            writer.Write(stranger.GetType().FullName);
            writer.Write([0, 0, (byte)StoredTag.Object, 0, 0]);
            Save(1);
            File.WriteAllBytes(SlotFolder + "/PREFS_WORLD.binary", SaveSerializer.Seal("PREFS_WORLD", content.ToArray(), []));
            File.Delete(SlotFolder + "/MANIFEST.binary");

            Assert.Equal(SlotState.Newer, Open().OpenSlot());
            Assert.Contains(platform.Host.Log, line => line.Message.Contains("type", StringComparison.OrdinalIgnoreCase));
            Assert.ThrowsAny<Exception>(() => SaveSerializer.Serialize("PREFS_WORLD", stranger));
            Directory.Delete(SlotFolder, true);
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData(null)]
    [InlineData("..")]
    [InlineData("0f8fad5b-d9cb-469f-a165-70867728950e/../../x")]
    public void Odd_names_never_become_paths(string name)
    {
        var saver = new DataSaver();
        saver.Save("PREFS_SETTINGS", new GameSettings(), false);

        Assert.Throws<ArgumentException>(() => saver.DeleteSaveFolder(name));
        Assert.Throws<ArgumentException>(() => saver.Save(name, "x", false));
        Assert.False(saver.CheckSaveExists(name));
        Assert.True(saver.HasData("PREFS_SETTINGS", false));
    }

    private static DataSaver Open()
    {
        var saver = new DataSaver();
        saver.SetCurrentGameId(GameId);
        return saver;
    }

    private static void Save(int generation, bool withAutoSaveCopy = false) => Write(Open(), generation, withAutoSaveCopy).GetAwaiter().GetResult();

    private static Task Write(DataSaver saver, int generation, bool withAutoSaveCopy = false)
    {
        using var batch = saver.BeginBatch();
        foreach (var key in Keys)
        {
            saver.Save(key, Enumerable.Repeat(generation, 50).ToList(), true);
        }

        return batch.Commit(withAutoSaveCopy);
    }

    /// <summary>The generation that all keys hold; they must agree.</summary>
    private static int Load(out SlotState state)
    {
        var saver = Open();
        state = saver.OpenSlot();
        return Assert.Single(Keys.SelectMany(key => saver.Load<List<int>>(key, true)).Distinct());
    }

    /// <summary>
    /// Lets so many steps on the disk happen and none after; a file that was being written is left half done. True when the save was quicker.
    /// </summary>
    private static bool SaveUntilKilled(int lastStep, Func<DataSaver, Task> save)
    {
        var saver = Open();
        saver.OpenSlot();
        var step = 0;
        SaveFiles.BeforeStep = file =>
        {
            if (step++ >= lastStep)
            {
                if (file != null && step == lastStep + 1 && !Directory.Exists(file))
                {
                    File.WriteAllBytes(file, [86, 69, 89]);
                }

                throw new IOException("killed");
            }
        };
        Record.Exception(() => save(saver).GetAwaiter().GetResult());
        SaveFiles.BeforeStep = null;
        DataSaver.ForgetWrites();
        return step <= lastStep;
    }

    private static List<string> ReadFolder(string folder) =>
        Directory.GetFiles(folder).Order().Select(file => Path.GetFileName(file) + Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)))).ToList();

    private void Damage(string damage, string name)
    {
        var file = Path.Combine(SlotFolder, name);
        switch (damage)
        {
            case "bit":
                var content = File.ReadAllBytes(file);
                content[^5] ^= 4;
                File.WriteAllBytes(file, content);
                break;
            case "deleted":
                File.Delete(file);
                break;
            case "exchanged":
                File.Copy(Directory.GetFiles(SlotFolder).First(other => other != file), file, true);
                break;
            default:
                Array.ForEach(Directory.GetFiles(SlotFolder), each => File.WriteAllText(each, "x"));
                break;
        }
    }
}
