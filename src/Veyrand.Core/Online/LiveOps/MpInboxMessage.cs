namespace Veyrand.Core.Online;

/// <summary>A letter that the web service keeps for the player.</summary>
public class MpInboxMessage
{
    public string Id;
    public InboxMessageType Type;
    public long Date;
    public string Title;
    public string Text;
    public bool IsRead;
    public string Link;
    public string LinkText;
    public string TagId;

    public enum InboxMessageType
    {
        Generic = 0,
        LegendsContest = 1,
    }

    public bool HasLink() => !string.IsNullOrEmpty(Link);
}
