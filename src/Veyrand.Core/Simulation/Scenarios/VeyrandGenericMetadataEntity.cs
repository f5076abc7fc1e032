/*
 * Gives each new record a random short id, which is also its translation key, and reads one
 * optional translated name for display and for translators.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>A catalogue record with an id and a name in every language.</summary>
public class VeyrandGenericMetadataEntity : IVeyrandTranslatable
{
    public string Id;
    public TextAndTranslation NameAndTranslations;

    public VeyrandGenericMetadataEntity()
    {
        Id = RandomExtension.GenerateShortId();
    }

    public virtual string GetTranslatableKey() => Id;

    /// <summary>
    /// A record without a name offers an empty list, so a translator gets no entry for it.
    /// </summary>
    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => NameAndTranslations == null
        ? []
        : [new VeyrandTranslationEntityList(nameof(NameAndTranslations), NameAndTranslations.Text, NameAndTranslations.ListTranslations)];

    public virtual string GetName() => NameAndTranslations == null
        ? ""
        : Translation.GetTranslationFromListOrDefault(NameAndTranslations.Text, NameAndTranslations.ListTranslations);
}
