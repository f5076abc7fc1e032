using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Menu;

public sealed class MenuTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    [Fact]
    public void Two_games_are_begun_played_left_loaded_and_deleted_and_all_is_found_again_after_a_restart() => GameDriver.Play(game =>
    {
        game.Look("first-start");
        game.Click("Reign with him");
        game.Look("loading", 0.3f);
        game.Press(Keys.Escape);
        game.EnterWorld();
        var firstKing = PlayerId;
        game.Choose("pause_menu_quit");
        game.WaitForMenu();
        Assert.Null(game.TryFind("WelcomePopup"));

        game.Click("New game");
        game.Look("new-game");
        game.Click("Other lives");
        game.WaitSeconds(0.4f);
        game.Click("The gardener king");
        game.WaitSeconds(0.4f);
        Assert.True(game.Find<Toggle>("PeacefulModeToggle").IsOn);
        game.Look("difficulty-peaceful");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        game.Click("History");
        game.WaitSeconds(0.4f);
        game.Click(CatalogueShelf.Get<VeyrandScenarioMetadatas>("scenarios").GetMetadataById("long-live-the-king").GetName());
        game.WaitSeconds(0.4f);
        game.Press(Keys.Right);
        game.Look("year");
        var year = game.Find<RichLabel>("YearLabel").Text;
        game.Click("Begin in this year");
        game.WaitSeconds(0.4f);
        game.Click("Very hard");
        game.Click("PeacefulModeToggle");
        game.Look("difficulty");
        game.Click("Begin");
        game.EnterWorld();
        Assert.Equal(year, $"{Driver.World.GetCurrentYear()}");
        Assert.True(Driver.GetSaveSettings() is { Difficulty: SaveSettings.SaveDifficulty.VeryHard, IsPeacefulMode: true });
        Driver.GetSaveSettings().AreRandomEventsDisabled = true;
        game.Press(Keys.Space);
        game.WaitUntil(() => Driver.CurrentDayIndex > 0);
        game.Choose("pause_menu_save");
        game.WaitUntil(() => game.TryFind("Game saved") != null);
        game.Look("pause-menu");
        var (secondKing, day) = (PlayerId, Driver.CurrentDayIndex);

        // The program is closed with the settings still open.
        game.Click("Settings");
        game.WaitSeconds(0.5f);
        game.Click("BatterySaverToggle");
        game.Look("settings");
        game.Click("This game");
        game.WaitSeconds(0.4f);
        game.Click("RivalryToggle");
        var hasRivals = game.Find<Toggle>("RivalryToggle").IsOn;
        game.Look("settings-game");
        game.Restart("fr");

        game.Look("welcome", 1.3f);
        game.Find("WelcomePopup");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        game.Click("ChangeLanguageButton");
        game.Look("menu-french", 1.3f);
        game.Find(Text("main_menu_translations_warning"));
        game.Click("ContinueButton");
        game.EnterWorld();
        Assert.Equal((secondKing, day, hasRivals), (PlayerId, Driver.CurrentDayIndex, Driver.GetSaveSettings().IsRivalryEnabled));
        Assert.Equal(30, GamePlatform.Host.TargetFrameRate);
        game.Restart("fr");

        game.WaitSeconds(1.3f);
        Assert.Null(game.TryFind("WelcomePopup"));
        game.Click("Charger");
        game.Look("load-games");
        game.MoveTo(game.PlaceOf(game.Find<ListView>("Content").ShownCells.First().Widget));
        game.Press(Keys.Delete);
        game.Look("delete");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        Assert.Equal(2, DataContainer.Instance.GetListGameSaves().Count);
        game.Press(Keys.Delete);
        game.Confirm();
        Assert.Equal(DataContainer.Instance.GetListGameSaves().Single().GameId, DataContainer.Instance.GetLastGameSaveId());
        game.Click(game.PlaceOf(game.Get<GameSaveCell>().Widget));
        game.EnterWorld();
        Assert.Equal(firstKing, PlayerId);

        game.Restart();
        game.WaitForMenu();
        game.Click(Text("main_menu_load_game"));
        game.WaitSeconds(0.5f);
        game.Click("DeleteButton");
        game.Confirm();
        DataContainer.Instance.DataSaver.WaitForWrites();
        game.Press(Keys.Escape);
        game.Find("SoundSwitch");
        Assert.Null(game.TryFind("ContinueButton"));
    });

    [Fact]
    public void The_language_of_the_computer_is_offered_once_and_then_spoken_by_the_whole_menu() => GameDriver.Play(
        game =>
        {
            game.Restart("tr");
            game.Look("language", 3f);
            game.Click("Türkçe");
            game.WaitSeconds(0.5f);
            game.Click(Text("new_game_suggest_tutorial_decline"));
            game.WaitSeconds(0.4f);
            game.Press(Keys.Escape);
            game.WaitSeconds(1.3f);
            Assert.Null(game.TryFind("Load game"));
            game.Find(Text("main_menu_load_game"));

            game.Restart("tr");
            game.WaitSeconds(0.5f);
            game.Get<NewGameScreen>();
        },
        SceneNames.Gallery);

    [Fact]
    public void The_autosave_is_brought_back_only_when_there_is_one() => GameDriver.PlayWorld(game =>
    {
        game.Choose("pause_menu_settings");
        game.Click("Help");
        game.Look("settings-help");
        game.Click("Return to the last automatic save");
        game.Find("There is no automatic save");

        var gold = VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Gold;
        Driver.SaveGame(true);
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false).ChangeGold(500, null);
        Driver.SaveGame();
        game.Click("Return to the last automatic save");
        game.Confirm();
        game.EnterWorld();
        Assert.Equal(gold, VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Gold);
    });

    [Fact]
    public void The_end_of_a_game_can_only_be_left_for_the_menu() => GameDriver.PlayWorld(game =>
    {
        var king = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        VeyrandHistoryEngine.Instance.OnKingDeath(king);
        game.Press(Keys.Space);
        king.IsPlayer = false;
        game.Look("end", 1.5f);
        game.Press(Keys.Escape);
        game.Click(game.PlaceOf(game.Get<MainBottomBarUi>().MainButtons[0]));
        game.Click(new Microsoft.Xna.Framework.Point(900, 400));
        game.WaitSeconds(0.5f);
        game.Click("The kingdoms compared");
        game.WaitSeconds(0.5f);
        game.Click(game.PlaceOf(game.Get<KingdomScoreCell>().Widget));
        game.Click(game.PlaceOf(game.Get<KingdomScoresScreen>().Widget.SelfAndDescendants().OfType<CloseButton>().First()));
        game.Click("To the main menu");
        game.WaitForMenu();
    });
}
