using Myra.Graphics2D.UI;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Greets a player who comes back to his game and reminds him of the keys, once for each version; or tells him the makers' message.</summary>
public sealed class WelcomePopup : GamePopup
{
    private const string SeenVersionKey = "WELCOME_SEEN_VERSION";

    private const string SeenMessageKey = "WELCOME_SEEN_MESSAGE";

    private IamMessage iamMessage;

    public RichLabel TitleLabel;
    public RichLabel ContentLabel;
    public Panel Keys;
    public Button LinkButton;

    /// <summary>Offers the link of a message from the makers.</summary>
    public void Attach(IamMessage message)
    {
        iamMessage = message;
        LinkButton.Visible = ContentServer.IsTrusted(message?.Link);
        LinkButton.Text = RichText.Escape(message?.GetLinkButtonText());
    }

    public void OnOpenLinkClick() => OsTaskHelper.OpenLink(iamMessage?.Link);

    /// <summary>False when the player has been greeted before.</summary>
    public bool ShowOnce()
    {
        var isNew = IsNew(SeenVersionKey, GamePlatform.Host.AppVersion);
        if (isNew)
        {
            Show();
        }

        return isNew;
    }

    /// <summary>Shows a message from the makers in place of the greeting, unless the player has seen it.</summary>
    public void ShowOnce(IamMessage message)
    {
        if (!string.IsNullOrEmpty(message?.Title) && IsNew(SeenMessageKey, message.Title))
        {
            Attach(message);
            TitleLabel.Text = RichText.Escape(message.GetTitle()) ?? "";
            ContentLabel.Text = RichText.Escape(message.GetContent()) ?? "";
            Keys.Visible = false;
            Show();
        }
    }

    private static bool IsNew(string key, string value)
    {
        var isNew = GamePlatform.Host.GetPreference(key, "") != value;
        GamePlatform.Host.SetPreference(key, value);
        return isNew;
    }
}
