using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;

namespace Veyrand.Core.Pastimes;

/// <summary>The artefacts that one character owns, and the one he carries.</summary>
[Stored]
public class NpcInventory
{
    public string NpcId { get; set; }

    public List<string> ListArtefactIds { get; set; } = [];

    public string CurrentWeaponId { get; set; }

    public int AttributeEconomyBonus { get; set; }

    public int AttributeDiplomacyBonus { get; set; }

    public int AttributeIntrigueBonus { get; set; }

    public int AttributeWarBonus { get; set; }

    public int AttributeLearningBonus { get; set; }

    public NpcInventory()
    {
    }

    public NpcInventory(string npcId) => NpcId = npcId;

    public void AddArtefactToInventory(VeyrandArtefact artefact)
    {
        if (ListArtefactIds.Contains(artefact.Id))
        {
            return;
        }

        ListArtefactIds.Add(artefact.Id);
        if (string.IsNullOrEmpty(CurrentWeaponId))
        {
            EquipeNewWeapon(artefact);
        }
    }

    public bool EquipeNewWeapon(VeyrandArtefact artefact)
    {
        if (!ListArtefactIds.Contains(artefact.Id))
        {
            Logger.LogError("Trying to equip an artefact that is not in the inventory.");
            return false;
        }

        AttributeEconomyBonus = AttributeDiplomacyBonus = AttributeIntrigueBonus = AttributeWarBonus = AttributeLearningBonus = 0;
        foreach (var effect in artefact.ListEffects)
        {
            switch (effect)
            {
                case VeyrandArtefact.ArtefactEffect.AttributeEconomy:
                    AttributeEconomyBonus++;
                    break;
                case VeyrandArtefact.ArtefactEffect.AttributeDiplomacy:
                    AttributeDiplomacyBonus++;
                    break;
                case VeyrandArtefact.ArtefactEffect.AttributeIntrigue:
                    AttributeIntrigueBonus++;
                    break;
                case VeyrandArtefact.ArtefactEffect.AttributeWar:
                    AttributeWarBonus++;
                    break;
                case VeyrandArtefact.ArtefactEffect.AttributeLearning:
                    AttributeLearningBonus++;
                    break;
            }
        }

        CurrentWeaponId = artefact.Id;
        return true;
    }
}
