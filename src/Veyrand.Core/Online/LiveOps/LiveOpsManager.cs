using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>What the game knows of the online contest, the weekly event, the inbox and the player's online profile.</summary>
public partial class LiveOpsManager
{
    public const string PREFS_MP_USER = "PREFS_MP_USER";

    private static LiveOpsManager instance;

    private readonly LiveOpsContent liveOpsContent = new();
    private MpUserProfile mpUserProfile;

    public enum EventTaskTypes
    {
        WarWon = 0,
        DuelsWon = 1,
        ChildrenBorn = 2,
        BuildingsBuilt = 3,
        TournamentsWon = 4,
        SpellsCast = 5,
    }

    public static LiveOpsManager Instance => instance ??= new LiveOpsManager();

    /// <summary>The inbox as last loaded; null before that.</summary>
    public List<MpInboxMessage> ListInboxMessages { get; private set; }

    private static IDataSaver Store => DataContainer.Instance.DataSaver;

    /// <summary>Fetches the profile and the contest, so that a won war counts without the contest's screen having been opened. Never fails.</summary>
    public Task OnUserLoggedIn() => Task.WhenAll(GetUserProfileOrLogin().LogFailure(), LoadLegendsContestFromServer());

    public void OnInboxMessagesLoaded(List<MpInboxMessage> listMessages) => ListInboxMessages = listMessages;

    public bool HasUnreadMessages() => ListInboxMessages?.Exists(message => message is { IsRead: false }) == true;

    public MpUserProfile GetUserProfile() => mpUserProfile ??= Store.Load<MpUserProfile>(PREFS_MP_USER, useGameId: false);

    public bool HasUserProfile() => GetUserProfile() != null;

    public void SetUserProfileClan(int clanId) => mpUserProfile?.SetClanId(clanId);

    public async Task<MpUserProfile> GetUserProfileOrLogin()
    {
        var answer = await (HasUserProfile() ? IlvaneApi.GetUserProfile() : IlvaneApi.CreateUserProfile(BackendService.Instance.GetGamerTag()));
        if (answer.success)
        {
            mpUserProfile = answer;
            Store.Save(PREFS_MP_USER, answer, useGameId: false);
            _ = UpdateOnlinePlayerIdIfNeeded();
        }

        return answer;
    }

    public void ForgetUser()
    {
        Store.Delete(PREFS_MP_USER, useGameId: false);
        (mpUserProfile, ListInboxMessages) = (null, null);
    }

    public async Task UpdateOnlinePlayerIdIfNeeded()
    {
        var (playerId, former) = (GamePlatform.Authentication.PlayerId, GetUserProfile()?.UnityPlayerId);
        if (string.IsNullOrEmpty(playerId) || playerId == former)
        {
            return;
        }

        var request = IlvaneApi.UpdateUnitPlayerId(playerId);
        if (await request.LogFailure() && request.Result.success)
        {
            Logger.Log($"The online player id is now {playerId}, in place of '{former}'");
        }
    }

    /// <summary>The makers' message of the day; null when there is none or it can't be read.</summary>
    public IamMessage GetCurrentIamMessage()
    {
        if (liveOpsContent.IamMessage != null)
        {
            return liveOpsContent.IamMessage;
        }

        var configuration = DataContainer.Instance.AnalyticsSender;
        if (configuration?.GetRemoteConfigString(configuration.GetRemoteConfigString("unity_iam_key", ""), null) is not { Length: > 0 } json)
        {
            Logger.Log("No message has come from the platform's configuration");
            return null;
        }

        try
        {
            return liveOpsContent.IamMessage = JsonConverter.FromJson<IamMessage>(json);
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
