using System.Text.Json;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Data.Sqlite;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Accounts;

namespace Veyrand.Server.Hosting;

/// <summary>Maps the calls of one service: checks the ticket and the size of the body, reads it, and writes the answer or the refusal.</summary>
internal sealed record Routes(IEndpointRouteBuilder App, Tickets Tickets, string? PublicAddress, TimeProvider Time)
{
    private static readonly object Ok = new { success = true };
    private static readonly JsonSerializerOptions BodyOptions = new(ServerJson.Options) { Converters = { new ShortDictionaryConverter() } };
    private static readonly TimeSpan LongestTurn = TimeSpan.FromSeconds(10);

    public string Prefix { get; private init; } = "";

    /// <summary>The ticket that a caller must show; null for none.</summary>
    public TicketKind? Needs { get; init; }

    public long MostBytes { get; init; } = 256 * 1024;

    /// <summary>Set where many large bodies at once would fill the memory: some are read, some wait, and the rest is refused.</summary>
    public ConcurrencyLimiter? Turns { get; init; }

    /// <summary>Set for the web service, which refuses with status 200 and a message for the player.</summary>
    public Func<Call, string, string>? Explain { get; init; }

    public Routes Below(string path) => this with { Prefix = Prefix + path };

    public void Get(string path, Func<Call, object> answer) => Map("GET", path, call => Task.FromResult(answer(call)));

    public void Post(string path, Func<Call, object> answer) => Map("POST", path, call => Task.FromResult(answer(call)));

    public void Post<T>(string path, Func<Call, T, object> answer) => Map("POST", path, async call =>
    {
        // Read as it comes, a long text would be gone through from its beginning again and again.
        using var body = new MemoryStream();
        await call.Http.Request.Body.CopyToAsync(body);
        return answer(call, JsonSerializer.Deserialize<T>(body.GetBuffer().AsSpan(0, (int)body.Length), BodyOptions) ?? throw new Refusal("bad_request"));
    });

    /// <summary>A call whose answer is only that it was done.</summary>
    public void Accept(string path, Action<Call> work) => Post(path, call =>
    {
        work(call);
        return Ok;
    });

    public void Accept<T>(string path, Action<Call, T> work) => Post<T>(path, (call, body) =>
    {
        work(call, body);
        return Ok;
    });

    /// <summary>Takes a file, whose size is the receiver's to limit.</summary>
    public void Put(string path, Func<Call, Task> receive) => (this with { MostBytes = long.MaxValue }).Map("PUT", path, async call =>
    {
        await receive(call);
        return Ok;
    });

    private void Map(string method, string path, Func<Call, Task<object>> answer) => App.MapMethods(Prefix + path, [method], async http =>
    {
        var result = await Answer(http, answer);
        await (result is IResult other ? other.ExecuteAsync(http) : http.Response.WriteAsJsonAsync(result, result.GetType(), ServerJson.Options));
    });

    private async Task<object> Answer(HttpContext http, Func<Call, Task<object>> answer)
    {
        http.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = MostBytes;
        if ((Needs is { } kind ? Tickets.GetOwner(kind, http.Request.Headers.Authorization) : "") is not { } caller)
        {
            return Results.Unauthorized();
        }

        // The game waits no longer for its answer, and whoever sends slowly would keep all others from their turn.
        using var patience = Turns == null ? null : new CancellationTokenSource(LongestTurn, Time);
        using var end = patience?.Token.Register(http.Abort);
        using var turn = Turns == null ? null : await Turns.AcquireAsync(cancellationToken: http.RequestAborted);
        if (turn is { IsAcquired: false })
        {
            return Results.StatusCode(StatusCodes.Status503ServiceUnavailable);
        }

        var call = new Call(http, caller, FormCollection.Empty, PublicAddress);
        try
        {
            // Files in a form would be buffered on the disk.
            var hasForm = http.Request.Method == "POST" && http.Request.ContentType?.StartsWith("application/x-www-form", StringComparison.Ordinal) == true;
            return await answer(hasForm ? call with { Form = await http.Request.ReadFormAsync() } : call);
        }
        catch (Refusal refusal) when (Explain != null)
        {
            var message = Explain(call, refusal.Message);
            return new MpApiResponse { error = message, message = message };
        }
        catch (Refusal refusal)
        {
            return Results.Text(refusal.Message, statusCode: refusal.Status);
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == SQLitePCL.raw.SQLITE_FULL)
        {
            return Results.Text("no_room", statusCode: StatusCodes.Status507InsufficientStorage);
        }
        catch (Exception exception) when (exception is JsonException or InvalidDataException or BadHttpRequestException)
        {
            return Results.StatusCode((exception as BadHttpRequestException)?.StatusCode ?? StatusCodes.Status400BadRequest);
        }
    }
}
