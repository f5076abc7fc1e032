using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>The player's online account. Without a login every request does nothing or reports its failure at once.</summary>
public partial class BackendService
{
    public const string PLAYFAB_PROFILE_PREFS = "PLAYFAB_PROFILE_PREFS";
    public const string LatestVersionKey = "latest_version";

    private static BackendService instance;

    private Task login = Task.CompletedTask;
    private Task admission = Task.CompletedTask;
    private BackendProfile currentProfile;
    private string gamerTag;
    private string sentLanguage;

    public static BackendService Instance => instance ??= new BackendService();

    public bool IsLoggedIn { get; private set; }

    private static IGameBackend Server => GamePlatform.Backend;

    private Task LoginUnderWay => IsLoggedIn ? Task.CompletedTask : login;

    /// <summary>
    /// Logs in unless that is done or under way. The task ends when all that follows a login has been fetched too; it never fails,
    /// and nobody needs to wait for it.
    /// </summary>
    public Task Login()
    {
        if (IsLoggedIn && login.IsCompleted)
        {
            // Of what follows a login, some may have been lost on a bad line.
            return GamePlatform.Authentication.IsSignedIn ? UpdateLanguageIfNeeded() : login = Attempt(OnLoginSuccess);
        }

        return !login.IsCompleted || !Server.IsAvailable ? login : login = Attempt(LoginWithProfile);
    }

    public BackendProfile GetBackendProfile() => DataContainer.Instance.DataSaver?.Load<BackendProfile>(PLAYFAB_PROFILE_PREFS, useGameId: false);

    /// <summary>Seven letters and digits that name this player to others; "none" until the first login.</summary>
    public string GetGamerTag() => (gamerTag ??= GetBackendProfile()?.Gamertag) ?? "none";

    public string GetSessionId() => IsLoggedIn ? Server.SessionTicket : null;

    /// <summary>The same, once a login that is under way has brought it; fails when that fails.</summary>
    public async Task<string> WaitForSessionId()
    {
        await (IsLoggedIn || admission.IsCompleted ? Task.CompletedTask : admission);
        return GetSessionId();
    }

    /// <summary>Forgets who this device is: the next login makes a new player.</summary>
    public void ResetProfile()
    {
        DataContainer.Instance.DataSaver.Delete(PLAYFAB_PROFILE_PREFS, useGameId: false);
        (currentProfile, gamerTag, sentLanguage, cacheLastAvatarUpdate, IsLoggedIn) = (null, null, null, null, false);
    }

    /// <summary>Deletes the account and all that the server keeps of this player, who comes back as a new one.</summary>
    public async Task DeleteAccount()
    {
        await GamePlatform.Authentication.DeleteAccount();
        ResetProfile();
        LiveOpsManager.Instance.ForgetUser();
        await Login();
    }

    /// <summary>English is told too, or the server would go on in the language that the player has given up.</summary>
    public async Task UpdateLanguageIfNeeded()
    {
        var language = IlvaneApi.GetLanguageCode();
        if (language != sentLanguage && await Send(() => Server.SetLanguage(language)))
        {
            sentLanguage = language;
        }
    }

    public void SendEvent(string eventName, Dictionary<string, object> parameters = null) => _ = Send(() => Server.SendEvent(eventName, parameters));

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

    private static void OnBackendError(Exception error) => Logger.Log("A request to the server has failed: " + Logger.Describe(error));

    private async Task<bool> Send(Func<Task> request) => IsLoggedIn && await Attempt(request);

    // The identity stays the same through all attempts of a run, and is stored whether or not the server calls it new:
    // the answer that said so may have been lost.
    private async Task LoginWithProfile()
    {
        currentProfile ??= GetBackendProfile() ?? new BackendProfile();
        await (admission = Server.Login(currentProfile.CustomId));
        await OnLoginSuccess();
    }

    private async Task OnLoginSuccess()
    {
        IsLoggedIn = true;
        SaveBackendProfile();
        await Task.WhenAll(
            UpdateProfileData(),
            GetUserData(null, null),
            LoadTitleData(null),
            UpdateLanguageIfNeeded(),
            DataContainer.Instance.AnalyticsSender?.OnUserLoggedIn(gamerTag) ?? Task.CompletedTask);
        await LiveOpsManager.Instance.OnUserLoggedIn();
    }

    private Task UpdateProfileData() => Task.WhenAll(
        Send(() => Server.SetPlayerData("Gamertag", gamerTag)),
        GamePlatform.Authentication.IsSignedIn ? Send(() => Server.SetPlayerData("unityId", GamePlatform.Authentication.PlayerId)) : Task.CompletedTask,
        Send(() => Server.SetDisplayName(gamerTag)));

    private void SaveBackendProfile()
    {
        gamerTag = currentProfile.Gamertag;
        try
        {
            DataContainer.Instance.DataSaver.Save(PLAYFAB_PROFILE_PREFS, currentProfile, useGameId: false);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }
}
