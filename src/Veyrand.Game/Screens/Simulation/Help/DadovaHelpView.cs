using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>A tip in a screen's layout: one article of the help, shown the first time that the screen opens on this computer.</summary>
public sealed class DadovaHelpView : GamePopup
{
    public string HelpMessageId;
    public bool ShouldIgnoreRemoteConfig;

    public Picture HeaderImage;
    public RichLabel HelpTitle;
    public RichLabel HelpText;
    public Pager Pager;

    protected override void OnCreated()
    {
        var tips = DadovaService.Instance;
        if (!tips.ShouldDisplayMessage(HelpMessageId, ShouldIgnoreRemoteConfig) || tips.HelpMessages.GetMessageById(HelpMessageId) is not { } helpMessage)
        {
            SetActive(false);
            return;
        }

        HeaderImage.Sprite = helpMessage.HeaderImage?.Name;
        HeaderImage.Visible = helpMessage.HeaderImage != null;
        HelpTitle.Text = helpMessage.GetTitle();
        var helpSections = helpMessage.GetText()
            .Replace(HelpDetailsPopup.PageSeparator, "", StringComparison.Ordinal)
            .Split(HelpMessage.DADOVA_SECTION_SEPARATOR, StringSplitOptions.RemoveEmptyEntries);
        Pager.SetPages(helpSections, section => HelpText.Text = RichText.WithoutLinks(HelpMessage.TransformTextLinks(section)));
        Show();
    }
}
