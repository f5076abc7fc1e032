/*
 * Describes one perk of the hero school, with its effect, its chance and its cost in points.
 * VeyrandHeroEngine sums the chances of unlocked perks and rolls against them, for Fidelity on
 * hiring and for the other types when a hero joins the player's court.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A lesson that the school of heroes can add to its training.</summary>
public class VeyrandHeroSchoolPerk : VeyrandGenericMetadataEntity
{
    public Sprite Icon;
    public HeroSchoolPerkType Type;
    public VeyrandTechnology.TechnologyRarity Rarity;
    /// <summary>
    /// Read only when Type is Attribute.
    /// </summary>
    public VeyrandNpc.AttributeType Attribute;
    public int ProbabilityToHappen = 100;
    /// <summary>
    /// The engine uses this as the cost in school points, not as the size of the effect.
    /// </summary>
    public int BonusValue = 1;
    public bool HasConditions;
    [RefersTo(typeof(VeyrandHeroSchoolPerk))]
    public string RequiredPerkId;

    public enum HeroSchoolPerkType
    {
        Attribute = 0,
        Fidelity = 1,
        GoldenHeart = 2,
    }

    public string GetDescriptionLabel(IStringProvider stringProvider) => Type switch
    {
        HeroSchoolPerkType.Fidelity => stringProvider.GetString("heroes_perks_effect_fidelity", ProbabilityToHappen),
        HeroSchoolPerkType.Attribute => stringProvider.GetString(
            "heroes_perks_effect_attr",
            ProbabilityToHappen,
            stringProvider.GetStringArray("npc_attributes")[(int)Attribute]),
        HeroSchoolPerkType.GoldenHeart => stringProvider.GetString("heroes_perks_effect_golden_heart", ProbabilityToHappen),
        _ => "",
    };

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
