using System.Text;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <content>Reports to the makers, and the tools for a game that has gone wrong.</content>
public sealed partial class SettingsScreen
{
    public Button BugReportButton;
    public Button SendAutoSaveButton;
    public Button DeleteAssetsButton;

    /// <summary>Copies what the makers need to know about the last failures; the saved game follows where there is a cloud.</summary>
    public void OnSendExceptionsClick()
    {
        var report = new StringBuilder().AppendLine($"Hi Orvanta! Here are some {AppConsts.GetGameName()} exceptions: ");
        foreach (var entry in ExceptionHandler.Instance.ListLastExceptions)
        {
            report.AppendLine("---").AppendLine(entry);
        }

        report.AppendLine($"V{GamePlatform.Host.AppVersion}, {Driver.GetScenarioMetadata()?.Id}, day {Driver.CurrentDayIndex}");
        OsTaskHelper.ShareText(GetString("send_bug_report_title"), report.ToString());
        if (CloudSaveHelper.IsAvailable)
        {
            Run(() => SendDebugSave(null, false));
        }
    }

    public void OnSendBugReportClick() => Run(() => BusyPopup.While(this, "cloud_saves_busy", async () =>
    {
        if (!await BackendService.Instance.UploadFile(JsonConverter.ToJson(new RemoteGameSave(true))))
        {
            OnNetworkError();
            return;
        }

        OsTaskHelper.ShareText(
            GetString("send_bug_report_title"),
            $"Hi Orvanta! I've sent a bug report for {AppConsts.GetGameName()} V{GamePlatform.Host.AppVersion}. "
                + $"My Lumenor tag is {BackendService.Instance.GetGamerTag()}. Thanks for your help! "
                + (GamePlatform.Authentication.IsSignedIn ? "UID " + GamePlatform.Authentication.PlayerId : ""));
    }));

    public void OnLogClick() => Run(() => OsTaskHelper.TellIfClosed(Window.Host.OpenDataFolder(), GamePlatform.Host.PersistentDataPath));

    public void OnDangerZoneAutoFixRulersButton()
    {
        var remaining = Driver.EditorCheckGameIntegrity(true);
        Toast(remaining.Count == 0 ? GetString("settings_repair_done") : GetString("settings_repair_remaining", remaining.Count));
    }

    public void OnDangerZoneDeleteAssetsClick()
    {
        CdnAssetsHelper.Instance.ClearDownloadedAssets();
        ToastWithTranslation("settings_delete_assets_done");
        UpdateUi();
    }

    public void OnDangerZoneSendLastAutoSave()
    {
        if (CheckAutoSave())
        {
            Run(() => SendDebugSave(isSent => ToastWithTranslation(isSent ? "settings_send_autosave_done" : "liveops_error_network"), true));
        }
    }

    public void OnDangerZoneRestoreLastAutoSave() => Run(async () =>
    {
        if (!CheckAutoSave()
            || !await DisplayConfirmPopup(GetString("settings_restore_autosave"), GetString("settings_restore_autosave_confirm"), shouldPauseGame: true))
        {
            return;
        }

        try
        {
            SlotRestore.FromAutoSave();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
            ToastWithTranslation("cloud_saves_load_error");
            return;
        }

        SendEvent("EVENT_DANGER_ZONE_RESTORE");
        BackendService.Instance.SendEvent("EVENT_DANGER_ZONE_RESTORE");
        GameStarter.ReloadSave();
    });

    private bool CheckAutoSave()
    {
        var isThere = SlotRestore.HasAutoSave();
        if (!isThere)
        {
            ToastWithTranslation("settings_restore_autosave_none");
        }

        return isThere;
    }

    private Task SendDebugSave(Action<bool> uploadCallback, bool shouldSendAutoSave) => BusyPopup.While(this, "cloud_saves_busy", () =>
        CloudSaveHelper.StartCloudSave(Driver.World, VeyrandCharacterEngine.Instance.GetPlayerNpc(false), true, null, uploadCallback, shouldSendAutoSave));
}
