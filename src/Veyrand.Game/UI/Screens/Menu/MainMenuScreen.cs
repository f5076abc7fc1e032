namespace Veyrand.Game;

/// <summary>The first page of the game: go on with the last one, begin another, load, and the switches for language and sound.</summary>
public sealed class MainMenuScreen : AbstractScreen
{

    public RichLabel Title;
    public CanvasGroup Menu;
    public Button ContinueButton;
    public RichLabel ContinueKingdomName;
    public RichLabel ContinueDetails;
    public KingdomBlazonView ContinueKingdomBlazonView;
    public RichLabel VersionLabel;
    public Button ChangeLanguageButton;
    public SoundSwitch SoundSwitch;

    public static string GetScreenLink() => "Ostelric/MainMenu/Ostelric_MainMenu";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        UpdateUi();
        if (fromBack)
        {
            return;
        }

        Appear();
        if (DataContainer.Instance.GetLastGameSaveId() != null)
        {
            return;
        }

        if (TranslationService.Instance.IsSupportingTranslation())
        {
            NavigateToScreen(LanguageSelectionScreen.GetScreenLink());
        }
        else
        {
            OnNewGameClick();
        }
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
        await GameStarter.Start(this);
    });

    public void OnNewGameClick() => NavigateToScreen(NewGameScreen.GetScreenLink());

    public void OnLoadGameClick() => NavigateToScreen(LoadGamesScreen.GetScreenLink());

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
        if (settings.HasTranslationsEnabled)
        {
            ToastWithTranslation("main_menu_translations_warning");
        }

        // The labels of this scene were lettered when it was made.
        TranslationService.Instance.SetTranslationsAllowedStatus(settings.HasTranslationsEnabled);
        ScreenManager.DisplayScene(SceneNames.MainMenu);
    }

    public void OnFullScreenClick() => VeyrandWindow.Current.IsFullScreen = !VeyrandWindow.Current.IsFullScreen;

    public void OnQuitClick() => GamePlatform.Host.Quit();

    private void UpdateUi()
    {
        ContinueButton.Visible = DataContainer.Instance.GetLastGameSaveId() != null;
        if (ContinueButton.Visible)
        {
            var card = DataContainer.Instance.GetCurrentGameSave();
            ContinueKingdomName.Text = RichText.Escape(card?.KingdomName) ?? "";
            ContinueDetails.Text = card?.RulerName == null ? "" : $"{RichText.Escape(card.RulerName)}, {card.DateLabel}";
            ContinueKingdomBlazonView.SetActive(!string.IsNullOrEmpty(card?.KingdomColor));
            if (ContinueKingdomBlazonView.Widget.Visible)
            {
                ContinueKingdomBlazonView.SetColors(
                    card.KingdomColor, card.KingdomForegroundColor, card.KingdomForegroundBorderColor, card.KingdomBlazonIndex, card.KingdomBlazonForegroundIndex);
            }
        }

        VersionLabel.Text = "V" + GamePlatform.Host.AppVersion;
        ChangeLanguageButton.Visible = TranslationService.Instance.IsSupportingTranslation();
        ChangeLanguageButton.Sprite = "flags/" + (DataContainer.Instance.GetGameSettingsSync().HasTranslationsEnabled
            ? TranslationService.Instance.GetCurrentLanguage()
            : Translation.AvailableLanguage.English);
        SoundSwitch.Refresh();
    }

    private void Appear()
    {
        Title.Opacity = 0f;
        Title.FadeTo(1f, 1.2f, Ease.InOutSine);
        Menu.Opacity = 0f;
        Menu.Top = 60;
        Menu.FadeTo(1f, 0.6f, Ease.InOutSine).After(0.3f);
        Menu.MoveTo(0, 0, 0.7f, Ease.OutBack).After(0.3f);
    }
}
