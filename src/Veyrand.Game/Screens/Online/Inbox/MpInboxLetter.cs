using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>An open letter of the inbox.</summary>
public sealed class MpInboxLetter : GamePopup
{
    /// <summary>A day before the calendar ends, in milliseconds since 1970.</summary>
    private const long LatestDate = 253_402_214_400_000;

    private string link;
    private Action onDelete;

    public RichLabel DetailsTitle;
    public RichLabel DetailsDate;
    public RichLabel DetailsText;
    public Button VisitButton;

    public void Show(MpInboxMessage message, Action onDelete)
    {
        (link, this.onDelete) = (message.Link, onDelete);
        var date = TimeUtils.TimestampToDateTime(Math.Clamp(message.Date, 0, LatestDate));
        DetailsTitle.Text = RichText.Escape(message.Title);
        DetailsDate.Text = string.Create(CultureInfo.CurrentCulture, $"{date:D} - {date:T}");
        DetailsText.Text = RichText.Escape(message.Text?.FromHtml());
        VisitButton.Visible = message.HasLink() && ContentServer.IsTrusted(link);
        VisitButton.Text = string.IsNullOrEmpty(message.LinkText) ? GetString("mp_inbox_visit") : RichText.Escape(message.LinkText);
        ShouldDestroyAfterHide = true;
        Show();
    }

    public void OnLinkClick() => OsTaskHelper.OpenLink(link);

    public void OnDeleteClick()
    {
        Hide();
        onDelete();
    }
}
