using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Menu;

public sealed class FreshStartTests
{
    private const string Scenario = "long-live-the-king";

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    [Fact]
    public void A_new_game_is_the_same_after_a_game_of_any_kind_as_on_a_new_computer() => GameDriver.Play(game =>
    {
        game.WaitSeconds(0.5f);
        game.Click("Reign with him");
        game.WaitSeconds(0.3f);
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.EnterWorld();
        Assert.True(Driver.GetSaveSettings().IsTutorialInProgress);
        Leave(game);

        var starts = new List<(string Before, string[] Files)> { ("tutorial", Begin(game)) };
        foreach (var (kind, change) in new (string, Action<SaveSettings>)[]
        {
            ("iron and peaceful", settings => settings.IsIronManMode = settings.IsPeacefulMode = true),
            ("sandbox", settings => settings.IsSandboxModeEnabled = settings.HasEnabledGodMode = true),
        })
        {
            change(Driver.GetSaveSettings());
            Driver.GetSaveSettings().AreRandomEventsDisabled = true;
            for (var day = 0; day < 40; day++)
            {
                Driver.AdvancedToNextDay();
            }

            game.WaitSeconds(0.5f);
            game.CloseDialogs();
            Driver.SaveGame();
            Leave(game);
            starts.Add((kind, Begin(game)));
        }

        game.Press(Microsoft.Xna.Framework.Input.Keys.Space);
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false).IsPlayer = false;
        game.WaitSeconds(1.5f);
        game.Click("To the main menu");
        game.WaitForMenu();
        starts.Add(("ended", Begin(game)));

        game.Restart(isNewComputer: true);
        game.WaitSeconds(0.6f);
        game.Click(Text("new_game_suggest_tutorial_decline"));
        var fresh = Begin(game);
        Assert.All(starts, start => Assert.Equal($"{start.Before}: ", $"{start.Before}: " + string.Join(", ", start.Files.Except(fresh))));
        Assert.All(starts, start => Assert.Equal(fresh.Length, start.Files.Length));
    });

    [Fact]
    public void The_menu_tells_of_a_damaged_list_of_games_and_still_goes_on_with_the_last_one() => GameDriver.PlayWorld(game =>
    {
        var king = PlayerId;
        DataContainer.Instance.DataSaver.WaitForWrites();
        Array.ForEach(Directory.GetFiles(SaveManager.DetermineSavePath("Save"), "PREFS_GAME_SAVES.*"), file => File.WriteAllText(file, "moths"));
        game.Restart();
        game.Look("list-mended", 1.5f);
        Assert.Contains(game.Window.Stage.Root.SelfAndDescendants().OfType<RichLabel>(), label => label.Text?.Contains(Text("shared_loss_games")) == true);
        game.CloseDialogs();
        game.Click("ContinueButton");
        game.EnterWorld();
        Assert.Equal(king, PlayerId);
    });

    private static void Leave(GameDriver game)
    {
        game.Choose("pause_menu_quit");
        if (game.TryFind("ConfirmButton") != null)
        {
            game.Confirm();
        }

        game.WaitForMenu();
    }

    /// <summary>Begins the same game by the menu; answers the name and seal of each file of its first save but the card.</summary>
    private static string[] Begin(GameDriver game)
    {
        game.WaitSeconds(0.4f);
        if (game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().CurrentScreen is not NewGameScreen)
        {
            game.Click("New game");
            game.WaitSeconds(0.5f);
        }

        game.Click(CatalogueShelf.Get<VeyrandScenarioMetadatas>("scenarios").GetMetadataById(Scenario).GetName());
        game.WaitSeconds(0.4f);
        if (game.TryFind(Text("new_game_tutorial_recommended")) != null)
        {
            game.Confirm();
        }

        game.Click("Begin in this year");
        game.WaitSeconds(0.4f);
        game.Click("Begin");

        // After the catalogues, whose first reading draws ids, and before the world.
        game.WaitUntil(() => game.Window.Stage.SceneName == "GameScene");
        Assert.Null(Driver.World);
        RandomExtension.Seed(7);
        game.EnterWorld();
        DataContainer.Instance.DataSaver.WaitForWrites();
        return [.. Directory.GetFiles(SaveManager.GetFolder("Save_" + DataContainer.Instance.GetLastGameSaveId()), "PREFS_*.binary")
            .Where(file => !file.Contains(DataContainer.PREFS_CARD))
            .Select(file => $"{Path.GetFileName(file)} {SaveSerializer.ReadSeal(File.ReadAllBytes(file))[..8]}")];
    }
}
