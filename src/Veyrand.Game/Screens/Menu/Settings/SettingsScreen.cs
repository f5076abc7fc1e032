using Microsoft.Xna.Framework;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The settings of this computer and of the running game, and help when something is wrong with it.</summary>
public sealed partial class SettingsScreen : AbstractScreen
{
    private static readonly Point[] WindowSizes = [new(1280, 720), new(1280, 800), new(1440, 900), new(1600, 900), new(1920, 1080), new(2560, 1440)];

    private GameSettings settings;
    private SaveSettings saveSettings;

    public TabBar TabSelectorsView;
    public Pages Pages;
    public Button WindowSizeButton;
    public Button NextSongButton;
    public Button DownloadableAssetsButton;
    public Button GamerTagButton;
    public Button AccountButton;
    public Button CloudSavesButton;
    public Button ReferralButton;
    public Button NewsletterButton;

    private static VeyrandWindow Window => VeyrandWindow.Current;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    public static string GetScreenLink() => "Common/Settings";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            settings = DataContainer.Instance.GetGameSettingsSync();
            saveSettings = Driver.GetSaveSettings();
            TabSelectorsView.TabChanged += Pages.Open;
            BindDeviceSwitches();
            BindGameSwitches(saveSettings);
        }

        UpdateUi();
    }

    public void OnWindowSizeClick() => Run(async () =>
    {
        var display = Window.GraphicsDevice.DisplayMode;
        var sizes = WindowSizes.Where((size, i) => i == 0 || (size.X <= display.Width && size.Y <= display.Height)).ToArray();
        var index = await OpenOptionsMenu(GetString("settings_window_size"), [.. sizes.Select(Describe)]);
        if (index >= 0)
        {
            Window.WindowSize = sizes[index];
        }
    });

    public void OnMediaPlayerClick() => NavigateToScreen(MediaPlayerScreen.GetScreenLink());

    public void OnNextSongClick() => FxManager.Instance?.PlayMusicOnChannel(0, -1, false, false);

    public void OnDownloadAssetBundleClick() => NavigateToScreen(DownloadAssetsScreen.GetScreenLink());

    public void OnAccountClick() => NavigateToScreen(AccountScreen.GetScreenLink());

    public void OnUserReferralClick() => InstantiateTemplate<UserReferralDialog>(null, Canvas).Show();

    public void OnCloudSavesClick() => NavigateToScreen(CloudSavesScreen.GetScreenLink());

    public void OnNewsletterClick() => OsTaskHelper.OpenLink(BuildLinks.Current.Newsletter);

    public void OnGamerTagClick()
    {
        GamePlatform.Host.CopyToClipboard(BackendService.Instance.GetGamerTag());
        ToastWithTranslation("user_gamertag_copied");
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }

    // The window can also be changed by its frame and by F11.
    protected override void Update(float seconds)
    {
        base.Update(seconds);
        FullScreenToggle.SetWithoutNotice(Window.IsFullScreen);
        WindowSizeButton.Text = GetString("settings_window_size_now", Describe(Window.WindowSize));
        NextSongButton.Enabled = IsSoundEnabled();
    }

    /// <summary>Whatever way the player leaves, what was switched is kept.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (settings != null)
        {
            SaveGeneralSettings();
        }
    }

    private static string Describe(Point size) => $"{size.X} × {size.Y}";

    // What needs a server or an address is offered only where there is one.
    private void UpdateUi()
    {
        DownloadableAssetsButton.Visible = CdnAssetsHelper.Instance.AreAdditionalAssetsAvailableForDownload;
        DeleteAssetsButton.Visible = CdnAssetsHelper.Instance.HasDownloadedAssets;
        AccountButton.Visible = ContentServer.IsConfigured;
        NewsletterButton.Visible = !string.IsNullOrEmpty(BuildLinks.Current.Newsletter);
        CloudSavesButton.Visible = CloudSaveHelper.IsAvailable;
        GamerTagButton.Visible = BackendService.Instance.IsLoggedIn;

        // Behind the game's own server there is neither a friend nor a maker.
        ReferralButton.Visible = ContentServer.IsConfigured && !ContentServer.IsOwn;
        SendAutoSaveButton.Visible = CloudSaveHelper.IsAvailable && !ContentServer.IsOwn;
        BugReportButton.Visible = BackendService.Instance.IsLoggedIn && !ContentServer.IsOwn;
        GamerTagButton.Text = GetString("user_gamertag", BackendService.Instance.GetGamerTag());
    }

    private void SaveGeneralSettings()
    {
        DataContainer.Instance.SaveGameSettingsSync(settings);

        // The game may have been left already; then its settings are no longer ours to write.
        if (Driver.World != null && Driver.GetSaveSettings() == saveSettings)
        {
            Driver.SaveSaveSettings();
        }
    }
}
