using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

public abstract partial class Npc
{
    public virtual string GetGenderQualifier() => GetTextLanguage() switch
    {
        Translation.AvailableLanguage.French => PickByGender("lui", "elle"),
        Translation.AvailableLanguage.Spanish => PickByGender("él", "ella"),
        Translation.AvailableLanguage.Portuguese => PickByGender("ele", "ela"),
        Translation.AvailableLanguage.Indonesian => "dia",
        Translation.AvailableLanguage.Turkish => "onun",
        _ => PickByGender("him", "her"),
    };

    public virtual string GetGenderArticle() => GetTextLanguage() switch
    {
        Translation.AvailableLanguage.French => PickByGender("il", "elle"),
        Translation.AvailableLanguage.Spanish => PickByGender("él", "ella"),
        Translation.AvailableLanguage.Portuguese => PickByGender("ele", "ela"),
        Translation.AvailableLanguage.Indonesian => "dia",
        Translation.AvailableLanguage.Turkish => "o",
        _ => PickByGender("he", "she"),
    };

    public virtual string GetGenderOwning() => GetTextLanguage() switch
    {
        Translation.AvailableLanguage.French => PickByGender("son", "sa"),
        Translation.AvailableLanguage.Spanish => "su",
        Translation.AvailableLanguage.Portuguese => "seu",
        Translation.AvailableLanguage.Indonesian => "nya",
        Translation.AvailableLanguage.Turkish => "",
        _ => PickByGender("his", "her"),
    };

    public virtual string GetGenderSuffix() => GetTextLanguage() == Translation.AvailableLanguage.French ? PickByGender("", "e") : "";

    /// <summary>A device in French with translations switched off shows English texts, so it gets English words too.</summary>
    private static Translation.AvailableLanguage GetTextLanguage()
    {
        var translations = TranslationService.Instance;
        return translations != null && translations.AreTranslationsEnabled() ? translations.GetCurrentLanguage() : Translation.AvailableLanguage.English;
    }

    private string PickByGender(string male, string female) => IsMale() ? male : female;
}
