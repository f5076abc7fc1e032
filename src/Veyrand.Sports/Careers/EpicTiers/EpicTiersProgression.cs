/*
 * Stores the highest level reached, the ids of the season's goals, and the skills and abilities of
 * each player by player id. Reads tolerate missing maps and players, and the Add methods create
 * what is missing. Nothing here saves itself or checks prices; EpicEngine does both.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>How far the epic tiers have been climbed, and what each player has learnt.</summary>
[Stored]
public class EpicTiersProgression
{
    public int MaxLevelReached;
    public Dictionary<string, List<string>> MapPlayerIdAndUnlockedSkills = [];
    public Dictionary<string, List<EpicPlayerAbility>> MapPlayerIdAndUnlockedAbilities = [];
    public List<string> ListSeasonGoals = [];

    public void OnLevelUp() => MaxLevelReached++;

    /// <summary>
    /// For a player without an entry this is a new list that isn't in the map, so adding to it
    /// would be lost. Use AddSkillToPlayer to record a skill.
    /// </summary>
    public List<string> GetListSkillsByPlayerId(string playerId) => MapPlayerIdAndUnlockedSkills?.GetValueOrDefault(playerId) ?? [];

    public List<EpicPlayerAbility> GetListAbilitiesByPlayerId(string playerId) => MapPlayerIdAndUnlockedAbilities?.GetValueOrDefault(playerId) ?? [];

    public void AddSkillToPlayer(SportsPlayer player, BasketballSkill skill) =>
        (MapPlayerIdAndUnlockedSkills ??= [])[player.id] = [.. GetListSkillsByPlayerId(player.id), skill.Id];

    public void AddAbilityToPlayer(SportsPlayer player, EpicAbility ability)
    {
        var abilities = GetListAbilitiesByPlayerId(player.id);
        var owned = abilities.Find(known => known.AbilityId == ability.Id);
        // The first purchase stores the ability at level 0, and later ones raise it by one up to
        // MaxLevel.
        if (owned == null)
        {
            (MapPlayerIdAndUnlockedAbilities ??= [])[player.id] = [.. abilities, new EpicPlayerAbility { AbilityId = ability.Id }];
        }
        else if (owned.Level < ability.MaxLevel)
        {
            owned.Level++;
        }
    }

    public List<string> GetCurrentSeasonGoals() => ListSeasonGoals ??= [];
}
