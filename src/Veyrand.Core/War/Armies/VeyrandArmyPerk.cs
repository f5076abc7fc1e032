/*
 * Describes a perk as data: VeyrandZizedArmyHelper prices it by Rarity and unlocks it by Id, and
 * the text methods give the translation with the perk's numbers filled in.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <summary>A skill that a kingdom's royal army can learn.</summary>
public class VeyrandArmyPerk : IVeyrandTranslatable
{
    /// <summary>When a perk helps.</summary>
    public enum ArmyPerkType
    {
        OnOffense = 0,
        OnDefense = 1,
        InternalWars = 2,
        ForeignWars = 3,
        Underdog = 4,
        Overdog = 5,
        LedByKing = 6,
        HighWarRating = 7,
        FirstBattle = 8,
    }

    /// <summary>
    /// Kingdoms are asked for an unlocked perk by this id, so a perk whose id changes no longer
    /// matches its earlier unlock.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public VeyrandArmyUnit.UnitType UnitType;
    public ArmyPerkType Type;
    /// <summary>
    /// Serves as the index into ListPerkUnlockPricesTp, which needs a price at that position.
    /// </summary>
    public VeyrandTechnology.TechnologyRarity Rarity;
    public Sprite Icon;
    [MustBeSet, Percent]
    public int Probability;
    [MustBeSet]
    public int BonusValue;
    public string Description;
    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListDescriptionTranslations = [];

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    /// <summary>
    /// The translation is chosen first, so translated texts must keep the words PROBABILITY and
    /// BONUS in capitals; with 25 and 3, "PROBABILITY% for BONUS" reads "25% for 3".
    /// </summary>
    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations)
        .Replace("PROBABILITY", Probability.ToString(CultureInfo.InvariantCulture))
        .Replace("BONUS", BonusValue.ToString(CultureInfo.InvariantCulture));

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("Name", Name, ListNameTranslations), new("Description", Description, ListDescriptionTranslations)];
}
