namespace Veyrand.Core.Platform;

/// <summary>The game back end over HTTP.</summary>
public sealed class HttpGameBackend : IGameBackend
{
    private readonly ServerConnection server;
    private string loginId;
    private string displayName;
    private string language;

    public HttpGameBackend(ServerConnection server)
    {
        this.server = server;
        _ = new TicketRenewal(server, () => SessionTicket, LogInAgain);
    }

    public bool IsAvailable => server.IsAvailable;

    public string SessionTicket { get; private set; }

    public async Task<BackendLogin> Login(string customId)
    {
        var login = await server.Post<BackendLogin>("/backend/login", new Credentials(server.Disguise(customId)));
        (loginId, SessionTicket) = (customId, login.SessionTicket ?? throw new HttpRequestException("The login has brought no ticket"));
        return login;
    }

    public Task<Dictionary<string, string>> GetTitleData() => Get<Dictionary<string, string>>("title-data");

    public Task<Dictionary<string, string>> GetPlayerData(bool isReadOnly) => Get<Dictionary<string, string>>(isReadOnly ? "read-only-data" : "data");

    public Task<List<TitleNewsItem>> GetNews(int count) => Get<List<TitleNewsItem>>($"news?count={count}");

    public Task<List<BackendLeaderboardEntry>> GetLeaderboardAroundPlayer(string statistic, int count) =>
        Get<List<BackendLeaderboardEntry>>($"statistics/{Uri.EscapeDataString(statistic)}?count={count}");

    public Task<List<BackendCatalogItem>> GetCatalog() => Get<List<BackendCatalogItem>>("catalog");

    public Task<List<BackendInventoryItem>> GetInventory() => Get<List<BackendInventoryItem>>("inventory");

    public Task ConsumeItem(string itemInstanceId, string claimId = null) => Post("inventory/consume?claim=" + claimId, itemInstanceId);

    public Task SetPlayerData(string key, string value) => Post("data", new Dictionary<string, string> { [key] = value });

    public Task SetDisplayName(string name) => Post("display-name", displayName = name);

    public Task SetLanguage(string languageCode) => Post("language", language = languageCode);

    public Task SetAvatar(string json) => Post("avatar", json);

    public Task PostStatistic(string name, int value) => Post("statistics/" + Uri.EscapeDataString(name), value);

    public Task SendEvent(string name, Dictionary<string, object> parameters) =>
        Post("events", TelemetryEvent.Of(TelemetryChannel.PlayerEvent, name, parameters));

    public async Task UploadFile(string name, byte[] content)
    {
        var path = await server.Post<string>("/backend/uploads/begin", name, SessionTicket);
        await server.PutFile("/" + path.TrimStart('/'), content, SessionTicket);
        await Post("uploads/finish", name);
    }

    // Another device may have deleted the account, and this player with it. The new one in his place is told what he knew.
    private async Task LogInAgain()
    {
        if ((await Login(loginId)).NewlyCreated && displayName != null)
        {
            await SetDisplayName(displayName);
            await SetLanguage(language ?? "en");
        }
    }

    private Task<T> Get<T>(string path) => server.Get<T>("/backend/" + path, SessionTicket);

    private Task Post(string path, object body) => server.Post("/backend/" + path, body, SessionTicket);
}
