using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.War;

/// <summary>A county's militia and its walls: who comes when the lord calls, and behind what they stand.</summary>
public sealed class CountyArmyScreen : AbstractPlayerScreen
{
    private CountyDetailsArgs countyDetailsArgs;
    private VeyrandKingdom selectedKingdom;
    private VeyrandCounty selectedCounty;
    private int selectedUnitIndex = -1;
    private RowList cells;

    public ScreenHeader ToolbarTitle;
    public Figure DefenseLevelLabel;
    public Button TemporaryDefenseButton;
    public Container TemporaryDefenseHighlightButton;
    public Figure TroopsTitle;
    public EvenGrid UnitsContent;
    public UiTemplate UnitCellTemplate;

    [SetByCode]
    public Sprite ConfirmPopupSprite = new("province-2");

    private bool IsOwn => selectedKingdom.Id == GetPlayerNpc(false).CurrentKingdomId;

    public static string GetScreenLink() => "County/CountyArmy";

    public override string GetScreenNameForAnalytics() => "SCREEN_COUNTY_ARMY";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            countyDetailsArgs = args as CountyDetailsArgs;
            selectedKingdom = GetKingdomById(countyDetailsArgs?.KingdomId);
            selectedCounty = countyDetailsArgs == null ? null : GetWorld().GetCountyById(countyDetailsArgs.ProvinceId, countyDetailsArgs.CountyId);
        }

        if (selectedCounty == null || selectedKingdom == null)
        {
            Logger.Log("County not found: " + countyDetailsArgs?.CountyId);
            Run(WaitAndFinishScreen);
            return;
        }

        if (fromBack && args is GenericPickerResultArgs result)
        {
            OnUnitPicked(result.SelectedId);
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        if (selectedCounty != null)
        {
            UpdateUi();
        }
    }

    public void OnTemporaryDefenseBattlementsClick() => Run(async () =>
    {
        if (GetBattlementRefusal() is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var price = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.TemporaryDefenseBattlementsCost;
        if (!await DisplayConfirmPopup(
            GetString("county_temporary_defense"),
            GetString("county_temporary_defense_hint", RichText.Escape(selectedCounty.Name), price).FromHtmlComplete(),
            false,
            ConfirmPopupSprite))
        {
            return;
        }

        // The county may have changed hands, or got its walls, over the question.
        var player = GetPlayerNpc(false);
        if ((GetBattlementRefusal() ?? (player.Gold < price ? TellPrice(price) : null)) is { } lateRefusal)
        {
            Toast(lateRefusal);
            return;
        }

        selectedCounty.BuildTemporaryDefenseBattlements();
        player.ChangeGold(-price, "rare_resources");
        UpdateUi();
        ToastWithTranslation("county_temporary_defense_built");
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    });

    protected override void OnCreated() => cells = new RowList(this, UnitsContent);

    private string GetBattlementRefusal()
    {
        var tech = VeyrandTechEngine.Instance;
        return !IsOwn || !selectedCounty.CanBuildTemporaryDefenseBattlement() ? GetString("county_temporary_defense_already_built")
            : !tech.HasUnlockedTechnologyWithSubtype(selectedKingdom.GetTechnologies(), Subtype.MilitaryTemporaryDefense)
                ? GetString("common_error_tech", tech.GetTechnologyBySubtype(Subtype.MilitaryTemporaryDefense).GetName())
            : null;
    }

    private void UpdateUi()
    {
        selectedKingdom = GetKingdomById(GetWorld().GetProvinceById(countyDetailsArgs.ProvinceId)?.AttachedKingdomId) ?? selectedKingdom;
        var hasBattlement = !selectedCounty.CanBuildTemporaryDefenseBattlement();
        ToolbarTitle.Title = GetString("county_militia_title", RichText.Escape(selectedCounty.Name));
        DefenseLevelLabel.Text = selectedCounty.GetBattleDefenseBonus().ToString("+0", CultureInfo.CurrentCulture);
        TemporaryDefenseButton.Visible = IsOwn && !hasBattlement;
        TemporaryDefenseButton.Refusal = GetBattlementRefusal();
        TemporaryDefenseHighlightButton.Visible = hasBattlement;
        TroopsTitle.Text = GetString("county_troops_label", selectedCounty.GetLevySize(), selectedCounty.GetMaxLevySize());
        cells.Begin();
        var units = selectedCounty.GetListMilitiaUnitIds();
        for (var i = 0; i < units.Count; i++)
        {
            AddUnitCell(VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.GetMilitiaUnitMetadataById(units[i]), i);
        }

        cells.End();
    }

    private void AddUnitCell(VeyrandMilitiaUnitMetadata unit, int index)
    {
        var cell = cells.Add<CountyMilitiaSlotCell>(UnitCellTemplate);
        cell.SetUnit(unit);
        if (index >= selectedCounty.GetLevySize())
        {
            cell.SetUnavailableStatus();
        }

        cell.CellButton.Enabled = IsOwn;
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnUnitClick(index);
    }

    private void OnUnitClick(int index)
    {
        selectedUnitIndex = index;
        NavigateToScreen(CountyMilitiaUnitPickerScreen.GetScreenLink(), new CountyMilitiaArgs(countyDetailsArgs, index));
    }

    private void OnUnitPicked(string unitMetadataId)
    {
        if (selectedUnitIndex >= 0)
        {
            selectedCounty.ChangeMilitiaUnitType(
                VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.GetMilitiaUnitMetadataById(unitMetadataId), selectedUnitIndex);
        }
    }
}
