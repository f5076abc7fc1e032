using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of great undertakings.</summary>
[Catalogue("super-activities")]
public class VeyrandSuperActivityMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandSuperActivityMetadata> ListSuperActivities = [];

    public VeyrandSuperActivityMetadata GetActivityMetadataById(string id) => ListSuperActivities.Find(activity => activity.Id == id);

    public string GetTranslatableContainerKey() => "VeyrandSuperActivityMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListSuperActivities", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListSuperActivities))];
}
