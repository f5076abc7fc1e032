using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>One article of help, leafed through page by page.</summary>
public sealed class HelpDetailsPopup : GamePopup
{
    public const string PageSeparator = "<hr/>";

    public RichLabel TitleLabel;
    public ScrollView Scroll;
    public RichLabel DescriptionLabel;
    public Pager Pager;

    /// <summary>Links in the article are opened by <paramref name="screen"/>.</summary>
    public void SetMessage(HelpMessage message, AbstractPlayerScreen screen)
    {
        ShouldDestroyAfterHide = true;
        TitleLabel.Text = message.GetTitle();
        DescriptionLabel.GetComponent<LinkableText>().ParentScreen = screen;
        var pages = message.GetText()
            .Replace(HelpMessage.DADOVA_SECTION_SEPARATOR, "<br/><br/>", StringComparison.Ordinal)
            .Split(PageSeparator, StringSplitOptions.RemoveEmptyEntries);
        Pager.SetPages(pages, page =>
        {
            DescriptionLabel.Text = HelpMessage.TransformTextLinks(page);
            Scroll.ScrollToTop();
        });
    }
}
