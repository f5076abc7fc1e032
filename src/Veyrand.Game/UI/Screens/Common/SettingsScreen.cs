using System.Text;
using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>The settings of this computer and of the running game, and help when something is wrong with it.</summary>
public sealed partial class SettingsScreen : AbstractScreen
{
    private GameSettings settings;
    private SaveSettings saveSettings;

    public TabBar TabSelectorsView;
    public Pages Pages;
    public Container DevicePage;
    public Container GamePage;
    public Button GamerTagButton;

    public static string GetScreenLink() => "Common/Settings";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (fromBack)
        {
            return;
        }

        settings = DataContainer.Instance.GetGameSettingsSync();
        saveSettings = VeyrandGameEngine.Instance.GetSaveSettings();
        TabSelectorsView.TabChanged += Pages.Open;
        GamerTagButton.Text = GetString("user_gamertag", BackendService.Instance.GetGamerTag());
        Draw(DevicePage, GetDeviceSwitches());
        Draw(GamePage, GetGameSwitches());
    }

    public void OnGamerTagClick()
    {
        GamePlatform.Host.CopyToClipboard(BackendService.Instance.GetGamerTag());
        ToastWithTranslation("user_gamertag_copied");
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }

    public void OnNextSongClick() => FxManager.Instance?.PlayMusicOnChannel(0, -1, false, false);

    /// <summary>Copies what the makers need to know about the last failures.</summary>
    public void OnSendExceptionsClick()
    {
        var report = new StringBuilder()
            .AppendLine($"{AppConsts.GetGameName()} V{GamePlatform.Host.AppVersion}, {BackendService.Instance.GetGamerTag()}")
            .AppendLine($"Day {VeyrandGameEngine.Instance.CurrentDayIndex}, {VeyrandGameEngine.Instance.GetScenarioMetadata()?.Id}");
        foreach (var entry in ExceptionHandler.Instance.ListLastExceptions)
        {
            report.AppendLine("---").AppendLine(entry);
        }

        GamePlatform.Host.CopyToClipboard(report.ToString());
        ToastWithTranslation("settings_report_copied");
    }

    public void OnLogClick() => VeyrandWindow.Current.Host.OpenDataFolder();

    public void OnDangerZoneAutoFixRulersButton()
    {
        var remaining = VeyrandGameEngine.Instance.EditorCheckGameIntegrity(true);
        Toast(remaining.Count == 0 ? GetString("settings_repair_done") : GetString("settings_repair_remaining", remaining.Count));
    }

    public void OnDangerZoneRestoreLastAutoSave() => Run(async () =>
    {
        if (!await DisplayConfirmPopup(GetString("settings_restore_autosave"), GetString("settings_restore_autosave_confirm")))
        {
            return;
        }

        try
        {
            ((DataSaver)DataContainer.Instance.DataSaver).RestoreAutoSaveFolder();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
            ToastWithTranslation("settings_restore_autosave_none");
            return;
        }

        SendEvent("EVENT_DANGER_ZONE_RESTORE");
        saveSettings = null;
        MapController.Leave(SceneNames.Game);
    });

    /// <summary>Whatever way the player leaves, what was switched is kept.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (settings == null)
        {
            return;
        }

        DataContainer.Instance.SaveGameSettingsSync(settings);

        // The game may have been left already; then its settings are no longer ours to write.
        var driver = VeyrandGameEngine.Instance;
        if (driver.World != null && saveSettings != null && driver.GetSaveSettings() == saveSettings)
        {
            driver.SaveSaveSettings();
        }
    }

    private void Draw(Container page, IEnumerable<SettingSwitch> switches)
    {
        page.Widgets.Clear();
        foreach (var entry in switches.Where(entry => entry.IsShown))
        {
            var toggle = new Toggle { Id = entry.TextKey, Text = GetString(entry.TextKey), IsOn = entry.Read() };
            toggle.ValueChanged += entry.Change;
            page.Widgets.Add(toggle);
        }
    }
}
