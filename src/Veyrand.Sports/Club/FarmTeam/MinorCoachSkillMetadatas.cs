/*
 * Looks up farm coach skills by id, type or position and combines them with what a coach has
 * learnt. A skill that he lacks, or that the catalogue lacks, counts as 0.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The catalogue of the farm coaches' skills.</summary>
[Catalogue("minor-coach-skills")]
public class MinorCoachSkillMetadatas
{
    [MustBeSet]
    public List<MinorCoachSkillMetadata> ListSkills = [];

    /// <summary>
    /// Remembers the metadata found for a position, so the list is searched once for each position
    /// that has a skill.
    /// </summary>
    [NonSerialized]
    private readonly Dictionary<int, MinorCoachSkillMetadata> mapSkillPositionAndMetadata = [];

    public MinorCoachSkillMetadata GetSkillById(string id) => ListSkills.Find(skill => skill.Id == id);

    /// <summary>The effect of the coach's skill: his level times the effect of one.</summary>
    public int GetSkillLevelByType(MinorCoach coach, MinorCoachSkillMetadata.MinorSkillType type) =>
        ListSkills.Find(skill => skill.Type == type) is { } metadata ? (coach.GetSkill(metadata.Id)?.Level ?? 0) * metadata.EffectPerLevel : 0;

    public int GetSkillLevelByTypeAndPosition(MinorCoach coach, int position)
    {
        // A position without a skill is stored as null and searched again next time.
        var metadata = mapSkillPositionAndMetadata[position] = mapSkillPositionAndMetadata.GetValueOrDefault(position)
            ?? ListSkills.Find(skill => skill.Type == MinorCoachSkillMetadata.MinorSkillType.Position && skill.Position == position);
        // Returns the plain level, without EffectPerLevel.
        return metadata == null ? 0 : coach.GetSkill(metadata.Id)?.Level ?? 0;
    }
}
