using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>Usage statistics, the platform's sign-in and the remote switches. Nothing here fails: without a server every switch has its default.</summary>
public partial class VeyrandAnalyticsSender
{
    private readonly Dictionary<string, string> mapTriggerAndEvent = [];
    private readonly Task start;

    public VeyrandAnalyticsSender() => start = Start();

    private static IPlayerAuthentication Authentication => GamePlatform.Authentication;

    public void SendEvent(string eventName) => SendEvent(eventName, null);

    public void SendEvent(string eventName, Dictionary<string, object> bundle)
    {
        if (string.IsNullOrEmpty(eventName))
        {
            return;
        }

        GamePlatform.Telemetry.Record(TelemetryEvent.Of(TelemetryChannel.DesignEvent, eventName, bundle));
        SendConfigServiceOnlyEvent(eventName, bundle);
        if (bundle == null && eventName.StartsWith("SCREEN", StringComparison.Ordinal))
        {
            GamePlatform.Telemetry.Record(
                new TelemetryEvent(TelemetryChannel.Breadcrumb, eventName, new() { ["category"] = "navigation", ["level"] = "info" }));
        }

        CheckForTrigger(eventName);
    }

    public void SendConfigServiceOnlyEvent(string eventName, Dictionary<string, object> bundle)
    {
        if (configurations.ContainsKey(ConfigurationSource.App))
        {
            GamePlatform.Telemetry.Record(TelemetryEvent.Of(TelemetryChannel.AppEvent, eventName, bundle));
        }
    }

    /// <summary>Has the second event sent once, after the first; the first pair for a trigger wins.</summary>
    public void CreateTriggerEvent(string triggerEventName, string eventToTriggerName) => mapTriggerAndEvent.TryAdd(triggerEventName, eventToTriggerName);

    public void AddUserPropertyToAnalytics(string key, string value)
    {
        if (Authentication.IsSignedIn)
        {
            GamePlatform.Telemetry.Record(new TelemetryEvent(TelemetryChannel.CrashMetadata, key, new() { ["value"] = value }));
        }
    }

    /// <summary>Signs in to the platform under the gamer tag. The login may be quicker than the platform's start, so that is waited for.</summary>
    public async Task OnUserLoggedIn(string userId)
    {
        if (string.IsNullOrEmpty(userId))
        {
            return;
        }

        await start;
        if (!Authentication.IsInitialized)
        {
            await Start();
        }

        if (Authentication.IsInitialized)
        {
            await SignIn(userId).LogFailure();
        }
    }

    public void OnTutorialStarted() => SendEvent("EVENT_TUTORIAL_START");

    public void OnTutorialCompleted() => SendEvent("EVENT_TUTORIAL_COMPLETED");

    public void OnTutorialSkipped() => SendEvent("EVENT_TUTORIAL_SKIPPED");

    public void OnTutorialStepFinished(int step, int starterChallengeId)
    {
        var number = starterChallengeId >= 0 ? starterChallengeId + 1 : step;
        Logger.Log("Tutorial step completed: " + number);
        SendEvent("EVENT_TUTORIAL_STEP_" + number);
    }

    private static Task<bool> InitPlatformServices() => Authentication.Initialize().LogFailure();

    private Task Start() => GamePlatform.Web.Address.Length == 0
        ? Task.CompletedTask
        : Task.WhenAll(Fetch(ConfigurationSource.Events), InitConfigService(), InitPlatformServices());

    private Task InitConfigService() => Fetch(ConfigurationSource.App);

    private async Task SignIn(string userId)
    {
        if (!Authentication.IsSignedIn)
        {
            await Authentication.SignInDevice();
        }

        AddUserPropertyToAnalytics("gamerTag", userId);
        AddUserPropertyToAnalytics("unityPlayerId", Authentication.PlayerId);
        BackendService.Instance.SendEvent("EVENT_LOGIN_UNITY", new() { ["unityPlayerId"] = Authentication.PlayerId, ["gamerTag"] = userId });
        await Fetch(ConfigurationSource.Platform);
        await Authentication.UpdatePlayerName(userId);
    }

    private void CheckForTrigger(string eventName)
    {
        if (mapTriggerAndEvent.Remove(eventName, out var next))
        {
            SendEvent(next);
        }
    }
}
