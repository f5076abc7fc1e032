using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The great old ones and how long it takes to find them.</summary>
[Catalogue("mythos")]
public class VeyrandMythosMetadatas : IVeyrandTranslatableContainer
{
    public int RequiredProgress;
    public List<VeyrandMythosGreatMetadata> ListGreatOneMetadatas = [];

    public virtual string GetTranslatableContainerKey() => "VeyrandMythosMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListGreatOneMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListGreatOneMetadatas))];
}
