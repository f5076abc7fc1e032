using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>What a poem of the contest is to be about.</summary>
public class TavernPoemTopic : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public List<TextAndTranslation> ListKeywordsAndTranslations = [];

    public string GetName() => NameAndTranslations.GetText();

    public List<string> GetListKeywords() => ListKeywordsAndTranslations.ConvertAll(keyword => keyword.GetText());

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations)];
}
