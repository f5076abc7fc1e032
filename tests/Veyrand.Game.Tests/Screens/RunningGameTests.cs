using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Veyrand.Server.Tests.Support;
using Xunit;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Tests.Screens;

/// <summary>Whatever is opened over a running game, and however it is left: the game runs on. A new screen joins by itself.</summary>
public sealed class RunningGameTests : IDisposable
{
    private readonly TestServer server = new();
    private readonly List<string> faults = [];

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    public void Dispose() => server.Dispose();

    [Fact]
    public void Days_pass_again_however_a_page_is_left() => PlayRunningWorld(game =>
    {
        EveryScreenTests.FurnishWorld();
        var manager = game.Get<ScreenManager>();
        var pages = EveryScreenTests.FindScreens().Except([typeof(EndScenarioScreen), typeof(GameLoadingScreen)])
            .OrderBy(type => type != typeof(NpcDialogScreen)).ToList();
        var unopened = pages.ToHashSet();
        foreach (var (way, leave) in new (string, Action<AbstractScreen>)[]
        {
            ("Escape", _ => game.Press(Keys.Escape)),
            ("its arrow", page => ClickCorner(game, page, 0)),
            ("its cross", page => ClickCorner(game, page, ^1)),
            ("what its own buttons do", page => page.Finish()),
            ("the rail", _ => game.Press(Keys.F6)),
            ("the way to the map", _ => game.Get<MainBottomBarUi>().OnMapClick()),
            ("closing under an event", page =>
            {
                ShowEvent(game);
                page.Finish();
                game.WaitSeconds(0.5f);
                game.Press(Keys.Enter);
            }),
            ("Escape, its server gone", page =>
            {
                server.Stop();
                game.WaitFrames(10);

                // Some pages have left by themselves by then; on the bare map Escape opens the menu.
                if (page.IsActive)
                {
                    game.Press(Keys.Escape);
                }
            }),
        })
        {
            foreach (var type in pages)
            {
                manager.LoadScreen(EveryScreenTests.LinkOf(type), animate: true, EveryScreenTests.Prepare(type));
                game.WaitFrames(4);
                if (manager.CurrentScreen is { } page && page.GetType() == type)
                {
                    unopened.Remove(type);
                    if (page.ShouldPauseGameWhenEntering() && !Driver.IsGamePaused)
                    {
                        faults.Add($"days pass during {type.Name}");
                    }

                    leave(page);
                }

                CloseTheRest(game, manager);
                CheckTheClock($"{type.Name}, left by {way}");
            }
        }

        Assert.Empty(unopened);
    });

    [Fact]
    public void Days_pass_again_however_a_dialog_is_left() => PlayRunningWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        var menu = game.Get<MapController>().PauseMenu;
        foreach (var (dialog, open) in new (string, Action<NpcDetailsScreen>)[]
        {
            ("a question", page => page.DisplayConfirmPopup("Really?", "", shouldPauseGame: true)),
            ("a list", page => page.OpenOptionsMenu("Which?", ["This", "That"], shouldPauseGame: true, shouldUseLargeTemplate: false)),
            ("the portraits", page => page.OnAvatarClick()),
            ("the name", _ => game.Click("Rename")),
            ("the server's cover", page => page.Run(() => BusyPopup.While(page, "cloud_saves_busy", () => page.DelayAsync(700)))),
            ("the menu", _ => menu.Show()),
            ("the menu's settings", _ => OpenFromMenu(menu.OnSettingsClick)),
            ("the menu's achievements", _ => OpenFromMenu(menu.OnAchievementsClick)),
            ("the daily bonus", _ => OpenFromMenu(menu.OnDailyBonusClick)),
        })
        {
            foreach (var (way, leave) in new (string, Action)[]
            {
                ("Escape", () => game.Press(Keys.Escape)),
                ("a click beside it", () => game.Click(new Point(1270, 790))),
                ("the page's end", () => manager.GoBackToMapScreen()),
                ("Escape, after an event", () =>
                {
                    ShowEvent(game);
                    game.WaitSeconds(0.5f);
                    game.Press(Keys.Enter);
                    game.WaitSeconds(0.4f);
                    game.Press(Keys.Escape);
                }),
            })
            {
                game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
                open(game.Get<NpcDetailsScreen>());
                game.WaitSeconds(0.4f);
                Assert.True(Driver.IsGamePaused, dialog);
                leave();
                game.WaitSeconds(0.5f);
                for (var i = 0; i < 3 && (game.Window.Keys.IsDialogOpen || manager.CurrentScreen is not (null or ProvinceDetailsScreen)); i++)
                {
                    game.Press(Keys.Escape);
                    game.WaitSeconds(0.4f);
                }

                CheckTheClock($"{dialog}, left by {way}");
            }
        }

        void OpenFromMenu(Action open)
        {
            menu.Show();
            game.WaitSeconds(0.3f);
            open();
        }
    });

    /// <summary>A world whose clock runs, though a day has no end until the test is over: so nothing happens that would ask the player.</summary>
    private void PlayRunningWorld(Action<GameDriver> test) => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            Driver.DayLoopDuration = float.MaxValue;
            game.Press(Keys.Space);
            Assert.False(Driver.IsGamePaused);
            test(game);
            Assert.True(faults.Count == 0, string.Join("\n", faults));
            Driver.DayLoopDuration = 0.1f;
            game.WaitDays(1);
        },
        "long-live-the-king",
        server: server.Address);

    private void CheckTheClock(string after)
    {
        if (Driver.IsGamePaused)
        {
            Driver.TogglePause();
            Assert.False(Driver.IsGamePaused, "The clock can't run any more after " + after);
            faults.Add("the game stood still after " + after);
        }
    }

    private static void ShowEvent(GameDriver game)
    {
        var news = new VeyrandTriggerEvent
        {
            Title = "News",
            ListPossibleTexts = ["Something has happened."],
            ListChoices = [new VeyrandTriggerEvent.EventChoice { Label = "Well" }],
        };
        news.SetParameters([], Player);
        Driver.DisplayTriggerEvent(news, true);
        game.WaitFrames(2);
    }

    private static void ClickCorner(GameDriver game, AbstractScreen page, Index button)
    {
        if (page.Widget.SelfAndDescendants().OfType<CornerButtons>().FirstOrDefault(corner => corner.IsShown()) is { } corner)
        {
            game.Click(game.PlaceOf(corner.Widgets.OfType<Button>().ToList()[button]));
        }
    }

    /// <summary>Says yes to what a page asks before it goes, and closes what another one has opened. A duel ends by its own button or Escape only.</summary>
    private static void CloseTheRest(GameDriver game, ScreenManager manager)
    {
        game.WaitFrames(2);
        for (var i = 0; i < 3 && game.TryFind("ConfirmButton") != null; i++)
        {
            game.WaitSeconds(0.3f);
            game.Press(Keys.Enter);
            game.WaitSeconds(0.3f);
        }

        manager.GoBackToMapScreen();
        game.WaitFrames(2);
        if (manager.CurrentScreen is { IsFinal: true })
        {
            game.Press(Keys.Escape);
            game.WaitFrames(2);
        }

        // A page that had just closed by itself has left Escape to the menu.
        var menu = game.Get<MapController>().PauseMenu;
        if (menu.IsOpen)
        {
            menu.OnCloseClick();
        }
    }
}
