using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>Something a kingdom can learn by research.</summary>
public class VeyrandTechnology : IVeyrandTranslatable
{
    public enum TechnologyType
    {
        Economy = 0,
        Military = 1,
        Learning = 2,
        Secret = 3,
    }

    public enum TechnologyRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public enum TechnologySubtype
    {
        EconomyTaxMedium = 0,
        EconomyTaxHigh = 1,
        EconomyTaxOutrageous = 2,
        EconomyBuildingLevel2 = 3,
        MilitaryLevyMedium = 4,
        MilitaryLevyHigh = 5,
        MilitaryLevyEpic = 6,
        MilitaryUnitArcher = 7,
        MilitaryUnitCavalry = 8,
        MilitaryUnitSiege = 9,
        MilitaryUnitTrainingSpeed = 10,
        LearningUncommonTech = 11,
        LearningRareTech = 12,
        LearningEpicTech = 13,
        LearningLawRetireTitle = 14,
        LearningLawForceTaxLevel = 15,
        LearningLawExile = 16,
        EconomyBuildingLevel3 = 17,
        EconomyBuildingLevel4 = 18,
        EconomyBuildingLevel5 = 19,
        EconomyBuildingLevel6 = 20,
        EconomyBuildingLevel7 = 21,
        LearningLawMediumAuthority = 22,
        LearningLawHighAuthority = 23,
        MilitaryUnitTrainingSpeedUncommon = 24,
        MilitaryUnitTrainingSpeedRare = 25,
        MilitaryUnitTrainingSpeedEpic = 26,
        EconomyBuildingSpeedCommon = 27,
        EconomyBuildingSpeedUncommon = 28,
        EconomyBuildingSpeedRare = 29,
        EconomyBuildingSpeedEpic = 30,
        MilitaryReduceRevoltUncommon = 31,
        MilitaryReduceRevoltRare = 32,
        MilitaryReduceRevoltEpic = 33,
        DiplomacyCasusBelliUncommon = 34,
        DiplomacyCasusBelliRare = 35,
        DiplomacyCasusBelliEpic = 36,
        DiplomacyCasusBelliLumenor = 37,
        ArtefactFragmentUncommon = 38,
        ArtefactFragmentRare = 39,
        ArtefactFragmentEpic = 40,
        LearningRareResourcesUncommon = 41,
        LearningRareResourcesRare = 42,
        MilitaryArmyPerksLvl2Uncommon = 43,
        MilitaryArmyPerksLvl3Epic = 44,
        MilitaryHeroTrainingEfficiencyUncommon = 45,
        MilitaryHeroTrainingEfficiencyRare = 46,
        MilitaryHeroTrainingEfficiencyEpic = 47,
        MilitaryHeroTrainingEfficiencyLumenor = 48,
        EconomyTradeForceChangeRare = 49,
        EconomyTradeForceChangeEpic = 50,
        MilitaryFortressUpkeepUncommon = 51,
        MilitaryFortressUpkeepRare = 52,
        DiplomacyMoveCapital = 53,
        LearningSacredPointsUncommon = 54,
        LearningSacredPointsEpic = 55,
        LearningLawFirstHeirInheritance = 56,
        MilitaryTemporaryDefense = 57,
        EconomyMonumentsUncommon = 58,
        LearningFourthResearchSlotUncommon = 59,
        LearningFifthResearchSlotEpic = 60,
        MilitaryNavalInvasionRare = 61,
        MilitaryNavalInvasionEpic = 62,
        MilitaryUnitType = 63,
        MilitarySpyCommon = 64,
        MilitaryLandWarTravelTimeUncommon = 65,
        MilitaryLandWarTravelTimeRare = 66,
        MilitaryLandWarTravelTimeEpic = 67,
        MilitarySeaWarTravelTimeUncommon = 68,
        MilitarySeaWarTravelTimeRare = 69,
        MilitarySeaWarTravelTimeEpic = 70,
        DiplomacyAmbassador = 71,
        EconomyMyPalaceUncommon = 72,
        EraUpgradeTo2 = 73,
    }

    public string Id;

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    public TechnologyType Type;
    public TechnologySubtype Subtype;
    public TechnologyRarity Rarity;
    public bool IsEnabled;
    public bool IsEnabledInOstelric;
    public bool IsRecommendedTechnology;
    public int MinEra;
    public int RequiredSpecificEra;
    public bool HasDependency;

    [RefersTo(typeof(VeyrandTechnology))]
    public string DependencyTechId;

    public TechnologySubtype DependencyTechSubtype;
    public List<Translation> ListNameTranslations;
    public List<Translation> ListDescriptionTranslations;
    public TextAndTranslation OverrideNameAndTranslations;

    public VeyrandTechnology()
    {
        Id = RandomExtension.GenerateShortId();
        IsEnabled = true;
        IsEnabledInOstelric = true;
        RequiredSpecificEra = -1;
        ListNameTranslations = [];
        ListDescriptionTranslations = [];
    }

    public bool IsTechEnabled() => IsEnabled && IsEnabledInOstelric;

    public bool IsTiedToArtefactFragment() =>
        Subtype is TechnologySubtype.ArtefactFragmentUncommon or TechnologySubtype.ArtefactFragmentRare or TechnologySubtype.ArtefactFragmentEpic;

    public string GetName() => string.IsNullOrEmpty(OverrideNameAndTranslations?.Text)
        ? Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations)
        : OverrideNameAndTranslations.GetText();

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("Name", Name, ListNameTranslations),
        new VeyrandTranslationEntityList("Description", Description, ListDescriptionTranslations),
        new VeyrandTranslationEntityList("OverrideNameAndTranslations", OverrideNameAndTranslations?.Text, OverrideNameAndTranslations?.ListTranslations),
    ];

    public override string ToString() => Name;
}
