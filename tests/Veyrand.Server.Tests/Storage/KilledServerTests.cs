using System.Diagnostics;
using System.Net;
using Veyrand.Server.Hosting;
using Veyrand.Server.Tests.Support;
using Xunit;

namespace Veyrand.Server.Tests.Storage;

public sealed class KilledServerTests
{
    [Fact]
    public async Task The_program_killed_in_the_middle_of_writes_starts_again_with_all_that_it_had_confirmed()
    {
        using var again = new TestServer(options => options with { Time = TimeProvider.System });
        again.Stop();
        string[] arguments = [typeof(GameServer).Assembly.Location, "--urls", "http://127.0.0.1:0", "--data", again.Options.DataPath];
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true });
        var (player, user) = (default(Stranger), default(Stranger));
        var (lastScore, lastFile) = (0, 0);
        try
        {
            var address = (await process.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken)).Split(' ')[^1];
            (player, user) = (await new Stranger(address).LogIn(), await new Stranger(address).SignIn());
            var writes = Task.WhenAll(
                Repeat(() => player.Status("POST", "/backend/statistics/gluckshaus", lastScore + 1), () => lastScore++),
                Repeat(() => user.Status("PUT", "/cloud/file?key=game", Fill(lastFile + 1)), () => lastFile++));
            while ((lastScore < 50 || lastFile < 5) && !writes.IsCompleted)
            {
                await Task.Delay(5, TestContext.Current.CancellationToken);
            }

            process.Kill();
            await Assert.ThrowsAsync<HttpRequestException>(() => writes);
        }
        finally
        {
            process.Kill();
            await process.WaitForExitAsync(TestContext.Current.CancellationToken);
        }

        // What was on its way may have arrived or not, but never in part.
        again.Start();
        var ranking = await new Stranger(again.Address) { Ticket = player.Ticket }.Json("/backend/statistics/gluckshaus");
        Assert.InRange((int)ranking[0]["StatValue"], lastScore, lastScore + 1);
        var file = (await new Stranger(again.Address) { Ticket = user.Ticket }.Send("GET", "/cloud/file?key=game")).Body;
        Assert.True(file.SequenceEqual(Fill(lastFile)) || file.SequenceEqual(Fill(lastFile + 1)));
    }

    private static byte[] Fill(int number) => [.. Enumerable.Repeat((byte)number, 90_000)];

    private static async Task Repeat(Func<Task<HttpStatusCode>> write, Action confirmed)
    {
        while (await write() == HttpStatusCode.OK)
        {
            confirmed();
        }
    }
}
