using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>All dynasties of the world, the oldest first.</summary>
public sealed class DynastyListScreen : AbstractPickerScreen<VeyrandDynasty, DynastyCell>
{
    private VeyrandNpc playerNpc;

    public RichLabel EmptyLabel;

    public static string GetScreenLink() => "Npc/Dynasty/DynastyList";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        playerNpc = GetPlayerNpc(false);
        base.OnNavigateTo(args, fromBack);
    }

    protected override string GetTitle() => GetString("dynasties_title");

    protected override List<VeyrandDynasty> GetItems()
    {
        var dynasties = VeyrandDynastyEngine.Instance.GetListRankedDynasties();
        EmptyLabel.Visible = dynasties.Count == 0;
        return dynasties;
    }

    protected override DynastyCell AddCell(VeyrandDynasty item)
    {
        var cell = base.AddCell(item);
        cell.SetDynasty(item, item.FamilyId == playerNpc?.FamilyId, () => OnDynastyClick(item));
        return cell;
    }

    private void OnDynastyClick(VeyrandDynasty dynasty) => NavigateToScreen(DynastyDetailsScreen.GetScreenLink(), new NpcDynastyArgs(dynasty.FamilyId));
}
