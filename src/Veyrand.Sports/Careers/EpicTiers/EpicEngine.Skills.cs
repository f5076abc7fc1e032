/*
 * Prices, sells and applies the skills and abilities that players learn. A purchase works out its
 * price from what the player already owns, takes the points from the team through Pay, records the
 * result in the stored progression and then saves it. The bonus methods read that same progression
 * and match it against the metadata by id and badge type. Skill lookups go through a list per
 * position that is built on first use and stays until RestartGame clears it, so the metadata must
 * be set before any of them is called.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using BadgeType = Veyrand.Sports.Basketball.BasketballSkill.BadgeType;

namespace Veyrand.Sports.Careers;

/// <summary>Skills and abilities: their prices, their order, and what they add on the court.</summary>
public partial class EpicEngine
{
    private const int AgeOfAnImmortal = 18;

    /// <summary>
    /// Keyed by position, so players in the same position share one list. The lists are handed out
    /// uncopied: a caller that changed one would change it for that whole position until
    /// RestartGame.
    /// </summary>
    private readonly Dictionary<int, List<BasketballSkill>> cachePositionAndSkillsTree = [];

    /// <summary>
    /// Up to level 10 the price follows the triangular numbers, and the -1 makes level 1 cost
    /// exactly 100. Level 2 gives 100 + 60 * (3 - 1) = 220, and level 3 gives 100 + 60 * (6 - 1) =
    /// 400.
    /// </summary>
    public static int GetLevelUpPrice(int level) => level switch
    {
        < 1 => 0,
        <= 10 => 100 + 60 * (level * (level + 1) / 2 - 1),
        < 20 => 2500,
        _ => 5000,
    };

    public List<string> GetListPlayerSkills(BasketballPlayer player) => GetProgression().GetListSkillsByPlayerId(player.id);

    public bool HasPlayerUnlockedSkill(BasketballPlayer player, BasketballSkill skill) => GetListPlayerSkills(player).Contains(skill.Id);

    /// <summary>
    /// The level isn't stored but counted: a player without skills is at level 1, and each skill
    /// bought makes the next one dearer. Abilities don't raise it.
    /// </summary>
    public int GetPlayerLevel(BasketballPlayer player) => GetListPlayerSkills(player).Count + 1;

    public int GetLevelUpPrice(BasketballPlayer player, BasketballSkill skill)
    {
        var price = GetLevelUpPrice(GetPlayerLevel(player));
        // The multiplication comes before the division because 12 / 10 alone is 1 in whole
        // numbers. At level 1 an immortal skill costs 100 * 12 / 10 = 120, before the remote
        // factor is applied.
        return CareerMath.ScalePrice(skill.Type == BadgeType.Immortal ? price * 12 / 10 : price, "firebase_qev23_skills_factor");
    }

    /// <summary>A tree is learnt step by step; where a step offers two skills, only one of them can be had.</summary>
    public bool IsSkillUnlockable(BasketballPlayer player, List<BasketballSkill> tree, BasketballSkill skill)
    {
        var owned = GetListPlayerSkills(player);
        var index = tree.IndexOf(skill);
        // Refuses a skill from another tree, one already learnt, and one whose alternative has
        // been taken.
        if (index < 0 || owned.Contains(skill.Id) || owned.Contains(skill.ExcludesAnotherBadge))
        {
            return false;
        }

        // The two skills of a step stand side by side and name each other as excluded. The second
        // moves back to the first, so both are judged by the step before. In A, B1, B2, C, the
        // skill B2 at index 2 gets stepStart 1 and needs A, while C keeps 3 and needs B2 or,
        // through its exclusion, B1.
        var stepStart = index > 0 && tree[index - 1].ExcludesAnotherBadge == skill.Id ? index - 1 : index;
        return stepStart == 0 || owned.Contains(tree[stepStart - 1].Id) || owned.Contains(tree[stepStart - 1].ExcludesAnotherBadge);
    }

    /// <summary>False when the team's skill points are short.</summary>
    public bool UnlockSkill(BasketballTeam coachTeam, BasketballPlayer player, BasketballSkill skill)
    {
        // The price depends on the number of skills owned, so it must be worked out and paid
        // before the new skill is recorded. The order of the tree isn't checked here;
        // IsSkillUnlockable answers that.
        if (!Pay(coachTeam, GetLevelUpPrice(player, skill)))
        {
            return false;
        }

        GetProgression().AddSkillToPlayer(player, skill);
        if (skill.Type == BadgeType.Immortal)
        {
            player.age = AgeOfAnImmortal;
        }

        DataContainer.Instance.SaveEpicTiersProgression();
        return true;
    }

    public IEnumerable<BasketballSkill> GetFixedAvailableSkills() => EpicTiersMetadata.MasterySkillstree.Concat(EpicTiersMetadata.SuperheroSkillsTree);

    /// <summary>
    /// The position's own tree comes first, then the mastery and superhero skills that every
    /// position shares. The result is kept for the next call.
    /// </summary>
    public List<BasketballSkill> GetListAllAvailableSkills(BasketballPlayer player) => cachePositionAndSkillsTree.TryGetValue(player.Position, out var skills)
        ? skills
        : cachePositionAndSkillsTree[player.Position] = [.. EpicTiersMetadata.GetPositionSkillsTree(player), .. GetFixedAvailableSkills()];

    /// <summary>
    /// Keeps the order in which the skills were learnt. An id that isn't in the list for the
    /// player's present position is dropped, so the result can be shorter than the list of ids.
    /// </summary>
    public List<BasketballSkill> GetPlayerSkillsWithMetadata(BasketballPlayer player) =>
        [.. GetListPlayerSkills(player).Select(id => GetListAllAvailableSkills(player).Find(skill => skill.Id == id)).OfType<BasketballSkill>()];

    public List<EpicPlayerAbility> GetListPlayerAbilities(BasketballPlayer player) => GetProgression().GetListAbilitiesByPlayerId(player.id);

    /// <summary>
    /// Null when the player doesn't own the ability, which the price and level checks rely on.
    /// </summary>
    public EpicPlayerAbility GetPlayerAbilityById(BasketballPlayer player, string abilityId) =>
        GetListPlayerAbilities(player).Find(owned => owned.AbilityId == abilityId);

    public bool HasPlayerUnlockedAbility(BasketballPlayer player, EpicAbility ability) => GetPlayerAbilityById(player, ability.Id) != null;

    public int GetAbilityLevelUpPrice(BasketballPlayer player, EpicAbility ability)
    {
        var prices = EpicTiersMetadata.AbilityUnlockPrices;
        // An ability not yet owned gives 0, so the first purchase uses the first price; one owned
        // at level 0 uses the second. Past the end of the table the last price is repeated.
        var nextLevel = GetPlayerAbilityById(player, ability.Id)?.Level + 1 ?? 0;
        return CareerMath.ScalePrice(prices[Math.Min(prices.Length - 1, nextLevel)], "firebase_qev_abilities_factor");
    }

    /// <summary>False at the ability's last level, or when the team's skill points are short.</summary>
    public bool UnlockAbility(BasketballTeam coachTeam, BasketballPlayer player, EpicAbility ability)
    {
        // For an ability not yet owned the comparison with null is false, so the first purchase
        // goes on to payment. The level is tested first so that nothing is charged at the last
        // one.
        if (GetPlayerAbilityById(player, ability.Id)?.Level >= ability.MaxLevel || !Pay(coachTeam, GetAbilityLevelUpPrice(player, ability)))
        {
            return false;
        }

        GetProgression().AddAbilityToPlayer(player, ability);
        DataContainer.Instance.SaveEpicTiersProgression();
        return true;
    }

    public int GetBonusFromSkillsAndType(BasketballPlayer player, BadgeType type)
    {
        var bonus = GetSkillsBonus(player, type);
        if (GetProgression().MapPlayerIdAndUnlockedAbilities?.GetValueOrDefault(player.id) is { } abilities)
        {
            foreach (var owned in abilities)
            {
                if (EpicTiersMetadata.GetAbilityById(owned.AbilityId) is { } ability && ability.Type == type)
                {
                    // Levels start at 0, so the bonus counts once on unlocking and three times at
                    // level 2.
                    bonus += ability.GetBonus() * (1 + owned.Level);
                }
            }
        }

        return bonus;
    }

    /// <summary>Abilities don't count here.</summary>
    public int GetShootingBonusFromSkills(BasketballPlayer player, bool isThreePointer, bool isPaintShot, bool isLosing) =>
        isThreePointer ? GetSkillsBonus(player, BadgeType.AllFg, BadgeType.Fg3, isLosing ? BadgeType.LosingFg3 : BadgeType.WinningFg3)
        : isPaintShot
            ? GetSkillsBonus(player, BadgeType.AllFg, BadgeType.Fg2, BadgeType.PaintBonus, isLosing ? BadgeType.LosingFgPaint : BadgeType.WinningFgPaint)
        : GetSkillsBonus(player, BadgeType.AllFg, BadgeType.Fg2, BadgeType.MidRangeBonus, isLosing ? BadgeType.LosingFgMidrange : BadgeType.WinningFgMidrange);

    /// <summary>
    /// Adds three of the defender's bonuses: general defence, defence for the present state of the
    /// score, and defence against the shooter's kind of position. The shooter only decides which
    /// type is looked up; his own skills play no part.
    /// </summary>
    public int GetDefenseBonusFromSkills(BasketballPlayer defender, BasketballPlayer shooter, bool isLosing)
    {
        var againstHim = shooter.IsGuard() ? BadgeType.DefenseGuards : shooter.IsForward() ? BadgeType.DefenseForwards : BadgeType.DefenseCenters;
        return GetBonusFromSkillsAndType(defender, BadgeType.Defense)
            + GetBonusFromSkillsAndType(defender, isLosing ? BadgeType.LosingDefense : BadgeType.WinningDefense)
            + GetBonusFromSkillsAndType(defender, againstHim);
    }

    /// <summary>
    /// A balance equal to the price is enough. The check comes before the deduction, so a refused
    /// purchase leaves the points untouched.
    /// </summary>
    private static bool Pay(BasketballTeam team, int price)
    {
        if (team.SkillPoints < price)
        {
            return false;
        }

        team.AddSkillPoints(-price, postAnalytics: true);
        return true;
    }

    // Asked at every action of every game, mostly of players who have learnt nothing.
    private int GetSkillsBonus(BasketballPlayer player, params ReadOnlySpan<BadgeType> types)
    {
        // Reads the map directly instead of asking for the player's list, so a player without an
        // entry costs one lookup, with no empty list created and no tree walked.
        if (GetProgression().MapPlayerIdAndUnlockedSkills?.GetValueOrDefault(player.id) is not { } owned)
        {
            return 0;
        }

        var bonus = 0;
        // Walks the position's list rather than the owned ids, because the type and bonus are
        // found only in the metadata. An owned skill outside that list adds nothing.
        foreach (var skill in GetListAllAvailableSkills(player))
        {
            if (types.Contains(skill.Type) && owned.Contains(skill.Id))
            {
                bonus += skill.GetBonus();
            }
        }

        return bonus;
    }
}
