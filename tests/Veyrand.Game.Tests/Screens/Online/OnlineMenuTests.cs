using System.Text;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Online;

public sealed class OnlineMenuTests
{
    private readonly MemoryServer server = new();

    [Fact]
    public void News_are_marked_until_they_are_read_and_offered_only_where_there_is_a_server() => GameDriver.Play(game =>
    {
        LeaveFirstStart(game);
        Assert.Null(game.TryFind("CommunityButton"));
        Assert.Null(game.TryFind("NewsButton"));

        server.IsCut = true;
        game.Restart(server: server);
        LeaveFirstStart(game);
        game.Click("NewsButton");
        game.Look("news-offline");
        game.Find("No news");
        game.Find("Load game");
        server.IsCut = false;

        server.News.Add(
            new TitleNewsItem("2", "A <b>hard</b> winter", "The passes are closed until spring.\nCaravans go by the coast.", new DateTime(2026, 12, 1)));
        server.News.Add(new TitleNewsItem("1", "The gates are open", "Fourteen ways to lose a crown.", new DateTime(2026, 9, 14)));
        game.Restart(server: server);
        LeaveFirstStart(game);
        game.Look("news-unread");
        game.Find("NewsUnreadChip");
        game.Click("NewsButton");
        game.Look("news");
        game.Find("A <b>hard</b> winter");
        game.Press(Keys.Escape);
        Assert.Null(game.TryFind("NewsUnreadChip"));

        game.Restart(server: server);
        LeaveFirstStart(game);
        Assert.Null(game.TryFind("NewsUnreadChip"));
        Assert.Single(server.Accounts);
    });

    [Fact]
    public void A_newer_version_is_offered_to_whoever_comes_back() => GameDriver.PlayWorld(game =>
    {
        server.TitleData[BackendService.LatestVersionKey] = "99.0.0";
        game.Restart(server: server);
        game.Await("UpdateAvailableButton");
        game.CloseDialogs();
        game.Look("update");
    });

    [Fact]
    public void A_bug_report_is_confirmed_only_when_it_has_arrived_and_a_cloud_save_deleted_only_when_confirmed() => GameDriver.PlayWorld(game =>
    {
        var playerId = PlayerId;
        VeyrandGameEngine.Instance.SaveGame();
        game.Restart(server: server);
        game.WaitForMenu();
        game.CloseDialogs();
        game.Click("ContinueButton");
        game.EnterWorld();
        game.OpenScreen(SettingsScreen.GetScreenLink());
        Clipboard.SetText("untouched");
        server.IsCut = true;
        game.ClickThrough("Help", "BugReportButton");
        Assert.Equal("untouched", Clipboard.GetText());
        server.IsCut = false;
        game.ClickThrough("BugReportButton");
        Assert.Contains(playerId, Encoding.UTF8.GetString(Assert.Single(server.Uploads).Value));
        Assert.Contains(BackendService.Instance.GetGamerTag(), Clipboard.GetText());

        (server.CloudFiles["first"], server.CloudFiles["second"]) = ([1], [2]);
        game.OpenScreen(CloudSavesScreen.GetScreenLink());
        game.Await("second");
        game.ClickThrough("DeleteButton");
        game.Press(Keys.Escape);
        Assert.Equal(2, server.CloudFiles.Count);
        game.ClickThrough("DeleteButton", "ConfirmButton");
        Assert.Equal(["first"], server.CloudFiles.Keys);
        Assert.Null(game.TryFind("second"));
    });

    [Fact]
    public void The_sound_stays_as_it_was_switched_when_the_program_starts_again() => GameDriver.Play(game =>
    {
        foreach (var isOn in new[] { true, false })
        {
            LeaveFirstStart(game);
            game.Click("SoundSwitch");
            Assert.Equal((isOn, isOn ? "sound-on" : "sound-off"), (FxManager.Instance.IsSoundEnabled, game.Find<Button>("SoundSwitch").Sprite));
            game.Restart();
            Assert.Equal(isOn, FxManager.Instance.IsSoundEnabled);
        }
    });

    private static void LeaveFirstStart(GameDriver game)
    {
        for (var i = 0; i < 2; i++)
        {
            game.WaitSeconds(0.5f);
            game.Press(Keys.Escape);
        }

        game.WaitSeconds(0.3f);
    }
}
