/*
 * Offers the technologies in the kingdom's current pool and starts research on the one that is
 * clicked. OnNavigateTo stores the kingdom and its technologies, and UpdateUi makes one
 * TechnologyCell for each member of the pool. A click leads to OnStartResearchClick, which uses
 * the same stored objects and then closes the screen.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The few technologies that the scholars could begin with now.</summary>
public sealed class TechnologyPickerScreen : AbstractPlayerScreen
{
    private VeyrandKingdom kingdom;
    private VeyrandKingdomTechnologies kingdomTechnologies;

    public RichLabel HintLabel;
    public Container Content;
    public UiTemplate TechnologyCellTemplate;

    public static string GetScreenLink() => "Tech/TechnologyPicker";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        // UpdateUi adds cells to Content and removes none, so a second run would show each
        // technology twice.
        if (fromBack)
        {
            return;
        }

        kingdom = GetKingdomById(GetPlayerNpc(false).CurrentKingdomId);
        kingdomTechnologies = kingdom.GetTechnologies();
        UpdateUi();
    }

    private void UpdateUi()
    {
        var tech = VeyrandTechEngine.Instance;
        var pool = tech.GetListAvailableTechnologiesPoolForKingdom(kingdom, kingdomTechnologies);
        var hasAdvisor = GetPlayerNpc(false).GetAdvisorsCouncil()?.GetAdvisorForType(AdvisorType.Learning) != null;
        // Without a learning advisor this stays null, and no cell gets the recommended tag.
        var recommended = hasAdvisor ? pool.Find(technology => technology.IsRecommendedTechnology) : null;
        // Counts what is available but not offered: with 7 available, 3 of them in the pool, the
        // hint speaks of 4 others.
        var others = tech.GetListAllAvailableTechnologiesForKingdom(kingdom, kingdomTechnologies).Except(pool).Count();
        HintLabel.Visible = others > 0;
        HintLabel.Text = GetString("tech_picker_hint", pool.Count, others);
        foreach (var technology in pool)
        {
            var cell = InstantiateTemplate<TechnologyCell>(TechnologyCellTemplate, Content);
            cell.SetTechnology(technology, tech.GetListUnlocksForTechnology(technology), technology == recommended);
            // The effort depends on rarity alone; the weeks are estimated from it for this
            // kingdom.
            var points = tech.VeyrandTechnologyMetadatas.ListResearchDifficultyByRarity[(int)technology.Rarity];
            cell.SetEffort(points, tech.EstimateWeeksOfResearch(kingdom, points));
            cell.CellButton.Clicked += () => OnStartResearchClick(technology);
        }
    }

    private void OnStartResearchClick(VeyrandTechnology technology)
    {
        var player = GetPlayerNpc(false);
        // The player may have lost the crown or changed kingdom since the cells were drawn, so
        // both are checked at the click.
        if (player.GetHighestJob()?.Type == JobType.King && player.CurrentKingdomId == kingdom.Id)
        {
            VeyrandTechEngine.Instance.StartResearch(player, kingdomTechnologies, technology);
            PlaySound(FxManager.AvailableSounds.PRIMARY_CLICK);
        }
        else
        {
            ToastWithTranslation("activities_not_any_more");
        }

        // Closes after a refusal too, as the cells belong to a kingdom that the player no longer
        // rules.
        Finish();
    }
}
