using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class SavedGameTests
{
    [Fact]
    public void A_loaded_game_goes_on_like_the_one_that_was_saved()
    {
        using var game = TestGame.Start();
        game.RunDays(200);
        game.Driver.SaveGame();

        var runningOn = RunAndDescribe(game);
        game.Leave();
        game.Load();
        var loaded = RunAndDescribe(game);

        AssertSame(runningOn, loaded);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void A_new_game_after_leaving_one_equals_a_fresh_start()
    {
        string fresh;
        using (var game = TestGame.Start())
        {
            fresh = RunAndDescribe(game);
        }

        using var secondGame = TestGame.Start(seed: 5);
        secondGame.RunDays(400);
        secondGame.Leave();
        secondGame.Seed = 1;
        secondGame.StartNewGame();

        AssertSame(fresh, RunAndDescribe(secondGame));
    }

    [Fact]
    public void A_whole_game_travels_as_text()
    {
        using var game = TestGame.Start();
        game.RunDays(400);
        var text = JsonConverter.ToJson(new RemoteGameSave(true));
        var runningOn = RunAndDescribe(game);
        game.Leave();

        game.StartNewGame();
        game.RunDays(20);
        game.Driver.ImportGameSave(JsonConverter.FromJson<RemoteGameSave>(text));

        AssertSame(runningOn, RunAndDescribe(game));
        Assert.Equal("", game.Failures);
    }

    [Theory]
    [InlineData(true, false, 179)]
    [InlineData(false, true, 179)]
    [InlineData(false, false, 0)]
    public void Twice_a_year_the_game_saves_itself_when_it_may_and_an_iron_one_always(bool isAutoSaveOn, bool isIron, int savedDay)
    {
        using var game = TestGame.Start();
        game.Driver.SaveGame();
        (game.Driver.GetSaveSettings().IsAutoSaveEnabled, game.Driver.GetSaveSettings().IsIronManMode) = (isAutoSaveOn, isIron);
        game.World.CurrenDayIndex = 177;

        for (var day = 178; day <= 181; day++)
        {
            game.Driver.AdvancedToNextDay();
        }

        Assert.Equal((181, savedDay), (game.Driver.CurrentDayIndex, DataContainer.Instance.GetCurrentGameSave().CurrentDayIndex));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_continues_an_iron_game_finds_its_end(bool isIron)
    {
        using var game = TestGame.Start();
        game.Driver.GetSaveSettings().IsIronManMode = isIron;
        var characters = VeyrandCharacterEngine.Instance;
        game.Player.IsPlayer = false;
        var last = characters.GetNpcs().First(npc => !npc.IsDead && !npc.IsRuling() && characters.GetExpectedHeir(npc) == null);
        last.BecomesPlayerNpc();
        game.Driver.SaveGame();

        last.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
        characters.MakeNpcDead(last, game.Driver.CurrentDayIndex);
        Assert.True(game.Driver.ShowEndIfFinished());
        game.Leave();
        game.Load();
        Assert.Equal(isIron, game.Driver.IsScenarioFinished());
    }

    [Fact]
    public void A_game_that_was_left_cannot_be_saved_over_its_slot()
    {
        using var game = TestGame.Start();
        var (driver, playerId) = (game.Driver, game.Player.Id);
        driver.SaveGame();
        game.Leave();

        Assert.Throws<InvalidOperationException>(driver.SaveGame);

        game.Load();
        Assert.Equal(playerId, game.Player.Id);
    }

    [Fact]
    public void A_full_disk_is_reported_and_the_next_save_makes_up_for_it()
    {
        using var game = TestGame.Start();
        game.Driver.SaveGame();
        game.RunDays(3);
        DataContainer.Instance.DataSaver.WaitForWrites();

        SaveFiles.BeforeStep = file => _ = file?.Contains(VeyrandGameEngine.PREFS_WORLD) == true ? throw new IOException("The disk is full") : 0;
        game.Driver.SaveGame();
        DataContainer.Instance.DataSaver.WaitForWrites();
        SaveFiles.BeforeStep = null;
        Assert.DoesNotContain(Directory.GetDirectories(SaveManager.GetFolder("")), folder => folder.EndsWith("_new", StringComparison.Ordinal));

        Assert.True(game.Driver.LastSave.IsFaulted);
        Assert.Equal(0, DataContainer.Instance.GetCurrentGameSave().CurrentDayIndex);
        Assert.True(SpinWait.SpinUntil(IsToldOfFailure, TimeSpan.FromMinutes(1)));
        game.Driver.SaveGame();
        game.Leave();
        game.Load();
        Assert.Equal(3, game.Driver.CurrentDayIndex);

        bool IsToldOfFailure()
        {
            game.Platform.MainThread.Pump();
            return game.Platform.Ui.Toasts.Contains(TranslationService.Instance.GetString("game_save_error"));
        }
    }

    [Theory]
    [InlineData("_auto", "game_save_copy_error")]
    [InlineData("PREFS_SETTINGS", "shared_save_error")]
    public void What_a_full_disk_refuses_beside_the_game_is_not_reported_as_the_game(string refused, string textKey)
    {
        using var game = TestGame.Start();
        SaveFiles.BeforeStep = file => _ = file?.Contains(refused) == true ? throw new IOException("The disk is full") : 0;
        game.Driver.SaveGame(isAutoSaveGame: true);
        DataContainer.Instance.SaveGameSettingsSync(new GameSettings());
        DataContainer.Instance.DataSaver.WaitForWrites();
        SaveFiles.BeforeStep = null;
        Assert.True(game.Driver.LastSave.IsCompletedSuccessfully);
        Assert.True(SpinWait.SpinUntil(() => GetToasts().Count > 0, TimeSpan.FromMinutes(1)));
        Assert.Equal([TranslationService.Instance.GetString(textKey)], GetToasts());

        List<string> GetToasts()
        {
            game.Platform.MainThread.Pump();
            return game.Platform.Ui.Toasts;
        }
    }

    [Fact]
    public void A_loaded_war_still_follows_the_title_that_it_is_about()
    {
        using var game = TestGame.Start();
        var foe = VeyrandCharacterEngine.Instance.GetKingdomKing(game.World.ListKingdoms.Find(kingdom => kingdom != game.Kingdom).Id);
        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(game.Player, foe, foe.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest);
        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        var war = Assert.Single(VeyrandZizedEngine.Instance.GetNpcWars(game.Player));
        Assert.Same(VeyrandCharacterEngine.Instance.GetNpcById(foe.Id).GetHighestRulingJob(), war.TargetJob);
    }

    [Fact]
    public void A_prisoner_who_kept_his_seat_on_the_council_in_an_older_game_has_lost_it_when_that_game_is_loaded()
    {
        using var game = TestGame.Start();
        var spymaster = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player)[0];
        VeyrandPrisonEngine.Instance.GetPrisonData().ImprisonNpc(spymaster.Id, game.Player.Id, 0);
        game.Player.GetAdvisorsCouncil().IntrigueAdvisorId = spymaster.Id;
        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        Assert.Null(game.Player.GetAdvisorsCouncil().IntrigueAdvisorId);
    }

    private static string RunAndDescribe(TestGame game)
    {
        RandomExtension.Seed(7);
        game.Platform.Ui.Random = new Random(7);
        game.RunDays(30);
        return game.Describe();
    }

    private static void AssertSame(string expected, string actual)
    {
        var expectedLines = expected.Split('\n');
        var actualLines = actual.Split('\n');
        for (var i = 0; i < Math.Min(expectedLines.Length, actualLines.Length); i++)
        {
            if (expectedLines[i] != actualLines[i])
            {
                Assert.Fail(
                    $"Line {i} differs:\n{string.Join('\n', expectedLines.Skip(i - 12).Take(16))}\n----\n{string.Join('\n', actualLines.Skip(i - 2).Take(6))}");
            }
        }

        Assert.Equal(expectedLines.Length, actualLines.Length);
    }
}
