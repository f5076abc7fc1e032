using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The orders that can be joined.</summary>
[Catalogue("orders")]
public class VeyrandOrderMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandOrderMetadata> ListOrders = [];

    public VeyrandOrderMetadata GetOrderMetadataById(string id) => ListOrders.Find(order => order.Id == id);

    public string GetTranslatableContainerKey() => "VeyrandOrderMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListOrders", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListOrders))];
}
