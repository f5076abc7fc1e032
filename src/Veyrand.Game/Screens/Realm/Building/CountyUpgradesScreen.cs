using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using CityUpgradeType = Veyrand.Core.Realm.VeyrandCityUpgradeMetadata.CityUpgradeType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A county's town: how it grows, and the works that its lord can add to it.</summary>
public sealed class CountyUpgradesScreen : AbstractPickerScreen<VeyrandCityUpgradeMetadata, CountyUpgradeCell>
{
    private VeyrandNpc playerNpc;
    private CountyDetailsArgs countyDetailsArgs;
    private VeyrandKingdom selectedKingdom;
    private VeyrandProvince selectedProvince;
    private VeyrandCounty selectedCounty;
    private CityUpgradeType selectedUpgradeType;

    public RichLabel CityLevelLabel;
    public CorgiProgressBar CityXpProgressBar;
    public RichLabel CityXpProgressBarLabel;
    public Figure IncomeLabel;
    public Figure PopGrowthLabel;
    public Figure XpBonusLabel;
    public Figure DefenseLabel;
    public Figure TroopsLabel;
    public Figure BuiltUpgradesLabel;
    public TabBar TabSelectorsView;
    public Picture[] TabBuildingIndicators;

    [SetByCode]
    public Sprite ConfirmPopupHeaderSprite = new("province-2");

    private static VeyrandBuilderEngine Builder => VeyrandBuilderEngine.Instance;

    private bool IsOwn => selectedKingdom.Id == playerNpc.CurrentKingdomId;

    public static string GetScreenLink() => "County/CountyUpgrades";

    public override string GetScreenNameForAnalytics() => "SCREEN_COUNTY_UPGRADES";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        playerNpc = GetPlayerNpc(false);
        if (!fromBack && !Open(args as CountyDetailsArgs))
        {
            Logger.Log("County not found: " + countyDetailsArgs?.CountyId);
            Run(WaitAndFinishScreen);
            return;
        }

        base.OnNavigateTo(args, fromBack);
    }

    public void OnIncomeTaxesClick() => Toast(GetString("county_upgrade_stats_income", selectedCounty.GetWeeklyIncome()));

    public void OnPopulationClick() =>
        Toast(GetString("county_upgrade_stats_pop", selectedCounty.Population, selectedCounty.GetProbabilityOfPopulationGrowth()));

    public void OnCityXpClick() => Toast(GetString("county_upgrade_stats_xp", selectedCounty.GetCityXpBonusPerYear()));

    public void OnDefenseClick() => Toast(GetString("county_upgrade_stats_defense", selectedCounty.GetBattleDefenseBonus()));

    public void OnTroopsClick() => Toast(GetString("county_upgrade_stats_troops", selectedCounty.GetLevySize()));

    public void OnBuiltUpgradesClick() =>
        Toast(GetString("county_upgrade_built", selectedCounty.GetTotalBuiltUpgrades(), selectedCounty.GetMaxUpgradesCount()));

    protected override void OnCreated()
    {
        ShouldRefreshOnLoop = true;
        ShouldScrollToTopOnRefresh = false;
        TabSelectorsView.TabChanged += OnTabSelected;
    }

    protected override string GetTitle() => RichText.Escape(selectedCounty.Name);

    protected override List<VeyrandCityUpgradeMetadata> GetItems() => Builder.VeyrandBuilderMetadatas.ListCityUpgrades
        .Where(upgrade => upgrade.Type == selectedUpgradeType)
        .OrderByDescending(upgrade => selectedCounty.CurrentCityUpgradeBuildingId == upgrade.Id)
        .ThenBy(upgrade => Math.Max(upgrade.MinCityLevel, upgrade.MinTownHallLevel))
        .ToList();

    protected override void UpdateUi()
    {
        selectedKingdom = GetKingdomById(selectedProvince.AttachedKingdomId) ?? selectedKingdom;
        base.UpdateUi();
        UpdateSummaryUi();
        var current = selectedCounty.IsBuildingUpgrade ? Builder.VeyrandBuilderMetadatas.GetCityUpgradeById(selectedCounty.CurrentCityUpgradeBuildingId) : null;
        for (var i = 0; i < TabBuildingIndicators.Length; i++)
        {
            TabBuildingIndicators[i].Opacity = (int?)current?.Type == i ? 1f : 0f;
        }
    }

    protected override CountyUpgradeCell AddCell(VeyrandCityUpgradeMetadata upgrade)
    {
        var cell = base.AddCell(upgrade);
        var isBuilt = Builder.HasCountyBuiltUpgrade(selectedCounty, upgrade);
        var isBuilding = !isBuilt && selectedCounty.CurrentCityUpgradeBuildingId == upgrade.Id;
        var isLocked = !Builder.CheckCountyUpgradeConditions(selectedCounty, upgrade);
        cell.SetCountyUpgrade(Builder.VeyrandBuilderMetadatas, upgrade, selectedCounty, isBuilt, isBuilding, isLocked && !isBuilt);
        cell.PriceLabel.TextColor = playerNpc.Gold < upgrade.Price ? "bad" : "ink";
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnUpgradeClick(upgrade);
        cell.CellButton.Enabled = IsOwn && Builder.CanBuildCountyUpgrade(selectedCounty, upgrade);
        var mustWait = IsOwn && selectedCounty.IsBuildingUpgrade && !isBuilding && !isBuilt && !isLocked;
        cell.CellButton.Tooltip = mustWait ? GetString("county_build_error_busy") : "";
        return cell;
    }

    private bool Open(CountyDetailsArgs args)
    {
        countyDetailsArgs = args;
        selectedProvince = args == null ? null : GetWorld().GetProvinceById(args.ProvinceId);
        selectedCounty = selectedProvince?.GetCountyById(args.CountyId);
        selectedKingdom = GetKingdomById(args?.KingdomId);
        if (selectedCounty == null || selectedKingdom == null)
        {
            return false;
        }

        if (selectedCounty.IsBuildingUpgrade)
        {
            selectedUpgradeType = Builder.VeyrandBuilderMetadatas.GetCityUpgradeById(selectedCounty.CurrentCityUpgradeBuildingId).Type;
            TabSelectorsView.SelectedTabIndex = (int)selectedUpgradeType;
        }

        return true;
    }

    private void OnTabSelected(int index)
    {
        if (index != (int)selectedUpgradeType)
        {
            selectedUpgradeType = (CityUpgradeType)index;
            ScrollRect.ScrollToTop();
            UpdateUi();
        }
    }

    private void UpdateSummaryUi()
    {
        var level = selectedCounty.UrbanizationLevel;
        CityLevelLabel.Text = GetString("county_upgrade_city_level", level + 1);
        if (selectedCounty.HasReachedMaxUrbanizationLevel)
        {
            CityXpProgressBar.UpdateBar(1, 0, 1);
            CityXpProgressBarLabel.Text = "";
        }
        else
        {
            var next = selectedCounty.GetRequiredXpForLevel(level + 1);
            CityXpProgressBar.UpdateBar(selectedCounty.UrbanizationXp, selectedCounty.GetRequiredXpForLevel(level), next);
            CityXpProgressBarLabel.Text = StringExtensions.Format("{0}/{1}", selectedCounty.UrbanizationXp, next);
        }

        IncomeLabel.Text = StringExtensions.Format("{0}", selectedCounty.GetWeeklyIncome());
        PopGrowthLabel.Text = GetString("common_percent", selectedCounty.GetProbabilityOfPopulationGrowth());
        XpBonusLabel.Text = StringExtensions.Format("+{0}", selectedCounty.GetCityXpBonusPerYear());
        DefenseLabel.Text = StringExtensions.Format("{0}", selectedCounty.GetBattleDefenseBonus());
        TroopsLabel.Text = StringExtensions.Format("{0}", selectedCounty.GetLevySize());
        BuiltUpgradesLabel.Text = StringExtensions.Format("{0}/{1}", selectedCounty.GetTotalBuiltUpgrades(), selectedCounty.GetMaxUpgradesCount());
    }

    private void OnUpgradeClick(VeyrandCityUpgradeMetadata upgrade) => Run(async () =>
    {
        if (!CanAffordUpgrade(upgrade) || !Builder.CanBuildCountyUpgrade(selectedCounty, upgrade))
        {
            return;
        }

        var question = GetString(
            "county_upgrade_build_hint",
            Builder.GetPriceOfCountyUpgrade(selectedCounty, upgrade),
            RichText.Escape(selectedCounty.Name),
            upgrade.GetBuildTimeInWeeks());
        var gains = CountyGains.Describe(selectedCounty, selectedCounty.ForeseeCityUpgrade(upgrade), upgrade.GetEffectsLabel(this));
        if (!await DisplayConfirmPopup(upgrade.GetName(), $"{question}<br><br>{gains}", false, ConfirmPopupHeaderSprite))
        {
            return;
        }

        // Days may have passed since the question was asked.
        playerNpc = GetPlayerNpc(false);
        selectedKingdom = GetKingdomById(selectedProvince.AttachedKingdomId) ?? selectedKingdom;
        if (!IsOwn || !Builder.CanBuildCountyUpgrade(selectedCounty, upgrade))
        {
            ToastWithTranslation("activities_not_any_more");
        }
        else if (CanAffordUpgrade(upgrade) && Builder.StartCountyUpgrade(playerNpc, selectedCounty, upgrade))
        {
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            ChallengesEngine.GetInstance().OnPlayerBuilds(playerNpc, selectedCounty);
        }

        UpdateUi();
    });

    private bool CanAffordUpgrade(VeyrandCityUpgradeMetadata upgrade)
    {
        if (Builder.HasCountyBuiltUpgrade(selectedCounty, upgrade))
        {
            return false;
        }

        if (!CanPay(Builder.GetPriceOfCountyUpgrade(selectedCounty, upgrade)))
        {
            return false;
        }

        if (selectedCounty.GetTotalBuiltUpgrades() < selectedCounty.GetMaxUpgradesCount())
        {
            return true;
        }

        Toast(GetString(
            selectedCounty.HasReachedMaxUrbanizationLevel
                ? "county_upgrade_error_full"
                : "county_upgrade_error_max_upgrades", selectedCounty.GetMaxUpgradesCount()));
        return false;
    }
}
