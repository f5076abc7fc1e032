namespace Veyrand.Core.Platform;

/// <summary>The server that keeps the players' accounts and the makers' news. A request that fails or takes too long ends in a failed task.</summary>
public interface IGameBackend
{
    /// <summary>False where the game runs without a server.</summary>
    bool IsAvailable { get; }

    /// <summary>What shows the web service who calls; null before the login.</summary>
    string SessionTicket { get; }

    /// <summary>Logs in, with a new account when the id has none.</summary>
    Task<BackendLogin> Login(string customId);

    /// <summary>The switches that the makers have set for everybody.</summary>
    Task<Dictionary<string, string>> GetTitleData();

    /// <summary>What the game has stored for the player, or what only the server may write.</summary>
    Task<Dictionary<string, string>> GetPlayerData(bool isReadOnly);

    /// <summary>The newest news first.</summary>
    Task<List<TitleNewsItem>> GetNews(int count);

    Task<List<BackendLeaderboardEntry>> GetLeaderboardAroundPlayer(string statistic, int count);

    Task<List<BackendCatalogItem>> GetCatalog();

    Task<List<BackendInventoryItem>> GetInventory();

    /// <summary>Takes one unit of the item from the account; fails when there is none, unless the same claim has taken it before.</summary>
    Task ConsumeItem(string itemInstanceId, string claimId = null);

    Task SetPlayerData(string key, string value);

    Task SetDisplayName(string name);

    Task SetLanguage(string languageCode);

    Task SetAvatar(string json);

    Task PostStatistic(string name, int value);

    Task SendEvent(string name, Dictionary<string, object> parameters);

    Task UploadFile(string name, byte[] content);
}
