using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Greets a player who comes back to his game and reminds him of the keys, once for each version.</summary>
public sealed class WelcomePopup : GamePopup
{
    private const string SeenVersionKey = "WELCOME_SEEN_VERSION";

    private IamMessage iamMessage;

    public Button LinkButton;

    /// <summary>Offers the link of a message from the makers.</summary>
    public void Attach(IamMessage message)
    {
        iamMessage = message;
        LinkButton.Visible = ContentServer.IsTrusted(message?.Link);
        LinkButton.Text = RichText.Escape(message?.GetLinkButtonText());
    }

    public void OnOpenLinkClick() => OsTaskHelper.OpenLink(iamMessage?.Link);

    public void ShowOnce()
    {
        var host = GamePlatform.Host;
        if (host.GetPreference(SeenVersionKey, "") != host.AppVersion)
        {
            host.SetPreference(SeenVersionKey, host.AppVersion);
            Show();
        }
    }
}
