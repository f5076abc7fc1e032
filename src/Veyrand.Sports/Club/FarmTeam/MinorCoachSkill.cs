namespace Veyrand.Sports.Club;

/// <summary>A skill that a coach or a draft scout has learnt.</summary>
public class MinorCoachSkill
{
    public string SkillId;
    public int Level = 1;

    public MinorCoachSkill()
    {
    }

    public MinorCoachSkill(string skillId) => SkillId = skillId;

    public void LevelUp() => Level++;

    /// <summary>Raises the skill in the list, or adds it at level 1; answers the new level.</summary>
    internal static int Learn(List<MinorCoachSkill> skills, string skillId)
    {
        if (skills.Find(skill => skill.SkillId == skillId) is { } known)
        {
            known.LevelUp();
            return known.Level;
        }

        skills.Add(new MinorCoachSkill(skillId));
        return 1;
    }
}
