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
    [InlineData("of all players")]
    [InlineData("of one player")]
    public async Task A_file_has_its_room_from_its_first_byte_on(string limit)
    {
        using var small = new TestServer(options => limit == "of one player"
            ? options with { MostBytesOfAPlayer = 1500 }
            : options with { MostBytesOfAllPlayers = 1500 });
        var anne = await new Stranger(small.Address).SignIn();
        var other = limit == "of one player" ? anne : await new Stranger(small.Address).SignIn();
        var end = new TaskCompletionSource();
        var slow = anne.Status("PUT", "/cloud/file?key=slow", new SlowContent(new byte[1000], end.Task));
        while (Directory.GetFiles(Path.Combine(small.Options.DataPath, "files")).Length == 0)
        {
            await Task.Delay(5, TestContext.Current.CancellationToken);
        }

        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await other.Status("PUT", "/cloud/file?key=a", new byte[501]));
        Assert.Equal(HttpStatusCode.OK, await other.Status("PUT", "/cloud/file?key=a", new byte[500]));
        end.SetResult();
        Assert.Equal(HttpStatusCode.OK, await slow);
    }

    [Fact]
    public async Task Of_many_reports_at_once_some_are_refused_and_the_next_is_taken_again()
    {
        using var flooded = new TestServer();
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromMinutes(1) };
        var end = new TaskCompletionSource();

        // Short bodies are sent even after a refusal.
        var report = Encoding.UTF8.GetBytes("""{"DeviceMetadata":{},"Dimensions":{}}""".PadRight(2000));
        async Task<HttpStatusCode> Send()
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, flooded.Address + "/api/userreporting/projects/p/reports")
            {
                Content = new SlowContent(report, end.Task),
                Headers = { ExpectContinue = true },
            };
            using var answer = await http.SendAsync(request);
            return answer.StatusCode;
        }

        var reports = Enumerable.Range(0, 100).Select(_ => Send()).ToList();
        Assert.Equal(HttpStatusCode.ServiceUnavailable, await await Task.WhenAny(reports));
        end.SetResult();
        var taken = (await Task.WhenAll(reports)).Count(status => status == HttpStatusCode.OK);
        Assert.Equal((taken, HttpStatusCode.OK), (flooded.Query("SELECT id FROM reports").Count, await Send()));
    }

    public void Dispose() => server.Dispose();
}
