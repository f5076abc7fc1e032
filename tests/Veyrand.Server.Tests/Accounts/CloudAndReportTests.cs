/*
 * Exercises the game's online side against a real test server: cloud saves, accounts, bug reports,
 * exception reports, events and remote switches. A TestGame or Device plays the client, and the
 * outcome is read through the client or straight from the server's database and files folder.
 * Client services are static, so starting a device or logging in again replaces the connection
 * that later calls use. Each test has its own server, disposed at the end.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;

namespace Veyrand.Server.Tests.Accounts;

public sealed class CloudAndReportTests : IDisposable
{
    private const string Password = "correct horse";

    private readonly TestServer server = new();

    /// <summary>
    /// Read from the platform at each use, because a device started again may bring another
    /// instance.
    /// </summary>
    private static IPlayerAuthentication User => GamePlatform.Authentication;

    [Fact]
    public void A_slot_is_uploaded_changed_and_restored_identical_and_follows_its_account_to_another_store()
    {
        string uploaded;
        using (var game = TestGame.Start())
        {
            LogIn(ServerConnection.To(server.Address));
            Wait(User.SignInWithAccount("anne", Password, isNewAccount: true));
            game.RunDays(3);
            game.Driver.SaveGame();
            // Describes the game after leaving and loading it, as Restore does, so that both
            // descriptions come from a stored game and can be compared.
            game.Leave();
            game.Load();
            uploaded = game.Describe();
            Wait(CloudSaveHelper.StartCloudSave(game.World, game.Player, isDebug: false, null, Assert.True, shouldSendAutoSave: false));
            // Moves the local save five days past the uploaded one. Without this, a restore that
            // did nothing would go unnoticed.
            game.RunDays(5);
            game.Driver.SaveGame();
            Assert.Equal(uploaded, Restore(game));
        }

        // Another seed gives a different game, so an equal description afterwards must come from
        // the cloud.
        using var other = TestGame.Start(seed: 2);
        LogIn(ServerConnection.To(server.Address));
        // Before signing in, this store sees none of the account's files. The name is then given
        // in capitals, which must reach the same account.
        Assert.Empty(Wait(CloudSaveHelper.ListPlayerFiles()));
        Wait(User.SignInWithAccount("ANNE", Password, isNewAccount: false));
        Assert.Equal(uploaded, Restore(other));
    }

    [Fact]
    public void An_account_is_remembered_until_it_is_signed_out_and_takes_its_files_along_when_deleted()
    {
        using var device = new Device().Start(server);
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: true));
        Wait(GamePlatform.CloudFiles.Save("game.orv", [1, 2]));
        // Starting the device again stands for the next launch: the account must still be signed
        // in without a password.
        device.Start(server);
        Assert.Equal((true, "anne"), (User.IsAccountSignedIn, User.PlayerName));
        Wait(User.SignOut());
        device.Start(server);
        // After signing out the device is still signed in, but no longer with an account.
        Assert.Equal((true, false), (User.IsSignedIn, User.IsAccountSignedIn));

        Assert.Equal(SignInError.WrongPassword, GetRefusal("anne", "incorrect horse", isNew: false));
        // An unknown name gets the same answer as a wrong password.
        Assert.Equal(SignInError.WrongPassword, GetRefusal("nobody", Password, isNew: false));
        Assert.Equal(SignInError.NameTaken, GetRefusal("Anne", Password, isNew: true));
        Assert.Equal(SignInError.BadName, GetRefusal("<b>bert", Password, isNew: true));
        // The list forces all six attempts to run, and the last must be refused for their number
        // instead of the short password.
        Assert.Equal(SignInError.TooManyAttempts, Enumerable.Range(0, 6).Select(_ => GetRefusal("bert", "short", isNew: true)).ToList()[^1]);

        // Not even a clock that is set back locks anybody out for longer than the minute.
        server.Clock.Set(TimeSpan.FromHours(-1));
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        Wait(User.SignInWithAccount("anne", Password, isNewAccount: false));
        Wait(User.DeleteAccount());
        // Deleting the account must also remove the file saved above from the server's disk, not
        // just its row.
        Assert.Empty(Directory.GetFiles(Path.Combine(server.Options.DataPath, "files")));
        // The deleted name is now answered like one that never existed.
        Assert.Equal(SignInError.WrongPassword, GetRefusal("anne", Password, isNew: false));
    }

    [Fact]
    public void A_bug_report_arrives_as_a_whole_game_and_a_second_upload_is_refused_meanwhile()
    {
        using var game = TestGame.Start();
        LogIn(ServerConnection.To(server.Address));
        Assert.True(Wait(BackendService.Instance.UploadFile(JsonConverter.ToJson(new RemoteGameSave(forExport: true)))));

        // The database holds the name of the blob, and the content lies under that name in the
        // files folder.
        var blob = server.Query("SELECT blob FROM files WHERE key = 'debug.orv' AND shelf = 2").Single();
        var arrived = JsonConverter.FromJson<RemoteGameSave>(File.ReadAllText(Path.Combine(server.Options.DataPath, "files", blob)));
        Assert.Equal(game.World.ListKingdoms.Select(kingdom => kingdom.Id), arrived.World.ListKingdoms.Select(kingdom => kingdom.Id));
        Assert.Contains(arrived.ListNpcs, npc => npc.Id == game.Player.Id);

        var answers = new List<bool>();
        Wait(Task.WhenAll(BackendService.Instance.UploadFile([1], "one", answers.Add), BackendService.Instance.UploadFile([2], "two", answers.Add)));
        // The second upload is refused while the first is under way, so its false arrives before
        // the first one's true.
        Assert.Equal([false, true], answers);
    }

    [Fact]
    public void The_runs_one_report_goes_to_the_first_exception_that_is_not_the_networks()
    {
        using var device = new Device().Start(server);
        ExceptionHandler.Instance.Init();
        // The network error is passed over, the second exception takes the report, and the third
        // finds it already used.
        foreach (var exception in new Exception[] { new HttpRequestException("Connection refused"), new("The well is dry"), new("And the mill too") })
        {
            device.Host.WriteLog(LogKind.Exception, exception.Message, exception.ToString());
        }

        // Waits for both tables, since one may be filled before the other.
        WaitUntil(() => server.Query("SELECT id FROM reports").Count > 0 && server.Query("SELECT key FROM player_data").Contains("exceptions"));
        Assert.Contains(device.Tag, Assert.Single(server.Query("SELECT metadata FROM reports")));
        Assert.StartsWith("[\"The well is dry", server.Query("SELECT value FROM player_data WHERE key = 'exceptions'").Single());
    }

    [Fact]
    public void Events_reach_their_tables_and_switches_come_from_the_servers_configuration()
    {
        using var device = new Device().Start(server);
        var sender = DataContainer.Instance.AnalyticsSender;
        sender.CreateTriggerEvent("SCREEN_A", "SCREEN_A");
        sender.CreateTriggerEvent("SCREEN_A", "LOST");
        sender.SendEvent("SCREEN_A");
        sender.SendEvent("SCREEN_B", new() { ["day"] = 1.5 });
        // Joining a name to a null gives null in SQL, so ifnull lets events without parameters
        // still show their name.
        const string Events = "SELECT name || ifnull(parameters, '') FROM telemetry WHERE channel = 'DesignEvent'";
        WaitUntil(() => server.Query(Events).Count >= 3);
        // The number 1.5 arrives as text, and "LOST" appears among neither the design events nor
        // the breadcrumbs.
        Assert.Equal(["SCREEN_A", "SCREEN_A", """SCREEN_B{"day":"1.5"}"""], server.Query(Events));
        Assert.Equal(["SCREEN_A", "SCREEN_A"], server.Query("SELECT name FROM telemetry WHERE channel = 'Breadcrumb'"));

        // The default is false, so a true can come only from the server's configuration.
        Assert.True(sender.GetRemoteConfigBool("firebase_ai_event_reaction", defaultValue: false));
        Assert.True(sender.GetRemoteConfigBool("unity_translations", defaultValue: false));
        Assert.Equal("Two legends, two weeks", LiveOpsManager.Instance.GetCurrentIamMessage().GetTitle());
        Assert.True(DadovaService.Instance.ShouldDisplayMessage("hint", shouldIgnoreRemoteConfig: false));
        // The hint counts as shown even after a restart. The remote switch is ignored this time,
        // so it cannot be the cause of the refusal.
        device.Start(server);
        Assert.False(DadovaService.Instance.ShouldDisplayMessage("hint", shouldIgnoreRemoteConfig: true));
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Fails if the sign-in succeeds. Assert.Throws wants exactly this type, so Wait has to pass
    /// the exception on unwrapped.
    /// </summary>
    private static SignInError GetRefusal(string name, string password, bool isNew) =>
        Assert.Throws<SignInException>(() => Wait(User.SignInWithAccount(name, password, isNew))).Error;

    /// <summary>
    /// Expects exactly one file in the cloud. Restoring replaces the stored game, so the running
    /// one has to be left and loaded again before it is described.
    /// </summary>
    private static string Restore(TestGame game)
    {
        Wait(CloudSaveHelper.RestoreCloudSaveFromKey(DataContainer.Instance.DataSaver, Wait(CloudSaveHelper.ListPlayerFiles()).Single(), Assert.True));
        game.Leave();
        game.Load();
        return game.Describe();
    }
}
