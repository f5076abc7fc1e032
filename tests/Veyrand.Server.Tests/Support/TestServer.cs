using Microsoft.Data.Sqlite;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Tests.Support;

/// <summary>The real server on a real socket, with a folder of its own and a clock that stands on the second day of the first contest.</summary>
public sealed class TestServer : IDisposable
{
    private GameServer server;

    public TestServer(Func<ServerOptions, ServerOptions> change = null)
    {
        var options = new ServerOptions(Directory.CreateTempSubdirectory("veyrand-server-").FullName) { Time = Clock };
        Options = change?.Invoke(options) ?? options;
        Start();
    }

    public ServerClock Clock { get; } = new(new DateTimeOffset(2026, 1, 6, 12, 0, 0, TimeSpan.Zero));

    public ServerOptions Options { get; }

    public string Address { get; private set; }

    /// <summary>Starts it, on another port than before.</summary>
    public void Start()
    {
        Stop();
        server = Task.Run(() => GameServer.Start(Options)).GetAwaiter().GetResult();
        Address = server.Address;
    }

    public void Stop()
    {
        Task.Run(() => server?.DisposeAsync().AsTask() ?? Task.CompletedTask).GetAwaiter().GetResult();
        server = null;
    }

    /// <summary>The first column of a query, as whoever runs the server would read it.</summary>
    public List<string> Query(string sql)
    {
        using var connection = new SqliteConnection($"Data Source={Path.Combine(Options.DataPath, "server.db")};Pooling=False");
        connection.Open();
        using var command = new SqliteCommand(sql, connection);
        return [.. command.ExecuteReader().Cast<System.Data.IDataRecord>().Select(row => row[0].ToString())];
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(Options.DataPath, recursive: true);
    }
}
