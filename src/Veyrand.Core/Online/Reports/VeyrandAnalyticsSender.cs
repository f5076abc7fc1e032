using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>Usage statistics and remote switches. Offline: nothing is sent, every switch has its default.</summary>
public class VeyrandAnalyticsSender
{
    public void SendEvent(string name)
    {
    }

    public void OnTutorialStarted() => SendEvent("EVENT_TUTORIAL_START");

    public void OnTutorialCompleted() => SendEvent("EVENT_TUTORIAL_COMPLETED");

    public void OnTutorialStepFinished(int step, int starterChallengeId)
    {
        var number = starterChallengeId >= 0 ? starterChallengeId + 1 : step;
        Logger.Log("Tutorial step completed: " + number);
        SendEvent("EVENT_TUTORIAL_STEP_" + number);
    }

    public void AddUserPropertyToAnalytics(string key, string value)
    {
    }

    public bool GetRemoteConfigBool(string key, bool defaultValue) => defaultValue;

    public string GetRemoteConfigString(string key, string defaultValue) => defaultValue;
}
