using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>All texts of the interface by their keys, in English and in the player's language.</summary>
public partial class TranslationService : IStringProvider
{
    public const string DEFAULT_LANGUAGE = "en";
    public const string SPANISH_CODE = "es";
    public const string FRENCH_CODE = "fr";
    public const string PT_CODE = "pt";
    public const string ID_CODE = "id";
    public const string TR_CODE = "tr";

    private static TranslationService instance;

    private readonly Dictionary<string, string> translations = [];
    private readonly Dictionary<string, string[]> translationsArrays = [];
    private readonly Dictionary<string, Dictionary<string, string>> mapExtraTranslations = [];
    private readonly Dictionary<string, Dictionary<string, string[]>> mapExtraTranslationArrays = [];
    private string systemLanguage;

    public bool allowsTranslations;

    public static TranslationService Instance => instance ??= CreateFromContent();

    /// <summary>Makes this service the one that everybody asks; null reads the content again at the next use.</summary>
    public static void SetInstance(TranslationService service) => instance = service;

    public string GetString(string res) => res != null && translations.ContainsKey(res) ? GetTranslationFromKey(res) : "";

    public string GetString(string res, object param) => GetString(res).Format(param);

    public string GetString(string res, object param, object param2) => GetString(res).Format(param, param2);

    public string GetString(string res, object param, object param2, object param3) => GetString(res).Format(param, param2, param3);

    public string GetTranslationFromKey(string key)
    {
        var code = GetLanguageCode(false);
        return code != null && mapExtraTranslations.TryGetValue(code, out var texts) && texts.TryGetValue(key, out var text)
            ? text
            : translations[key];
    }

    public string[] GetStringsArray(string key)
    {
        var code = GetLanguageCode(false);
        if (code != null && mapExtraTranslationArrays.TryGetValue(code, out var arrays) && arrays.TryGetValue(key, out var translated))
        {
            return translated;
        }

        return translationsArrays.TryGetValue(key, out var array) ? array : [];
    }

    public string[] GetStringArray(string res) => GetStringsArray(res);

    /// <summary>The code of the player's language when it is one of the translated ones and translations are wanted; else null.</summary>
    public string GetLanguageCode(bool force) =>
        force || allowsTranslations ? GetLanguageCodeFromLanguage(GetCurrentLanguage(), null) : null;

    public bool AreTranslationsEnabled() => GetLanguageCode(false) != null;

    public Translation.AvailableLanguage GetCurrentLanguage() => GetLanguage() switch
    {
        FRENCH_CODE => Translation.AvailableLanguage.French,
        PT_CODE => Translation.AvailableLanguage.Portuguese,
        SPANISH_CODE => Translation.AvailableLanguage.Spanish,
        ID_CODE => Translation.AvailableLanguage.Indonesian,
        TR_CODE => Translation.AvailableLanguage.Turkish,
        _ => Translation.AvailableLanguage.English,
    };

    public bool IsSupportingTranslation() => GetCurrentLanguage() != Translation.AvailableLanguage.English;

    public string GetLanguageCodeFromLanguage(Translation.AvailableLanguage language, string defaultCode) => language switch
    {
        Translation.AvailableLanguage.French => FRENCH_CODE,
        Translation.AvailableLanguage.Spanish => SPANISH_CODE,
        Translation.AvailableLanguage.Portuguese => PT_CODE,
        Translation.AvailableLanguage.Indonesian => ID_CODE,
        Translation.AvailableLanguage.Turkish => TR_CODE,
        _ => defaultCode,
    };

    public string GetLanguage() => systemLanguage ??= GamePlatform.Host?.DeviceLanguage ?? DEFAULT_LANGUAGE;

    public void SetTranslationsAllowedStatus(bool isEnabled) => allowsTranslations = isEnabled;

    public bool AreTranslationsAllowed() => allowsTranslations;

    public string[] GetLanguageCodesForTranslations() => [SPANISH_CODE, FRENCH_CODE, PT_CODE, ID_CODE, TR_CODE];
}
