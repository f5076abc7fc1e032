using System.Globalization;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.Host;

/// <summary>The language that the game speaks. Dates and numbers follow it, not the computer's region.</summary>
public static class TextLanguage
{
    public static void Apply(bool hasTranslationsEnabled)
    {
        var texts = TranslationService.Instance;
        texts.SetTranslationsAllowedStatus(hasTranslationsEnabled);
        var culture = new CultureInfo(texts.GetLanguageCode(force: false) ?? TranslationService.DEFAULT_LANGUAGE, useUserOverride: false);

        // Few fonts have the narrow space by which French groups its digits.
        culture.NumberFormat.NumberGroupSeparator = culture.NumberFormat.NumberGroupSeparator.Replace('\u202F', '\u00A0');

        // Unlike the current culture, the default also holds for flows that are waiting already.
        CultureInfo.DefaultThreadCurrentCulture = culture;
    }
}
