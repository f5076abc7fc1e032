using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>The hint messages: each has one chance on this device, and the makers' switch decides whether it shows then.</summary>
public class DadovaService
{
    public const string PREFS_DADOVA_ID = "PREFS_DADOVA_ID";

    private static DadovaService instance;

    private List<string> listVisitedMessages;

    public static DadovaService Instance => instance ??= new DadovaService();

    public HelpMessages HelpMessages => CatalogueShelf.Get<HelpMessages>("help");

    /// <summary>Uses up the hint's chance, whatever the answer.</summary>
    public bool ShouldDisplayMessage(string id, bool shouldIgnoreRemoteConfig)
    {
        if (GetListVisitedMessages().Contains(id))
        {
            return false;
        }

        listVisitedMessages.Add(id);
        SaveVisitedMessages();
        var fallback = GamePlatform.Host.IsDebugBuild || shouldIgnoreRemoteConfig;
        return DataContainer.Instance.AnalyticsSender?.GetRemoteConfigBool("firebase_dadova", fallback) ?? fallback;
    }

    public List<string> GetListVisitedMessages() =>
        listVisitedMessages ??= DataContainer.Instance.DataSaver.Load<List<string>>(PREFS_DADOVA_ID, useGameId: false) ?? [];

    public void SaveVisitedMessages() => DataContainer.Instance.DataSaver.Save(PREFS_DADOVA_ID, GetListVisitedMessages(), useGameId: false);

    public void ResetVisitedMessages()
    {
        GetListVisitedMessages().Clear();
        SaveVisitedMessages();
        Logger.LogWarning("Dadova reset");
    }
}
