/*
 * Holds the building rules in one shared instance and handles the improvements of a town. Init
 * stores the catalogue, prepares the flags of its improvements and registers the engine with the
 * game. After that CanBuildCountyUpgrade decides what a county may get, and StartCountyUpgrade
 * takes the gold and starts the work.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Building in the counties: levels, city improvements and the search for rare resources.</summary>
public partial class VeyrandBuilderEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandBuilderEngine instance;

    /// <summary>
    /// Made at first use, but its catalogue stays null until Init.
    /// </summary>
    public static VeyrandBuilderEngine Instance => instance ??= new VeyrandBuilderEngine();

    public VeyrandBuilderMetadatas VeyrandBuilderMetadatas;

    public void Init(VeyrandBuilderMetadatas builderMetadatas)
    {
        VeyrandBuilderMetadatas = builderMetadatas;
        // Without this step the flags stay as they were read, and an effect whose flag is false
        // counts as 0.
        foreach (var upgrade in builderMetadatas.ListCityUpgrades)
        {
            upgrade.ComputeEffectsBooleans();
        }

        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void SimulateSearchForRareResources(VeyrandCounty county)
    {
        // With a chance of 30, a roll of 30 still finds them and 31 does not.
        if (RandomExtension.RollD100() <= VeyrandBuilderMetadatas.ChanceOfRareResourcesInCounty)
        {
            county.FoundRareResources();
        }
    }

    public bool HasCountyBuiltUpgrade(VeyrandCounty county, VeyrandCityUpgradeMetadata upgradeMetadata) => HasCountyBuiltUpgrade(county, upgradeMetadata.Id);

    public bool HasCountyBuiltUpgrade(VeyrandCounty county, string upgradeMetadataId) => county.GetListCityUpgrades().Contains(upgradeMetadataId);

    /// <summary>
    /// UrbanizationLevel counts from 0 and MinCityLevel from 1, so a county at 0 meets a minimum of
    /// 1.
    /// </summary>
    public bool CheckCountyUpgradeConditions(VeyrandCounty county, VeyrandCityUpgradeMetadata upgrade) =>
        county.LevelEconomy >= upgrade.MinTownHallLevel
        && county.UrbanizationLevel + 1 >= upgrade.MinCityLevel
        && (string.IsNullOrEmpty(upgrade.RequiredUpgradeId) || HasCountyBuiltUpgrade(county, upgrade.RequiredUpgradeId));

    public bool CanBuildCountyUpgrade(VeyrandCounty county, VeyrandCityUpgradeMetadata upgrade) =>
        !county.IsBuildingUpgrade && !HasCountyBuiltUpgrade(county, upgrade) && CheckCountyUpgradeConditions(county, upgrade);

    /// <summary>
    /// Keeps the county's order; an id that the catalogue doesn't know yields null in its place.
    /// </summary>
    public List<VeyrandCityUpgradeMetadata> GetCountyUpgradeMetadatas(VeyrandCounty county) =>
        county.GetListCityUpgrades().ConvertAll(VeyrandBuilderMetadatas.GetCityUpgradeById);

    /// <summary>
    /// Conditions and duplicates are not tested here, so ask CanBuildCountyUpgrade first. Gold
    /// equal to the price is enough.
    /// </summary>
    public bool StartCountyUpgrade(VeyrandNpc builderNpc, VeyrandCounty county, VeyrandCityUpgradeMetadata upgrade)
    {
        if (county.IsBuildingUpgrade || builderNpc.Gold < upgrade.Price)
        {
            return false;
        }

        builderNpc.ChangeGold(-upgrade.Price, "county_upgrade");
        county.StartCityUpgrade(upgrade);
        return true;
    }

    public int GetPriceOfCountyUpgrade(VeyrandCounty county, VeyrandCityUpgradeMetadata upgrade) => upgrade.Price;
}
