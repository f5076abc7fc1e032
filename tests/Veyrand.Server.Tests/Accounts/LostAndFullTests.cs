using System.Net;
using System.Text;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;

namespace Veyrand.Server.Tests.Accounts;

public sealed class LostAndFullTests : IDisposable
{
    private static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false });

    private readonly Trouble trouble = new();
    private readonly TestServer server;

    public LostAndFullTests() => server = new TestServer(trouble.Install);

    private static int Diamonds => DataContainer.Instance.GetGlobalPlayerProfile().PremiumCurrency;

    [Fact]
    public void A_reward_whose_answer_was_lost_arrives_when_it_is_asked_for_again_and_only_once()
    {
        using var device = new Device().Start(server);
        server.Query("UPDATE players SET diamonds = 50");
        var before = Diamonds;
        var purse = Wait(GamePlatform.Backend.GetInventory()).Single();
        trouble.LosesAnswers = true;
        Assert.Throws<HttpRequestException>(() => Wait(RewardClaims.TakeDiamonds(IlvaneApi.ClaimDiamonds)));
        Assert.False(Wait(RewardClaims.TakeItem(purse, 20)));
        Assert.Equal(0, Wait(RewardClaims.AskAgain()));
        Assert.Equal((before, "0", 0), (Diamonds, server.Query("SELECT diamonds FROM players").Single(), server.Query("SELECT id FROM items").Count));

        // The program has ended meanwhile, and more has come.
        trouble.LosesAnswers = false;
        server.Query("UPDATE players SET diamonds = 7");
        device.Start(server);
        var answers = new[] { RewardClaims.AskAgain(), RewardClaims.AskAgain() };
        Assert.Equal(70, answers.Sum(Wait));
        Assert.Equal((0, before + 70), (Wait(RewardClaims.AskAgain()), Diamonds));
        Assert.Equal(7, Wait(RewardClaims.TakeDiamonds(IlvaneApi.ClaimDiamonds)).Points);
        Assert.False(Wait(RewardClaims.TakeItem(purse, 20)));
        device.Start(server);
        Assert.Equal(before + 77, Diamonds);
    }

    [Fact]
    public async Task Reports_make_room_for_newer_ones_and_never_take_that_of_the_players_own_games()
    {
        var user = await new Stranger(server.Address).SignIn();
        Task<HttpStatusCode> Send(string key) => user.Status("PUT", "/cloud/file?key=" + key, new byte[] { 1 });
        for (var i = 0; i < 40; i++)
        {
            Assert.Equal((HttpStatusCode.OK, HttpStatusCode.OK), (await Send($"debug_vey_{i}"), await Send($"{i}")));
        }

        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await Send("one-more"));
        var keys = (await user.Json("/cloud/keys")).AsArray().Select(key => (string)key).ToList();
        Assert.Equal((40, "debug_vey_35 debug_vey_36 debug_vey_37 debug_vey_38 debug_vey_39"), (keys.IndexOf("debug_vey_35"), string.Join(' ', keys.Skip(40))));
        Assert.Equal(45, Directory.GetFiles(Path.Combine(server.Options.DataPath, "files")).Length);

        File.Delete(Path.Combine(server.Options.DataPath, "files", server.Query("SELECT blob FROM files WHERE key = '7'").Single()));
        Assert.Equal((HttpStatusCode.NotFound, HttpStatusCode.OK), (await user.Status("GET", "/cloud/file?key=7"), await Send("7")));
        Assert.Equal(HttpStatusCode.OK, await user.Status("GET", "/cloud/file?key=7"));
    }

    [Fact]
    public void A_game_for_which_the_cloud_has_no_room_is_refused_for_that_reason()
    {
        using var small = new TestServer(options => options with { MostFileBytes = 1000 });
        using var device = new Device().Start(small);
        WaitUntil(() => CloudSaveHelper.IsAvailable);
        for (var i = 0; i < 5; i++)
        {
            var failure = Assert.Throws<HttpRequestException>(() => Wait(GamePlatform.CloudFiles.Save("game.orv", new byte[30 << 20])));
            Assert.True(CloudSaveHelper.IsForLackOfRoom(failure), failure.ToString());
        }
    }

    [Theory]
    [InlineData("of one player", 50_000, HttpStatusCode.OK)]
    [InlineData("of all players", 100_000, HttpStatusCode.RequestEntityTooLarge)]
    public async Task An_announced_file_takes_room_from_its_sender_at_once_and_from_the_others_as_it_comes(string limit, int left, HttpStatusCode answer)
    {
        using var small = new TestServer(options => limit == "of one player"
            ? options with { MostBytesOfAPlayer = 150_000 }
            : options with { MostBytesOfAllPlayers = 150_000 });
        var anne = await new Stranger(small.Address).SignIn();
        var other = limit == "of one player" ? anne : await new Stranger(small.Address).SignIn();
        var end = new TaskCompletionSource();
        var slow = await BeginUpload(small, anne, end.Task);

        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await other.Status("PUT", "/cloud/file?key=a", new byte[left + 10_000]));
        Assert.Equal(HttpStatusCode.OK, await other.Status("PUT", "/cloud/file?key=a", new byte[left]));
        end.SetResult();
        Assert.Equal(answer, await slow);
    }

    [Fact]
    public async Task A_crowd_that_fills_the_room_of_all_keeps_nobody_from_replacing_his_game_and_those_before_it_have_some_left()
    {
        using var small = new TestServer(options => options with { MostBytesOfAllPlayers = 80_000 });
        var anne = await new Stranger(small.Address).SignIn();
        Task<HttpStatusCode> Save(Stranger player, string key, int size) => player.Status("PUT", "/cloud/file?key=" + key, new byte[size]);
        Assert.Equal(HttpStatusCode.OK, await Save(anne, "game", 20_000));
        small.Clock.Advance(TimeSpan.FromDays(1));
        await anne.SignIn();
        var mallory = await new Stranger(small.Address).SignIn();

        foreach (var (player, key, size, fits) in new[]
        {
            (mallory, "a", 60_000, true), (mallory, "b", 1, false), (anne, "game", 20_000, true), (mallory, "a", 60_000, true), (mallory, "a", 60_001, false),
            (anne, "game", 30_000, true), (anne, "game", 30_001, false), (anne, "game", 30_000, true), (mallory, "a", 60_000, true), (mallory, "b", 1, false),
        })
        {
            Assert.Equal((key, size, fits ? HttpStatusCode.OK : HttpStatusCode.RequestEntityTooLarge), (key, size, await Save(player, key, size)));
        }
    }

    [Fact]
    public async Task Of_a_flood_of_events_only_as_many_are_kept_as_a_game_sends()
    {
        var sender = new Stranger(server.Address);
        Assert.Equal(HttpStatusCode.OK, await sender.Status("POST", "/telemetry/flood", Enumerable.Repeat(new { Name = "a" }, 20_000)));
        Assert.Equal("200", server.Query("SELECT COUNT(*) FROM telemetry WHERE sender = 'flood'").Single());
    }

    [Fact]
    public async Task A_file_that_arrives_after_its_owner_has_deleted_himself_is_not_kept()
    {
        using var plain = new TestServer();
        var anne = await new Stranger(plain.Address).SignIn();
        var end = new TaskCompletionSource();
        var slow = await BeginUpload(plain, anne, end.Task);
        await anne.Json("/auth/delete", "");
        end.SetResult();
        Assert.Equal(HttpStatusCode.Unauthorized, await slow);
        Assert.Empty(plain.Query("SELECT blob FROM files"));
        Assert.Empty(Directory.GetFiles(Path.Combine(plain.Options.DataPath, "files")));
    }

    [Fact]
    public async Task Of_many_reports_at_once_some_are_refused_and_the_next_is_taken_again()
    {
        using var flooded = new TestServer();
        var end = new TaskCompletionSource();
        var reports = Enumerable.Range(0, 100).Select(_ => SendReport(flooded, end.Task)).ToList();
        Assert.Equal(HttpStatusCode.ServiceUnavailable, await await Task.WhenAny(reports));
        end.SetResult();
        var taken = (await Task.WhenAll(reports)).Count(status => status == HttpStatusCode.OK);
        Assert.Equal((taken, HttpStatusCode.OK), (flooded.Query("SELECT id FROM reports").Count, await SendReport(flooded, end.Task)));
    }

    [Fact]
    public async Task Whoever_never_ends_his_reports_keeps_nobody_elses_out()
    {
        using var flooded = new TestServer();
        var never = new TaskCompletionSource();
        var reports = Enumerable.Range(0, 100).Select(_ => SendReport(flooded, never.Task)).ToList();
        Assert.Equal(HttpStatusCode.ServiceUnavailable, await await Task.WhenAny(reports));
        flooded.Clock.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal(HttpStatusCode.OK, await SendReport(flooded, Task.CompletedTask));
        never.SetResult();
        await Task.WhenAll(reports).ContinueWith(_ => { }, TaskScheduler.Default);
    }

    public void Dispose() => server.Dispose();

    /// <summary>Sends half of a file, and the rest when the time has come.</summary>
    private static async Task<Task<HttpStatusCode>> BeginUpload(TestServer server, Stranger owner, Task end)
    {
        var upload = owner.Status("PUT", "/cloud/file?key=slow", new SlowContent(new byte[100_000], end));
        var folder = new DirectoryInfo(Path.Combine(server.Options.DataPath, "files"));
        while (folder.GetFiles().Sum(file => file.Length) < 45_000)
        {
            await Task.Delay(5, TestContext.Current.CancellationToken);
        }

        return upload;
    }

    private static async Task<HttpStatusCode> SendReport(TestServer server, Task end)
    {
        // Short bodies are sent even after a refusal.
        var report = Encoding.UTF8.GetBytes("""{"DeviceMetadata":{},"Dimensions":{}}""".PadRight(2000));
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Address + "/api/userreporting/projects/p/reports")
        {
            Content = new SlowContent(report, end),
            Headers = { ExpectContinue = true },
        };
        using var answer = await Http.SendAsync(request);
        return answer.StatusCode;
    }
}
