using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>The book of help: its chapters, their articles, and a search through all of them.</summary>
public sealed class HelpScreen : AbstractPlayerScreen
{
    private const int ChaptersPage = 0;
    private const int ArticlesPage = 1;

    private static readonly string[] SectionSprites =
        ["crown", "people", "titles", "tower", "army", "plots", "chronicle", "faith", "trophy", "menu-dark"];

    private HelpMessages selectedHelpMessages;
    private HelpMessage.HelpSection? selectedCategory;
    private string searchQuery = "";

    public Pages Pages;
    public ListView GridSectionContent;
    public ListView HelpMessagesContent;
    public TextField SearchField;

    public static string GetScreenLink() => "Common/Help";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        selectedHelpMessages = CatalogueShelf.Get<HelpMessages>("help");
        ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.HELP);
        DrawChapters();
        if (args is HelpArgs { ReferenceId: not null } help)
        {
            OpenHelpPageById(help.ReferenceId);
        }
    }

    /// <summary>From the articles back to the chapters, from there back to the game.</summary>
    public override void OnBackPressed()
    {
        if (Pages.OpenIndex == ChaptersPage)
        {
            base.OnBackPressed();
            return;
        }

        SearchField.Text = searchQuery = "";
        Pages.Open(ChaptersPage);
    }

    /// <summary>Opens the article of this name; nothing happens when there is none.</summary>
    public void OpenHelpPageById(string helpId, bool withAnimation = true)
    {
        var message = selectedHelpMessages.GetMessageById(helpId);
        if (message == null)
        {
            return;
        }

        DataContainer.Instance.AnalyticsSender?.AddUserPropertyToAnalytics("help_section", message.ReferenceId);
        var popup = InstantiateTemplate<HelpDetailsPopup>(null, Canvas);
        popup.SetMessage(message, this);
        popup.Show();
    }

    public void OnRecipesClick() => NavigateToScreen(HelpRecipesScreen.GetScreenLink());

    protected override void OnCreated() => SearchField.Changed += OnSearchTextChanged;

    private void OnSearchTextChanged(string query)
    {
        searchQuery = query.Trim().ToLower(System.Globalization.CultureInfo.CurrentCulture);
        if (searchQuery.Length > 0)
        {
            selectedCategory = null;
            Pages.Open(ArticlesPage);
        }

        DrawArticles();
    }

    private void DrawChapters()
    {
        var chapters = GetStringArray("help_sections").Select((title, index) => (title, index));
        GridSectionContent.Show<(string Title, int Index), HelpGridSectionCell>(chapters, (cell, chapter) =>
        {
            cell.SetSection(chapter.Title, SectionSprites.ElementAtOrDefault(chapter.Index));
            cell.Clicked = () => OnSectionClick((HelpMessage.HelpSection)chapter.Index);
        });
    }

    private void OnSectionClick(HelpMessage.HelpSection section)
    {
        selectedCategory = section;
        Pages.Open(ArticlesPage);
        DrawArticles();
    }

    private void DrawArticles()
    {
        var titles = GetStringArray("help_sections");
        HelpMessagesContent.EmptyText = GetString("help_nothing_found");
        HelpMessagesContent.Show<HelpMessage, HelpCell>(
            selectedHelpMessages.ListMessages
                .Where(message => (selectedCategory == null || message.Section == selectedCategory) && IsFound(message))
                .OrderBy(message => message.Section).ThenBy(message => message.OrderInSection),
            (cell, message) =>
            {
                cell.SetMessage(message);
                cell.Clicked = () => OpenHelpPageById(message.ReferenceId);
            },
            message => titles.ElementAtOrDefault((int)message.Section));
        HelpMessagesContent.ScrollToTop();
    }

    private bool IsFound(HelpMessage message)
    {
        var culture = System.Globalization.CultureInfo.CurrentCulture;
        return searchQuery.Length == 0
            || message.GetTitle().ToLower(culture).Contains(searchQuery, StringComparison.Ordinal)
            || message.GetText().ToLower(culture).Contains(searchQuery, StringComparison.Ordinal);
    }
}
