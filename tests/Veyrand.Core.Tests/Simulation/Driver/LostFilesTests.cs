using System.Text;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>A whole game and what a cleaner, a sync tool, a failing disk or a forger does to its files.</summary>
public sealed class LostFilesTests : IDisposable
{
    private const string Previous = SaveManager.PreviousVersionSuffix;

    private readonly TestGame game = TestGame.Start();

    private static DataContainer Container => DataContainer.Instance;

    private static string Slot => SaveManager.GetFolder("Save_" + Container.GetLastGameSaveId());

    public void Dispose()
    {
        SaveFiles.BeforeStep = null;
        SaveManager.TakeLosses();
        game.Dispose();
    }

    [Fact]
    public void The_first_save_of_a_game_writes_every_key_that_a_slot_is_asked_for_and_each_has_its_type()
    {
        SaveOnDay(0);
        var keys = Directory.GetFiles(Slot, "PREFS_*.binary").Select(Path.GetFileNameWithoutExtension).ToList();
        var unwritten = SavedGame.Keys.Required.Except(keys).ToList();
        var unknown = keys.FindAll(key => SavedGame.Keys.GetTypeOf(key) == typeof(object));
        Assert.True(unwritten.Count == 0, $"A new game has no {string.Join(", ", unwritten)}: in SavedGame.Keys it is not Always there, but Sometimes");
        Assert.True(unknown.Count == 0, $"Add {string.Join(", ", unknown)} to SavedGame.Keys, with the type that is saved below it");
    }

    [Theory]
    [InlineData("PREFS_WARS.binary")]
    [InlineData("*")]
    public void A_game_is_saved_whatever_is_left_of_its_folder(string lost)
    {
        SaveOnDay(1);
        game.Leave();
        game.Load();
        Array.ForEach(Directory.GetFiles(Slot, lost), File.Delete);
        if (lost == "*")
        {
            Directory.Delete(Slot);
        }

        SaveOnDay(2);
        Assert.Equal((SlotState.Newest, 2), Reload());
    }

    [Theory]
    [Trait("Speed", "Slow")]
    [InlineData("MANIFEST.binary", SlotState.Newest, 3)]
    [InlineData("MANIFEST.binary PREFS_WARS.binary", SlotState.PreviousVersion, 2)]
    [InlineData("MANIFEST.binary PREFS_WORLD.binary", SlotState.PreviousVersion, 2)]
    [InlineData("MANIFEST.binary PREFS_WARS.*", SlotState.AutoSave, 1)]
    [InlineData("*", SlotState.AutoSave, 1)]
    public void A_slot_without_its_manifest_is_believed_only_when_it_is_whole(string lost, SlotState state, int day)
    {
        SaveOnDay(1, isAutoSave: true);
        SaveOnDay(2);
        SaveOnDay(3);
        Array.ForEach([.. lost.Split(' ').SelectMany(name => Directory.GetFiles(Slot, name))], File.Delete);
        if (lost == "*")
        {
            Directory.Delete(Slot);
        }

        Assert.True(Container.DataSaver.CheckSaveExists(Container.GetLastGameSaveId()));
        Assert.Equal((state, day), Reload());
    }

    [Fact]
    public void A_file_of_another_type_is_a_damaged_one()
    {
        SaveOnDay(1);
        SaveOnDay(2);
        File.WriteAllBytes(Slot + "/PREFS_WARS.binary", SaveSerializer.Serialize("PREFS_WARS", new GameSettings()));
        File.Delete(Slot + "/MANIFEST.binary");
        Assert.Equal((SlotState.PreviousVersion, 1), Reload());
        Assert.Equal([TranslationService.Instance.GetString("game_save_damaged_previous")], game.Platform.Ui.Messages.Select(message => message.Text));
    }

    [Fact]
    public void An_archive_needs_its_manifest()
    {
        SaveOnDay(1);
        var files = Directory.GetFiles(Slot, "PREFS_*");
        var restore = SlotRestore.FromOutside(Guid.NewGuid().ToString(), folder =>
        {
            Directory.CreateDirectory(folder);
            Array.ForEach(files, file => File.Copy(file, folder + Path.GetFileName(file)));
        });
        SpinWait.SpinUntil(() =>
        {
            game.Platform.MainThread.Pump();
            return restore.IsCompleted;
        });
        Assert.IsType<InvalidDataException>(restore.Exception?.InnerException);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lost_list_of_games_is_made_anew_from_their_folders(bool hasOwnCard)
    {
        SaveOnDay(1);
        var card = Container.GetCurrentGameSave();
        if (!hasOwnCard)
        {
            Container.DataSaver.Delete(DataContainer.PREFS_CARD, true);
        }

        Damage(DataContainer.PREFS_GAME_SAVES, "", Previous);
        Damage(DataContainer.PREFS_LAST_GAME_SAVE, "", Previous);
        GameList.Mend();

        var found = Container.GetCurrentGameSave();
        Assert.Equal((card.GameId, card.ScenarioId, hasOwnCard ? card.RulerName : null), (found.GameId, found.ScenarioId, found.RulerName));
        Assert.Contains(new SharedLoss(DataContainer.PREFS_GAME_SAVES, true), SaveManager.TakeLosses());
    }

    [Fact]
    public void A_card_that_a_kill_left_behind_its_game_catches_up()
    {
        SaveOnDay(1);
        Thread.Sleep(1100);
        SaveFiles.BeforeStep = file => _ = file?.Contains(DataContainer.PREFS_GAME_SAVES) == true ? throw new IOException("killed") : 0;
        Assert.Throws<IOException>(() => SaveOnDay(2));
        SaveFiles.BeforeStep = null;
        DataSaver.ForgetWrites();
        Assert.Equal(1, Container.GetCurrentGameSave().CurrentDayIndex);

        GameList.Mend();
        Assert.Equal(2, Container.GetCurrentGameSave().CurrentDayIndex);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "", Previous)]
    public void Damaged_settings_are_told_of_once_and_survive_though_written_only_once(bool isKept, params string[] versions)
    {
        Container.SaveGameSettingsSync(new GameSettings { HasSoundEnabled = true });
        Damage(DataContainer.PREFS_SETTINGS, versions);
        foreach (var losses in new SharedLoss[][] { [new(DataContainer.PREFS_SETTINGS, !isKept)], [] })
        {
            Assert.Equal(isKept, Container.DataSaver.Load<GameSettings>(DataContainer.PREFS_SETTINGS, false)?.HasSoundEnabled == true);
            Assert.Equal(losses, SaveManager.TakeLosses());
        }
    }

    [Fact]
    public void A_write_that_fails_once_is_tried_again()
    {
        Container.DataSaver.WaitForWrites();
        SaveFiles.BeforeStep = _ =>
        {
            SaveFiles.BeforeStep = null;
            throw new IOException("A scanner holds the file");
        };
        SaveOnDay(1);
        Assert.Equal((SlotState.Newest, 1), Reload());
    }

    [Theory]
    [InlineData(12, 45_000)]
    [InlineData(0, 1_500_000)]
    public void A_small_file_cannot_take_the_memory(int tupleDepth, int count)
    {
        using var tables = new MemoryStream();
        using var writer = new BinaryWriter(tables, Encoding.UTF8);
        void WriteElement(int depth)
        {
            writer.Write(depth > 0 ? "ValueTuple`2" : tupleDepth > 0 ? nameof(Int64) : nameof(VeyrandNpc));
            writer.Write((byte)(depth > 0 ? 2 : 0));
            for (var i = 0; depth > 0 && i < 2; i++)
            {
                WriteElement(depth - 1);
            }
        }

        writer.Write([0, 2]);
        writer.Write(StoredTypes.ArrayName);
        writer.Write((byte)1);
        WriteElement(tupleDepth);
        writer.Write((byte)0);
        WriteElement(tupleDepth);
        writer.Write([0, (byte)StoredTag.Object, 0]);
        writer.Write7BitEncodedInt(count);
        var file = SaveSerializer.Seal("KEY", tables.ToArray(), [.. Enumerable.Repeat<byte[]>([(byte)StoredTag.Object, 1, 0], count).SelectMany(one => one)]);

        var before = GC.GetAllocatedBytesForCurrentThread();
        var refusal = Assert.Throws<InvalidDataException>(() => SaveSerializer.Deserialize("KEY", file));
        Assert.Contains(tupleDepth > 0 ? "larger than" : "more memory", refusal.Message);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 300_000_000);
    }

    private static void Damage(string key, params string[] versions)
    {
        Container.DataSaver.WaitForWrites();
        foreach (var file in versions.Select(version => SaveManager.DetermineSavePath("Save") + key + ".binary" + version))
        {
            var content = File.ReadAllBytes(file);
            content[^2] ^= 4;
            File.WriteAllBytes(file, content);
        }
    }

    private void SaveOnDay(int day, bool isAutoSave = false)
    {
        game.RunDays(day - game.Driver.CurrentDayIndex);
        game.Driver.SaveGame(isAutoSave);
        game.Driver.LastSave.GetAwaiter().GetResult();
    }

    private (SlotState State, int Day) Reload()
    {
        game.Leave();
        game.Load();
        return (Container.DataSaver.OpenSlot(), game.Driver.CurrentDayIndex);
    }
}
