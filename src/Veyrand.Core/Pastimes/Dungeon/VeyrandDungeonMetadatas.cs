/*
 * Gathers the dungeon catalogue, in which dungeons, monsters and items refer to each other by id.
 * Each lookup walks its list, returns the first match when an id is repeated, and gives null when
 * there is none.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The dungeons, their monsters and their treasures.</summary>
[Catalogue("dungeons")]
public class VeyrandDungeonMetadatas
{
    public List<VeyrandDungeonMetadata> ListDungeons = [];
    public List<VeyrandDungeonMonsterMetadata> ListMonsters = [];
    public List<VeyrandDungeonItemMetadata> ListItems = [];

    public VeyrandDungeonMetadata GetDungeonById(string id) => ListDungeons.Find(dungeon => dungeon.Id == id);

    public VeyrandDungeonMonsterMetadata GetMonsterById(string id) => ListMonsters.Find(monster => monster.Id == id);

    public VeyrandDungeonItemMetadata GetItemById(string id) => ListItems.Find(item => item.Id == id);
}
