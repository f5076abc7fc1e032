/*
 * Lists technologies for reading, with a button that switches between those the player's kingdom
 * has unlocked and every enabled one. UpdateUi rebuilds the whole list from the engine on arrival
 * and after each switch, and hands every technology to a TechnologyCell.
 */
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Everything that the kingdom knows, or everything that there is to know.</summary>
public sealed class TechnologyHistoryScreen : AbstractPlayerScreen
{
    private bool isDisplayingEveryTech;

    public ListView ScrollRect;
    public Button SeeAllTechButtonText;

    public static string GetScreenLink() => "Tech/TechnologyHistory";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the list and its scroll position, because UpdateUi would jump to the
        // top.
        if (!fromBack)
        {
            UpdateUi();
        }
    }

    public void OnToggleDisplayEveryTechClick()
    {
        isDisplayingEveryTech = !isDisplayingEveryTech;
        UpdateUi();
    }

    protected override void OnCreated() => ScrollRect.EmptyText = GetString("tech_history_none");

    private void UpdateUi()
    {
        var tech = VeyrandTechEngine.Instance;
        var kingdom = GetKingdomById(GetPlayerNpc(false).CurrentKingdomId);
        var known = kingdom.GetTechnologies();
        // Disabled technologies are left out in both views. The order is type, then rarity, then
        // name by the rules of the player's language.
        var technologies = tech.VeyrandTechnologyMetadatas.ListTechnologies
            .Where(technology => technology.IsTechEnabled() && (isDisplayingEveryTech || known.IsTechnologyUnlocked(technology.Id)))
            .OrderBy(technology => technology.Type)
            .ThenBy(technology => technology.Rarity)
            .ThenBy(technology => technology.GetName(), StringComparer.CurrentCulture);
        ScrollRect.Show<VeyrandTechnology, TechnologyCell>(technologies, (cell, technology) =>
        {
            // Among known technologies only, a mark on every cell would tell nothing, so null is
            // passed and neither the mark nor the paleness appears.
            cell.SetTechnology(
                technology, tech.GetListUnlocksForTechnology(technology), false, isDisplayingEveryTech ? known.IsTechnologyUnlocked(technology.Id) : null);
            cell.SetOutlook(tech.GetOutlook(kingdom, technology));
            // Nothing can be begun from here; research starts in TechnologyPickerScreen.
            cell.CellButton.Enabled = false;
        });
        ScrollRect.ScrollToTop();
        SeeAllTechButtonText.Text = GetString(isDisplayingEveryTech ? "tech_history_filter_All" : "tech_history_filter_researched");
    }
}
