using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The monsters that a scenario may put on the thrones.</summary>
[Catalogue("fantasy")]
public class VeyrandFantasyMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandMonsterMetadata> ListMonstersMetadatas = [];

    public VeyrandMonsterMetadata GetMonsterMetadataById(string id) => ListMonstersMetadatas.Find(monster => monster.Id == id);

    public VeyrandMonsterMetadata GetMonsterMetadataByType(VeyrandMonsterMetadata.MonsterType type) =>
        ListMonstersMetadatas.Find(monster => monster.Type == type);

    public virtual string GetTranslatableContainerKey() => "VeyrandFantasyMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListMonstersMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListMonstersMetadatas))];
}
