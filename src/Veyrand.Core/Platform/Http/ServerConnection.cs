using System.Net;
using System.Net.Http.Headers;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Veyrand.Core.Platform;

/// <summary>
/// The line to the one server behind all services. Nothing is retried but a call whose ticket had run out, and whatever goes wrong
/// on the line, a time-out and an unreadable answer too, is an <see cref="HttpRequestException"/>.
/// </summary>
public sealed class ServerConnection
{
    /// <summary>Stands for the server inside the game, whose port is another in every run, so that stored addresses stay true.</summary>
    public const string OwnAddress = "http://veyrand.localhost";

    private const int PatienceSeconds = 10;
    private const int LongestAnswer = 4 << 20;
    private const int LongestFile = 128 << 20;
    private const int SlowestBytesASecond = 50_000;

    // A proxy must not see what never has to leave the machine.
    private static readonly HttpMessageInvoker Near = new(new SocketsHttpHandler { UseProxy = false, AllowAutoRedirect = false, UseCookies = false });
    private static readonly HttpMessageInvoker Far = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false });

    private readonly Task<string> location;

    private ServerConnection(string address, Task<string> location)
    {
        Address = address;
        this.location = location;
    }

    /// <summary>Asked on any thread for a new ticket in place of one that the server no longer knows; null from whoever has none.</summary>
    public event Func<string, Task<string>> TicketRefused;

    public string Address { get; }

    public bool IsAvailable => !location.IsCompleted || location.Result != null;

    /// <summary>The clock of the time-outs.</summary>
    public TimeProvider Time { get; set; } = TimeProvider.System;

    /// <summary>No server: every request fails at once.</summary>
    public static ServerConnection Offline() => new("", Task.FromResult<string>(null));

    /// <summary>A server elsewhere; null unless its address is https, or http on this machine.</summary>
    public static ServerConnection To(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !IsSafe(uri) || uri.UserInfo.Length > 0)
        {
            return null;
        }

        var root = uri.GetLeftPart(UriPartial.Path).TrimEnd('/');
        return new ServerConnection(root, Task.FromResult(root));
    }

    /// <summary>The server inside the game, which may still be starting: the task ends in its address, or in null when it could not start.</summary>
    public static ServerConnection ToOwn(Task<string> started) => new(OwnAddress, started);

    public static bool IsBelow(string url, string address) => address.Length > 0 && url?.StartsWith(address + "/", StringComparison.Ordinal) == true;

    public string Locate(string url) => IsBelow(url, Address) && location is { IsCompleted: true, Result: { } real } ? real + url[Address.Length..] : url;

    /// <summary>What a server gets to see of a device's id. One on another machine sees a form of its own, with which it can log in nowhere else.</summary>
    public string Disguise(string deviceId) => Address is "" or OwnAddress || new Uri(Address).IsLoopback
        ? deviceId
        : Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(deviceId), Encoding.UTF8.GetBytes(Address)));

    public Task<T> Get<T>(string path, string ticket = null) => Call<T>(HttpMethod.Get, path, ticket, null, PatienceSeconds);

    public Task<T> Post<T>(string path, object body, string ticket = null) => Call<T>(
        HttpMethod.Post,
        path,
        ticket,
        new ByteArrayContent(JsonSerializer.SerializeToUtf8Bytes(body, ServerJson.Options))
        {
            Headers = { ContentType = new MediaTypeHeaderValue("application/json") },
        },
        PatienceSeconds);

    public Task Post(string path, object body, string ticket = null) => Confirm(Post<Receipt>(path, body, ticket));

    public Task PutFile(string path, byte[] content, string ticket) =>
        Confirm(Call<Receipt>(HttpMethod.Put, path, ticket, new ByteArrayContent(content), PatienceSeconds + (content.Length / SlowestBytesASecond)));

    /// <summary>The whole answer, which must have come within the time.</summary>
    public async Task<byte[]> Send(HttpMethod method, string url, Dictionary<string, string> headers, HttpContent content, int seconds)
    {
        using var answer = new MemoryStream();
        await Exchange(new Request(method, url, headers, content, seconds), answer).ConfigureAwait(false);
        return answer.ToArray();
    }

    /// <summary>Copies a file into the stream, however long that takes, unless it stalls.</summary>
    public Task Download(string url, string ticket, Stream target) =>
        Exchange(new Request(HttpMethod.Get, url, Authorize(ticket), null, PatienceSeconds) { IsFile = true }, target);

    private static bool IsSafe(Uri uri) => uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);

    private static Dictionary<string, string> Authorize(string ticket) => ticket == null ? [] : new() { ["authorization"] = ticket };

    private static async Task Confirm(Task<Receipt> request)
    {
        if (!(await request.ConfigureAwait(false)).success)
        {
            throw new HttpRequestException("The server has not confirmed it");
        }
    }

    private async Task<T> Call<T>(HttpMethod method, string path, string ticket, HttpContent content, int seconds)
    {
        var answer = await Send(method, Address + path, Authorize(ticket), content, seconds).ConfigureAwait(false);
        try
        {
            return JsonSerializer.Deserialize<T>(answer, ServerJson.Options) ?? throw new JsonException();
        }
        catch (JsonException exception)
        {
            throw new HttpRequestException(HttpRequestError.InvalidResponse, "The server's answer can't be read", exception);
        }
    }

    private async Task Exchange(Request request, Stream target)
    {
        var patience = TimeSpan.FromSeconds(request.Seconds);
        using var timeout = new CancellationTokenSource(patience, Time);
        try
        {
            using var response = await Open(request, timeout.Token).ConfigureAwait(false);
            using var body = await response.Content.ReadAsStreamAsync(timeout.Token).ConfigureAwait(false);
            var buffer = new byte[request.IsFile ? 65536 : 4096];
            if (response.StatusCode != HttpStatusCode.OK)
            {
                var length = await body.ReadAsync(buffer.AsMemory(0, 100), timeout.Token).ConfigureAwait(false);
                throw new HttpRequestException($"The server has answered {(int)response.StatusCode}", null, response.StatusCode)
                {
                    Data = { ["reason"] = Encoding.UTF8.GetString(buffer, 0, length) },
                };
            }

            // The stream itself fails when it ends before the stated length.
            for (var total = 0; await body.ReadAsync(buffer, timeout.Token).ConfigureAwait(false) is var count and > 0;)
            {
                if ((total += count) > (request.IsFile ? LongestFile : LongestAnswer))
                {
                    throw new HttpRequestException(HttpRequestError.ConfigurationLimitExceeded, "The server's answer is too long");
                }

                target.Write(buffer, 0, count);
                if (request.IsFile)
                {
                    timeout.CancelAfter(patience);
                }
            }
        }
        catch (OperationCanceledException)
        {
            throw new HttpRequestException($"The server has not answered within {request.Seconds} seconds");
        }
        catch (IOException exception)
        {
            throw new HttpRequestException("The answer has not arrived whole: " + exception.Message, exception);
        }
    }

    private async Task<HttpResponseMessage> Open(Request request, CancellationToken token)
    {
        if (await location.WaitAsync(token).ConfigureAwait(false) == null)
        {
            throw new HttpRequestException("There is no server");
        }

        if (!Uri.TryCreate(Locate(request.Url), UriKind.Absolute, out var uri) || !(uri.Scheme == Uri.UriSchemeHttps || IsBelow(request.Url, Address)))
        {
            throw new HttpRequestException("The address is neither https nor one of the server's");
        }

        var response = await Send(request, uri, token).ConfigureAwait(false);
        if (response.StatusCode != HttpStatusCode.Unauthorized || request.Headers.GetValueOrDefault("authorization") is not { Length: > 0 } ticket)
        {
            return response;
        }

        // A game can lie open for days, and the server has done nothing yet.
        if (await RenewTicket(ticket, token).ConfigureAwait(false) is not { } renewed)
        {
            return response;
        }

        response.Dispose();
        return await Send(request with { Headers = new(request.Headers) { ["authorization"] = renewed } }, uri, token).ConfigureAwait(false);
    }

    private static async Task<HttpResponseMessage> Send(Request request, Uri uri, CancellationToken token)
    {
        // Whoever disposed the message would take the content along, which may be needed again.
        var message = new HttpRequestMessage(request.Method, uri) { Content = request.Content };
        foreach (var (name, value) in request.Headers)
        {
            message.Headers.TryAddWithoutValidation(name, value);
        }

        return await (uri.IsLoopback ? Near : Far).SendAsync(message, token).ConfigureAwait(false);
    }

    private async Task<string> RenewTicket(string ticket, CancellationToken token)
    {
        foreach (var issuer in TicketRefused?.GetInvocationList().Cast<Func<string, Task<string>>>() ?? [])
        {
            var renewal = issuer(ticket);
            await ((Task)renewal).WaitAsync(token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            if (renewal is { IsCompletedSuccessfully: true, Result: { } renewed })
            {
                return renewed;
            }
        }

        return null;
    }

    private sealed record Request(HttpMethod Method, string Url, Dictionary<string, string> Headers, HttpContent Content, int Seconds)
    {
        public bool IsFile { get; init; }
    }

    private sealed record Receipt(bool success);
}
