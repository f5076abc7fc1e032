using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Menu;

public sealed class SaveTroubleTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static DataSaver Saver => (DataSaver)DataContainer.Instance.DataSaver;

    private static string Slot => Path.TrimEndingDirectorySeparator(SaveManager.DetermineSavePath(Saver.GetFolderName(Saver.GetCurrentGameId())));

    [Fact]
    public void A_damaged_game_is_left_as_it_is_and_a_vanished_one_is_not_begun_anew() => GameDriver.PlayWorld(game =>
    {
        var slot = Slot;
        Saver.WaitForWrites();
        var files = Directory.GetFiles(slot).Order().ToList();
        var whole = files.ConvertAll(file => (File: file, Content: File.ReadAllBytes(file)));
        files.ForEach(file => File.WriteAllText(file, "moths"));
        game.RestartInMenu();
        game.Click("ContinueButton");
        game.WaitUntil(() => game.TryFind(Text("game_loading_slot_damaged")) != null);
        game.Look("slot-damaged");
        game.Confirm();
        game.WaitForMenu();
        Saver.WaitForWrites();
        Assert.Equal(files, Directory.GetFiles(slot).Order());
        Assert.All(files, file => Assert.Equal("moths", File.ReadAllText(file)));

        // The form of a file stands behind its mark of three letters.
        whole.ForEach(pair => File.WriteAllBytes(pair.File, [.. pair.Content[..3], (byte)'9', .. pair.Content[4..]]));
        game.Click("ContinueButton");
        game.WaitUntil(() => game.TryFind(Text("game_save_newer")) != null);
        game.Look("slot-newer");
        game.Confirm();
        game.WaitForMenu();

        Directory.Delete(slot, true);
        game.Click("ContinueButton");
        game.Find(Text("main_menu_continue_error"));
        game.Click(Text("main_menu_load_game"));
        game.WaitUntil(() => game.TryFind(Text("main_menu_continue_error")) == null);
        game.Click(game.PlaceOf(game.Get<GameSaveCell>().Widget));
        game.Look("slot-vanished", 1f);
        game.Find(Text("main_menu_continue_error"));
        game.Get<LoadGamesScreen>();
        Assert.False(Directory.Exists(slot));
    });

    [Fact]
    public void A_broken_file_of_the_game_itself_is_not_blamed_on_the_saved_game() => GameDriver.PlayWorld(game =>
    {
        Driver.SaveGame();
        Saver.WaitForWrites();
        game.RestartInMenu();
        var whole = GamePlatform.Assets;
        GamePlatform.Assets = new BrokenContent(whole);
        game.Click("ContinueButton");
        game.WaitUntil(() => game.TryFind(Text("program_fault")) != null);
        Assert.Equal("MainMenuScene", game.Window.Stage.SceneName);
        game.Look("content-broken");
        Assert.Contains("traits.json", Assert.Single(game.Failures));
        game.Failures.Clear();
        game.Confirm();

        GamePlatform.Assets = whole;
        game.Click("ContinueButton");
        game.EnterWorld();
    });

    [Fact]
    public void A_game_goes_on_when_the_records_it_speaks_of_are_gone() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var province = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        var units = province.ListCounties[0].GetListMilitiaUnitIds();
        Enumerable.Range(0, units.Count).ToList().ForEach(place => units[place] = "gone");
        Driver.World.GetKingdomById(player.CurrentKingdomId).MainReligionId = "gone";

        game.OpenScreen(AdvisorsScreen.GetScreenLink());
        game.Get<AdvisorsScreen>();
        game.OpenScreen(CountyArmyScreen.GetScreenLink(), new CountyDetailsArgs(player.CurrentKingdomId, province.MapProvinceId, province.ListCounties[0].Id));
        game.Get<CountyMilitiaSlotCell>();
    });

    [Fact]
    public void A_save_that_fails_is_not_called_saved_and_nobody_leaves_by_it_unwarned() => GameDriver.PlayWorld(game =>
    {
        // A file stands where the new folder is to be put together.
        Saver.WaitForWrites();
        var obstacle = Slot + "_new";
        File.WriteAllText(obstacle, "");
        game.Choose("pause_menu_save");
        game.WaitUntil(() => game.TryFind(Text("game_save_error")) != null);
        game.Look("save-failed");
        game.WaitUntil(() => game.TryFind(Text("game_save_error")) == null);
        Assert.Null(game.TryFind(Text("pause_menu_game_saved")));

        game.Click(Text("pause_menu_quit"));
        game.Confirm();
        game.WaitUntil(() => game.TryFind(Text("pause_menu_quit_unsaved")) != null);
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);

        File.Delete(obstacle);
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Gold = 4321;
        game.Click(Text("pause_menu_quit"));
        game.Confirm();
        game.WaitForMenu();
        game.Click("ContinueButton");
        game.EnterWorld();
        Assert.Equal(4321, VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Gold);
    });

    [Fact]
    public void A_save_that_fails_while_the_window_closes_keeps_it_open_and_a_game_that_cant_be_deleted_stays() => GameDriver.PlayWorld(game =>
    {
        Saver.WaitForWrites();
        using var isDiskFull = new ManualResetEventSlim();
        SaveFiles.BeforeStep = _ =>
        {
            isDiskFull.Wait(TimeSpan.FromMinutes(1));
            throw new IOException("The disk is full");
        };
        try
        {
            Driver.SaveGame();
            game.Window.Exit();
            game.WaitFrames(2);
            Assert.True(game.IsOpen);
            isDiskFull.Set();
            game.WaitUntil(() => game.TryFind(Text("pause_menu_quit_save")) != null);
            game.Look("closing-unsaved");
            game.Click(Text("pause_menu_quit_no_save"));
            game.WaitUntil(() => !game.IsOpen);

            SaveFiles.BeforeStep = null;
            game.RestartInMenu();
            game.Click(Text("main_menu_load_game"));
            game.WaitSeconds(1f);
            SaveFiles.BeforeStep = _ => throw new UnauthorizedAccessException("The folder is closed");
            game.MoveTo(game.PlaceOf(game.Get<GameSaveCell>().Widget));
            game.Press(Keys.Delete);
            game.Confirm();
            game.Look("not-deleted");
            game.Find(Text("load_games_delete_error"));
            game.Get<GameSaveCell>();
        }
        finally
        {
            SaveFiles.BeforeStep = null;
        }
    });

    [Fact]
    public void The_makers_get_one_report_after_a_failure_and_the_autosave_when_it_is_sent() => GameDriver.PlayWorld(game =>
    {
        var server = new MemoryServer().Install();
        ExceptionHandler.Instance.ShouldSendCloudSaveBugReport = true;
        game.Choose("pause_menu_save");
        game.WaitUntil(() => server.CloudFiles.Count > 0);
        Assert.True(CloudSaveHelper.IsDebugSave(server.CloudFiles.Keys.Single()));
        Assert.False(ExceptionHandler.Instance.ShouldSendCloudSaveBugReport);

        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        player.Gold = 4321;
        Driver.SaveGame(true);
        player.Gold = 1;
        Driver.SaveGame();
        game.WaitSeconds(0.4f);
        game.Click(Text("pause_menu_settings"));
        game.WaitSeconds(0.4f);
        game.Click("Help");
        game.WaitSeconds(0.4f);
        foreach (var (isCut, answer) in new[] { (true, "liveops_error_network"), (false, "settings_send_autosave_done") })
        {
            server.IsCut = isCut;
            game.Click("SendAutoSaveButton");
            game.WaitUntil(() => game.TryFind(Text(answer)) != null && game.TryFind("BusyPopup") == null);
        }

        game.Look("autosave-sent");
        var restore = CloudSaveHelper.RestoreCloudSaveFromKey(Saver, server.CloudFiles.Keys.Single(), isRestored => GameStarter.ReloadSave());
        game.WaitUntil(() => restore.IsCompleted);
        game.WaitFrames(2);
        game.EnterWorld();
        Assert.Equal(4321, VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Gold);
    });

    private sealed class BrokenContent(IAssetStore whole) : IAssetStore
    {
        public string ContentPath => whole.ContentPath;

        public string LoadText(string path) => whole.LoadText(path);

        public T LoadCatalogue<T>(string name)
            where T : class, new() => name == "traits" ? throw new InvalidDataException("traits.json: line 3") : whole.LoadCatalogue<T>(name);
    }
}
