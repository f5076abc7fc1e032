namespace Veyrand.Core.Foundation;

/// <summary>One wording of a catalogue text in one language.</summary>
public class Translation
{
    public AvailableLanguage Language = AvailableLanguage.English;
    public string Text;

    public enum AvailableLanguage
    {
        French = 0,
        Spanish = 1,
        English = 2,
        Portuguese = 3,
        Indonesian = 4,
        Turkish = 5,
    }

    /// <summary>The wordings for the player's language, else the English ones.</summary>
    public static List<Translation> FilterListForLanguage(List<Translation> listTranslations, bool forceTranslation)
    {
        if (listTranslations == null || listTranslations.Count == 0)
        {
            return [];
        }

        var service = TranslationService.Instance;
        if (service.GetLanguageCode(forceTranslation) != null)
        {
            var language = service.GetCurrentLanguage();
            var translated = listTranslations.FindAll(translation => translation?.Language == language);
            if (translated.Count > 0)
            {
                return translated;
            }
        }

        return listTranslations.FindAll(translation => translation?.Language == AvailableLanguage.English);
    }

    public static string GetTranslationFromListOrDefault(List<Translation> listTranslations, bool forceTranslation) =>
        RandomExtension.SampleWording(FilterListForLanguage(listTranslations, forceTranslation))?.Text;

    public static string GetTranslationFromListOrDefault(string defaultText, List<Translation> listTranslations) =>
        RandomExtension.SampleWording(FilterListForLanguage(listTranslations, false))?.Text ?? defaultText;
}
