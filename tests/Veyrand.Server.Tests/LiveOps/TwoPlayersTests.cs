using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;
using Feat = Veyrand.Core.Online.LiveOpsManager.EventTaskTypes;

namespace Veyrand.Server.Tests.LiveOps;

public sealed class TwoPlayersTests : IDisposable
{
    private readonly TestServer server = new();
    private readonly Device anne = new();
    private readonly Device bert = new();

    private static LiveOpsManager LiveOps => LiveOpsManager.Instance;

    private static BackendService Backend => BackendService.Instance;

    [Fact]
    public void A_device_is_the_same_player_after_its_own_restart_and_the_servers()
    {
        var tag = anne.Start(server).Tag;
        var (id, userId) = (LiveOps.GetUserProfile().DisplayableId, GamePlatform.Authentication.PlayerId);
        Assert.Equal((tag, -1, ""), (LiveOps.GetUserProfile().GamerTag, LiveOps.GetUserProfile().ClanId, LiveOps.GetUserProfile().DisplayName));
        Assert.True(Wait(IlvaneApi.UpdateDisplayName("Ælfgifu the Red")).success);
        WaitUntil(() => server.Query("SELECT user_id FROM players").Contains(userId));

        Assert.NotEqual(tag, bert.Start(server).Tag);
        Assert.False(Wait(IlvaneApi.UpdateDisplayName("ælfgifu THE red")).success);

        // On another computer of the same account the name is one's own.
        server.Query("UPDATE players SET user_id = 'one'");
        Assert.True(Wait(IlvaneApi.UpdateDisplayName("Ælfgifu the Red")).success);
        server.Query($"UPDATE players SET user_id = '{userId}' WHERE tag = '{tag}'");
        server.Start();
        anne.Start(server);
        var profile = LiveOps.GetUserProfile();
        Assert.Equal((tag, id, "Ælfgifu the Red", userId), (anne.Tag, profile.DisplayableId, profile.DisplayName, GamePlatform.Authentication.PlayerId));
        Assert.Equal((tag, tag), (Backend.UserData["Gamertag"], GamePlatform.Authentication.PlayerName));
        Assert.Equal(2, server.Query("SELECT id FROM players").Count);
    }

    [Fact]
    public void A_contest_counts_each_won_war_for_player_legend_and_clan_and_pays_the_winners_once()
    {
        anne.Start(server);
        var contest = LiveOps.GetContestDataFromCache();
        Back(contest.FirstLegendId, clan: 2);
        WinWar("war-1", total: 1);

        // The next run has never opened the contest's screen.
        anne.Start(server);
        LiveOps.OnEventTaskDone(Feat.WarWon, "war-1");
        LiveOps.OnEventTaskDone(Feat.DuelsWon, "duel");
        WinWar("war-2", total: 2);
        Assert.Equal(2, LiveOps.GetUserProfile().ClanId);

        bert.Start(server);
        Back(contest.SecondLegendId, clan: 0);
        WinWar("war-1", total: 1);
        Wait(Backend.PostOnOnLeaderboard(LiveOpsManager.ContestStatistic, 999));
        var scores = Wait(IlvaneApi.GetLegendsContest());
        Assert.Equal([2, 1, 1, 0, 2, 0], [scores.FirstLegendScore, scores.SecondLegendScore, .. scores.ClanScores]);
        (int, string, int)[] ranking = [(1, anne.Tag, 2), (2, bert.Tag, 1)];
        Assert.Equal(ranking, GetRanking(LiveOpsManager.ContestStatistic).Select(entry => (entry.Position, entry.DisplayName, entry.Score)));
        List<BackendLeaderboardEntry> around = null;
        Wait(Backend.LoadLeaderboard(LiveOpsManager.ContestStatistic, entries => around = entries, null));
        Assert.Equal(ranking, around.Select(entry => (entry.Position, entry.DisplayName, entry.StatValue)));

        server.Clock.SetUtcNow(DateTimeOffset.FromUnixTimeMilliseconds(contest.EndDateTs));
        bert.Start(server);
        Assert.True(LiveOps.GetContestDataFromCache() is { IsFinished: true, message.Length: > 0 });
        Assert.False(Wait(IlvaneApi.OnLegendsContestTaskDone(contest.SecondLegendId)).success);
        Assert.Equal(["The contest is over", "Welcome to the lists"], Wait(IlvaneApi.GetInboxMessages()).Select(letter => letter.Title));

        server.Clock.Advance(TimeSpan.FromHours(1));
        anne.Start(server).Start(server);
        Assert.Equal(["welcome-purse", "victors-purse", "clan-purse"], Wait(GamePlatform.Backend.GetInventory()).Select(item => item.ItemId));
        Assert.Equal(-1, LiveOps.GetUserProfile().ClanId);
        Assert.Empty(GetRanking(LiveOpsManager.ContestStatistic));
        Assert.False(LiveOps.GetLegendsContestUserData(LiveOps.GetContestDataFromCache()).HasSelectedLegend);
    }

    [Fact]
    public void Of_equals_the_first_stays_ahead_and_neither_of_two_equal_legends_wins()
    {
        anne.Start(server);
        var contest = LiveOps.GetContestDataFromCache();
        Back(contest.FirstLegendId, clan: 2);
        WinWar("war", total: 1);
        server.Clock.Advance(TimeSpan.FromHours(1));
        bert.Start(server);
        Back(contest.SecondLegendId, clan: 2);
        WinWar("war", total: 1);
        server.Clock.Advance(TimeSpan.FromHours(1));
        anne.Start(server);
        Wait(Backend.PostOnOnLeaderboard(LiveOpsManager.ContestStatistic, 1));
        Assert.Equal([anne.Tag, bert.Tag], GetRanking(LiveOpsManager.ContestStatistic).Select(entry => entry.DisplayName));

        server.Clock.SetUtcNow(DateTimeOffset.FromUnixTimeMilliseconds(contest.EndDateTs));
        foreach (var player in new[] { anne, bert })
        {
            player.Start(server);
            Assert.Equal(["welcome-purse", "clan-purse"], Wait(GamePlatform.Backend.GetInventory()).Select(item => item.ItemId));
        }
    }

    [Fact]
    public void A_weekly_event_counts_its_own_kind_of_task_until_Sunday_night()
    {
        anne.Start(server);
        var week = Wait(LiveOps.LoadWeeklyEventDataFromServer());
        Assert.Equal(("2026-W02", Feat.WarWon), (week.Event.Id, week.Event.ScoringActionType));
        Assert.Equal(new DateTimeOffset(2026, 1, 12, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds(), week.EndEventTime);
        LiveOps.OnEventTaskDone(Feat.SpellsCast, "spell");
        LiveOps.OnEventTaskDone(Feat.WarWon, "war");
        WaitUntil(() => LiveOps.GetWeeklyEventUserData(week).CurrentProgress == 1);
        LiveOps.OnEventTaskDone(Feat.WarWon, "war");
        LiveOps.OnEventTaskDone(Feat.WarWon, "another war");
        WaitUntil(() => LiveOps.GetWeeklyEventUserData(week).CurrentProgress == 2 && GetRanking(LiveOpsManager.WeeklyStatistic)[0].Score == 2);

        bert.Start(server);
        Assert.Equal((anne.Tag, 2), GetRanking(LiveOpsManager.WeeklyStatistic).Select(entry => (entry.DisplayName, entry.Score)).Single());
        anne.Start(server);
        Assert.Equal(2, LiveOps.GetWeeklyEventUserData(week).CurrentProgress);

        server.Clock.SetUtcNow(DateTimeOffset.FromUnixTimeMilliseconds(week.EndEventTime));
        anne.Host.Language = "tr";
        anne.Start(server);
        Assert.False(Wait(IlvaneApi.OnWeeklyEventTaskDone(week.Event.Id)).success);
        var next = Wait(LiveOps.LoadWeeklyEventDataFromServer());
        Assert.Equal(
            (Feat.DuelsWon, "Atılan eldivenler", 0),
            (next.Event.ScoringActionType, next.Event.GetTitle(), LiveOps.GetWeeklyEventUserData(next).CurrentProgress));
    }

    [Fact]
    public void A_paused_weekly_event_is_shown_but_counts_nothing()
    {
        using var paused = new TestServer(options => options with { IsWeeklyEventPaused = true });
        anne.Start(paused);
        var week = Wait(LiveOps.LoadWeeklyEventDataFromServer());
        Assert.Equal((true, false, false), (week.success, week.IsEnabled, Wait(IlvaneApi.OnWeeklyEventTaskDone(week.Event.Id)).success));
    }

    [Fact]
    public void A_referral_pays_both_players_once_and_the_letter_comes_in_the_readers_language()
    {
        anne.Host.Language = "fr";
        anne.Start(server);
        bert.Start(server);
        Assert.Equal(
            [false, false, true, false], new[] { "NOBODY1", bert.Tag, anne.Tag, anne.Tag }.Select(tag => Wait(IlvaneApi.UseReferralCode(tag)).success));
        bert.Start(server);
        Assert.Equal(("true", 50), (Backend.UserReadOnlyData["isReferrer"], LiveOps.GetUserProfile().DiamondsToClaim));

        anne.Start(server);
        Assert.Empty(Backend.UserReadOnlyData);
        Assert.Equal(50, Wait(IlvaneApi.ClaimDiamonds()).Points);
        Assert.Equal("Aucun diamant ne vous attend.", Wait(IlvaneApi.ClaimDiamonds()).message);
        var letters = Wait(IlvaneApi.GetInboxMessages());
        Assert.StartsWith(bert.Tag + " nous rejoint", letters[0].Text);
        Wait(IlvaneApi.SetInboxReadStatus(letters[0].Id));
        Wait(IlvaneApi.DeleteInboxMessage(letters[1].Id));
        Assert.Equal([(letters[0].Id, true)], Wait(IlvaneApi.GetInboxMessages()).Select(letter => (letter.Id, letter.IsRead)));

        anne.Host.Language = "en";
        anne.Start(server);
        Assert.Equal("Somebody speaks well of you", Wait(IlvaneApi.GetInboxMessages())[0].Title);
    }

    [Fact]
    public void News_stay_unread_until_their_screen_has_loaded_them()
    {
        foreach (var (isSilent, count, isUnread) in new[] { (true, 1, true), (false, 3, false), (true, 1, false) })
        {
            anne.Start(server);
            Wait(Backend.LoadNews(null, null, isSilent));
            Assert.Equal((count, isUnread), (Backend.ListNewsItems.Count, Backend.HasUnreadNews(Backend.ListNewsItems[0])));
        }
    }

    [Fact]
    public void A_game_left_open_over_night_is_online_at_once_and_its_first_victory_counts()
    {
        anne.Start(server);
        var contest = LiveOps.GetContestDataFromCache();
        Back(contest.FirstLegendId, clan: 2);
        server.Clock.Advance(TimeSpan.FromDays(1));
        LiveOps.OnEventTaskDone(Feat.WarWon, "war");
        var letters = IlvaneApi.GetInboxMessages();
        var upload = GamePlatform.CloudFiles.Save("game", [1, 2, 3]);
        Assert.Equal(anne.Tag, Wait(IlvaneApi.GetUserProfile()).GamerTag);
        Assert.NotEmpty(Wait(letters));
        Wait(upload);
        Assert.Equal(["game"], Wait(CloudSaveHelper.ListPlayerFiles()));
        WaitUntil(() => LiveOps.GetLegendsContestUserData(null).CurrentProgress == 1);
        Assert.Equal(1, Wait(IlvaneApi.GetLegendsContest()).FirstLegendScore);
    }

    [Fact]
    public void A_game_left_open_beyond_the_end_of_a_contest_backs_nobody_in_the_next_one()
    {
        anne.Start(server);
        var contest = LiveOps.GetContestDataFromCache();
        Back(contest.SecondLegendId, clan: 2);
        server.Clock.SetUtcNow(DateTimeOffset.FromUnixTimeMilliseconds(contest.EndDateTs).AddHours(1));
        var next = Wait(IlvaneApi.GetLegendsContest());
        Assert.Equal((true, contest.SecondLegendId), (next.Id != contest.Id, next.FirstLegendId));

        LiveOps.OnEventTaskDone(Feat.WarWon, "war");
        WaitUntil(() => LiveOps.GetContestDataFromCache().Id == next.Id);
        Back(next.SecondLegendId, clan: 2);
        WinWar("another war", total: 1);
    }

    [Fact]
    public void Files_meant_for_an_account_that_has_let_the_device_go_reach_nobody_else()
    {
        anne.Start(server);
        Wait(GamePlatform.Authentication.SignInWithAccount("anne", "correct horse", isNewAccount: true));
        server.Clock.Advance(TimeSpan.FromDays(91));
        Assert.Throws<HttpRequestException>(() => Wait(GamePlatform.CloudFiles.Save("game", [1])));
        Assert.False(GamePlatform.Authentication.IsAccountSignedIn);
        Assert.Empty(Wait(CloudSaveHelper.ListPlayerFiles()));
    }

    public void Dispose()
    {
        bert.Dispose();
        anne.Dispose();
        server.Dispose();
    }

    private static List<MpLeaderboardEntry> GetRanking(string name) => Wait(IlvaneApi.GetLeaderboardEntries(name)).ListEntries;

    private static void Back(string legend, int clan)
    {
        LiveOps.GetLegendsContestUserData(LiveOps.GetContestDataFromCache()).OnLegendSelected(legend);
        LiveOps.SaveLegendsContestUserData();
        Assert.True(Wait(IlvaneApi.JoinLegendsContestClan(clan)).success);
    }

    private static void WinWar(string warId, int total)
    {
        LiveOps.OnEventTaskDone(Feat.WarWon, warId);
        WaitUntil(() => LiveOps.GetLegendsContestUserData(null).CurrentProgress == total);
        WaitUntil(() => GetRanking(LiveOpsManager.ContestStatistic).Exists(entry => entry.DisplayName == Backend.GetGamerTag() && entry.Score == total));
    }
}
