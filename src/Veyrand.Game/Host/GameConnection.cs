/*
 * Chooses the game's server once, in the constructor, and hands the connection to GamePlatform.
 * Without an address it starts a server of its own in the background and passes on a task for its
 * address, so the game needn't wait for the start. "off" in any case of letters sets up no
 * connection at all. Dispose stops the game's own server, if there is one.
 */
using Microsoft.Extensions.Logging;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Veyrand.Server.Hosting;

namespace Veyrand.Game.Host;

/// <summary>Connects the game to the server that the player has named, to none, or else to one that it starts inside itself.</summary>
public sealed class GameConnection : IDisposable
{
    /// <summary>In place of an address: play offline.</summary>
    public const string Off = "off";

    private Task<GameServer> ownServer;

    public GameConnection(string address, IGameHost host, string contentPath)
    {
        if (string.IsNullOrEmpty(address))
        {
            ownServer = Task.Run(() => StartOwnServer(host, contentPath));
            // The address is null when the server could not start, since StartOwnServer then
            // returns null instead of failing.
            GamePlatform.Connect(ServerConnection.ToOwn(ownServer.ContinueWith(started => started.Result?.Address, TaskScheduler.Default)));
        }
        else if (!address.Equals(Off, StringComparison.OrdinalIgnoreCase))
        {
            var connection = ServerConnection.To(address);
            if (connection == null)
            {
                host.WriteLog(LogKind.Warning, "The server's address must be https, or http on this machine: the game runs offline");
            }

            // A refused address ends in offline play, not in a server of the game's own.
            GamePlatform.Connect(connection ?? ServerConnection.Offline());
        }
    }

    /// <summary>What follows "--server", else the variable VEYRAND_SERVER; null for the game's own server.</summary>
    public static string ReadAddress(string[] args) =>
        args.SkipWhile(argument => argument != "--server").ElementAtOrDefault(1) ?? Environment.GetEnvironmentVariable("VEYRAND_SERVER");

    public void Dispose()
    {
        // Waits for a start still under way, so that this server is stopped too. It is null when
        // another server or none was chosen, or when the start failed.
        if (ownServer?.Result is { } server)
        {
            // Makes a second Dispose do nothing.
            ownServer = null;
            // Runs on the pool, so that the shutdown doesn't need the calling thread, which is
            // blocked here until it ends.
            Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        }
    }

    private static async Task<GameServer> StartOwnServer(IGameHost host, string contentPath)
    {
        try
        {
            return await GameServer.Start(new ServerOptions(Path.Combine(host.PersistentDataPath, "server"))
            {
                PublicAddress = ServerConnection.OwnAddress,
                ContentPath = contentPath,
                PaintPortrait = PortraitPainter.Paint,
                Configure = builder => builder.Logging.AddProvider(new ServerLog(host)),
            });
        }
        catch (Exception exception)
        {
            // Every failure ends here, so neither the constructor's continuation nor Dispose meets
            // an exception from the start.
            host.WriteLog(LogKind.Warning, "The game's own server can't start, so the game runs offline: " + exception.Message);
            return null;
        }
    }

    /// <summary>Writes the server's complaints into the game's log.</summary>
    private sealed class ServerLog(IGameHost host) : ILoggerProvider, ILogger
    {
        /// <summary>
        /// One object serves all categories, so the log doesn't show which one a line came from.
        /// </summary>
        public ILogger CreateLogger(string categoryName) => this;

        public IDisposable BeginScope<TState>(TState state) => null;

        public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Error;

        public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception exception, Func<TState, Exception, string> formatter)
        {
            // Checked here as well, so it doesn't matter whether the caller has asked IsEnabled
            // first.
            if (IsEnabled(logLevel))
            {
                host.WriteLog(LogKind.Warning, $"Server: {formatter(state, exception)} {exception}");
            }
        }

        public void Dispose()
        {
        }
    }
}
