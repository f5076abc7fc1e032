/*
 * Keeps what the player owns and has learned, and refers to the engine's lists of voyages and
 * captains. ImportDataFromEngine and SetNewListExpeditions store those lists without copying, so
 * changes made by the engine show here too. The engine calls them again whenever it has put a new
 * list in place.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The player's harbour: ships, captains, voyages and learned skills.</summary>
[Stored]
public class VeyrandExpeditionPlayerData
{
    public List<VeyrandExpedition> ListVeyrandExpeditions { get; set; } = [];

    public List<VeyrandExpeditionNpc> ListAvailableExpeditionNpcs { get; set; } = [];

    public List<VeyrandExpeditionShip> ListAvailableShips { get; set; } = [];

    public List<VeyrandExpeditionShip> ListAcquiredShips { get; set; } = [];

    public int SkillPoints { get; set; }

    public List<string> listUnlockedSkillIds = [];

    public void ImportDataFromEngine(List<VeyrandExpedition> listVeyrandExpeditions, List<VeyrandExpeditionNpc> listAvailableExpeditionNpcs)
    {
        ListVeyrandExpeditions = listVeyrandExpeditions;
        ListAvailableExpeditionNpcs = listAvailableExpeditionNpcs;
    }

    public void SetNewListExpeditions(List<VeyrandExpedition> list) => ListVeyrandExpeditions = list;

    public void ChangeSkillPoints(int amount) => SkillPoints += amount;

    /// <summary>
    /// A null field is replaced by an empty list here, so readers should come this way and not use
    /// the field.
    /// </summary>
    public List<string> GetListUnlockedSkillIds() => listUnlockedSkillIds ??= [];

    public bool IsSkillUnlocked(VeyrandExpeditionSkillMetadata skill) => IsSkillUnlocked(skill.Id);

    public bool IsSkillUnlocked(string skillId) => GetListUnlockedSkillIds().Contains(skillId);

    public void UnlockNewSkill(VeyrandExpeditionSkillMetadata skill, int price)
    {
        if (!IsSkillUnlocked(skill) && SkillPoints >= 1)
        {
            // IsSkillUnlocked has run before and made sure that the list exists. It also keeps an
            // id from being added, and paid for, twice.
            listUnlockedSkillIds.Add(skill.Id);
            SkillPoints -= price;
        }
    }
}
