namespace Veyrand.Sports.Club;

/// <summary>A skill that a draft scout can learn.</summary>
public class DraftScoutSkillMetadata : StaffSkillMetadata
{
    public DraftScoutSkillType Type;

    public enum DraftScoutSkillType
    {
        Leadership = 0,
        GuardsAccuracy = 1,
        ForwardsAccuracy = 2,
        GuardsSpeed = 3,
        ForwardsSpeed = 4,
    }
}
