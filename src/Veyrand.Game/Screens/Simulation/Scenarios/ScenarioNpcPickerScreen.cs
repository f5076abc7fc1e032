using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>At the beginning of some scenarios: whom of the kings of this world does the player want to be?</summary>
public sealed class ScenarioNpcPickerScreen : AbstractPickerScreen<VeyrandNpc, ScenarioNpcPickerCell>
{
    private List<VeyrandNpc> listNpcs = [];

    public RichLabel ArmyLabel;

    public static string GetScreenLink() => "Common/ScenarioNpcPicker";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            var countries = VeyrandGameEngine.Instance.GetScenarioMetadata().ListNpcPickerCountries;
            listNpcs = GetKings(kingdom => countries.Contains(kingdom.OriginalCountryName));
        }

        ArmyLabel.Text = GetString("scenario_picker_army", GetPlayerNpc(false).GetDisplayName());
        base.OnNavigateTo(args, fromBack);
    }

    public void OnSelectOtherNpcClick() => Run(async () =>
    {
        var kings = GetKings(_ => true).OrderBy(king => king.GetDisplayName(), StringComparer.CurrentCulture).ToList();
        var index = await OpenOptionsMenu(
            GetTitle(), kings.ConvertAll(king => $"{king.GetDisplayName()} ({GetKingdomById(king.CurrentKingdomId).Name})"), false, false);
        if (index >= 0)
        {
            OnNpcClick(kings[index]);
        }
    });

    protected override string GetTitle() => VeyrandGameEngine.Instance.GetScenarioMetadata().GetName();

    protected override List<VeyrandNpc> GetItems() => listNpcs;

    protected override ScenarioNpcPickerCell AddCell(VeyrandNpc npc)
    {
        var cell = base.AddCell(npc);
        cell.SetNpc(npc, GetKingdomById(npc.CurrentKingdomId));
        cell.Clicked = () => OnNpcClick(npc);
        return cell;
    }

    private List<VeyrandNpc> GetKings(Predicate<VeyrandKingdom> isWanted) => GetWorld().GetListCurrentKingdoms()
        .Where(kingdom => isWanted(kingdom))
        .OrderBy(kingdom => kingdom.Name, StringComparer.CurrentCulture)
        .Select(kingdom => VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id))
        .Where(king => king != null)
        .ToList();

    private void OnNpcClick(VeyrandNpc npc)
    {
        VeyrandCharacterEngine.Instance.PlayAs(npc);
        VeyrandGameEngine.Instance.SaveGame();
        Finish();
        ShowHome(npc);
    }

    /// <summary>The new life begins at the seat of the king.</summary>
    private void ShowHome(VeyrandNpc king)
    {
        var provinces = GetWorld().GetProvincesInKingdom(king.CurrentKingdomId);
        if ((provinces.Find(province => province.HasCapital()) ?? provinces.FirstOrDefault()) is { } home)
        {
            VeyrandGameEngine.Instance.MoveMapToProvince(home);
            GetScreenManager().ShowOnMap(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(home.MapProvinceId));
        }
    }
}
