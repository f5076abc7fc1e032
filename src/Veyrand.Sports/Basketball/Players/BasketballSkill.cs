/*
 * Describes a badge whose strength follows from its rarity unless an override replaces it, and
 * whose text is either custom or a localized string chosen by type. GetDescription passes the
 * result of GetBonus to the string provider, so a subclass that changes the bonus changes the
 * localized text too.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Basketball;

/// <summary>A badge: a bonus of one kind that a player carries into games played with skills.</summary>
public class BasketballSkill
{
    public string Name;
    /// <summary>
    /// Generated for each new instance; a value assigned after construction replaces it.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    public BadgeType Type;
    public BadgeRarity Rarity;
    /// <summary>
    /// Values below 1, including the default 0, mean that the rarity decides.
    /// </summary>
    public int OverrideBonus;
    /// <summary>
    /// Returned as it is when not empty, so a custom text gets no bonus filled in.
    /// </summary>
    public string OverrideDescription;
    /// <summary>
    /// Serializers that honour this attribute skip the image, so it has to be set again after
    /// loading.
    /// </summary>
    [NonSerialized]
    public Sprite OverrideImage;
    public string ExcludesAnotherBadge;

    public enum BadgeType
    {
        AllFg,
        Fg2,
        Fg3,
        PaintBonus,
        MidRangeBonus,
        Rebounds,
        Passing,
        Defense,
        Steals,
        Blocks,
        Energy,
        Immortal,
        Fastbreak,
        DefenseGuards,
        DefenseForwards,
        DefenseCenters,
        LosingFgPaint,
        LosingFgMidrange,
        LosingFg3,
        LosingAssists,
        LosingDefense,
        WinningFgPaint,
        WinningFgMidrange,
        WinningFg3,
        WinningAssists,
        WinningDefense,
    }

    /// <summary>
    /// The order carries meaning, because GetBonus uses the numeric value plus one: Common gives 1
    /// and Lumenor 5. Inserting a rarity in the middle raises the bonus of those after it.
    /// </summary>
    public enum BadgeRarity
    {
        Common,
        Uncommon,
        Rare,
        Epic,
        Lumenor,
    }

    /// <summary>
    /// AllFg has no case of its own and takes the default key, as would a new type added without a
    /// case.
    /// </summary>
    private string DescriptionKey => Type switch
    {
        BadgeType.Fg2 => "epic_tiers_skill_desc_fg2",
        BadgeType.Fg3 => "epic_tiers_skill_desc_fg3",
        BadgeType.PaintBonus => "epic_tiers_skill_desc_fg_paint",
        BadgeType.MidRangeBonus => "epic_tiers_skill_desc_fg_midrange",
        BadgeType.Rebounds => "epic_tiers_skill_desc_rebounds",
        BadgeType.Passing => "epic_tiers_skill_desc_assists",
        BadgeType.Defense => "epic_tiers_skill_desc_defense",
        BadgeType.Steals => "epic_tiers_skill_desc_steals",
        BadgeType.Blocks => "epic_tiers_skill_desc_blocks",
        BadgeType.Energy => "epic_tiers_skill_desc_energy",
        BadgeType.Fastbreak => "epic_tiers_skill_desc_fastbreak",
        BadgeType.DefenseGuards => "epic_tiers_skill_desc_defense_guards",
        BadgeType.DefenseForwards => "epic_tiers_skill_desc_defense_forwards",
        BadgeType.DefenseCenters => "epic_tiers_skill_desc_defense_centers",
        BadgeType.LosingFgPaint => "epic_tiers_skill_desc_losing_fg_paint",
        BadgeType.LosingFgMidrange => "epic_tiers_skill_desc_losing_fg_midrange",
        BadgeType.LosingFg3 => "epic_tiers_skill_desc_losing_fg3",
        BadgeType.LosingAssists => "epic_tiers_skill_desc_losing_assists",
        BadgeType.LosingDefense => "epic_tiers_skill_desc_losing_defense",
        BadgeType.WinningFgPaint => "epic_tiers_skill_desc_winning_fg_paint",
        BadgeType.WinningFgMidrange => "epic_tiers_skill_desc_winning_fg_midrange",
        BadgeType.WinningFg3 => "epic_tiers_skill_desc_winning_fg3",
        BadgeType.WinningAssists => "epic_tiers_skill_desc_winning_assists",
        BadgeType.WinningDefense => "epic_tiers_skill_desc_winning_defense",
        _ => "epic_tiers_skill_desc_fg",
    };

    /// <summary>
    /// An override replaces the rarity value but is still multiplied for the types listed below. A
    /// Rare Fg3 badge gives 3, a Rare Defense badge 30, and a Defense badge with an override of 4
    /// gives 40.
    /// </summary>
    public virtual int GetBonus()
    {
        var bonus = OverrideBonus >= 1 ? OverrideBonus : (int)Rarity + 1;
        var countsTenfold =
            Type is BadgeType.Defense or BadgeType.DefenseGuards or BadgeType.DefenseForwards or BadgeType.DefenseCenters or BadgeType.LosingDefense;
        return countsTenfold ? 10 * bonus : bonus;
    }

    public virtual string GetDescription(IStringProvider stringProvider) =>
        OverrideDescription.isNotEmpty() ? OverrideDescription : stringProvider.GetString(DescriptionKey, GetBonus());
}
