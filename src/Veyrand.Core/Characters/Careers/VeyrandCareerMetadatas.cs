/*
 * Holds the career catalogue, finds entries by id or type, and hands their texts out for
 * translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The careers of the game.</summary>
[Catalogue("careers")]
public class VeyrandCareerMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandCareerMetadata> ListCareerMetadatas = [];

    public VeyrandCareerMetadata GetCareerById(string id) => ListCareerMetadatas.Find(career => career.Id == id);

    /// <summary>
    /// Gives the first match if several share a type, and null if none has it;
    /// GetNpcCareerGoldFactor turns that null into a factor of 1.
    /// </summary>
    public VeyrandCareerMetadata GetCareerByType(VeyrandNpc.CareerType careerType) => ListCareerMetadatas.Find(career => career.Type == careerType);

    public virtual string GetTranslatableContainerKey() => "VeyrandCareerMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListCareerMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListCareerMetadatas))];
}
