using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>How a man of the militia shall be armed.</summary>
public sealed class CountyMilitiaUnitPickerScreen : AbstractPickerScreen<VeyrandMilitiaUnitMetadata, CountyMilitiaUnitCell>
{
    private CountyMilitiaArgs militiaArgs;
    private VeyrandCounty selectedCounty;

    private static VeyrandZizedMetadatas Metadatas => VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;

    public static string GetScreenLink() => "County/CountyMilitiaUnitPicker";

    public override string GetScreenNameForAnalytics() => "SCREEN_COUNTY_MILITIA_UNIT_PICKER";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            militiaArgs = args as CountyMilitiaArgs;
            selectedCounty = militiaArgs == null ? null : GetWorld().GetCountyById(militiaArgs.ProvinceId, militiaArgs.CountyId);
        }

        if (selectedCounty == null || GetKingdomById(militiaArgs.KingdomId) == null)
        {
            Logger.Log("County not found: " + militiaArgs?.CountyId);
            Run(WaitAndFinishScreen);
            return;
        }

        base.OnNavigateTo(args, fromBack);
    }

    protected override string GetTitle() => RichText.Escape(selectedCounty.Name);

    protected override List<VeyrandMilitiaUnitMetadata> GetItems() => Metadatas.GetListMilitiaUnitsAvailable(GetKingdomById(militiaArgs.KingdomId));

    protected override CountyMilitiaUnitCell AddCell(VeyrandMilitiaUnitMetadata unit)
    {
        var cell = base.AddCell(unit);
        cell.SetUnit(unit, unit == GetCurrentUnit());
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnUnitClick(unit);
        return cell;
    }

    private VeyrandMilitiaUnitMetadata GetCurrentUnit() =>
        Metadatas.GetMilitiaUnitMetadataById(selectedCounty.GetListMilitiaUnitIds().ElementAtOrDefault(militiaArgs.UnitIndex));

    private void OnUnitClick(VeyrandMilitiaUnitMetadata unit) => Run(async () =>
    {
        var price = unit.Price;
        var question = GetString("county_militia_unit_change", unit.NameAndTranslations.GetText(), price).FromHtmlComplete();
        if (price > 0 && GetPlayerNpc(false).Gold >= price && !await DisplayConfirmPopup(unit.NameAndTranslations.GetText(), question))
        {
            return;
        }

        // The county, or some of its men, may be lost since this page was opened.
        var player = GetPlayerNpc(false);
        var isOurs = GetWorld().GetProvinceById(militiaArgs.ProvinceId)?.AttachedKingdomId == player.CurrentKingdomId;
        if (!isOurs || militiaArgs.UnitIndex >= selectedCounty.GetListMilitiaUnitIds().Count)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        if (price > 0 && !CanPay(price))
        {
            return;
        }

        player.ChangeGold(-price, "militia");
        ScreenManager.GoBack(true, new GenericPickerResultArgs(unit.Id));
    });
}
