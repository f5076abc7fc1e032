using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>The letters that the web service keeps for the player. What he does with one holds here, whether or not the service hears of it.</summary>
public sealed class MpInboxScreen : AbstractMpScreen
{
    public RichLabel LoadingPopup;
    public ListView Content;

    public static string GetScreenLink() => "LiveOps/MP/MpInbox";

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_INBOX";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            Run(LoadMessages);
        }
    }

    private async Task LoadMessages()
    {
        if (LiveOps.ListInboxMessages != null || await LoadMpInboxMessages())
        {
            UpdateUi();
        }

        LoadingPopup.Visible = false;
    }

    private void UpdateUi()
    {
        Content.EmptyTextKey = "mp_inbox_empty";
        Content.Show<MpInboxMessage, MpInboxCell>(LiveOps.ListInboxMessages, (cell, message) => cell.SetMessage(message, () => OnMessageClick(message)));
    }

    private void OnMessageClick(MpInboxMessage message)
    {
        InstantiateTemplate<MpInboxLetter>(null, Canvas).Show(message, () => OnDeleteMessageClick(message));
        if (!message.IsRead)
        {
            message.IsRead = true;
            Content.Refresh();
            _ = IlvaneApi.SetInboxReadStatus(message.Id).LogFailure();
        }
    }

    private void OnDeleteMessageClick(MpInboxMessage message)
    {
        LiveOps.ListInboxMessages.Remove(message);
        UpdateUi();
        _ = IlvaneApi.DeleteInboxMessage(message.Id).LogFailure();
    }
}
