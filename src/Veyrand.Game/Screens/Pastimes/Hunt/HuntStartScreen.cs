using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using HuntDifficulty = Veyrand.Core.Pastimes.VeyrandHuntAnimal.HuntDifficulty;
using HuntRegion = Veyrand.Core.Pastimes.VeyrandHuntAnimal.HuntRegion;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Preparing a hunt: where to, how grandly, with whom, and with what in hand.</summary>
public sealed partial class HuntStartScreen : AbstractPlayerScreen
{
    private static readonly int RegionsCount = Enum.GetValues<HuntRegion>().Length;

    private int selectedRegionIndex;
    private int selectedBudgetIndex;
    private VeyrandNpc masterOfHuntNpc;
    private VeyrandNpc cupBearerNpc;
    private VeyrandNpc charmingCompanyNpc;
    private string selectedItemId;
    private RowList animals;

    public Picture RegionImage;
    public RichLabel RegionLabel;
    public RichLabel MissingTrophiesLabel;
    public EvenGrid Animals;
    public HuntBudgetCell[] BudgetCells = [];
    public HuntCompanionCell MasterOfHuntCell;
    public HuntCompanionCell CupBearerCell;
    public HuntCompanionCell CharmingCompanyCell;
    public Picture ItemIcon;
    public RichLabel ItemLabel;
    public RichLabel ItemBonusLabel;
    public RichLabel ReachLabel;
    public RichLabel UnlockableAnimalsLabel;
    public Button StartButton;

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntStart";

    public override string GetScreenNameForAnalytics() => "SCREEN_HUNT_START";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedItemId = Engine.GetHunterProfile().CurrentHuntItemId;
        }
        else if (args is GenericPickerResultArgs item)
        {
            selectedItemId = item.SelectedId;
        }
        else
        {
            OnNpcPicked((args as NpcPickerResult)?.SelectedNpc);
        }

        UpdateUi();
    }

    public void OnPreviousRegionClick() => OnChangeRegionClick(-1);

    public void OnNextRegionClick() => OnChangeRegionClick(1);

    public void OnChangeRegionClick(int delta)
    {
        selectedRegionIndex = (selectedRegionIndex + delta + RegionsCount) % RegionsCount;
        UpdateUi();
    }

    public void OnSelectBudgetClick(int budgetIndex)
    {
        if (Engine.GetHunterProfile().HuntingLodgeLevel < budgetIndex + 1)
        {
            ToastWithTranslation("hunt_start_error_budget_locked");
            return;
        }

        selectedBudgetIndex = budgetIndex;
        UpdateUi();
    }

    public void OnPickItemClick() =>
        NavigateToScreen(HuntItemsScreen.GetScreenLink(), new HuntItemsPickerArgs((HuntRegion)selectedRegionIndex, selectedItemId));

    public void OnStartHuntClick()
    {
        if (masterOfHuntNpc is not { IsFree: true })
        {
            ToastWithTranslation("hunt_start_error_master");
        }
        else if (CanPay(Engine.HuntMetadatas.HuntDifficultyPrices[selectedBudgetIndex]) && Engine.StartHunt(
            (HuntRegion)selectedRegionIndex, (HuntDifficulty)selectedBudgetIndex, masterOfHuntNpc, cupBearerNpc, charmingCompanyNpc) != null)
        {
            Engine.SetSelectedItem(selectedItemId);
            Finish();
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            ToastWithTranslation("hunt_start_success");
        }
    }

    protected override void OnCreated()
    {
        animals = new RowList(this, Animals);
        for (var i = 0; i < BudgetCells.Length; i++)
        {
            var index = i;
            BudgetCells[i].CellButton.Clicked += () => OnSelectBudgetClick(index);
        }

        MasterOfHuntCell.CellButton.Clicked += OnPickMasterOfHuntClick;
        CupBearerCell.CellButton.Clicked += OnPickCupBearerClick;
        CharmingCompanyCell.CellButton.Clicked += OnCharmingCompanyClick;
    }

    private void UpdateUi()
    {
        var region = (HuntRegion)selectedRegionIndex;
        var regionAnimals = Engine.HuntMetadatas.ListAnimals.FindAll(animal => animal.Region == region);
        RegionImage.Sprite = HuntingGrounds.GetView(region);
        RegionLabel.Text = GetStringArray("hunt_regions")[selectedRegionIndex];
        MissingTrophiesLabel.Text = GetString("hunt_region_missing_trophies", regionAnimals.Count(animal => !Engine.HasCapturedAnimal(animal)));
        for (var i = 0; i < BudgetCells.Length; i++)
        {
            BudgetCells[i].SetBudget(i, i == selectedBudgetIndex, Engine.GetHunterProfile().HuntingLodgeLevel < i + 1);
        }

        var reach = Engine.GetMaxReachableScoreWithSetup(selectedRegionIndex, selectedItemId, masterOfHuntNpc);
        Logger.Log("Max reachable score with setup: " + reach);
        var reachable = regionAnimals.FindAll(animal => animal.Level <= reach);
        ReachLabel.Text = GetString("hunt_reach", reach);
        ReachLabel.Tooltip = GetString("hunt_reach_hint");
        UnlockableAnimalsLabel.Text = GetString("hunt_start_budget_unlockable_animals", reachable.Count(animal => !Engine.HasCapturedAnimal(animal)));
        ShowAnimals(regionAnimals, reachable);
        ShowCompany();
        ShowItem(region);
        StartButton.Refusal = masterOfHuntNpc is { IsFree: true } ? null : GetString("hunt_start_error_master");
        StartButton.Text = $"{GetString("hunt_start_go")} {Engine.HuntMetadatas.HuntDifficultyPrices[selectedBudgetIndex]:N0} COINS".FromHtmlComplete();
    }

    /// <summary>What lives here; what the party could not even come near is faint.</summary>
    private void ShowAnimals(List<VeyrandHuntAnimal> regionAnimals, List<VeyrandHuntAnimal> reachable)
    {
        animals.Begin();
        foreach (var animal in regionAnimals.OrderBy(animal => animal.Level))
        {
            var cell = animals.Add<HuntAnimalMark>(null);
            cell.SetAnimal(animal, Engine.HasCapturedAnimal(animal), reachable.Contains(animal));
        }

        animals.End();
    }

    private void ShowCompany()
    {
        var player = GetPlayerNpc(false);
        var isKing = player.GetHighestJob()?.Type == JobType.King;
        MasterOfHuntCell.SetNpc(masterOfHuntNpc, GetString("hunt_master"), GetString("hunt_master_hint"));
        CupBearerCell.SetActive(isKing);
        CharmingCompanyCell.SetActive(isKing && player.IsGrownUp);
        CupBearerCell.SetNpc(cupBearerNpc, GetString("hunt_cup_bearer"), GetString("hunt_cup_bearer_hint", Engine.HuntMetadatas.CupBearerRelBonus));
        CharmingCompanyCell.SetNpc(charmingCompanyNpc, GetString("hunt_company"), GetString("hunt_company_hint"));
    }

    private void ShowItem(HuntRegion region)
    {
        var item = Engine.HuntMetadatas.GetItemById(selectedItemId);
        ItemIcon.Sprite = item?.Icon?.Name ?? "hunt";
        ItemLabel.Text = item?.GetName() ?? GetString("hunt_item_none");
        ItemBonusLabel.Text = item == null ? GetString("hunt_item_none_hint") : GetString("hunt_item_bonus", item.GetBonusForRegion(region));
    }
}
