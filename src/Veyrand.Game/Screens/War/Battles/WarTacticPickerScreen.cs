using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Chooses how the player's side shall fight its next battles.</summary>
public sealed class WarTacticPickerScreen : AbstractPickerScreen<VeyrandWarTacticMetadata, WarTacticCell>
{
    private VeyrandWar selectedWar;
    private VeyrandNpc generalNpc;
    private VeyrandWarTacticMetadata selectedTactic;
    private bool isOffense;

    public static string GetScreenLink() => "Zized/WarTacticPicker";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        var player = GetPlayerNpc(false);
        if (!fromBack)
        {
            selectedWar = args is WarDetailsArgs warArgs ? VeyrandZizedEngine.Instance.GetWarById(warArgs.WarId) : null;
            generalNpc = selectedWar?.GetGeneralNpcWithGivenNpc(player);
        }

        if (generalNpc == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        isOffense = selectedWar.IsNpcOnOffense(player);
        selectedTactic = selectedWar.GetFavoriteTacticForDisplay(isOffense);
        base.OnNavigateTo(args, fromBack);
    }

    protected override string GetTitle() => GetString("war_tactics");

    protected override List<VeyrandWarTacticMetadata> GetItems() => VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.ListWarTactics
        .OrderByDescending(tactic => tactic.Id == selectedTactic?.Id)
        .ThenByDescending(tactic => tactic.MinRequiredWarRating)
        .ToList();

    protected override WarTacticCell AddCell(VeyrandWarTacticMetadata item)
    {
        var cell = base.AddCell(item);
        cell.SetTactic(item, IsMastered(item), item.Id == selectedTactic?.Id);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnTacticClick(item);
        return cell;
    }

    private bool IsMastered(VeyrandWarTacticMetadata tactic) => generalNpc.GetTotalWarAttribute() >= tactic.MinRequiredWarRating;

    private void OnTacticClick(VeyrandWarTacticMetadata item)
    {
        if (selectedWar.HasEnded)
        {
            ToastWithTranslation("war_option_not_available");
            return;
        }

        selectedWar.SetForcedTactic(isOffense, item);
        selectedTactic = item;
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }
}
