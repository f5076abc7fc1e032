/*
 * Keeps the scenarios in one list, looks them up by id and offers their texts for translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The scenarios that a new game can start from.</summary>
[Catalogue("scenarios")]
public class VeyrandScenarioMetadatas : IVeyrandTranslatableContainer
{
    public List<ScenarioMetadata> ListMetadatas = [];

    /// <summary>
    /// Gives null when no scenario has the id, and the first one when several share it.
    /// </summary>
    public ScenarioMetadata GetMetadataById(string id) => ListMetadatas.Find(scenario => scenario.Id == id);

    public string GetTranslatableContainerKey() => nameof(VeyrandScenarioMetadatas);

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new(nameof(ListMetadatas), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListMetadatas)),
    ];
}
