using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Extensions.DependencyInjection;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Tests.Support;

/// <summary>Stands at the real server's door: notes each request, and when told so answers in the server's place.</summary>
public sealed class Trouble : IStartupFilter, IHttpMaxRequestBodySizeFeature
{
    public bool IsReadOnly => false;

    public long? MaxRequestBodySize { get; set; }

    public RequestDelegate Answer { get; set; }

    /// <summary>Only paths that hold this text get the other answer.</summary>
    public string Where { get; set; } = "";

    public ConcurrentQueue<(string Line, Dictionary<string, string> Headers, string Body)> Requests { get; } = [];

    /// <summary>Has the server do what it is asked, and its answer lost on the way.</summary>
    public bool LosesAnswers { get; set; }

    public static Task Hang(HttpContext http) => Task.Delay(Timeout.Infinite, http.RequestAborted);

    public static Task Fail(HttpContext http) => Results.StatusCode(500).ExecuteAsync(http);

    public static Task Babble(HttpContext http) => http.Response.WriteAsync("<html>Please sign in to our wireless network</html>");

    /// <summary>Promises much and ends after a little.</summary>
    public static Task BreakOff(HttpContext http)
    {
        http.Response.ContentLength = 100_000;
        return http.Response.WriteAsync("RIFF");
    }

    public static async Task Stall(HttpContext http)
    {
        await BreakOff(http);
        await Hang(http);
    }

    public ServerOptions Install(ServerOptions options) => options with { Configure = builder => builder.Services.AddSingleton<IStartupFilter>(this) };

    public Action<IApplicationBuilder> Configure(Action<IApplicationBuilder> next) => app =>
    {
        app.Use(async (http, server) =>
        {
            var request = http.Request;
            using var body = new MemoryStream();
            await request.Body.CopyToAsync(body);
            request.Body = new MemoryStream(body.ToArray());

            // The limit of a body that has been read can't be set any more.
            http.Features.Set<IHttpMaxRequestBodySizeFeature>(this);
            Requests.Enqueue((
                $"{request.Method} {request.Path}{request.QueryString}",
                request.Headers.ToDictionary(header => header.Key.ToLowerInvariant(), header => header.Value.ToString()),
                System.Text.Encoding.UTF8.GetString(body.ToArray())));
            var isWanted = request.Path.Value.Contains(Where, StringComparison.Ordinal);
            if (LosesAnswers && isWanted)
            {
                http.Response.Body = Stream.Null;
                await server(http);
                http.Abort();
                return;
            }

            await (isWanted ? Answer ?? server : server)(http);
        });
        next(app);
    };
}
