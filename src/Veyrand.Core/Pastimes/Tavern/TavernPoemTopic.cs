using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>What a poem of the contest is to be about.</summary>
public class TavernPoemTopic : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public List<TextAndTranslation> ListKeywordsAndTranslations = [];
    [MustBeSet]
    public LongTextAndTranslation Opening;
    [MustBeSet]
    public LongTextAndTranslation Ending;
    [MustBeSet]
    public List<TavernPoemVerse> ListVerses = [];

    public string GetName() => NameAndTranslations.GetText();

    public List<string> GetListKeywords() => ListKeywordsAndTranslations.ConvertAll(keyword => keyword.GetText());

    /// <summary>The verse on a keyword, given in the player's language.</summary>
    public TavernPoemVerse GetVerse(string keyword)
    {
        var original = ListKeywordsAndTranslations.Find(text => text.GetText() == keyword)?.Text;
        return ListVerses.Find(verse => verse.Keyword == original);
    }

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations)];
}
