/*
 * Holds the settings that EpicEngine reads: rewards, season goals, skill trees and ability prices.
 * Each position has a tree of its own, while the mastery and superhero trees are added for all.
 * The lookups return the stored objects themselves, so callers should treat them as read-only.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Careers;

/// <summary>The skill trees, abilities, goals and rewards of the epic tiers.</summary>
[Catalogue("epic-tiers")]
public class EpicTiersMetadata
{
    [MustBeSet]
    public int MaxLevel;

    [MustBeSet]
    public float SkillPointsPerPointsDiff;

    public int EndSeasonSkillPointsReward;
    public int EndSeasonSkillPointsRewardPerLevel;
    public float RewardPayrollBonus;
    public int RewardTrainingPoints;
    public int RewardSkillPoints;
    public Rgba CommonTiersColor;
    public Rgba UncommonTiersColor;
    public int UncommonTiersMinLevel;
    public Rgba RareTiersColor;
    public int RareMinLevel;
    public Rgba EpicTiersColor;
    public int EpicMinLevel;
    public Rgba LumenorTiersColor;

    [MustBeSet]
    public int SeasonGoalsPerSeason;

    [MustBeSet]
    public List<EpicSeasonGoal> ListSeasonGoals = [];

    public List<BasketballSkill> PgSkillsTree = [];
    public List<BasketballSkill> SgSkillsTree = [];
    public List<BasketballSkill> SfSkillsTree = [];
    public List<BasketballSkill> PfSkillsTree = [];
    public List<BasketballSkill> CSkillsTree = [];
    public List<EpicAbility> ListAbilities = [];

    /// <summary>
    /// Indexed by the ability level about to be bought, with the unlocking itself at index 0. The
    /// last price also serves all higher levels, so at least one is needed.
    /// </summary>
    [MustBeSet]
    public int[] AbilityUnlockPrices = [];

    public List<BasketballSkill> MasterySkillstree = [];
    public List<BasketballSkill> SuperheroSkillsTree = [];

    /// <summary>
    /// Tests run from the top down, since a high level also passes the lower thresholds. The
    /// minimums are inclusive, but the top colour needs exactly MaxLevel.
    /// </summary>
    public Rgba GetColorForLevel(int level) =>
        level == MaxLevel ? LumenorTiersColor
        : level >= EpicMinLevel ? EpicTiersColor
        : level >= RareMinLevel ? RareTiersColor
        : level >= UncommonTiersMinLevel ? UncommonTiersColor
        : CommonTiersColor;

    /// <summary>
    /// Point guards have no case of their own: they and any unlisted position get the PG tree.
    /// </summary>
    public List<BasketballSkill> GetPositionSkillsTree(BasketballPlayer player) => player.Position switch
    {
        BasketballPlayer.POSITION_SG => SgSkillsTree,
        BasketballPlayer.POSITION_SF => SfSkillsTree,
        BasketballPlayer.POSITION_PF => PfSkillsTree,
        BasketballPlayer.POSITION_CENTER => CSkillsTree,
        _ => PgSkillsTree,
    };

    /// <summary>
    /// Null for an unknown id; the bonus sum skips such an ability.
    /// </summary>
    public EpicAbility GetAbilityById(string abilityId) => ListAbilities.Find(ability => ability.Id == abilityId);
}
