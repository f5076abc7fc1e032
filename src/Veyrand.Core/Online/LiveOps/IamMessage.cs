using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>A message of the makers shown inside the game, in the player's language.</summary>
public class IamMessage
{
    public string Title;
    public string Content;
    public string Link;
    public string LinkButtonText;
    public string ImageUrl;
    public IamMessageTranslations Translations;

    public class IamMessageTranslations
    {
        public IamMessageTranslation FrenchTranslation;
        public IamMessageTranslation SpanishTranslation;
        public IamMessageTranslation PortugueseTranslation;
        public IamMessageTranslation IndonesianTranslation;
        public IamMessageTranslation TurkishTranslation;
    }

    public class IamMessageTranslation
    {
        public string Title;
        public string Content;
        public string LinkButtonText;
    }

    public string GetTitle() => GetTranslatedText(Title, translation => translation.Title);

    public string GetContent() => GetTranslatedText(Content, translation => translation.Content);

    public string GetLinkButtonText() => GetTranslatedText(LinkButtonText, translation => translation.LinkButtonText);

    public string GetTranslatedText(string defaultText, Func<IamMessageTranslation, string> converter)
    {
        if (Translations?.FrenchTranslation == null)
        {
            return defaultText;
        }

        var translation = TranslationService.Instance.GetCurrentLanguage() switch
        {
            Translation.AvailableLanguage.French => Translations.FrenchTranslation,
            Translation.AvailableLanguage.Spanish => Translations.SpanishTranslation,
            Translation.AvailableLanguage.Portuguese => Translations.PortugueseTranslation,
            Translation.AvailableLanguage.Indonesian => Translations.IndonesianTranslation,
            Translation.AvailableLanguage.Turkish => Translations.TurkishTranslation,
            _ => null,
        };
        return translation == null ? defaultText : converter(translation);
    }
}
