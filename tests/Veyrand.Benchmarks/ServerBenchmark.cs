using System.Collections.Concurrent;
using System.Diagnostics;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Hosting;

namespace Veyrand.Benchmarks;

/// <summary>Times the server's answers while many players call it at once.</summary>
internal static class ServerBenchmark
{
    private const double WantedMilliseconds = 50;

    /// <summary>Each player pauses for the given time on average between two calls; true when 99 of 100 calls were quick enough.</summary>
    public static async Task<bool> Run(int playerCount, int seconds, int pauseMilliseconds)
    {
        var folder = Directory.CreateTempSubdirectory("veyrand-server-");
        var times = new ConcurrentBag<(string Call, double Milliseconds)>();
        await using (var server = await GameServer.Start(new ServerOptions(folder.FullName) { MostNewcomers = playerCount }))
        {
            var players = await Task.WhenAll(Enumerable.Range(0, playerCount).Select(number => LogIn(server.Address, number)));
            await Task.WhenAll(players.Select(calls => Play(calls, 3, pauseMilliseconds, [])));
            await Task.WhenAll(players.Select(calls => Play(calls, seconds, pauseMilliseconds, times)));
        }

        folder.Delete(recursive: true);
        foreach (var calls in times.GroupBy(time => time.Call).OrderBy(calls => calls.Key))
        {
            Report(calls.Key, calls);
        }

        return Report($"{playerCount} players, {times.Count / seconds} calls a second", times) < WantedMilliseconds;
    }

    private static double Report(string name, IEnumerable<(string Call, double Milliseconds)> calls)
    {
        var times = calls.Select(call => call.Milliseconds).Order().ToList();
        var most = times[times.Count * 99 / 100];
        Console.WriteLine($"{name,-40} median {times[times.Count / 2],6:F2} ms   99 of 100 under {most,6:F2} ms   worst {times[^1],7:F2} ms");
        return most;
    }

    private static async Task<Dictionary<string, Func<Task>>> LogIn(string address, int number)
    {
        var connection = ServerConnection.To(address);
        var (backend, web) = (new HttpGameBackend(connection), new HttpWebService(connection));
        await backend.Login(Guid.NewGuid().ToString());
        await backend.SetDisplayName($"PLAYER{number}");
        Task<string> Call(string path, Dictionary<string, string> form = null) =>
            web.Send($"{address}//api/{path}", new() { ["authorization"] = backend.SessionTicket }, form, IlvaneApi.DEFAULT_TIMEOUT);

        var contest = JsonConverter.FromJson<MpLegendsContestData>(await Call("contest"));
        return new()
        {
            ["profile"] = () => Call("user/me"),
            ["contest"] = () => Call("contest"),
            ["contest task"] = () => Call("contest/task", new() { ["legendId"] = contest.FirstLegendId }),
            ["weekly event"] = () => Call("liveops/weekly"),
            ["inbox"] = () => Call("inbox"),
            ["talk"] = () => Call("ai/promenadeV2", new() { ["playerNewMessage"] = "Shall we raise an army before the harvest" }),
            ["score"] = () => backend.PostStatistic("kingdom_score", Random.Shared.Next(100_000)),
            ["ranking, the best"] = () => Call("contest/leaderboard?leaderboardName=kingdom_score"),
            ["ranking, around the player"] = () => backend.GetLeaderboardAroundPlayer("kingdom_score", 25),
            ["player event"] = () => backend.SendEvent("EVENT_LOAD_GAME", new() { ["day"] = number }),
        };
    }

    private static async Task Play(Dictionary<string, Func<Task>> calls, int seconds, int pause, ConcurrentBag<(string, double)> times)
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < seconds;)
        {
            await Task.Delay(Random.Shared.Next((2 * pause) + 1));
            var (name, call) = calls.ElementAt(Random.Shared.Next(calls.Count));
            var start = Stopwatch.GetTimestamp();
            await call();
            times.Add((name, Stopwatch.GetElapsedTime(start).TotalMilliseconds));
        }
    }
}
