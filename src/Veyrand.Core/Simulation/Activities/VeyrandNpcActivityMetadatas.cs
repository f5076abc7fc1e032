namespace Veyrand.Core;

/// <summary>The catalogue of actions toward a character.</summary>
public class VeyrandNpcActivityMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandNpcActivityMetadata> ListNpcActivities = [];

    public VeyrandNpcActivityMetadata GetActivityMetadataById(string id) => ListNpcActivities.Find(activity => activity.Id == id);

    /// <summary>What the player can do with this character now.</summary>
    [OpenBody]
    public List<VeyrandNpcActivityMetadata> GetEligibleActionsForNpc(VeyrandWorld world, VeyrandNpc selectedNpc, VeyrandNpc playerNpc) => throw new NotImplementedException();

    public string GetTranslatableContainerKey() => "VeyrandActivityMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListNpcActivities", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListNpcActivities))];
}
