using System.Globalization;
using System.Text;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <content>The player's data and files, the title's data and the news.</content>
public partial class BackendService
{
    private const int NewsCount = 10;

    private Dictionary<string, string> titleData;
    private bool isUploading;

    public Dictionary<string, string> UserData { get; private set; } = [];

    public Dictionary<string, string> UserReadOnlyData { get; private set; } = [];

    /// <summary>The news as last read, the newest first; null before that.</summary>
    public List<TitleNewsItem> ListNewsItems { get; private set; }

    public Task GetUserData(Action<bool> userDataCallback, Action<bool> userReadOnlyDataCallback) => Task.WhenAll(
        Tell(userDataCallback, Send(async () => UserData = await Server.GetPlayerData(isReadOnly: false))),
        Tell(userReadOnlyDataCallback, Send(async () => UserReadOnlyData = await Server.GetPlayerData(isReadOnly: true))));

    public Task LoadTitleData(Action<bool> callback) =>
        IsLoggedIn ? Tell(callback, Send(async () => titleData = await Server.GetTitleData())) : Task.CompletedTask;

    public string GetTitleDataValue(string key) => titleData?.GetValueOrDefault(key);

    public int GetTitleDataValueAsInt(string key) => Convert.ToInt32(GetTitleDataValue(key), CultureInfo.InvariantCulture);

    /// <summary>Whether the server names a newer version than this one; waits for a login that is under way.</summary>
    public async Task<bool> IsUpdateAvailable()
    {
        await login;
        return Version.TryParse(GetTitleDataValue(LatestVersionKey), out var latest)
            && Version.TryParse(GamePlatform.Host.AppVersion, out var own)
            && latest > own;
    }

    public void UploadExceptions(List<string> list) => _ = Send(() => Server.SetPlayerData("exceptions", JsonConverter.ToJson(list)));

    /// <summary>Sends the makers a whole game to look into; true when it has arrived.</summary>
    public Task<bool> UploadFile(string json) => UploadFile(Encoding.UTF8.GetBytes(json), "debug.orv", null);

    /// <summary>One upload at a time: a second one is refused. The callback is told once, whatever happens.</summary>
    public async Task<bool> UploadFile(byte[] fileBytes, string fileName, Action<bool> uploadCallback)
    {
        var hasArrived = false;
        if (!isUploading)
        {
            isUploading = true;
            hasArrived = await Send(() => Server.UploadFile(fileName, fileBytes));
            isUploading = false;
            Logger.Log(hasArrived ? "Upload ok" : "The upload has failed");
        }

        uploadCallback?.Invoke(hasArrived);
        return hasArrived;
    }

    /// <summary>Fetches the news, which then count as read; a silent request only looks at the newest one.</summary>
    public async Task LoadNews(Action<List<TitleNewsItem>> resultCallback, Action errorCallback, bool isSilent)
    {
        await LoginUnderWay;
        if (!await Send(async () => ListNewsItems = WithoutGaps(await Server.GetNews(isSilent ? 1 : NewsCount))))
        {
            errorCallback?.Invoke();
            return;
        }

        resultCallback?.Invoke(ListNewsItems);
        if (!isSilent)
        {
            currentProfile.LastReadNewsId = ListNewsItems.FirstOrDefault()?.NewsId;
            SaveBackendProfile();
        }
    }

    public bool HasUnreadNews(TitleNewsItem lastNews) => lastNews != null && lastNews.NewsId != currentProfile?.LastReadNewsId;

    private static List<T> WithoutGaps<T>(List<T> answer)
        where T : class => answer?.FindAll(item => item != null) ?? [];

    private static async Task Tell(Action<bool> callback, Task<bool> request)
    {
        var hasSucceeded = await request;
        callback?.Invoke(hasSucceeded);
    }
}
