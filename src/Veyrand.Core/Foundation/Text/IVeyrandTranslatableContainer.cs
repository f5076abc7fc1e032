namespace Veyrand.Core.Foundation;

/// <summary>A catalogue that lists its records' texts and can tell whether all are translated.</summary>
public interface IVeyrandTranslatableContainer
{
    string GetTranslatableContainerKey();

    List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables();

    bool IsTranslated()
    {
        Translation.AvailableLanguage[] languages =
        [
            Translation.AvailableLanguage.French, Translation.AvailableLanguage.Spanish, Translation.AvailableLanguage.Portuguese,
            Translation.AvailableLanguage.Indonesian, Translation.AvailableLanguage.Turkish,
        ];
        var texts = GetListTranslatables().SelectMany(pair => pair.Item2).SelectMany(entity => entity.ListEntityTranslations);
        foreach (var text in texts.Where(text => !string.IsNullOrEmpty(text.BaseText)))
        {
            foreach (var language in languages)
            {
                if (text.ListTranslations?.Exists(translation => translation.Language == language) != true)
                {
                    Logger.LogError("{0} - Translation missing for {1} in language {2} for entity {3}".Format(
                        GetTranslatableContainerKey(), text.BaseText, language, text.AttributeKey));
                    return false;
                }
            }
        }

        return true;
    }

    static List<VeyrandTranslationEntity> TransformToVeyrandTranslationEntity<T>(List<T> list)
        where T : IVeyrandTranslatable => list.ConvertAll(record => new VeyrandTranslationEntity(record));

    static List<VeyrandTranslationEntity> TransformToVeyrandTranslationEntity(LongTextAndTranslation textAndTranslation) =>
        [new VeyrandTranslationEntity("textAndTranslation", [new VeyrandTranslationEntityList(textAndTranslation)])];

    static List<VeyrandTranslationEntity> TransformToVeyrandTranslationEntity(List<TextAndTranslation> listTexts) =>
        [new VeyrandTranslationEntity("listTexts", listTexts.ConvertAll(text => new VeyrandTranslationEntityList("it", text.Text, text.ListTranslations)))];
}
