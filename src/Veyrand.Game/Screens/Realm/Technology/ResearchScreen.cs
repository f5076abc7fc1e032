/*
 * Shows the kingdom's research slots and what speeds up learning. UpdateUi runs on each visit and
 * each game loop update; between Begin and End it adds one row per slot, a heading, the learning
 * advisor if there is one, and the temple bonus. AddResearch and AddAdvisor read the kingdom and
 * cells fields, so cells must have been made in OnCreated and kingdom set first. A click on an
 * empty slot goes to OnStartNewResearchClick, which lets only a king go on to the picker.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>What the kingdom's scholars are working on, and what makes them faster.</summary>
public sealed class ResearchScreen : AbstractPlayerScreen
{
    private RowList cells;
    private VeyrandKingdom kingdom;

    public Container Content;
    public UiTemplate ResearchCellTemplate;
    public UiTemplate AdvisorCellTemplate;
    public UiTemplate SectionTitleTemplate;
    public UiTemplate TempleBonusCellTemplate;

    public static string GetScreenLink() => "Tech/Research";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.RESEARCH);
        }

        // Runs on the way back too, so research begun in the picker shows up at once.
        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnStartNewResearchClick()
    {
        // A player without a job is no king either: the null type does not equal King, and the
        // message appears.
        if (GetPlayerNpc(false).GetHighestJob()?.Type == JobType.King)
        {
            NavigateToScreen(TechnologyPickerScreen.GetScreenLink());
        }
        else
        {
            ToastWithTranslation("common_error_king");
        }
    }

    public void OnTechnologyHistoryClick() => NavigateToScreen(TechnologyHistoryScreen.GetScreenLink());

    protected override void OnCreated() => cells = new RowList(this, Content);

    private void UpdateUi()
    {
        kingdom = GetKingdomToShow(null);
        cells.Begin();
        for (var i = 0; i < VeyrandTechEngine.Instance.GetResearchSlotsCount(kingdom); i++)
        {
            // Slots beyond the list give null and become empty rows: with 3 slots and 1 research,
            // the first row is filled and two are empty.
            AddResearch(kingdom.GetTechnologies().ListResearches.ElementAtOrDefault(i));
        }

        cells.Add<SectionHeader>(SectionTitleTemplate).Title.Text = GetString("tech_learning_bonuses");
        AddAdvisor();
        // Adds up the temple levels of all provinces in the kingdom, so three provinces with 2, 0
        // and 3 give 5.
        var temples = GetWorld().GetProvincesInKingdom(kingdom.Id).Sum(province => province.GetTotalTempleLevels());
        cells.Add<TempleBonusCell>(TempleBonusCellTemplate).BonusLabel.Text =
            GetString("tech_learning_bonus_temple", temples.ToString(CultureInfo.CurrentCulture).Bold());
        cells.End();
    }

    private void AddResearch(VeyrandResearch research)
    {
        var cell = cells.Add<ResearchCell>(ResearchCellTemplate);
        cell.SetResearch(research, research == null ? null : VeyrandTechEngine.Instance.GetTechnologyById(research.TechnologyId));
        // Replaces the hint that SetResearch has just written, as a player who is no king cannot
        // begin work; it must therefore come after that call.
        if (research == null && GetPlayerNpc(false).GetHighestJob()?.Type != JobType.King)
        {
            cell.ResearchHint.Text = GetString("tech_research_none_subject");
        }
        else if (research != null)
        {
            // The effort still to come: with 200 to reach and 150 done, 50 points are shown and
            // the weeks are estimated for those 50.
            var points = research.ScoreToReach - research.CurrentScore;
            // Added to the description. This does not pile up over repeated updates, because
            // SetResearch writes the whole hint anew each time.
            cell.ResearchHint.Text += $"<br>{GetString("tech_effort", points, VeyrandTechEngine.Instance.EstimateWeeksOfResearch(kingdom, points)).Bold()}";
        }

        // The rows are set up again on each update, so listeners left on a cell would otherwise
        // add up.
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Enabled = research == null;
        // Gives the reason for turning down a player who is no king; only empty slots need it,
        // since filled ones are disabled above.
        cell.CellButton.Refusal = research == null && GetPlayerNpc(false).GetHighestJob()?.Type != JobType.King ? GetString("common_error_king") : null;
        cell.CellButton.Clicked += OnStartNewResearchClick;
    }

    private void AddAdvisor()
    {
        var player = GetPlayerNpc(false);
        // Without a council or a learning advisor the row is simply left out.
        if (player.GetAdvisorsCouncil()?.GetAdvisorForType(AdvisorType.Learning) is not { } advisor)
        {
            return;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, advisor, true);
        var cell = cells.Add<AdvisorCell>(AdvisorCellTemplate);
        cell.SetAdvisor(AdvisorType.Learning, advisor, relationship, false);
        // Comes after SetAdvisor, which receives the relationship, so that the card ends up
        // hidden.
        cell.RelationshipCard.SetActive(false);
        cell.AdvisorNameLink.ParentScreen = this;
        // Row and portrait both open the advisor's page, each cleared first for the same reason as
        // the research cells.
        foreach (var button in new[] { cell.CellButton, cell.AdvisorAvatarButton })
        {
            button.RemoveAllListeners();
            button.Clicked += () => SeeNpcDetails(advisor);
        }

        cell.CellButton.Tooltip = "";
    }
}
