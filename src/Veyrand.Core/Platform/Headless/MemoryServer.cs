namespace Veyrand.Core.Platform;

/// <summary>A back end in memory, for tests that need answers which the real server never gives.</summary>
public sealed class MemoryServer : IGameBackend, ICloudFileStore
{
    public bool IsAvailable => true;

    public string SessionTicket => null;

    /// <summary>True makes every request fail.</summary>
    public bool IsCut { get; set; }

    public HashSet<string> Accounts { get; } = [];

    public Dictionary<string, string> TitleData { get; } = [];

    public List<TitleNewsItem> News { get; } = [];

    /// <summary>The player's data, name, language, avatar and statistics, each by its name.</summary>
    public Dictionary<string, object> Player { get; } = [];

    public List<BackendCatalogItem> Catalog { get; } = [];

    public List<BackendInventoryItem> Inventory { get; } = [];

    public List<string> Events { get; } = [];

    public Dictionary<string, byte[]> Uploads { get; } = [];

    public Dictionary<string, byte[]> CloudFiles { get; } = [];

    /// <summary>Makes this the game's server.</summary>
    public MemoryServer Install()
    {
        GamePlatform.Backend = this;
        GamePlatform.CloudFiles = this;
        return this;
    }

    public Task<BackendLogin> Login(string customId) => Answer(() => new BackendLogin(null, Accounts.Add(customId), customId));

    public Task<Dictionary<string, string>> GetPlayerData(bool isReadOnly) => Answer(() => new Dictionary<string, string>());

    public Task<List<BackendLeaderboardEntry>> GetLeaderboardAroundPlayer(string statistic, int count) => Answer(() => new List<BackendLeaderboardEntry>());

    public Task<Dictionary<string, string>> GetTitleData() => Answer(() => TitleData.ToDictionary());

    public Task<List<TitleNewsItem>> GetNews(int count) => Answer(() => News.Take(count).ToList());

    public Task<List<BackendCatalogItem>> GetCatalog() => Answer(Catalog.ToList);

    public Task<List<BackendInventoryItem>> GetInventory() => Answer(Inventory.ToList);

    public Task ConsumeItem(string itemInstanceId, string claimId = null) =>
        Answer(() => Inventory.Remove(Inventory.First(item => item.ItemInstanceId == itemInstanceId)));

    public Task SetPlayerData(string key, string value) => Answer(() => Player[key] = value);

    public Task SetDisplayName(string name) => SetPlayerData("name", name);

    public Task SetLanguage(string languageCode) => SetPlayerData("language", languageCode);

    public Task SetAvatar(string json) => SetPlayerData("avatar", json);

    public Task PostStatistic(string name, int value) => Answer(() => Player[name] = value);

    public Task SendEvent(string name, Dictionary<string, object> parameters) => Answer(() =>
    {
        Events.Add(name);
        return true;
    });

    public Task UploadFile(string name, byte[] content) => Answer(() => Uploads[name] = content);

    public Task<List<string>> ListKeys() => Answer(() => CloudFiles.Keys.ToList());

    public Task Save(string key, byte[] content) => Answer(() => CloudFiles[key] = content);

    public Task<byte[]> Load(string key) => Answer(() => CloudFiles[key]);

    public Task Delete(string key) => Answer(() => CloudFiles.Remove(key));

    // Never in the same frame: no real server is.
    private async Task<T> Answer<T>(Func<T> work)
    {
        await Task.Yield();
        return IsCut ? throw new IOException("The line is cut") : work();
    }
}
