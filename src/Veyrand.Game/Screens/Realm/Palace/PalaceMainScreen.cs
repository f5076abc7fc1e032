using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The player's palace: its own purse, what it earns, and the buildings that grow from it.</summary>
public sealed partial class PalaceMainScreen : AbstractPlayerScreen
{
    private readonly VeyrandPalaceEngine engine = VeyrandPalaceEngine.Instance;
    private RowList cells;
    private VeyrandPalaceData palaceData;

    public PalaceView PalaceView;
    public RichLabel PalaceNameLabel;
    public TrainingStarsContainer TrainingStarsContainer;
    public RichLabel PalaceGoldLabel;
    public RichLabel PalaceGoldIncomeLabel;
    public RichLabel PlayerGoldIncomeLabel;
    public CorgiProgressBar PalaceGoldBar;
    public Button BuildButton;
    public Button PrisonButton;
    public Button GardenButton;
    public Button InvestButton;
    public Button PullOutButton;
    public PalaceBuildingCell CurrentBuildingCell;
    public Container Content;

    public static string GetScreenLink() => "Kingdom/Palace/PalaceMain";

    public override string GetScreenNameForAnalytics() => "SCREEN_PALACE_MAIN";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        palaceData = engine.GetPalaceData();
        UpdateUi();
        if (!palaceData.HasPaidForPalace)
        {
            Run(FindMasterBuilder);
        }
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnBuildNewBuildingClick()
    {
        if (!palaceData.IsBuildingInConstruction)
        {
            NavigateToScreen(PalaceNewBuildingScreen.GetScreenLink());
        }
    }

    public void OnPrisonClick()
    {
        if (VeyrandPrisonEngine.Instance.GetPrisonCapacity(GetPlayerNpc(false)) == 0)
        {
            ToastWithTranslation("prison_imprison_error_none");
            return;
        }

        NavigateToScreen(PrisonScreen.GetScreenLink());
    }

    public void OnGardenPetsClick()
    {
        if (!engine.CanUnlockPets())
        {
            ToastWithTranslation("palace_building_garden_pets_none");
            return;
        }

        NavigateToScreen(ListPetsScreen.GetScreenLink());
    }

    protected override void OnCreated()
    {
        cells = new RowList(this, Content);
        CurrentBuildingCell.CellButton.Enabled = false;
    }

    private void UpdateUi()
    {
        PalaceNameLabel.Text = palaceData.HasPaidForPalace ? RichText.Escape(palaceData.PalaceName) : GetString("palace_title");
        PalaceView.SetPalace(palaceData);
        TrainingStarsContainer.SetLevel(palaceData.Level + 1);
        PalaceGoldLabel.Text = palaceData.PalaceGold.ToString("N0", CultureInfo.CurrentCulture);
        PalaceGoldBar.UpdateBar(palaceData.PalaceGold, 0, VeyrandPalaceData.MAX_GOLD);
        PalaceGoldIncomeLabel.Text = GetString("palace_income", engine.GetAnnualPalaceIncome()).FromHtmlComplete();
        PlayerGoldIncomeLabel.Visible = engine.GetAnnualPalacePlayerIncome() > 0;
        PlayerGoldIncomeLabel.Text = GetString("palace_income_player", engine.GetAnnualPalacePlayerIncome()).FromHtmlComplete();
        ShowPrison();
        InvestButton.Refusal = GetInvestRefusal(Investment);
        PullOutButton.Refusal = GetPullOutRefusal();
        GardenButton.Refusal = engine.CanUnlockPets() ? null : GetString("palace_building_garden_pets_none");

        var current = engine.Metadatas.GetBuildingMetadataById(palaceData.CurrentConstructionBuilding?.MetadataId);
        BuildButton.Visible = !palaceData.IsBuildingInConstruction;
        CurrentBuildingCell.SetActive(current != null);
        if (current != null)
        {
            CurrentBuildingCell.SetConstructionInProgress(current, palaceData);
        }

        cells.Begin();
        foreach (var metadata in palaceData.ListBuiltBuildings.Select(building => engine.Metadatas.GetBuildingMetadataById(building.MetadataId))
            .Where(built => built != null))
        {
            var cell = cells.Add<PalaceBuildingCell>(null);
            cell.SetIsBuilt(metadata);
            cell.CellButton.Enabled = false;
        }

        cells.End();
    }

    private void ShowPrison()
    {
        var player = GetPlayerNpc(false);
        var capacity = VeyrandPrisonEngine.Instance.GetPrisonCapacity(player);
        PrisonButton.Refusal = capacity == 0 ? GetString("prison_imprison_error_none") : null;
        PrisonButton.Text = capacity == 0
            ? GetString("prison_title")
            : GetString("palace_prison_count", VeyrandPrisonEngine.Instance.GetAllImprisonedNpcsByJailor(player).Count, capacity);
    }

    /// <summary>Nobody has a palace from birth: scholars must know how to build one, and somebody must pay.</summary>
    private async Task FindMasterBuilder()
    {
        var technologies = VeyrandTechEngine.Instance;
        if (technologies.HasUnlockedTechnologyWithSubtype(GetPlayerNpc(false), Subtype.EconomyMyPalaceUncommon))
        {
            await AskToPayForPalace();
            return;
        }

        Toast(GetString("palace_locked_tech", technologies.GetTechnologyBySubtype(Subtype.EconomyMyPalaceUncommon).GetName()));
        await WaitAndFinishScreen();
    }
}
