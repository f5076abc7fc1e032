/*
 * Gives the leagues one channel for reporting events and reading remote settings. Methods with an
 * empty default body may be left out by a sender, and the call then does nothing. OnCrash and the
 * three remote getters have no body, so a class that omits one does not compile. A default body is
 * reached only through the interface type, so callers should hold an IAnalyticsSender rather than
 * the concrete class.
 */
namespace Veyrand.Sports.Common;

/// <summary>Where the leagues report what happened and ask for remote settings. A sender drops the events that it does not implement.</summary>
public interface IAnalyticsSender
{
    void Init() { }

    void OnGamertagInit(string gamertag) { }

    void SendEvent(string eventName) { }

    void SendEvent(string eventName, Dictionary<string, object> bundle) { }

    void OnLevelStart(int day) { }

    void OnLevelComplete(bool isSuccess, int day, Dictionary<string, object> args) { }

    void OnStadiumMoneyEarned(float money) { }

    void OnStadiumMoneySpent(float money) { }

    void OnTrainingPointsEarned(int points, string source) { }

    void OnTrainingPointsSpent(int points, string source) { }

    void OnSagaPointsEarned(int points, string source) { }

    void OnSagaPointsSpent(int points, string source) { }

    void OnEpicPointsEarned(int points, string origin) { }

    void OnEpicPointsSpent(int points, string origin) { }

    void OnFpPointsEarned(int points, string origin) { }

    void OnFpPointsSpent(int points, string origin) { }

    void OnCrash(Exception e);

    /// <summary>
    /// The caller brings its own fallback, so a sender without remote settings can implement the
    /// three getters by returning the value passed in.
    /// </summary>
    bool GetRemoteConfigBool(string key, bool defautValue);

    int GetRemoteConfigInt(string key, int defaultValue);

    double GetRemoteConfigDouble(string key, double defaultValue);

    void SetUserProperty(string property, string value) { }

    void OnTutorialStarted() { }

    void OnTutorialStepFinished(int step) { }

    void OnTutorialCompleted() { }

    void OnTutorialSkipped() { }

    void OnStoreOpened() { }

    void OnStoreItemClick(string itemId) { }

    void OnStoreItemBought(string itemId, string orderId, float price, string currency) { }

    void SendAttributionOnlyEvent(string eventName, Dictionary<string, object> parameters) { }

    void OnActivityDone(string activity) { }

    void ReportActivityScore(string activity, int score) { }

    void OnNotificationOpened(string code) { }
}
