using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The first page of the game: go on with the last one, begin another, load, and the switches for language and sound.</summary>
public sealed class MainMenuScreen : AbstractScreen
{
    private const int DeafMs = 400;

    private readonly bool isLetteredInTranslation = TranslationService.Instance.AreTranslationsEnabled();

    public RichLabel Title;
    public CanvasGroup Menu;
    public Button ContinueButton;
    public RichLabel ContinueKingdomName;
    public RichLabel ContinueDetails;
    public KingdomBlazonView ContinueKingdomBlazonView;
    public RichLabel VersionLabel;
    public Button ChangeLanguageButton;
    public SoundSwitch SoundSwitch;
    public Button CommunityButton;
    public Button NewsButton;
    public Button UpdateAvailableButton;
    public Chip NewsUnreadChip;
    public WelcomePopup WelcomePopup;

    public static string GetScreenLink() => "Ostelric/MainMenu/Ostelric_MainMenu";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        UpdateUi();
        if (fromBack)
        {
            ShowUnreadNews(BackendService.Instance.ListNewsItems);
            LetterAnew();
            return;
        }

        Appear();
        _ = BackendService.Instance.Login();
        Run(() => BackendService.Instance.LoadNews(ShowUnreadNews, null, true));
        if (DataContainer.Instance.GetLastGameSaveId() != null)
        {
            Run(async () => UpdateAvailableButton.Visible = await BackendService.Instance.IsUpdateAvailable());
        }

        if (Stage.Current.Root.GetComponent<MainMenuScene>().IsStartOfProgram)
        {
            Greet();
            WarnOfClosedFolder();
        }

        TellOfLosses();
    }

    /// <summary>The base page of the menu: there is nowhere to go back to.</summary>
    public override void OnBackPressed()
    {
    }

    public void OnContinueClick() => Run(async () =>
    {
        var gameId = DataContainer.Instance.GetLastGameSaveId();
        if (!DataContainer.Instance.DataSaver.CheckSaveExists(gameId))
        {
            ToastWithTranslation("main_menu_continue_error");
            return;
        }

        DataContainer.Instance.SetGameSaveId(gameId);
        await GameStarter.StartLoading(this);
    });

    public void OnNewGameClick() => NavigateToScreen(NewGameScreen.GetScreenLink());

    public void OnLoadGameClick() => NavigateToScreen(LoadGamesScreen.GetScreenLink());

    public void OnUpdateAvailableClick() => OsTaskHelper.OpenStorePage();

    public void OnNewsClick() => NavigateToScreen(GameNewsScreen.GetScreenLink());

    public void OnDiscordClick()
    {
        SendEvent("EVENT_COMMUNITY");
        OsTaskHelper.OpenCommunity();
    }

    public void OnChangeLanguageClick()
    {
        var settings = DataContainer.Instance.GetGameSettingsSync();
        settings.HasTranslationsEnabled = !settings.HasTranslationsEnabled;
        DataContainer.Instance.SaveGameSettingsSync(settings);
        TextLanguage.Apply(settings.HasTranslationsEnabled);
        LetterAnew();
        if (settings.HasTranslationsEnabled)
        {
            // A toast goes with the scene that it is shown in.
            GamePlatform.MainThread.Post(() => ToastWithTranslation("main_menu_translations_warning"));
        }
    }

    public void OnFullScreenClick() => VeyrandWindow.Current.IsFullScreen = !VeyrandWindow.Current.IsFullScreen;

    public void OnQuitClick() => GamePlatform.Host.Quit();

    private void Greet()
    {
        if (DataContainer.Instance.GetLastGameSaveId() != null)
        {
            if (!WelcomePopup.ShowOnce())
            {
                Run(TellMessageOfTheDay);
            }
        }
        else if (LanguageSelectionScreen.IsDue)
        {
            NavigateToScreen(LanguageSelectionScreen.GetScreenLink());
        }
        else
        {
            OnNewGameClick();
        }
    }

    private void WarnOfClosedFolder()
    {
        if (!VeyrandWindow.Current.Host.CanSave)
        {
            var folder = RichText.Escape(GamePlatform.Host.PersistentDataPath);
            _ = GamePlatform.Ui.ShowMessage(GetString("data_folder_closed_title"), $"{GetString("data_folder_closed")}\n\n{folder}");
        }
    }

    private async Task TellMessageOfTheDay()
    {
        await BackendService.Instance.Login();
        await DelayAsync(DeafMs);
        if (ScreenManager.CurrentScreen == this && !VeyrandWindow.Current.Keys.IsDialogOpen)
        {
            WelcomePopup.ShowOnce(LiveOpsManager.Instance.GetCurrentIamMessage());
        }
    }

    private void TellOfLosses()
    {
        var lines = SaveManager.TakeLosses().Select(loss => GetString(loss.Key switch
        {
            DataContainer.PREFS_GAME_SAVES or DataContainer.PREFS_LAST_GAME_SAVE => "shared_loss_games",
            DataContainer.PREFS_SETTINGS => loss.IsReset ? "shared_loss_settings_reset" : "shared_loss_settings",
            _ => loss.IsReset ? "shared_loss_profile_reset" : "shared_loss_profile",
        })).Distinct().ToList();
        if (lines.Count > 0)
        {
            _ = GamePlatform.Ui.ShowMessage(GetString("game_save_damaged_title"), string.Join("\n\n", lines.Append(GetString("shared_loss_kept"))));
        }
    }

    private void ShowUnreadNews(List<TitleNewsItem> news) => NewsUnreadChip.Visible = BackendService.Instance.HasUnreadNews(news?.FirstOrDefault());

    // The labels of this scene were lettered when it was made.
    private void LetterAnew()
    {
        if (isLetteredInTranslation != TranslationService.Instance.AreTranslationsEnabled())
        {
            ScreenManager.DisplayScene(SceneNames.MainMenu);
        }
    }

    private void UpdateUi()
    {
        ContinueButton.Visible = DataContainer.Instance.GetLastGameSaveId() != null;
        if (ContinueButton.Visible)
        {
            var card = DataContainer.Instance.GetCurrentGameSave();
            ContinueKingdomName.Text = RichText.Escape(card?.GetKingdomName()) ?? GetString("load_games_never_saved");
            ContinueDetails.Text = card?.RulerName == null ? "" : $"{RichText.Escape(card.RulerName)}, {card.GetDate()}";
            ContinueKingdomBlazonView.SetActive(!string.IsNullOrEmpty(card?.KingdomColor));
            if (ContinueKingdomBlazonView.Widget.Visible)
            {
                ContinueKingdomBlazonView.SetColors(
                    card.KingdomColor,
                    card.KingdomForegroundColor,
                    card.KingdomForegroundBorderColor,
                    card.KingdomBlazonIndex,
                    card.KingdomBlazonForegroundIndex);
            }
        }

        VersionLabel.Text = "V" + GamePlatform.Host.AppVersion;
        NewsButton.Parent.Visible = GamePlatform.Backend.IsAvailable;
        CommunityButton.Visible = OsTaskHelper.HasCommunity;
        SoundSwitch.Refresh();
        UpdateLanguageUi();
    }

    private void UpdateLanguageUi()
    {
        ChangeLanguageButton.Visible = TranslationService.Instance.IsSupportingTranslation();
        ChangeLanguageButton.Sprite = "flags/" + (DataContainer.Instance.GetGameSettingsSync().HasTranslationsEnabled
            ? TranslationService.Instance.GetCurrentLanguage()
            : Translation.AvailableLanguage.English);
    }

    private void Appear()
    {
        Title.Opacity = 0f;
        Title.FadeTo(1f, 1.2f, Ease.InOutSine);
        Menu.Opacity = 0f;
        Menu.Top = 60;
        Menu.FadeTo(1f, 0.6f, Ease.InOutSine).After(0.3f);
        Menu.MoveTo(0, 0, 0.7f, Ease.OutBack).After(0.3f);

        // The second half of the double click that left a game must not land on a button that can't be seen yet.
        Menu.IsInteractive = false;
        Run(async () =>
        {
            await DelayAsync(DeafMs);
            Menu.IsInteractive = true;
        });
    }
}
