using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Time.Testing;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Support;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;

namespace Veyrand.Server.Tests.Hosting;

public sealed class BadLineTests : IDisposable
{
    private static readonly Dictionary<string, RequestDelegate> Troubles = new()
    {
        ["stopped"] = null,
        ["hanging"] = Trouble.Hang,
        ["status 500"] = Trouble.Fail,
        ["no JSON"] = Trouble.Babble,
        ["breaking off"] = Trouble.BreakOff,
    };

    private readonly Trouble trouble = new();
    private readonly FakeTimeProvider clock = new();
    private readonly TestServer server;

    public BadLineTests() => server = new TestServer(trouble.Install);

    public static TheoryData<string> Kinds => [.. Troubles.Keys];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_call_ends_within_its_time_out_while_the_days_go_on_and_nothing_local_is_lost(string kind)
    {
        using var game = TestGame.Start();
        Connect();
        var (backend, liveOps) = (BackendService.Instance, LiveOpsManager.Instance);
        var contest = liveOps.GetContestDataFromCache();
        var record = liveOps.GetLegendsContestUserData(contest);
        record.OnLegendSelected(contest.FirstLegendId);
        game.Driver.SaveGame();
        var slot = DataContainer.Instance.GetLastGameSaveId();
        trouble.Answer = Troubles[kind];
        if (kind == "stopped")
        {
            server.Stop();
        }

        var told = new List<bool>();
        var image = IlvaneApi.GenerateMatchmakingImage("portrait_male_europe_1");
        Task[] failing =
        [
            .. CallEveryEndpoint(game).Select(call => call()),
            liveOps.GetUserProfileOrLogin(), CloudSaveHelper.ListPlayerFiles(), CloudSaveHelper.DeleteSave("game.orv"),
            CdnAssetsHelper.Instance.LoadCdn(_ => { }),
            GamePlatform.Authentication.SignInWithAccount("anne", "correct horse", isNewAccount: true),
        ];
        Task[] telling =
        [
            backend.LoadNews(_ => told.Add(true), () => told.Add(false), isSilent: false),
            backend.LoadLeaderboard("gluckshaus", _ => told.Add(true), () => told.Add(false)),
            backend.ConsumeItem(new BackendInventoryItem("1", "purse", "reward"), () => told.Add(true), () => told.Add(false)),
            backend.UploadFile([1], "file", told.Add),
            CloudSaveHelper.RestoreCloudSaveFromKey(DataContainer.Instance.DataSaver, $"481_Anne--{slot}.orv", told.Add),
            liveOps.LoadLegendsContestFromServer(),
        ];
        liveOps.OnEventTaskDone(LiveOpsManager.EventTaskTypes.WarWon, "war");
        game.RunDays(3);
        if (kind == "hanging")
        {
            clock.Advance(TimeSpan.FromSeconds(9.9));
            Wait(Task.Delay(50, TestContext.Current.CancellationToken));
            Assert.DoesNotContain(failing, call => call.IsCompleted);
            clock.Advance(TimeSpan.FromSeconds(0.1));
        }

        Assert.All(failing, call => Assert.Throws<HttpRequestException>(() => Wait(call)));
        Wait(Task.WhenAll(telling));
        Assert.False(kind == "hanging" && image.IsCompleted);
        clock.Advance(TimeSpan.FromSeconds(15));
        Assert.Throws<HttpRequestException>(() => Wait(image));
        var upload = CloudSaveHelper.StartCloudSave(game.World, game.Player, isDebug: false, null, told.Add, shouldSendAutoSave: false);
        WaitPassingTime(upload);

        Assert.Equal(Enumerable.Repeat(false, 6), told);
        Assert.Equal((3, contest, 0, null), (game.Driver.CurrentDayIndex, liveOps.GetContestDataFromCache(), record.CurrentProgress, record.LastWarId));
        Assert.Equal(backend.GetGamerTag(), liveOps.GetUserProfile().GamerTag);
        game.Leave();
        game.Load();
        Assert.Equal(slot, DataContainer.Instance.GetLastGameSaveId());
        Assert.NotNull(game.Player);
    }

    [Fact]
    public void A_first_login_that_fails_stores_nothing_and_a_later_one_catches_up_with_everything()
    {
        trouble.Answer = Trouble.Babble;
        using var device = new Device().Start(server);
        Assert.Equal(("none", false), (device.Tag, BackendService.Instance.IsLoggedIn));
        trouble.Answer = null;
        Wait(BackendService.Instance.Login());
        Assert.True(GamePlatform.Authentication.IsSignedIn && LiveOpsManager.Instance.HasUserProfile());
    }

    [Fact]
    public void A_login_of_which_the_second_half_has_failed_is_made_whole_by_the_next()
    {
        (trouble.Where, trouble.Answer) = ("/auth", Trouble.Fail);
        using var device = new Device().Start(server);
        Assert.Equal((true, false), (BackendService.Instance.IsLoggedIn, GamePlatform.Authentication.IsSignedIn));
        trouble.Answer = null;
        Wait(BackendService.Instance.Login());
        Assert.Empty(Wait(CloudSaveHelper.ListPlayerFiles()));

        trouble.Requests.Clear();
        Wait(BackendService.Instance.Login());
        Assert.Empty(trouble.Requests);
    }

    [Fact]
    public void The_first_click_after_the_server_has_come_back_waits_for_the_login_that_it_starts()
    {
        trouble.Answer = Trouble.Fail;
        using var device = new Device().Start(server);
        trouble.Answer = null;

        // As every screen does that needs the server.
        _ = BackendService.Instance.Login();
        var (contest, ranking) = (IlvaneApi.GetLegendsContest(), new List<bool>());
        var around = BackendService.Instance.LoadLeaderboard("gluckshaus", _ => ranking.Add(true), () => ranking.Add(false));
        Assert.True(Wait(contest).success);
        Wait(around);
        Assert.Equal([true], ranking);
    }

    [Fact]
    public void A_certificate_that_the_computer_does_not_trust_is_named_in_the_log()
    {
        using var key = RSA.Create(2048);
        using var made = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        using var secure = new TestServer(options => options with
        {
            Urls = "https://127.0.0.1:0",
            Configure = builder => builder.WebHost.UseKestrelHttpsConfiguration()
                .ConfigureKestrel(kestrel => kestrel.ConfigureHttpsDefaults(https => https.ServerCertificate = made)),
        });
        using var device = new Device().Start(secure);
        Assert.False(BackendService.Instance.IsLoggedIn);

        // The login isn't the only request that fails, and the others may need longer.
        WaitUntil(() => device.Host.Log.Exists(line => line.Kind == LogKind.Warning && line.Message.Contains("remote certificate is invalid")));
    }

    [Theory]
    [InlineData("breaking off")]
    [InlineData("stalling")]
    [InlineData("status 500")]
    public void Music_that_was_cut_short_is_not_kept_and_is_fetched_again(string kind)
    {
        using var device = new Device().Start(server);
        Connect();
        (trouble.Where, trouble.Answer) = ("the-night-watch", kind == "stalling" ? Trouble.Stall : Troubles[kind]);
        var download = CdnAssetsHelper.Instance.LoadCdn(_ => { });
        WaitUntil(() => trouble.Requests.Any(request => request.Line.Contains(trouble.Where)));
        Assert.Throws<HttpRequestException>(() => WaitPassingTime(download, kind == "stalling"));
        Assert.DoesNotContain(Directory.GetFiles(SaveManager.DetermineSavePath("cdn")), file => file.Contains(trouble.Where));

        trouble.Answer = null;
        server.Start();
        device.Start(server);
        trouble.Requests.Clear();
        var cdn = CdnAssetsHelper.Instance;
        Wait(cdn.Start());
        Assert.DoesNotContain(trouble.Requests, request => request.Line.Contains("the-last-round"));
        Assert.False(cdn.AreAdditionalAssetsAvailableForDownload);
        Assert.All(Wait(IlvaneApi.GetCdnListFiles()), remote => Assert.Equal(
            File.ReadAllBytes(Path.Combine(server.Options.ContentPath, "server", remote.Url.Split("/data/")[1])),
            File.ReadAllBytes(cdn.GetCdnPathForFile(cdn.GetCdnFileEntryFromUrl(remote.Url)))));

        cdn.ClearDownloadedAssets();
        Assert.Null(Wait(cdn.LoadAudioClipAsync("tavern-fire")));
        var progress = new List<int>();
        Wait(cdn.LoadCdn(progress.Add));
        Assert.Equal((cdn.GetListLocalCdnFiles().Count, 100), (progress.Count, progress[^1]));
        Assert.NotNull(Wait(cdn.LoadAudioClipAsync("tavern-fire")));
    }

    [Fact]
    public void A_slow_line_brings_a_large_file_as_long_as_it_never_stalls()
    {
        using var device = new Device().Start(server);
        var connection = ServerConnection.To(server.Address);
        connection.Time = clock;
        using var file = new SlowFile(clock);

        Wait(connection.Download(server.Address + "/public/data/cdn/bgm/the-night-watch.wav", null, file));

        Assert.Equal(File.ReadAllBytes(Path.Combine(server.Options.ContentPath, "server/cdn/bgm/the-night-watch.wav")), file.ToArray());
    }

    [Fact]
    public void A_list_cannot_name_files_outside_the_cache_nor_addresses_outside_the_web()
    {
        using var device = new Device().Start(server);
        var good = server.Address + "/public/data/cdn/gfx/pets/cat.png";
        (string Id, string Url)[] entries =
        [
            ("../../escape", good), ("a/b", good), (null, good), ("local", "file:///etc/passwd"), ("router", "http://127.0.0.1:1/"), ("cat", good),
        ];
        (trouble.Where, trouble.Answer) = ("cdn.json", http => http.Response.WriteAsync(
            JsonConverter.ToJson(entries.Select(entry => new CdnFileEntry { Id = entry.Id, Url = entry.Url }))));
        Wait(CdnAssetsHelper.Instance.LoadCdn(_ => { }));
        Assert.Equal(["cat.asset"], Directory.GetFiles(device.Host.PersistentDataPath, "*.asset", SearchOption.AllDirectories).Select(Path.GetFileName));
    }

    [Fact]
    public void The_web_service_keeps_its_wire_format()
    {
        using var game = TestGame.Start();
        Connect();
        WaitUntil(() => server.Query("SELECT user_id FROM players").Single() != "");
        var seen = new List<string>();
        foreach (var call in CallEveryEndpoint(game))
        {
            trouble.Requests.Clear();
            Wait(call());
            var (line, headers, body) = trouble.Requests.Single(request => !request.Line.Contains("/telemetry/") && !request.Line.Contains("/backend/"));
            var session = headers.GetValueOrDefault("authorization") is { } ticket ? ticket == IlvaneApi.GetSessionId() ? "session" : $"'{ticket}'" : "-";
            var fields = string.Join(',', body.Split('&').Select(field => field.Split('=')[0]));
            seen.Add($"{line} {session}{(headers.ContainsKey("ts") ? " ts" : "")} {fields}".Trim());
        }

        const string People = "otherNpcName,otherNpcTitle,otherNpcRelationship,otherNpcRelationLevel,otherNpcAttributes";
        Assert.Equal(
            [
                "GET //api/ '' ts", "POST //api/user/login session gamerTag", "GET //api/user/me session ts",
                "POST //api/user/updateUpid session unityPlayerId",
                "POST //api/user/me/displayName session displayName", "POST //api/user/claimDiamonds session",
                "POST //api/user/referral session referrerGamerTag", "GET //api/contest session ts", "POST //api/contest/task session legendId",
                "POST //api/contest/clan/join session clanId", "GET //api/contest/leaderboard?leaderboardName=a+b session ts",
                "GET //api/liveops/weekly session ts", "POST //api/liveops/weekly/task session eventId", "GET //api/inbox session ts",
                "POST //api/inbox/delete/7 session", "POST //api/inbox/read/7 session", "GET /public/data/cdn/cdn.json -", "POST //api/public/ai/veyrand -",
                $"POST //api/ai/promenadeV2 session " +
                $"gamerTag,playerNpcName,playerNpcTitle,playerNewMessage,{People},conversationSoFar,recentChronicle,languageCode",
                $"POST //api/ai/promenade session gamerTag,playerNpcName,playerNpcTitle,playerMessage,{People},otherNpcIntroMessage,recentChronicle,memories",
                "POST //api/ai/event/reaction session gamerTag,playerNpc,senderNpc,news,senderRelationshipLabel,languageCode",
                "POST //api/ai/poetry/generate session gamerTag,topic,keywords,qualityRating,languageCode",
                "POST //api/ai/poetry/evaluate session gamerTag,topic,poem,languageCode",
            ],
            seen);
    }

    [Theory]
    [InlineData("https://play.example/realm/", true)]
    [InlineData("http://127.0.0.1:5080", true)]
    [InlineData("http://localhost:5080", true)]
    [InlineData("http://play.example", false)]
    [InlineData("http://127.0.0.1@play.example", false)]
    [InlineData("file:///tmp", false)]
    public void Plain_http_is_for_this_machine_only(string address, bool isAccepted) => Assert.Equal(isAccepted, ServerConnection.To(address) != null);

    public void Dispose() => server.Dispose();

    private static List<Func<Task>> CallEveryEndpoint(TestGame game)
    {
        var (world, npc, kingdom) = (game.World, game.Player, game.Kingdom);
        return
        [
            IlvaneApi.Ping, () => IlvaneApi.CreateUserProfile("ABCDEF1"), IlvaneApi.GetUserProfile, () => IlvaneApi.UpdateUnitPlayerId("id"),
            () => IlvaneApi.UpdateDisplayName("Anne"), () => IlvaneApi.ClaimDiamonds(), () => IlvaneApi.UseReferralCode("code"), IlvaneApi.GetLegendsContest,
            () => IlvaneApi.OnLegendsContestTaskDone("id"), () => IlvaneApi.JoinLegendsContestClan(3), () => IlvaneApi.GetLeaderboardEntries("a+b"),
            IlvaneApi.GetWeeklyEventData, () => IlvaneApi.OnWeeklyEventTaskDone("id"), IlvaneApi.GetInboxMessages, () => IlvaneApi.DeleteInboxMessage("7"),
            () => IlvaneApi.SetInboxReadStatus("7"), IlvaneApi.GetCdnListFiles, IlvaneApi.RequestAiRandomEvent,
            () => IlvaneApi.PromenadeWithNpcConversationV2(world, npc, npc, "friend", 0, "", "Good day", [new("Player", "Good day")], ""),
            () => IlvaneApi.PromenadeWithNpcConversation(world, npc, npc, "friend", 0, "", "Good day", "Well?", [new("1", "2", "Hello", "Hm")], ""),
            () => IlvaneApi.GenerateAiEventReaction(npc, kingdom, npc, null, "A son is born", "related"),
            () => IlvaneApi.GenerateTavernPoem("Wine", ["sword", "moon"], 5), () => IlvaneApi.EvaluateTavernPoem("Wine", "Red\nBread"),
        ];
    }

    private void Connect()
    {
        var connection = ServerConnection.To(server.Address);
        connection.Time = clock;
        LogIn(connection);
    }

    private void WaitPassingTime(Task task, bool isPassing = true)
    {
        WaitUntil(() =>
        {
            clock.Advance(TimeSpan.FromSeconds(isPassing ? 1 : 0));
            return task.IsCompleted;
        });
        Wait(task);
    }

    /// <summary>Each piece takes nine seconds to arrive.</summary>
    private sealed class SlowFile(FakeTimeProvider clock) : MemoryStream
    {
        public override void Write(byte[] buffer, int offset, int count)
        {
            clock.Advance(TimeSpan.FromSeconds(9));
            base.Write(buffer, offset, count);
        }
    }
}
