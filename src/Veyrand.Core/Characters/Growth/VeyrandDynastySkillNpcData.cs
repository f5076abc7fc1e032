using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The dynasty skills of the player's character: its own, and those of the whole house.</summary>
[Stored]
public class VeyrandDynastySkillNpcData
{
    public string NpcId { get; set; }

    public List<string> ListUnlockedSkills { get; set; } = [];

    public List<string> ListPermanentSkills { get; set; } = [];

    public VeyrandDynastySkillNpcData()
    {
    }

    public VeyrandDynastySkillNpcData(string npcId)
    {
        NpcId = npcId;
    }

    public void InheritNpcData(VeyrandDynastySkillNpcData npcData) => ListPermanentSkills.AddRange(npcData.ListPermanentSkills);
}
