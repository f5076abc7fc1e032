using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using Veyrand.Core.Platform;

namespace Veyrand.Server.Tests.Support;

/// <summary>Somebody who talks to the server without the game's clients, and may send what they never would.</summary>
public sealed class Stranger(string address)
{
    private static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false });

    public string DeviceId { get; init; } = Guid.NewGuid().ToString();

    public string Tag => DeviceId[..7];

    public string Ticket { get; set; }

    /// <summary>Of the user who was last signed in.</summary>
    public string Id { get; private set; }

    /// <summary>Gets a ticket for the back end and the web service.</summary>
    public async Task<Stranger> LogIn()
    {
        Ticket = (string)(await Json("/backend/login", new Credentials(DeviceId)))["SessionTicket"];
        await Web("user/login", "gamerTag=" + Tag);
        return this;
    }

    /// <summary>Gets a ticket for the cloud files.</summary>
    public async Task<Stranger> SignIn()
    {
        var signIn = await Json("/auth/device", new Credentials(DeviceId));
        (Ticket, Id) = ((string)signIn["Ticket"], (string)signIn["PlayerId"]);
        return this;
    }

    /// <summary>A call of the web service: a POST of these "name=value" fields, or with null a GET.</summary>
    public async Task<JsonNode> Web(string path, params string[] fields)
    {
        var form = fields == null
            ? null
            : new FormUrlEncodedContent(fields.Select(field => field.Split('=', 2)).ToDictionary(field => field[0], field => field[1]));
        return Parse(await Send(fields == null ? "GET" : "POST", "//api/" + path, form));
    }

    public async Task<JsonNode> Json(string path, object body = null) => Parse(await Send(body == null ? "GET" : "POST", path, body));

    public async Task<HttpStatusCode> Status(string method, string path, object body = null) => (await Send(method, path, body)).Status;

    public async Task<(HttpStatusCode Status, byte[] Body)> Send(string method, string path, object body = null)
    {
        var uri = new Uri(address + path, new UriCreationOptions { DangerousDisablePathAndQueryCanonicalization = true });
        using var request = new HttpRequestMessage(new HttpMethod(method), uri)
        {
            Content = body switch
            {
                null or HttpContent => (HttpContent)body,
                byte[] bytes => new ByteArrayContent(bytes),
                _ => new StringContent(System.Text.Json.JsonSerializer.Serialize(body)),
            },
        };
        request.Headers.TryAddWithoutValidation("authorization", Ticket ?? "");
        request.Headers.ExpectContinue = body is byte[] { Length: > 100_000 };
        using var response = await Http.SendAsync(request);
        return (response.StatusCode, await response.Content.ReadAsByteArrayAsync());
    }

    private static JsonNode Parse((HttpStatusCode Status, byte[] Body) answer) => answer.Status == HttpStatusCode.OK
        ? JsonNode.Parse(answer.Body)
        : throw new HttpRequestException($"{answer.Status}: {Encoding.UTF8.GetString(answer.Body)}");
}
