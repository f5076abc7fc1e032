/*
 * Describes one town improvement: its price, building time, conditions and effects.
 * ComputeEffectsBooleans sets a flag for each kind of effect found in the list, and the bonus
 * methods go through GetBonusForTypeFloat, which asks the flag first and the list after. The flags
 * must therefore be computed after the effects are read and before a bonus is asked for. The label
 * methods turn effects and conditions into text for the player.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>An improvement that a town can get once, such as a market or walls.</summary>
public class VeyrandCityUpgradeMetadata : VeyrandGenericMetadataEntity
{
    public enum CityUpgradeType
    {
        Infrastructure = 0,
        War = 1,
        Embellishment = 2,
        Trade = 3,
    }

    /// <summary>
    /// The numbers index the translated effect labels, so the order of those texts must follow
    /// them.
    /// </summary>
    public enum CityUpgradeEffectType
    {
        PopGrowth = 0,
        Defense = 1,
        TrainingCampTroops = 2,
        Trade = 3,
        Taxes = 4,
        BuildTime = 5,
        BuildCost = 6,
        Revolt = 7,
        CityXp = 8,
        Learning = 9,
    }

    /// <summary>What a finished improvement brings to its county.</summary>
    public class CityUpgradeEffect
    {
        public CityUpgradeEffectType Type;
        public float Value;

        public string GetLabel(IStringProvider stringProvider)
        {
            // An effect without a text gives an empty label instead of an error.
            var label = stringProvider.GetStringArray("county_upgrade_effects").ElementAtOrDefault((int)Type) ?? "";
            return label.Format(Value);
        }
    }

    public Sprite Icon;
    public CityUpgradeType Type;

    [MustBeSet]
    public int Price;

    /// <summary>
    /// In days, while GetBuildTimeInWeeks gives the weeks.
    /// </summary>
    [MustBeSet]
    public int BuildTimeDays;

    [MustBeSet]
    public List<CityUpgradeEffect> ListEffects;

    /// <summary>
    /// These repeat what ListEffects says. Whoever changes the list later must call
    /// ComputeEffectsBooleans again, or the old answer stays.
    /// </summary>
    public bool HasCityXp;
    public bool HasTaxBonus;
    public bool HasPopGrowth;
    public bool HasTroopsBonus;
    public bool HasDefenseBonus;
    public bool HasRevoltBonus;
    public bool HasTradeBonus;
    /// <summary>
    /// Compared with the county's LevelEconomy; 0 asks for nothing.
    /// </summary>
    public int MinTownHallLevel;
    public int MinCityLevel;

    /// <summary>
    /// Null or empty means that no other improvement has to come first.
    /// </summary>
    [RefersTo(typeof(VeyrandCityUpgradeMetadata))]
    public string RequiredUpgradeId;

    public bool RequiresSpecificReligion;
    public VeyrandReligionMetadata.ReligionType RequiredReligionType;
    public bool RequiresSpecificCulture;
    public VeyrandNpc.Culture RequiredCulture;

    public VeyrandCityUpgradeMetadata()
    {
        ListEffects = [];
        // The lowest city level, which a county with UrbanizationLevel 0 already meets.
        MinCityLevel = 1;
    }

    /// <summary>
    /// Kinds without a flag, such as BuildTime, BuildCost and Learning, answer false, so
    /// GetBonusForTypeFloat gives 0 for them. A new kind needs a flag, a line here and one in
    /// ComputeEffectsBooleans.
    /// </summary>
    public bool HasBonusForUpgradeType(CityUpgradeEffectType type) => type switch
    {
        CityUpgradeEffectType.PopGrowth => HasPopGrowth,
        CityUpgradeEffectType.Defense => HasDefenseBonus,
        CityUpgradeEffectType.TrainingCampTroops => HasTroopsBonus,
        CityUpgradeEffectType.Trade => HasTradeBonus,
        CityUpgradeEffectType.Taxes => HasTaxBonus,
        CityUpgradeEffectType.Revolt => HasRevoltBonus,
        CityUpgradeEffectType.CityXp => HasCityXp,
        _ => false,
    };

    /// <summary>
    /// The first effect of the type counts alone: with two of 5 and 3 the bonus is 5, not 8. No
    /// flag or no effect gives 0.
    /// </summary>
    public float GetBonusForTypeFloat(CityUpgradeEffectType type) =>
        HasBonusForUpgradeType(type) ? ListEffects.Find(effect => effect.Type == type)?.Value ?? 0f : 0f;

    /// <summary>
    /// The cast cuts the fraction off, so 2.9 becomes 2; the trade and city experience counts do
    /// the same.
    /// </summary>
    public int GetPopGrowth() => (int)GetBonusForTypeFloat(CityUpgradeEffectType.PopGrowth);

    public float GetDefenseBonus() => GetBonusForTypeFloat(CityUpgradeEffectType.Defense);

    public float GetTroopsBonus() => GetBonusForTypeFloat(CityUpgradeEffectType.TrainingCampTroops);

    public int GetTradedGoodCount() => (int)GetBonusForTypeFloat(CityUpgradeEffectType.Trade);

    public float GetIncomeBonus() => GetBonusForTypeFloat(CityUpgradeEffectType.Taxes);

    public float GetRevoltBonus() => GetBonusForTypeFloat(CityUpgradeEffectType.Revolt);

    public int GetCityXpBonus() => (int)GetBonusForTypeFloat(CityUpgradeEffectType.CityXp);

    /// <summary>The flags decide whether an effect counts; they are set from the effects once the catalogue is read.</summary>
    public void ComputeEffectsBooleans()
    {
        HasCityXp = HasEffect(CityUpgradeEffectType.CityXp);
        HasTaxBonus = HasEffect(CityUpgradeEffectType.Taxes);
        HasPopGrowth = HasEffect(CityUpgradeEffectType.PopGrowth);
        HasTroopsBonus = HasEffect(CityUpgradeEffectType.TrainingCampTroops);
        HasDefenseBonus = HasEffect(CityUpgradeEffectType.Defense);
        HasRevoltBonus = HasEffect(CityUpgradeEffectType.Revolt);
        HasTradeBonus = HasEffect(CityUpgradeEffectType.Trade);
    }

    /// <summary>
    /// Begun weeks count in full: 7 days are 1 week, 8 days are 2. Dividing by 7f matters, since
    /// whole numbers would lose the fraction before it is rounded up.
    /// </summary>
    public int GetBuildTimeInWeeks() => (int)MathF.Ceiling(BuildTimeDays / 7f);

    public string GetEffectsLabel(IStringProvider stringProvider) =>
        string.Join(", ", ListEffects.Select(effect => effect.GetLabel(stringProvider))).FromHtmlComplete();

    public string GetConditionsLabel(IStringProvider stringProvider, VeyrandBuilderMetadatas builderMetadatas)
    {
        var conditions = new List<string>();
        // A minimum of 0 is no condition and is left out of the text.
        if (MinTownHallLevel > 0)
        {
            conditions.Add(stringProvider.GetString("county_upgrade_conditions_town_hall", MinTownHallLevel));
        }

        if (MinCityLevel > 0)
        {
            conditions.Add(stringProvider.GetString("county_upgrade_conditions_city_level", MinCityLevel));
        }

        // An id that the catalogue doesn't know gives null and is left out of the text as well.
        var required = string.IsNullOrEmpty(RequiredUpgradeId) ? null : builderMetadatas.GetCityUpgradeById(RequiredUpgradeId);
        if (required != null)
        {
            conditions.Add(required.GetName());
        }

        // Without conditions the whole label is empty, so no heading stands there alone.
        return conditions.Count == 0 ? "" : stringProvider.GetString("county_upgrade_conditions", string.Join(", ", conditions));
    }

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new VeyrandTranslationEntityList(NameAndTranslations)];

    private bool HasEffect(CityUpgradeEffectType type) => ListEffects.Exists(effect => effect.Type == type);
}
