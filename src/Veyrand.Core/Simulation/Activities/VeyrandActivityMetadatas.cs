using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of activities.</summary>
[Catalogue("activities", "order-activities", "leader-activities")]
public class VeyrandActivityMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<VeyrandActivityMetadata> ListActivities = [];

    public VeyrandActivityMetadata GetActivityMetadataById(string id) => ListActivities.Find(activity => activity.Id == id);

    public VeyrandActivityMetadata GetActivityMetadataByType(VeyrandActivityMetadata.ActivityType type) =>
        ListActivities.Find(activity => activity.Type == type);

    public string GetTranslatableContainerKey() => "VeyrandActivityMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListActivities", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListActivities))];
}
