/*
 * Holds the look and wording of one kind of spell. VeyrandSpellMetadatas finds the entry by its
 * Category value or its id, and the name and button label are listed for translation.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Black or white magic.</summary>
public class VeyrandSpellCategoryMetadata : VeyrandGenericMetadataEntity
{
    public VeyrandSpellMetadata.SpellCategory Category;
    public Sprite Icon;
    public bool IsSelectableFromWitches = true;
    public TextAndTranslation ButtonLabel;
    public Rgba ButtonColor;
    public Rgba TextColor;

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new VeyrandTranslationEntityList(NameAndTranslations), new VeyrandTranslationEntityList(ButtonLabel)];
}
