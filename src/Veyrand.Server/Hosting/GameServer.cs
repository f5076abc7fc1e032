using Microsoft.AspNetCore.HttpOverrides;
using Veyrand.Server.Accounts;
using Veyrand.Server.Assets;
using Veyrand.Server.Backend;
using Veyrand.Server.Content;
using Veyrand.Server.LiveOps;
using Veyrand.Server.Storage;
using Veyrand.Server.Writers;

namespace Veyrand.Server.Hosting;

/// <summary>All online services of the game on one socket, with their data in one folder.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication app;
    private readonly Database database;

    private GameServer(WebApplication app, Database database)
    {
        this.app = app;
        this.database = database;
    }

    /// <summary>Where it listens, such as "http://127.0.0.1:41234".</summary>
    public string Address => app.Urls.First();

    public static async Task<GameServer> Start(ServerOptions options)
    {
        var content = new ServerContent(options.ContentPath);
        var database = options.OwnsProcess ? new Database(options) : DamagedData.OpenOrBeginAnew(options);
        var server = new GameServer(Build(options), database);
        try
        {
            server.MapServices(options, content);
            await server.app.StartAsync();
            return server;
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
    }

    public Task WaitForShutdown() => app.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        await app.StopAsync();
        await app.DisposeAsync();
        database.Dispose();
    }

    private static WebApplication Build(ServerOptions options)
    {
        // An empty builder reads no environment, so nothing can move a server inside the game off the loopback address.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls(options.Urls.Split(';')).ConfigureKestrel(kestrel => kestrel.AddServerHeader = false);
        builder.Services.AddRoutingCore().Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(2));
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        if (!options.OwnsProcess)
        {
            builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        }

        options.Configure?.Invoke(builder);
        return builder.Build();
    }

    private void MapServices(ServerOptions options, ServerContent content)
    {
        // Behind a proxy on this machine all callers would share its address. Nobody else is believed when he names one.
        app.UseForwardedHeaders(new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor });
        app.Use((http, next) =>
        {
            // A web page can reach the server inside a game by a name of its own that it has pointed at this machine.
            if (!options.OwnsProcess && http.Request.Host.Host is not ("127.0.0.1" or "localhost" or "[::1]"))
            {
                return Results.StatusCode(StatusCodes.Status421MisdirectedRequest).ExecuteAsync(http);
            }

            // The web service's paths begin with two slashes, and a route can't have an empty segment.
            if (http.Request.Path.Value is ['/', '/', ..] path)
            {
                http.Request.Path = new PathString(path[1..]);
            }

            http.Response.Headers.XContentTypeOptions = "nosniff";
            return next(http);
        });
        app.UseRouting();

        var tickets = new Tickets(database);
        var files = new FileStore(database, options);
        var claims = new Claims(database);
        var inventory = new Inventory(database, content, claims);
        var inbox = new Inbox(database, content);
        var players = new Players(database, inventory, claims, inbox, content);
        var contests = new Contests(database, content, inventory, inbox);
        var weeklyEvents = new WeeklyEvents(database, content, options.IsWeeklyEventPaused);
        var rankings = new Rankings(database, content, contests, weeklyEvents);
        var diagnostics = new DiagnosticsLog(database);
        var cdn = new CdnFolder(Path.Combine(options.ContentPath, "server", "cdn"));
        var pictures = new MatchmakingPictures(options);

        var routes = new Routes(app, tickets, options.PublicAddress, options.Time);
        var web = routes.Below("/api") with { Explain = (call, reason) => content.GetTexts(players.GetLanguage(call.Caller)).Refusals[reason] };
        Newcomers Count() => new(database, options, app.Logger);
        new BackendEndpoints(players, Count(), tickets, inventory, rankings, files, diagnostics, content).Map(routes.Below("/backend"));
        new AccountEndpoints(new Users(database, tickets, files), files, content, Count(), Count(), options.Time, app.Logger).Map(routes);
        new LiveOpsEndpoints(players, contests, weeklyEvents, rankings, inbox).Map(web);
        new WriterEndpoints(content, pictures).Map(web);
        new PublicEndpoints(content, cdn, pictures, diagnostics).Map(routes);
        new Pages(content, contests, rankings, cdn, diagnostics).Map(routes.Below("/pages"));
    }

    private sealed class GuestLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
