/*
 * Describes one skill of the tree as data: its kind, its strength, its rarity and the skill that
 * must come before it. The engine sums BonusValue over the learned skills of a type, turns Rarity
 * into a price and checks DependencySkillId before unlocking.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A skill of the expedition tree: safer captains, cheaper captains or cheaper ships.</summary>
public class VeyrandExpeditionSkillMetadata : VeyrandGenericMetadataEntity, ISkill
{
    [MustBeSet]
    public Sprite Icon;
    public ISkill.SkillRarity Rarity;
    public ExpeditionSkillType Type;
    /// <summary>
    /// Percent off the price for the two discounts; for AvoidDeath, the number that the roll must
    /// stay below to save the captain.
    /// </summary>
    [MustBeSet]
    public int BonusValue = 1;
    [RefersTo(typeof(VeyrandExpeditionSkillMetadata))]
    public string DependencySkillId;

    public enum ExpeditionSkillType
    {
        AvoidDeath = 0,
        DiscountCaptain = 1,
        DiscountShip = 2,
    }

    /// <summary>
    /// A null or empty id means that the skill can be learned without another one.
    /// </summary>
    public bool HasConditions => !string.IsNullOrEmpty(DependencySkillId);

    public string GetDescription(IStringProvider stringProvider) => Type switch
    {
        ExpeditionSkillType.DiscountShip => stringProvider.GetString("expeditions_skills_type_discount_ship", BonusValue),
        ExpeditionSkillType.DiscountCaptain => stringProvider.GetString("expeditions_skills_type_discount_captain", BonusValue),
        _ => stringProvider.GetString("expeditions_skills_type_avoid_death", BonusValue),
    };

    public Sprite GetIconSprite() => Icon;

    public ISkill.SkillRarity GetRarity() => Rarity;

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new(NameAndTranslations)];
}
