using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>One article of help, leafed through page by page.</summary>
public sealed class HelpDetailsPopup : GamePopup
{
    private const string PageSeparator = "<hr/>";

    private List<string> pages = [];
    private int currentPageIndex;

    public RichLabel TitleLabel;
    public ScrollView Scroll;
    public RichLabel DescriptionLabel;
    public CanvasGroup Pager;
    public RichLabel CurrentPageLabel;

    /// <summary>Links in the article are opened by <paramref name="screen"/>.</summary>
    public void SetMessage(HelpMessage message, AbstractPlayerScreen screen)
    {
        ShouldDestroyAfterHide = true;
        TitleLabel.Text = message.GetTitle();
        DescriptionLabel.GetComponent<LinkableText>().ParentScreen = screen;
        pages = [.. message.GetText()
            .Replace(HelpMessage.DADOVA_SECTION_SEPARATOR, "<br/><br/>", StringComparison.Ordinal)
            .Split(PageSeparator, StringSplitOptions.RemoveEmptyEntries)];
        Pager.Visible = pages.Count > 1;
        OnChangePageClick(0);
    }

    public void OnPreviousClick() => OnChangePageClick(-1);

    public void OnNextClick() => OnChangePageClick(1);

    public void OnChangePageClick(int bonus)
    {
        currentPageIndex = (currentPageIndex + bonus + pages.Count) % pages.Count;
        DescriptionLabel.Text = HelpMessage.TransformTextLinks(pages[currentPageIndex]);
        CurrentPageLabel.Text = $"{currentPageIndex + 1}/{pages.Count}";
        Scroll.ScrollToTop();
    }
}
