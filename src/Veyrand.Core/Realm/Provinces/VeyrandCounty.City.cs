using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandCounty
{
    private const int DaysBetweenUrbanizationSteps = 357;

    public bool HasReachedMaxUrbanizationLevel => UrbanizationLevel >= MAX_URBANIZATION_LEVEL - 1;

    public bool IsBuildingUpgrade => !string.IsNullOrEmpty(CurrentCityUpgradeBuildingId);

    public int UpgradeBuildProgressPercentage => GetProgress(RemainingCityUpgradeWeeks, TotalCityUpgradeWeeks);

    public bool IsSearchingForRareResources => WeeksBeforeEndOfRareResourcesSearch > 0;

    public int RareResourcesProgress => RareResourcesSearchOriginalDuration <= 0
        ? 0
        : (int)((1 - (double)WeeksBeforeEndOfRareResourcesSearch / RareResourcesSearchOriginalDuration) * 100);

    public void StartCityUpgrade(VeyrandCityUpgradeMetadata upgradeMetadata)
    {
        ChangeOpinion(10, false);
        CurrentCityUpgradeBuildingId = upgradeMetadata.Id;
        RemainingCityUpgradeWeeks = Math.Max(1, upgradeMetadata.GetBuildTimeInWeeks());
        TotalCityUpgradeWeeks = RemainingCityUpgradeWeeks;
    }

    public List<string> GetListCityUpgrades()
    {
        listCityUpgrades ??= [];
        return listCityUpgrades;
    }

    /// <summary>Finished upgrades and the one being built.</summary>
    public int GetTotalBuiltUpgrades() => GetListCityUpgrades().Count + (IsBuildingUpgrade ? 1 : 0);

    public int GetMaxUpgradesCount() => UrbanizationLevel + (IsCapital ? 3 : 1);

    public int GetCityXpBonusPerYear() => LevelEconomy + (int)SumCityUpgrades(upgrade => upgrade.GetCityXpBonus());

    /// <summary>The town grows by one level at most each time.</summary>
    public void AddUrbanizationXp(int bonus)
    {
        if (HasReachedMaxUrbanizationLevel)
        {
            return;
        }

        UrbanizationXp += bonus;
        if (UrbanizationXp >= GetRequiredXpForLevel(UrbanizationLevel + 1))
        {
            UrbanizationLevel++;
        }
    }

    public int GetRequiredXpForLevel(int level)
    {
        if (level <= 0)
        {
            return 0;
        }

        var thresholds = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas?.UrbanizationRequiredXpLevels;
        return thresholds != null && level < thresholds.Length ? thresholds[level] : int.MaxValue;
    }

    /// <summary>Sends people to look for rare resources. What they will find is settled now and told at the end.</summary>
    public void StartSearchingForRareResources(int probabilityToFindRareResources, int duration)
    {
        if (HasSearchedForRareResources || IsSearchingForRareResources)
        {
            return;
        }

        WeeksBeforeEndOfRareResourcesSearch = Math.Max(1, duration);
        RareResourcesSearchOriginalDuration = WeeksBeforeEndOfRareResourcesSearch;
        if (RandomExtension.RollD100() < probabilityToFindRareResources)
        {
            HasRareResources = true;
        }
    }

    public void FoundRareResources()
    {
        HasRareResources = true;
    }

    public void StartMonumentConstruction(VeyrandMonumentCountyData newMonument)
    {
        GetListMonuments().Add(newMonument);
    }

    /// <summary>The newest monument's income takes the place of an earlier one's.</summary>
    public void AddMonumentIncome(int income)
    {
        MonumentsIncome = income;
    }

    public List<VeyrandMonumentCountyData> GetListMonuments()
    {
        listMonuments ??= [];
        return listMonuments;
    }

    public bool IsBuildingMonument()
    {
        foreach (var monument in GetListMonuments())
        {
            if (monument.IsCurrentlyBuildingStep)
            {
                return true;
            }
        }

        return false;
    }

    public void ManageMonuments(string kingdomId)
    {
        var monuments = GetListMonuments();
        for (var i = 0; i < monuments.Count; i++)
        {
            var monument = monuments[i];
            if (monument.IsFinished)
            {
                continue;
            }

            monument.OnWeekPassed();
            if (monument.IsStepFinished && monument.IsCurrentlyBuildingStep)
            {
                VeyrandMonumentsEngine.Instance.OnMonumentStepFinished(this, monument, kingdomId);
            }
        }
    }

    private void AdvanceCityUpgrade()
    {
        if (!IsBuildingUpgrade)
        {
            return;
        }

        RemainingCityUpgradeWeeks--;
        if (RemainingCityUpgradeWeeks > 0)
        {
            return;
        }

        GetListCityUpgrades().Add(CurrentCityUpgradeBuildingId);
        var upgrade = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas?.GetCityUpgradeById(CurrentCityUpgradeBuildingId);
        if (upgrade != null && upgrade.GetTradedGoodCount() >= 1)
        {
            tradeGoodsCountBonus++;
        }

        CurrentCityUpgradeBuildingId = null;
    }

    private void AdvanceRareResourcesSearch()
    {
        if (!IsSearchingForRareResources)
        {
            return;
        }

        WeeksBeforeEndOfRareResourcesSearch--;
        if (WeeksBeforeEndOfRareResourcesSearch > 0)
        {
            return;
        }

        HasSearchedForRareResources = true;
        RaiseEvent(HasRareResources
            ? VeyrandTriggerEvent.TriggerEvent.CountyFoundRareResources
            : VeyrandTriggerEvent.TriggerEvent.CountyDidNotFoundRareResources);
    }

    private void RaiseEvent(VeyrandTriggerEvent.TriggerEvent trigger)
    {
        VeyrandGameEngine.Instance.TriggerEvent(trigger, new Dictionary<string, object> { ["county"] = this }, 0, 0);
    }

    private float SumCityUpgrades(Func<VeyrandCityUpgradeMetadata, float> selector)
    {
        if (listCityUpgrades is not { Count: > 0 })
        {
            return 0f;
        }

        var sum = 0f;
        foreach (var upgrade in VeyrandBuilderEngine.Instance.GetCountyUpgradeMetadatas(this))
        {
            if (upgrade != null)
            {
                sum += selector(upgrade);
            }
        }

        return sum;
    }
}
