namespace Veyrand.Core.Foundation;

/// <summary>One text of a catalogue record, as translators see it.</summary>
public class VeyrandTranslationEntityList
{
    public string AttributeKey;
    public string BaseText;
    public List<Translation> ListTranslations;

    public VeyrandTranslationEntityList()
    {
    }

    public VeyrandTranslationEntityList(string attributeKey, string baseText, List<Translation> listTranslations)
    {
        AttributeKey = attributeKey;
        BaseText = baseText;
        ListTranslations = listTranslations;
    }

    public VeyrandTranslationEntityList(TextAndTranslation text)
        : this("textAndTranslation", text?.Text, text?.ListTranslations)
    {
    }

    public VeyrandTranslationEntityList(LongTextAndTranslation text)
        : this("textAndTranslation", text?.Text, text?.ListTranslations)
    {
    }
}
