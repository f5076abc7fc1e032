using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The monuments that can be raised.</summary>
[Catalogue("monuments")]
public class VeyrandMonumentMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<VeyrandMonumentMetadata> ListMonumentMetadatas = [];

    public VeyrandMonumentMetadata GetMonumentMetadataById(string id) => ListMonumentMetadatas.Find(monument => monument.Id == id);

    public string GetTranslatableContainerKey() => "VeyrandMonumentMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListMonumentMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListMonumentMetadatas))];
}
