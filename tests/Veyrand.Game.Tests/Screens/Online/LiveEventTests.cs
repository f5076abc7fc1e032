using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Online;

public sealed class LiveEventTests : IDisposable
{
    private readonly TestServer server = new();

    private static LiveOpsManager LiveOps => LiveOpsManager.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache: false);

    private static int StoredDiamonds =>
        DataContainer.Instance.DataSaver.Load<VeyrandGlobalPlayerProfile>("PREFS_PLAYER_GLOBAL", useGameId: false).PremiumCurrency;

    public void Dispose()
    {
        SaveFiles.BeforeStep = null;
        server.Dispose();
    }

    [Fact]
    public void A_won_war_counts_for_legend_clan_and_week_and_a_dead_server_stops_no_day() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            BackALegendAndJoinAClan(game);
            game.OpenScreen(MpWeeklyEventScreen.GetScreenLink());
            game.Await("HeaderEventName");
            game.Press(Keys.Escape);
            WinAWar(game);
            ClaimInTheContest(game);
            MeetStrangersInTheRanking(game);
            ReadAndBurnALetter(game);
            ClaimInTheWeek(game);
            LoseTheServer(game);
        },
        "long-live-the-king",
        server: server.Address);

    [Fact]
    public void Offline_every_screen_says_so_and_closes() => GameDriver.PlayWorld(game =>
    {
        Assert.Null(game.TryFind("LegendsContestButton"));
        foreach (var link in new[] { MpLegendsContestScreen.GetScreenLink(), MpWeeklyEventScreen.GetScreenLink(), LeaderboardScreen.GetScreenLink() })
        {
            game.OpenScreen(link);
            game.ExpectToast(Text("liveops_error_network"));
            Assert.Null(game.TryFind("LoadingLayout"));
        }

        game.OpenScreen(MpInboxScreen.GetScreenLink());
        game.ExpectToast(Text("liveops_error_network"));
        game.OpenScreen(MpClanSelectionScreen.GetScreenLink());
        game.Click("JoinButton");
        game.ExpectToast(Text("liveops_error_network"));
        game.Await("JoinButton");
    });

    [Fact]
    public void The_first_click_on_the_contest_after_the_server_has_returned_opens_it_with_everything()
    {
        server.Stop();
        using var returning = new TestServer(options => options with { Urls = server.Address });
        returning.Stop();
        GameDriver.PlayWorld(
            game =>
            {
                game.Click("LegendsContestButton");
                game.ExpectToast(Text("liveops_error_network"));
                returning.Start();
                game.Click("LegendsContestButton");
                game.Await("TakeButton");
                game.Click("TakeButton");
                game.ExpectToast("You receive 20");
                game.Click("SecondLegendButton");
                game.ExpectToast("your victories count for");
                game.Await("ClanButton");
            },
            "long-live-the-king",
            server: returning.Address);
    }

    private static void BackALegendAndJoinAClan(GameDriver game)
    {
        game.Click("LegendsContestButton");
        game.Await("TakeButton");
        game.Look("online-gift");
        var diamonds = DataContainer.Instance.GetGlobalPlayerProfile().PremiumCurrency;
        game.Click("TakeButton");
        game.ExpectToast("You receive 20");
        Assert.Equal(diamonds + 20, StoredDiamonds);

        Assert.Null(game.TryFind("LeaderboardButton"));
        game.Look("online-legends");
        game.Click("SecondLegendButton");
        game.ExpectToast("your victories count for");
        game.Click("ClanButton");
        game.WaitSeconds(0.4f);
        var first = game.Find<RichLabel>("NameLabel").Text;
        game.Click("PreviousButton");
        var clan = game.Find<RichLabel>("NameLabel").Text;
        Assert.NotEqual(first, clan);
        game.Look("online-clan");
        game.Click("JoinButton");
        game.ExpectToast("make room for you");
        Assert.Equal(clan, game.Get<MpLegendsContestScreen>().ListClanCells[0].NameLabel.Text);
        Assert.Null(game.TryFind("ClanButton"));
        game.Press(Keys.Escape);
    }

    private static void WinAWar(GameDriver game)
    {
        var enemy = VeyrandCharacterEngine.Instance.GetNpcs()
            .First(npc => !npc.IsDead && npc.CurrentKingdomId != Player.CurrentKingdomId && AvatarView.IsCrowned(npc));
        var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(
            Player, enemy, enemy.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest);
        war.SideSurrenders(isOffenseSurrendering: false);
        VeyrandZizedEngine.Instance.EndWar(war);
        game.WaitUntil(() => LiveOps.GetLegendsContestUserData(null).CurrentProgress == 1 && LiveOps.GetWeeklyEventUserData(null).CurrentProgress == 1);
        game.CloseDialogs();
    }

    private static void ClaimInTheContest(GameDriver game)
    {
        game.Click("LegendsContestButton");
        var screen = game.Get<MpLegendsContestScreen>();
        game.WaitUntil(() => screen.Legend2ScoreLabel.Text == "1");
        Assert.Equal(("0", "1"), (screen.Legend1ScoreLabel.Text, screen.ListClanCells[0].PointsLabel.Text));
        game.Look("online-contest");
        var gold = Player.Gold;
        SaveFiles.BeforeStep = file => _ = file?.Contains(VeyrandGameEngine.PREFS_WORLD) == true ? throw new IOException("The disk is full") : 0;
        game.Click("ClaimRewardButton");
        game.ExpectToast(Text("game_save_error"));
        SaveFiles.BeforeStep = null;
        Assert.Equal(gold, Player.Gold);

        game.Click("ClaimRewardButton");
        game.Await("150 gold");
        game.Click("TakeButton");
        game.WaitSeconds(0.4f);
        Assert.Equal(gold + 150, Player.Gold);
        var stored = DataContainer.Instance.DataSaver.Load<List<VeyrandNpc>>(VeyrandCharacterEngine.PREFS_NPCS, useGameId: true);
        Assert.Equal(Player.Gold, stored.Find(npc => npc.Id == Player.Id).Gold);
        Assert.Null(game.TryFind("ClaimRewardButton"));
        Assert.Equal("250", screen.RewardsCard.NextRewardLabel.Text);
        Assert.Equal(
            0,
            DataContainer.Instance.DataSaver.Load<MpLegendsContestUserData>(
                LiveOpsManager.PREFS_LIVEOPS_LEGENDS_CONTEST, useGameId: false).LastClaimedRewardIndex);
    }

    private static void ReadAndBurnALetter(GameDriver game)
    {
        game.Find("InboxChip");
        game.Click("InboxButton");
        game.Look("online-inbox");
        var letters = LiveOps.ListInboxMessages.Count;
        game.Click("CellButton");
        game.Look("online-letter");
        game.Click("DeleteButton");
        Assert.Equal(letters - 1, LiveOps.ListInboxMessages.Count);
        game.WaitUntil(() => game.Finish(IlvaneApi.GetInboxMessages()).Count == letters - 1);

        LiveOps.ListInboxMessages.Insert(0, new() { Title = "<b>Bold", Text = "One\\n<link=npc/1>two", Date = long.MaxValue, Link = "file:///etc/passwd" });
        game.WaitSeconds(0.3f);
        game.Press(Keys.Escape);
        game.Click("InboxButton");
        game.Await("<b>Bold");
        game.Click("<b>Bold");
        game.Await("<link=npc/1>two");
        Assert.Null(game.TryFind("VisitButton"));
        game.CloseDialogs();
        game.BackToMap();
    }

    private static void ClaimInTheWeek(GameDriver game)
    {
        Assert.Null(game.TryFind("WeeklyEventButton"));
        LiveOps.GetWeeklyEventUserData(null).CurrentProgress = 4;
        var gold = Player.Gold;
        foreach (var reward in new[] { "150 gold", "250 gold" })
        {
            game.OpenScreen(MpWeeklyEventScreen.GetScreenLink());
            game.Click("ClaimRewardButton");
            game.Await(reward);
            game.Click("TakeButton");
            game.Look("online-week");
            Assert.False(game.Find("ClaimRewardButton").Enabled);
            game.BackToMap();
        }

        Assert.Equal(gold + 400, Player.Gold);
    }

    private void MeetStrangersInTheRanking(GameDriver game)
    {
        var legend = LiveOps.GetContestDataFromCache().FirstLegendId;
        string[] avatars = ["{not json", """{"UserName":"<size=900%>Odo","IsCustom":false,"KingdomColor":"#2F6040","KingdomBlazonIndex":-7}"""];
        foreach (var avatar in avatars)
        {
            game.Finish(Task.Run(async () =>
            {
                var stranger = await new Stranger(server.Address).LogIn();
                await stranger.Web("contest/task", "legendId=" + legend);
                await stranger.Web("contest/task", "legendId=" + legend);
                await stranger.Status("POST", "/backend/avatar", avatar);
                return await stranger.Status("POST", "/backend/statistics/legends_contest", 2);
            }));
        }

        game.Click("LeaderboardButton");
        game.Await("King <size=900%>Odo");
        var rows = game.Get<LeaderboardScreen>().Content.ShownCells.Cast<LeaderboardCell>().ToList();
        Assert.Equal([false, false, true], rows.Select(row => row.MyPlayerFrame.Visible));
        Assert.Equal(($"3. King {Player.FirstName}", "1"), (rows[2].UserNameLabel.Text, rows[2].ScoreLabel.Text));
        game.Look("online-ranking");
        game.Press(Keys.Escape);

        game.Finish(BackendService.Instance.PostOnOnLeaderboard("kingdom_score", 77));
        game.BackToMap();
        game.OpenPauseMenu();
        game.Look("online-pause");
        game.Click("LeaderboardButton");
        game.Await("MyPlayerFrame");
        Assert.Equal("77", game.Find<RichLabel>("ScoreLabel").Text);
        game.BackToMap();
        game.CloseDialogs();
        game.Click("LegendsContestButton");
        game.WaitSeconds(0.4f);
    }

    private void LoseTheServer(GameDriver game)
    {
        server.Stop();
        game.Click("LegendsContestButton");
        game.ExpectToast(Text("liveops_error_network"));
        game.Click("LeaderboardButton");
        game.ExpectToast(Text("liveops_error_network"));
        game.Find("RewardsProgressLabel");
        game.BackToMap();
        VeyrandGameEngine.Instance.TogglePause();
        game.WaitDays(1);
    }
}
