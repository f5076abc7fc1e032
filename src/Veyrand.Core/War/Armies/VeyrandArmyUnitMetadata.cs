/*
 * Describes a soldier kind as data: VeyrandZizedArmyHelper takes the recruiting price and weeks
 * from it, and VeyrandArmyUnit its size factor.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.War;

/// <summary>A kind of soldier that a royal army can recruit.</summary>
public class VeyrandArmyUnitMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public Sprite Icon;
    public VeyrandArmyUnit.UnitType Type;
    [MustBeSet]
    public int Price;
    /// <summary>
    /// Weeks before the decider's war attribute, council and technologies shorten them;
    /// GetIncreaseArmyUnitDuration never returns fewer than 4.
    /// </summary>
    [MustBeSet]
    public int TrainingDuration;
    public int ArmySizeFactor = 1;
    public int PowerAttack = 1;
    public int PowerDefense = 1;
    public bool IsRequiringSpecificCulture;
    public VeyrandNpc.Culture RequiredCulture;
    public bool IsRequiringSpecificProvince;
    public string RequiredProvinceName;
    public bool IsForOstelricOnly;
    public List<Translation> ListNameTranslations = [];

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    /// <summary>
    /// ArmySizeFactor is not applied here; it counts in VeyrandArmyUnit.GetPower.
    /// </summary>
    public int GetPowerForBattle(bool isDefender) => isDefender ? PowerDefense : PowerAttack;

    /// <summary>The gold to turn so many soldiers into this kind.</summary>
    public int GetConversionPrice(int count) => (int)(count * Price * 0.8);

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new("Name", Name, ListNameTranslations)];
}
