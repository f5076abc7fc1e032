using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>One letter in the list, bold until it is read.</summary>
public sealed class MpInboxCell : OrvantaComponent
{
    private Action onClick;

    public Picture Icon;
    public RichLabel Title;
    public Chip UnreadChip;

    public void SetMessage(MpInboxMessage message, Action onClick)
    {
        this.onClick = onClick;
        Icon.Sprite = message.Type == MpInboxMessage.InboxMessageType.LegendsContest ? "trophy" : "letter";
        Title.Text = RichText.Escape(message.Title);
        Title.IsBold = UnreadChip.Visible = !message.IsRead;
    }

    public void OnClick() => onClick();
}
