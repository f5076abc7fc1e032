using System.Text;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Online;

/// <summary>The player's online account. Without a login every request does nothing or reports its failure at once.</summary>
public partial class BackendService
{
    public const string PLAYFAB_PROFILE_PREFS = "PLAYFAB_PROFILE_PREFS";
    private const int NewsCount = 10;

    private static BackendService instance;

    private Task login = Task.CompletedTask;
    private BackendProfile currentProfile;
    private Dictionary<string, string> titleData;
    private bool isUploading;
    private string cacheLastAvatarUpdate;

    public static BackendService Instance => instance ??= new BackendService();

    public bool IsLoggedIn { get; private set; }

    /// <summary>The news as last read, the newest first; null before that.</summary>
    public List<TitleNewsItem> ListNewsItems { get; private set; }

    private static IGameBackend Server => GamePlatform.Backend;

    /// <summary>Logs in unless that is done or under way. The task never fails, and nobody needs to wait for it.</summary>
    public Task Login() => IsLoggedIn || !login.IsCompleted ? login : login = Attempt(LoginWithProfile);

    public BackendProfile GetBackendProfile() => DataContainer.Instance.DataSaver?.Load<BackendProfile>(PLAYFAB_PROFILE_PREFS, false);

    /// <summary>Seven letters and digits that name this player to others; "none" until the first login.</summary>
    public string GetGamerTag() => GetBackendProfile()?.Gamertag ?? "none";

    public string GetTitleDataValue(string key) => titleData?.GetValueOrDefault(key);

    public void SendEvent(string eventName, Dictionary<string, object> parameters = null) => Send(() => Server.SendEvent(eventName, parameters));

    public void UploadExceptions(List<string> list) => Send(() => Server.SetPlayerData("exceptions", JsonConverter.ToJson(list)));

    public void PostOnOnLeaderboard(string leaderboardId, int score) => Send(() => Server.PostStatistic(leaderboardId, Math.Max(score, 0)));

    /// <summary>Tells the rankings the player's name and arms, when they have changed.</summary>
    public void UpdateAvatarUrl(VeyrandNpc playerNpc, VeyrandKingdom kingdom, MpUserProfile mpUserProfile) => Send(async () =>
    {
        var isCustom = !string.IsNullOrEmpty(mpUserProfile?.DisplayName);
        var json = JsonConverter.ToJson(new BackendAvatarData
        {
            UserName = isCustom ? mpUserProfile.DisplayName : playerNpc.FirstName,
            KingdomName = kingdom.Name,
            KingdomColor = kingdom.Color,
            KingdomForegroundColor = kingdom.ForegroundColor,
            KingdomBlazonIndex = kingdom.BlazonIndex,
            KingdomBlazonForegroundIndex = kingdom.BlazonForegroundIndex,
            KingdomCulture = (int)kingdom.Culture,
            IsFemale = playerNpc.IsFemale(),
            IsCustom = isCustom,
        });
        if (json != cacheLastAvatarUpdate)
        {
            await Server.SetAvatar(json);
            cacheLastAvatarUpdate = json;
        }
    });

    /// <summary>Sends the makers a whole game to look into, one at a time; true when it has arrived.</summary>
    public async Task<bool> UploadFile(string json)
    {
        if (!IsLoggedIn || isUploading)
        {
            return false;
        }

        isUploading = true;
        var hasArrived = await Attempt(() => Server.UploadFile("debug.orv", Encoding.UTF8.GetBytes(json)));
        isUploading = false;
        return hasArrived;
    }

    /// <summary>Fetches the news, which then count as read; a silent request only looks at the newest one.</summary>
    public async Task LoadNews(Action<List<TitleNewsItem>> resultCallback, Action errorCallback, bool isSilent)
    {
        await login;
        if (!IsLoggedIn || !await Attempt(async () => ListNewsItems = await Server.GetNews(isSilent ? 1 : NewsCount) ?? []))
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

    private static async Task<bool> Attempt(Func<Task> request)
    {
        try
        {
            await request();
            return true;
        }
        catch (Exception exception)
        {
            OnBackendError(exception);
            return false;
        }
    }

    private static void OnBackendError(Exception error) => Logger.Log("A request to the server has failed: " + error.Message);

    private void Send(Func<Task> request)
    {
        if (IsLoggedIn)
        {
            _ = Attempt(request);
        }
    }

    private async Task LoginWithProfile()
    {
        currentProfile ??= GetBackendProfile() ?? new BackendProfile();
        if (await Server.Login(currentProfile.CustomId))
        {
            OnLoginSuccess();
        }
    }

    private void OnLoginSuccess()
    {
        IsLoggedIn = true;
        SaveBackendProfile();
        Send(() => Server.SetPlayerData("Gamertag", currentProfile.Gamertag));
        Send(() => Server.SetDisplayName(currentProfile.Gamertag));
        Send(async () => titleData = await Server.GetTitleData());
        if (TranslationService.Instance.GetLanguageCode(false) is { } language)
        {
            Send(() => Server.SetLanguage(language));
        }
    }

    private void SaveBackendProfile() => DataContainer.Instance.DataSaver.Save(PLAYFAB_PROFILE_PREFS, currentProfile, false);
}
