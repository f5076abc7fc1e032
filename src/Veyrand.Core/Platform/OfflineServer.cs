/*
 * Answers the calls of both the account server and the file store without network or state:
 * availability is false, a login completes normally with false, and the other calls share one
 * helper that returns an already failed task.
 */
namespace Veyrand.Core.Platform;

/// <summary>Stands where there is no server: nobody gets logged in, and every request fails at once.</summary>
public sealed class OfflineServer : IGameBackend, ICloudFileStore
{
    public bool IsAvailable => false;

    public Task<bool> Login(string customId) => Task.FromResult(false);

    public Task<Dictionary<string, string>> GetTitleData() => Fail<Dictionary<string, string>>();

    public Task<List<TitleNewsItem>> GetNews(int count) => Fail<List<TitleNewsItem>>();

    public Task<List<BackendCatalogItem>> GetCatalog() => Fail<List<BackendCatalogItem>>();

    public Task<List<BackendInventoryItem>> GetInventory() => Fail<List<BackendInventoryItem>>();

    /// <summary>
    /// The bool only fills the helper's type parameter; the caller gets a plain task.
    /// </summary>
    public Task ConsumeItem(string itemInstanceId) => Fail<bool>();

    public Task SetPlayerData(string key, string value) => Fail<bool>();

    public Task SetDisplayName(string name) => Fail<bool>();

    public Task SetLanguage(string languageCode) => Fail<bool>();

    public Task SetAvatar(string json) => Fail<bool>();

    public Task PostStatistic(string name, int value) => Fail<bool>();

    public Task SendEvent(string name, Dictionary<string, object> parameters) => Fail<bool>();

    public Task UploadFile(string name, byte[] content) => Fail<bool>();

    public Task<List<string>> ListKeys() => Fail<List<string>>();

    public Task Save(string key, byte[] content) => Fail<bool>();

    public Task<byte[]> Load(string key) => Fail<byte[]>();

    public Task Delete(string key) => Fail<bool>();

    /// <summary>
    /// The exception is put into the task instead of being thrown here, so the call itself returns
    /// and the IOException appears once the task is awaited.
    /// </summary>
    private static Task<T> Fail<T>() => Task.FromException<T>(new IOException("There is no server"));
}
