using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Game.Screens.War;

/// <summary>Arms the soldiers of one kind anew: other weapons, another way to fight.</summary>
public sealed class ArmyUnitTypePickerScreen : AbstractPickerScreen<VeyrandArmyUnitMetadata, ArmyUnitTypeCell>
{
    private UnitType selectedUnitType;
    private VeyrandArmyUnitMetadata selectedUnitMetadata;

    [SetByCode]
    public Sprite ConfirmPopupHeaderImage = new("events/war-2");

    private static VeyrandZizedMetadatas Metadatas => VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;

    public static string GetScreenLink() => "Zized/ArmyUnitTypePicker";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            if (args is not ArmyTrainingArgs trainingArgs || GetPlayerNpc(false).GetPlayerArmy() is not { } army)
            {
                Run(WaitAndFinishScreen);
                return;
            }

            selectedUnitType = trainingArgs.UnitType;
            selectedUnitMetadata = Metadatas.GetArmyUnitMetadataById(army.GetUnitByType(selectedUnitType)?.UnitMetadataId, selectedUnitType);
        }

        base.OnNavigateTo(args, fromBack);
    }

    protected override string GetTitle() => GetString("army_unit_types_title");

    protected override List<VeyrandArmyUnitMetadata> GetItems() => Metadatas.GetListUnitMetadatasAvailableToPlayer(
        GetWorld(), GetKingdomById(GetPlayerNpc(false).CurrentKingdomId), selectedUnitType, selectedUnitMetadata.Id);

    protected override ArmyUnitTypeCell AddCell(VeyrandArmyUnitMetadata item)
    {
        var cell = base.AddCell(item);
        cell.SetUnitMetadata(item, item == selectedUnitMetadata);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnUnitTypeClick(item);
        return cell;
    }

    private void OnUnitTypeClick(VeyrandArmyUnitMetadata itemMetadata) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var count = player.GetPlayerArmy()?.GetUnitByType(selectedUnitType)?.Count ?? 0;
        var price = count < 1 ? 0 : VeyrandZizedEngine.Instance.GetArmyUnitConversionPrice(itemMetadata, count);
        var question = (GetString("army_unit_types_switch_convert", price) + WarnOfDebt(price)).FromHtmlComplete();
        if (count > 0 && !await DisplayConfirmPopup(itemMetadata.GetName(), question, false, ConfirmPopupHeaderImage))
        {
            return;
        }

        // A crown may be lost or inherited, and men may die or join, while the question stands open.
        player = GetPlayerNpc(false);
        if (player.GetPlayerArmy() is not { } army || (army.GetUnitByType(selectedUnitType)?.Count ?? 0) != count)
        {
            ToastWithTranslation("activities_not_any_more");
            Finish();
            return;
        }

        if (price > 0)
        {
            player.ChangeGold(-price, "army_unit_convert");
        }

        // Weapons can be chosen before the first man is there to carry them.
        army.ForceUnitCreation(selectedUnitType, 0);
        army.SwitchUnitType(itemMetadata, selectedUnitType);
        selectedUnitMetadata = itemMetadata;
        PlaySound(FxManager.AvailableSounds.ARMY);
        UpdateUi();
    });
}
