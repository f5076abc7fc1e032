/*
 * Holds the list of traits and finds them by id or by type. Lookups by type fill a dictionary as
 * they go, so the list is searched only until a type has been found once.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The catalogue of character traits.</summary>
[Catalogue("traits")]
public class VeyrandNpcTraitMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<VeyrandNpcTraitMetadata> ListTraits = [];

    private readonly Dictionary<VeyrandNpcTraitMetadata.TraitType, VeyrandNpcTraitMetadata> mapTypeAndTrait = [];

    public VeyrandNpcTraitMetadata GetNpcTraitById(string id) => ListTraits.Find(trait => trait.Id == id);

    public VeyrandNpcTraitMetadata GetNpcTraitByType(VeyrandNpcTraitMetadata.TraitType type)
    {
        if (mapTypeAndTrait.TryGetValue(type, out var trait))
        {
            return trait;
        }

        trait = ListTraits.Find(candidate => candidate.Type == type);
        if (trait != null)
        {
            // Only hits are remembered, so an entry added later is still found, but a remembered
            // one stays the answer even if the list changes. Of two entries with the same type,
            // the first wins.
            mapTypeAndTrait[type] = trait;
        }

        return trait;
    }

    public string GetTranslatableContainerKey() => "VeyrandNpcTraitMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new Pair<string, List<VeyrandTranslationEntity>>("ListTraits", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListTraits)),
    ];
}
