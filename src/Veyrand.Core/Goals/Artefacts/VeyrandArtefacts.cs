/*
 * Looks up artefacts by id for the engine and hands their texts to the translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>The catalogue of legendary objects.</summary>
[Catalogue("artefacts")]
public class VeyrandArtefacts : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<VeyrandArtefact> ListArtefacts = [];

    /// <summary>
    /// Null for an id that the catalogue doesn't hold; inventories may carry such ids, and the
    /// engine skips them when they are inherited.
    /// </summary>
    public VeyrandArtefact GetArtefactById(string id) => ListArtefacts.Find(artefact => artefact.Id == id);

    public string GetTranslatableContainerKey() => "Artefacts";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListArtefacts", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListArtefacts))];
}
