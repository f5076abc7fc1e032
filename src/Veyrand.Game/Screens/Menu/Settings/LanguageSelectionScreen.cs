using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Asks at the first start whether the game shall speak the player's language.</summary>
public sealed class LanguageSelectionScreen : AbstractScreen
{
    private const string AnsweredKey = "LANGUAGE_ASKED";

    public CanvasGroup LoadingLayout;
    public CorgiProgressBar LoadingProgressBar;
    public CanvasGroup LanguageSelectionLayout;
    public Picture LanguageSelectionImage;
    public RichLabel TitleLabel;
    public RichLabel HintLabel;
    public Button ProceedButton;
    public RichLabel VersionLabel;
    public int LoadingTimeMs = 2500;

    /// <summary>True when the game speaks the computer's language and the player has not yet said whether it shall.</summary>
    public static bool IsDue => TranslationService.Instance.IsSupportingTranslation() && GamePlatform.Host.GetPreference(AnsweredKey, "") == "";

    public static string GetScreenLink() => "MainMenu/LanguageSelection";

    public override string GetScreenNameForAnalytics() => "SCREEN_LANGUAGE_SELECTION";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack) => Run(UpdateUi);

    /// <summary>Goes on to the first game.</summary>
    public override void OnBackPressed()
    {
        GamePlatform.Host.SetPreference(AnsweredKey, "true");
        Finish(false);
        NavigateToScreen(NewGameScreen.GetScreenLink());
    }

    public void OnEnableTranslationsClick()
    {
        var settings = DataContainer.Instance.GetGameSettingsSync();
        settings.HasTranslationsEnabled = true;
        DataContainer.Instance.SaveGameSettingsSync(settings);
        TextLanguage.Apply(hasTranslationsEnabled: true);
        if (TranslationService.Instance.GetCurrentLanguage() != Translation.AvailableLanguage.French)
        {
            ToastWithTranslation("main_menu_translations_warning");
        }

        OnBackPressed();
    }

    protected override void OnCreated() => IgnoreEscape();

    private async Task UpdateUi()
    {
        var service = TranslationService.Instance;
        VersionLabel.Text = "V" + GamePlatform.Host.AppVersion;
        LoadingProgressBar.AnimationSpeed = LoadingTimeMs / 1000f;
        LoadingProgressBar.UpdateBar(100f, 0f, 100f);
        if (service.IsSupportingTranslation())
        {
            LanguageSelectionImage.Sprite = "flags/" + service.GetCurrentLanguage();
            LetterOffer(service);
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

    // The offer is made in the language that it offers; the other button stays English.
    private void LetterOffer(TranslationService service)
    {
        var wasAllowed = service.AreTranslationsAllowed();
        service.SetTranslationsAllowedStatus(true);
        TitleLabel.TextKey = "language_title";
        HintLabel.TextKey = "language_selection_hint";
        ProceedButton.Text = CultureInfo.GetCultureInfo(service.GetLanguage()).NativeName.UcFirst();
        service.SetTranslationsAllowedStatus(wasAllowed);
    }
}
