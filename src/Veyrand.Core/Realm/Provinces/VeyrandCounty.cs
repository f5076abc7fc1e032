using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A county: a named place with its people, buildings, levies and lord.</summary>
public partial class VeyrandCounty
{
    public const int RULER_DIFF_CULTURE_PENALTY = -10;
    public const int MAX_POPULATION = 14;

    /// <summary>At this opinion the people are about to rise.</summary>
    public const int THRESHOLD_REVOLT_TRIGGER = 10;

    public const int MAX_URBANIZATION_LEVEL = 10;

    private const int MaxOpinion = 100;
    private const int OpinionPerTaxLevel = 25;

    public enum TaxLevels
    {
        None = 0,
        Low = 1,
        Medium = 2,
        High = 3,
        Outrageous = 4,
    }

    public string Id { get; set; }

    /// <summary>Stored in English, told in the player's language.</summary>
    public string Name { get => Glossary.Translate(field); set => field = Glossary.ToEnglish(value); }
    public string OriginalName;
    public int Population;
    public TaxLevels TaxLevel;

    public string CountyRulerNpcId { get; set; }

    public int PopulationOpinion;
    public bool IsLordRevolting;
    public bool AreLeviesRaised;
    public float ArmyCapacityPercentage;

    public int LevelEconomy { get; set; }

    public int LevelDefense { get; set; }

    public int LevelArmy { get; set; }

    public int LevelCulture { get; set; }

    public int LevelGuildHall { get; set; }

    public VeyrandBuilderMetadatas.ConstructionType? CurrentConstruction;

    public int RemainingBuildingWeeks { get; set; }

    public int TotalBuildingWeeks { get; set; }

    public string BuildingStarterNpcId { get; set; }

    public bool HasRareResources { get; set; }

    public bool HasSearchedForRareResources { get; set; }

    public int WeeksBeforeEndOfRareResourcesSearch { get; set; }

    public int RareResourcesSearchOriginalDuration { get; set; }

    public int TemporaryDefenseBattlementsBoost { get; set; }

    public bool IsCapital { get; set; }

    public bool HasGrowthRestrictedByTrade { get; set; }

    public int UrbanizationLevel { get; set; }

    public int UrbanizationXp { get; set; }

    public string CurrentCityUpgradeBuildingId { get; set; }

    public int RemainingCityUpgradeWeeks { get; set; }

    public int TotalCityUpgradeWeeks { get; set; }

    public int MonumentsIncome { get; set; }

    private List<VeyrandMonumentCountyData> listMonuments;
    private List<string> listCityUpgrades;
    private int tradeGoodsCountBonus;
    private List<string> listMilitiaUnitIds;

    public VeyrandCounty()
    {
        Id = RandomExtension.GenerateId();
        Population = RandomExtension.NextInt(3, 5);
        TaxLevel = TaxLevels.Low;
        PopulationOpinion = RandomExtension.NextInt(40, 80);
        ArmyCapacityPercentage = 1f;
        listMonuments = [];
        listCityUpgrades = [];
        listMilitiaUnitIds = [];
    }

    public bool IsRevolt => PopulationOpinion < 1;

    public void InitName(string name)
    {
        Name = name;
        OriginalName = name;
    }

    public void ChangeName(string newName)
    {
        if (string.IsNullOrEmpty(OriginalName))
        {
            OriginalName = Name;
        }

        Name = newName;
    }

    public string GetName(bool withLink) => withLink ? "<u><link=county/" + Id + ">" + Name + "</link></u>" : Name;

    public void DesignateAsCapital(bool isCapital)
    {
        IsCapital = isCapital;
    }

    public void SetNewRuler(VeyrandNpc newCountNpc)
    {
        CountyRulerNpcId = newCountNpc?.Id;
    }

    /// <summary>One week: works go on, moods drift, levies recover.</summary>
    public void OnWeekPassed(string kingdomId, int currentDay)
    {
        AdvanceConstruction(kingdomId);
        AdvanceCityUpgrade();
        if (currentDay % DaysBetweenUrbanizationSteps == 0 && !HasReachedMaxUrbanizationLevel)
        {
            AddUrbanizationXp(GetCityXpBonusPerYear());
        }

        RecoverLevies(kingdomId);
        AdvanceRareResourcesSearch();
        ManageMonuments(kingdomId);
    }
}
