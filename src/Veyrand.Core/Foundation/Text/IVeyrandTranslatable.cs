namespace Veyrand.Core.Foundation;

/// <summary>A catalogue record that lists its texts for translators.</summary>
public interface IVeyrandTranslatable
{
    string GetTranslatableKey();

    List<VeyrandTranslationEntityList> GetListOfTextAndTranslations();
}
