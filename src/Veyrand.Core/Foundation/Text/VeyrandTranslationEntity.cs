namespace Veyrand.Core.Foundation;

/// <summary>All texts of one catalogue record, as translators see them.</summary>
public class VeyrandTranslationEntity
{
    public string EntityKey;
    public List<VeyrandTranslationEntityList> ListEntityTranslations;

    public VeyrandTranslationEntity()
    {
    }

    public VeyrandTranslationEntity(string entityKey, List<VeyrandTranslationEntityList> listEntityTranslations)
    {
        EntityKey = entityKey;
        ListEntityTranslations = listEntityTranslations;
    }

    public VeyrandTranslationEntity(IVeyrandTranslatable translatable)
        : this(translatable.GetTranslatableKey(), translatable.GetListOfTextAndTranslations())
    {
    }
}
