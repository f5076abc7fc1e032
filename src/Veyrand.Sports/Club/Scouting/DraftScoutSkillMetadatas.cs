/*
 * Finds a skill by id or type in a plain list: the first match wins, and no match gives null,
 * which DraftScout turns into level 0.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The catalogue of the draft scouts' skills.</summary>
public class DraftScoutSkillMetadatas
{
    [MustBeSet]
    public List<DraftScoutSkillMetadata> ListSkills = [];

    public DraftScoutSkillMetadata GetSkillById(string id) => ListSkills.Find(skill => skill.Id == id);

    public DraftScoutSkillMetadata GetSkillByType(DraftScoutSkillMetadata.DraftScoutSkillType type) => ListSkills.Find(skill => skill.Type == type);
}
