/*
 * Carries the numbers that VeyrandBuilderEngine reckons with and the list of town improvements,
 * which it finds by id or by type. It also hands the texts of those improvements to the
 * translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>What building in a county costs, and the improvements a town can get.</summary>
[Catalogue("building")]
public class VeyrandBuilderMetadatas : IVeyrandTranslatableContainer
{
    /// <summary>
    /// The numbers also pick the building's name from a translated list, so renumbering needs that
    /// list reordered too.
    /// </summary>
    public enum ConstructionType
    {
        Economy = 0,
        Defense = 1,
        Army = 2,
        Learning = 3,
        GuildHall = 4,
    }

    /// <summary>
    /// Indexed by the current level; it needs at least one entry, and the last one holds for higher
    /// levels.
    /// </summary>
    [MustBeSet]
    public int[] CostCountyUpgrades = [];

    [MustBeSet]
    public int CountyUpgradeDurationPerLevelInWeeks;

    public int CountyUpgradeOpinionBoostPerLevel;

    [MustBeSet]
    public int MaxBuildingUpgradeLevel;

    /// <summary>
    /// Taken from a greedy lord's relationship and added to a charitable one's.
    /// </summary>
    public int CountyUpgradeLordyDisagreement;
    public int BuildingLegacyBonus;

    [MustBeSet, Percent]
    public int ChanceOfRareResourcesInCounty;

    [MustBeSet]
    public int WeeksToFindRareResources;

    public int PriceToFindRareResources;
    public int TemporaryDefenseBattlementsCost = 40;

    [MustBeSet]
    public List<VeyrandCityUpgradeMetadata> ListCityUpgrades = [];

    [MustBeSet]
    public int[] UrbanizationRequiredXpLevels = [];

    /// <summary>
    /// Answers null for an unknown id; callers must expect that.
    /// </summary>
    public VeyrandCityUpgradeMetadata GetCityUpgradeById(string id)
    {
        foreach (var upgrade in ListCityUpgrades)
        {
            if (upgrade.Id == id)
            {
                return upgrade;
            }
        }

        return null;
    }

    /// <summary>
    /// Several improvements can share a type; the first in the list is the answer.
    /// </summary>
    public VeyrandCityUpgradeMetadata GetCityUpgradeByType(VeyrandCityUpgradeMetadata.CityUpgradeType type) =>
        ListCityUpgrades.Find(upgrade => upgrade.Type == type);

    public string GetTranslatableContainerKey() => "VeyrandBuilderMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListCityUpgrades", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListCityUpgrades))];
}
