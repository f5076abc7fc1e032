namespace Veyrand.Sports.Club;

/// <summary>A skill that a farm coach can learn.</summary>
public class MinorCoachSkillMetadata : StaffSkillMetadata
{
    public MinorSkillType Type;
    public int Position;

    public enum MinorSkillType
    {
        Leadership = 0,
        Position = 1,
    }
}
