using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;

namespace Veyrand.Server.Tests.Accounts;

public sealed class DeletedAccountTests : IDisposable
{
    private const string Password = "correct horse";

    private readonly TestServer server = new();
    private readonly Device desk = new();
    private readonly Device travel = new();

    private static IPlayerAuthentication User => GamePlatform.Authentication;

    [Fact]
    public void Deleting_an_account_leaves_nothing_of_its_players_and_they_come_back_as_new_ones()
    {
        using var stranger = new Device();
        stranger.Start(server);
        var strangersRows = ReadAll();

        desk.Start(server);
        Wait(GamePlatform.CloudFiles.Save("debug_vey_game", [1]));
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: true));
        LeaveTraces("Anne the Red");
        travel.Start(server);
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: false));
        LeaveTraces("Anne the Red");
        desk.Start(server);
        Wait(BackendService.Instance.DeleteAccount());

        Assert.Equal((true, false, true), (BackendService.Instance.IsLoggedIn, User.IsAccountSignedIn, User.IsSignedIn));
        var tag = BackendService.Instance.GetGamerTag();
        Assert.NotEqual(desk.Tag, tag);
        Assert.Equal((tag, ""), (LiveOpsManager.Instance.GetUserProfile().GamerTag, LiveOpsManager.Instance.GetUserProfile().DisplayName));
        Assert.Equal([stranger.Tag, tag], server.Query("SELECT tag FROM players ORDER BY rowid"));
        Assert.Empty(Directory.GetFiles(Path.Combine(server.Options.DataPath, "files")));
        server.Query($"DELETE FROM players WHERE tag = '{tag}'");
        server.Query($"DELETE FROM users WHERE name = '{tag}'");
        Assert.Equal(strangersRows, ReadAll());
    }

    [Fact]
    public void Another_computer_of_a_deleted_account_plays_on_under_its_own_tag()
    {
        travel.Start(server);
        var other = Wait(new Stranger(server.Address).SignIn());

        // The game itself says whose player this is, a moment after its login.
        WaitUntil(() => server.Query("SELECT id FROM players WHERE user_id IS NOT NULL").Any());
        server.Query("UPDATE players SET user_id = (SELECT id FROM users ORDER BY rowid DESC LIMIT 1)");
        var players = server.Query("SELECT id FROM players");
        Wait(other.Json("/auth/delete", ""));

        // The computer may have called again at once, and has a new one then.
        Assert.Empty(server.Query("SELECT id FROM players").Intersect(players));

        Wait(BackendService.Instance.PostOnOnLeaderboard("gluckshaus", 5));
        Assert.Equal([travel.Tag], server.Query("SELECT tag FROM players JOIN statistics ON player = players.id"));
    }

    [Fact]
    public void A_friend_on_whose_computer_one_had_signed_in_keeps_his_player()
    {
        desk.Start(server);
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: true));
        travel.Start(server);
        Wait(User.SignInWithAccount("bert", Password, isNewAccount: true));
        LeaveTraces("Bert the Bold");
        Wait(User.SignOut());
        Wait(LiveOpsManager.Instance.GetUserProfileOrLogin());
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: false));
        travel.Start(server);

        desk.Start(server);
        Wait(BackendService.Instance.DeleteAccount());
        Assert.DoesNotContain(desk.Tag, server.Query("SELECT tag FROM players"));

        travel.Start(server);
        Assert.Equal("Bert the Bold", Wait(IlvaneApi.GetUserProfile()).DisplayName);
        Wait(User.SignInWithAccount("bert", Password, isNewAccount: false));
        Wait(BackendService.Instance.DeleteAccount());
        Assert.DoesNotContain(travel.Tag, server.Query("SELECT tag FROM players"));
    }

    /// <summary>Anne once signed in on a computer. Bert, who plays there now, makes an account and deletes it, there or at his own computer.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_deletes_his_account_takes_the_player_of_this_computer_along_and_no_friends(bool isDeletedThere)
    {
        travel.Start(server);
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: true));
        Wait(LiveOpsManager.Instance.GetUserProfileOrLogin());
        Wait(User.SignOut());
        travel.Start(server);
        Wait(User.SignInWithAccount("bert", Password, isNewAccount: true));
        LeaveTraces("Bert the Bold");
        if (!isDeletedThere)
        {
            desk.Start(server);
            Wait(User.SignInWithAccount("bert", Password, isNewAccount: false));
        }

        Wait(BackendService.Instance.DeleteAccount());
        Assert.Equal(!isDeletedThere, server.Query("SELECT tag FROM players").Contains(travel.Tag));
    }

    public void Dispose() => server.Dispose();

    private static void LeaveTraces(string name)
    {
        var backend = BackendService.Instance;
        Assert.True(Wait(IlvaneApi.UpdateDisplayName(name)).success);
        Assert.True(Wait(IlvaneApi.JoinLegendsContestClan(1)).success);
        Assert.True(Wait(IlvaneApi.OnWeeklyEventTaskDone("2026-W02")).success);
        Assert.True(Wait(backend.UploadFile("{}")));
        Wait(GamePlatform.CloudFiles.Save("game.orv", [1, 2]));
        Wait(backend.PostOnOnLeaderboard("gluckshaus", 5));
        backend.UploadExceptions(["The well is dry"]);
        Wait(GamePlatform.Backend.SendEvent("EVENT_LOAD_GAME", []));
    }

    /// <summary>Every row of the tables that know who somebody is.</summary>
    private List<string> ReadAll() =>
    [
        .. server.Query("SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT IN ('sqlite_sequence', 'telemetry', 'contest_scores')")
            .SelectMany(table => server.Query($"SELECT '{table} ' || rowid FROM {table}")),
        .. server.Query("SELECT id FROM telemetry WHERE channel = 'PlayerEvent' AND name = 'EVENT_LOAD_GAME'"),
    ];
}
