using System.Globalization;

namespace Veyrand.Game;

/// <summary>Asks at the first start whether the game shall speak the player's language.</summary>
public sealed class LanguageSelectionScreen : AbstractScreen
{
    public CanvasGroup LoadingLayout;
    public CorgiProgressBar LoadingProgressBar;
    public CanvasGroup LanguageSelectionLayout;
    public Picture LanguageSelectionImage;
    public Button ProceedButton;
    public RichLabel VersionLabel;
    public int LoadingTimeMs = 2500;

    public static string GetScreenLink() => "MainMenu/LanguageSelection";

    public override string GetScreenNameForAnalytics() => "SCREEN_LANGUAGE_SELECTION";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack) => Run(UpdateUi);

    /// <summary>Goes on in English.</summary>
    public override void OnBackPressed()
    {
        Finish(false);
        NavigateToScreen(NewGameScreen.GetScreenLink());
    }

    public void OnEnableTranslationsClick()
    {
        var settings = DataContainer.Instance.GetGameSettingsSync();
        settings.HasTranslationsEnabled = true;
        DataContainer.Instance.SaveGameSettingsSync(settings);
        TranslationService.Instance.SetTranslationsAllowedStatus(true);
        if (TranslationService.Instance.GetCurrentLanguage() != Translation.AvailableLanguage.French)
        {
            ToastWithTranslation("main_menu_translations_warning");
        }

        OnBackPressed();
    }

    private async Task UpdateUi()
    {
        var service = TranslationService.Instance;
        VersionLabel.Text = "V" + GamePlatform.Host.AppVersion;
        LoadingProgressBar.AnimationSpeed = LoadingTimeMs / 1000f;
        LoadingProgressBar.UpdateBar(100f, 0f, 100f);
        if (service.IsSupportingTranslation())
        {
            LanguageSelectionImage.Sprite = "flags/" + service.GetCurrentLanguage();
            ProceedButton.Text = GetString("language_proceed", CultureInfo.GetCultureInfo(service.GetLanguage()).NativeName.UcFirst());
        }

        await DelayAsync(LoadingTimeMs);
        var isOffered = service.GetCurrentLanguage() == Translation.AvailableLanguage.French
            || (service.IsSupportingTranslation()
                && GetRemoteConfigBool("unity_translations", true)
                && GetRemoteConfigBool("firebase_translations_splashscreen", true));
        if (!isOffered)
        {
            OnBackPressed();
            return;
        }

        LoadingLayout.Visible = false;
        AnimationUtils.FadeIn(LanguageSelectionLayout);
    }
}
